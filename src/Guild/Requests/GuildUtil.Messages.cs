/*
 * Turns the server's result into true or false for the caller, and tells the player or the log why
 * something failed. Each ShowMessageBox gives true only for Success, so a caller can simply leave
 * on false. Results with a text go through Tell to Notice, those without one to the error log, and
 * a lack of gems to Refuse. Confirm and Praise judge no result: one asks with two buttons, the
 * other shows a passing message.
 */
namespace ROzuredura;

public static partial class GuildUtil
{
    /// <summary>True for a success. Whatever else the server has decided is told to the player.</summary>
    public static bool ShowMessageBox(GuildActionResponse.ResultType p_GuildResultType, string p_FuncName)
    {
        // Takes out first the results that need something other than a plain notice; the table
        // below handles the rest.
        switch (p_GuildResultType)
        {
            // Neither shown nor logged, unlike a result that the table doesn't know.
            case GuildActionResponse.ResultType.None: return false;
            case GuildActionResponse.ResultType.Success: return true;
            case GuildActionResponse.ResultType.Fail_Cost_IsNotEnough: return Refuse(Str_FailMsgNotEnoughCost_Gem);
            case GuildActionResponse.ResultType.Fail_STOP_GUILD:
                // The second argument replaces the popup's usual title.
                return Notice(Str_UI_Guild_PopConfirmGuildNotAvailableMsg, Str_Word_Confirm);
            case GuildActionResponse.ResultType.Fail_CountryIsoCodeIsWrong:
                // Calls the popup directly, because a mark in brackets is added to the translated
                // text, and Notice takes only the id of a text.
                JPop.PopWindow(
                    JTableManager.Get_String(Str_System_PopupTitleNotice),
                    $"{JTableManager.Get_String(Str_UI_Guild_PopConfirmProblemHappenMsg)}[F_CICIW]", JTableManager.Get_String(Str_Word_Confirm));
                return false;
        }
        // Fail_IsNotOwner, for example, becomes the id of its text, which Tell shows before it
        // gives false. A result without an arm of its own falls to the last one, and the words
        // after the table then carry its name and the caller's into the log.
        return Tell(
            p_GuildResultType switch
            {
                GuildActionResponse.ResultType.Fail_Parameter_IsNull => Str_UI_Guild_PopConfirmNotValueMsg,
                GuildActionResponse.ResultType.Fail_Parameter_IsWrong => Str_UI_Guild_PopConfirmNoSameGuildPlayerMsg,
                GuildActionResponse.ResultType.Fail_Result_IsNotExists => Str_UI_Guild_PopConfirmNonExistentGuildMsg,
                GuildActionResponse.ResultType.Fail_AlreadyExists => Str_UI_Etc_PopupChangePlayerNameFailNameAlready,
                GuildActionResponse.ResultType.Fail_AlreadyJoined => Str_UI_Guild_PopConfirmAlreadyHaveGuildMsg,
                GuildActionResponse.ResultType.Fail_AlreadyWait => Str_UI_Guild_PopConfirmAlreadySignUpRequestMsg,
                GuildActionResponse.ResultType.Fail_IsNotAlone => Str_UI_Guild_PopConfirmNeedAllGuildMemberReleaseMsg,
                GuildActionResponse.ResultType.Fail_IsNotOwner => Str_UI_Guild_PopConfirmYouNoGuildMasterMsg,
                GuildActionResponse.ResultType.Fail_AlreadyOwner => Str_UI_Guild_PopConfirmPlayerAlreadyGuildMasterMsg,
                GuildActionResponse.ResultType.Fail_JoinTypeIsLock => Str_UI_Guild_PopConfirmNoWantSignUpGuildFailMsg,
                GuildActionResponse.ResultType.Fail_MemberCountIsFull => Str_UI_Guild_PopConfirmAlreadyGuildMemberFullMsg,
                GuildActionResponse.ResultType.Fail_GuildState => Str_UI_Guild_PopConfirmPossibleSignUpGuildMsg,
                _ => "",
            }, $"\n p_GuildResultType: {p_GuildResultType}\n p_FuncName: {p_FuncName}");
    }

