/*
 * Checks which state the arena's result window selects when a season has ended, for each pair of
 * leagues before and after.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Screens.Rankings;

public sealed class SeasonResultTests : GameTest
{
    [Theory]
    [InlineData("League_Bottom", "League_Middle", 1, "Promotion")]
    [InlineData("League_Middle", "League_Bottom", 2, "Demotion")]
    [InlineData("League_Middle", "League_Middle", 1, "Stay")]
    [InlineData("League_Middle", "League_Bottom", 1, "Demotion")]
    public void Only_who_plays_in_the_same_league_again_has_stayed(string p_Before, string p_After, int p_IndexAfter, string p_Result)
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        CompGUIWindowManager.Create();
        // The later league gets its index from the case. League_Bottom after League_Middle is
        // tried with 2 and with 1, and both must give Demotion.
        LeagueRows.Find(p_After).index = p_IndexAfter;
        ArenaPages.Pages["arena"]();
        var arena = CompGUIWindowManager.Instance!.Get_Window<CompGUIWindow_RankingPVP>(WindowId.RankingPVP)!;
        arena.ActivePopSeasonResult(false, 6, p_Before, p_After);
        Assert.Equal(p_Result, arena.popLeagueResult.Get<CompGUIStateGroup>()!.SelectedId);
    }
}
