namespace ROzuredura.Server;

/// <summary>Brings stored players to newer tables: what is new there they get, and what is there no more leaves no trace.</summary>
internal static class TableUpgrade
{
    /// <summary>The result still has to be wired: the parts of a state were not made for it twice.</summary>
    public static PlayerData Run(PlayerData p_Stored, Table p_Table, string p_Version)
    {
        p_Stored.table = p_Table;
        p_Stored.Contract_PlayerData();
        Remove_Gone(p_Stored, p_Table);
        p_Stored.AddDataFromTable(p_Table);
        Skip_FinishedTutorials(p_Stored.Get_SubPlayerData<SubPlayerData_Quest>(), p_Table);
        p_Stored.tableVersion = p_Version;
        return XmlUtil.Deserialize<PlayerData>(p_Stored.Create_PlayerDataXmlString(), out _)!;
    }

    private static void Remove_Gone(PlayerData p_Stored, Table p_Table)
    {
        Func<string, bool> isDragon = p_Table.Get_SubTable<SubTable_Character>().tableItem_Dic.ContainsKey;
        var dragons = p_Stored.Get_SubPlayerData<SubPlayerData_Character>();
        Keep(dragons.dataCharacter_Dic, isDragon);
        Keep(dragons.dataEvolSet_Dic, p_Table.Get_SubTable<SubTable_EvolutionSet>().tableItem_Dic.ContainsKey);
        foreach (DataTeamPreset team in dragons.dataTeamPreset_Dic.Values) team._characterId_List.RemoveAll(id => !isDragon(id));
        foreach (DataServantSlot slot in dragons.dataEvolSet_Dic.Values.SelectMany(static line => line.dataServantSlot_Array))
            if (!dragons.dataEvolSet_Dic.ContainsKey(slot.evolSetId ?? "")) slot.evolSetId = null;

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

    private static void Keep<T>(IDictionary<string, T> p_Records, Func<string, bool> p_Exists)
    {
        foreach (string id in p_Records.Keys.Where(id => !p_Exists(id)).ToList()) p_Records.Remove(id);
    }
}
