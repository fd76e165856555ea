/*
 * Files abilities first by runtime class and then by category, creating missing entries in Add.
 * Reading creates none: an unknown class or category gives an empty result. Some readers return
 * the stored collections and others build a new list through Collect, which matters to a caller
 * that wants to change the result.
 */
namespace ROzuredura;

/// <summary>The abilities of one kind of owner, by class and category, each list in filing order.</summary>
public sealed class AbilityGroup
{
    private readonly OrderedDictionary<Type, OrderedDictionary<string, List<DataAbility>>> _ability_Dic = [];

    /// <summary>
    /// GetType is the exact class, so a DataAbility_AutoOpenEgg is not found under
    /// DataAbility_LongFloat. Adding the same ability twice lists it twice.
    /// </summary>
    public void Add(DataAbility p_DataAbility)
    {
        if (!_ability_Dic.TryGetValue(p_DataAbility.GetType(), out var categories))
            _ability_Dic.Add(p_DataAbility.GetType(), categories = []);
        if (!categories.TryGetValue(p_DataAbility.Category, out var abilities))
            categories.Add(p_DataAbility.Category, abilities = []);
        abilities.Add(p_DataAbility);
    }

    /// <summary>
    /// For a filed class this is the stored dictionary itself, so changing it changes the group.
    /// </summary>
    public OrderedDictionary<string, List<DataAbility>> Get_Category_Dic(Type p_Type) =>
        _ability_Dic.TryGetValue(p_Type, out var categories) ? categories : [];

    public OrderedDictionary<string, List<DataAbility>> Get_Category_Dic<T>() where T : DataAbility => Get_Category_Dic(typeof(T));

    /// <summary>
    /// Returns the stored list when there is one, unlike the other overloads, which fill a new
    /// list.
    /// </summary>
    public List<DataAbility> Get_List(Type p_Type, string p_Category) => Find_List(p_Type, p_Category) ?? [];

    public List<DataAbility> Get_List(Type p_Type) => Collect<DataAbility>(p_Type, null, []);

    public List<T> Get_List<T>() where T : DataAbility => Collect<T>(typeof(T), null, []);

    public List<T> Get_List<T>(string p_Category) where T : DataAbility => Collect<T>(typeof(T), p_Category, []);

    internal List<DataAbility>? Find_List(Type p_Type, string p_Category) =>
        _ability_Dic.TryGetValue(p_Type, out var categories) && categories.TryGetValue(p_Category, out var abilities) ? abilities : null;

    /// <summary>
    /// Appends to p_Found and returns that same list, so results can be gathered across calls. A
    /// null category takes in all categories, and the cast throws if the filed abilities are not of
    /// type T.
    /// </summary>
    internal List<T> Collect<T>(Type p_Type, string? p_Category, List<T> p_Found) where T : DataAbility
    {
        if (!_ability_Dic.TryGetValue(p_Type, out var categories)) return p_Found;
        foreach (var (category, abilities) in categories)
            if (p_Category == null || p_Category == category) p_Found.AddRange(abilities.Cast<T>());
        return p_Found;
    }
}
