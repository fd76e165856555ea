/*
 * Lists champions of the league, the first page from the general list and the second from the
 * rookies' list. HallOfFame.Get pairs each champion with a deck, and both response lists are built
 * from that one result in the same order, so the info at an index belongs to the deck at the same
 * index.
 */
namespace ROzuredura.Server;

internal sealed class Page_GetHallOfFame : Page<GetHallOfFameRequest, GetHallOfFameResponse>
{
    public override PageKind Kind => PageKind.Query;

    protected override GetHallOfFameResponse Answer(Session p_Session, GetHallOfFameRequest p_Request)
    {
        var hall = HallOfFame.Get(p_Session, p_Session.PlayerWorld.league.champion_List);
        // Level and nickname come from the deck's userBasic, not from the champion, so a deck
        // without one cannot be listed.
        return new()
        {
            hallOfFameInfoList = hall.ConvertAll(static entry => new HallOfFameInfo
            {
                uid = entry.Champion.uid, level = entry.Deck.userBasic!.level, nickname = entry.Deck.userBasic.nickname,
                seasonId = entry.Champion.seasonId, count = entry.Champion.count,
            }),
            netDataPVPDeckList = Packed.Create_List(hall.Select(static entry => entry.Deck)),
        };
    }
}

/// <summary>
/// Adds the creation time, which is taken from the bot with the champion's uid. Where no bot is
/// found, the player's own creation time is used.
/// </summary>
internal sealed class Page_GetHallOfFameRookie : Page<GetHallOfFameRookieRequest, GetHallOfFameRookieResponse>
{
    public override PageKind Kind => PageKind.Query;

    protected override GetHallOfFameRookieResponse Answer(Session p_Session, GetHallOfFameRookieRequest p_Request)
    {
        var hall = HallOfFame.Get(p_Session, p_Session.PlayerWorld.league.rookieChampion_List);
        return new()
        {
            hallOfFameInfoList = hall.ConvertAll(entry => new HallOfFameRookieInfo
            {
                uid = entry.Champion.uid, level = entry.Deck.userBasic!.level, nickname = entry.Deck.userBasic.nickname,
                seasonId = entry.Champion.seasonId, count = entry.Champion.count,
                createdTime = p_Session.Population.Find(entry.Champion.uid)?.Created ?? p_Session.PlayerData.createdDateTime,
            }),
            netDataPVPDeckList = Packed.Create_List(hall.Select(static entry => entry.Deck)),
        };
    }
}
