/*
 * Signs in through a chain of callbacks: setup, then the helper's sign-in, then showSignIn if the
 * helper fails. Setup and showSignIn are repeated after growing pauses until they succeed. Each
 * success, as well as the editor and a sign-in done earlier, goes through Begin_Success into the
 * coroutine Success, which fills JMarketPlatform, derives the region from the country and ends the
 * step. The static isDozaInitDone and dozaPlayerInfo let a later run skip the platform's setup.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Signs the player in with the platform, once in the life of the program, and learns who he is and where he plays.</summary>
public sealed class JGameStarterStep_Doza_Init : JGameStarterStepBase
{
    private const string PauseLabel = "DozaInit", EditorPlayerIdKey = "EditorDozaPlayerId";
    /// <summary>
    /// Five errors are each answered with another request; the sixth resets the game.
    /// </summary>
    private const int MostGooglePlayerIdErrors = 5;

    /// <summary>
    /// Counted apart, so that failed setups do not lengthen the pauses between sign-ins.
    /// </summary>
    private int retryCount_Setup, retryCount_SignIn;

    [Template(nameof(JGameStarterStep_Doza_Init))]
    private static Node Template() => new(nameof(JGameStarterStep_Doza_Init)) { new JGameStarterStep_Doza_Init() };

    internal static string LogTag => Tag("JGameStarterDoza", "#33aaff");

    /// <summary>How long an operation of the platform rests after it has failed so many times before.</summary>
    internal static Wait Pause_Before_Retry(int p_RetryCount) => Wait.RealSeconds(3 * p_RetryCount + 1);

    protected override IEnumerator<Wait> CR_Do_Step()
    {
        if (Stage.Current.App.IsEditor)
        {
            Begin_Success(null);
            yield break;
        }
        // Held through all callbacks and retries until Success removes it, so a new way out of
        // this step has to pass through Success or remove the label itself.
        JKernel.Add_DisallowOnApplicationPauseLabel(PauseLabel);
        if (JMarketPlatform.isDozaInitDone)
        {
            Begin_Success(JMarketPlatform.dozaPlayerInfo);
            yield break;
        }
        RulesLog.Info($"{LogTag}Try InitPlugin");
        DOZAOrbelPlugin.InitPlugin();
        // Sets the server id and language before setup from the country known so far. Success does
        // it again once the platform has named the country.
        Arrange_CountryCode_ServerCode_Language();
        AuthV4.setup(onAuthV4Setup);
    }

    /// <summary>The region follows from the country, and the platform learns both it and the language.</summary>
    public static void Arrange_CountryCode_ServerCode_Language()
    {
        JMarketPlatform platform = JMarketPlatform.Instance;
        // The stored code itself is replaced, so the lookup below and later readers see "ETC" in
        // place of a code that PhysicalServer does not know.
        if (!PhysicalServer.IsCountryCode(platform.countryCode)) platform.countryCode = "ETC";
        JWWW.Instance.PhysicalServerCode = PhysicalServer.Get_PhysicalServerInfo_ByCountryCode(platform.countryCode).name;
        // The editor needs the region as well, but has no platform to configure.
        if (Stage.Current.App.IsEditor) return;
        Configuration.setServerId(DozaUtil.GetDozaServerId(JWWW.Instance.PhysicalServerCode, platform.marketPlatformType));
        Configuration.setGameLanguage(DozaUtil.GetDozaLanguageId(ROzureduraConfig.Language));
    }

    private void onAuthV4Setup(ResultAPI p_Result, bool p_IsAutoSignIn, string p_Did, List<AuthV4.ProviderType> p_ProviderTypeList)
    {
        RulesLog.Info($"{LogTag}onAuthV4Setup : {p_Result}");
        if (p_Result.isSuccess()) AuthV4.Helper.signIn(onAuthV4SignInHelper);
        else StartSequence(CR_Retry(retryCount_Setup++, () => AuthV4.setup(onAuthV4Setup)));
    }

    private void onAuthV4SignInHelper(ResultAPI p_Result, AuthV4.PlayerInfo? p_PlayerInfo)
    {
        RulesLog.Info($"{LogTag}onAuthV4SignInHelper : {p_Result}");
        // The helper gets one try; after that only showSignIn is repeated.
        if (p_Result.isSuccess()) Begin_Success(p_PlayerInfo);
        else AuthV4.showSignIn(onAuthV4SignInHelperRetry);
    }

    private void onAuthV4SignInHelperRetry(ResultAPI p_Result, AuthV4.PlayerInfo? p_PlayerInfo)
    {
        RulesLog.Info($"{LogTag}onAuthV4SignInHelperRetry : {p_Result}");
        if (p_Result.isSuccess()) Begin_Success(p_PlayerInfo);
        else StartSequence(CR_Retry(retryCount_SignIn++, () => AuthV4.showSignIn(onAuthV4SignInHelperRetry)));
    }

    /// <summary>
    /// Waits first, then runs the call that failed; the callback of that call decides whether
    /// another round follows. A count of 0 waits 1 second, a count of 2 waits 7.
    /// </summary>
    private static IEnumerator<Wait> CR_Retry(int p_RetryCount, Action p_Retry)
    {
        yield return Pause_Before_Retry(p_RetryCount);
        p_Retry();
    }

    /// <summary>
    /// The platform's callbacks are plain methods and cannot yield, so the waiting part runs as a
    /// sequence of its own.
    /// </summary>
    private void Begin_Success(AuthV4.PlayerInfo? p_PlayerInfo) => StartSequence(Success(p_PlayerInfo));

    private IEnumerator<Wait> Success(AuthV4.PlayerInfo? p_PlayerInfo)
    {
        JMarketPlatform platform = JMarketPlatform.Instance;
        // Must be set before CR_Get_ProviderId runs, which reads the Apple provider from this
        // static field and not from a parameter.
        JMarketPlatform.dozaPlayerInfo = p_PlayerInfo;
        JMarketPlatform.isDozaInitDone = true;
        RulesLog.Info($"{LogTag}Success : p_PlayerInfo {(p_PlayerInfo == null ? "is null" : "is not null")}");
        JKernel.Remove_DisallowOnApplicationPauseLabel(PauseLabel);
        platform.logInAuthStatus = JMarketPlatform.LogInAuthStatus.Success;
        if (Stage.Current.App.IsEditor)
        {
            Take_EditorIdentity(platform);
        }
        else
        {
            platform.dozaServerZoneType = $"{Configuration.getZone()}";
            RulesLog.Info($"{LogTag}Zone : {platform.dozaServerZoneType}");
            // Without player info the id, token and did keep the values they had.
            if (p_PlayerInfo != null)
            {
                platform.dozaPlayerId = p_PlayerInfo.playerId;
                platform.dozaPlayerToken = p_PlayerInfo.playerToken;
                platform.dozaDid = p_PlayerInfo.did;
            }
            // Overwrites the country stored before, which is why the region has to be derived anew
            // below.
            platform.countryCode = Configuration.getDozaCountry();
            yield return Wait.For(CR_Get_ProviderId(platform));
            JLocalNotification.Get_PushFromDoza();
        }
        // Has to follow both branches, since each sets a countryCode, and the region depends on
        // it. Ending the step earlier would let the next one see the old region.
        Arrange_CountryCode_ServerCode_Language();
        End_Step(JGameStarter.StepStatus.Finished);
    }

    private static IEnumerator<Wait> CR_Get_ProviderId(JMarketPlatform p_Platform)
    {
        // Emptied first, so that a guest ends with an empty id and not with one left from an
        // earlier sign-in.
        p_Platform.dozaProviderId = "";
        if (p_Platform.marketPlatformType == MarketPlatformType.Apple)
        {
            if (JMarketPlatform.IsGameCenterLogIned)
                p_Platform.dozaProviderId = JMarketPlatform.dozaPlayerInfo!.providerInfoData[AuthV4.ProviderType.APPLE].providerUserId;
            else RulesLog.Info($"{LogTag}[중요] 애플 Guest로그인");
            yield break;
        }
        if (!JMarketPlatform.IsGoogleLogIned)
        {
            RulesLog.Info($"{LogTag}[중요] 구글 Guest로그인");
            yield break;
        }
        // Only a successful callback clears this flag. After the error that resets the game it
        // stays true, so this coroutine does not go on to end the step.
        bool waitingForSomething = true;
        int errorCount = 0;
        ProviderGoogle.getGooglePlayerId(onGooglePlayerId);
        while (waitingForSomething) yield return Wait.NextFrame;

        void onGooglePlayerId(ResultAPI p_Result, string p_GooglePlayerId, string p_AuthCode)
        {
            RulesLog.Info($"{LogTag}getGooglePlayerId : {p_Result}");
            if (p_Result.isSuccess())
            {
                p_Platform.dozaProviderId = p_GooglePlayerId;
                p_Platform.dozaGooglePlayerIdAuthCode = p_AuthCode;
                waitingForSomething = false;
            }
            else if (++errorCount > MostGooglePlayerIdErrors)
            {
                JKernel.ResetAll();
            }
            else
            {
                // Asks again at once, without the pauses that setup and sign-in take between
                // tries.
                ProviderGoogle.getGooglePlayerId(onGooglePlayerId);
            }
        }
    }

    /// <summary>Developers play without the platform, under an id that stays the same on their machine.</summary>
    private static void Take_EditorIdentity(JMarketPlatform p_Platform)
    {
        ROzureduraConfig config = ROzureduraConfig.Instance;
        Store store = Stage.Current.Store;
        // An override is written over the stored id and so stays in use after the switch is turned
        // off. With no override and no stored id, one is drawn from 1 to 100,000,000,000, as the
        // upper bound itself is excluded.
        if (config.useOverrideDozaPlayerIdOnEditor)
            store.SetString(EditorPlayerIdKey, config.overrideDozaPlayerIdOnEditor.ToString(CultureInfo.InvariantCulture));
        else if (!store.Has(EditorPlayerIdKey))
            store.SetString(EditorPlayerIdKey, Stage.Current.Random.NextInt64(1, 100_000_000_001).ToString(CultureInfo.InvariantCulture));
        p_Platform.dozaServerZoneType = $"{Configuration.ZoneType.SANDBOX}";
        p_Platform.dozaPlayerId = long.Parse(store.GetString(EditorPlayerIdKey, "0"), CultureInfo.InvariantCulture);
        RulesLog.Info($"{LogTag}EditorDozaPlayerId : {p_Platform.dozaPlayerId}");
        p_Platform.dozaProviderId = p_Platform.dozaPlayerToken = "";
        p_Platform.dozaDid = string.Create(CultureInfo.InvariantCulture, $"OrbelEditor_{p_Platform.dozaPlayerId}");
        p_Platform.countryCode = config.overrideCountryCodeOnEditor;
    }
}
