namespace ROzuredura.Server;

/// <summary>
/// Brings stored players to newer tables: what is new there they get, and what is there no more leaves no trace. The rules count on it that
/// every record of a state has its row.
/// </summary>
internal static class TableUpgrade
{
    /// <summary>Each of them left something to do in the states that were stored with it.</summary>
    private static readonly string[] FirstVersions = ["0.90", "0.91", "0.92", "0.93", "0.94", "0.95", "0.96"];

    /// <summary>
    /// None when the state cannot be taken along. The result still has to be wired: the parts of a state were not made for it twice.
    /// </summary>
    public static PlayerData? Run(PlayerData p_Stored, Table p_Table, string p_Version)
    {
        p_Stored.table = p_Table;
        p_Stored.Contract_PlayerData();
        Remove_Gone(p_Stored, p_Table);
        if (FirstVersions.Contains(p_Stored.tableVersion) && !Pass_FirstVersions(p_Stored, p_Table)) return null;
        p_Stored.AddDataFromTable(p_Table);
        Skip_FinishedTutorials(p_Stored.Get_SubPlayerData<SubPlayerData_Quest>(), p_Table);
        p_Stored.tableVersion = p_Version;

        // Only a wired state knows what is open to the player.
        PlayerData upgraded = Copy(p_Stored);
        upgraded.table = p_Table;
        upgraded.Contract();
        upgraded.LateUpdateTable_SubPlayerData();
        Refresh_QuestDots(upgraded);
        upgraded.Get_SubPlayerData<SubPlayerData_Basic>().Apply_Refresh_LevelRewardNoti();
        return Copy(upgraded);
    }

    /// <summary>The tables of that time are not kept. The present ones hold all that the work on a state looks at.</summary>
    private static bool Pass_FirstVersions(PlayerData p_Stored, Table p_Table)
    {
        string error = p_Stored.Migration(
            FirstVersions.ToDictionary(static version => version, _ => p_Table), FirstVersions[^1], RulesHost.Current.Surroundings.UtcNow);
        if (error.Length > 0) RulesLog.Error(error);
        return error.Length == 0;
    }

    private static PlayerData Copy(PlayerData p_PlayerData) => XmlUtil.Deserialize<PlayerData>(p_PlayerData.Create_PlayerDataXmlString(), out _)!;

    private static void Remove_Gone(PlayerData p_Stored, Table p_Table)
    {
        Remove_GoneAssets(p_Stored, p_Table);
        Remove_GoneLevels(p_Stored, p_Table.Get_SubTable<SubTable_GoddessLevel>());
        Find_Stage(p_Stored.Get_SubPlayerData<SubPlayerData_Campaign>(), p_Table.Get_SubTable<SubTable_World>());
        Func<string, bool> isDragon = p_Table.Get_SubTable<SubTable_Character>().tableItem_Dic.ContainsKey;
        var dragons = p_Stored.Get_SubPlayerData<SubPlayerData_Character>();
        Keep(dragons.dataCharacter_Dic, isDragon);
        Keep(dragons.dataEvolSet_Dic, p_Table.Get_SubTable<SubTable_EvolutionSet>().tableItem_Dic.ContainsKey);
        foreach (DataTeamPreset team in dragons.dataTeamPreset_Dic.Values) team._characterId_List.RemoveAll(id => !isDragon(id));
        foreach (DataServantSlot slot in dragons.dataEvolSet_Dic.Values.SelectMany(static line => line.dataServantSlot_Array))
            if (!dragons.dataEvolSet_Dic.ContainsKey(slot.evolSetId ?? "")) slot.evolSetId = null;
        foreach (DataEvolutionSet line in dragons.dataEvolSet_Dic.Values)
            if (line.HasMaster && !dragons.dataEvolSet_Dic.ContainsKey(line.masterId!)) line.masterId = "";

        var wardrobe = p_Stored.Get_SubPlayerData<SubPlayerData_GoddessCloth>();
        Keep(wardrobe.dataCloth_Dic, p_Table.Get_SubTable<SubTable_GoddessCloth>().tableItem_Dic.ContainsKey);
        if (wardrobe.DressedDataCloth == null) wardrobe.dressedClothId = p_Table.Get_SubTable<SubTable_GoddessCloth>().tableItem_Dic.Keys.First();

        Keep(
            p_Stored.Get_SubPlayerData<SubPlayerData_Artifact>().dataArtifact_Dic,
            p_Table.Get_SubTable<SubTable_Artifact>().tableItem_Dic.ContainsKey);
        Keep(
            p_Stored.Get_SubPlayerData<SubPlayerData_GoddessShop>()._dataGoddessShopItem_Dic,
            p_Table.Get_SubTable<SubTable_GoddessShop>().tableItem_Dic.ContainsKey);
        Keep(
            p_Stored.Get_SubPlayerData<SubPlayerData_Content>()._dataContent_Dic,
            p_Table.Get_SubTable<SubTable_ContentUnlock>().tableItem_Dic.ContainsKey);
        Remove_GoneFromModes(p_Stored, p_Table, isDragon);
        Remove_GoneDots(p_Stored.SubPlayerData_Noti, p_Table);
    }

