/*
 * Fills a dropdown with the sort orders for a list of dragons and reports the chosen one through
 * OnSelected. WhenCreated puts each order into _typeList in the same step as its caption goes into
 * the options, so OnValueChanged can turn an index back into an order.
 */
namespace ROzuredura;

/// <summary>Chooses the order of a list of dragons.</summary>
public sealed class CompGUICharAlignDropdown : Component
{
    public required Dropdown dropdown;

    /// <summary>
    /// A skipped name order can shift those after it, so an option index must be looked up here and
    /// not cast to the enum.
    /// </summary>
    private readonly List<CharSortingDropType> _typeList = [];

    public ConfiguredEvent<CharSortingDropType> OnSelected { get; } = new();

    /// <summary>Where letters have no order, names are not offered.</summary>
    protected override void WhenCreated()
    {
        dropdown.onValueChanged.Add(OnValueChanged);
        for (CharSortingDropType type = 0; type < CharSortingDropType.Length; type++)
        {
            if (type is CharSortingDropType.NameAsec or CharSortingDropType.NameDesc && !ROzureduraConfig.CanSortingLanguage) continue;
            _typeList.Add(type);
            dropdown.options.Add(Get_AlignDropString(type));
        }
    }

    public void OnValueChanged(int p_OptionIndex) => OnSelected.Invoke(_typeList[p_OptionIndex]);

    public static string Get_AlignDropString(CharSortingDropType p_Type)
    {
        // Gives the tail of the text key: PowerDesc becomes PowerHigh, but for names the ascending
        // order is the High one. An order without a case ends as an empty caption.
        string? name = p_Type switch
        {
            CharSortingDropType.PowerDesc => "PowerHigh",
            CharSortingDropType.PowerAesc => "PowerLow",
            CharSortingDropType.RarityDesc => "RarityHigh",
            CharSortingDropType.RarityAesc => "RarityLow",
            CharSortingDropType.LevelDesc => "LevelHigh",
            CharSortingDropType.LevelAsec => "LevelLow",
            CharSortingDropType.NameAsec => "NameHigh",
            CharSortingDropType.NameDesc => "NameLow",
            CharSortingDropType.TakeDesc => "GetHigh",
            CharSortingDropType.TakeAsec => "GetLow",
            _ => null,
        };
        return name == null ? "" : JTableManager.Get_String($"Str_UI_DragonList_Uncommon_SortAllign{name}");
    }
}
