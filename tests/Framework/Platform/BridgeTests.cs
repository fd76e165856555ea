/*
 * Checks the bridge to the platform plugin: the JSON requests that go out, the numbered listeners
 * that wait, and the replies that come back through callEngine. A ScriptedPlugin records requests
 * and gives no later replies of its own, so each test feeds them in by hand, using the number its
 * listener received. Numbers start at 0 in every test and rise with each waiting listener, so the
 * order of calls decides which reply reaches whom.
 */
namespace ROzuredura.Tests.Framework.Platform;

public sealed class BridgeTests : GameTest
{
    private readonly ScriptedPlugin _plugin;
    private readonly DOZAOrbelPlugin _bridge;
    private readonly List<string> _heard = [];

    public BridgeTests()
    {
        // The scripted plugin has to be in place before InitPlugin creates the bridge that talks
        // to it.
        _plugin = ScriptedPlugin.Install(Game.Stage);
        _plugin.Later = static _ => null;
        _bridge = DOZAOrbelPlugin.InitPlugin();
    }

    [Fact]
    public void Requests_carry_a_number_only_when_somebody_waits_for_the_reply()
    {
        // Nobody listens here, so the request has no handler and uses up no number; the sign-in
        // after it gets 0 and the profile request 1.
        Configuration.setServerId("x");
        AuthV4.Helper.signIn((_, _) => { });
        AuthV4.getProfile([10, 20], (_, _) => { });
        string common = $"\"targetObject\":\"{DOZAOrbelPlugin.targetObject}\",";
        Assert.Equal(
            [
                $$"""{{{common}}"class":"Configuration","method":"setServerId","platform":"desktop","setServerId":"x"}""",
                $$"""{{{common}}"class":"AuthV4Helper","method":"signIn","platform":"desktop","handler":0}""",
                $$"""{{{common}}"class":"AuthV4","method":"getProfile","platform":"desktop","handler":1,"playerIdList":["10","20"]}""",
            ],
            _plugin.Requests.Select(static request => request.Text));
    }

    [Fact]
    public void A_reply_reaches_its_listener_once()
    {
        AuthV4.signIn(AuthV4.ProviderType.AUTO, (result, player) =>
            _heard.Add($"{result.isSuccess()} {player!.playerId} {player.providerInfoData[AuthV4.ProviderType.GOOGLE].providerUserId}"));
        // The player number is 2^53 + 1, which a double cannot hold, so it must be read as an
        // integer. The user id keeps the backslash of its escaped quote.
        const string reply = """
            {
                "class": "AuthV4", "method": "signIn", "handler": 0, "resultAPI": {},
                "playerInfo": { "playerId": 9007199254740993, "providerInfoData": { "a": { "providerType": 3, "providerUserId": "g\"1" } } }
            }
            """;
        // Broken text, an empty object and a reply without a number must be ignored. The good
        // reply comes twice, but the first one takes the listener out.
        foreach (string text in (string[])["not JSON", "{}", """{"class":"AuthV4","method":"signIn"}""", reply, reply]) _bridge.callEngine(text);
        Assert.Equal(["True 9007199254740993 g\\\"1"], _heard);

        AuthV4.signIn(AuthV4.ProviderType.AUTO, (_, _) => _heard.Add("never"));
        // The listener is taken out by its number even though the method is unknown, so the proper
        // reply that follows finds nobody.
        _bridge.callEngine("""{"class":"AuthV4","method":"fly","handler":1,"resultAPI":{}}""");
        _bridge.callEngine("""{"class":"AuthV4","method":"signIn","handler":1,"resultAPI":{}}""");
        Assert.Single(_heard);
    }

