/*
 * Sets up each stage of the campaign from the player data. Start_Stage is the one entrance, used
 * after success, failure, restart, rush and the choice of a world: it copies world and stage
 * index, compares the chapter with the previous one, prepares what a new chapter needs and starts
 * CR_Start_Stage. If a world must be chosen first, it leaves early, and OnWorldSelected calls it
 * again after the choice. The ground's name is stored so that Expect_LastGround can prepare the
 * same place later.
 */
namespace ROzuredura;

public sealed partial class CompBattleController_Campaign
{
    /// <summary>Until the first homecoming the first stages have a ground of their own.</summary>
    private const int OwnGroundStageCount = 50;

    private const string LastGroundKey = "LastGround", FirstGround = "Neutral_Isle";

    private static readonly HostStatic<ActionItem_Campaign_OfflineReward?> _cached_ActionItem_Campaign_OfflineReward = new(static () => null);

    /// <summary>
    /// The chapter of the last Start_Stage call; null before the first, which therefore counts as a
    /// change of chapter.
    /// </summary>
    private SubTableItem_Chapter? _prev_SubTableItem_Chapter;
    private CompGUIWorldSelector? _worldSelector;
    /// <summary>
    /// The stage whose talk has been heard to its end, set when the enemies begin to spawn. World
    /// and index belong together: the same index in another world is a new stage.
    /// </summary>
    private (string, int) _talkedStage;

    /// <summary>Earned while the game slept; the next stage start shows it.</summary>
    public static ActionItem_Campaign_OfflineReward? cached_ActionItem_Campaign_OfflineReward
    {
        get => _cached_ActionItem_Campaign_OfflineReward.Value;
        set => _cached_ActionItem_Campaign_OfflineReward.Value = value;
    }

    public bool IsSameCurrentChapterWithPrev { get; set; }

    public override void Start_Stage()
    {
        JPop.PopTalkingSceneClose(); // of a stage that was left in the midst of it
        // The player data decides: whatever the fields held before, such as the index set by a
        // rush, is overwritten here.
        worldId = _subPlayerData_Campaign.CurrentWorldId;
        stageIndex = _subPlayerData_Campaign.CurrentStageIndex;
        _subPlayerData_Character.CurrentDataTeamPresetIdFromMode = TeamPresetId.Campaign;
        StageTotalInfo stage = PlayerData.table.Get_StageTotalInfo(worldId, stageIndex)!;
        IsSameCurrentChapterWithPrev = stage.chapterSubTableItem == _prev_SubTableItem_Chapter;
        _prev_SubTableItem_Chapter = stage.chapterSubTableItem;

        if (!JAudio.IsPlayingBGM) Node.Get<JAudio_ClipHolder>()?.Play();
        // Must come before the chapter check below, which may reserve a refresh and set the flag
        // again for this stage.
        _isAdded_ToThisStage = false;
        EnableCommonDragonsWeapon = UserSettings.useCommonDragonAttack.Value;
        // Only an action that is already playing has led here and is done; one that is reserved
        // but not yet begun stays.
        if (ReservedNextUserAction.isPlaying) ReservedNextUserAction.Clear_ReservedNextAction();
        Deliver_Actions();
        // No start sequence runs on this way: the stage rests until a world is selected.
        if (_subPlayerData_Campaign.NeedWorldSelcet)
        {
            Select_World();
            return;
        }
        Show_OfflineReward();
        // A new chapter brings new enemies, so their pools are made now, and the stage also waits
        // for a refresh of the actions.
        if (!IsSameCurrentChapterWithPrev)
        {
            Preload_Chapter(stage.chapterSubTableItem);
            Reserve_Subscript_CR_RefreshAction_OnStartStage_ByIntervalOrActionCount();
        }
        // Removed first so that repeated starts do not pile up the same fade; it is added again
        // only if the chapter changed.
        OnBeforeStartStage_Coroutine.Remove(CR_FadeOutIfNeedToClearPreviousResources);
        if (NeedToClearPreviousResources) OnBeforeStartStage_Coroutine.Add(CR_FadeOutIfNeedToClearPreviousResources);
        // Stored without the 3D suffix, since Expect_LastGround looks the ground up by its plain
        // name.
        Stage.Current.Store.SetString(LastGroundKey, stage.groundSceneName);
        // Before the first comeback, index 49 still gets the name with _3D, while index 50 gets
        // the plain one.
        bool hasOwnGround = _subPlayerData_Campaign.ComebackCount <= 0 && stageIndex is >= 0 and < OwnGroundStageCount;
        StartSequence(CR_Start_Stage(hasOwnGround ? $"{stage.groundSceneName}_3D" : stage.groundSceneName));
    }

