/*
 * Draws an attribute from its table row. Two views put the row's sprite names on an image, and a
 * third picks a GUIState by the attribute's id. The group works from the other end: its Refresh
 * reads the attribute rows from the root table and hands one to each element it fills.
 */
namespace ROzuredura;

public sealed class CompGUIViewAttributeIcon : CompGUIView<SubTableItem_Attribute>
{
    public Image? iconImage;

    protected override void Show(SubTableItem_Attribute p_Data)
    {
        // An empty name leaves the image with the sprite it already has.
        if (p_Data.iconSpriteName != "") iconImage?.spriteName = p_Data.iconSpriteName;
    }
}

public sealed class CompGUIViewAttributeBg : CompGUIView<SubTableItem_Attribute>
{
    public Image? bgImage;

    protected override void Show(SubTableItem_Attribute p_Data)
    {
        if (p_Data.bgSpriteName != "") bgImage?.spriteName = p_Data.bgSpriteName;
    }
}

/// <summary>A look for each attribute; the first one listed counts.</summary>
public sealed class CompGUIViewAttributeState : CompGUIView<SubTableItem_Attribute>
{
    public GUIState fallbackState = new();
    public OptionalState[] optionalStateArray = [];

    public sealed record OptionalState(string attributeId, GUIState? state);

    /// <summary>
    /// An option whose state is null still ends the search, so the fallback is applied and later
    /// options with the same id are not tried.
    /// </summary>
    protected override void Show(SubTableItem_Attribute p_Data) =>
        (Array.Find(optionalStateArray, option => option.attributeId == p_Data.attributeId)?.state ?? fallbackState).Apply();
}

/// <summary>One element for each attribute there is.</summary>
public sealed class CompGUIViewAttributeGroup : CompGUIView
{
    public CompElementGroup? elementGroup;

    public override void Refresh() =>
        elementGroup?.Fill(
            [.. JTableManager.RootTable!.Get_SubTable<SubTable_Attribute>().tableItem_Dic.Values],
            static (element, row) => element.Set(row));
}
