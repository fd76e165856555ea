namespace ROzuredura;

/// <summary>
/// A road of many steps in one battle: whoever is left after one goes on to the next, with all his wounds. It ends where the team or its
/// time does, or at the last milestone.
/// </summary>
public sealed partial class CompBattleController_Journey : CompBattleController_Waves,
    IBattleControllerEvent_OnInitEveryStage, IBattleControllerEvent_OnStagePlayFadeInDone
{
    public required Func<int, bool, Node> resultPrefab;
    public required JGameObject_SetActive fadeSwitchOn, fadeSwitchOff;
    public required Text stageText, stageClearText;

    private SubTableItem_World _world = null!;

    public int ClearStepIndex => stageIndex - 1;
    public int ClearStep => stageIndex;
    public override bool NeedToClearPreviousResources => true;
    public override bool EnableScreenSaver => false;
    protected override string TimeLimitConfigId => ConfigId.JourneyMode_TimeLimit;
    protected override WindowId HomeWindowId => WindowId.Journey;

    /// <summary>Who comes without having chosen a road, as developers do, takes the first.</summary>
    protected override void WhenCreated()
    {
        var journey = PlayerData.Get_SubPlayerData<SubPlayerData_Journey>();
        _world = (journey.CurrentDataDungeon ?? journey.dataDungeon_Dic.Values.First()).SubTableItem.WorldSubTableItem!;
        base.WhenCreated();
        OnBeforeStartStage_Coroutine.Add(CR_FadeOut_OnBeforeStageStart);
    }

    public override void Start_Stage() => Start_Stage(_world.worldId, stageIndex, _world.worldId);

    /// <summary>Those who stayed on the field fight again.</summary>
    void IBattleControllerEvent_OnInitEveryStage.Run()
    {
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
        {
            if (actor.PartyMember?.myAlly != AllyFlagsType.Evil && actor.AliveStatus is not (AliveStatus.Disappearing or AliveStatus.Disappeared))
                actor.Play_Weapon();
        }
    }

    /// <summary>The land behind the next milestone is painted while the team fights for it.</summary>
    void IBattleControllerEvent_OnStagePlayFadeInDone.Run()
    {
        if (!isFirstStage) fadeSwitchOff.Play();
        if (stageIndex + 1 < _world.StageCount)
            Node.Stage.Display.Expect(GroundLook.FromName(PlayerData.table.Get_StageTotalInfo(worldId, stageIndex + 1)!.groundSceneName));
    }

    protected override IEnumerator<Wait> CR_StageSuccess()
    {
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values.ToArray())
            if (actor.PartyMember?.myAlly != AllyFlagsType.Good) JPool.Despawn(actor.Node.Get<JPoolObject>()!.id);
        Node.Get<CompBattleDrag>()?.Clear_Selected();
        stageIndex++;
        if (stageIndex < _world.StageCount) Start_Stage();
        else yield return Wait.For(CR_StageEnd());
    }

    protected override IEnumerator<Wait> CR_StageFail() => CR_StageEnd();

    /// <summary>The milestones behind the team are counted before the next part of the road. A victory had made the team immune.</summary>
    private IEnumerator<Wait> CR_FadeOut_OnBeforeStageStart()
    {
        stageText.text = JTableManager.Get_StringFormat(Str_UI_Journey_StepFormat, stageIndex + 1);
        if (isFirstStage) yield break;
        stageClearText.text = $"{stageIndex}";
        fadeSwitchOn.Play();
        yield return Wait.Until(() => fadeSwitchOn.IsAllDone);
        CompShot.DespawnAll_ShotTag();
        foreach (PartyMember member in Get_Ally(AllyFlagsType.Good)!.Get_PartyMember_List())
            if (member.aliveStatus == AliveStatus.Alive) member.CompActor?.ForceNoDamage = false;
    }

    private IEnumerator<Wait> CR_StageEnd()
    {
        _compBattleGoodPartySpawn!.Run_ActionItem_Character_SavePosition();
        ActionItem_Journey_End action = ActionItem_Journey_End.Run(PlayerData, JTimer.Get_UTCNow(), ClearStepIndex);
        if (action.actionResultType != ActionResultType.Success)
        {
            yield return Wait.For(CR_Flush());
            Go_Campaign_ForFault($"The journey was refused : {action.actionResultType}");
            yield break;
        }
        Node result = Show_Result(() => resultPrefab(ClearStep, ClearStep >= _world.StageCount));
        yield return Wait.For(CR_Flush());
        yield return Wait.Until(() => !result.Exists());
        Show_Contribution(action, "JourneyClear");
        if (action.addedAssets is { Count: > 0 } assets) yield return Wait.For(CR_Reward(Str_UI_Journey_RewardTitle, assets));
        Go_Campaign();
    }
}
