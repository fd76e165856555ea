/*
 * Combines matching dragons without the player's help. Contract_Energies sets up the energies and
 * events that keep the interval current, and Release_Energies undoes them. Update_AutoCombine
 * checks the timers, lets Find_Pair choose two actors and passes them to Combine_Pair, which
 * restarts the timer and starts the combine sequence. All timing uses the stage's game time and is
 * measured from the last automatic combine or reset.
 */
namespace ROzuredura;

public sealed partial class CompBattleDragonCombine
{
    private const float AutoCombineSearchingInterval = 0.3f, AutoHandPlayOffTime = 60;
    private const int HighestAutoGrade = 8;

    /// <summary>Pairs are sought from here.</summary>
    private static readonly Vector3 SearchCenter = new(0, 0, -6);

    private AutoPlayEnergies _energies = null!;
    private SubPlayerData_Ability _subPlayerData_Ability = null!;
    /// <summary>
    /// Until Refresh_AutoCombineInterval has run, this value keeps the elapsed time from ever
    /// reaching the interval, so nothing is combined.
    /// </summary>
    private float _autoCombineInterval = float.MaxValue;
    private double _lastTime_AutoCombine, _lastTime_AutoCombineSearching;

    /// <summary>
    /// Any one source is enough: an egg boost, the unlocked ability, or free or cash play time that
    /// is left.
    /// </summary>
    public bool IsAutoCombineWorking =>
        _energies.Egg.UseBoosting
            || !_subPlayerData_Ability.IsLock<DataAbility_AutoCombineTime>()
            || _energies.Free.Count > 0
            || _energies.Cash.Count > 0;

    /// <summary>
    /// Is not capped at 1: with an interval of 10, 4 seconds give 0.4, but 12 seconds without a
    /// pair give 1.2.
    /// </summary>
    public float AutoCombineCoolTimeNormalized =>
        IsAutoCombineWorking ? (float)((Node.Stage.Time.Game - _lastTime_AutoCombine) / _autoCombineInterval) : 0;

    public void Refresh_AutoCombineInterval() => _autoCombineInterval = _energies.Get_Interval<DataAbility_AutoCombineTime>("AutoCombine");

    public void Reset_LastAutoCombineTime() => _lastTime_AutoCombine = Node.Stage.Time.Game;

    public void _OnAppliedBoosting(bool p_IsOn) => Refresh_AutoCombineInterval();

    private void Contract_Energies()
    {
        _energies = new();
        _subPlayerData_Ability = PlayerData.Get_SubPlayerData<SubPlayerData_Ability>();
        _subPlayerData_Ability.Add_LevelUpEvent<DataAbility_AutoCombineTime>(Refresh_AutoCombineInterval);
        foreach (AssetEnergy playTime in new[] { _energies.Free, _energies.Cash })
        {
            playTime.OnApplied_CountChanged += Refresh_AutoCombineInterval;
            playTime.OnApplied_StopChargeChanged += Refresh_AutoCombineInterval;
            // Restarts the timer whenever charging is stopped or resumed. Otherwise a long pause
            // would count as idle time, and Update_AutoCombine could end free play as soon as it
            // resumed.
            playTime.OnApplied_StopChargeChanged += Reset_LastAutoCombineTime;
        }
        _energies.Egg.OnApplied_Boosting += _OnAppliedBoosting;
    }

    /// <summary>
    /// Must mirror Contract_Energies, as a handler left behind would keep this component reachable
    /// from the player's data. The null check covers a release without a contract.
    /// </summary>
    private void Release_Energies()
    {
        if (_energies == null) return;
        _subPlayerData_Ability.Remove_LevelUpEvent<DataAbility_AutoCombineTime>(Refresh_AutoCombineInterval);
        foreach (AssetEnergy playTime in new[] { _energies.Free, _energies.Cash })
        {
            playTime.OnApplied_CountChanged -= Refresh_AutoCombineInterval;
            playTime.OnApplied_StopChargeChanged -= Refresh_AutoCombineInterval;
            playTime.OnApplied_StopChargeChanged -= Reset_LastAutoCombineTime;
        }
        _energies.Egg.OnApplied_Boosting -= _OnAppliedBoosting;
    }

