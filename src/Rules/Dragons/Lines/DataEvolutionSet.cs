/*
 * Keeps the state that the stages of a line share and connects it to its stages, servant slots,
 * master and player data. Setup has a fixed order: Contract_PlayerData opens the way to the
 * tables, Contract_Data links slots, stages and master, and Contract_Event subscribes to them and
 * works out the first pair stats. From then on the line passes count, skill and stat changes of
 * its stages on through its own events, and reports stat changes to the master it serves. The
 * table row and the stage list are cached until the player data is contracted again.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>A species line: what all evolution stages of one dragon share, from the level to the servants.</summary>
public sealed partial class DataEvolutionSet
{
    public string evolSetId = "";
    public int level;
    public int expStep;
    public int awakeningLevel;

    /// <summary>The skill chosen at each awakening level; −1 while none is.</summary>
    public List<int> awakeningSKillIndexList = [];

    public int bestLevel;
    public long totalLevelUpCount;
    public string? masterId;
    public DataServantSlot[] dataServantSlot_Array = [];
    public string? parentId;
    public string[]? childIdArray;

    // What the last experience change started from and added, for views that show the way.
    [XmlIgnore] public int prevLevel;
    [XmlIgnore] public int prevExpStep;
    [XmlIgnore] public int addedExpStep;

    /// <summary>
    /// Null until Contract_PlayerData runs; SubTableItem and the stage list can't be looked up
    /// before that.
    /// </summary>
    [XmlIgnore] public PlayerData playerData = null!;
    [XmlIgnore] public SubPlayerData_Character subPlayerData_Character = null!;

    /// <summary>The first stage. Its row gives the line its type, rarity and attribute.</summary>
    [XmlIgnore] public DataCharacter majorDataCharacter = null!;

    private SubTableItem_EvolutionSet? _subTableItem;
    private List<DataCharacter>? _dataCharacter_List;

    public event Action? OnApplied_CharCountChanged;
    public event Action<long>? OnApplied_LevelChanged;
    public event Action<long>? OnApplied_ExpStepChanged;
    public event Action? OnApplied_MaxLevel;
    public event Action? OnApplied_SkillLevelUp;
    public event Action? OnApplied_SkillLevelChanged;
    public event Action? OnStatChangedEvent;
    public event Action? OnApplied_ServantSlotSwapped;

    /// <summary>
    /// The XML serializer creates a line through this constructor and then fills its public fields.
    /// </summary>
    public DataEvolutionSet()
    {
    }

    public DataEvolutionSet(Table p_Table, SubTableItem_EvolutionSet p_SubTableItem)
    {
        evolSetId = p_SubTableItem.evolutionSetId;
        level = 1;
        childIdArray = ["", ""];
        dataServantSlot_Array = new DataServantSlot[p_Table.Get_ConfigInt(ConfigId.ServantSlotMaxCount)];
        // The new array holds only nulls, while the setup loops call every slot without a check.
        // Each place therefore gets a slot, which starts closed and empty.
        for (int i = 0; i < dataServantSlot_Array.Length; i++) dataServantSlot_Array[i] = new();
        Apply_Table(p_SubTableItem);
    }

    public SubTableItem_EvolutionSet SubTableItem =>
        _subTableItem ??= playerData.table.Get_SubTable<SubTable_EvolutionSet>().Get_Item(evolSetId)!;

    /// <summary>The stages in evolution order.</summary>
    [XmlIgnore] public List<DataCharacter> DataCharacter_List => _dataCharacter_List ?? Cache_DataCharacter_List();

    /// <summary>The line that this one serves.</summary>
    [XmlIgnore] public DataEvolutionSet? Master { get; private set; }

    /// <summary>Gives awakening levels that the row has gained a place for their skill.</summary>
    public void Apply_Table(SubTableItem_EvolutionSet p_SubTableItem)
    {
        while (awakeningSKillIndexList.Count < p_SubTableItem.awakeningMaxLevel) awakeningSKillIndexList.Add(-1);
    }

    /// <summary>
    /// Both caches are dropped because they hold objects reached through the previous player data;
    /// the next read looks them up again.
    /// </summary>
    public void Contract_PlayerData(PlayerData p_PlayerData)
    {
        playerData = p_PlayerData;
        _subTableItem = null;
        _dataCharacter_List = null;
        foreach (DataServantSlot slot in dataServantSlot_Array) slot.Contract_PlayerData(p_PlayerData);
    }

    public void Contract_Data()
    {
        subPlayerData_Character = playerData.Get_SubPlayerData<SubPlayerData_Character>();
        for (int i = 0; i < dataServantSlot_Array.Length; i++)
        {
            // Index and owner are left out of the XML, so they are given to each slot again here,
            // the index from its place in the array.
            dataServantSlot_Array[i].Contract_Index(i);
            dataServantSlot_Array[i].Contract_Owner(this);
            dataServantSlot_Array[i].Contract_Data();
        }
        // Builds the list anew even if an earlier read has cached it, so stages that the player
        // data has gained since then are included.
        Cache_DataCharacter_List();
        // Only masterId is serialized; the reference is found again from it.
        Master = HasMaster ? subPlayerData_Character.Get_DataEvolutionSet(masterId!) : null;
        // Stays null, despite its type, when the line has no stage. That is logged, and
        // CharacterType, RarityId and AttributeId then fall back to defaults.
        majorDataCharacter = DataCharacter_List.FirstOrDefault()!;
        if (majorDataCharacter == null) RulesLog.Error($"EvolSetId : {evolSetId}");
    }

    /// <summary>
    /// Run this after Contract_Data and once for each set of stages and slots: a second call would
    /// add the handlers again, and each change would be announced twice.
    /// </summary>
    public void Contract_Event()
    {
        foreach (DataCharacter stage in DataCharacter_List)
        {
            stage.OnApplied_CountChanged += OnCharCountChanged;
            stage.OnTotalStatChangedEvent += OnCharStatChanged;
            stage.OnApplied_EnabledSkillLevelChanged += () => OnApplied_SkillLevelChanged?.Invoke();
            stage.OnApplied_SkillLevelUp += () => OnApplied_SkillLevelUp?.Invoke();
        }
        foreach (DataServantSlot slot in dataServantSlot_Array)
        {
            slot.OnApplied_Bind += Invoke_TotalStatChanged;
            slot.OnApplied_Unbind += Invoke_TotalStatChanged;
        }
        // These first refreshes take in the levels that abilities already have; the handlers added
        // below react only to later changes.
        Refresh_ArtifactPairStat();
        Refresh_GoddessShopItemPairStat();
        Refresh_HoldEffectPairStat();
        foreach (DataAbility_BuffStat ability in Get_SatisfiedAbility_List(AbilityGroupType.Artifact))
            ability.OnApplied_LevelChanged += Refresh_ArtifactPairStat;
        foreach (DataAbility_BuffStat ability in Get_SatisfiedAbility_List(AbilityGroupType.GoddessShopItem))
            ability.OnApplied_LevelChanged += Refresh_GoddessShopItemPairStat;
    }

    /// <summary>
    /// Follows the order of the table rows but skips those without a stage in the player data. A
    /// position in this list can therefore differ from the row's position in CharItem_List.
    /// </summary>
    private List<DataCharacter> Cache_DataCharacter_List()
    {
        _dataCharacter_List = [];
        var characters = playerData.Get_SubPlayerData<SubPlayerData_Character>();
        foreach (SubTableItem_Character row in SubTableItem.CharItem_List ?? [])
            if (characters.Get_DataCharacter(row.id) is { } stage) _dataCharacter_List.Add(stage);
        return _dataCharacter_List;
    }

    /// <summary>
    /// The terms are tested when the result is enumerated. Contract_Event does that once, so it
    /// follows just the abilities that match the line at that moment.
    /// </summary>
    private IEnumerable<DataAbility_BuffStat> Get_SatisfiedAbility_List(AbilityGroupType p_AbilityGroupType) =>
        playerData.Get_SubPlayerData<SubPlayerData_Ability>().Get_DataAbility_List<DataAbility_BuffStat>(p_AbilityGroupType)
            .Where(ability => ability.IsSatisfiedTerms(this));

    private void OnCharCountChanged()
    {
        // Slots come before the event, so its listeners already see a slot that the new count has
        // opened.
        Apply_TryOpen_ServantSlot();
        OnApplied_CharCountChanged?.Invoke();
    }

    private void OnCharStatChanged()
    {
        // A servant lends its power to its master, so a change here alters the master's totals
        // too.
        Master?.Invoke_TotalStatChanged();
        OnStatChangedEvent?.Invoke();
    }
}
