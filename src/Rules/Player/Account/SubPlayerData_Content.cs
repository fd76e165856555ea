/*
 * Holds one DataContent for each id of the unlock table and passes the contract steps on to them.
 * After the initial setup or a table update, Evaluate_All sets every state straight from the
 * rules. Later changes arrive through the events that each content subscribed to in
 * Contract_Event.
 */
namespace ROzuredura;

/// <summary>Which features of the game are open to the player.</summary>
public sealed class SubPlayerData_Content : SubPlayerData
{
    public SerializableDictionary<string, DataContent> _dataContent_Dic = [];

    public override void SetInitialData()
    {
        _dataContent_Dic = [];
        AddDataFromTable(playerData.table);
    }

    public override bool AddDataFromTable(Table p_Table)
    {
        // Known contents keep their state. A new one starts closed and is judged only when
        // Evaluate_All runs.
        foreach (string contentId in p_Table.Get_SubTable<SubTable_ContentUnlock>().tableItem_Dic.Keys)
            if (!_dataContent_Dic.ContainsKey(contentId)) _dataContent_Dic.Add(contentId, new() { contentId = contentId });
        return true;
    }

    public override bool LateUpdateTable()
    {
        Evaluate_All();
        return true;
    }

    public override void Contract_PlayerData(PlayerData p_PlayerData)
    {
        base.Contract_PlayerData(p_PlayerData);
        foreach (DataContent content in _dataContent_Dic.Values) content.Contract_PlayerData(p_PlayerData);
    }

    public override void Contract_Data()
    {
        foreach (DataContent content in _dataContent_Dic.Values) content.Contract();
    }

    /// <summary>
    /// Not repeatable: a second call would subscribe the handlers of each content twice.
    /// </summary>
    public override void Contract_Event()
    {
        foreach (DataContent content in _dataContent_Dic.Values) content.Contract_Event();
    }

    public override void LateSetInitialData() => Evaluate_All();

    public DataContent? Get_DataContent(string p_ContentId) => _dataContent_Dic.GetValueOrDefault(p_ContentId);

    public void Apply_Refresh_DisableNoti()
    {
        foreach (DataContent content in _dataContent_Dic.Values) content.Apply_Refresh_DisableNoti();
    }

    /// <summary>Opens or closes everything by the rules of now, without events.</summary>
    private void Evaluate_All()
    {
        foreach (DataContent content in _dataContent_Dic.Values)
        {
            // Contents just added from the table have neither player data nor a row yet. Contract
            // needs the player data, and without the row Evaluate would see no condition and open
            // the content. The noti refresh comes last because it reads the result.
            content.Contract_PlayerData(playerData);
            content.Contract();
            content.Evaluate();
            content.Apply_Refresh_DisableNoti();
        }
    }
}
