/*
 * Fills the list with an element for each item on offer at the moment of showing, sorted by table
 * index, and writes the group's name.
 */
namespace ROzuredura;

/// <summary>One element for each item of a group that can be had now.</summary>
public sealed class CompGUIViewShopItemGroup : CompGUIView<DataShopItemGroup>
{
    public required Text nameText;
    public required CompElementGroup elementGroup;

    protected override void Show(DataShopItemGroup p_Data)
    {
        // Read once, so the whole list is judged against the same moment.
        DateTime now = JTimer.Get_UTCNow();
        elementGroup.Fill(
            [.. p_Data.DataShopItem_List.OrderBy(static item => item.SubTableItem.index).Where(item => item.Is_OnOffer(now))],
            static (element, item) =>
            {
                element.Set(item);
                element.Set<object>(item);
            });
        nameText.text = p_Data.SubTableItem.StrName;
    }
}
