namespace ROzuredura;

public sealed partial class ROzureduraConfig
{
    private const string RequredLanguage = "RequredLanguage";

    private static readonly HostStatic<int> _serverIndexOverridedForMobile = new(static () => -1);
    private static readonly HostStatic<string> _cachedLanguageProperty = new(static () => "");

    /// <summary>The languages of the texts, and those that a device's language may stand for.</summary>
    public List<string> supportLanguages_For_TableCreation = ["English", "Korean"];

    /// <summary>Languages whose names have no alphabetical order.</summary>
    public List<string> CannotSortingLanguage = ["ChineseTraditional", "ChineseSimplified", "Chinese"];

    /// <summary>A server that a tester chose; -1 for none.</summary>
    public static int serverIndexOverridedForMobile
    {
        get => _serverIndexOverridedForMobile.Value;
        set => _serverIndexOverridedForMobile.Value = value;
    }

    /// <summary>What the player chose, else the device's language, else English.</summary>
    public static string Language
    {
        get
        {
            if (!string.IsNullOrWhiteSpace(_cachedLanguageProperty.Value)) return _cachedLanguageProperty.Value;
            string ofDevice = Stage.Current.App.SystemLanguage;
            if (!Instance.supportLanguages_For_TableCreation.Contains(ofDevice)) ofDevice = "English";
            return _cachedLanguageProperty.Value = Stage.Current.Store.GetString(EncodeUtil.Hash(RequredLanguage), ofDevice);
        }
    }

    public static bool CanSortingLanguage => !Instance.CannotSortingLanguage.Contains(Language);

    public int ServerURLIndex => serverIndexOverridedForMobile != -1 ? serverIndexOverridedForMobile : _serverURLIndex;

    public string ServerName => serverUrlList[ServerURLIndex].name;

    public bool UseLocalTable
    {
        get => Stage.Current.App.IsEditor && _useLocalTable;
        set => _useLocalTable = value;
    }

    public string OrbelAds_AppId => orbelAds_Android_AppId;
    public string Admob_AppId => admobAndroid_AppId;
    public string Admob_RewardedVideoAdUnitId => admobAndroid_RewardedVideo_AdUnitId;

    /// <summary>The one that this program brought along becomes the only one.</summary>
    public void Use_Server(string p_Address)
    {
        serverUrlList = [new(GameTitle, p_Address, p_Address, p_Address)];
        countryServiceUrl = $"http://{p_Address}";
    }

    public static void Set_Language(string p_Name)
    {
        Stage.Current.Store.SetString(EncodeUtil.Hash(RequredLanguage), p_Name);
        _cachedLanguageProperty.Value = "";
    }

    /// <summary>The page for the player's country, else the first one.</summary>
    public string Get_HomePageUrl() =>
        (homePageInfo_List.Find(static page => page.conuntryIsoCode == JMarketPlatform.Instance.countryCode) ?? homePageInfo_List.FirstOrDefault())?.url ?? "";

    internal TextSettings Create_TextSettings() => new()
    {
        language = static () => Language,
        supportLanguages_For_TableCreation = supportLanguages_For_TableCreation,
        useLocalTable = UseLocalTable,
        systemString_Dic = JSystemString.Instance.systemString_Dic,
    };
}
