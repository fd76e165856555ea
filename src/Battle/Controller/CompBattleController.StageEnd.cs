namespace ROzuredura;

public abstract partial class CompBattleController
{
    private const float ResultDelay = 0.5f;

    private Sequence? _result;

    /// <summary>Many dragons of the last stage still stand there until those of the next take their places.</summary>
    private bool _isCrowdSeen;

    /// <summary>Set while something else ends the stage: a result that is still pending is dropped.</summary>
    public bool Cancel_StageSuccessAndFailCoroutine { get; set; }

    /// <summary>The stage is decided, but nothing has followed from it yet.</summary>
    protected bool IsResultPending => _result is { IsDone: false };

    protected abstract IEnumerator<Wait> CR_StageSuccess();

    protected abstract IEnumerator<Wait> CR_StageFail();

    public void StageSuccess()
    {
        Spare(AllyFlagsType.Good);
        if (!IsPlayingOrPreparing) return;
        StopPlaying();
        _result = StartSequence(CR_Invoke_OnStageSuccess());
    }

    public void StageFail(StageFailType p_StageFailType)
    {
        if (!IsPlayingOrPreparing) return;
        stageFailType = p_StageFailType;
        RulesLog.Info($"Stage Fail : {p_StageFailType}");
        Spare(AllyFlagsType.Evil);
        StopPlaying();
        _result = StartSequence(CR_Invoke_OnStageFail());
    }

    public void StopPlaying()
    {
        JSuddenPopTrigger.Add_DisallowLabel(BlockLabel);
        StageStatus = StageStatusType.StopPlaying;
        stageEndTime = Now;
        Stop_AllWeapon();
        Invoke_OnStageStop();
        isFirstStage = false;
    }

    public static void Stop_AllWeapon()
    {
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values) actor.Stop_Weapon();
    }

    /// <summary>Clears the field. Relabelled pools are thrown away at the next stage start that may do so.</summary>
    public void DespawnAll(bool p_IsRelabel, bool p_IsDestroyToMinimum)
    {
        StageStatus = StageStatusType.InitializingStage;
        Invoke_OnBeforeStageDespawnAll();
        _isCrowdSeen = !p_IsRelabel && !JPop.IsFadeOut && Get_Ally(AllyFlagsType.Good)!.party_List.Sum(static party => party.partyMember_List.Count) > PlacedPerFrame;
        foreach (Ally ally in _ally_List) ally.party_List.Clear();
        if (p_IsRelabel)
        {
            JPool.Change_Label(JPool.Label_Current, JPool.Label_Previous);
            JPool.Change_Label(Label_MyDragon, JPool.Label_Previous);
        }
        if (p_IsDestroyToMinimum) JPool.DespawnAll_And_DestroyToCount(4);
        else JPool.DespawnAll(_isCrowdSeen ? Label_MyDragon : null);
    }

    /// <summary>Whoever has won doesn't fall to a shot that was still in the air.</summary>
    private void Spare(AllyFlagsType p_Winner)
    {
        foreach (PartyMember member in Get_Ally(p_Winner)!.Get_PartyMember_List())
            if (member.aliveStatus == AliveStatus.Alive) member.CompActor?.ForceNoDamage = true;
    }

    private IEnumerator<Wait> CR_Invoke_OnStageSuccess()
    {
        yield return Wait.GameSeconds(ResultDelay);
        if (Cancel_StageSuccessAndFailCoroutine) yield break;
        Invoke_OnStageSuccess(stageIndex);
        StartSequence(CR_StageSuccess());
    }

    private IEnumerator<Wait> CR_Invoke_OnStageFail()
    {
        yield return Wait.GameSeconds(ResultDelay);
        if (Cancel_StageSuccessAndFailCoroutine) yield break;
        Invoke_OnStageFail(stageIndex);
        StartSequence(CR_StageFail());
    }
}
