/*
 * Holds what the ranked league saves for a player: the previous and current daily season, the
 * state of the running battle, the totals and the latest records. The league row and the ticket
 * are looked up on each read, so they follow the current season and table. Settling a battle ends
 * in Apply_Add_Record, and ticket changes lead through Contract_Event to the notification keys.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The ranked league: the player's daily seasons, the running battle and the last battles.</summary>
public sealed partial class SubPlayerData_RankingPVP : SubPlayerData
{
    private const int MaxRecordCount = 60;

    public int prevDailySeasonRankIndex;
    public int prevDailySeasonRookieRankIndex;
    public DataRankingPVPSeason prevDailySeason;
    public DataRankingPVPSeason currDailySeason;
    public bool isNewDailySeason;
    /// <summary>The season turned while the player was here.</summary>
    [XmlIgnore] public bool isNewDailySeasonChanged;
    public bool isNewEnter;
    public int totalWinCount;
    public int totalLoseCount;
    public int battleCount;
    public bool copiedTeamPreset;
    /// <summary>
    /// The battle's flag, decks, ranks and uid arrays go into the XML, unlike
    /// isNewDailySeasonChanged, so a battle can still be settled after a reload.
    /// </summary>
    public bool isBattle;
    public NetDataPVPDeck? goodNetDataPVPDeck;
    public NetDataPVPDeck? evilNetDataPVPDeck;
    public int goodRankIndex;
    public int evilRankIndex;
    public List<DataBattleRecord> dataBattleRecord_List = [];
    public long[]? foughtUidArray;
    public long[]? fightableUidArray;
    public long[]? poolUidArray;
    public bool middle_AlreadyFoughtAll;
    public bool middle_NoMatched;

    public event Action<DataBattleRecord>? OnRecordAdded;
    public event Action? OnBattleStarted;
    public event Action? OnBattleAbnormalEnded;
    public event Action? OnBattleEnded;

    public int TotalBattleCount => totalWinCount + totalLoseCount;
    public AssetEnergy TicketAsset => playerData.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_RankingPVPTicket)!;
    public SubTableItem_RankingPVPLeague? SubTableItem_RankingPVPLeague =>
        playerData.table.Get_SubTable<SubTable_RankingPVPLeague>().Get_Item(currDailySeason.leagueId);
    /// <summary>
    /// Gives 0 without a league, and also when the league id has no row.
    /// </summary>
    public int DailySeasonMaxChallengeCount =>
        string.IsNullOrEmpty(currDailySeason.leagueId) ? 0 : SubTableItem_RankingPVPLeague?.maxChallengeCount ?? 0;
    /// <summary>
    /// Gives 0 without a season. With a limit of 5 and 3 challenges made, 2 remain. Nothing here
    /// stops the result from going below 0 if a newer table lowers the limit, so test for at least
    /// 1, not for a value other than 0.
    /// </summary>
    public int DailySeasonRemainChallengeCount =>
        string.IsNullOrEmpty(currDailySeason.seasonId) ? 0 : DailySeasonMaxChallengeCount - currDailySeason.ChallengeCount;
    public int DailySeasonResetKorTime => playerData.table.Get_ConfigInt(ConfigId.RankingPVPResetKoreanTime);

    public override void SetInitialData() { }

    public override void Contract_Data() { }

    /// <summary>
    /// The ticket asset has to be in place by now. Each call adds one more subscription, so call it
    /// once per instance.
    /// </summary>
    public override void Contract_Event()
    {
        base.Contract_Event();
        TicketAsset.OnApplied_CountChanged += OnTicketCountChanged;
    }

    /// <summary>
    /// Returns null when the cost row or the asset that counts the remaining purchases is missing.
    /// </summary>
    public AssetCountable? Get_TicketChargeCostAsset() =>
        playerData.Get_TicketChargeCostAsset("ChargeCost_RankingPVPTicket", AssetId.Asset_RankingPVPRemainChargeCount);

    public DataBattleRecord? Get_DataBattleRecord(int p_Index) =>
        p_Index >= 0 && p_Index < dataBattleRecord_List.Count ? dataBattleRecord_List[p_Index] : null;

    /// <summary>
    /// Reaches back only as far as the stored records, at most 60. An opponent fought twice is
    /// listed twice.
    /// </summary>
    public List<long> Get_BattledOpponentUid_List(string p_SeasonId) =>
        [.. dataBattleRecord_List.Where(record => record.dailySeasonId == p_SeasonId).Select(record => record.evilPlayer.uid)];

    public bool IsEnoughTeamPresetCount() => playerData.HasTeamPresetCount(
        playerData.Get_SubPlayerData<SubPlayerData_Character>().Get_UncommonEnterMaxCount(ModeId.RankingPVP),
        TeamPresetId.RankingPVP_0, TeamPresetId.RankingPVP_1);

    public NetDataPVPDeck? CheckAndCreate_NetDataPVPDeck() => IsEnoughTeamPresetCount() ? Create_NetDataPVPDeck() : null;

    public NetDataPVPDeck Create_NetDataPVPDeck() => playerData.Create_NetDataPVPDeck(TeamPresetId.RankingPVP_0, TeamPresetId.RankingPVP_1);

    public void Apply_Add_Record(DataBattleRecord p_Record)
    {
        dataBattleRecord_List.Add(p_Record);
        // Records stay in order of arrival, so index 0 is the oldest one.
        if (dataBattleRecord_List.Count > MaxRecordCount) dataBattleRecord_List.RemoveAt(0);
        OnRecordAdded?.Invoke(p_Record);
    }

    /// <summary>
    /// The stage key needs both a remaining challenge and a ticket: 2 challenges with 0 tickets
    /// turn it off. Only ticket changes bring the code here by themselves. Whoever changes
    /// currDailySeason or isNewDailySeason has to call it.
    /// </summary>
    public void Apply_Refresh_Noti()
    {
        playerData.SubPlayerData_Noti.Apply_SetKey(
            NotiInfoId.MainMenu_RankingPVPStage, "Enable",
            DailySeasonRemainChallengeCount >= 1 && TicketAsset.Count >= 1);
        playerData.SubPlayerData_Noti.Apply_SetKey(NotiInfoId.MainMenu_RankingPVPReward, "Enable", isNewDailySeason);
    }

    public void OnTicketCountChanged() => Apply_Refresh_Noti();

    /// <summary>
    /// Only the declaring class can raise an event, so other classes go through these methods.
    /// </summary>
    public void Invoke_OnBattleStarted() => OnBattleStarted?.Invoke();

    public void Invoke_OnBattleEnded() => OnBattleEnded?.Invoke();

    public void Invoke_OnBattleAbnormalEnded() => OnBattleAbnormalEnded?.Invoke();
}
