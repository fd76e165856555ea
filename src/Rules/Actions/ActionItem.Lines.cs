/*
 * Writes the log lines for the stages of an action: tried, succeeded, failed, in error, or blocked
 * by another one. Init_Run, Success, Fail and Error call these methods and test IsLogged or
 * IsSilent themselves; only DebugInActionItem tests inside, so bodies can call it freely.
 */
using System.Diagnostics;

namespace ROzuredura;

/// <summary>The lines by which developers follow what happens.</summary>
public abstract partial class ActionItem
{
    private const string Yellow = "#ffbb33", Brown = "#aa7711";

    /// <summary>Client actions were logged when they first ran.</summary>
    private bool IsSilent => Book.isAcionSimulating && this is not ServerActionItem;
    /// <summary>
    /// ShowLog lets a class mute its ordinary lines. Error tests IsSilent alone, so a class that
    /// turns ShowLog off still reports its errors.
    /// </summary>
    private bool IsLogged => ShowLog && !IsSilent;
    private string SerialNumberText => Piece($"{serialNumber}", Brown);

    public void DebugInActionItem(string p_Text)
    {
        if (IsLogged) RulesLog.Info(TextUtil.RichText(" Action ", p_Color: Yellow) + p_Text);
    }

    /// <summary>Names a reward; nothing when there was none.</summary>
    protected void DebugInActionItem(string p_Name, AssetMoney? p_Reward)
    {
        // Count is read only past both tests, and the other overload then writes the line.
        if (p_Reward != null && IsLogged) DebugInActionItem($"{p_Name} : {p_Reward.assetId} x{p_Reward.Count}");
    }

    /// <summary>Tells which action did not end before this one, and where this one was started.</summary>
    private void Log_StillRunning()
    {
        // Book still describes the earlier action here, because Init_Run calls this before
        // Book.Start could replace it.
        string last = $"Action:{Book.lastActionRun_Name}, 실행했던시각:{Book.lastActionRun_UtcTime}";
        string tried = $"실행시도하려는 Action:{ActionTypeName}, 시도시각:{actionDateTime}";
        // The same frame means that this action was started from within the running one, for
        // instance by an event. A different frame means that the earlier action was left without
        // being closed.
        RulesLog.Error(Book.lastActionFrameCount == RulesHost.Current.Surroundings.Frame
            ? $"Action이 실행중일때 다른 액션을 실행할수 없습니다. Event등을 통해서 액션이 실행되지 않아야합니다. {tried}  (이전에 실행했던 {last})"
            : $"마지막 Action이 정상적으로 종료되지 않았습니다. 이전에 실행했지만 완료되지 않았던 {last} (현재{tried})");
        // The stack is taken here, while the caller that started the blocked action is still on
        // it.
        RulesLog.Info(new StackTrace(fNeedFileInfo: true).ToString());
    }

    private void Log_Try()
    {
        RulesLog.Info("");
        RulesLog.Info($"{Piece("Action Try ", Yellow)} {SerialNumberText}.{Piece(ActionTypeName, Yellow)} (UTC:{Piece($"{actionDateTime:yyyy-MM-dd HH:mm:ss}", Yellow)}, Local:{Piece($"{ActionLocalTime:yyyy-MM-dd HH:mm:ss}", Yellow)})");
    }

    private void Log_Success() =>
        RulesLog.Info($"{Piece("Action", Yellow)}{Piece(" Success ", "#3399aa")} {SerialNumberText}.{Piece(ActionTypeName, "#bb8822")}");

    private void Log_Fail() => RulesLog.Info($"{Piece("Action", Yellow)} {Piece(" Fail! ", "#ffaa00")} {SerialNumberText}");

    private void Log_Error() => RulesLog.Error($"{Piece("Action", Yellow)} {Piece(" Error! ", "#ff0000")} {SerialNumberText}");

    private static string Piece(string p_Text, string p_Color) => TextUtil.RichText(p_Text, p_Bold: true, p_Color: p_Color);
}
