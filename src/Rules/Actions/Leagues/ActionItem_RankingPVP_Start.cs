/*
 * Checks whether a ranked battle may begin and stores it in the league, where the two end actions
 * find it. Run goes through the checks in a fixed order, and the first that fails decides the
 * result; nothing in the league is written before all have passed. After that the decks, ranks and
 * uid lists are stored together and listeners are told.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Starts a ranked battle against a deck that the server chose. The ticket is spent at its end.</summary>
public sealed class ActionItem_RankingPVP_Start : ClientActionItem
{
    public NetDataPVPDeck? goodNetDataPVPDeck;
    public NetDataPVPDeck? evilNetDataPVPDeck;
    public int goodRankIndex;
    public int evilRankIndex;
    public long[] foughtUidArray = [];
    public long[] fightableUidArray = [];
    public long[] poolUidArray = [];
    public bool middle_AlreadyFoughtAll;
    public bool middle_NoMatched;
    [XmlIgnore] public FailType failType;

    public enum FailType
    {
        CalcTime, NotEnoughTicket, NotEnoughChallengeableCount, NotMatchedVersion, TeamPresetDuplication,
        NotEnoughTeamPresetCount,
    }

    public static ActionItem_RankingPVP_Start Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, NetDataPVPDeck p_GoodNetDataPVPDeck,
        NetDataPVPDeck p_EvilNetDataPVPDeck, int p_GoodRankIndex, int p_EvilRankIndex,
        long[] p_FoughtUidArray, long[] p_FightableUidArray, long[] p_PoolUidArray, bool p_Middle_AlreadyFoughtAll, bool p_Middle_NoMatched) =>
        Start(
            new ActionItem_RankingPVP_Start
            {
                goodNetDataPVPDeck = p_GoodNetDataPVPDeck,
                evilNetDataPVPDeck = p_EvilNetDataPVPDeck,
                goodRankIndex = p_GoodRankIndex,
                evilRankIndex = p_EvilRankIndex,
                foughtUidArray = p_FoughtUidArray,
                fightableUidArray = p_FightableUidArray,
                poolUidArray = p_PoolUidArray,
                middle_AlreadyFoughtAll = p_Middle_AlreadyFoughtAll,
                middle_NoMatched = p_Middle_NoMatched,
            },
            p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var league = Get<SubPlayerData_RankingPVP>();
        if (goodNetDataPVPDeck == null || evilNetDataPVPDeck == null) return Error();
        if (league.IsCalcTime(actionDateTime)) return Fail(out failType, FailType.CalcTime);
        // The ticket is only looked at here; either end action consumes it, so a running battle
        // still counts as holding one.
        if (league.TicketAsset.Count <= 0) return Fail(out failType, FailType.NotEnoughTicket);
        if (league.DailySeasonRemainChallengeCount <= 0) return Fail(out failType, FailType.NotEnoughChallengeableCount);
        SubTable_Character rows = Table.Get_SubTable<SubTable_Character>();
        // Each opposing character must have a row in the local table, otherwise the battle could
        // not be set up from it.
        if (!evilNetDataPVPDeck.Get_NetDataCharacterList().TrueForAll(dragon => rows.ContainsKey(dragon.characterId)))
            return Fail(out failType, FailType.NotMatchedVersion);
        int teamSize = Characters.Get_UncommonEnterMaxCount(ModeId.RankingPVP);
        // Teams that are too small are refused: with a team size of 5, teams of 5 and 4 members
        // fail.
        if (goodNetDataPVPDeck.netDataTeamPreset_List.Exists(team => team.netDataCharacter_List.Count < teamSize))
            return Fail(out failType, FailType.NotEnoughTeamPresetCount);
        // The order of the ids matters, because the test for a battle that goes on compares them
        // as a sequence.
        List<string> ids = Get_Ids(goodNetDataPVPDeck);
        // Who began the battle may end it, also when he has grown into the next stage since.
        bool goesOn = league is { isBattle: true, goodNetDataPVPDeck: { } begun } && Get_Ids(begun).SequenceEqual(ids);
        List<DataCharacter?> members = ids.ConvertAll(Characters.Get_DataCharacter);
        // Each id must lead to a character of the player. A count of 0 is let through only when
        // the battle goes on: if A, B, C began it, A, B, C may return with a count of 0, but B, A,
        // C may not.
        if (!members.TrueForAll(member => member != null && (goesOn || member.count > 0))) return Error();
        // The members hold no null here, since the line above has returned for any.
        if (playerData.HasSameEvolSet(members!)) return Fail(out failType, FailType.TeamPresetDuplication);

        league.Apply_Refresh_Noti();
        league.isBattle = true;
        // Rises on each successful start, also when the same battle goes on.
        league.battleCount++;
        (league.goodNetDataPVPDeck, league.evilNetDataPVPDeck) = (goodNetDataPVPDeck, evilNetDataPVPDeck);
        (league.goodRankIndex, league.evilRankIndex) = (goodRankIndex, evilRankIndex);
        (league.foughtUidArray, league.fightableUidArray, league.poolUidArray) = (foughtUidArray, fightableUidArray, poolUidArray);
        (league.middle_AlreadyFoughtAll, league.middle_NoMatched) = (middle_AlreadyFoughtAll, middle_NoMatched);
        // Comes after all fields are stored, so listeners read the new battle and not the one
        // before.
        league.Invoke_OnBattleStarted();
        return Success();
    }

    private static List<string> Get_Ids(NetDataPVPDeck p_Deck) => p_Deck.Get_NetDataCharacterList().ConvertAll(static dragon => dragon.characterId);
}
