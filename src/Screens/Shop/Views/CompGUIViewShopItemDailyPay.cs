/*
 * Shows what a shop item pays out day by day: the days that remain, the assets and their names.
 * The item views read the DataShopItem they are given, and the group of names passes each daily
 * pay on to an element, where CompGUIViewDailyPayName writes its text.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>How many days a promise still runs.</summary>
public sealed class CompGUIViewShopItemRemainDailyPayDayCount : CompGUIView<DataShopItem>, IDataEventShopItem_DailyPaid
{
    public required Text remainDayCountText;
    public Node[] setActiveGoArray = [];
    public bool useFormat;
    public LocalizedFormatter formatter = new();

    public void OnDailyPaid(DataShopItem p_DataShopItem) => Refresh();

    protected override void Show(DataShopItem p_Data)
    {
        // With 3 days left the parts are shown and the text is 3, or the formatted words; at 0 the
        // parts are hidden and the old text stays.
        int days = p_Data.Get_RemainDailyPayDayCount(JTimer.Get_ServerLocalNow());
        foreach (Node part in setActiveGoArray) part.SetActive(days > 0);
        if (days > 0) remainDayCountText.text = useFormat ? formatter.LocalizedFormat(days) : days.ToString(CultureInfo.InvariantCulture);
    }
}

/// <summary>One element for each thing that comes every day.</summary>
public sealed class CompGUIViewShopItemDailyPayGroup : CompGUIView<DataShopItem>
{
    public required CompElementGroup elementGroup;

    protected override void Show(DataShopItem p_Data) => elementGroup.Fill(p_Data.dataDailyPay_List, static (element, pay) => element.Set(pay));
}

public sealed class CompGUIViewShopItemDailyPayAssetGroup : CompGUIView<DataShopItem>
{
    public required CompGUIAssetGroup aseetGroup;

    /// <summary>
    /// A pay without an asset is dropped by OfType, though it still gets a name.
    /// </summary>
    protected override void Show(DataShopItem p_Data) =>
        aseetGroup.Set([.. p_Data.dataDailyPay_List.Select(static pay => pay.DailyPayAsset).OfType<Asset>()]);
}

public sealed class CompGUIViewDailyPayName : CompGUIView<DataDailyPay>
{
    public required Text nameText;

    /// <summary>
    /// StrName is a format that takes the count as {0}; without an asset that place stays empty.
    /// </summary>
    protected override void Show(DataDailyPay p_Data) =>
        nameText.text = string.Format(CultureInfo.CurrentCulture, p_Data.DailyPayInfo.StrName, p_Data.DailyPayAsset?.Count);
}
