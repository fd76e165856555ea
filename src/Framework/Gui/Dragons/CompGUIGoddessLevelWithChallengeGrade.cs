/*
 * Shows level, grade medal and progress ring from two sections of the player's data. WhenCreated
 * fetches the sections, WhenEnabled subscribes to their events, and WhenDisabled unsubscribes.
 * Each event raises its own needToRefresh flag and calls Refresh(false), which redraws the flagged
 * parts and clears the flags. The first frame draws everything by force.
 */
namespace ROzuredura;

/// <summary>The player's level, and on a ring around it how far the campaign is on its way to the next one.</summary>
public sealed partial class CompGUIGoddessLevelWithChallengeGrade : Component
{
    public required Text levelText;
    public required Image challengeIcon, progress;
    /// <summary>
    /// The fill of the ring at the start and at the end of a level. It never needs the full circle,
    /// because the foot stays open.
    /// </summary>
    public float progressStartFillAmount = 0.12f, progressEndFillAmount = 0.88f;
    public bool needToRefresh_Level, needToRefresh_ChallengeGrade, needToRefresh_FarthestSuccessStage;

    /// <summary>
    /// Both sections are null until WhenCreated has run, so nothing here may refresh or subscribe
    /// before that.
    /// </summary>
    private SubPlayerData_Basic _subPlayerData_Basic = null!;
    private SubPlayerData_Campaign _subPlayerData_Campaign = null!;

    protected override void WhenCreated()
    {
        PlayerData player = JPlayerDataManager.MyPlayerData;
        _subPlayerData_Basic = player.Get_SubPlayerData<SubPlayerData_Basic>();
        _subPlayerData_Campaign = player.Get_SubPlayerData<SubPlayerData_Campaign>();
    }

    protected override void WhenEnabled()
    {
        _subPlayerData_Basic.OnApplied_Level += OnLevelChanged;
        _subPlayerData_Basic.OnApplied_ChallengeGrade += OnChallengeGradeChanged;
        _subPlayerData_Campaign.OnApplied_FarthestSuccessStageIndex_ForAllWorld += OnFarthestSuccessStageChanged;
    }

    protected override void WhenFirstFrame() => Refresh(true);

    protected override void WhenDisabled()
    {
        // Mirrors WhenEnabled handler by handler; one left out would be called twice per event
        // after the component is enabled again.
        _subPlayerData_Basic.OnApplied_Level -= OnLevelChanged;
        _subPlayerData_Basic.OnApplied_ChallengeGrade -= OnChallengeGradeChanged;
        _subPlayerData_Campaign.OnApplied_FarthestSuccessStageIndex_ForAllWorld -= OnFarthestSuccessStageChanged;
    }

    public void Refresh(bool p_Force)
    {
        if (p_Force || needToRefresh_Level) Refresh_Level();
        if (p_Force || needToRefresh_ChallengeGrade) Refresh_ChallengeGrade();
        if (p_Force || needToRefresh_FarthestSuccessStage) Refresh_FarthestSuccessStage();
        needToRefresh_Level = needToRefresh_ChallengeGrade = needToRefresh_FarthestSuccessStage = false;
    }

    public void Refresh_Level() => levelText.text = $"Lv.{_subPlayerData_Basic.Level}";

    public void Refresh_ChallengeGrade() => challengeIcon.sprite = ResourceManager.GetSprite_ChallengeGradeIcon(_subPlayerData_Basic.ChallengeGrade);

    /// <summary>Beyond the last level the ring runs to the very next stage.</summary>
    public void Refresh_FarthestSuccessStage()
    {
        SubTable_GoddessLevel levels = _subPlayerData_Basic.SubTable_GoddessLevel;
        int level = _subPlayerData_Basic.Level;
        // The current level must have a row; its stageIndex is the zero point of the ring.
        int start = levels.Get_Item(level)!.stageIndex;
        // Without a next row the span is one stage, which also keeps the divisor below at 1.
        int end = levels.TryGet_Item(level + 1)?.stageIndex ?? start + 1;
        // The cast comes before the division, since whole numbers would drop the fraction.
        float part = (float)(_subPlayerData_Campaign.FarthestSuccessStageIndex_ForAllWorld - start) / (end - start);
        // With start 10, end 20 and farthest stage 15 the part is 0.5, and the fill is 0.12 + 0.76
        // * 0.5 = 0.5.
        progress.fillAmount = progressStartFillAmount + (progressEndFillAmount - progressStartFillAmount) * part;
    }

    public void OnLevelChanged()
    {
        needToRefresh_Level = true;
        Refresh(false);
    }

    public void OnChallengeGradeChanged()
    {
        needToRefresh_ChallengeGrade = true;
        Refresh(false);
    }

    public void OnFarthestSuccessStageChanged()
    {
        needToRefresh_FarthestSuccessStage = true;
        Refresh(false);
    }
}
