/*
 * Sets up the managers that outlast a single battle and swaps one battle controller for the next.
 * WhenCreated makes the managers, the first frame asks for the campaign, and requests go through
 * Change_Mode, which starts CR_Change_Mode. That sequence loads the new template, waits for the
 * loading cover, takes down the former controller, creates the new one and opens its window.
 * _isPastCover marks the stretch from the dark screen to the opened window, in which Change_Mode
 * turns requests away.
 */
namespace ROzuredura;

/// <summary>The shell of the main scene: it keeps the lasting managers of the game's screens and switches between the battle modes.</summary>
public sealed class CompGameMain : Component
{
    private static readonly HostStatic<CompGameMain?> _instance = new(static () => null);

    private bool _isPastCover;

    public event Action<ModeId>? OnModeChanged;

    public static CompGameMain? Instance => _instance.Value.Exists() ? _instance.Value : null;

    [Template("Scene/GameMain")]
    private static Node Scene() => new("GameMain") { new CompGameMain(), new CompRankingPVPAutoPlay() };

    protected override void WhenCreated()
    {
        _instance.Value = this;
        JKernel.DontDestroyOnLoad(Node);
        ResourceManager.Create();
        CompGUIWindowManager.Create();
        Node.Stage.Display.Expect(ScreenPictures.Find_All());
        CompGUITeamStatChangeDetector.Create();
        CompReviewRecommand.Create();
        JTouchInput.ClearAll_DisallowUIInputLabel();
        JTouchInput.ClearAll_DisallowRayInputLabel();
        JSuddenPopTrigger.Add_DisallowLabel(nameof(CompGameMain));
        JAnalytics.GameMainStarted();
    }

    protected override void WhenFirstFrame() => Change_Mode(ModeId.Campaign, WindowId.Empty);

    protected override void WhenDestroyed()
    {
        // The battle controller has a node of its own, so it has to be destroyed here along with
        // the shell.
        if (CompBattleController.Instance is { } controller) controller.Node.Destroy();
    }

    public void DestroyMe() => Node.Destroy();

    /// <summary>The latest wish counts until the screen is dark; from then on the switch is not interrupted.</summary>
    public void Change_Mode(ModeId p_ModeId, WindowId p_WindowId)
    {
        if (_isPastCover)
        {
            RulesLog.Error($"Change mode refused, another change is under way. ModeId : {p_ModeId}");
            return;
        }
        JSuddenPopTrigger.Add_DisallowLabel(nameof(CompGameMain));
        RulesLog.Info($"Change mode start. ModeId : {p_ModeId}");
        StartSequence(CR_Change_Mode(p_ModeId, p_WindowId));
    }

    public IEnumerator<Wait> CR_Change_Mode(ModeId p_ModeId, WindowId p_WindowId)
    {
        // The template is loaded before anything is taken down. If there is none, the running
        // battle is left in place: the cover closes, the label goes and a campaign is told to
        // stay.
        if (JResources.Load(ResourceManager.GetPrefabPath_BattleController(p_ModeId.ToString())) is not { } template)
        {
            JPop.PopLoadingClose();
            JSuddenPopTrigger.Remove_DisallowLabel(nameof(CompGameMain));
            (CompBattleController.Instance as CompBattleController_Campaign)?.Stay();
            yield break;
        }
        (CompBattleController.Instance as CompBattleController_Campaign)?.AddHoldSuccessAndFailStage("ChangeMode");
        bool isDark = false;
        JPop.PopLoading(() => isDark = true, JTableManager.Get_String(Str_System_Loading0));
        yield return Wait.Until(() => isDark);

        // Set only after the wait, so a request that comes while the screen is still darkening
        // passes the check in Change_Mode.
        _isPastCover = true;
        JResources.UnloadUnusedAssets();
        // While nothing moves on the screen.
        GC.Collect();
        if (CompBattleController.Instance is { } former)
        {
            if (former.IsGamePaused) former.PauseGame(false);
            Node.Stage.Time.Scale = 0;
            // The new controller is created only after the former one has finished its own
            // teardown and one more frame has passed.
            yield return Wait.For(former.CR_DestroyMe());
            yield return Wait.NextFrame;
        }
        if (p_ModeId == ModeId.Campaign) yield return Wait.For(CompBattleController_Campaign.CR_Make_CommonDragons());
        // To build all of it and to wake it up takes longer than one frame has.
        Node controller = template.Create(active: false);
        yield return Wait.NextFrame;
        controller.SetActive(true);
        CompGUIWindowManager.Instance!.Change_Window(p_WindowId, true);
        // Cleared before the event is raised, so that a listener of OnModeChanged is not refused
        // if it asks for another mode.
        _isPastCover = false;
        EventUtil.TryInvoke(OnModeChanged, p_ModeId);
        JSuddenPopTrigger.Remove_DisallowLabel(nameof(CompGameMain));
    }
}
