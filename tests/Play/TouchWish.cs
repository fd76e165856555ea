using ROzuredura.Tests.Framework.Connection;

namespace ROzuredura.Tests.Play;

/// <summary>What the campaign does only when its stage allows it. A hand alone would seldom find the way to it.</summary>
internal sealed class TouchWish(OnlineGame p_Online, Random p_Random)
{
    /// <summary>Where a hand alone seldom gets, and seldom with a team. They are open to members of a guild.</summary>
    private static readonly WindowId[] _farPlaces =
    [
        WindowId.Journey, WindowId.FriendlyPVP, WindowId.RankingPVP, WindowId.WorldBoss,
        WindowId.GuildBoss, WindowId.GuildMain, WindowId.GuildRank, WindowId.Extraction,
    ];

    public static bool IsPossible => CompBattleController.Instance is CompBattleController_Campaign && !JPop.IsPopWindowShow;

    public string Make()
    {
        var campaign = (CompBattleController_Campaign)CompBattleController.Instance!;
        CompBattleUIMenu menu = campaign.Node.Get<CompBattleUIMenu>()!;
        switch (p_Random.Next(6))
        {
            case 0:
                menu.FromGUI_OnRushButtonClicked();
                return "a rush";
            case 1:
                menu.Prepare_Comeback();
                return "the way home";
            case 2:
                campaign.GoDailyBossMode(Send_Team("DailyBoss_Neutral"), 0);
                return "a boss";
            case 3:
                campaign.GoDealBossMode(Send_Team(CompBattleController_DealBoss.OnlyWorldId));
                return "a duel";
            case 4: // as whoever changes his team
                campaign.Try_StageRestart();
                return "a new start";
            default:
                UserSettings.useRankingPVPAutoPlay.Value = true;
                return "the arena";
        }
    }

    public static bool CanTravel =>
        IsPossible && JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Guild>().IsJoinGuild;

    public string Travel()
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
        DataCharacter[] free =
        [
            .. dragons.Get_DataCharacter_List(CharacterType.Uncommon).Where(static dragon => dragon.count > 0 && !dragon.DataEvolSet.HasMaster)
                .DistinctBy(static dragon => dragon.DataEvolSet),
        ];
        foreach (IGrouping<ModeId, string> mode in TeamPresetId.All.Where(static id => id != TeamPresetId.Campaign).GroupBy(TeamPresetId.ToModeId))
        {
            int size = Math.Min(dragons.Get_UncommonEnterMaxCount(mode.Key), free.Length / mode.Count());
            foreach ((int index, string id) in mode.Index())
                ActionItem_Character_SaveTeam.Run(player, JTimer.Get_UTCNow(), id, [.. free.Skip(index * size).Take(size).Select(static dragon => dragon.characterId)]);
        }
        GuildJoinResponse list = Join(new() { actionType = GuildJoinRequest.ActionType.SelectNetDataGuildList });
        NetDataGuild guild = list.openNetDataGuildBinaryList.Select(static record => XmlUtil.Deserialize<NetDataGuild>(EncodeUtil.Decompress(record), out _)!)
            .First(static guild => guild.memberCount < 10);
        Join(new() { actionType = GuildJoinRequest.ActionType.GuildJoin, dataGuild = guild.ConvertToDataGuild() });
    }

    private GuildJoinResponse Join(GuildJoinRequest p_Request) =>
        p_Online.Ask<GuildJoinResponse>(done => new JWWW.RequestExecutor_GuildJoin(p_Request, done));

    private string Send_Team(string p_WorldId)
    {
        PlayerData player = p_Online.Game.PlayerData;
        List<string> team = player.Get_SubPlayerData<SubPlayerData_Character>().Get_DataTeamPreset(TeamPresetId.Campaign)!.CharacterId_List;
        ActionItem_Character_SaveTeam.Run(player, JTimer.Get_UTCNow(), p_WorldId, team);
        return p_WorldId;
    }
}
