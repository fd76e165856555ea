using static ROzuredura.GetFriendlyPVPDeckRequest;
using static ROzuredura.GetFriendlyPVPDeckResponse;

namespace ROzuredura.Server;

/// <summary>Finds a sparring partner: somebody by name, or anybody of about the player's strength.</summary>
internal sealed class Page_GetFriendlyPVPDeck : Page<GetFriendlyPVPDeckRequest, GetFriendlyPVPDeckResponse>
{
    private const int PassersBy = 20;

    public override PageKind Kind => PageKind.Query;

    protected override GetFriendlyPVPDeckResponse Answer(Session p_Session, GetFriendlyPVPDeckRequest p_Request)
    {
        DateTime now = p_Session.World.UtcNow;
        switch (p_Request.getFriendlyPVPDeckConditionType)
        {
            case GetFriendlyPVPDeckConditionType.ByNickname:
                return p_Session.Population.Find(p_Request.friendNickname, now) is { } named
                    ? Meet(p_Session, named, named.Get_Power(now))
                    : Fail(GetFriendlyPVPDeckResponseType.Fail_NoMatchedNickname);
            case GetFriendlyPVPDeckConditionType.ByUID:
                return p_Session.Population.Find(p_Request.friendUid) is { } known
                    ? Meet(p_Session, known, known.Get_Power(now))
                    : Fail(GetFriendlyPVPDeckResponseType.Fail_NoMatchedUid);
            default:
                if (p_Session.PlayerData.Get_SubPlayerData<SubPlayerData_FriendlyPVP>().CheckAndCreate_NetDataPVPDeck() is not { } own)
                    return Fail(GetFriendlyPVPDeckResponseType.Fail_MyPVPDeckDoesNotExist);
                Bot stranger = Find_Equal(p_Session, now);
                return Meet(p_Session, stranger, (long)(own.battlePowerAmount * (0.8 + 0.3 * stranger.Skill)));
        }
    }

    /// <summary>Of those who pass by, the one who is most like the player: also his dragons should look it.</summary>
    private static Bot Find_Equal(Session p_Session, DateTime p_UtcNow)
    {
        PlayerData player = p_Session.PlayerData;
        return Enumerable.Range(0, PassersBy).Select(i => p_Session.Population.Get(Dice.Pick(Population.Count, p_UtcNow.Ticks, i), p_UtcNow))
            .MinBy(bot => Math.Abs(bot.Get_Level(player.table, p_UtcNow) - player.level))!;
    }

    private static GetFriendlyPVPDeckResponse Meet(Session p_Session, Bot p_Bot, long p_Power) => new()
    {
        netDataPVPDeckXml = Packed.Create(BotTeam.Create_Deck(p_Session, p_Bot, ModeId.FriendlyPVP, p_Power)),
    };

    private static GetFriendlyPVPDeckResponse Fail(GetFriendlyPVPDeckResponseType p_Type) => new() { getFriendlyPVPDeckResponseType = p_Type };
}
