/*
 * Waits for a fitting moment to ask for a review and then asks through the queue of sudden
 * pop-ups. Create makes the one instance unless the question was already used. A level-up that
 * reaches the configured level raises a flag, and EachFrame turns the flag into a queued Ask once
 * enough time has passed and a market exists. Ask runs the review action and opens the window only
 * if that succeeds. Each way out must reach Finish, which reports to the queue under the name used
 * for adding.
 */
namespace ROzuredura;

/// <summary>Asks once in a player's life how he likes the game: after a level-up, when he has played for a while and nothing else is on.</summary>
public sealed class CompReviewRecommand : Component
{
    private static readonly HostStatic<CompReviewRecommand?> _instance = new(static () => null);

    /// <summary>Seconds of play before anything is asked.</summary>
    public float delay = 300;

    private SubPlayerData_Basic _subPlayerData_Basic = null!;
    /// <summary>
    /// The largest value holds the question back until the first frame sets the real time.
    /// </summary>
    private double _recommandableTime = double.MaxValue;
    private bool _popRecommandReview;

    /// <summary>
    /// An instance that no longer exists counts as none, so Create can make another.
    /// </summary>
    public static CompReviewRecommand? Instance => _instance.Value.Exists() ? _instance.Value : null;

    private static PlayerData PlayerData => JPlayerDataManager.MyPlayerData;
    private static int Recommandlevel => PlayerData.table.Get_ConfigInt(ConfigId.ReviewRecommandPopupPlayerLevel);

    [Template("ReviewRecommand_Prefab")]
    private static Node Template() => new("ReviewRecommand") { new CompReviewRecommand() };

    public static void Create()
    {
        if (PlayerData.Get_SubPlayerData<SubPlayerData_Basic>().usedRecommandReview || Instance != null) return;
        // If the template cannot be loaded the value stays null, and a later call to Create tries
        // again.
        _instance.Value = JResources.Load("ReviewRecommand_Prefab")?.Create().Get<CompReviewRecommand>();
    }

    protected override void WhenCreated()
    {
        JKernel.DontDestroyOnLoad(Node);
        _subPlayerData_Basic = PlayerData.Get_SubPlayerData<SubPlayerData_Basic>();
        _subPlayerData_Basic.OnApplied_Level += OnLevelUp;
    }

    /// <summary>
    /// The delay counts from this object's first frame: if game time is 40 then, nothing is asked
    /// before 340.
    /// </summary>
    protected override void WhenFirstFrame() => _recommandableTime = Node.Stage.Time.Game + delay;

    protected override void EachFrame()
    {
        // A level-up that comes too early is not lost, because the flag stays raised until time
        // and market allow the question.
        if (!_popRecommandReview || Node.Stage.Time.Game < _recommandableTime || !JMarketPlatform.HasMarket) return;
        // Lowered before queueing, so that the following frames do not add the question again.
        _popRecommandReview = false;
        JSuddenPopTrigger.Add(Node.Name, Ask);
    }

    /// <summary>
    /// The player's data can outlive this component, so the handler must be taken off.
    /// </summary>
    protected override void WhenDestroyed() => _subPlayerData_Basic.OnApplied_Level -= OnLevelUp;

    private void OnLevelUp()
    {
        // Later level-ups raise the flag again as long as the question is not marked as used.
        if (!_subPlayerData_Basic.usedRecommandReview && _subPlayerData_Basic.Level >= Recommandlevel) _popRecommandReview = true;
    }

    private void Ask()
    {
        // The action comes before the window, so a refused action shows nothing. The queue must
        // still be told that this entry is done.
        if (ActionItem_ReviewRecommand.Run(PlayerData, JTimer.Get_UTCNow()).actionResultType != ActionResultType.Success)
        {
            Finish();
            return;
        }
        StartSequence(CR_Ask());
    }

    /// <summary>Also when another window takes the place of the question, or nothing would pop up by itself any more.</summary>
    private IEnumerator<Wait> CR_Ask()
    {
        yield return Wait.For(JPop.CR_Ask(static () => JPop.PopWindow(
            JTableManager.Get_String(Str_UI_Etc_ReviewRequestPopupTitle), JTableManager.Get_String(Str_UI_Etc_ReviewRequestPopupMsg),
            JTableManager.Get_String(Str_UI_Etc_ReviewRequestPopupButton), JMarketPlatform.Go_Market, JTableManager.Get_String(Str_Word_Cancel))));
        Finish();
    }

    private void Finish() => JSuddenPopTrigger.Done(Node.Name);
}
