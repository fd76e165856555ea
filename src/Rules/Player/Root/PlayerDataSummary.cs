/*
 * Copies one player's state into public fields and arrays of flat records in a single constructor
 * run. Scalars come from the root and a few parts, the lists from the character, asset, campaign,
 * cloth, artifact and goddess shop parts, converted by the records' Of methods or in place. The
 * arrays are built anew, so later changes to the player do not reach them. The state needs its
 * table and wiring first, and a missing part makes Get_SubPlayerData throw.
 */
namespace ROzuredura;

/// <summary>A player state in flat records, for administration.</summary>
public sealed partial class PlayerDataSummary
{
    public long uid;
    /// <summary>
    /// Neither this nor deviceId is filled from the player state; both stay 0 until assigned.
    /// </summary>
    public long playerId;
    public long deviceId;
    public string nickname;
    public DateTime accountCreatedUtcTime;
    public DateTime createdUtcTime;
    public DateTime lastConnectionUtcTime;
    public string marketName;
    public int level;
    public string language;
    public string lastConnectionCountry;
    public string tableVersion;
    public string clientVersion;
    public string serverCode;
    public string countryCode;
    public int createdServerUtcOffsetMin;
    public long buyCash;
    public long guildUid;
    public string guildName;
    public bool clearTutorial;
    public CampaignClearInfo[] campaignClearInfos;
    public Asset[] assets;
    public EvolutionSet[] evolutionSets;
    public Character[] characters;
    public TeamPreset[] teamPresets;
    public GoddessCloth[] goddessCloths;
    public Essence[] essences;
    public LabItem[] labItems;

    public PlayerDataSummary(PlayerData p_PlayerData)
    {
        uid = p_PlayerData.uid;
        nickname = p_PlayerData.nickname;
        accountCreatedUtcTime = p_PlayerData.accountCreatedDateTime;
        createdUtcTime = p_PlayerData.createdDateTime;
        lastConnectionUtcTime = p_PlayerData.SubPlayerData_Login.UtcTime_CurrConnectionDateTime;
        marketName = p_PlayerData.marketPlatformTypeName;
        level = p_PlayerData.level;
        language = p_PlayerData.language;
        lastConnectionCountry = p_PlayerData.lastConnectionCountry;
        tableVersion = p_PlayerData.tableVersion;
        clientVersion = p_PlayerData.clientVersion;
        serverCode = p_PlayerData.createdServerCode;
        countryCode = p_PlayerData.createdCountry;
        createdServerUtcOffsetMin = p_PlayerData.createdServerUtcOffsetMin;
        buyCash = p_PlayerData.Get_SubPlayerData<SubPlayerData_Shop>().Get_TotalBuyCash();
        guildUid = p_PlayerData.Get_SubPlayerData<SubPlayerData_Guild>().uid;
        guildName = p_PlayerData.Get_SubPlayerData<SubPlayerData_Guild>().name;
        clearTutorial = p_PlayerData.Get_SubPlayerData<SubPlayerData_Quest>().IsCompleteTutorial();

        // This one part feeds evolutionSets, characters and teamPresets.
        var dragons = p_PlayerData.Get_SubPlayerData<SubPlayerData_Character>();
        SubTable_World worlds = p_PlayerData.table.Get_SubTable<SubTable_World>();
        // A world without a table row is kept, with an empty attributeId. The stage index counts
        // from 0 and the stage number from 1, so index 4 becomes 5.
        campaignClearInfos = [.. p_PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>()._dataWorldSuccess_Dic
            .Select(w => new CampaignClearInfo(worlds.Get_Item(w.Key)?.mainAttributeId ?? "", w.Value.farthestSuccessStageIndex + 1))];
        // Assets of other classes are left out, since Asset.Of reads its count and totals from
        // AssetCountable.
        assets = [.. p_PlayerData.SubPlayerData_Asset.asset_Dic.Values.OfType<AssetCountable>().Select(Asset.Of)];
        evolutionSets = [.. dragons.dataEvolSet_Dic.Values.Select(EvolutionSet.Of)];
        characters = [.. dragons.dataCharacter_Dic.Values.Select(Character.Of)];
        // Presets take their id from the dictionary key, whereas sets and characters take it from
        // the object itself.
        teamPresets = [.. dragons.dataTeamPreset_Dic.Select(t => new TeamPreset(t.Key, [.. t.Value.CharacterId_List], (long)t.Value.Get_TotalPowerAmount()))];
        goddessCloths = [.. p_PlayerData.Get_SubPlayerData<SubPlayerData_GoddessCloth>().dataCloth_Dic.Values
            .Select(c => new GoddessCloth(c.id, c.SubTableItem.strId_Name, c.level))];
        essences = [.. p_PlayerData.Get_SubPlayerData<SubPlayerData_Artifact>().dataArtifact_Dic.Values
            .Select(a => new Essence(a.artifactId, a.SubTableItem.strId_Name, a.Level, a.count))];
        labItems = [.. p_PlayerData.Get_SubPlayerData<SubPlayerData_GoddessShop>()._dataGoddessShopItem_Dic.Values
            .Select(i => new LabItem(i.id, i.subTableItem.strId_Name, i.Level))];
    }
}
