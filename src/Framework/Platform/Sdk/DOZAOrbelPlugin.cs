namespace ROzuredura;

/// <summary>The game's half of the bridge to the platform: requests and replies are texts, and listeners wait under a number for theirs.</summary>
public sealed partial class DOZAOrbelPlugin : Component
{
    private const string ObjectName = $"{nameof(DOZAOrbelPlugin)}Object (DontDestroyOnLoad)", Platform = "desktop";

    private static readonly HostStatic<Bridge> _bridge = new(static () => new Bridge());

    public static string targetObject => _bridge.Value.TargetObject;

    /// <summary>It outlives restarts, as the player's sign-in does.</summary>
    protected override void WhenCreated()
    {
        Stage.Current.Keep(Node);
        _bridge.Value.AndroidClass = Stage.Current.Templates.Find(DozaNativePlugin.Path)!.Create(Node).Get<DozaNativePlugin>()!;
        _bridge.Value.TargetObject = Node.Name;
    }

    public static DOZAOrbelPlugin InitPlugin()
    {
        var plugin = new DOZAOrbelPlugin();
        Stage.Current.Add(new Node(ObjectName) { plugin });
        return plugin;
    }

    /// <summary>A request that its caller completes with parameters. Each operation answers its own kind of listener.</summary>
    public static DozaRequest createParam(string p_ClassName, string p_MethodName, Delegate? p_Listener = null)
    {
        DozaRequest request = new DozaRequest()
            .Add("targetObject", targetObject).Add("class", p_ClassName).Add("method", p_MethodName).Add("platform", Platform);
        if (p_Listener == null) return request;
        return request.Add("handler", p_ClassName == "Promotion" ? pushPromotionHandler(p_MethodName, p_Listener) : pushHandler(p_Listener));
    }

    public static DozaReply callNative(DozaRequest p_Request) => DozaReply.Parse(_bridge.Value.AndroidClass?.callNative($"{p_Request}") ?? "");

    /// <summary>Where the platform's messages arrive.</summary>
    public void callEngine(string p_Text)
    {
        DozaReply reply = DozaReply.Parse(p_Text);
        switch (reply.Text("class"))
        {
            case "AuthV4": AuthV4.executeEngine(reply); break;
            case "AuthV4Helper": AuthV4.Helper.executeEngine(reply); break;
            case "IAPV4": IAPV4.executeEngine(reply); break;
            case "IAP": IAP.executeEngine(reply); break;
            case "Push": Push.executeEngine(reply); break;
            case "ProviderGoogle": ProviderGoogle.executeEngine(reply); break;
            case "ProviderApple": ProviderApple.executeEngine(reply); break;
            case "SocialGoogle": SocialGoogle.executeEngine(reply); break;
            case "Auth": Auth.executeEngine(reply); break;
            case "SocialDoza": SocialDoza.executeEngine(reply); break;
            case "SocialFacebook": SocialFacebook.executeEngine(reply); break;
            case "PlatformHelper": PlatformHelper.executeEngine(reply); break;
            case "Promotion": Promotion.executeEngine(reply); break;
        }
    }

    private sealed class Bridge
    {
        public string TargetObject = "";
        public DozaNativePlugin? AndroidClass;
        public int HandlerId;
        public Delegate? UserEngagementHandler;
        public readonly Dictionary<int, Delegate> CallbackHandler = [];
        public readonly Dictionary<string, Dictionary<int, Delegate>> PromotionHandler =
            new[] { Open, Close, StartPlayback, FinishPlayback, Exit }
                .ToDictionary(static it => it, static _ => new Dictionary<int, Delegate>(), StringComparer.OrdinalIgnoreCase);
    }
}
