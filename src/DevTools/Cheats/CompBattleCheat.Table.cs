/*
 * Lists the buttons that a battle of any kind puts on the console, sorted into system, assets,
 * growth and battle. The methods build Cheat records, and the work waits until a button is pressed
 * and its Action runs. Get_Cheats joins the lists when a stage begins. Category and name are also
 * what CompGUICheatTool passes to JCheater.Press, so a button renamed here must be renamed there
 * as well.
 */
namespace ROzuredura;

/// <summary>What can be tried in every battle.</summary>
public partial class CompBattleCheat
{
    private static readonly Color _blue = Color.Of(0x0000FF), _gray = Color.Of(0x808080);

    /// <summary>
    /// Not static, because Refresh Action pauses the battle that this component sits on. The three
    /// toggles pass a delegate that flips a field of GameConfig and returns the result, which
    /// Toggle logs under the given name.
    /// </summary>
    private IEnumerable<Cheat> Get_SystemCheats() =>
    [
        new("System", "Refresh Action", Cheat_Refresh_Action, _blue, 1),
        new("System", "Restart Game", JKernel.ResetAll, Priority: 1),
        new("System", "Speed +0.5", static () => Cheat_TimeScale(0.5f), Priority: 1),
        new("System", "Speed -0.5", static () => Cheat_TimeScale(-0.5f), Priority: 1),
        new("System", "ContentUnlockAll", static () => CheatActionItem_Content_UnlockAll.Run(Player, UtcNow), Priority: 1),
        new("System", "Log DisallowInputs", JTouchInput.LogDisallowInputs, _gray, 1),
        new("System", "Add AssetOnTime", RefreshAssetOnTime, _gray, 1),
        new("System", "Frame rate", static () => Toggle("showDebugGUI", static config => config.showDebugGUI = !config.showDebugGUI), _gray, 1),
        new("System", "Damage of hits", static () => Toggle("showDamage", static config => config.showDamage = !config.showDamage), _gray, 1),
        new("System", "Hide hp bars", static () => Toggle("hideHpBar", static config => config.hideHpBar = !config.hideHpBar), _gray, 1),
        new("System", "Clear times", static () => CompBattleStatistics.Instance?.Log_All(), _gray, 1),
    ];

    /// <summary>
    /// Counts are in the asset's own unit. For the automatic play assets that is a minute, as the
    /// names show: one hour is 60 and one day is 24 * 60 = 1440. A new asset needs just one more
    /// row here.
    /// </summary>
    private static IEnumerable<Cheat> Get_AssetCheats()
    {
        (string Name, string AssetId, int Count)[] table =
        [
            ("Gold +십만", AssetId.Asset_Gold, 100000),
            ("Gold +1억", AssetId.Asset_Gold, 100000000),
            ("Gem +1억", AssetId.Asset_GemFree, 100000000),
            ("DragonStone +1억", AssetId.Asset_DragonStone, 100000000),
            ("DragonSoul +1억", AssetId.Asset_DragonSoul, 100000000),
            ("HealthStone +1억", AssetId.Asset_HealthStone, 100000000),
            ("BlackShard +1000", AssetId.Asset_BlackShard, 1000),
            ("ShinyShard +100", AssetId.Asset_ShinyShard, 100),
            ("CondensedMana +1000", AssetId.Asset_CondensedMana, 1000),
            ("HonorCoin +10000", AssetId.Asset_HonorCoin, 10000),
            ("AncientJewel +10000", AssetId.Asset_AncientJewel, 10000),
            ("ContributionCoin +10000", AssetId.Asset_ContributionCoin, 10000),
            ("Neutral Essence +1억", AssetId.Asset_NeutralEssence, 100000000),
            ("Fire Essence +1억", AssetId.Asset_FireEssence, 100000000),
            ("Water Essence +1억", AssetId.Asset_WaterEssence, 100000000),
            ("Tree Essence +1억", AssetId.Asset_TreeEssence, 100000000),
            ("슈퍼 알 가속권 +5", AssetId.Asset_SuperEggBoost, 5),
            ("무료 자동 플레이 +1분", AssetId.Asset_AutoHandPlay, 1),
            ("무료 자동 플레이 +20분", AssetId.Asset_AutoHandPlay, 20),
            ("결제 자동 플레이 +1분", AssetId.Asset_AutoHandPlayCash, 1),
            ("결제 자동 플레이 +1시간", AssetId.Asset_AutoHandPlayCash, 60),
            ("결제 자동 플레이 +1일", AssetId.Asset_AutoHandPlayCash, 1440),
        ];
        // Each button captures its own row, so it adds its own asset and count. The icon is looked
        // up while the list is being read, not at the press, so an id missing from the root table
        // throws as the buttons are built and keeps the later ones from being added.
        return table.Select(static row => new Cheat(
            "자원", row.Name, () => CheatActionItem_AssetCountable_Add.Run(Player, UtcNow, row.AssetId, row.Count),
            Icon: JTableManager.RootTable!.assetSubTableItem_Dic[row.AssetId].iconName));
    }

