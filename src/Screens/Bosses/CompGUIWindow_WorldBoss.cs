/*
 * Runs the world boss screen, from choosing a level to starting the fight. Enter reads the current
 * boss from the player's record and lights his element; WhenFirstFrame then builds the levels,
 * since it needs the id that Enter has collected. Each snap of the row refreshes the required
 * level and the rewards. The fight button opens the deck panel, which fixes the chosen level, and
 * the button in that panel runs the start action and moves the campaign into the boss mode.
 */
namespace ROzuredura;

/// <summary>The crack in the sky: who looks through, how hard he may be fought, and what he would leave.</summary>
public sealed partial class CompGUIWindow_WorldBoss : CompGUIWindow
{
    public string worldBossId = "WorldBoss_Neutral", worldId = "WorldBoss_0", attributeId = "";
    public int playerLevel = 1;
    public LevelItem[] levelItemArray = [];
    /// <summary>
    /// Set when the player goes off to edit the team, and used up by the next Enter, which opens
    /// the deck again.
    /// </summary>
    public bool isOpenPopDeck;

    private Node[] mainEffectArray = [];
    private Node warning = null!;
    private CompGUISnapScroll levelSnapScroll = null!;
    private Text playerLevelLimitText = null!, _nameText = null!, _descText = null!, _worldText = null!;
    private CompGUIStateGroup playerLevelLimitStateGroup = null!;
    private CompGUIAssetItem[] rewardAssetItemArray = [];
    private PopDeck popDeck = null!;

    /// <summary>
    /// The numbers are given automatically: Effect is 1 and PlayerLevelLimit is 2. Another flag
    /// must be set to 4 by hand, since the next automatic value, 3, would mean both.
    /// </summary>
    [Flags]
    public enum RefreshFlag { None, Effect, PlayerLevelLimit, All = int.MaxValue }

    /// <summary>
    /// The level counts from 1 as it is shown, while its place in levelItemArray counts from 0. The
    /// limit is the lowest player level that may fight.
    /// </summary>
    public sealed record LevelItem(int playerLevelLimit, int level, List<Asset> rewardAssetList);

    public sealed record PopDeck(Node go, Text title, CompGUITeamPreset compTeamPreset)
    {
        /// <summary>
        /// Taken when the panel opens, so that the title and the started fight agree even if the
        /// row moves afterwards.
        /// </summary>
        public int selectedLevelIndex;
    }

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_WorldBoss Record => Player.Get_SubPlayerData<SubPlayerData_WorldBoss>();

    protected override void WhenCreated() => levelSnapScroll.onSnap.Add(OnLevelSnap);

    /// <summary>After the first time that the screen was entered, which names the boss.</summary>
    protected override void WhenFirstFrame()
    {
        SubPlayerData_WorldBoss.WorldBossInfo boss = Record.GetWorldBossInfo(worldBossId);
        // Stage i of the config takes its rewards from area i of the world, so areaInfo_List needs
        // at least as many entries as stageList.
        levelItemArray =
        [
            .. boss.worldBossConfigSubTableItem!.stageList.Select((stage, i) => new LevelItem(
                stage.needPlayerLevel, i + 1,
                [.. Player.SubPlayerData_Asset.Simulate_Pick_Recursively(boss.worldSubTableItem!.areaInfo_List[i].randomBoxId ?? "")])),
        ];
        foreach (LevelItem level in levelItemArray) Add_Moon(level.level);
        // The moons have to be there before the row can snap to one of them.
        levelSnapScroll.PlaySnap(Record.stageIndex);
        Refresh(RefreshFlag.PlayerLevelLimit);
    }

    public override void Enter()
    {
        // Collect comes first, because Refresh compares the lights with the attributeId that it
        // reads.
        Collect();
        Refresh(RefreshFlag.Effect);
        // On the first visit there are no levels yet, and WhenFirstFrame does this refresh. On
        // later visits the player may have gained levels meanwhile.
        if (levelItemArray.Length > 0) Refresh(RefreshFlag.PlayerLevelLimit);
        if (!isOpenPopDeck) return;
        isOpenPopDeck = false;
        OpenPopDeck();
    }

    public override void Exit() => popDeck.go.SetActive(false);

    public void OnLevelSnap(int p_Index) => Refresh(RefreshFlag.PlayerLevelLimit);

