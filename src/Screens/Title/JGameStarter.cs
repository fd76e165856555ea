/*
 * Sets up the title scene and controls its course. WhenCreated takes the static instance and hides
 * the panels; WhenFirstFrame creates the three lists of steps from the config and starts
 * CR_Play_Step. A tap, or the end of the wait, calls OnButtonClicked, which stops that sequence
 * and starts CR_Play_AfterStep from the callback of the loading screen. Steps receive the starter
 * through Init and can write lines through Info.
 */
namespace ROzuredura;

/// <summary>The title scene: logos, the title, and one step after the other until the game can begin.</summary>
public sealed partial class JGameStarter : Component
{
    public const string JGameMainSceneName = "GameMain";

    /// <summary>Each step takes a few frames, so the title is as quick as the screen, whatever the player chose for the game.</summary>
    private const int FrameRate = 60;

    private static readonly HostStatic<JGameStarter?> _instance = new(static () => null);

    public required Canvas mainCanvas;
    public required Node logoPanel_Publisher, logoPanel_Developer, titlePanel, titleObject, titleLogoDefault, tapToStart;
    public required Button tapToStartButton;
    public required Text infoText, logText;
    public required JAudio_ClipHolder jAudio_ClipHolder;
    public required TitleProgress titleProgress;
    public List<TitleLogoForLanguages> titleLogo_List = [];
    /// <summary>
    /// Real seconds at the tap prompt before the game goes on by itself.
    /// </summary>
    public float autoStartAfter = 120;

    private readonly List<string> infoTextString_List = [];
    private List<JGameStarterStepBase> _splashLogoStep_List = [], _step_List = [], _afterButtonStep_List = [];
    private bool _TitleButtonClicked;

    public enum StepStatus { Ready, Processing, Finished, Error }

    public sealed record TitleLogoForLanguages(string countryCode, Node titleLogo);

    public static JGameStarter? Instance => _instance.Value;

    private static string LogTag => TextUtil.RichText("JGameStarter ", p_Bold: true, p_Color: "#aa33ff");

    /// <summary>A restart arrives here with time standing still.</summary>
    protected override void WhenCreated()
    {
        _instance.Value = this;
        Stage.Current.Time.Scale = 1;
        Stage.Current.Time.TargetRate = FrameRate;
        CompBattleController_Campaign.Expect_LastGround();
        Node[] hidden =
        [
            logoPanel_Publisher, logoPanel_Developer, titlePanel, tapToStart, titleObject,
            titleLogoDefault, .. titleLogo_List.Select(static logo => logo.titleLogo),
        ];
        foreach (Node node in hidden) node.SetActive(false);
        tapToStartButton.onClick.AddListener(OnButtonClicked);
    }

    protected override void WhenFirstFrame()
    {
        mainCanvas.Set_UICamera(JCamera.JUICameraType.UI);
        ROzureduraConfig config = ROzureduraConfig.Instance;
        _splashLogoStep_List = Create_Steps(config.jGameStarterStepLogoSplash_Prefab_List);
        _step_List = Create_Steps(config.jGameStarterStep_Prefab_List);
        _afterButtonStep_List = Create_Steps(config.jGameStarterStepAfterButton_Prefab_List);
        StartSequence(CR_Play_Step());
    }

    protected override void WhenDestroyed()
    {
        // Another starter may have taken the instance before this one is destroyed. Then this one
        // must neither clear it nor change the frame rate.
        if (Instance != this) return;
        _instance.Value = null;
        // Gives back the player's own frame rate, which WhenCreated replaced.
        Stage.Current.Time.TargetRate = UserSettings.targetFrameRate.Value;
    }

    public void Info(string p_AddString)
    {
        infoTextString_List.Add(p_AddString);
        infoText.text = string.Concat(infoTextString_List.Select(static line => $"{line}\n"));
    }

    public void Log(string p_String) => logText.text = p_String;

    public void Show_TitleLogo()
    {
        // The default shows first and gives way only if a logo for the market's country code is
        // found.
        titleLogoDefault.SetActive(true);
        if (titleLogo_List.Find(static logo => logo.countryCode == JMarketPlatform.Instance.countryCode) is not { } own) return;
        titleLogoDefault.SetActive(false);
        own.titleLogo.SetActive(true);
    }

    public void OnButtonClicked()
    {
        // The tap and the timeout both lead here, and only the first may start the last steps.
        if (_TitleButtonClicked) return;
        _TitleButtonClicked = true;
        tapToStart.SetActive(false);
        // Ends CR_Play_Step, which may still be counting down. It must come before the next
        // sequence starts, or it would stop CR_Play_AfterStep too.
        StopSequences();
        JPop.PopLoading(() => StartSequence(CR_Play_AfterStep()), JTableManager.Get_String(Str_System_Loading0), 1);
    }

    /// <summary>
    /// A path that loads nothing gives null, which OfType drops, so that step is left out without
    /// an error. The others keep the config's order, in which they also run.
    /// </summary>
    private List<JGameStarterStepBase> Create_Steps(List<string> p_Prefab_List) =>
        [.. p_Prefab_List.Select(path => JResources.Load(path)?.Create(Node).Get<JGameStarterStepBase>()).OfType<JGameStarterStepBase>()];
}
