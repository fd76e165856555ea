namespace ROzuredura;

/// <summary>A die beside whatever holds a secret: it tells the chances.</summary>
public sealed class CompGUIViewShopItemChance : CompGUIView<DataShopItem>
{
    public required Node chanceGo;

    /// <summary>The chart of what is in it.</summary>
    public string ChanceId { get; private set; } = "";

    protected override void Show(DataShopItem p_Data)
    {
        IEnumerable<string> contents = p_Data.Get_SellAssets(false, true).OfType<AssetBox>().SelectMany(static box => box.SubTableItem.assetId_List);
        ChanceId = contents.Select(static id => $"GUI/Prefab/GUIPopChance_{id}_Prefab")
            .FirstOrDefault(static path => Stage.Current.Templates.Find(path) != null) ?? "";
        chanceGo.SetActive(ChanceId != "");
    }
}
