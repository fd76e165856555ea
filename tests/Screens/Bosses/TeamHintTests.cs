/*
 * Tests the hints a lair gives about its team. Open_Lair fills the campaign preset and the lair's
 * preset with the first few of the same three dragons and then opens the step selection. The tests
 * read from the stage whether the lair calls its team weaker, and whether knocking without a team
 * leaves a guide arrow visible.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Screens.Bosses;

public sealed class TeamHintTests : GameTest
{
    private const string Lair = "DailyBoss_Fire";

    public TeamHintTests() => RichPlayer.LogIn(GameContent.Load("English"));

    /// <summary>A lair keeps a team of its own, and the player may have met better dragons since.</summary>
    [Theory]
    [InlineData(1, 1, false)]
    [InlineData(1, 3, true)]
    [InlineData(3, 1, false)]
    public void Who_fights_better_in_the_campaign_hears_of_it(int p_InLair, int p_InCampaign, bool p_IsTold)
    {
        // With 1 and 3 the campaign has the lair's dragon and two more, so the hint shows; with 1
        // and 1 the teams are equal.
        Open_Lair(p_InLair, p_InCampaign);
        Assert.Equal(p_IsTold, Game.Stage.FindActive("Weaker") != null);
    }

    [Fact]
    public void Who_knocks_without_a_team_is_shown_where_to_choose_one()
    {
        Open_Lair(0, 1);
        JPop.PopGuideArrowShow(true);
        Game.Wait(1);
        Game.Click("Knock");
        Game.Wait(1.5);
        Assert.Equal(1, JPop.Instance.jPopGuideArrow.canvasGroup.alpha);
    }

    private void Open_Lair(int p_InLair, int p_InCampaign)
    {
        var nest = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>();
        string[] dragons = [.. nest.dataCharacter_Dic.Values.Where(static dragon => dragon.CharSubTableItem.characterType == CharacterType.Uncommon).Select(static dragon => dragon.characterId).Take(3)];
        nest.Get_DataTeamPreset(TeamPresetId.Campaign)!.Apply_Set([.. dragons.Take(p_InCampaign)]);
        nest.Get_DataTeamPreset(Lair)!.Apply_Set([.. dragons.Take(p_InLair)]);
        Game.Open(WindowId.Empty);
        // Nothing passed to Open names the lair, so worldId must be set before the window opens.
        CompGUIWindowManager.Instance!.Get_Window<CompGUIWindow_DailyBossStepSelect>(WindowId.DailyBossStepSelect)!.worldId = Lair;
        Game.Open(WindowId.DailyBossStepSelect);
    }
}
