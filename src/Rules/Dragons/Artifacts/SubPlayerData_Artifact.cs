/*
 * Builds an artifact record for each table row that yields an ability, then passes the wiring
 * calls on to the records. Contract_PlayerData goes first, because each record's Contract_Data
 * reads the tables through the player data.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>One record for every artifact there is, held or not.</summary>
public sealed class SubPlayerData_Artifact : SubPlayerData
{
    public SortedSerializableDictionary<string, DataArtifact> dataArtifact_Dic = [];

    public override void SetInitialData() => AddDataFromTable(playerData.table);

    public override bool AddDataFromTable(Table p_Table)
    {
        foreach (SubTableItem_Artifact row in p_Table.Get_SubTable<SubTable_Artifact>().tableItem_Dic.Values)
        {
            // Existing records keep their count and level, so a repeated run only fills in rows
            // that are new to the table.
            if (dataArtifact_Dic.ContainsKey(row.artifactId)) continue;
            // A row for which no ability can be created gets no record, and Get_DataArtifact then
            // logs an error and returns null for its id.
            if (DataAbility.Create(AbilityGroupType.Artifact, row) is { } ability)
                dataArtifact_Dic.Add(row.artifactId, new DataArtifact(row, ability));
        }
        return true;
    }

    public override void Contract_PlayerData(PlayerData p_PlayerData)
    {
        base.Contract_PlayerData(p_PlayerData);
        foreach (DataArtifact artifact in dataArtifact_Dic.Values) artifact.Contract_PlayerData(p_PlayerData);
    }

    public override void Contract_Data()
    {
        foreach (DataArtifact artifact in dataArtifact_Dic.Values) artifact.Contract_Data();
    }

    public DataArtifact? Get_DataArtifact(string p_ArtifactId)
    {
        if (dataArtifact_Dic.TryGetValue(p_ArtifactId, out DataArtifact? artifact)) return artifact;
        RulesLog.Error($"해당 키가 존재하지 않습니다. artifactId : {p_ArtifactId}");
        return null;
    }
}
