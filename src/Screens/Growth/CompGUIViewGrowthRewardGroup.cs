namespace ROzuredura;

/// <summary>A track of growth rewards: on its tab only its name, in the middle all its gifts.</summary>
public sealed class CompGUIViewGrowthRewardGroup : CompGUIView
{
    public Image? iconImage;
    public Text? titleText;
    public CompElementGroup? itemGroup;

    public DataGrowthRewardGroup? Data { get; set; }

    /// <summary>Whoever shows more of the group stands on the same object.</summary>
    public override void Refresh()
    {
        if (Data == null) return;
        iconImage?.sprite = ResourceManager.Get_Sprite(Data.SubTableItem.iconSpriteName);
        titleText?.text = JTableManager.Get_String(Data.SubTableItem.titleStringId);
        itemGroup?.Fill(
            [.. Data.DataItem_List.OrderBy(static item => item.isTaked).ThenBy(static item => item.SubTableItem.playerLevel)],
            static (element, item) => element.Set(item));
        Node.Set(Data);
    }
}
