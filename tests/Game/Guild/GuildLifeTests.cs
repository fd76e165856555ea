/*
 * Searches a guild, joins it and leaves it again, against the game server. Each request is
 * followed by a wait for both its result and a quiet screen, since a click fails while something
 * covers the button. Answer confirms the windows that come in between.
 */
using ROzuredura.Engine;
using ROzuredura.Tests.Game.Connection;

namespace ROzuredura.Tests.Game.Guild;

/// <summary>Guilds as a player meets them: every step is a touch, and the game server answers.</summary>
public sealed class GuildLifeTests : OnlineTest
{
    private static SubPlayerData_Guild Own => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Guild>();

    private static CompGUIWindowManager Windows => CompGUIWindowManager.Instance!;

    /// <summary>
    /// Without a battle this is false, so it also waits until there is one.
    /// </summary>
    private static bool IsQuiet => !JPop.IsPopWaitingShow && CompBattleController.Instance is { IsGamePaused: false };

    [Fact]
    public void Who_knocks_at_an_open_door_sits_at_the_fire()
    {
        Start();
        Windows.Change_Window(WindowId.GuildJoin, true);
        var join = (CompGUIWindow_GuildJoin)Windows.CurrentWindow!;
        Online.Until(() => join.openViewGroupComp.rankInfoList.Count > 0 && IsQuiet);
        // Searches with nothing typed in, which must lead to a caption instead of a request for a
        // guild.
        join.FromGUI_FindButtonClicked();
        Assert.Equal("Input Not Exist", join.findCaptionStateGroupComp.SelectedId);

        // Only a guild with a free place will do, as ten is the most. The entry keeps the count
        // from before the joining: with 4 members the title must later show 5/10.
        NetDataGuild wanted = join.openViewGroupComp.rankInfoList.Select(static info => info.netDataGuild).First(static guild => guild.memberCount < 10);
        join.findInputField.text = wanted.name;
        Game.Click("GuildJoin/Search");
        Online.Until(() => Game.Stage.FindActive("FoundGuild") != null && IsQuiet);
        Game.Wait(0.4);
        Game.Click("FoundGuild/Knock");
        Answer();
        // The window can be there before its data, so the wait asks for the guild too.
        Online.Until(() => Windows.CurrentWindow is CompGUIWindow_GuildMain { dataGuild: not null } && IsQuiet);
        Answer();
        Assert.Equal((wanted.name, $"{wanted.memberCount + 1}/10"), (Game.TextOf("GuildMain/Title"), Game.TextOf("GuildMain/Members/Words")));

        Game.Click("GuildMain/Office");
        // An ordinary member is offered the way out, but not the end of the guild.
        Assert.Null(Game.Stage.FindActive("Dissolve"));
        Game.Click("GuildOffice/Leave");
        Answer();
        Online.Until(() => Windows.currentWindowId == WindowId.Empty && IsQuiet);
        Assert.Equal((false, false), (Own.IsJoinGuild, Own.isReleaseGuild));
    }

    /// <summary>Presses the button that agrees, and lets the window go.</summary>
    private void Answer()
    {
        // Gives the window time to open before the click, as the wait after it lets the window go.
        Game.Wait(0.4);
        Game.Click("JPopWindow/Confirm");
        Game.Wait(0.4);
    }

    private void Start()
    {
        Online.StartTitle(hasMain: true);
        Online.Until(() => Game.Stage.FindActive("Tap") != null && !JPop.IsPopWaitingShow);
        Game.Click("Tap");
        Online.Until(() => CompBattleController.Instance is { IsPlaying: true } && !JPop.IsPopLoadingShow && IsQuiet);
        // Closes the first talk, so that it does not lie over the guild's windows.
        JPop.PopTalkingSceneClose();
    }
}
