using ROzuredura.Engine;
using ROzuredura.Tests.Framework.Connection;
using ROzuredura.Tests.Rules.Actions.RandomPlay;

namespace ROzuredura.Tests.Play;

/// <summary>From wherever the player got to, Back and a tap lead home to a battle that goes on, and the server knows all that he did.</summary>
internal static class TouchVisit
{
    public const string AtHome = "goes home";

    private const int MostSteps = 60;

    public static string Go_Home(OnlineGame p_Online, TouchTrouble p_Trouble)
    {
        p_Trouble.End();
        GameHost game = p_Online.Game;
        for (int i = 0; !IsHome; i++)
        {
            if (i == MostSteps) throw new InvalidOperationException("No way leads back to the battle.");
            if (game.Stage.App.IsQuitting || CompBattleController.Instance == null) return "was on the way out";
            if (JPop.IsPopLoadingShow) RulesLog.Info("Something else begins.");
            else if (Choose_World(game)) RulesLog.Info("A world is chosen.");
            else if (JPop.IsPopWindowShow && Asks_WhoLeaves) game.Press(Key.Return);
            else if (JPop.IsPopTalkingSceneShow) game.Click("JPopTalkingScene");
            else if (JPop.IsPopScreenSaverShow) game.Drag("JPopScreenSaver/Handle", new(500, 0));
            else game.Press(Key.Escape);
            game.Wait(1.5);
        }
        CompBattleController battle = CompBattleController.Instance!;
        double start = battle.stageStartedTime;
        double end = game.Stage.Time.Real + battle.stageTimeLimit + 60;
        while (IsHome && battle.stageStartedTime == start && !game.Stage.App.IsQuitting)
        {
            game.Frame(0.05);
            if (game.Stage.Time.Real > end) throw new TimeoutException("The battle does not go on.");
        }
        if (!IsHome || game.Stage.App.IsQuitting) return "goes home, and something turns up";
        if (battle is CompBattleController_Campaign && TouchHome.Find_Fault(game, static () => IsHome) is { } fault) throw new InvalidOperationException(fault);
        Compare(p_Online);
        return AtHome;
    }

    /// <summary>Battles beside the campaign do, and the map while bundles wait there.</summary>
    private static bool Asks_WhoLeaves =>
        CompBattleController.Instance is CompBattleController_Mode || CompGUIWindowManager.Instance?.currentWindowId == WindowId.Journey;

    /// <summary>Who has come home chooses a world: no way leads past that. Those with a padlock are passed over.</summary>
    private static bool Choose_World(GameHost p_Game)
    {
        if (CompGUIPop.IsActivePop || CompGUIWorldSelector.Instance is not { Node.IsActive: true, jUI_DragWheelButton: { } wheel }) return false;
        if (JPop.IsPopWindowShow) p_Game.Press(Key.Return);
        else p_Game.Click(wheel.itemInfo_List[wheel.selectedIndex].itemGo_sub1!.ActiveSelf ? "DragArea/Left" : "DragArea/Choose");
        return true;
    }

    private static bool IsHome =>
        CompBattleController.Instance is { IsStageWorking: true } && !CompGUIWindowManager.Instance!.IsShow
        && !JPop.IsPopWindowShow && !JPop.IsPopTalkingSceneShow && !JPop.IsPopScreenSaverShow && !JPop.IsPopInputShow && !CompGUIPop.IsActivePop;

    /// <summary>The server refuses to go on when its copy of the player differs. A game that starts again meanwhile forgets the question.</summary>
    public static void Compare(OnlineGame p_Online)
    {
        bool isAnswered = false;
        _ = new JWWW.RequestExecutor_RefreshAction(null, _ => isAnswered = true, JWWW.Option(OptionType.Send_PlayerData_inMobile, true));
        p_Online.Until(() => isAnswered || Get_ServersCopy() != "" || CompBattleController.Instance == null, mostSeconds: 100);
        if (CompBattleController.Instance != null) Ask_Memory(p_Online.Game);
        if (isAnswered || Get_ServersCopy() == "") return;
        string? difference = XmlDifference.Find(JPlayerDataManager.MyPlayerData.Create_PlayerDataXmlString(), Get_ServersCopy());
        throw new InvalidOperationException($"Client and server differ: {difference}");

        static string Get_ServersCopy() =>
            JWWW.IsNull ? "" : JWWW.Instance.LastCommonResponse?.actionResponseInfo.playerDataXmlString_FromServer ?? "";
    }

    /// <summary>Records complain about questions that make no sense to them.</summary>
    private static void Ask_Memory(GameHost p_Game)
    {
        int known = p_Game.Errors.Count;
        string? mistake = Memory.Find_Mistake(JPlayerDataManager.MyPlayerData, JTimer.Get_UTCNow());
        p_Game.Errors.RemoveRange(known, p_Game.Errors.Count - known);
        if (mistake != null) throw new InvalidOperationException($"Another answer after a restart: {mistake}");
    }
}
