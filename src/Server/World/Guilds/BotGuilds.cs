/*
 * Computes the bots' guilds from their index instead of storing them: guild i has uid FirstUid + i
 * and draws its members from the population's places i * 10 onward. The same uid leads to the same
 * dice, so name, emblem and door stay the same between calls. A guild in former_List is stored,
 * and it takes the place of the computed one with the same uid.
 */
namespace ROzuredura.Server;

/// <summary>The guilds that were there before the player.</summary>
internal static class BotGuilds
{
    private const long FirstUid = 7_000_000;
    /// <summary>
    /// Each guild reserves ten places, however few members it has. If guild 2 has four, they are at
    /// places 20 to 23, and 24 to 29 stay without a guild.
    /// </summary>
    private const int MostMembers = 10, LeastMembers = 4;

    /// <summary>The first bot who belongs to no guild.</summary>
    public static int Get_FirstFreePlace(Session p_Session) => p_Session.Population.Names.Guilds.Length * MostMembers;

    public static List<DataGuild> Get_All(Session p_Session)
    {
        List<DataGuild> former = p_Session.PlayerWorld.guild.former_List;
        return
        [
            .. Enumerable.Range(0, p_Session.Population.Names.Guilds.Length).Select(index => Create(p_Session, index))
                .ExceptBy(former.Select(static guild => guild.uid), static guild => guild.uid),
            .. former.Select(static guild => guild.Duplicate()),
        ];
    }

    /// <summary>Its first member is its owner.</summary>
    public static DataGuild? Find(Session p_Session, long p_Uid) =>
        p_Session.PlayerWorld.guild.former_List.Find(guild => guild.uid == p_Uid)?.Duplicate()
        ?? (p_Uid >= FirstUid && p_Uid < FirstUid + p_Session.Population.Names.Guilds.Length ? Create(p_Session, (int)(p_Uid - FirstUid)) : null);

    /// <summary>The guild that somebody belongs to, if any.</summary>
    public static DataGuild? Find_Home(Session p_Session, Bot p_Bot)
    {
        GuildRecord record = p_Session.PlayerWorld.guild;
        // The player's guild is asked first, as it may have taken in a bot from anywhere. Own and
        // former guilds are returned as the stored objects, not as copies like those from Find.
        if (record.guild is { } own && own.memberList.Contains(p_Bot.Uid)) return own;
        // Place 57 leads to guild 5. The computed guild is skipped if the player is in it, or it
        // would still claim a bot who is no longer on the real member list.
        long uid = FirstUid + Population.Get_Place(p_Bot.Uid) / MostMembers;
        return record.former_List.Find(guild => guild.memberList.Contains(p_Bot.Uid))
            ?? (uid != record.guild?.uid && Find(p_Session, uid) is { } guild && guild.memberList.Contains(p_Bot.Uid) ? guild : null);
    }

    private static DataGuild Create(Session p_Session, int p_Index)
    {
        Population population = p_Session.Population;
        long uid = FirstUid + p_Index;
        // Pick gives 0 to 6 here, so there are 4 to 10 members.
        int count = LeastMembers + Dice.Pick(MostMembers - LeastMembers + 1, uid, 1);
        var guild = new DataGuild();
        guild.Init();
        guild.uid = uid;
        guild.name = population.Names.Guilds[p_Index];
        guild.emblem = Create_Emblem(p_Session.PlayerData.table, uid);
        guild.joinType = Dice.Roll(uid, 2) switch { < 0.55 => GuildJoinType.Open, < 0.85 => GuildJoinType.Wait, _ => GuildJoinType.Lock };
        guild.introduction = population.Names.Introductions[Dice.Pick(population.Names.Introductions.Length, uid, 3)];
        guild.notice = guild.introduction;
        double weeks = (p_Session.World.UtcNow - p_Session.PlayerData.createdDateTime).TotalDays / 7;
        // Grows by up to half a level a week since the player began. After 10 weeks, a pick of 5
        // and a roll of 0.6 make 1 + 5 + 3 = 9, if MostLevel allows it.
        guild.level = Math.Min(GuildSeasons.MostLevel, 1 + Dice.Pick(8, uid, 4) + (int)(weeks * 0.5 * Dice.Roll(uid, 9)));
        guild.memberMaxCount = MostMembers;
        // Asks who has each place now, so a bot who left is replaced without further work. The
        // order matters: the first is taken for the owner.
        guild.memberList = [.. Enumerable.Range(p_Index * MostMembers, count).Select(place => population.Get(place, p_Session.World.UtcNow).Uid)];
        guild.memberCount = count;
        return guild;
    }

    /// <summary>A sign in light thread, now and then on a round of another colour.</summary>
    private static DataGuildEmblem Create_Emblem(Table p_Table, long p_Uid)
    {
        List<SubTableItem_GuildSymbol> outlines = p_Table.Get_SubTable<SubTable_GuildSymbol>().Get_Items(GuildSymbolType.Outline),
            signs = p_Table.Get_SubTable<SubTable_GuildSymbol>().Get_Items(GuildSymbolType.Symbol1);
        var emblem = new DataGuildEmblem();
        emblem.Init();
        emblem.outline.id = outlines[Dice.Pick(outlines.Count, p_Uid, 8)].id;
        emblem.background.color = Shade(5);
        DataGuildSymbol sign = emblem.symbol1;
        // In two of five guilds the coloured round takes symbol1, and the sign moves up to symbol2
        // to lie on it.
        if (Dice.Roll(p_Uid, 10) < 0.4)
        {
            (emblem.symbol1.id, emblem.symbol1.color) = (signs[1].id, Shade(11));
            emblem.symbol1.scale = new() { xInt = 115, yInt = 115 };
            sign = emblem.symbol2;
        }
        // The first two and the last are no signs.
        sign.id = signs[2 + Dice.Pick(signs.Count - 3, p_Uid, 12)].id;
        sign.color = new() { r = 255, g = 244, b = (byte)(170 + Dice.Pick(80, p_Uid, 13)) };
        return emblem;

        DataGuildSymbol.Color Shade(int p_Question) => new() { r = Part(p_Question, 0), g = Part(p_Question, 1), b = Part(p_Question, 2) };

        // Parts run from 50 to 199, darker than the sign's red and green, so that it stands out.
        byte Part(int p_Question, int p_Part) => (byte)(50 + Dice.Pick(150, p_Uid, p_Question, p_Part));
    }
}