    private void Update_AutoCombine()
    {
        if (CompBattleController.Instance is not { CanActByItself: true } || !IsAutoCombineWorking) return;
        double now = Node.Stage.Time.Game, elapsed = now - _lastTime_AutoCombine;
        // Comes before the interval check, so free play ends after 60 seconds without a combine
        // even if the interval is longer.
        if (_energies.IsFreeRunning && elapsed > AutoHandPlayOffTime)
        {
            Stop_FreePlay();
            return;
        }
        // The first test waits for the interval since the last combine, the second spaces out
        // searches. The search time is noted even if no pair turns up, so a fruitless search is
        // repeated every 0.3 seconds, not every frame.
        if (elapsed <= _autoCombineInterval || now <= _lastTime_AutoCombineSearching + AutoCombineSearchingInterval) return;
        _lastTime_AutoCombineSearching = now;
        if (!_compBattleController_Campaign.HoldAutoCombine && Find_Pair() is { } pair) Combine_Pair(pair.first, pair.second);
    }

    /// <summary>Free play time is not spent on a field where nothing happens any more.</summary>
    private static void Stop_FreePlay()
    {
        // If stopping fails, the player gets no message.
        if (ActionItem_AssetEnergy_StopCharge.Run(
            PlayerData, JTimer.Get_UTCNow(), AssetId.Asset_AutoHandPlay, true).actionResultType != ActionResultType.Success)
            return;
        JPop.PopMessageRise(
            JTableManager.Get_String(Str_UI_AutoHandPlay_OffImpossibleMsg), JTableManager.Get_String(Str_UI_AutoHandPlay_OffImpossibleTitle),
            JPopMessage.SizeType.TwoLine);
    }

    /// <summary>Two neighbours of the lowest grade that stands twice on the field.</summary>
    internal (CompActor first, CompActor second)? Find_Pair()
    {
        Ally good = _compBattleController_Campaign.Get_Ally(AllyFlagsType.Good)!;
        for (int grade = 0; grade <= HighestAutoGrade; grade++)
        {
            List<PartyMember> members = good.Get_PartyMemberList_ByCommonGrade(grade).FindAll(static member => Is_Candidate(member.aliveStatus));
            // The first grade with two or more members settles the result. Every later check
            // returns null instead of trying a higher grade.
            if (members.Count < 2) continue;
            string id = members[0].characterId;
            // The stored count must match the members on the field. With 3 stored and 2 standing,
            // no pair is given.
            if (PlayerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataCharacter(id)?.count != members.Count) return null;
            // Leaves out the actor the player is dragging, so two members with one of them held
            // give a single actor and no pair.
            List<CompActor> actors = [.. CompActor.enabledCompActor_Dic.Values.Where(actor =>
                actor.PartyMember?.characterId == id
                    && Is_Candidate(actor.AliveStatus)
                    && actor.compActorUid != _compBattleDrag.SelectedCompActorUid)];
            if (actors.Count < 2) return null;
            CompActor first = actors.Count == 2 ? actors[0] : Nearest(actors, SearchCenter);
            // Without this the first actor, at distance 0 from itself, would be chosen as its own
            // partner.
            actors.Remove(first);
            CompActor second = Nearest(actors, first.Node.Position);
            return _Check_ForCombine(first, second) ? (first, second) : null;
        }
        return null;
    }

    /// <summary>
    /// Used for members and actors alike, so that both lists are filtered by the same rule.
    /// </summary>
    private static bool Is_Candidate(AliveStatus p_AliveStatus) => p_AliveStatus is AliveStatus.Alive or AliveStatus.Disappeared;

    /// <summary>
    /// MinBy gives null for an empty list, so callers must pass at least one actor. Find_Pair does,
    /// as it has two or more before removing the first.
    /// </summary>
    private static CompActor Nearest(List<CompActor> p_Actors, Vector3 p_Position) =>
        p_Actors.MinBy(actor => Vector3.Distance(actor.Node.Position, p_Position))!;

    private void Combine_Pair(CompActor p_First, CompActor p_Second)
    {
        // Restarts the timer as the sequence begins, so the time it takes counts towards the next
        // interval.
        Reset_LastAutoCombineTime();
        bool isQuick = _energies.Cash.Count > 0 || _energies.IsFreeRunning;
        // Cash time or running free play halves the duration argument from 0.5 to 0.25. Looking at
        // the first actor's id is enough for the last argument, because Find_Pair returns two with
        // the same id.
        StartSequence(_CR_Combine(
            p_First, p_Second, JTableManager.Get_String(Str_UI_Etc_DragonTextAutoText), isQuick ? 0.25f : 0.5f,
            p_First.PartyMember!.characterId == CharacterId.DragonCommon08));
    }
}
