/*
 * Builds the inputs that are objects rather than plain values, such as assets, mails, team lists,
 * decks, battle records and guild data. Record branches on the type and, where one type serves
 * several purposes, on the parameter name too. Team lists are filled from the dragons the player
 * holds, and mails and decks partly from the player's own data, so that actions have a fair chance
 * to succeed. Members also depends on the team preset that was picked last.
 */
namespace ROzuredura.Tests.Rules.Actions.RandomPlay;

internal sealed partial class RandomMoves
{
    private object? Record(Type p_Type, string p_Name, PlayerData p_Player, DateTime p_UtcNow)
    {
        var dragons = p_Player.Get_SubPlayerData<SubPlayerData_Character>();
        if (p_Type == typeof(List<string>))
            return p_Name == "ControlSymbolList" ? Pick<List<string>>([[], [], ["STOP_GUILD"], ["STOP_GUILDBOSS"]]) : Members(dragons, p_Name);
        if (p_Type == typeof(List<CharacterPositionInfo>))
            return new List<CharacterPositionInfo> { new() { x = _random.Next(9), characterId = "fire_1" } };
        if (p_Type == typeof(Asset))
            return AssetCountable.Create_Asset(
                Pick([AssetId.Asset_Gold, AssetId.Asset_Gem, "RandomRare", "Asset_fire_1"]),
                _random.Next(1, 90), p_Player);
        if (p_Type == typeof(AssetInboxItem)) return Mail(p_Name, p_Player, p_UtcNow);
        if (p_Type == typeof(NetDataPVPDeck)) return Deck(dragons, p_Name == "GoodNetDataPVPDeck");
        if (p_Type == typeof(DataBattleRecord)) return Battle(dragons, p_UtcNow);
        if (p_Type == typeof(DataRankingPVPSeason))
            return new DataRankingPVPSeason
            {
                seasonId = $"{p_UtcNow.Ticks}",
                leagueId = $"{Pick(Enum.GetValues<RankingPVPLeagueType>())}",
                groupIndex = _random.Next(3),
            };
        if (p_Type == typeof(GuildSeasonInfo))
            return new GuildSeasonInfo
            {
                activityScore_CurrentSeasonIdString = "Season", activityScore_CurrentSeason = _random.Next(500),
                activityScore_IsNew = true,
            };
        // GuildInfo is the last type known here, so anything else throws with its type and name
        // rather than passing a null into the action.
        if (p_Type != typeof(GuildInfo)) throw new NotSupportedException($"{p_Type} {p_Name}");
        var guild = new GuildInfo();
        // Init runs first, so that it cannot overwrite the uid and role set after it.
        guild.Init();
        (guild.uid, guild.roleType) = (_random.Next(4), Pick(Enum.GetValues<GuildRoleType>()));
        return guild;
    }

    private List<string> Members(SubPlayerData_Character p_Dragons, string p_Name)
    {
        DataCharacter[] held = [.. p_Dragons.dataCharacter_Dic.Values.Where(static stage => stage.count > 0 && stage.CharSubTableItem.characterType == CharacterType.Uncommon)];
        _random.Shuffle(held);
        // Lists with another name get one to three held dragons, without a look at masters or
        // evolution sets.
        if (p_Name != "CharId_List") return [.. held.Take(_random.Next(1, 4)).Select(static stage => stage.characterId)];
        // One team in four has a size of 5 to 7 whatever the mode allows. The others use the limit
        // of the last preset, which is this move's own only if its preset parameter comes before
        // the list.
        int size = _random.Next(4) == 0 ? _random.Next(5, 8) : p_Dragons.Get_UncommonEnterMaxCount(TeamPresetId.ToModeId(_lastTeamPresetId));
        // Dragons with a master are left out, and normally each evolution set gives one dragon.
        // One time in twenty the key is the character id instead, so a second dragon of the same
        // set can slip in.
        return [.. held.Where(static stage => !stage.DataEvolSet.HasMaster).DistinctBy(stage => _random.Next(20) == 0 ? stage.characterId : stage.DataEvolSet.evolSetId).Take(size).Select(static stage => stage.characterId)];
    }

    private AssetInboxItem? Mail(string p_Name, PlayerData p_Player, DateTime p_UtcNow)
    {
        // Half of the time a mail from the inbox is used, if there is a useable one. The clone
        // keeps the input a separate object from the mail in the player's state.
        if (_random.Next(2) == 0
            && PickOrDefault(p_Player.Get_SubPlayerData<SubPlayerData_Inbox>().Get_UseableAssetInboxItem_List(p_UtcNow)) is { } mail)
            return (AssetInboxItem)mail.Clone();
        Asset? asset = AssetCountable.Create_Asset(Pick([AssetId.Asset_Gold, "RandomEpic", "Asset_water_1"]), 2, p_Player);
        // The mail ends 0 to 19 days after it is sent; with 0 both times are the same.
        return AssetInboxItem.CreateDefault(
            p_Player, InboxSenderType.Admin, 1, p_Name, "", null, asset, p_UtcNow, p_UtcNow.AddDays(_random.Next(20)),
            "tag");
    }

    private NetDataPVPDeck Deck(SubPlayerData_Character p_Dragons, bool p_IsOwn)
    {
        // Four own decks in five use held dragons, one for each evolution set. The rest, and the
        // rival's deck, skip up to 19 entries of the whole dictionary, held or not, and may end up
        // empty.
        IEnumerable<DataCharacter> dragons = p_IsOwn && _random.Next(5) > 0
            ? p_Dragons.dataCharacter_Dic.Values.Where(static stage => stage.count > 0
                && stage.CharSubTableItem.characterType == CharacterType.Uncommon)
                .DistinctBy(static stage => stage.DataEvolSet)
            : p_Dragons.dataCharacter_Dic.Values.Skip(_random.Next(20));
        // At most six dragons make at most two teams: five give a team of three and one of two,
        // and none gives an empty list.
        return new()
        {
            userBasic = new() { uid = _random.Next(99), nickname = "Rival" },
            battlePowerAmount = _random.Next(1000),
            netDataTeamPreset_List = [.. dragons.Take(6).Chunk(3).Select(static team => new NetDataTeamPreset { netDataCharacter_List = [.. team.Select(static stage => new NetDataCharacter { characterId = stage.characterId })] })],
        };
    }

    private DataBattleRecord Battle(SubPlayerData_Character p_Dragons, DateTime p_UtcNow) =>
        DataBattleRecord.Create(_random.Next(2) == 0, _random.Next(90) / 4f, p_UtcNow, Deck(p_Dragons, true), Deck(p_Dragons, false));
}
