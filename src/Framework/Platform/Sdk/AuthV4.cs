using System.Globalization;

namespace ROzuredura;

/// <summary>Signs players in and links their accounts elsewhere.</summary>
public static partial class AuthV4
{
    private const string Class = "AuthV4", ProviderTypeKey = "providerType";

    public delegate void onAuthV4Setup(ResultAPI p_Result, bool p_IsAutoSignIn, string p_Did, List<ProviderType> p_ProviderTypeList);

    public delegate void onAuthV4SignIn(ResultAPI p_Result, PlayerInfo? p_PlayerInfo);

    public delegate void onAuthV4SignOut(ResultAPI p_Result);

    public delegate void onAuthV4Connect(ResultAPI p_Result, PlayerInfo? p_ConflictPlayer);

    public delegate void onAuthV4Disconnect(ResultAPI p_Result);

    public delegate void onAuthV4GetProfile(ResultAPI p_Result, List<ProfileInfo> p_ProfileInfoList);

    public delegate void onAuthV4ShowProfile(ResultAPI p_Result);

    public delegate void onAuthV4ShowCafe(ResultAPI p_Result);

    public delegate void onAuthV4ShowInquiry(ResultAPI p_Result);

    public delegate void onAuthV4ShowTerms(ResultAPI p_Result);

    public delegate void onAuthV4AdultConfirm(ResultAPI p_Result);

    public delegate void onAuthV4ResolveConflict(ResultAPI p_Result);

    public delegate void onDeviceProviderInfo(ResultAPI p_Result, ProviderInfo p_ProviderInfo);

    public delegate void onAuthV4Maintenance(ResultAPI p_Result, List<AuthV4MaintenanceInfo> p_MaintenanceInfoList);

    public delegate void onGetProviderFriendsList(ResultAPI p_Result, ProviderType p_ProviderType, Dictionary<string, long> p_ProviderUserIdList);

    public delegate void onAuthV4RequestPermissionViewData(ResultAPI p_Result, PermissionViewData? p_Data);

    public static void setup(onAuthV4Setup p_Listener) => Call("setup", p_Listener);

    public static void signIn(ProviderType p_ProviderType, onAuthV4SignIn p_Listener) => Call("signIn", p_ProviderType, p_Listener);

    public static void signOut(onAuthV4SignOut p_Listener) => Call("signOut", p_Listener);

    public static void connect(ProviderType p_ProviderType, onAuthV4Connect p_Listener) => Call("connect", p_ProviderType, p_Listener);

    public static void disconnect(ProviderType p_ProviderType, onAuthV4Disconnect p_Listener) => Call("disconnect", p_ProviderType, p_Listener);

    public static void selectConflict(long p_SelectedPlayerId, onAuthV4SignIn p_Listener) =>
        DOZAOrbelPlugin.callNative(Request("selectConflict", p_Listener).Add("selectedPlayerId", p_SelectedPlayerId));

    public static bool isAutoSignIn() => Call("isAutoSignIn").Bool("isAutoSignIn");

    public static PlayerInfo getPlayerInfo() => new(Call("getPlayerInfo").Record("getPlayerInfo"));

    public static void getProfile(IEnumerable<long>? p_PlayerIdList, onAuthV4GetProfile p_Listener) =>
        DOZAOrbelPlugin.callNative(Request("getProfile", p_Listener)
            .Add("playerIdList", (p_PlayerIdList ?? []).Select(static id => id.ToString(CultureInfo.InvariantCulture))));

    public static void showSignIn(onAuthV4SignIn p_Listener) => Call("showSignIn", p_Listener);

    public static void showConflictSelection(DozaRequest p_CurrentPlayerData, DozaRequest p_ConflictPlayerData, onAuthV4SignIn p_Listener) =>
        DOZAOrbelPlugin.callNative(Request("showConflictSelection", p_Listener)
            .Add("currentPlayerData", p_CurrentPlayerData).Add("conflictPlayerData", p_ConflictPlayerData));

    public static void showProfile(long p_PlayerId, onAuthV4ShowProfile p_Listener) =>
        DOZAOrbelPlugin.callNative(Request("showProfile", p_Listener).Add("playerId", p_PlayerId));

    public static void showCafe(onAuthV4ShowCafe p_Listener) => Call("showCafe", p_Listener);

    public static void showInquiry(onAuthV4ShowInquiry p_Listener) => Call("showInquiry", p_Listener);

    public static void showTerms(onAuthV4ShowTerms p_Listener) => Call("showTerms", p_Listener);

    public static void showAdultConfirm(onAuthV4AdultConfirm p_Listener) => Call("showAdultConfirm", p_Listener);

    public static void checkProvider(ProviderType p_ProviderType, onDeviceProviderInfo p_Listener) =>
        Call("checkProvider", p_ProviderType, p_Listener);

    public static void checkMaintenance(bool p_IsShow, onAuthV4Maintenance p_Listener) =>
        DOZAOrbelPlugin.callNative(Request("checkMaintenance", p_Listener).Add("isShow", p_IsShow));

    public static void checkBlacklist(bool p_IsShow, onAuthV4Maintenance p_Listener) =>
        DOZAOrbelPlugin.callNative(Request("checkBlacklist", p_Listener).Add("isShow", p_IsShow));

    /// <summary>Hears of the next change only.</summary>
    public static void setProviderChangedListener(onDeviceProviderInfo p_Listener) => Call("setProviderChangedListener", p_Listener);

    public static bool getAgeGateU13() => Call("getAgeGateU13").Bool("ageGateU13");

    public static void reset() => Call("reset");

    public static void getProviderFriendsList(ProviderType p_ProviderType, onGetProviderFriendsList p_Listener) =>
        Call("getProviderFriendsList", p_ProviderType, p_Listener);

    public static void resolveConflict(onAuthV4ResolveConflict p_Listener) => Call("resolveConflict", p_Listener);

    public static void requestPermissionViewData(onAuthV4RequestPermissionViewData p_Listener) => Call("requestPermissionViewData", p_Listener);

    /// <summary>Unknown names stand for a guest.</summary>
    public static ProviderType getProviderType(string p_Name) => Enum.GetValues<ProviderType>().FirstOrDefault(type => $"{type}" == p_Name);

    private static DozaRequest Request(string p_Method, Delegate? p_Listener) => DOZAOrbelPlugin.createParam(Class, p_Method, p_Listener);

    private static DozaReply Call(string p_Method, Delegate? p_Listener = null) => DOZAOrbelPlugin.callNative(Request(p_Method, p_Listener));

    private static void Call(string p_Method, ProviderType p_ProviderType, Delegate p_Listener) =>
        DOZAOrbelPlugin.callNative(Request(p_Method, p_Listener).Add(ProviderTypeKey, p_ProviderType));
}
