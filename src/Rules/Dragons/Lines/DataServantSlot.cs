using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>A place where another line serves this one: it lends stats to its master and fights beside it.</summary>
public sealed class DataServantSlot
{
    public const int MaxCount = 2;

    public int level;
    public string? evolSetId;
    public bool isOpen;

    private PlayerData _playerData = null!;

    public event Action? OnApplied_Bind;
    public event Action? OnApplied_Unbind;
    public event Action? OnApplied_LevelChanced;

    /// <summary>0 is the left slot, 1 the right one.</summary>
    [XmlIgnore] public int Index { get; private set; }

    [XmlIgnore] public DataEvolutionSet Owner { get; private set; } = null!;

    /// <summary>The line that serves here.</summary>
    [XmlIgnore] public DataEvolutionSet? DataEvolSet { get; private set; }

    public int MaxLevel => LastRow.level;

    public bool IsMaxLevel => level >= MaxLevel;

    public bool IsEquiped => !string.IsNullOrEmpty(evolSetId);

    /// <summary>The big star of the owner's first stage that opens this slot.</summary>
    public string NeedStarSpriteName =>
        Owner.DataCharacter_List.Find(
            stage => stage.CharSubTableItem.EvolutionSubTableItem?.servantSlotCount == OpenedBefore + 1)?.CharSubTableItem.BigStarSpriteName ?? "";

    /// <summary>A closed slot that was swapped to the left still opens after the other one.</summary>
    private int OpenedBefore => isOpen ? Index : Owner.dataServantSlot_Array.Count(slot => slot.isOpen || slot.Index < Index);

    private SubTable_ServantSlotLevel Levels => _playerData.table.Get_SubTable<SubTable_ServantSlotLevel>();

    private SubTableItem_ServantSlotLevel LastRow => Levels.tableItem_Dic.GetAt(Levels.tableItem_Dic.Count - 1).Value;

    public void Contract_PlayerData(PlayerData p_PlayerData) => _playerData = p_PlayerData;

    public void Contract_Owner(DataEvolutionSet p_Owner) => Owner = p_Owner;

    public void Contract_Index(int p_Index) => Index = p_Index;

    public void Contract_Data()
    {
        if (IsEquiped) DataEvolSet = _playerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataEvolutionSet(evolSetId!);
    }

    public float Get_Multiply(int p_Level) => (Levels.TryGet_Item(p_Level) ?? LastRow).multiply;

    public float Get_Multiply() => Get_Multiply(level);

    /// <summary>What the servant adds to every stage of the owner: its power, turned into stats.</summary>
    public Stat Get_StatForMaster()
    {
        if (!isOpen || DataEvolSet is not { SubTableItem.PowerConversionRevisionPairStat: { } revision }) return new Stat();
        if (DataEvolSet.Get_BestDataCharacter() is not { } servant) return new Stat();
        float power = servant.Get_StatForServant().Get_PowerAmount(_playerData.table);
        return power * (revision.multipleStat * (Get_Multiply() + 1)) + revision.addStat;
    }

    /// <summary>The stat with which the servant itself fights.</summary>
    public Stat Get_StatForServant() => isOpen && DataEvolSet != null ? DataEvolSet.Get_StatAsServant() : new Stat();

    /// <summary>The price of the next level, in the owner's essence; none past the table's end.</summary>
    public AssetCountable? Get_LevelUpCostAsset() =>
        Levels.TryGet_Item(level) is { } row ? Create_Cost(row.attributeEssenceCount) : null;

    public AssetCountable? Get_LevelUpCostAssetFromZero(int p_ToLevel)
    {
        int count = 0;
        for (int i = 0; i < p_ToLevel; i++)
        {
            if (Levels.TryGet_Item(i) is not { } row) return null;
            count += row.attributeEssenceCount;
        }
        return Create_Cost(count);
    }

    public bool Apply_Bind(DataEvolutionSet? p_DataEvolutionSet)
    {
        if (p_DataEvolutionSet == null)
        {
            RulesLog.Error("p_DataEvolutionSet은 null일 수 없습니다.");
            return false;
        }
        DataEvolSet = p_DataEvolutionSet;
        evolSetId = p_DataEvolutionSet.evolSetId;
        Owner.Invoke_TotalStatChanged();
        Invoke_OnBind();
        return true;
    }

    public void Apply_Unbind()
    {
        DataEvolSet = null;
        evolSetId = "";
        Owner.Invoke_TotalStatChanged();
        Invoke_OnUnbind();
    }

    public void Invoke_OnBind() => OnApplied_Bind?.Invoke();

    public void Invoke_OnUnbind() => OnApplied_Unbind?.Invoke();

    public void Invoke_OnLevelChanged() => OnApplied_LevelChanced?.Invoke();

    private AssetCountable? Create_Cost(int p_Count) =>
        AssetCountable.Create_Asset(AttributeId.ToAssetId(Owner.AttributeId), p_Count, _playerData);
}
