namespace ROzuredura;

/// <summary>Endless drags over empty ground are the mark of a machine at play. After an hour of them in a day the game asks who is there.</summary>
public sealed partial class CompBattleDrag
{
    private const int MacroSecondsADay = 3600;

    private TouchPhase _emptyDragPhase = TouchPhase.Canceled;
    private long _emptyDragPhaseCount;
    private double _last_EmptyDragCheckTime;
    private int _macroCount;
    private bool _blocked_ByAbusingMacro;

    /// <summary>What was seen and not yet reported; setting it forgets that.</summary>
    public int MacroSeconds
    {
        get => _macroCount * Config(ConfigId.EmptyDragLimitSecond);
        set => _macroCount = 0;
    }

    private static int Config(string p_Key) => JTableManager.RootTable!.Get_ConfigInt(p_Key);

    private void Check_Macro()
    {
        double now = Node.Stage.Time.Game;
        if (now <= _last_EmptyDragCheckTime + Config(ConfigId.EmptyDragLimitSecond)) return;
        if (_emptyDragPhaseCount > Config(ConfigId.EmptyDragLimitCount))
        {
            _macroCount++;
            if (JPlayerDataManager.MyPlayerData.Get_TodayMacroSeconds(JTimer.Get_UTCNow()) > MacroSecondsADay) Ask_WhoIsThere();
        }
        else
        {
            RulesLog.Info($"{nameof(CompBattleDrag)} No machine at play: {_emptyDragPhaseCount} empty drags.");
        }
        _last_EmptyDragCheckTime = now;
        _emptyDragPhaseCount = 0;
    }

    /// <summary>The buttons change places at random, so that a recorded tap cannot answer.</summary>
    private void Ask_WhoIsThere()
    {
        string confirm = JTableManager.Get_String(Str_System_Confirm), cancel = JTableManager.Get_String(Str_System_Cancel);
        string message = JTableManager.Get_StringFormat(Str_UI_Etc_MacroPopupMsg, confirm);
        bool isSwapped = Node.Stage.Random.Next(2) == 1;
        _compBattleController.Pause_ToAsk(goOn =>
        {
            JPop.PopWaiting();
            Action onConfirm = goOn + JPop.PopWaitingClose, onCancel = goOn + Block;
            JPop.PopWindow(
                JTableManager.Get_String(Str_UI_Etc_MacroPopupTitle), message,
                isSwapped ? cancel : confirm, isSwapped ? onCancel : onConfirm,
                isSwapped ? confirm : cancel, isSwapped ? onConfirm : onCancel,
                p_CanNotBeClosedByOtherPopWindow: true, p_OverPopLoading: true);
        });
    }

    private void Block()
    {
        _blocked_ByAbusingMacro = true;
        JPop.PopWarning(JTableManager.Get_StringFormat(Str_UI_Etc_MacroPopupSelectCancel, JTableManager.Get_String(Str_System_Cancel)));
    }
}
