/*
 * Keeps the level of one bonus and computes its values from a table row. The XML holds the group
 * type, level and level-up count, so player data and row must be attached again before
 * Contract_Data files the ability in its group. Apply_LevelUp and Apply_Set_Level keep the level
 * between 0 and the row's maximum and raise events once it is stored. Values are not cached, so
 * the getters follow the level at once.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>One levelled bonus. What it raises is its class, which the owner's table row names.</summary>
[XmlType("D_Ab")]
[XmlInclude(typeof(DataAbility_BuffStat))]
[XmlInclude(typeof(DataAbility_LongFloat))]
[XmlInclude(typeof(DataAbility_AssetEnergyChargeTime))]
[XmlInclude(typeof(DataAbility_AssetEnergyMaxCountByTime))]
[XmlInclude(typeof(DataAbility_AutoCombineTime))]
[XmlInclude(typeof(DataAbility_AutoOpenEgg))]
[XmlInclude(typeof(DataAbility_CombineJumpChance))]
[XmlInclude(typeof(DataAbility_CommonDragonCapacity))]
[XmlInclude(typeof(DataAbility_OfflineEfficiency))]
[XmlInclude(typeof(DataAbility_OfflineMarch))]
[XmlInclude(typeof(DataAbility_OpenEggJumpChance))]
[XmlInclude(typeof(DataAbility_RushPassStage))]
[XmlInclude(typeof(DataAbility_RushPassStageBonus))]
[XmlInclude(typeof(DataAbility_StartStageJump))]
[XmlInclude(typeof(DataAbility_StartStageJump2))]
[XmlInclude(typeof(DataAbility_UncommonDragonCapacity))]
public abstract partial class DataAbility
{
    /// <summary>
    /// These short element names are the saved format. After a rename, XmlSerializer by default
    /// skips the old element and the field keeps its default.
    /// </summary>
    [XmlElement("a")] public AbilityGroupType abilityGroupType;
    [XmlElement("b")] public int level;
    [XmlElement("c")] public long totalLevelUpCount;

    /// <summary>
    /// Not saved, so a loaded ability starts as unfiled and Contract_Data adds it to its group
    /// once.
    /// </summary>
    [XmlIgnore] public bool isAddedToAbilityGroup;
    /// <summary>
    /// Null until Contract_SubTableItem is called; the maximum level, names and values read it
    /// without a check.
    /// </summary>
    [XmlIgnore] public SubTableItem_Ability subTableItem = null!;
    [XmlIgnore] public PlayerData playerData = null!;

    public event Action? OnApplied_LevelUp;
    public event Action? OnApplied_LevelUpEarly;
    public event Action? OnApplied_LevelDown;
    public event Action? OnApplied_LevelChanged;
    public event Action? OnApplied_Unlock;

    public virtual string Category => subTableItem.abilityCategory;

    public virtual string StrName => subTableItem.StrName;

    public virtual string StrDesc => subTableItem.StrDesc;

    public bool IsLock => level == 0;

    public int MaxLevel => subTableItem.maxLevel;

    public bool IsMaxLevel => level >= MaxLevel;

    public SubPlayerData_Ability SubPlayerData_Ability => playerData.Get_SubPlayerData<SubPlayerData_Ability>();

    public AbilityGroup AbilityGroup => SubPlayerData_Ability.Get_AbilityGroup(abilityGroupType);

    public void Contract_PlayerData(PlayerData p_PlayerData) => playerData = p_PlayerData;

    public void Contract_SubTableItem(SubTableItem_Ability p_SubTableItem) => subTableItem = p_SubTableItem;

    /// <summary>
    /// Call this after player data and row are attached: filing goes through playerData, and the
    /// category normally comes from the row. The flag keeps repeated calls from listing the ability
    /// twice.
    /// </summary>
    public virtual void Contract_Data()
    {
        if (isAddedToAbilityGroup) return;
        AddToAbilityGroup();
        isAddedToAbilityGroup = true;
    }

    public void AddToAbilityGroup() => SubPlayerData_Ability.Add_Ability(this);

    public virtual void Apply_LevelUp(int p_Value)
    {
        bool wasLocked = IsLock;
        // The sum is made in long so that a large p_Value cannot overflow. At level 8 of 10,
        // adding 5 gives 10.
        level = (int)Math.Clamp((long)level + p_Value, 0, MaxLevel);
        if (wasLocked && !IsLock) OnApplied_Unlock?.Invoke();
        // These three events are raised even if the clamp left the level where it was, for example
        // at the maximum.
        OnApplied_LevelChanged?.Invoke();
        OnApplied_LevelUpEarly?.Invoke();
        OnApplied_LevelUp?.Invoke();
    }

    public void Apply_Set_Level(int p_Value)
    {
        // Compares the requested value before it is limited. At level 10 of 10, a request for 10
        // raises nothing, while a request for 12 stays at 10 and raises only
        // OnApplied_LevelChanged.
        if (p_Value == level) return;
        int previous = level;
        level = Math.Max(0, Math.Min(p_Value, MaxLevel));
        if (previous == 0 && level > 0) OnApplied_Unlock?.Invoke();
        OnApplied_LevelChanged?.Invoke();
        if (level > previous)
        {
            OnApplied_LevelUpEarly?.Invoke();
            OnApplied_LevelUp?.Invoke();
        }
        else if (level < previous)
        {
            OnApplied_LevelDown?.Invoke();
        }
    }

    public LongFloat Get_Value1(int p_Level) =>
        Get_Value(p_Level, subTableItem.value1_First, subTableItem.value1_AddPerLevel, subTableItem.value1_AddPerAdd);

    public LongFloat Get_Value1() => Get_Value1(level);

    /// <summary>
    /// Not capped at MaxLevel: at the maximum the formula is carried one level further.
    /// </summary>
    public LongFloat Get_NextValue1() => Get_Value1(level + 1);

    /// <summary>
    /// At level 0 this is the whole first value, as a locked ability is worth the default.
    /// </summary>
    public LongFloat Get_IncreaseValue1() => Get_NextValue1() - Get_Value1();

    public LongFloat Get_MaxValue1() => Get_Value1(MaxLevel);

    public LongFloat Get_Value2(int p_Level) =>
        Get_Value(p_Level, subTableItem.value2_First, subTableItem.value2_AddPerLevel, subTableItem.value2_AddPerAdd);

    public LongFloat Get_Value2() => Get_Value2(level);

    public LongFloat Get_NextValue2() => Get_Value2(level + 1);

    public LongFloat Get_IncreaseValue2() => Get_NextValue2() - Get_Value2();

    public LongFloat Get_MaxValue2() => Get_Value2(MaxLevel);

    /// <summary>
    /// Level 1 gives p_First, and each later step grows by twice p_AddPerAdd. With 10, 2 and 1,
    /// levels 1 to 4 give 10, 12, 16 and 22; level 4 is 10 + (2 + 1 * 2) * 3. Level 0 is handled
    /// apart, since the formula would otherwise give a locked ability a value.
    /// </summary>
    private static LongFloat Get_Value(int p_Level, LongFloat p_First, LongFloat p_AddPerLevel, LongFloat p_AddPerAdd) =>
        p_Level == 0 ? default : p_First + (p_AddPerLevel + p_AddPerAdd * Math.Max(0, p_Level - 2)) * (p_Level - 1);
}
