/*
 * Small views that each turn one fact about a dragon into a choice between looks. Most follow the
 * same path: an event or a setter calls Refresh, and the look is chosen from the current data, not
 * from what the event carries. The exceptions are the selector, which goes by a flag set from
 * outside, and the battle view, which joins two inputs that arrive separately.
 */
namespace ROzuredura;

public sealed class CompGUIViewCharCountState : CompGUIView<DataCharacter>, IDataEventCharacter_CountChanged
{
    public GUIState emptyState = new(), lockState = new(), haveState = new(), hadState = new();

    /// <summary>
    /// Null must come first, as the other arms read the record. Never owned is tested before the
    /// count, so a count of 0 means Had only for a dragon that the player once held.
    /// </summary>
    public override void Refresh() =>
        (Data switch { null => emptyState, { everHave: false } => lockState, { count: <= 0 } => hadState, _ => haveState }).Apply();

    public void OnCharCountChanged(DataCharacter p_DataCharacter) => Refresh();
}

public sealed class CompGUIViewCharLevelState : CompGUIView<DataCharacter>, IDataEventCharacter_LevelChanged, IDataEventBasic_GoddessLevelChanged
{
    public GUIState defaultState = new(), limitState = new(), maxState = new();

    public void OnCharLevelChanged(DataCharacter p_DataCharacter) => Refresh();

    public void OnGoddessLevelChanged() => Refresh();

    /// <summary>
    /// The maximum is tested before the limit, so a dragon for which both hold shows maxState.
    /// </summary>
    protected override void Show(DataCharacter p_Data) => (p_Data.IsMaxLevel ? maxState : p_Data.IsLimitLevel ? limitState : defaultState).Apply();
}

/// <summary>Whether the player protects the dragon from being turned into souls.</summary>
public sealed class CompGUIViewCharExtractableState : CompGUIView<DataCharacter>, IDataEventCharacter_ExtractableChanged
{
    public GUIState extractableState = new(), unextractableState = new();

    public void OnExtractableChanged(DataCharacter p_DataCharacter) => Refresh();

    protected override void Show(DataCharacter p_Data) => (p_Data.isExtractable ? extractableState : unextractableState).Apply();
}

public sealed class CompGUIViewCharSkillState : CompGUIView<DataCharacter>,
    IDataEventCharacter_SkillLevelUpEnabled, IDataEventCharacter_SkillLevelUpDisabled
{
    public GUIState enableSkillUpState = new(), disableSkillUpState = new();

    public void OnSkillLevelUpEnabled(DataCharacter p_DataCharacter) => Refresh();

    public void OnSkillLevelUpDisabled(DataCharacter p_DataCharacter) => Refresh();

    protected override void Show(DataCharacter p_Data) => (p_Data.IsEnableSkillLevelUp() ? enableSkillUpState : disableSkillUpState).Apply();
}

/// <summary>Whether an essence suits the dragon. Another asset is none.</summary>
public sealed class CompGUIViewCharAssetAttributeEnableState : CompGUIView<DataCharacter>, ISet<Asset>
{
    public GUIState enableState = new(), disableState = new();

    /// <summary>
    /// Null until an essence has been set, and again after an asset of another kind.
    /// </summary>
    private AssetAttributeEssence? _assetAttributeEssence;

    public void Set(Asset p_T)
    {
        // The cast gives null for another kind of asset, which replaces the former essence so that
        // it can't be compared any more.
        _assetAttributeEssence = p_T as AssetAttributeEssence;
        Refresh();
    }

    protected override void Show(DataCharacter p_Data)
    {
        // Without an essence neither look is applied, so the one applied last stays.
        if (_assetAttributeEssence != null)
            (p_Data.DataEvolSet.AttributeId == _assetAttributeEssence.AttributeId ? enableState : disableState).Apply();
    }
}

/// <summary>One copy of the price of an evolution: the player has as many as their count says.</summary>
public sealed class CompGUIViewCharEvolUpCostCharState : CompGUIView<DataCharacter>, IIndexer
{
    public GUIState enoughState = new(), notEnoughState = new();

    /// <summary>
    /// Counted from 0. Setting it redraws at once, so an element that gets its place in a list
    /// after it was built shows the right look.
    /// </summary>
    public int Index
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    /// <summary>
    /// With a count of 2, the copies at index 0 and 1 are enough and the one at index 2 is not.
    /// </summary>
    protected override void Show(DataCharacter p_Data) => (Index < p_Data.count ? enoughState : notEnoughState).Apply();
}

/// <summary>A stage among others of which one is shown. Whoever shows it says so.</summary>
public sealed class CompGUIViewCharSelector : CompGUIView, ISet<DataCharacter>, ISet<SubTableItem_Character>
{
    public GUIState selectState = new(), deselectState = new();
    public string charId = "";
    public bool selected;

    public string CharId => charId;

    public bool Selected
    {
        get => selected;
        set
        {
            selected = value;
            Refresh();
        }
    }

    public override void Refresh() => (selected ? selectState : deselectState).Apply();

    /// <summary>
    /// Null keeps the former id. Nothing is redrawn, since the look depends on selected alone.
    /// </summary>
    public void Set(DataCharacter p_T) => charId = p_T?.characterId ?? charId;

    public void Set(SubTableItem_Character p_T) => charId = p_T?.id ?? charId;
}

/// <summary>Whether the dragon is among those who fight.</summary>
public sealed class CompGUIViewCharEnterBattleState : Component, ISet<DataCharacter>
{
    public GUIState enterBattleState = new(), nonEnterBattlenState = new();

    private DataCharacter? _dataCharacter;
    /// <summary>
    /// The caller's list is held, not a copy, so a later change to it shows only after the next
    /// Refresh.
    /// </summary>
    private List<string>? _charId_List;

    public void Set(DataCharacter p_T)
    {
        _dataCharacter = p_T;
        Refresh();
    }

    public void Set_CharId_List(List<string> p_CharId_List)
    {
        _charId_List = p_CharId_List;
        Refresh();
    }

    /// <summary>
    /// The dragon and the list may come in either order. Until both are there, the dragon counts as
    /// not fighting.
    /// </summary>
    public void Refresh() =>
        (_dataCharacter != null && _charId_List?.Contains(_dataCharacter.characterId) == true ? enterBattleState : nonEnterBattlenState).Apply();
}