    /// <summary>
    /// The code decides success, not the errorCode: a NETWORK error with code 0 still succeeds, and
    /// an empty object counts as 0 for both. Unknown numbers fall back to UNKNOWN and
    /// CommonUnknown, and a missing message to the error's name. Of the codes listed, just -1200054
    /// asks the game to exit.
    /// </summary>
    [Theory]
    [InlineData("{}", true, false, "errorCode = SUCCESS, Code = Success, msg = SUCCESS }")]
    [InlineData("""{"errorCode":-5,"code":0}""", true, false, "errorCode = NETWORK, Code = Success, msg = SUCCESS }")]
    [InlineData(
        """{"errorCode":5,"code":-12345,"errorMessage":"m","latencyMs":7}""", false, false,
        "errorCode = UNKNOWN, Code = CommonUnknown, msg = m, latencyMs = 7 }")]
    [InlineData("""{"errorCode":-6,"code":-1200054}""", false, true, "Code = AuthV4MaintenanceTimeover_DoExit")]
    [InlineData("""{"errorCode":-6,"code":-1200053}""", false, false, "Code = AuthV4MaintenanceActionDone")]
    [InlineData("""{"errorCode":-6,"code":-1200007}""", false, false, "Code = AuthV4ConflictPlayer")]
    [InlineData("""{"errorCode":-6,"code":-6100311}""", false, false, "Code = IAPV4CancelPayment")]
    public void Results_tell_success_and_whether_to_leave(string text, bool isSuccess, bool needsExit, string words)
    {
        var result = new ResultAPI(DozaReply.Parse(text));
        Assert.Equal((isSuccess, needsExit), (result.isSuccess(), result.needExit()));
        Assert.Contains(words, $"{result}", StringComparison.Ordinal);
    }

    [Fact]
    public void A_shown_promotion_is_heard_of_at_each_of_its_events()
    {
        DOZAOrbelPlugin.createParam("Promotion", "showPromotion", () => { });
        // The spread runs the filter once per name and in order, which matters because each call
        // may change what is registered. The first OPEN leaves the listener in place, a repeated
        // OPEN gets nothing, and a close in any case of letters ends it, so EXIT and CLOSE find
        // nobody.
        string[] heard = [.. ((string[])["OPEN", "OPEN", "close", "EXIT", "CLOSE"]).Where(static name =>
            DOZAOrbelPlugin.popPromotionHandler(DozaReply.Parse($$"""{"method":"showPromotion","handler":0,"promotionEventType":"{{name}}"}""")) != null)];
        Assert.Equal(["OPEN", "close"], heard);
    }

    [Fact]
    public void Stores_have_receipts_of_their_own_kind_and_nobody_reads_them_in_a_log()
    {
        const string apple = """{"type":"APPLE_APPSTORE","bypassInfo":"secret"}""";
        IAPV4.marketConnect((_, types) => _heard.Add(string.Join(' ', types)));
        IAPV4.restore((_, receipts) => _heard.Add(string.Join(' ', receipts.Select(static receipt => receipt.GetType().Name))));
        IAPV4.purchase("gems", null, (_, receipt) => _heard.Add($"{receipt?.bypassInfo} {((IAPV4.IAPV4ReceiptApple)receipt!).originReceipt == apple}"));
        IAP.initialize((_, types) => _heard.Add(string.Join(' ', types)));
        // The two shops treat an unknown store differently: IAPV4 reads XYZ as GOOGLE_PLAYSTORE,
        // while IAP leaves it out.
        Reply("IAPV4", "marketConnect", 0, "\"iapV4TypeList\":[\"ONESTORE\",\"XYZ\"]");
        // Two lists differ only in the case of one letter. The second one is read, giving two
        // receipts and not three, and a receipt without a type becomes a Google one.
        Reply("IAPV4", "restore", 1, $"\"iapV4ReceiptList\":[{{}}],\"iapv4ReceiptList\":[{apple},{{}}]");
        // originReceipt must equal the received text character for character, while the receipt's
        // own ToString must not show the bypassInfo.
        Reply("IAPV4", "purchase", 2, $"\"iapV4Receipt\":{apple}");
        Reply("IAP", "initialize", 3, "\"iapTypeList\":[\"ONESTORE\",\"XYZ\"]");
        Assert.Equal(["ONESTORE GOOGLE_PLAYSTORE", "IAPV4ReceiptApple IAPV4ReceiptGoogle", "secret True", "ONESTORE"], _heard);
        Assert.DoesNotContain("secret", $"{IAPV4.IAPV4ReceiptJsonTo4Receipt(DozaReply.Parse(apple))}", StringComparison.Ordinal);
    }

