/*
 * Measures quests about rewards, shops, clothes, guild, journeys, duels and notices, each from the
 * part of the player data that owns it. Handlers pass an event straight to CountUp, or wrap it in
 * a lambda that drops the argument or filters by it. Get_Count rebuilds a figure from stored data:
 * flags are counted, levels and steps are summed without their starting value, and counters or
 * list lengths are taken as they are. The notice and growth reward conditions subscribe to several
 * objects, which must exist when Contract_Event runs.
 */
namespace ROzuredura;

public sealed class QuestTermsInfo_TakeLevelReward(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_Basic>(p_SubTableItem)
{
    protected override void Contract_Event(SubPlayerData_Basic p_Basic) => p_Basic.OnApplied_TakeLevelReward += CountUp;

    /// <summary>
    /// Counts the flags that are true rather than the entries, since an entry may stand for a
    /// reward not yet taken.
    /// </summary>
    protected override long Get_Count(SubPlayerData_Basic p_Basic) => p_Basic.isTakeReward_Dic.Values.Count(static isTaken => isTaken);
}

public sealed class QuestTermsInfo_TakeMission(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_Quest>(p_SubTableItem)
{
    /// <summary>
    /// One event serves several kinds of quest, so the type test is needed; without it an
    /// achievement's reward would count as a mission.
    /// </summary>
    protected override void Contract_Event(SubPlayerData_Quest p_Quests) => p_Quests.OnApplied_RewardTaked += quest =>
    {
        if (quest is QuestInfo_Mission) CountUp();
    };

    /// <summary>
    /// The figure is split over two counters and needs both: 12 former and 3 taken missions make
    /// 15.
    /// </summary>
    protected override long Get_Count(SubPlayerData_Quest p_Quests) => p_Quests.formerMissionCount + p_Quests.TakenMissionCount;
}

public sealed class QuestTermsInfo_TakeAchievement(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_Quest>(p_SubTableItem)
{
    protected override void Contract_Event(SubPlayerData_Quest p_Quests) => p_Quests.OnApplied_RewardTaked += quest =>
    {
        if (quest is QuestInfo_Achievement) CountUp();
    };

    /// <summary>
    /// Step 1 means nothing taken yet: achievements at steps 1, 3 and 4 give 0 + 2 + 3 = 5. The 1L
    /// makes the subtraction and the sum long.
    /// </summary>
    protected override long Get_Count(SubPlayerData_Quest p_Quests) => p_Quests.DataAchievement_Dic.Values.Sum(static medal => medal.step - 1L);
}

public sealed class QuestTermsInfo_BuyShopItem(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_Shop>(p_SubTableItem)
{
    /// <summary>
    /// One step per purchase event; what its argument tells about the purchase is not used.
    /// </summary>
    protected override void Contract_Event(SubPlayerData_Shop p_Shop) => p_Shop.OnApplied_Buy += _ => CountUp();

    protected override long Get_Count(SubPlayerData_Shop p_Shop) => p_Shop.totalBuyCount;
}

/// <summary>Turning an offer over costs nothing, so it can be asked of anybody.</summary>
public sealed class QuestTermsInfo_ShowMarketItem(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_SecretMarket>(p_SubTableItem)
{
    protected override void Contract_Event(SubPlayerData_SecretMarket p_Market) => p_Market.OnApplied_Show += CountUp;

    /// <summary>
    /// ShownCount alone would leave out the shows held in formerShowCount.
    /// </summary>
    protected override long Get_Count(SubPlayerData_SecretMarket p_Market) => p_Market.formerShowCount + p_Market.ShownCount;
}

public sealed class QuestTermsInfo_LevelUpCloth(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_GoddessCloth>(p_SubTableItem)
{
    protected override void Contract_Event(SubPlayerData_GoddessCloth p_Clothes) => p_Clothes.OnApplied_LevelUp += CountUp;

    protected override long Get_Count(SubPlayerData_GoddessCloth p_Clothes)
    {
        var rows = _subTableItem.table.Get_SubTable<SubTable_GoddessCloth>();
        // The starting level comes from the cloth's row, so only gained levels count: level 5 with
        // firstLevel 2 adds 3. Each stored cloth needs a row, or this throws.
        return p_Clothes.dataCloth_Dic.Values.Sum(cloth => (long)cloth.level - rows.Get_Item(cloth.id)!.firstLevel);
    }
}

public sealed class QuestTermsInfo_JoinGuild(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_Guild>(p_SubTableItem)
{
    protected override void Contract_Event(SubPlayerData_Guild p_Guild) => p_Guild.OnApplied_Join += CountUp;

    /// <summary>
    /// A present state, not a tally: 1 while in a guild and 0 otherwise, whereas the handler
    /// reports each join.
    /// </summary>
    protected override long Get_Count(SubPlayerData_Guild p_Guild) => p_Guild.IsJoinGuild ? 1 : 0;
}

public sealed class QuestTermsInfo_EnterJourney(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_Journey>(p_SubTableItem)
{
    protected override void Contract_Event(SubPlayerData_Journey p_Journey) => p_Journey.OnApplied_Enter += CountUp;

    /// <summary>In the running cycle.</summary>
    protected override long Get_Count(SubPlayerData_Journey p_Journey) => p_Journey.dataDungeon_Dic.Values.Sum(static dungeon => (long)dungeon.enterCount);
}

public sealed class QuestTermsInfo_FriendlyPVP(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_FriendlyPVP>(p_SubTableItem)
{
    protected override void Contract_Event(SubPlayerData_FriendlyPVP p_Duels) => p_Duels.OnRecordAdded += _ => CountUp();

    /// <summary>
    /// Follows the length of the kept list, so taking a record out of it would lower the count.
    /// </summary>
    protected override long Get_Count(SubPlayerData_FriendlyPVP p_Duels) => p_Duels.dataBattleRecord_List.Count;
}

public sealed class QuestTermsInfo_RankingPVP(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_RankingPVP>(p_SubTableItem)
{
    /// <summary>
    /// The record is not looked at, so the outcome of the battle makes no difference.
    /// </summary>
    protected override void Contract_Event(SubPlayerData_RankingPVP p_League) => p_League.OnRecordAdded += _ => CountUp();

    protected override long Get_Count(SubPlayerData_RankingPVP p_League) => p_League.TotalBattleCount;
}

public sealed class QuestTermsInfo_TakeRecapture(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_Quest>(p_SubTableItem)
{
    protected override void Contract_Event(SubPlayerData_Quest p_Quests) => p_Quests.OnApplied_RewardTaked += quest =>
    {
        if (quest is QuestInfo_Recapture) CountUp();
    };

    /// <summary>
    /// Adds up the progress of all groups: 2 in one and 3 in another give 5.
    /// </summary>
    protected override long Get_Count(SubPlayerData_Quest p_Quests) => p_Quests.RecaptureProgress_Dic.Values.Sum(static group => (long)group.progress);
}

/// <summary>The news or the events, whichever he likes to read.</summary>
public sealed class QuestTermsInfo_ReadNotice(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
{
    public override void Contract_Event(PlayerData p_PlayerData)
    {
        foreach (SubPlayerData_Abstract_Notice board in Get_Boards(p_PlayerData)) board.OnAppliedGetReward += CountUp;
    }

    /// <summary>
    /// Counts the ids in rewardedNoticeId, so a notice adds nothing until it is entered there.
    /// </summary>
    public override long Get_Count(PlayerData p_PlayerData) => Get_Boards(p_PlayerData).Sum(static board => (long)board.rewardedNoticeId.Count);

    /// <summary>
    /// Events and count both go through this one list, so a board added here enters both.
    /// </summary>
    private static SubPlayerData_Abstract_Notice[] Get_Boards(PlayerData p_PlayerData) =>
        [p_PlayerData.Get_SubPlayerData<SubPlayerData_Notice>(), p_PlayerData.Get_SubPlayerData<SubPlayerData_NoticeEvent>()];
}

public sealed class QuestTermsInfo_TakeGrowthReward(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_GrowthReward>(p_SubTableItem)
{
    protected override void Contract_Event(SubPlayerData_GrowthReward p_Growth)
    {
        // Each item has its own event, so one handler is attached per item, taken or not.
        foreach (DataGrowthRewardItem item in p_Growth.dataItem_Dic.Values) item.OnApplied_Taked += CountUp;
    }

    /// <summary>
    /// The dictionary also holds items not yet taken, so the flag decides, not the number of
    /// entries.
    /// </summary>
    protected override long Get_Count(SubPlayerData_GrowthReward p_Growth) => p_Growth.dataItem_Dic.Values.Count(static item => item.isTaked);
}
