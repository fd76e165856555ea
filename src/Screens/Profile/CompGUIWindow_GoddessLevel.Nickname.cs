/*
 * Leads the player through a change of name, one step opening the next. FromGUI_Change_Nickname
 * holds the game and starts with Ask_ForGems, which goes straight to the input if a free change is
 * left and otherwise asks about the cost. Verify cleans and checks the typed name,
 * Do_ChangeNickname looks for banned names and sends the request, and Did_ChangeNickname shows the
 * result. A failed request can lead back to Ask_ForGems, so that method has to work as a fresh
 * start.
 */
using System.Text.RegularExpressions;

namespace ROzuredura;

/// <summary>A new name. The battle stands still from the first question to the last answer.</summary>
public sealed partial class CompGUIWindow_GoddessLevel
{
    private const string DefaultStart = "player";
    /// <summary>
    /// Both ends are allowed, so 3 and 15 pass while 2 and 16 are refused. Verify counts after
    /// cleaning.
    /// </summary>
    private const int LeastLetters = 3, MostLetters = 15;

    public required Text nickname_Text;
    public required Button nickname_Button;
    public GUIState nicknameFreeChangeState = new(), nicknamePaidChangeState = new();

    public void Refresh_NicknameState() => (Player.NicknameRemainFreeChangeCount <= 0 ? nicknamePaidChangeState : nicknameFreeChangeState).Apply();

    public void FromGUI_Change_Nickname()
    {
        // CR_Change_Nickname takes this label off after its wait, so both ends must use the same
        // Label, and the coroutine must reach its last line.
        JKernel.Add_DisallowOnApplicationPauseLabel(Label);
        GameHold.During(() => Wait.For(CR_Change_Nickname()));
    }

    private IEnumerator<Wait> CR_Change_Nickname()
    {
        yield return Wait.For(JPop.CR_Ask(Ask_ForGems));
        JKernel.Remove_DisallowOnApplicationPauseLabel(Label);
    }

    private void Ask_ForGems()
    {
        if (Player.NicknameRemainFreeChangeCount > 0)
        {
            Open_InputNickname();
            return;
        }
        AssetMoney cost = Player.Get_NicknameChangeCost();
        JPop.PopWindow(
            JTableManager.Get_String(Str_PlayerInforMessege_UseGemChangeNicknameTitle),
            JTableManager.Get_StringFormat(Str_PlayerInforMessege_UseGemChangeNickname, cost.Count),
            JTableManager.Get_String(Str_Word_Confirm), FromGUI_PopupConfirmConsumeGem_AcceptButtonClicked,
            JTableManager.Get_String(Str_Word_Cancel), p_SubIcon: ResourceManager.GetSprite_AssetIcon(cost.assetId), p_SubText: $"{cost.Count}");
    }

    /// <summary>The gems go when the server has accepted the name.</summary>
    public void FromGUI_PopupConfirmConsumeGem_AcceptButtonClicked()
    {
        // This checks the balance and takes nothing. The cost is read anew instead of being passed
        // on from the question.
        if (Player.SubPlayerData_Asset.IsEnough_Asset(Player.Get_NicknameChangeCost()))
        {
            Open_InputNickname();
            return;
        }
        Refusal.Pop(Str_FailMsgNotEnoughCost_Gem);
    }

    public void Open_InputNickname() => JPop.PopInput(
        JTableManager.Get_String(Str_PlayerInforMessege_InputPlayerNamePopupTitle), JTableManager.Get_String(Str_PlayerInforMessege_InputPlayerNamePopupMsg),
        JTableManager.Get_String(Str_Word_Confirm), JTableManager.Get_String(Str_TextInputBox_BaseTextTip), Verify);

