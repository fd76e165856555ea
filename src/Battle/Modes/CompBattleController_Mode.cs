namespace ROzuredura;

/// <summary>
/// A battle beside the campaign: entered from it with a team of its own, and always leading back to it. A mode adds its rules, its
/// result and its words.
/// </summary>
public abstract partial class CompBattleController_Mode : CompBattleController
{
    protected CompBattleUIBackButton? _compBattleUIBackButton;

    public override bool IsShowTutorialQuest => false;

    /// <summary>The setting that holds the seconds of a stage.</summary>
    protected abstract string TimeLimitConfigId { get; }

    protected override void WhenCreated()
    {
        JSuddenPopTrigger.Add_DisallowLabel(GetType().Name);
        stageTimeLimit = PlayerData.table.Get_ConfigInt(TimeLimitConfigId);
        base.WhenCreated();
        _compBattleUIBackButton = Node.Get<CompBattleUIBackButton>();
        _compBattleUIBackButton?.OnBackButtonClicked += GiveUp;
        JTouchInput.Add_OnBackButtonClickedEvent(GiveUp);
    }

    protected override void WhenDestroyed()
    {
        base.WhenDestroyed();
        JSuddenPopTrigger.Remove_DisallowLabel(GetType().Name);
        if (!JTouchInput.IsNull) JTouchInput.Remove_OnBackButtonClickedEvent(GiveUp);
    }

    public override bool Check_Show_TalkingScene() => false;

    /// <summary>Begins a stage of the tables with the mode's team.</summary>
    protected void Start_Stage(string p_WorldId, int p_StageIndex, string p_TeamPresetId)
    {
        StageStatus = StageStatusType.None;
        (worldId, stageIndex) = (p_WorldId, p_StageIndex);
        PlayerData.Get_SubPlayerData<SubPlayerData_Character>().CurrentDataTeamPresetIdFromMode = p_TeamPresetId;
        _compBattleGoodPartySpawn?.teamPresetId = p_TeamPresetId;
        if (PlayerData.table.Get_StageTotalInfo(worldId, stageIndex) is { } stage) StartSequence(CR_Start_Stage(stage.groundSceneName));
        else Go_Campaign_ForFault($"There is no stage {p_StageIndex} in {p_WorldId}.");
    }

    /// <summary>In fights of players against players everybody walks toward his enemy.</summary>
    protected static void Set_ActiveAllCompAI(bool p_IsActive)
    {
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values) actor.Node.Get<CompAI>()?.Enabled = p_IsActive;
    }

    protected override void PauseApp() => Node.Stage.Time.Scale = 0;

    /// <summary>Nobody knows what happened meanwhile: the battle is dropped and the client begins again.</summary>
    protected override void UnpauseApp()
    {
        JPop.PopLoadingImmediately();
        StopSequences();
        Node.Stage.Time.Scale = 0;
        JKernel.ResetAll_WithoutAsking();
    }
}