    [Fact]
    public void Settings_without_an_answer_have_defaults_and_tokens_are_never_written_down()
    {
        // The plugin has no immediate answer yet, so each getter returns its default.
        Assert.Equal((Configuration.ZoneType.SANDBOX, ""), (Configuration.getZone(), Configuration.getPermissions()));
        Assert.Equal((10, 15, 50), (Configuration.getHttpConnectTimeout(), Configuration.getHttpReadTimeout(), Configuration.getMaxGameLogSize()));
        _plugin.AtOnce = static _ => """{"getZone":"REAL","getAgeGateU13":true}""";
        // The zone now follows the answer, but getAgeGateU13 stays false although the answer says
        // true.
        Assert.Equal((Configuration.ZoneType.REAL, false), (Configuration.getZone(), AuthV4.getAgeGateU13()));
        Assert.DoesNotContain("secret", $"{new AuthV4.PlayerInfo(DozaReply.Parse("""{"playerToken":"secret"}"""))}", StringComparison.Ordinal);
    }

    /// <summary>
    /// The empty resultAPI reads as success. p_Parts holds bare JSON members and must not be empty,
    /// or the comma before it would break the text; a caller with nothing to add passes a filler.
    /// </summary>
    private void Reply(string p_Class, string p_Method, int p_Handler, string p_Parts) =>
        _bridge.callEngine($$"""{"class":"{{p_Class}}","method":"{{p_Method}}","handler":{{p_Handler}},"resultAPI":{},{{p_Parts}}}""");

    [Theory]
    [InlineData("a\tb", "a\\tb")]
    [InlineData("\"\u00e9\\", "\\\"\\u00e9\\\\")]
    public void The_platforms_log_gets_plain_letters(string text, string written) => Assert.Equal(written, Logger.jsonEncoding(text));

    /// <summary>Nobody in the game asks for these, and a listener that is not taken out would wait for ever.</summary>
    [Fact]
    public void Replies_of_every_class_reach_their_listener()
    {
        (string Class, string Method, Delegate Listener, string Parts)[] all =
        [
            ("Auth", "login", (Auth.onAuthLogin)((_, type, now, before) => _heard.Add($"{type} {now.uid} {before.uid}")),
                "\"loginType\":\"ACCOUNT\",\"currentAccount\":{\"uid\":\"1\"}"),
            ("SocialDoza", "getFriends", (SocialDoza.onProfileDoza)((_, list) => _heard.Add($"{list.Count} friends")), "\"profileList\":[{},{}]"),
            ("SocialFacebook", "showInvitationDialog", (SocialFacebook.onShowInvitationDialogFacebook)((_, list) => _heard.Add(string.Join(' ', list))),
                "\"invitedUserList\":[\"a\",\"b\"]"),
            ("PlatformHelper", "shareMedia", (PlatformHelper.onShare)(result => _heard.Add($"shared {result.isSuccess()}")), "\"x\":0"),
            ("Promotion", "showMoreGames", (Promotion.onPromotionView)((_, type) => _heard.Add(type)), "\"promotionEventType\":\"CLOSE\""),
            ("Promotion", "getAppInvitationData", (Promotion.onAppInvitationData)((_, data) => _heard.Add(data.Text("link"))),
                "\"appInvitationData\":{\"link\":\"a\\/b\"}"),
        ];
        // createParam registers the listener and returns the request, so the number is read back
        // from there instead of being counted by hand.
        foreach ((string name, string method, Delegate listener, string parts) in all)
            Reply(name, method, DozaReply.Parse($"{DOZAOrbelPlugin.createParam(name, method, listener)}").Int("handler"), parts);
        // A missing earlier account gives an empty uid, hence the space at the end of the first
        // entry. The escaped slash in the link arrives as a plain one.
        Assert.Equal(["ACCOUNT 1 ", "2 friends", "a b", "shared True", "CLOSE", "a/b"], _heard);
    }

    /// <summary>
    /// A second setText does not replace the first, and a subject that was never set stays null.
    /// </summary>
    [Fact]
    public void What_is_shared_keeps_its_first_words()
    {
        var share = new PlatformShare();
        share.setText("Look");
        share.setText("Never mind");
        share.setMedia(["dragon.png"]);
        Assert.Equal(("Look", null, "dragon.png"), (share.getText(), share.getSubject(), share.getMedia()![0]));
    }

    /// <summary>
    /// A missing resultAPI is a failure, unlike an empty one, which succeeds. The listener is still
    /// called and gets the list that came along.
    /// </summary>
    [Fact]
    public void A_reply_without_a_result_is_no_success()
    {
        ProviderApple.loadAchievements((result, list) => _heard.Add($"{result.isSuccess()} {string.Join(',', list.Select(static item => item.identifier))}"));
        _bridge.callEngine("""{"class":"ProviderApple","method":"loadAchievements","handler":0,"achievementList":[{"identifier":"first"}]}""");
        Assert.Equal(["False first"], _heard);
    }
}