    private static void Remove_GoneFromModes(PlayerData p_Stored, Table p_Table, Func<string, bool> p_IsDragon)
    {
        var journey = p_Stored.Get_SubPlayerData<SubPlayerData_Journey>();
        Keep(journey.dataDungeon_Dic, p_Table.Get_SubTable<SubTable_JourneyDungeon>().tableItem_Dic.ContainsKey);
        if (!journey.dataDungeon_Dic.ContainsKey(journey.currentDungeonId)) journey.currentDungeonId = "";
        foreach (DataJourneyDungeon road in journey.dataDungeon_Dic.Values) road.enteredCharId_Array = [.. road.enteredCharId_Array.Where(p_IsDragon)];

        p_Stored.Get_SubPlayerData<SubPlayerData_SearchDragon>()._dataTaming_List.RemoveAll(
            find => !p_Table.Get_SubTable<SubTable_Search>().ContainsKey(find.characterId));
        p_Stored.Get_SubPlayerData<SubPlayerData_SearchArtifact>()._sellItem_List.RemoveAll(
            offer => !p_Table.Get_SubTable<SubTable_SearchArtifact>().ContainsKey(offer.index)
                || !p_Table.assetSubTableItem_Dic.ContainsKey(offer.assetArtifact.assetId));

        // In the first versions there was none yet.
        if (p_Stored.subPlayerData_Dic.GetValueOrDefault(nameof(SubPlayerData_WorldBoss)) is SubPlayerData_WorldBoss worldBoss
            && !p_Table.Get_SubTable<SubTable_WorldBossConfig>().ContainsKey(worldBoss.worldBossId)) worldBoss.worldBossId = worldBoss.GetNextId();

        var league = p_Stored.Get_SubPlayerData<SubPlayerData_RankingPVP>();
        if (!CanFight(league.goodNetDataPVPDeck) || !CanFight(league.evilNetDataPVPDeck))
            (league.isBattle, league.goodNetDataPVPDeck, league.evilNetDataPVPDeck) = (false, null, null);

        var offers = p_Stored.Get_SubPlayerData<SubPlayerData_SecretMarket>().dataSecretMarketItem_Dic;
        foreach (DataSecretMarketItem offer in offers.Values.ToList())
            if (!p_Table.Get_SubTable<SubTable_SecretMarketItem>().ContainsKey(offer.id)) offers.Remove(offer.uid);

        bool CanFight(NetDataPVPDeck? p_Deck) => p_Deck?.Get_NetDataCharacterList().TrueForAll(dragon => p_IsDragon(dragon.characterId)) == true;
    }

    /// <summary>Nobody could look at what they tell of, and so put them out.</summary>
    private static void Remove_GoneDots(SubPlayerData_Abstract_Noti p_Dots, Table p_Table)
    {
        var present = new SubPlayerData_Noti();
        present.Apply_Add_Noti(p_Table);
        foreach (string id in p_Dots.notiInfo_Dic.Keys.Except(present.notiInfo_Dic.Keys).ToList()) p_Dots.Apply_Destroy(id);
        // The shop lights it again for all that it sells for a time, and puts it out for nothing else.
        p_Dots.notiInfo_Dic.GetValueOrDefault(NotiInfoId.MainMenu_ShopPeriod)?.key_List.Clear();
    }

