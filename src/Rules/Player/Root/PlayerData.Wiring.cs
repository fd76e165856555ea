namespace ROzuredura;

public sealed partial class PlayerData
{
    /// <summary>Wires a loaded state, once: every part has its way back before any part rebuilds its caches.</summary>
    public void Contract()
    {
        if (isContracted)
        {
            RulesLog.Error("Contract는 한번만 할수 있습니다!");
            return;
        }
        Contract_PlayerData();
        Contract_Data();
        isContracted = true;
    }

    public void Contract_PlayerData()
    {
        foreach (SubPlayerData part in subPlayerData_Dic.Values) part.Contract_PlayerData(this);
    }

    public void Contract_Data()
    {
        foreach (SubPlayerData part in subPlayerData_Dic.Values) part.Contract_Data();
    }

    /// <summary>Subscribes the parts to each other. A second run would subscribe them twice.</summary>
    public void Contract_Event()
    {
        foreach (SubPlayerData part in subPlayerData_Dic.Values) part.Contract_Event();
    }

    public bool AddDataFromTable(Table p_Table) => Update_Parts(p => p.AddDataFromTable(p_Table), "UpdateTable");

    public bool LateUpdateTable_SubPlayerData() => Update_Parts(static p => p.LateUpdateTable(), "LateUpdateTable");

    private bool Update_Parts(Func<SubPlayerData, bool> p_Update, string p_Name)
    {
        bool done = true;
        foreach (SubPlayerData part in subPlayerData_Dic.Values)
        {
            if (p_Update(part)) continue;
            RulesLog.Error($"{p_Name} Error. subPlayerDataName : {part.GetType().Name}");
            done = false;
        }
        return done;
    }
}