    public void OnChallengeButtonClicked()
    {
        if (levelItemArray.Length == 0) return;
        if (playerLevel >= levelItemArray[levelSnapScroll.currentIndex].playerLevelLimit) OpenPopDeck();
        else Refusal.Pop_Plain(Str_UI_WorldBoss_NeedPlayerLevel);
    }

    public void OpenPopDeck()
    {
        popDeck.selectedLevelIndex = levelSnapScroll.currentIndex;
        popDeck.title.text = $"{_nameText.text} {StringUtil.Get_Roman(popDeck.selectedLevelIndex + 1)}";
        popDeck.go.SetActive(true);
        popDeck.compTeamPreset.Set(ModeId.WorldBoss, TeamPresetId.WorldBoss);
        popDeck.compTeamPreset.Refresh();
    }

    public void OnChallengeButtonInPopDeckClicked()
    {
        // Both checks come before the action is run, so that no start is recorded for a fight into
        // which the campaign can't move. The mode changes only after the action has succeeded.
        if (CompBattleController.Instance is not CompBattleController_Campaign campaign)
        {
            RulesLog.Error("캠페인 모드에서만 월드보스 모드로 이동할 수 있습니다.");
            return;
        }
        if (!campaign.ReservedNextUserAction.Can_SetReservedNextAction)
        {
            Refusal.Pop(Str_FailMsgDailyBoss_StartChallenge, campaign.ReservedNextUserAction.ReservedMessage);
            return;
        }
        ActionItem_WorldBoss_Start action = ActionItem_WorldBoss_Start.Run(Player, JTimer.Get_UTCNow(), popDeck.selectedLevelIndex);
        if (action.actionResultType == ActionResultType.Success) campaign.GoWorldBossMode();
        else if (action is { actionResultType: ActionResultType.Fail, failType: ActionItem_WorldBoss_Start.FailType.NotEnoughTeamPreset })
            Refusal.Pop_Plain(Str_UI_WorldBoss_FailNeedThreeDragon);
        else if (action is { actionResultType: ActionResultType.Fail, failType: ActionItem_WorldBoss_Start.FailType.NotEnoughPlayerLevel })
            Refusal.Pop_Plain(Str_UI_WorldBoss_NeedPlayerLevel);
    }

    public void OnTeamEditButtonClicked()
    {
        isOpenPopDeck = true;
        CompGUIWindowManager.Instance!.Open_TeamEdit(ModeId.WorldBoss, TeamPresetId.WorldBoss);
    }

    private void Collect()
    {
        worldBossId = Record.worldBossId;
        SubPlayerData_WorldBoss.WorldBossInfo boss = Record.GetWorldBossInfo(worldBossId);
        (worldId, attributeId) = (boss.worldSubTableItem!.worldId, boss.worldSubTableItem.mainAttributeId);
        playerLevel = Player.level;
        (_nameText.text, _descText.text) = (boss.worldBossConfigSubTableItem!.StrName, boss.worldBossConfigSubTableItem.StrDesc);
        _worldText.text = boss.worldSubTableItem.StrName;
    }

    private void Refresh(RefreshFlag p_Flag)
    {
        if (p_Flag.HasFlag(RefreshFlag.Effect))
            foreach (Node effect in mainEffectArray) effect.SetActive(effect.Name == attributeId);
        if (!p_Flag.HasFlag(RefreshFlag.PlayerLevelLimit)) return;
        // With no levels, or an index outside them, this is null: the limit becomes 0, the warning
        // is hidden and so are all reward cards.
        LevelItem? level = levelItemArray.ElementAtOrDefault(levelSnapScroll.currentIndex);
        int limit = level?.playerLevelLimit ?? 0;
        bool isEnough = playerLevel >= limit;
        playerLevelLimitText.text = JTableManager.Get_StringFormat(Str_UI_WorldBoss_ChallengeTermsDesc, limit);
        playerLevelLimitStateGroup.Apply(isEnough ? "Enough" : "NotEnough");
        warning.SetActive(!isEnough);
        for (int i = 0; i < rewardAssetItemArray.Length; i++)
        {
            // With two rewards, cards 0 and 1 are filled while 2 and 3 are hidden. A fifth reward
            // would find no card.
            Asset? reward = level?.rewardAssetList.ElementAtOrDefault(i);
            rewardAssetItemArray[i].Node.SetActive(reward != null);
            if (reward != null) rewardAssetItemArray[i].Node.Set<Asset>(reward);
        }
    }
}