    /// <summary>Whoever was in a world that is gone begins in the first one, and a world may have become shorter.</summary>
    private static void Find_Stage(SubPlayerData_Campaign p_Campaign, SubTable_World p_Worlds)
    {
        if (!p_Worlds.ContainsKey(p_Campaign._currentWorldId))
        {
            p_Campaign._currentWorldId = p_Worlds.Get_SubTableItem_List(ModeId.Campaign, AttributeId.Neutral)[0].worldId;
            p_Campaign._currentStageIndex = 0;
        }
        p_Campaign._currentStageIndex = Math.Min(p_Campaign._currentStageIndex, p_Campaign.Get_LastStageIndex(p_Campaign._currentWorldId));
        foreach ((string worldId, SubPlayerData_Campaign.DataWorldSuccess world) in p_Campaign._dataWorldSuccess_Dic)
        {
            // Time away and a new run lead to the farthest stage.
            if (p_Worlds.TryGet_Item(worldId)?.StageCount - 1 is not { } last || world.farthestSuccessStageIndex <= last) continue;
            world.farthestSuccessStageIndex = last;
            world.stageClearInfo_List.RemoveRange(last + 1, world.stageClearInfo_List.Count - last - 1);
            world.farthestSuccessStageMultipliedDuration = world.stageClearInfo_List[last].multipliedSuccessDuration;
        }
    }

    /// <summary>Whoever was above the last level is of that one now.</summary>
    private static void Remove_GoneLevels(PlayerData p_Stored, SubTable_GoddessLevel p_Levels)
    {
        var account = p_Stored.Get_SubPlayerData<SubPlayerData_Basic>();
        account._level = p_Stored.level = Math.Min(account._level, p_Levels.tableItem_Dic.Keys.Last());
        foreach (int level in account.isTakeReward_Dic.Keys.ToList())
            if (string.IsNullOrEmpty(p_Levels.TryGet_Item(level)?.rewardRandomBoxId)) account.isTakeReward_Dic.Remove(level);
    }

    /// <summary>A mail goes with what was in it.</summary>
    private static void Remove_GoneAssets(PlayerData p_Stored, Table p_Table)
    {
        foreach ((string key, Asset asset) in p_Stored.SubPlayerData_Asset.asset_Dic.ToList())
        {
            Asset? inside = (asset as AssetInboxItem)?.asset;
            if (Has_Row(asset) && (inside == null || Has_Row(inside))) continue;
            p_Stored.SubPlayerData_Asset.asset_Dic.Remove(key);
            p_Stored.SubPlayerData_Noti.notiInfo_Dic.GetValueOrDefault(NotiInfoId.MainMenu_Inbox)?.key_List.Remove(key);
        }

        bool Has_Row(Asset p_Asset) => p_Table.assetSubTableItem_Dic.ContainsKey(p_Asset.assetId);
    }

    /// <summary>Whoever had come further than a group is long now goes on with the next one.</summary>
    private static void Skip_FinishedTutorials(SubPlayerData_Quest p_Quests, Table p_Table)
    {
        ILookup<int, SubTableItem_Quest> groups = p_Table.Get_SubTable<SubTable_Quest>().tableItem_Dic.Values
            .Where(static quest => quest.questType == QuestType.Tutorial)
            .ToLookup(static quest => quest.groupIndex);
        while (p_Quests.Get_DataTutorial(p_Quests.currentTutorialGroupIndex)?.progress >= groups[p_Quests.currentTutorialGroupIndex].Count())
            p_Quests.currentTutorialGroupIndex++;
    }

    /// <summary>A task may ask for something else now. One that is due by that counts no more, and so would never light its dot by itself.</summary>
    private static void Refresh_QuestDots(PlayerData p_Upgraded)
    {
        var quests = p_Upgraded.Get_SubPlayerData<SubPlayerData_Quest>();
        foreach (string id in (ReadOnlySpan<string>)[NotiInfoId.MainMenu_Achievement, NotiInfoId.MainMenu_DailyQuest, NotiInfoId.MainMenu_RecaptureMission])
            p_Upgraded.SubPlayerData_Noti.notiInfo_Dic[id].key_List.RemoveAll(key =>
                key != quests.RecaptureGroupRewardNotiKey && quests.Get_QuestInfo(key) == null);
        foreach (QuestInfo quest in quests.QuestInfo_Dic.Values)
        {
            switch (quest)
            {
                case QuestInfo_Achievement: quests.Apply_Refresh_AchievementNoti(quest); break;
                case QuestInfo_Mission: quests.Apply_Refresh_DailyQuestNoti(quest); break;
                case QuestInfo_Recapture mission: quests.Apply_Refresh_RecaptureNoti(mission); break;
            }
        }
    }

    private static void Keep<T>(IDictionary<string, T> p_Records, Func<string, bool> p_Exists)
    {
        foreach (string id in p_Records.Keys.Where(id => !p_Exists(id)).ToList()) p_Records.Remove(id);
    }
}
