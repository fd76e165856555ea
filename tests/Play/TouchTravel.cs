/*
 * Opens windows directly through the window manager and equips a player for them. Go switches to a
 * random place and is open only while IsPossible holds, which asks for a guild. Prepare provides
 * for that: it saves the teams, then asks the server for its guilds and joins one.
 */
using ROzuredura.Tests.Framework.Connection;

namespace ROzuredura.Tests.Play;

/// <summary>Where a hand alone seldom gets, and seldom with a team. The ways are open to members of a guild.</summary>
internal sealed class TouchTravel(OnlineGame p_Online, Random p_Random)
{
    private static readonly WindowId[] _farPlaces =
    [
        WindowId.Journey, WindowId.FriendlyPVP, WindowId.RankingPVP, WindowId.GuildBoss, WindowId.GuildMain, WindowId.GuildRank, WindowId.Extraction,
    ];

    public static bool IsPossible =>
        TouchWish.IsPossible && JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Guild>().IsJoinGuild;

    public string Go()
    {
        WindowId place = _farPlaces[p_Random.Next(_farPlaces.Length)];
        CompGUIWindowManager.Instance!.Change_Window(place, true);
        return $"travels to {place}";
    }

    /// <summary>Joins a guild and makes a team for every mode, those of one mode from different dragons.</summary>
    public void Prepare()
    {
        PlayerData player = p_Online.Game.PlayerData;
        var dragons = player.Get_SubPlayerData<SubPlayerData_Character>();
        // Takes one owned dragon from each evolution set and leaves out sets with a master, so no
        // team gets two of the same set.
        DataCharacter[] free =
        [
            .. dragons.Get_DataCharacter_List(CharacterType.Uncommon).Where(static dragon => dragon.count > 0 && !dragon.DataEvolSet.HasMaster)
                .DistinctBy(static dragon => dragon.DataEvolSet),
        ];
        // The campaign is left out, so its team stays as it is.
        foreach (IGrouping<ModeId, string> mode in TeamPresetId.All.Where(static id => id != TeamPresetId.Campaign).GroupBy(TeamPresetId.ToModeId))
        {
            // With 20 free dragons, 3 teams and a maximum of 5 this is min(5, 6) = 5, and the
            // teams take 0-4, 5-9 and 10-14. With 7 free it is 2, and one is left over. Each mode
            // starts from the first dragon again.
            int size = Math.Min(dragons.Get_UncommonEnterMaxCount(mode.Key), free.Length / mode.Count());
            foreach ((int index, string id) in mode.Index())
            {
                List<string> team = [.. free.Skip(index * size).Take(size).Select(static dragon => dragon.characterId)];
                ActionItem_Character_SaveTeam.Run(player, JTimer.Get_UTCNow(), id, team);
            }
        }
        GuildJoinResponse list = Join(new() { actionType = GuildJoinRequest.ActionType.SelectNetDataGuildList });
        // A record is compressed XML. First throws when no guild has fewer than ten members, which
        // ends the play as a fault.
        NetDataGuild guild = list.openNetDataGuildBinaryList.Select(static record => XmlUtil.Deserialize<NetDataGuild>(EncodeUtil.Decompress(record), out _)!)
            .First(static guild => guild.memberCount < 10);
        Join(new() { actionType = GuildJoinRequest.ActionType.GuildJoin, dataGuild = guild.ConvertToDataGuild() });
    }

    private GuildJoinResponse Join(GuildJoinRequest p_Request) =>
        p_Online.Ask<GuildJoinResponse>(done => new JWWW.RequestExecutor_GuildJoin(p_Request, done));
}
