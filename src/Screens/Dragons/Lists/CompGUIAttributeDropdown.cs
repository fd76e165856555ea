/*
 * Fills a dropdown with the attributes of the game table and reports a choice as an attribute id
 * rather than an index. Listeners to OnSelected therefore need not know the order of the options.
 */
namespace ROzuredura;

/// <summary>Chooses an attribute, or all of them.</summary>
public sealed class CompGUIAttributeDropdown : Component
{
    public required Dropdown dropdown;

    private readonly List<AttributeDropDownItem> _attributeDropDownItem_List = [];

    public readonly record struct AttributeDropDownItem(string name, string attributeId);

    /// <summary>Carries an empty id for all.</summary>
    public ConfiguredEvent<string> OnSelected { get; } = new();

    protected override void WhenCreated()
    {
        dropdown.onValueChanged.Add(OnValueChanged);
        // Stands first, so index 0 means all attributes.
        _attributeDropDownItem_List.Add(new(JTableManager.Get_String(Str_UI_DragonList_Uncommon_SortAttributeAll), ""));
        foreach (SubTableItem_Attribute row in JTableManager.RootTable!.Get_SubTable<SubTable_Attribute>().tableItem_Dic.Values)
            _attributeDropDownItem_List.Add(new(JTableManager.Get_String(row.strId_Name1), row.attributeId));
        // The names are taken from the list in its own order, because OnValueChanged looks the id
        // up by the option's index.
        dropdown.options.AddRange(_attributeDropDownItem_List.Select(static item => item.name));
    }

    public void OnValueChanged(int p_OptionIndex) => OnSelected.Invoke(_attributeDropDownItem_List[p_OptionIndex].attributeId);
}
