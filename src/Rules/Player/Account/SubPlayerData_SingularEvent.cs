namespace ROzuredura;

/// <summary>The milestones of the account that are reported to analytics once each.</summary>
public sealed class SubPlayerData_SingularEvent : SubPlayerData
{
    public SerializableDictionary<string, DataSingularEventItem> dataEventItemDic = [];

    public override void SetInitialData() { }

    public override void Contract_Data() { }
}

public sealed class DataSingularEventItem
{
    public bool achieved;

    /// <summary>It was reported.</summary>
    public bool fired;
}
