/*
 * Checks how a newly won dragon reaches the campaign field and how it is introduced. A dragon
 * enters through the spawner's waiting list or through Add_NewGoodAllyCharacter. Its introduction
 * is a pop window that waits behind an open question, a menu or another window, and itself holds
 * back a bonus notice. Where the kind of dragon doesn't matter, the first one the player owns is
 * used.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Battle;

public sealed class NewDragonTests : CampaignTest
{
    /// <summary>The data tells of the gain, and the screen again when its reward is closed, perhaps after the dragon has come.</summary>
    [Fact]
    public void A_won_dragon_comes_once()
    {
        var nest = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>();
        SubTableItem_AssetCharacter row = Game.PlayerData.table.assetSubTableItem_Dic.Values.OfType<SubTableItem_AssetCharacter>().First();
        Asset reward = AssetCountable.Create_Asset<AssetCharacter>(row.assetId, 2, Game.PlayerData)!;
        List<EnterBattleCharacterInfo> won = nest.Apply_AddMemberToCampaignTeam_FromAsset([reward], false);
        CompBattleGoodPartySpawn spawner = Part<CompBattleGoodPartySpawn>();
        spawner.Add_EnterBattleCharacterInfo_For_ShowFromBack(won);
        Assert.Equal(won, spawner.enterBattleCharacterInfo_List_for_ShowFromBack);
        spawner.Apply_EnterBattleCharacterInfo_For_ShowFromBack();
        // Emptied by hand, so that whatever the list holds at the end can only come from the
        // second Add. That call gets the same infos, which have been applied already, and must
        // take none of them.
        spawner.enterBattleCharacterInfo_List_for_ShowFromBack.Clear();
        spawner.Add_EnterBattleCharacterInfo_For_ShowFromBack(won);
        Assert.Empty(spawner.enterBattleCharacterInfo_List_for_ShowFromBack);
    }

    [Fact]
    public void Who_finds_no_place_in_the_team_passes_by_unharmed()
    {
        DataCharacter dragon = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>().dataCharacter_Dic.Values.First();
        CompActor guest = Campaign.Add_NewGoodAllyCharacter(dragon, Vector3.Zero, false, false, false, 0, true, false)!;
        Game.Wait(2);
        // After two seconds the guest can't be dragged, and its first hittable part isn't
        // registered among the enabled ones. After six seconds in all its node must be inactive.
        Assert.Equal((false, false), (guest.compDraggable!.Enabled, CompBeHittable.enabledCompBeHittable_Dic.ContainsValue(guest.compBeHittable_List[0])));
        Game.Wait(4);
        Assert.False(guest.Node.IsActive);
    }

    [Fact]
    public void A_newcomer_is_introduced_only_after_an_open_question()
    {
        var answers = new List<string>();
        JPop.PopWindow("", "", "Yes", () => answers.Add("yes"));
        DataCharacter dragon = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>().dataCharacter_Dic.Values.First();
        Campaign.Add_NewGoodAllyCharacter(dragon, Vector3.Zero, false, true, false, 0, false, true);
        // The newcomer gets five frames to push in front of the question. The click then has to
        // reach the question's own button, which the recorded answer proves.
        Game.Frames(5);
        Game.Click("JPopWindow/Confirm");
        Game.Wait(0.5);
        Assert.Equal(["yes"], answers);
        Assert.NotNull(Game.Stage.FindActive("CompGUIJPopWindowItem_GetCharacter"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_newcomer_waits_until_the_player_looks_at_the_field_again(bool p_IsOverMenu)
    {
        // The field can be covered by a prefab laid over it or by a window. Both are cleared away
        // further down, whichever the row used.
        if (p_IsOverMenu) JResources.Load("GUI/Prefab/GUIGrowthReward_Prefab")!.Create();
        else Game.Open(WindowId.Lab0);
        DataCharacter dragon = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>().dataCharacter_Dic.Values.First();
        Campaign.Add_NewGoodAllyCharacter(dragon, Vector3.Zero, false, true, false, 0, false, true);
        Game.Wait(1);
        Assert.False(JPop.IsPopWindowShow);
        CompGUIPop.CloseAll();
        Game.Open(WindowId.Empty);
        // Only three frames are allowed, so the introduction has to come as soon as the field is
        // free.
        Game.Frames(3);
        Assert.NotNull(Game.Stage.FindActive("CompGUIJPopWindowItem_GetCharacter"));
    }

    [Fact]
    public void A_tap_that_was_meant_for_the_fight_does_not_take_the_newcomer_away_unseen()
    {
        CompGUIJPopWindowItem_GetCharacter.Create(Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>().dataCharacter_Dic.Values.First(), "");
        // This tap comes right after the window was created and must be ignored. The same tap one
        // second later closes it.
        Game.Click("CompGUIJPopWindowItem_GetCharacter/Anywhere");
        Game.Wait(1);
        Assert.True(JPop.IsPopWindowShow);
        Game.Click("CompGUIJPopWindowItem_GetCharacter/Anywhere");
        Game.Wait(0.5);
        Assert.False(JPop.IsPopWindowShow);
    }

    [Fact]
    public void A_newcomer_is_seen_before_what_his_coming_brought()
    {
        DataCharacter dragon = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>().dataCharacter_Dic.Values.First();
        // The bonus is asked for first on purpose: the introduction has to win although it comes
        // later.
        CompGUIWindowManager.Instance!.PopGetStackPointForSpecialDragonEvent(0, 20);
        CompGUIJPopWindowItem_GetCharacter.Create(dragon, "");
        Game.Frames(3);
        // The notice already exists and is active, only its panel is hidden. It is waiting, not
        // lost, and shows within half a second of the introduction being closed.
        Assert.False(Game.Stage.FindActive("GUIGetStackPoint")!.Find("Panel")!.IsActive);
        JPop.PopWindowCloseByCancel();
        Game.Wait(0.5);
        Assert.True(Game.Stage.FindActive("GUIGetStackPoint")!.Find("Panel")!.IsActive);
    }
}