    public void Verify(string p_Name)
    {
        // Cleaning comes before the checks, so they see what would be sent: "Ab c!" becomes "Abc",
        // three letters, and passes. If nothing is left, the attempt ends without a window.
        string name = NotInNames().Replace(p_Name, "");
        if (name == "") return;
        // The first match gives the reason, so an overlong name starting with "Player" is refused
        // for its start. The blank-looking U+3164 needs its own test because \w counts it as a
        // letter.
        if (name.StartsWith(DefaultStart, StringComparison.OrdinalIgnoreCase)) Refuse(name, Str_UI_Etc_PopupChangePlayerNameFailNameUsePlayer);
        else if (name.Length is < LeastLetters or > MostLetters) Refuse(name, Str_UI_Etc_PopupChangePlayerNameFailNameChar);
        else if (name.IndexOfAny(['\u3000', '\u3164', '\u200B']) >= 0) Refuse_Filtered();
        else
        {
            JPop.PopWindow(
                JTableManager.Get_String(Str_UI_Etc_PopupChangePlayerNameDescTitle),
                $"{name}\n<color=#aaaaaa>{JTableManager.Get_String(Str_UI_Etc_PopupChangePlayerNameDescConfrim)}</color>",
                JTableManager.Get_String(Str_Word_Change), () => Do_ChangeNickname(name), p_ShowCloseButton: true);
        }
    }

    public void Do_ChangeNickname(string p_Name)
    {
        RulesLog.Info($"new Try Nickname : {p_Name}");
        if (BannedNames.Find(p_Name) is { } banned)
        {
            RulesLog.Warning($"필터링에 걸린 스트링 {banned}");
            StartSequence(CR_BanNicknameEffect());
            return;
        }
        _ = new JWWW.RequestExecutor_ChangeNickname(new() { tryNickname = p_Name }, Did_ChangeNickname);
    }

    public void Did_ChangeNickname(ChangeNicknameResponse p_Response)
    {
        RulesLog.Info($"서버에서 반환된 이름 : {p_Response.newName}");
        if (p_Response.result == ChangeNicknameResponse.Result.Success)
        {
            // Read from the player data, not from the response, so that data must already hold the
            // new name when this runs.
            nickname_Text.text = Player.nickname;
            Refresh_NicknameState();
            CompGUIChat.Instance?.Reconnect();
            Request_RankingInfo();
            return;
        }
        // A taken name has its own reason; the other failures share the general one.
        string reason = p_Response.result == ChangeNicknameResponse.Result.Fail_AlreadyExist
            ? Str_UI_Etc_PopupChangePlayerNameFailNameAlready : Str_UI_Etc_PopupChangePlayerNameFailError;
        JPop.PopWindow(
            JTableManager.Get_String(Str_UI_Etc_PopupChangePlayerNameFailTitle), Describe(p_Response.newName, JTableManager.Get_String(reason)),
            JTableManager.Get_String(Str_Word_Confirm), Ask_ForGems, p_ShowCloseButton: true);
    }

    /// <summary>Only letters, digits, what joins them, "@" and "-" may be in a name.</summary>
    [GeneratedRegex(@"[^\w@-]")]
    private static partial Regex NotInNames();

    /// <summary>It looks as if somebody thought about it.</summary>
    private IEnumerator<Wait> CR_BanNicknameEffect()
    {
        JPop.PopWaiting();
        yield return Wait.RealSeconds(0.5f);
        JPop.PopWaitingClose();
        Refuse_Filtered();
    }

    private void Refuse_Filtered() => Refuse(JTableManager.Get_String(Str_UI_Etc_PopupChangePlayerNameFailNameFilter));

    /// <summary>
    /// Describe breaks the line once and this text once more, so an empty line parts name and
    /// reason. The orange lies inside Describe's dark red and wins.
    /// </summary>
    private void Refuse(string p_Name, string p_ReasonStrId) =>
        Refuse(Describe(p_Name, $"\n<color=#ffaa00>{JTableManager.Get_String(p_ReasonStrId)}</color>"));

    private void Refuse(string p_Message) => JPop.PopWindow(
        JTableManager.Get_String(Str_UI_Etc_PopupChangePlayerNameFailTitle), p_Message, JTableManager.Get_String(Str_Word_Confirm));

    private static string Describe(string p_Name, string p_Reason) => $"{p_Name}\n<color=#810000>{p_Reason}</color>";
}
