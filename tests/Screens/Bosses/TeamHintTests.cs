using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Screens.Bosses;

public sealed class TeamHintTests : GameTest
{
    public TeamHintTests() => RichPlayer.LogIn(GameContent.Load("English"));

    /// <summary>A lair keeps a team of its own, and the player may have met better dragons since.</summary>
    [Theory]
    [InlineData(1, 1, false)]
    [InlineData(1, 3, true)]
    [InlineData(3, 1, false)]
    public void Who_fights_better_in_the_campaign_hears_of_it(int p_InLair, int p_InCampaign, bool p_IsTold)
    {
        const string lair = "DailyBoss_Fire";
        var nest = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>();
        string[] dragons = [.. nest.dataCharacter_Dic.Values.Where(static dragon => dragon.CharSubTableItem.characterType == CharacterType.Uncommon).Select(static dragon => dragon.characterId).Take(3)];
        nest.Get_DataTeamPreset(TeamPresetId.Campaign)!.Apply_Set([.. dragons.Take(p_InCampaign)]);
        nest.Get_DataTeamPreset(lair)!.Apply_Set([.. dragons.Take(p_InLair)]);
        Game.Open(WindowId.Empty);
        CompGUIWindowManager.Instance!.Get_Window<CompGUIWindow_DailyBossStepSelect>(WindowId.DailyBossStepSelect)!.worldId = lair;
        Game.Open(WindowId.DailyBossStepSelect);
        Assert.Equal(p_IsTold, Game.Stage.FindActive("Weaker") != null);
    }
}
