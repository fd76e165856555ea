/*
 * Asks the server for the player's accounts and takes the region of the latest log-in as
 * candidate, or that of his country when there is no account. Did_GlobalAccount selects the
 * candidate directly, or lets a tester choose from a list in debug mode. Select then runs the rest
 * in order: the region goes to JWWW, unsent actions of another account are dropped, and the tester
 * and block marks are checked. __response and _selectedServerCode carry the results between these
 * methods.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Finds the region in which the player played last, or that of his country, and keeps blocked accounts out.</summary>
public sealed class JGameStarterStep_GlobalAccount : JGameStarterStepBase
{
    private GlobalAccountResponse __response = new();
    private string _selectedServerCode = "";

    [Template(nameof(JGameStarterStep_GlobalAccount))]
    private static Node Template() => new(nameof(JGameStarterStep_GlobalAccount)) { new JGameStarterStep_GlobalAccount() };

    private static string LogTag => Tag("JGameStarterStep_GlobalAccount", "#0099ff");

    protected override IEnumerator<Wait> CR_Do_Step()
    {
        // Clears what an earlier run of this step left, before the new answer arrives.
        __response = new();
        _selectedServerCode = "";
        yield return Wait.NextFrame;
        _ = new JWWW.RequestExecutor_GlobalAccount(new GlobalAccountRequest(), Did_GlobalAccount);
    }

    public void Did_GlobalAccount(GlobalAccountResponse p_Response)
    {
        __response = p_Response;
        string candidate;
        if (p_Response.netDataGlobalAccount_List.Count > 0)
        {
            RulesLog.Info($"{LogTag}총 {p_Response.netDataGlobalAccount_List.Count}개의 서버에 계정이 있습니다.");
            // Ascending order puts the latest log-in at the end, where [^1] takes it: log-ins of
            // May, March and April become March, April, May.
            p_Response.netDataGlobalAccount_List = [.. p_Response.netDataGlobalAccount_List.OrderBy(static account => account.lastLogInUTCDateTime)];
            candidate = p_Response.netDataGlobalAccount_List[^1].serverCode;
        }
        else
        {
            RulesLog.Info($"{LogTag}GlobalAccount에 계정이 없습니다. 새로운 계정이 생성될 예정입니다!");
            candidate = PhysicalServer.Get_PhysicalServerInfo_ByCountryCode(JMarketPlatform.Instance.countryCode).name;
        }
        if (JKernel.DebugMode) Ask_Tester(candidate);
        else Select(candidate);
    }

    public void Did_GlobalAccount_NextStep()
    {
        // Must come first, because Forget_ActionsOfFormerAccount compares the accounts with the
        // region set here.
        SetServerCode();
        Forget_ActionsOfFormerAccount();
        if (ExtraInfoDB()) End_Step(JGameStarter.StepStatus.Finished);
    }

    public void SetServerCode()
    {
        // TryParse also accepts plain numbers, so IsDefined keeps out those that name no server. A
        // rejected code is logged and leaves PhysicalServerCode as it was.
        if (Enum.TryParse(_selectedServerCode, out PhysicalServer.PhysicalServerType server) && Enum.IsDefined(server))
        {
            JWWW.Instance.PhysicalServerCode = $"{server}";
            RulesLog.Info($"{LogTag}최종 결정된 서버 코드 : {server}");
        }
        else
        {
            RulesLog.Error($"{LogTag}서버 코드 문제 발생! {_selectedServerCode}는 올바른 서버코드가 아닙니다!");
        }
    }

    /// <summary>What the server knows of the device and the account. False when the player must not go on.</summary>
    public bool ExtraInfoDB()
    {
        // An empty test text from the server never makes a tester, whatever TestString holds.
        bool isTester = __response.isExistInExtraInfoDB && __response.test.Length > 0 && __response.test == JMarketPlatform.Instance.TestString;
        // Mark and mode are brought into line. A tester outside debug mode gets the mark stored
        // and a window whose button resets the game; debug mode without a tester's answer has the
        // mark deleted.
        if (isTester && !JKernel.DebugMode)
        {
            EncodeSettings keys = EncodeUtil.Settings;
            Stage.Current.Store.SetString(EncodeUtil.Hash("isTester"), EncodeUtil.Encode("true", keys.localPassword, keys.localPhase, true));
            RulesLog.Warning("RequestExecutor_GlobalAccount : IsTester");
            Show_Window("Confirm", "You are a Tester!");
        }
        else if (!isTester && JKernel.DebugMode)
        {
            if (__response.isExistInExtraInfoDB) RulesLog.Error($"{LogTag}테스터 모드가 끝습니다!");
            Stage.Current.Store.Delete(EncodeUtil.Hash("isTester"));
        }
        // isBlocked counts only together with isExistInExtraInfoDB, so a player without extra info
        // is let through.
        if (!__response.isExistInExtraInfoDB || !__response.isBlocked) return true;

        JWWW.Delete_CommonRequestXmlString_In_PersistentDataPath();
        string uid = JWWW.Instance.Uid.ToString(CultureInfo.InvariantCulture);
        Show_Window(
            JTableManager.Get_String(Str_System_AbnormalPlayTitle),
            $"{JTableManager.Get_StringFormat(Str_System_AbnormalPlayMsg)}\nUID: <b><color=#ffaa99ff>{uid}</color></b>");
        // False keeps the caller from ending the step, so the start halts at the window, whose
        // button resets the game.
        return false;
    }

    /// <summary>Actions that were never sent belong to the account that played here last.</summary>
    private void Forget_ActionsOfFormerAccount()
    {
        JWWW client = JWWW.Instance;
        // The unsent actions are kept only if one account matches both region and uid; the same
        // uid in another region is not enough. Without a uid saved at the start nothing is
        // deleted.
        if (client.IsSavedUid_InPlayerPrefs_OnGameInit
            && !__response.netDataGlobalAccount_List.Exists(account => account.serverCode == client.PhysicalServerCode && account.uid == client.Uid))
            JWWW.Delete_CommonRequestXmlString_In_PersistentDataPath();
    }

    private void Ask_Tester(string p_Candidate)
    {
        var choices = new List<(string, Action)>();
        // Stays 0 when the player has no account, since only a region with an account can be
        // preselected.
        int preselected = 0;
        foreach (string name in Enum.GetNames<PhysicalServer.PhysicalServerType>())
        {
            NetDataGlobalAccount? account = __response.netDataGlobalAccount_List.Find(it => it.serverCode == name);
            if (account != null && name == p_Candidate)
            {
                RulesLog.Info($"{LogTag}마지막 접속 : {name} 서버코드");
                // The entry is added further down, so the present count is its index: with two
                // choices already listed, it becomes number 2.
                preselected = choices.Count;
            }
            string choice = account == null ? $"{name} [계정없음]" : string.Create(CultureInfo.InvariantCulture, $"{name} UID:{account.uid}");
            choices.Add((choice, () => Select(name)));
        }
        JPop.PopSelectionList("Select ServerCode for Tester", preselected, choices);
    }

    private void Select(string p_ServerCode)
    {
        _selectedServerCode = p_ServerCode;
        Did_GlobalAccount_NextStep();
    }

    private static void Show_Window(string p_Title, string p_Message) =>
        JPop.PopWindow(p_Title, p_Message, JTableManager.Get_String(Str_System_Confirm), JKernel.ResetAll, p_OverPopLoading: true);
}
