using static ROzuredura.GetFriendlyPVPDeckRequest;
using static ROzuredura.GetFriendlyPVPDeckResponse;

namespace ROzuredura.Server;

/// <summary>Finds a sparring partner: somebody by name, or anybody of about the player's strength.</summary>
internal sealed class Page_GetFriendlyPVPDeck : Page<GetFriendlyPVPDeckRequest, GetFriendlyPVPDeckResponse>
{
    private const int PassersBy = 20;

    /// <summary>Of the player's strength. Whoever asks for his like wants to read that he has met him.</summary>
    private const double LeastShare = 0.82, MostShare = 1.1;

    public override PageKind Kind => PageKind.Query;

    protected override GetFriendlyPVPDeckResponse Answer(Session p_Session, GetFriendlyPVPDeckRequest p_Request)
    {
        DateTime now = p_Session.World.UtcNow;
        var duels = p_Session.PlayerData.Get_SubPlayerData<SubPlayerData_FriendlyPVP>();
        NetDataPVPDeck? own = duels.CheckAndCreate_NetDataPVPDeck();
        switch (p_Request.getFriendlyPVPDeckConditionType)
        {
            case GetFriendlyPVPDeckConditionType.ByNickname:
                return p_Session.Population.Find(p_Request.friendNickname, now) is { } named
                    ? Meet(p_Session, named, Get_Power(p_Session, named, now), own)
                    : Fail(GetFriendlyPVPDeckResponseType.Fail_NoMatchedNickname);
            case GetFriendlyPVPDeckConditionType.ByUID:
                return p_Session.Population.Find(p_Request.friendUid) is { } known
                    ? Meet(p_Session, known, Get_Power(p_Session, known, now), own)
                    : Fail(GetFriendlyPVPDeckResponseType.Fail_NoMatchedUid);
            default:
                if (own == null) return Fail(GetFriendlyPVPDeckResponseType.Fail_MyPVPDeckDoesNotExist);
                Bot stranger = Find_Equal(p_Session, now);
                double power = BotTeam.Get_Power(p_Session.PlayerData.table, own.Get_NetDataCharacterList());
                double even = EvenMatch.Get_Share(duels.dataBattleRecord_List, Get_FieldShare(p_Session, stranger, power, own));
                return Meet(p_Session, stranger, power * Math.Clamp(even * (0.95 + 0.1 * stranger.Skill), LeastShare, MostShare), own);
        }
    }

    /// <summary>Whoever wants his revenge wants the same fight again.</summary>
    private static double Get_Power(Session p_Session, Bot p_Bot, DateTime p_UtcNow) =>
        p_Session.PlayerData.Get_SubPlayerData<SubPlayerData_RankingPVP>().dataBattleRecord_List
            .Where(record => record.evilPlayer.uid == p_Bot.Uid).Select(static record => record.evilPlayer.battlePower)
            .DefaultIfEmpty(p_Bot.Get_Power(p_UtcNow)).Last();

    /// <summary>A record tells the strength on the field. Whoever meets a patient team has less of it there than he was sent with.</summary>
    private static double Get_FieldShare(Session p_Session, Bot p_Bot, double p_OwnPower, NetDataPVPDeck p_Own)
    {
        double power = p_OwnPower * EvenMatch.Get_Share([]);
        NetDataPVPDeck usual = BotTeam.Create_Deck(p_Session, p_Bot, ModeId.FriendlyPVP, power, p_Own);
        return BotTeam.Get_Power(p_Session.PlayerData.table, usual.Get_NetDataCharacterList()) / power;
    }

    /// <summary>Of those who pass by, the one who is most like the player: also his dragons should look it.</summary>
    private static Bot Find_Equal(Session p_Session, DateTime p_UtcNow)
    {
        PlayerData player = p_Session.PlayerData;
        return Enumerable.Range(0, PassersBy).Select(i => p_Session.Population.Get(Dice.Pick(Population.Count, p_UtcNow.Ticks, i), p_UtcNow))
            .MinBy(bot => Math.Abs(bot.Get_Level(player.table, p_UtcNow) - player.level))!;
    }

    private static GetFriendlyPVPDeckResponse Meet(Session p_Session, Bot p_Bot, double p_Power, NetDataPVPDeck? p_Own) => new()
    {
        netDataPVPDeckXml = Packed.Create(BotTeam.Create_Deck(p_Session, p_Bot, ModeId.FriendlyPVP, p_Power, p_Own)),
    };

    private static GetFriendlyPVPDeckResponse Fail(GetFriendlyPVPDeckResponseType p_Type) => new() { getFriendlyPVPDeckResponseType = p_Type };
}
