/*
 * Creates one Restriction for each row of the table's restriction dictionary and hands them out by
 * id. Contract_Data builds the set anew, so a Restriction fetched earlier no longer belongs to it.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The live conditions that the restriction tables define. Nothing of it is stored.</summary>
public sealed class SubPlayerData_Restriction : SubPlayerData
{
    [XmlIgnore] public Dictionary<string, Restriction> restriction_Dic = [];

    public override void SetInitialData() { }

    public override void Contract_Data()
    {
        restriction_Dic = [];
        foreach (RestrictionSubTableItem row in playerData.table.restrictionSubTableItem_Dic.Values)
        {
            // The row names the class, which must derive from Restriction and have a public
            // constructor without parameters, or this throws.
            var restriction = (Restriction)Activator.CreateInstance(row.RestrctionType)!;
            restriction.playerData = playerData;
            restriction.subTableItem = row;
            restriction_Dic.Add(row.id, restriction);
        }
    }

    public Restriction? Get_Restriction(string p_RestrictionId)
    {
        if (restriction_Dic.TryGetValue(p_RestrictionId, out Restriction? restriction)) return restriction;
        // An unknown id is logged and gives null, which the caller must handle.
        RulesLog.Error($"해당 키를 찾을 수 없습니다. key : {p_RestrictionId}");
        return null;
    }
}
