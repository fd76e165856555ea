/*
 * Closes a ranked battle that Start opened and End never settled. Run checks that the league can
 * be settled, that a battle is running and that a defeat reward can be drawn, and only then
 * changes the league. It settles a lost battle with score 0, spends one ticket and mails the
 * rewards. Listeners are told last, when league, tickets and inbox are up to date.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Settles a ranked battle that was never finished: it is lost, and its reward comes by mail.</summary>
public sealed class ActionItem_RankingPVP_AbnormalEnd : ClientActionItem
{
    private const int InboxDays = 3;

    [XmlIgnore] public int addedWinPoint;
    [XmlIgnore] public int dailySeasonWinPoint;
    [XmlIgnore] public DataBattleRecord addedDataBattleRecord;

    public static ActionItem_RankingPVP_AbnormalEnd Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_RankingPVP_AbnormalEnd(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var league = Get<SubPlayerData_RankingPVP>();
        if (!league.IsSettleable) return Error();
        if (!league.isBattle) return Fail();
        // Picked before settling, so a missing or empty pick ends in an error while the battle
        // still stands.
        if (Assets.Apply_Pick_If(league.SubTableItem_RankingPVPLeague!.defeatRewardAssetId, true, static picked => picked.Count > 0) is not { } rewards)
            return Error();

        // The record is built from the two decks that Start stored in the league.
        addedDataBattleRecord = league.Apply_Settle(
            DataBattleRecord.Create(false, 0, actionDateTime, league.goodNetDataPVPDeck!, league.evilNetDataPVPDeck!));
        addedWinPoint = addedDataBattleRecord.addedWinPoint;
        // Read after Apply_Settle, so it holds the total that this defeat left.
        dailySeasonWinPoint = league.currDailySeason.winPoint;
        Assets.Apply_Consume_Asset(league.TicketAsset.assetId, 1, out _);
        foreach (Asset reward in rewards) Get<SubPlayerData_Inbox>().Apply_Add_Inbox(Str_UI_RankingPvp_MsgTextErrorDefeat, [], reward, InboxDays);
        league.Invoke_OnBattleAbnormalEnded();
        actionLog = new Log { dataBattleRecord = addedDataBattleRecord };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public DataBattleRecord dataBattleRecord;
    }
}
