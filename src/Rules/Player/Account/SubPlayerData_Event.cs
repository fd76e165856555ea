namespace ROzuredura;

/// <summary>The timed events that the server granted to the player.</summary>
public sealed class SubPlayerData_Event : SubPlayerData
{
    public List<DataEventItem> dataEventItem_List = [];

    public override void SetInitialData() => dataEventItem_List = [];

    public override void Contract_Data() { }

    public bool Apply_Set(List<DataEventItem> p_DataEventItem_List)
    {
        dataEventItem_List = p_DataEventItem_List;
        return true;
    }

    public bool Apply_Add(List<DataEventItem> p_DataEventItem_List)
    {
        dataEventItem_List.AddRange(p_DataEventItem_List);
        return true;
    }

    public bool Apply_Add(DataEventItem p_DataEventItem)
    {
        dataEventItem_List.Add(p_DataEventItem);
        return true;
    }
}

public sealed class DataEventItem
{
    public string id = "";
    public EventItemType eventType;
    public DateTime startTime;
    public DateTime endTime;
}

public enum EventItemType
{
    /// <summary>The server grants most events without a kind; an unnamed value could not be written.</summary>
    NONE,
    SEVENDAY,
    HOTTIME,
    QUEST,
}
