/*
 * Offers one option for each EvolSetFilterType, captioned with its name and the number of lines it
 * leaves. WhenCreated makes room for the captions, SetList works them out for a team, and a choice
 * goes out through OnSelected. Option index and enum value are the same number, so the code casts
 * between them.
 */
namespace ROzuredura;

/// <summary>Chooses which dragons a list shows, and tells how many each choice leaves.</summary>
public sealed class CompGUIEvolSetFilterDropdown : Component
{
    public required Dropdown dropdown;
    public Text? selectedText;
    public Color nameColor = Color.Black, countColor = Color.Black, selectedNameColor = Color.Black, selectedCountColor = Color.Black;

    private readonly Item[] _itemArray = new Item[(int)EvolSetFilterType.Length];

    public readonly record struct Item(string name, int count);

    public ConfiguredEvent<EvolSetFilterType> OnSelected { get; } = new();

    public int Index { get => dropdown.value; set => dropdown.value = value; }

    private static SubPlayerData_Character Characters => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>();

    protected override void WhenCreated()
    {
        dropdown.onValueChanged.Add(OnValueChanged);
        dropdown.options.Clear();
        // SetList writes captions by index, so the options need their full length beforehand.
        dropdown.options.AddRange(Enumerable.Repeat("", _itemArray.Length));
    }

    public void Select(EvolSetFilterType p_Type) => Index = (int)p_Type;

    /// <summary>
    /// Counts do not follow the data by themselves: call this again when the team or the dragons
    /// have changed. Names and counts are kept, since the selected one is drawn a second time in
    /// other colours.
    /// </summary>
    public void SetList(DataTeamPreset p_DataTeamPreset)
    {
        for (int i = 0; i < _itemArray.Length; i++)
        {
            var type = (EvolSetFilterType)i;
            _itemArray[i] = new(GetFilterName(type), GetFilterCount(type, p_DataTeamPreset));
            dropdown.options[i] = GetRichText(nameColor, _itemArray[i].name, countColor, _itemArray[i].count);
        }
        RefreshSelectedItem();
    }

    /// <summary>
    /// Before the first SetList the item is still default and would read as an empty name with (0).
    /// </summary>
    public void RefreshSelectedItem() =>
        selectedText?.text = GetRichText(selectedNameColor, _itemArray[Index].name, selectedCountColor, _itemArray[Index].count);

    public void OnValueChanged(int p_Index)
    {
        // This reads Index, not p_Index, so it relies on the dropdown having taken its new value
        // already.
        RefreshSelectedItem();
        OnSelected.Invoke((EvolSetFilterType)p_Index);
    }

    public static string GetFilterName(EvolSetFilterType p_Type) => JTableManager.Get_String($"Str_UI_DragonList_Uncommon_FilterTitle{p_Type}");

    /// <summary>Counts the lines with a dragon left. The list itself also shows those that have none.</summary>
    public static int GetFilterCount(EvolSetFilterType p_Type, DataTeamPreset p_DataTeamPreset) => p_Type == EvolSetFilterType.OnlyTeam
        ? p_DataTeamPreset.GetDataEvolSetListIncludeServant().Count
        : AlignUtil.ToFilter(
            Characters.dataEvolSet_Dic.Values.Where(static line => line.CharacterType != CharacterType.Common && line.HasCharacter),
            p_Type, p_DataTeamPreset).Count;

    public static string GetRichText(Color p_NameColor, string p_Name, Color p_CountColor, int p_Count) =>
        $"<color=#{p_NameColor.ToHex()}>{p_Name}</color> <color=#{p_CountColor.ToHex()}>({p_Count})</color>";
}
