namespace ROzuredura;

/// <summary>A payment for each of some days, started by buying a shop item.</summary>
public sealed class DailyPayInfo : SubTableItem
{
    public int dayCount;
    public int timeOfDay;
    public bool isSendInbox;
    [IdOf<AssetSubTableItem>] public string assetId = "";
    public int assetCount;
    public string strId_Name = "";
    [IdOf<SubTableItem_ShopItem>] public string[] needShopItemIdArray = [];
    public int[] needShopItemCountArray = [];

    public string StrName => Get_StringOrEmpty(strId_Name);
}
