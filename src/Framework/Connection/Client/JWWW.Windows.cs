namespace ROzuredura;

/// <summary>What the player reads when the connection cannot help itself.</summary>
public sealed partial class JWWW
{
    private static string ConfirmText => JTableManager.Get_String(Str_System_Confirm);

    /// <summary>
    /// Ends when the player has confirmed. Left alone the window confirms itself, and one that takes its place, or does not let it in, answers for it.
    /// </summary>
    internal static IEnumerator<Wait> CR_Ask(string p_TitleId, string p_MessageId, float p_LifeTime, string p_Label = "") =>
        CR_Ask_Text(JTableManager.Get_String(p_TitleId), JTableManager.Get_String(p_MessageId), p_LifeTime, p_Label);

    private static IEnumerator<Wait> CR_Ask_Text(string p_Title, string p_Message, float p_LifeTime, string p_Label = "")
    {
        if (JPop.IsPopWindowProtected)
        {
            yield return Wait.For(CR_LetAnswer());
            yield break;
        }
        bool isConfirmed = false;
        JPop.PopWindow(
            p_Title, p_Message, ConfirmText, () => isConfirmed = true, p_LifeTime: p_LifeTime, p_OverPopLoading: true, p_Label: p_Label);
        while (!isConfirmed && JPop.IsPopWindowShow) yield return Wait.NextFrame;
    }

    /// <summary>The waiting cover would lie over the window that is open.</summary>
    private static IEnumerator<Wait> CR_LetAnswer()
    {
        bool isCovered = JPop.IsPopWaitingShow;
        JPop.PopWaitingClose();
        while (JPop.IsPopWindowShow) yield return Wait.NextFrame;
        if (isCovered) JPop.PopWaiting();
    }

    /// <summary>The game's own server has nowhere to write.</summary>
    internal static IEnumerator<Wait> CR_Ask_Room(IOwnServer p_Server) => CR_Ask_Text(
        JTableManager.Get_String(Str_System_DiskFull_Title), JTableManager.Get_StringFormat(Str_System_DiskFull_Msg, p_Server.Folder), 30);

    internal static IEnumerator<Wait> CR_Ask_Delay(float p_LifeTime, string p_Label = "") =>
        CR_Ask(Str_System_Server_Delay_Title, Str_System_Server_Delay_Content, p_LifeTime, p_Label);

    /// <summary>The game starts again when the player has read why. No other window may take that from him.</summary>
    internal static void Show_Restart(string p_Title, string p_Message, float p_LifeTime = 0) =>
        JPop.PopWindowFatal(p_Title, p_Message, ConfirmText, JKernel.ResetAll, p_LifeTime);

    /// <summary>The game's own server is gone for good, and the game ends with it.</summary>
    internal static void Show_ServerLost(IOwnServer p_Server)
    {
        RulesLog.Error(p_Server.Failure!);
        JPop.PopWindowFatal(
            JTableManager.Get_String(Str_System_Server_Error_Title), JTableManager.Get_StringFormat(Str_System_Server_Lost, p_Server.Folder),
            ConfirmText, Stage.Current.App.Quit);
    }

    /// <summary>The game stands still, and the only way on is to start again.</summary>
    public static void Show_FatalError(string p_MessageId = Str_System_Server_Error_Data, string p_Note = "", float p_LifeTime = 60)
    {
        Stage.Current.Time.Scale = 0;
        Show_Restart(
            JTableManager.Get_String(Str_System_Server_Error_Title),
            $"{JTableManager.Get_String(p_MessageId)}\n<color=#810000>{JTableManager.Get_String(Str_System_Server_Error_RestartGame)}{p_Note}</color>",
            JKernel.DebugMode ? 0 : p_LifeTime);
    }
}
