using System.Runtime.CompilerServices;

namespace ROzuredura;

/// <summary>The platform's settings. Each travels under the name of the operation that reads or writes it.</summary>
public static class Configuration
{
    public enum ZoneType { SANDBOX, TEST, REAL }

    public static string getConfiguration() => $"{Ask("getConfiguration").Record("getConfiguration")}";

    public static string getDozaSDKVersion() => Get_Text();

    public static string getReferenceSDKVersion() => Get_Text();

    public static string getAppId() => Get_Text();

    public static void setAppId(string p_AppId) => Set(p_AppId);

    public static ZoneType getZone() => Get_Text() switch { "TEST" => ZoneType.TEST, "REAL" => ZoneType.REAL, _ => ZoneType.SANDBOX };

    public static void setZone(ZoneType p_Zone) => Set($"{p_Zone}");

    public static string getServerId() => Get_Text();

    public static void setServerId(string p_ServerId) => Set(p_ServerId);

    public static string setGameLanguage(string p_GameLanguage) => Set(p_GameLanguage).Text("setGameLanguage");

    public static bool getUseLog() => Get_Bool();

    public static void setUseLog(bool p_UseLog) => Set(p_UseLog);

    public static string getLogUserId() => Get_Text();

    public static void setLogUserId(string p_LogUserId) => Set(p_LogUserId);

    public static bool isRemoteLogging() => Get_Bool();

    public static bool setIsRemoteLogging(bool p_IsRemoteLogging) => Set(p_IsRemoteLogging).Bool("setIsRemoteLogging");

    public static bool isRemoteDetailLogging() => Get_Bool();

    public static void setIsRemoteDetailLogging(bool p_IsRemoteDetailLogging) => Set(p_IsRemoteDetailLogging);

    public static bool getUsePush() => Get_Bool();

    public static void setUsePush(bool p_UsePush) => Set(p_UsePush);

    public static string getPermissions() => $"{Ask("getPermissions").Record("getPermissions")}";

    public static void setPermissions(DozaRequest p_Permissions) =>
        DOZAOrbelPlugin.callNative(Request("setPermissions").Add("setPermissions", p_Permissions));

    public static string getCompany() => Get_Text();

    public static void setCompany(string p_Company) => Set(p_Company);

    public static string getChannel() => Get_Text();

    public static void setChannel(string p_Channel) => Set(p_Channel);

    public static int getHttpConnectTimeout() => (int)Get_Number(10);

    public static void setHttpConnectTimeout(int p_HttpConnectTimeout) => Set(p_HttpConnectTimeout);

    public static int getHttpReadTimeout() => (int)Get_Number(15);

    public static void setHttpReadTimeout(int p_HttpReadTimeout) => Set(p_HttpReadTimeout);

    public static int getMaxGameLogSize() => (int)Get_Number(50);

    public static void setMaxGameLogSize(int p_MaxGameLogSize) => Set(p_MaxGameLogSize);

    public static string getMarket() => Get_Text();

    public static void setMarket(string p_Market) => Set(p_Market);

    public static string getDozaCountry() => Get_Text();

    public static uint getAnalyticsSendLimit() => (uint)Get_Number();

    public static void setAnalyticsSendLimit(uint p_Limit) => Set(p_Limit);

    public static uint getAnalyticsQueueLimit() => (uint)Get_Number();

    public static void setAnalyticsQueueLimit(uint p_Limit) => Set(p_Limit);

    public static float getAnalyticsSendCycleSeconds() => Ask("getAnalyticsSendCycleSeconds").Float("getAnalyticsSendCycleSeconds");

    public static void setAnalyticsSendCycleSeconds(float p_Seconds) =>
        DOZAOrbelPlugin.callNative(Request("setAnalyticsSendCycleSeconds").Add("setAnalyticsSendCycleSeconds", p_Seconds));

    public static void setSystemUI(int p_UiFlags) => Set(p_UiFlags);

    public static int getSystemUI() => (int)Get_Number();

    public static bool getAgeGateU13() => Get_Bool();

    public static void setAgeGateU13(bool p_AgeGateU13) => Set(p_AgeGateU13);

    private static string Get_Text([CallerMemberName] string p_Key = "") => Ask(p_Key).Text(p_Key);

    private static bool Get_Bool([CallerMemberName] string p_Key = "") => Ask(p_Key).Bool(p_Key);

    private static long Get_Number(long p_Default = 0, [CallerMemberName] string p_Key = "") => Ask(p_Key).Long(p_Key, p_Default);

    private static DozaReply Set(string p_Value, [CallerMemberName] string p_Key = "") =>
        DOZAOrbelPlugin.callNative(Request(p_Key).Add(p_Key, p_Value));

    private static DozaReply Set(long p_Value, [CallerMemberName] string p_Key = "") =>
        DOZAOrbelPlugin.callNative(Request(p_Key).Add(p_Key, p_Value));

    private static DozaReply Set(bool p_Value, [CallerMemberName] string p_Key = "") =>
        DOZAOrbelPlugin.callNative(Request(p_Key).Add(p_Key, p_Value));

    private static DozaReply Ask(string p_Key) => DOZAOrbelPlugin.callNative(Request(p_Key));

    private static DozaRequest Request(string p_Key) => DOZAOrbelPlugin.createParam(nameof(Configuration), p_Key);
}
