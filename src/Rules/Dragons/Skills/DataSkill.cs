/*
 * Joins a skill's ability to its owner stage, level cap and price, and keeps track of whether it
 * can be levelled up now. Contract_PlayerData must come before Contract_Data, which finds the
 * table rows; Contract_Event comes last, because its first check needs the rows, the owner and the
 * registered stages. Later changes of level, copies or skill points lead to
 * Apply_Refresh_IsEnableLevelUp, which raises an event only when the answer flips.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>One skill of a dragon stage. It also works for every later stage of the line.</summary>
[XmlType("D_Sk")]
public sealed class DataSkill
{
    [XmlElement("id")] public string skillId = "";
    [XmlElement("a")] public DataAbility dataAbility = null!;

    [XmlIgnore] public PlayerData playerData = null!;
    [XmlIgnore] public SubTableItem_Skill subTableItem = null!;
    [XmlIgnore] public SubTable_SkillLimitLevel skillLimitLevelSubTable = null!;
    [XmlIgnore] public DataCharacter ownerDataCharacter = null!;
    /// <summary>
    /// The stages whose copies make this skill usable, registered through
    /// Contract_OverEvolDataChar.
    /// </summary>
    [XmlIgnore] public List<DataCharacter> overEvolDataChar_List = [];
    /// <summary>
    /// The last known answer of IsEnableLevelUp, kept so that a refresh can tell whether it has
    /// changed.
    /// </summary>
    [XmlIgnore] public bool isEnableLevelUp;

    public event Action? OnApplied_LevelUp;
    public event Action? OnApplied_LevelChanged;
    public event Action? OnApplied_EnableLevelUp;
    public event Action? OnApplied_DisableLevelUp;

    public DataSkill()
    {
    }

    private DataSkill(SubTableItem_Skill p_SubTableItem_Skill, DataAbility p_DataAbility)
    {
        skillId = p_SubTableItem_Skill.skillId;
        dataAbility = p_DataAbility;
    }

    public int Level => dataAbility.level;

    public int MaxLevel => dataAbility.MaxLevel;

    public bool IsMaxLevel => dataAbility.IsMaxLevel;

    public bool IsLock => dataAbility.IsLock;

    /// <summary>The cap that the line's best stage allows.</summary>
    public int LimitLevel => ownerDataCharacter.DataEvolSet.Get_BestDataCharacter() is { } best
        ? skillLimitLevelSubTable.Get_SkillLimitLevel(ownerDataCharacter.CharSubTableItem.rarityId, best.EvolutionIndex)
        : 0;

    /// <summary>
    /// Without any stage in the line LimitLevel is 0, so this is true and levelling up is blocked.
    /// </summary>
    public bool IsLimitLevel => Level >= LimitLevel;

    public int Index => ownerDataCharacter.dataSkill_List.IndexOf(this);

    /// <summary>
    /// Asks whether the owner stage was ever obtained, while Is_AnyStageHeld asks for present
    /// copies of any registered stage.
    /// </summary>
    public bool NeverHave => !ownerDataCharacter.everHave;

    public string StrName => subTableItem.StrName;

    private string CostAssetId => ownerDataCharacter.CharSubTableItem.MainAttributeSubTableItem!.skillPointAssetId;

    /// <summary>New skills for the skill ids of a dragon row. An id that the tables don't know is logged and left out.</summary>
    public static List<DataSkill> Create_List(SubTableItem_Character p_SubTableItem_Character, Table p_Table)
    {
        List<DataSkill> skills = [];
        foreach (string id in p_SubTableItem_Character.skillId_List)
            if (p_Table.Get_SubTable<SubTable_Skill>().Get_Item(id) is { } row && DataAbility.Create(AbilityGroupType.Skill, row) is { } ability)
                skills.Add(new DataSkill(row, ability));
        return skills;
    }

    public void Contract_PlayerData(PlayerData p_PlayerData)
    {
        playerData = p_PlayerData;
        dataAbility.Contract_PlayerData(p_PlayerData);
    }

    public void Contract_Owner(DataCharacter p_DataCharacter) => ownerDataCharacter = p_DataCharacter;

    public void Contract_OverEvolDataChar(DataCharacter p_DataCharacter)
    {
        // The check lets the same stage be contracted repeatedly without being listed twice.
        if (!overEvolDataChar_List.Contains(p_DataCharacter)) overEvolDataChar_List.Add(p_DataCharacter);
    }

    public void Contract_Data()
    {
        subTableItem = playerData.table.Get_SubTable<SubTable_Skill>().Get_Item(skillId)!;
        skillLimitLevelSubTable = playerData.table.Get_SubTable<SubTable_SkillLimitLevel>();
        dataAbility.Contract_SubTableItem(subTableItem);
        dataAbility.Contract_Data();
    }

    public void Contract_Event()
    {
        // Set before any handler is added, so the starting state is not announced as a change.
        isEnableLevelUp = IsEnableLevelUp();
        dataAbility.OnApplied_LevelUp += () => OnApplied_LevelUp?.Invoke();
        dataAbility.OnApplied_LevelChanged += () => OnApplied_LevelChanged?.Invoke();
        // The price is paid from this asset, so a change of its count can turn levelling on or
        // off. If the asset isn't found, nothing is subscribed.
        playerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(CostAssetId)?.OnApplied_CountChanged += Apply_Refresh_IsEnableLevelUp;
    }

    /// <summary>
    /// The price comes last, so it is looked up only for a held skill below both caps.
    /// </summary>
    public bool IsEnableLevelUp() => Is_AnyStageHeld() && !IsMaxLevel && !IsLimitLevel && IsEnoughLevelUpCost();

    /// <summary>
    /// The price of the step from p_Level to the next level. With a base of 10 and 5 per level,
    /// level 3 costs 10 + 3 * 5 = 25.
    /// </summary>
    public int Get_LevelUpCost(int p_Level) => subTableItem.costLevel0Value + p_Level * subTableItem.costAddPerLevel;

    /// <summary>
    /// The end level itself is not paid for: 2 to 5 adds the prices at levels 2, 3 and 4. The sum
    /// is 0 when the end is not above the start.
    /// </summary>
    public int Get_LevelUpCost(int p_StartLevel, int p_EndLevel)
    {
        int cost = 0;
        for (int i = p_StartLevel; i < p_EndLevel; i++) cost += Get_LevelUpCost(i);
        return cost;
    }

    public AssetMoney Get_LevelUpCostAsset(int p_Level) =>
        AssetCountable.Create_Asset<AssetMoney>(CostAssetId, Get_LevelUpCost(p_Level), playerData)!;

    public AssetMoney Get_LevelUpCostAsset() => Get_LevelUpCostAsset(Level);

    public bool IsEnoughLevelUpCost() => playerData.SubPlayerData_Asset.IsEnough_Asset(Get_LevelUpCostAsset());

    public void Apply_Level_Up(int p_AddLevel)
    {
        dataAbility.Apply_LevelUp(p_AddLevel);
        // Must follow the level change, since both caps and the price are judged by the new level.
        Apply_Refresh_IsEnableLevelUp();
    }

    public void Apply_Set_Level(int p_Value)
    {
        dataAbility.Apply_Set_Level(p_Value);
        Apply_Refresh_IsEnableLevelUp();
    }

    public void Apply_Refresh_IsEnableLevelUp()
    {
        bool wasEnabled = isEnableLevelUp;
        // Stored before the events go out, so a handler that reads the field sees the new state.
        isEnableLevelUp = IsEnableLevelUp();
        if (isEnableLevelUp == wasEnabled) return;
        if (isEnableLevelUp) OnApplied_EnableLevelUp?.Invoke();
        else OnApplied_DisableLevelUp?.Invoke();
    }

    public void OnOwnerCharacterCountAdded() => Apply_Refresh_IsEnableLevelUp();

    public void OnOwnerCharacterCountRemoved() => Apply_Refresh_IsEnableLevelUp();

    /// <summary>
    /// Copies held now decide this, so using up the last one of all registered stages turns
    /// levelling off.
    /// </summary>
    private bool Is_AnyStageHeld()
    {
        foreach (DataCharacter stage in overEvolDataChar_List)
            if (stage.count > 0) return true;
        return false;
    }
}
