/*
 * Holds the player's side of guild membership: identity, contribution, activity score, boss state
 * and reward counts. SetInitialData and AddDataFromTable prepare the data, then Contract_Event
 * ties the timed mission ticket to the reset of the reward counts. The Compare methods tell
 * whether this copy still matches given guild or season values. The Apply_Refresh methods compute
 * notification flags from the present values, so they have to be called again after those change.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>What the player's copy knows of the guild between two answers of the server, which owns the truth.</summary>
public sealed partial class SubPlayerData_Guild : SubPlayerData
{
    public long uid;
    public string name = "";
    public DataGuildEmblem? emblem;
    public GuildRoleType roleType;
    public DateTime joinDateTime;
    [XmlIgnore] public List<long> joinWaitGuildUidList = [];
    public int contributionLevel;
    public long contributionExp;
    public long activityScore_CurrentSeasonId;
    public string activityScore_CurrentSeasonIdString = "";
    public long activityScore_CurrentSeason;
    public long activityScore_PreviousSeason;
    public int activityScore_LastGetMarationRewardLevel;
    /// <summary>
    /// A score, not a moment: DiffActScore subtracts it from the current one.
    /// </summary>
    public long activityScore_LastUpdate;
    public bool activityScore_IsNew;
    public long activityScore_CurrentSeason_Guild;
    public DataGuildBoss dataBoss = new();
    public bool isReleaseGuild;
    public bool isNewOwner;
    public bool refreshState_IsForce;
    public DateTime refreshState_LastUpdateDateTime;
    public SerializableDictionary<string, int> contentRewardGetCountDic = [];

    /// <summary>
    /// A uid of 0 stands for no guild; the other guild checks here build on this.
    /// </summary>
    public bool IsJoinGuild => uid > 0;
    /// <summary>
    /// The score gained since the last update. It stops at 0 if the current score has dropped below
    /// the noted one: 120 against 100 gives 20, 30 against 100 gives 0.
    /// </summary>
    public long DiffActScore => Math.Max(0, activityScore_CurrentSeason - activityScore_LastUpdate);
    /// <summary>
    /// Looked up anew on each access. The asset must exist by the time Contract_Event runs, as that
    /// subscribes to it.
    /// </summary>
    public AssetOnTime MissionTicket => playerData.SubPlayerData_Asset.Get_Asset<AssetOnTime>(AssetId.Asset_GuildMissionTicket)!;

    public override void SetInitialData()
    {
        name = "";
        // Levels count from 1, since Apply_Add_ContributionExp reads row contributionLevel - 1; a
        // 0 would index before the first row.
        contributionLevel = 1;
        AddDataFromTable(playerData.table);
    }

    public override bool AddDataFromTable(Table p_Table)
    {
        foreach (SubTableItem_GuildRewardByContent content in p_Table.Get_SubTable<SubTable_GuildRewardByContent>().tableItem_Dic.Values)
            contentRewardGetCountDic.TryAdd(content.id, 0);
        return true;
    }

    public override void Contract_Data() { }

    /// <summary>
    /// Each call subscribes once more, so a second call on the same ticket would run the handler
    /// twice for one charge.
    /// </summary>
    public override void Contract_Event()
    {
        base.Contract_Event();
        MissionTicket.OnApplied_CountAdded_ByOnTime += OnMissionTicketCountAddedByTime;
    }

    /// <summary>
    /// A snapshot of the player as a guild member, stamped with the present UTC time. The emblem is
    /// passed as it is, without a duplicate, and may be null; a missing cloth becomes an empty
    /// string.
    /// </summary>
    public NetDataGuildMember Create_NetDataGuildMember() => new()
    {
        playerUid = playerData.uid,
        playerName = playerData.nickname,
        playerLevel = playerData.level,
        guildUid = uid,
        guildName = name,
        guildEmblem = emblem,
        roleType = roleType,
        joinDateTime = joinDateTime,
        contributionLevel = contributionLevel,
        contributionExp = contributionExp,
        activityScore_CurrentSeasonIdString = activityScore_CurrentSeasonIdString,
        activityScore_CurrentSeason = activityScore_CurrentSeason,
        activityScore_PreviousSeason = activityScore_PreviousSeason,
        netDataTeamPreset = playerData.CreateNetDataTeamPreset(TeamPresetId.Campaign),
        goddessClothId = playerData.Get_SubPlayerData<SubPlayerData_GoddessCloth>().dressedClothId ?? "",
        lastUpdateDateTime = RulesHost.Current.Surroundings.UtcNow,
    };

    /// <summary>
    /// Not a pure question: a missing emblem is replaced by the default one and stays so
    /// afterwards. If uid and name match, the emblem in p_GuildInfo must not be null.
    /// </summary>
    public bool CompareGuildInfo(GuildInfo p_GuildInfo)
    {
        if (emblem == null)
        {
            emblem = new();
            emblem.Init();
        }
        return uid == p_GuildInfo.uid && name == p_GuildInfo.name && emblem.Compare(p_GuildInfo.emblem) && roleType == p_GuildInfo.roleType;
    }

    /// <summary>
    /// Leaves activityScore_IsNew out, so a difference in that flag alone still counts as equal.
    /// </summary>
    public bool CompareSeasonInfo(GuildSeasonInfo p_SeasonInfo) =>
        activityScore_CurrentSeasonIdString == p_SeasonInfo.activityScore_CurrentSeasonIdString
        && activityScore_CurrentSeason == p_SeasonInfo.activityScore_CurrentSeason
        && activityScore_PreviousSeason == p_SeasonInfo.activityScore_PreviousSeason;

    public AssetCountable? GetFoundingCostAsset() => Create_GemCost(ConfigId.GuildFoundingCost);

    public AssetCountable? GetNameModifyCostAsset() => Create_GemCost(ConfigId.GuildNameModifyCost);

    public AssetCountable? GetEmblemModifyCostAsset() => Create_GemCost(ConfigId.GuildEmblemModifyCost);

    /// <summary>
    /// One piece of the row's reward asset, or null if the level has no row.
    /// </summary>
    public AssetCountable? GetMarathonRewardAsset(int p_MarathonRewardLevel) =>
        playerData.table.Get_SubTable<SubTable_GuildMarathonReward>().Get_Item(p_MarathonRewardLevel) is { } reward
            ? AssetCountable.Create_Asset(reward.rewardAssetId, 1, playerData)
            : null;

    /// <summary>
    /// Compares the level the whole guild's score has reached, not the player's own, with the last
    /// one taken. With level 2 taken and level 4 reached the flag is on; at 4 taken it goes off.
    /// </summary>
    public void Apply_Refresh_MarathonRewardNoti()
    {
        int level = playerData.table.Get_SubTable<SubTable_GuildMarathonReward>().GetRewardLevel(activityScore_CurrentSeason_Guild);
        playerData.SubPlayerData_Noti.Apply_SetKey(
            NotiInfoId.HudTab_GuildMain, "EnableMarathonReward", activityScore_LastGetMarationRewardLevel < level);
    }

    /// <summary>
    /// Tickets alone are not enough: without a guild the flag stays off.
    /// </summary>
    public void Apply_Refresh_GuildBossTicketNoti() =>
        playerData.SubPlayerData_Noti.Apply_SetKey(
            NotiInfoId.HudTab_GuildBossPlayble, "EnableGuildBossTicket", dataBoss.ticketCount > 0 && IsJoinGuild);

    public void Apply_Refresh_GuildBossRewardNoti() =>
        playerData.SubPlayerData_Noti.Apply_SetKey(NotiInfoId.HudTab_GuildBoss, "EnableGuildBossReward", dataBoss.canGetReward);

    private AssetCountable? Create_GemCost(string p_ConfigId) =>
        AssetCountable.Create_Asset(AssetId.Asset_Gem, playerData.table.Get_ConfigInt(p_ConfigId), playerData);
}
