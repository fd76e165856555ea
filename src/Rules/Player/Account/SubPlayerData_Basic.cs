/*
 * Raises the account level from campaign progress and the challenge grade from that level, so the
 * level refresh has to run first for the grade to see it. isTakeReward_Dic records for each level
 * with a reward whether it was taken, and Contract_Data derives the private _currentRewardLevel
 * from it. Changes of level and taken rewards both raise events that refresh the reward noti.
 */
namespace ROzuredura;

/// <summary>The account's level and challenge grade, which follow the campaign, and the rewards paid once for each level.</summary>
public sealed partial class SubPlayerData_Basic : SubPlayerData
{
    public int _level;
    public int _challengeGrade;
    public SortedSerializableDictionary<int, bool> isTakeReward_Dic = [];
    public bool usedRecommandReview;
    private int _currentRewardLevel;

    public event Action? OnApplied_Level;
    public event Action? OnApplied_ChallengeGrade;
    public event Action? OnApplied_TakeLevelReward;

    public int Level => _level;
    public int ChallengeGrade => _challengeGrade;
    public SubTable_GoddessLevel SubTable_GoddessLevel => playerData.table.Get_SubTable<SubTable_GoddessLevel>();

    public override void SetInitialData()
    {
        _level = 1;
        _challengeGrade = 1;
        isTakeReward_Dic = [];
        AddDataFromTable(playerData.table);
    }

    public override bool AddDataFromTable(Table p_Table)
    {
        // TryAdd leaves the flags of known levels alone, so running this on a newer table only
        // adds the missing levels as not taken. Contract_Data must follow before
        // _currentRewardLevel reflects them.
        foreach (SubTableItem_GoddessLevel row in p_Table.Get_SubTable<SubTable_GoddessLevel>().tableItem_Dic.Values)
            if (!string.IsNullOrEmpty(row.rewardRandomBoxId)) isTakeReward_Dic.TryAdd(row.goddessLevel, false);
        return true;
    }

    public override void Contract_Data() => Refresh_CurrentRewardLevel();

    public override void Contract_Event()
    {
        OnApplied_Level += Apply_Refresh_LevelRewardNoti;
        OnApplied_TakeLevelReward += Apply_Refresh_LevelRewardNoti;
    }

    public int Get_CharacterLimitLevel(CharacterType p_CharacterType, RarityId p_RarityId) =>
        SubTable_GoddessLevel.Get_CharacterLimitLevel(Level, p_CharacterType, p_RarityId);

    /// <summary>
    /// A world without a row counts as closed.
    /// </summary>
    public bool Get_CampaignWorldOpen(string p_WorldId) =>
        playerData.table.Get_SubTable<SubTable_WorldDesignBasic>().Get_Item(p_WorldId) is { } world && Level >= world.unlockLevel;

    /// <summary>Raises the level to what the farthest stage unlocks. It never falls.</summary>
    public bool Apply_Refresh_LevelUp()
    {
        int farthest = playerData.Get_SubPlayerData<SubPlayerData_Campaign>().FarthestSuccessStageIndex_ForAllWorld;
        // Takes the last matching row in table order, so the rows must rise by stageIndex. With
        // rows at 0, 10 and 20 and a farthest stage of 15, the second row wins. Several levels can
        // be gained in one step, with a single event.
        SubTableItem_GoddessLevel? reached = SubTable_GoddessLevel.tableItem_Dic.Values.LastOrDefault(r => r.stageIndex <= farthest);
        if (reached == null || _level >= reached.goddessLevel) return false;

        _level = reached.goddessLevel;
        // A second copy of the level, written before the event so that handlers find both values
        // equal.
        playerData.level = _level;
        OnApplied_Level?.Invoke();
        RulesLog.Info($"계정 레벨 {_level} 달성!!");
        return true;
    }

    public bool Apply_Refresh_ChallengeGrade()
    {
        int grade = playerData.table.Get_SubTable<SubTable_GoddessChallengeGrade>().Get_ChallengeGrade(Level);
        if (_challengeGrade >= grade) return false;

        _challengeGrade = grade;
        OnApplied_ChallengeGrade?.Invoke();
        RulesLog.Info($"도전 레벨 {_challengeGrade} 달성!!");
        return true;
    }
}
