/*
 * Fills the help screen from the FAQ table. The group view makes one card for each table row and
 * sets the row on it, and the small views each copy one field of that row into a text or an image.
 * The answer view does the same for the goddess's bubble, once a question has been touched.
 */
namespace ROzuredura;

/// <summary>All questions, in the table's order.</summary>
public sealed class CompGUIViewFAQItemGroup : CompGUIView
{
    public required CompElementGroup elementGroup;

    /// <summary>
    /// Needs a loaded RootTable; without one this throws.
    /// </summary>
    public override void Refresh() => elementGroup.Fill(
        [.. JTableManager.RootTable!.Get_SubTable<SubTable_FAQ>().tableItem_Dic.Values],
        static (element, question) =>
        {
            // Set under two types: as the table item for the typed views, and as a plain object,
            // because the click handler asks the card's deliver for an object and casts it back.
            element.Set(question);
            element.Set<object>(question);
        });
}

public sealed class CompGUIViewFAQItemQuestion : CompGUIView<SubTableItem_FAQ>
{
    public required Text text;

    protected override void Show(SubTableItem_FAQ p_Data) => text.text = p_Data.StrQuestion;
}

public sealed class CompGUIViewFAQItemAnswer : CompGUIView<SubTableItem_FAQ>
{
    public required Text text;

    protected override void Show(SubTableItem_FAQ p_Data) => text.text = p_Data.StrAnswer;
}

public sealed class CompGUIViewFAQItemQuestionIcon : CompGUIView<SubTableItem_FAQ>
{
    public required Image icon;
    public required Node iconGo;

    protected override void Show(SubTableItem_FAQ p_Data)
    {
        // The node is switched first and the sprite looked up only if it is on, so a question
        // without an icon never reaches the ResourceManager.
        iconGo.SetActive(p_Data.iconSpriteName != "");
        if (iconGo.ActiveSelf) icon.sprite = ResourceManager.Get_Sprite(p_Data.iconSpriteName);
    }
}