    /// <inheritdoc cref="ShowMessageBox(GuildActionResponse.ResultType, string)"/>
    public static bool ShowMessageBox(GuildJoinResponse.ResultType p_ResultType, string p_FuncName) => p_ResultType switch
    {
        GuildJoinResponse.ResultType.Success => true,
        GuildJoinResponse.ResultType.Fail_Cost_IsNotEnough => Refuse(Str_FailMsgNotEnoughCost_Gem),
        _ => Tell(
            p_ResultType switch
            {
                GuildJoinResponse.ResultType.Fail_Parameter_IsNull => Str_UI_Guild_PopConfirmNotValueMsg,
                GuildJoinResponse.ResultType.Fail_Result_IsNotExists => Str_UI_Guild_PopConfirmNonExistentGuildMsg,
                GuildJoinResponse.ResultType.Fail_AlreadyExists => Str_UI_Etc_PopupChangePlayerNameFailNameAlready,
                GuildJoinResponse.ResultType.Fail_AlreadyJoined => Str_UI_Guild_PopConfirmAlreadyHaveGuildMsg,
                GuildJoinResponse.ResultType.Fail_AlreadyWait => Str_UI_Guild_PopConfirmAlreadySignUpRequestMsg,
                GuildJoinResponse.ResultType.Fail_JoinTypeIsLock => Str_UI_Guild_PopConfirmNoWantSignUpGuildFailMsg,
                GuildJoinResponse.ResultType.Fail_MemberCountIsFull => Str_UI_Guild_PopConfirmAlreadyGuildMemberFullMsg,
                GuildJoinResponse.ResultType.Fail_GuildState => Str_UI_Guild_PopConfirmPossibleSignUpGuildMsg,
                _ => "",
            }, $"\n p_ResultType: {p_ResultType}\n p_FuncName: {p_FuncName}"),
    };

    /// <summary>A ranking that does not come is no news for the player.</summary>
    public static bool ShowMessageBox(GuildRankResponse.ResultType p_ResultType, string p_FuncName) =>
        p_ResultType == GuildRankResponse.ResultType.Success
        || (p_ResultType != GuildRankResponse.ResultType.None && Tell("", $" \n p_ResultType: {p_ResultType} \n p_FuncName: {p_FuncName}"));

    /// <summary>One button, and nothing to decide.</summary>
    public static bool Notice(string p_StrId, string p_TitleId = Str_System_PopupTitleNotice, Action? p_OnConfirm = null, params object[] p_Values)
    {
        JPop.PopWindow(
            JTableManager.Get_String(p_TitleId), JTableManager.Get_StringFormat(p_StrId, p_Values), JTableManager.Get_String(Str_Word_Confirm),
            p_OnConfirm);
        // A fixed false, so that a check can show the notice and return its failure in one
        // statement.
        return false;
    }

    /// <summary>
    /// Returns nothing: the player's choice reaches the caller only through p_OnConfirm, and no
    /// action is handed over for Cancel. p_Values fill the text alone, not the title or the button.
    /// </summary>
    public static void Confirm(string p_TitleId, string p_StrId, string p_ButtonId, Action p_OnConfirm, params object[] p_Values) => JPop.PopWindow(
        JTableManager.Get_String(p_TitleId), JTableManager.Get_StringFormat(p_StrId, p_Values), JTableManager.Get_String(p_ButtonId), p_OnConfirm,
        JTableManager.Get_String(Str_Word_Cancel));

    public static void Praise(string p_StrId) =>
        JPop.PopMessageRise(JTableManager.Get_String(p_StrId), p_BgType: JPopMessage.BgType.Success, p_LifeTime: 2);

    /// <summary>
    /// Gives a fixed false like Notice, so that it can be an arm of a switch expression, where each
    /// arm needs a value.
    /// </summary>
    private static bool Refuse(string p_StrId)
    {
        Refusal.Pop_Plain(p_StrId);
        return false;
    }

    /// <summary>
    /// Either shows or logs, not both: p_Unhandled is used only when there is no text for the
    /// player. The Korean words in the log mean "unhandled result".
    /// </summary>
    private static bool Tell(string p_StrId, string p_Unhandled)
    {
        if (p_StrId != "") return Notice(p_StrId);
        RulesLog.Error($"{ClassName}{nameof(ShowMessageBox)}() 처리되지 않은 결과{p_Unhandled}");
        return false;
    }
}
