namespace ROzuredura;

/// <summary>The settings that a build carries. All but the player's language are read only.</summary>
public sealed partial class ROzureduraConfig : JScriptableSingleton<ROzureduraConfig>
{
    public const string GameTitle = "Emberhatch";

    public bool fixScreenResolution, fixScreenWidth;
    public int fixScreenWidthValue = 720;
    public bool limit_H_W_AspectRatio = true;
    public float limit_H_W_AspectRatioMax = 2.3f, limit_H_W_AspectRatioMin = 1.3f;
    public int fixScreenHeightValue = 720;
    public bool limit_W_H_AspectRatio = true;
    public float limit_W_H_AspectRatioMax = 1, limit_W_H_AspectRatioMin = 1;
    public bool simulateSafeArea_ForEditor;
    public int simulateMarginX, simulateMarginY = 150;

    public bool debugModeOnMobile;
    public bool sendActionWhenStopOnEditor = true;

    /// <summary>Asks a closed server to serve all the same.</summary>
    public bool ignoreServerClose = true;
    public bool simulateActionBeforeSendOnEditor = true;
    public bool refreshActionEveryStageOnEditor;

    public List<ServerTypeToServerNameString> PhysicalServerTypeUrlList = [];
    public List<ServerURLItem> serverUrlList = [];
    public int _serverURLIndex;
    public bool _useLocalTable;
    public bool enableRedisCache;

    public string overrideCountryCodeOnEditor = "KR";
    public bool useOverrideDozaPlayerIdOnEditor;
    public long overrideDozaPlayerIdOnEditor;

    public string tableVersion = "", clientVersion = "", bundleVersionCode = "";

    public string admobAndroid_AppId = "", admobAndroid_RewardedVideo_AdUnitId = "", orbelAds_Android_AppId = "";
    public bool admobTestMode;

    /// <summary>Tells in which country a client is.</summary>
    public string countryServiceUrl = "";

    /// <summary>Buys from the device's own store instead of the platform's.</summary>
    public bool useEngineStore;

    /// <summary>The platform can show its terms, and a form for questions.</summary>
    public bool hasPlatformPages;

    public string emailAddress = "";
    public List<PageInfo> homePageInfo_List = [];

    /// <summary>Paths of the start-up steps: beside the logos, on the title, and after the tap on it.</summary>
    public List<string> jGameStarterStepLogoSplash_Prefab_List = [], jGameStarterStep_Prefab_List = [], jGameStarterStepAfterButton_Prefab_List = [];

    /// <summary>Every start begins with an empty store.</summary>
    public bool isClearPlayerPrefs;
}
