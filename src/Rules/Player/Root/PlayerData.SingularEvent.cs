namespace ROzuredura;

public sealed partial class PlayerData
{
    /// <summary>Marks a one-shot milestone as reached. It is reported before the next flush.</summary>
    public bool Apply_Satisfy_SingularEvent(string p_EventId)
    {
        SerializableDictionary<string, DataSingularEventItem> events = Get_SubPlayerData<SubPlayerData_SingularEvent>().dataEventItemDic;
        if (!events.TryGetValue(p_EventId, out DataSingularEventItem? item)) events.Add(p_EventId, item = new());
        item.achieved = true;
        return true;
    }
}