    /// <summary>Has the place painted where the player fought last, or where everybody begins: nearly always the next fight is there.</summary>
    public static void Expect_LastGround() =>
        Stage.Current.Display.Expect(GroundLook.FromName(Stage.Current.Store.GetString(LastGroundKey, FirstGround)));

    /// <summary>Once for each stage, also when the player needs another try. What was cut off is told again.</summary>
    public override bool Check_Show_TalkingScene() =>
        _talkedStage != (worldId, stageIndex)
        && !(_subPlayerData_Campaign.Get_DataWorldSuccess(worldId)?.farthestSuccessStageIndex >= stageIndex)
        && PlayerData.table.Get_SubTable<SubTable_TalkingSceneStage>().tableItem_Dic.Values.Any(
            row => row.worldId == worldId && row.stageIndex == stageIndex);

    private static IEnumerator<Wait> Fade_Out(int p_ColorIndex) => JPop.CR_PopFaderFadeOut(0.2f, 0, 1, p_ColorIndex);

    private IEnumerator<Wait> CR_FadeOutIfNeedToClearPreviousResources()
    {
        // The condition is asked again when the coroutine runs, and a screen that is already dark
        // is not faded a second time.
        if (NeedToClearPreviousResources && !JPop.IsFadeOut) yield return Wait.For(Fade_Out(0));
    }

    private static void Preload_Chapter(SubTableItem_Chapter p_Chapter)
    {
        // Several entries of a chapter can share one stage row, so Distinct keeps its waves from
        // being gone through again.
        foreach (SubTableItem_Stage stage in p_Chapter.stageInfo_List.Select(static info => info.StageSubTableItem!).Distinct())
        foreach (SubTableItem_SpawnInfo wave in stage.spawnInfo_List)
        {
            JPool.Create_Pool(ResourceManager.GetPrefabPath_PartySpawner(wave.partySpawnerId), 1);
            foreach (SubTableItem_EnemyInfo enemy in wave.enemyInfo_List)
                JPool.Create_Pool(ResourceManager.GetPrefabPath_Actor(enemy.characterId), 1);
        }
    }

    private static void Show_OfflineReward()
    {
        if (cached_ActionItem_Campaign_OfflineReward is not { } action) return;
        // Cleared before the window is made, so the reward is shown at most once, even if the
        // window cannot be created.
        cached_ActionItem_Campaign_OfflineReward = null;
        UserSettings.useRankingPVPAutoPlay.Value = false;
        Node? window = JResources.Load(ResourceManager.GetPrefabPath_GUIJPopWindowItem_OfflineReward())?.Create();
        if (window?.Get<CompGUIJPopWindowItem_OfflineReward>() is not { } item)
            return;
        item.Init(action.campaign_OfflineReward_ResultInfo);
        JPop.PopWindow(item.jPopWindowItem, "", "", JTableManager.Get_String(Str_Word_Confirm), p_LifeTime: 300);
    }

    private void Select_World()
    {
        RulesLog.Info("A world is to be chosen.");
        PauseGame(false);
        StageStatus = StageStatusType.None;
        _compBattleUIMenu?.Hide();
        _worldSelector = JResources.Load(ResourceManager.GetPrefabPath_GUIWorldSelector())!.Create(Node).Get<CompGUIWorldSelector>()!;
        // Removing before adding keeps the handler from being subscribed twice.
        _worldSelector.OnWorldSelected -= OnWorldSelected;
        _worldSelector.OnWorldSelected += OnWorldSelected;
        JPop.PopLoadingClose();
    }

    /// <summary>
    /// The work is done behind the loading screen: the selector goes first, then the choice is
    /// written, and only then does Start_Stage read the new world. An error is logged and the start
    /// goes on. Rewards come last, above the stage that has begun.
    /// </summary>
    private void OnWorldSelected(string p_WorldId) => JPop.PopLoading(() =>
    {
        _worldSelector?.Node.Destroy();
        ActionItem_Campaign_WorldSelect action = ActionItem_Campaign_WorldSelect.Run(PlayerData, JTimer.Get_UTCNow(), p_WorldId);
        if (action.actionResultType == ActionResultType.Error) RulesLog.Error("!");
        isFirstStage = true;
        Start_Stage();
        if (action.addedAssets.Count > 0)
            CompGUIJPopWindowItem_Reward.Create_GetReward(JTableManager.Get_String(Str_StageSkipReward_CondensedMana), action.addedAssets);
    }, JTableManager.Get_String(Str_UI_Etc_StageMove_Ing));
}
