/*
 * Settles a ranked battle from the record that the caller hands over. Run first makes sure that
 * the league can be settled and that the reward for a win or a defeat exists, then settles, spends
 * the ticket that Start only checked, and pays the reward straight to the player. The win points
 * are read on both sides of the settling, so that the change can be shown.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Settles a ranked battle that was fought to its end.</summary>
public sealed class ActionItem_RankingPVP_End : ClientActionItem
{
    public DataBattleRecord dataBattleRecord;
    [XmlIgnore] public int addedWinPoint;
    [XmlIgnore] public int prevDailySeasonWinPoint;
    [XmlIgnore] public int currDailySeasonWinPoint;
    [XmlIgnore] public DataBattleRecord addedDataBattleRecord;
    [XmlIgnore] public List<Asset> addedRewardAssets = [];

    public static ActionItem_RankingPVP_End Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, DataBattleRecord p_DataBattleRecord) =>
        Start(new ActionItem_RankingPVP_End { dataBattleRecord = p_DataBattleRecord }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var league = Get<SubPlayerData_RankingPVP>();
        if (!league.IsSettleable) return Error();
        SubTableItem_RankingPVPLeague row = league.SubTableItem_RankingPVPLeague!;
        // Resolved before anything changes, so an unknown reward leaves the battle unsettled.
        if (Value(dataBattleRecord.isWin ? row.winRewardAssetId : row.defeatRewardAssetId, 1) is not { } reward) return Error();

        // Must be read before Apply_Settle, which works on the same season.
        prevDailySeasonWinPoint = league.currDailySeason.winPoint;
        addedDataBattleRecord = league.Apply_Settle(dataBattleRecord);
        addedWinPoint = addedDataBattleRecord.addedWinPoint;
        currDailySeasonWinPoint = league.currDailySeason.winPoint;
        Assets.Apply_Consume_Asset(league.TicketAsset.assetId, 1, out _);
        addedRewardAssets = Apply_Add(reward);
        // Raised after the reward is added, so listeners find the final state.
        league.Invoke_OnBattleEnded();
        actionLog = new Log { dataBattleRecord = dataBattleRecord };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public DataBattleRecord dataBattleRecord;
    }
}
