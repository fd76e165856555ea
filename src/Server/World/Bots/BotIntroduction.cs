namespace ROzuredura.Server;

/// <summary>Who a bot is to others: in rankings and leagues, on the boss board, in a fight.</summary>
internal static class BotIntroduction
{
    /// <summary>Somebody and his best dragons. Without a bot it is the player himself, with one of his teams.</summary>
    public static (NetDataUserBasic User, NetDataTeamPreset Team) Create(Session p_Session, Bot? p_Bot, string p_OwnTeamId, int p_DragonCount = 6)
    {
        PlayerData player = p_Session.PlayerData;
        return p_Bot == null
            ? (player.CreateNetDataUserBasic(), player.CreateNetDataTeamPreset(p_OwnTeamId))
            : (Create(p_Session, p_Bot), BotTeam.Create(player.table, p_Bot, p_Session.World.UtcNow, p_DragonCount));
    }

    public static NetDataUserBasic Create(Session p_Session, Bot p_Bot)
    {
        Table table = p_Session.PlayerData.table;
        var clothes = table.Get_SubTable<SubTable_GoddessCloth>().tableItem_Dic;
        var user = new NetDataUserBasic
        {
            uid = p_Bot.Uid,
            createdDateTime = p_Bot.Created,
            level = p_Bot.Get_Level(table, p_Session.World.UtcNow),
            nickname = p_Bot.Nickname,
            goddessClothId = clothes.GetAt(Dice.Pick(clothes.Count, p_Bot.Uid, 3)).Key,
        };
        if (BotGuilds.Find_Home(p_Session, p_Bot) is not { } guild) return user;
        (user.guildUid, user.guildName, user.guildEmblem) = (guild.uid, guild.name, guild.emblem);
        user.guildContributionLevel = 1 + user.level / 10;
        return user;
    }
}
