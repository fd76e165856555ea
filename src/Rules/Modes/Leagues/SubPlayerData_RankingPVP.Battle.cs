/*
 * Settles the running battle: it works out the points, completes the record from the battle's
 * state, empties that state, and then books the result in the daily season and the totals.
 * IsSettleable has to hold before Apply_Settle, which reads the league row and the opponent's deck
 * without a null check.
 */
namespace ROzuredura;

/// <summary>The battle that is running.</summary>
public sealed partial class SubPlayerData_RankingPVP
{
    /// <summary>What a battle must have before it can be settled: the decks, a league and a ticket.</summary>
    public bool IsSettleable =>
        goodNetDataPVPDeck != null && evilNetDataPVPDeck != null && SubTableItem_RankingPVPLeague != null && TicketAsset is { Count: > 0 };

    /// <summary>Ends the battle and books its points. The answer is the record as it is stored.</summary>
    public DataBattleRecord Apply_Settle(DataBattleRecord p_Record)
    {
        int addedWinPoint = CalcWinPoint(
            playerData.table, p_Record.isWin, SubTableItem_RankingPVPLeague!.leagueType,
            evilNetDataPVPDeck!.battlePowerAmount);
        // Has to come before the resets below, or the record would get a battleCount of 0 and
        // empty uid arrays.
        DataBattleRecord record = Complete(p_Record, addedWinPoint);
        isBattle = false;
        goodNetDataPVPDeck = evilNetDataPVPDeck = null;
        battleCount = 0;
        // The fields get new arrays instead of having the old ones emptied, so the record keeps
        // its uids.
        foughtUidArray = fightableUidArray = poolUidArray = [];
        middle_AlreadyFoughtAll = middle_NoMatched = false;

        currDailySeason.winPoint += addedWinPoint;
        if (record.isWin)
        {
            currDailySeason.winCount++;
            totalWinCount++;
        }
        else
        {
            currDailySeason.loseCount++;
            totalLoseCount++;
        }
        // Comes last, so that listeners of OnRecordAdded already see the new points and counts.
        Apply_Add_Record(record);
        return record;
    }

    private DataBattleRecord Complete(DataBattleRecord p_Record, int p_AddedWinPoint)
    {
        p_Record.battleCount = battleCount;
        p_Record.dailySeasonId = currDailySeason.seasonId;
        p_Record.leagueId = currDailySeason.leagueId;
        p_Record.groupIndex = currDailySeason.groupIndex;
        p_Record.addedWinPoint = p_AddedWinPoint;
        p_Record.goodPlayer.rankIndex = goodRankIndex;
        p_Record.evilPlayer.rankIndex = evilRankIndex;
        p_Record.foughtUidArray = foughtUidArray ?? [];
        p_Record.fightableUidArray = fightableUidArray ?? [];
        p_Record.poolUidArray = poolUidArray ?? [];
        p_Record.middle_AlreadyFoughtAll = middle_AlreadyFoughtAll;
        p_Record.middle_NoMatched = middle_NoMatched;
        return p_Record;
    }
}