    /// <summary>
    /// The LevelMax buttons take the same path as the steps, with 10000 as the number of levels to
    /// add. CompGUICheatTool presses the robe step of 1 by its finished name, so the format and
    /// that step belong together.
    /// </summary>
    private IEnumerable<Cheat> Get_GrowthCheats() =>
    [
        .. Steps("정수", "모든 정수 {0}개 획득", Cheat_Add_ArtifactAll, 1, 10, 100, 1000),
        .. Steps("정수", "정수 Level+{0}", Cheat_LevelUp_AllArtifact, 1, 10),
        new("정수", "정수 LevelMax", static () => Cheat_LevelUp_AllArtifact(10000)),
        .. Steps("성장", "일반 드래곤 Level+{0}", Cheat_LevelUp_Common, 10, 50, 400),
        .. Steps("성장", "고급 드래곤 Level+{0}", Cheat_LevelUp_Uncommon, 10, 50, 500, 1500),
        .. Steps("성장", "스킬 Level+{0}", Cheat_LevelUp_AllSkill, 1, 10, 100, 1000),
        .. Steps("성장", "의상 Level+{0}", Cheat_LevelUp_GoddessCloth, 1, 10),
        new("성장", "의상 LevelMax", static () => Cheat_LevelUp_GoddessCloth(10000)),
    ];

    /// <summary>
    /// The button for joining a guild is left out where the GUI has no such window, since it would
    /// have nothing to open. The name that ends in a space is written the same way in
    /// CompGUICheatTool; change both or neither. The two guild buttons with +10000 share one method
    /// and differ in which argument is 0.
    /// </summary>
    private IEnumerable<Cheat> Get_BattleCheats() =>
    [
        new("Battle", "Kill 아군 ", Cheat_Kill_Good),
        new("Battle", "무적", Cheat_NoDeath, Priority: 1),
        new("Battle", "Kill 적군", Cheat_Kill_Evil),
        new("Battle", "Stage 성공", Cheat_StageSuccess, Priority: 1),
        new("Battle", "Slide waves", Cheat_Slide_Waves, Priority: 1),
        .. CompGUIWindowManager.Exists(WindowId.GuildJoin) ? new Cheat[] { new("Guild", "길드 가입", Cheat_GuildJoin) } : [],
        new("Guild", "기여도 +10000", static () => Cheat_Guild_Add(10000, 0)),
        new("Guild", "활동점수 +10000", static () => Cheat_Guild_Add(0, 10000)),
        new("Guild", "Boss tickets", Cheat_GuildBossTickets),
        new("기타", "튜토리얼 완료", static () => CheatActionItem_Tutorial_Complete.Run(Player, UtcNow)),
        new("기타", "요일보스 완료", static () => CheatActionItem_DailyBoss_AllClear.Run(Player, UtcNow)),
    ];

    /// <summary>
    /// Makes one button per step from a name with {0} in it. "정수 Level+{0}" with the steps 1 and 10
    /// gives "정수 Level+1" and "정수 Level+10", which call p_Run(1) and p_Run(10). Without steps the
    /// result is empty.
    /// </summary>
    protected static IEnumerable<Cheat> Steps(string p_Category, string p_NameFormat, Action<int> p_Run, params int[] p_Steps) =>
        p_Steps.Select(step => new Cheat(p_Category, string.Format(null, p_NameFormat, step), () => p_Run(step)));
}
