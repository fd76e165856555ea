/*
 * Files abilities by group and answers totals, lists and lock state by ability type and category
 * across the groups. Add_Ability fills the groups, while abilities such as DataAbility_LongFloat
 * register a starting value during their own Contract_Data. Totals begin with that starting value
 * and add what each filed ability reports. Queries and event subscriptions see only what has been
 * filed so far, so they belong after the owners' wiring.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>
/// Answers how much of one kind of bonus the player has, whoever grants it: skills, hold effects, artifacts, lab items.
/// Nothing here is saved; the abilities file themselves while their owners are wired.
/// </summary>
public sealed class SubPlayerData_Ability : SubPlayerData
{
    /// <summary>
    /// A category key of its own, used when a caller names none; it does not mean all categories.
    /// </summary>
    public const string NoCategory = "None";

    /// <summary>
    /// Enumerates in the order in which groups were first filed, so the lists collected across
    /// groups keep that order.
    /// </summary>
    private readonly OrderedDictionary<AbilityGroupType, AbilityGroup> _abilityGroup_Dic = [];
    /// <summary>
    /// Keyed by the type and category together, so the same ability type can start from a different
    /// amount in each category.
    /// </summary>
    private readonly Dictionary<(Type, string), LongFloat> _initialLongFloatValue1_Dic = [];
    private readonly Dictionary<(Type, string), LongFloat> _initialLongFloatValue2_Dic = [];

    public override void SetInitialData()
    {
    }

    public override void Contract_Data()
    {
    }

    [XmlIgnore] public OrderedDictionary<AbilityGroupType, AbilityGroup> AbilityGroup_Dic => _abilityGroup_Dic;

    public void Add_Ability(DataAbility p_DataAbility)
    {
        // A group comes into being with its first ability, so a missing key means nothing was
        // filed for it.
        if (!_abilityGroup_Dic.TryGetValue(p_DataAbility.abilityGroupType, out AbilityGroup? group))
            _abilityGroup_Dic.Add(p_DataAbility.abilityGroupType, group = new AbilityGroup());
        group.Add(p_DataAbility);
    }

    /// <summary>The first registration of a kind and category wins.</summary>
    public void Add_InitialLongFloatValue1(Type p_Type, string p_Category, LongFloat p_InitialValue) =>
        _initialLongFloatValue1_Dic.TryAdd((p_Type, p_Category), p_InitialValue);

    /// <summary>
    /// TryAdd ignores later registrations, as for value 1: three abilities that each register 10
    /// leave a start of 10, not 30.
    /// </summary>
    public void Add_InitialLongFloatValue2(Type p_Type, string p_Category, LongFloat p_InitialValue) =>
        _initialLongFloatValue2_Dic.TryAdd((p_Type, p_Category), p_InitialValue);

    /// <summary>
    /// A pair that was never registered gives the default LongFloat, which lets Sum run without a
    /// special case.
    /// </summary>
    public LongFloat Get_InitialLongFloatValue1(Type p_Type, string p_Category) =>
        _initialLongFloatValue1_Dic.GetValueOrDefault((p_Type, p_Category));

    public LongFloat Get_InitialLongFloatValue1<T>(string p_Category) where T : DataAbility => Get_InitialLongFloatValue1(typeof(T), p_Category);

    public LongFloat Get_InitialLongFloatValue2(Type p_Type, string p_Category) =>
        _initialLongFloatValue2_Dic.GetValueOrDefault((p_Type, p_Category));

    public LongFloat Get_InitialLongFloatValue2<T>(string p_Category) where T : DataAbility => Get_InitialLongFloatValue2(typeof(T), p_Category);

    /// <summary>An empty group when its tables brought no ability.</summary>
    public AbilityGroup Get_AbilityGroup(AbilityGroupType p_AbilityGroupType) =>
        _abilityGroup_Dic.TryGetValue(p_AbilityGroupType, out AbilityGroup? group) ? group : new AbilityGroup();

    public List<DataAbility> Get_DataAbility_List(Type p_AbilityType, AbilityGroupType p_AbilityGroupType, string p_Category) =>
        Get_AbilityGroup(p_AbilityGroupType).Get_List(p_AbilityType, p_Category);

    public List<DataAbility> Get_DataAbility_List(Type p_AbilityType, AbilityGroupType p_AbilityGroupType) =>
        Get_AbilityGroup(p_AbilityGroupType).Get_List(p_AbilityType);

    /// <summary>
    /// Unlike the overloads that take a group, this one searches all groups and gathers the matches
    /// in a new list.
    /// </summary>
    public List<DataAbility> Get_DataAbility_List(Type p_AbilityType, string p_Category) => Collect<DataAbility>(p_AbilityType, p_Category);

    /// <summary>
    /// Hands null to the groups as the category, where the overloads above hand over a category to
    /// match.
    /// </summary>
    public List<DataAbility> Get_DataAbility_List(Type p_AbilityType) => Collect<DataAbility>(p_AbilityType, null);

    public List<T> Get_DataAbility_List<T>() where T : DataAbility => Collect<T>(typeof(T), null);

    public List<T> Get_DataAbility_List<T>(string p_Category) where T : DataAbility => Collect<T>(typeof(T), p_Category);

    public List<T> Get_DataAbility_List<T>(AbilityGroupType p_AbilityGroupType) where T : DataAbility =>
        Get_AbilityGroup(p_AbilityGroupType).Get_List<T>();

    public List<T> Get_DataAbility_List<T>(AbilityGroupType p_AbilityGroupType, string p_Category) where T : DataAbility =>
        Get_AbilityGroup(p_AbilityGroupType).Get_List<T>(p_Category);

    /// <summary>
    /// Starting value plus the current value of each match: a start of 5 with abilities worth 2 and
    /// 3 gives 10. The lambda is static and captures nothing, so repeated calls need no new
    /// delegate.
    /// </summary>
    public LongFloat Get_Value1(Type p_AbilityType, string p_Category) =>
        Sum(p_AbilityType, p_Category, Get_InitialLongFloatValue1(p_AbilityType, p_Category), static ability => ability.Get_Value1());

    public LongFloat Get_Value1<T>(string p_Category = NoCategory) where T : DataAbility => Get_Value1(typeof(T), p_Category);

    public LongFloat Get_Value2(Type p_AbilityType, string p_Category) =>
        Sum(p_AbilityType, p_Category, Get_InitialLongFloatValue2(p_AbilityType, p_Category), static ability => ability.Get_Value2());

    public LongFloat Get_Value2<T>(string p_Category = NoCategory) where T : DataAbility => Get_Value2(typeof(T), p_Category);

    /// <summary>
    /// Uses the same starting value as Get_Value1 but adds each ability's maximum, so current and
    /// maximum totals can be compared directly.
    /// </summary>
    public LongFloat Get_MaxValue1<T>(string p_Category = NoCategory) where T : DataAbility =>
        Sum(typeof(T), p_Category, Get_InitialLongFloatValue1<T>(p_Category), static ability => ability.Get_MaxValue1());

    public LongFloat Get_MaxValue2<T>(string p_Category = NoCategory) where T : DataAbility =>
        Sum(typeof(T), p_Category, Get_InitialLongFloatValue2<T>(p_Category), static ability => ability.Get_MaxValue2());

    /// <summary>True when no ability of the kind is unlocked, also when there is none.</summary>
    public bool IsLock(Type p_AbilityType, string p_Category)
    {
        // The first unlocked ability settles the answer; groups without a list for this type and
        // category are skipped.
        foreach (AbilityGroup group in _abilityGroup_Dic.Values)
            if (group.Find_List(p_AbilityType, p_Category) is { } abilities)
                foreach (DataAbility ability in abilities)
                    if (!ability.IsLock) return false;
        return true;
    }

    public bool IsLock<T>(string p_Category = NoCategory) where T : DataAbility => IsLock(typeof(T), p_Category);

    /// <summary>
    /// Subscribes to the abilities filed at this moment; one filed later will not raise the event
    /// for this listener. The list is a copy made by Collect, so the walk does not touch the
    /// groups' own lists.
    /// </summary>
    public void Add_LevelUpEvent<T>(string p_Category, Action p_Event) where T : DataAbility
    {
        foreach (T ability in Get_DataAbility_List<T>(p_Category)) ability.OnApplied_LevelUp += p_Event;
    }

    public void Add_LevelUpEvent<T>(Action p_Event) where T : DataAbility => Add_LevelUpEvent<T>(NoCategory, p_Event);

    /// <summary>
    /// Pass a delegate equal to the one that was added, such as the same method on the same object;
    /// a newly written lambda would not match, and removing an absent handler does nothing.
    /// </summary>
    public void Remove_LevelUpEvent<T>(string p_Category, Action p_Event) where T : DataAbility
    {
        foreach (T ability in Get_DataAbility_List<T>(p_Category)) ability.OnApplied_LevelUp -= p_Event;
    }

    public void Remove_LevelUpEvent<T>(Action p_Event) where T : DataAbility => Remove_LevelUpEvent<T>(NoCategory, p_Event);

    public void Add_UnlockEvent<T>(string p_Category, Action p_Event) where T : DataAbility
    {
        foreach (T ability in Get_DataAbility_List<T>(p_Category)) ability.OnApplied_Unlock += p_Event;
    }

    public void Add_UnlockEvent<T>(Action p_Event) where T : DataAbility => Add_UnlockEvent<T>(NoCategory, p_Event);

    public void Remove_UnlockEvent<T>(string p_Category, Action p_Event) where T : DataAbility
    {
        foreach (T ability in Get_DataAbility_List<T>(p_Category)) ability.OnApplied_Unlock -= p_Event;
    }

    public void Remove_UnlockEvent<T>(Action p_Event) where T : DataAbility => Remove_UnlockEvent<T>(NoCategory, p_Event);

    // The battle asks for totals every frame, so this walks the filed lists themselves.
    private LongFloat Sum(Type p_AbilityType, string p_Category, LongFloat p_Initial, Func<DataAbility, LongFloat> p_Value)
    {
        LongFloat total = p_Initial;
        foreach (AbilityGroup group in _abilityGroup_Dic.Values)
            if (group.Find_List(p_AbilityType, p_Category) is { } abilities)
                foreach (DataAbility ability in abilities) total += p_Value(ability);
        return total;
    }

    /// <summary>
    /// p_AbilityType selects the abilities and T only types the result, which is how the overloads
    /// taking a Type can return a plain DataAbility list. The caller receives a fresh list and may
    /// change it.
    /// </summary>
    private List<T> Collect<T>(Type p_AbilityType, string? p_Category) where T : DataAbility
    {
        List<T> found = [];
        foreach (AbilityGroup group in _abilityGroup_Dic.Values) group.Collect(p_AbilityType, p_Category, found);
        return found;
    }
}
