/*
 * Carries a stored player state forward along a fixed chain of table versions. Migration walks the
 * chain once; a step that starts at the state's current tableVersion goes to Migrate, which sets
 * the old table, wires the parts back to this object, runs the step's action against the newer
 * table, lets the parts add data and moves tableVersion on. After the chain, the final table is
 * set and the parts are wired and rebuilt. An empty string means success, any other is the error.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Brings a stored state from one version of the tables to the next, with the work that each of them asked for.</summary>
public sealed partial class PlayerData
{
    private const string EventStackBonusId = "StackBonus_EventDragon";

    [XmlIgnore] public MigrationInfo[] migrationActions = [];

    /// <summary>The action answers an error text, empty when it is done.</summary>
    public sealed record MigrationInfo(string beforeTableVersion, string afterTableVersion, Func<Table, DateTime, string>? action = null);

    /// <summary>Answers an error text, empty when it is done. The versions completed before an error stay applied.</summary>
    public string Migration(IReadOnlyDictionary<string, Table> p_Table_Dic, string p_FinalVersion, DateTime p_UtcNow)
    {
        // Answers before table is set or any part is wired, so for a state already at the final
        // version both are left to the caller.
        if (tableVersion == p_FinalVersion) return "";
        migrationActions =
        [
            new("0.90", "0.91", (_, _) => Reset_Event()),
            new("0.91", "0.92"),
            new("0.92", "0.93", Split_Gems),
            new("0.93", "0.94"),
            new("0.94", "0.95", Turn_AutoPlay_IntoPeriod),
            new("0.95", "0.96", (_, _) => Reset_Event()),
        ];
        foreach (MigrationInfo step in migrationActions)
        {
            // One pass is enough because the steps stand in version order and each moves
            // tableVersion to the start of the next. From 0.92 to 0.94, the first two are skipped,
            // the two starting at 0.92 and 0.93 run, and the rest are skipped.
            if (step.beforeTableVersion != tableVersion || tableVersion == p_FinalVersion) continue;
            string error = Migrate(step, p_Table_Dic, p_UtcNow);
            if (error.Length > 0) return error;
        }
        if (!p_Table_Dic.TryGetValue(p_FinalVersion, out Table? final)) return MissingTable(p_FinalVersion);
        table = final;
        Contract_PlayerData();
        Contract_Data();
        return "";
    }

    private string Migrate(MigrationInfo p_Step, IReadOnlyDictionary<string, Table> p_Table_Dic, DateTime p_UtcNow)
    {
        if (!p_Table_Dic.TryGetValue(p_Step.beforeTableVersion, out Table? before)) return MissingTable(p_Step.beforeTableVersion);
        table = before;
        if (!p_Table_Dic.TryGetValue(p_Step.afterTableVersion, out Table? after)) return MissingTable(p_Step.afterTableVersion);

        Contract_PlayerData();
        string error = p_Step.action?.Invoke(after, p_UtcNow) ?? "";
        if (error.Length > 0) return $"Migration Error {p_Step.beforeTableVersion} -> {p_Step.afterTableVersion}. {error}";
        AddDataFromTable(after);
        // Set last, so a step that answers an error leaves the version at its start.
        tableVersion = p_Step.afterTableVersion;
        return "";
    }

    private static string MissingTable(string p_Version) => $"{p_Version} 버젼 테이블을 가져오지 못했습니다.";

    private string Reset_Event()
    {
        SubPlayerData_Asset.Get_Asset<AssetMoney>(AssetId.Asset_Event1YearCoin)?.Apply_Set(0);
        Reset_EventStackPoint();
        return "";
    }

    private void Reset_EventStackPoint()
    {
        SortedSerializableDictionary<string, int> points = Get_SubPlayerData<SubPlayerData_StackBonus>().stackPointDic;
        // Only an existing entry is zeroed; none is added.
        if (points.ContainsKey(EventStackBonusId)) points[EventStackBonusId] = 0;
    }

    /// <summary>Gems became three kinds. What players had counts as paid for.</summary>
    private string Split_Gems(Table p_Table, DateTime p_UtcNow)
    {
        // The newer table's data goes in first, as the lookup of Asset_GemCash below takes for
        // granted that the asset is there.
        AddDataFromTable(p_Table);
        subPlayerData_Dic.TryAdd(nameof(SubPlayerData_WorldBoss), new SubPlayerData_WorldBoss { worldBossId = "WorldBoss_Neutral", activeUtcTime = p_UtcNow });

        var gem = SubPlayerData_Asset.Get_Asset<AssetMoney>(AssetId.Asset_Gem)!;
        // The values are overwritten, not summed: gems at 500 held, 800 added and 300 consumed
        // leave cash at 500/800/300 and gems at 0/0/0.
        var cash = SubPlayerData_Asset.Get_Asset<AssetMoney>(AssetId.Asset_GemCash)!;
        (cash._count, cash._totalAddedCount, cash._totalConsumedCount) = (gem._count, gem._totalAddedCount, gem._totalConsumedCount);
        (gem._count, gem._totalAddedCount, gem._totalConsumedCount) = (0, 0, 0);
        return Reset_Event();
    }
}
