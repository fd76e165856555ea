/*
 * Fills the secret market's window with fixed sample offers, so its look can be judged without
 * playing up to it. Open builds the stall and a grid of six offers from the table, and Ask opens
 * the same market and lays the purchase panel for one offer over it. The texts, prices and goods
 * come from the table rows and the player's data, while the states of the offers are set by hand.
 */
using System.Globalization;

namespace ROzuredura;

internal static class MarketDesign
{
    private const string Seller = "dragon_neutral_legendary_lantern_2";

    public static readonly IReadOnlyDictionary<string, Action> Pages = new Dictionary<string, Action>
    {
        ["market"] = static () => Open(), ["market-buy"] = Ask,
    };

    /// <summary>
    /// The seller can be left out because the purchase panel of Ask shows the same model itself.
    /// </summary>
    private static void Open(bool p_HasSeller = true)
    {
        PlayerData player = JPlayerDataManager.MyPlayerData;
        Node stall = MarketLook.Stall(out ModelView seller, out Text greeting, out Text closing);
        seller.modelName = Seller;
        seller.Node.SetActive(p_HasSeller);
        greeting.text = JTableManager.Get_String(Str_UI_SecretMarket_Greeting);
        closing.text = JTableManager.Get_StringFormat(Str_UI_SecretMarket_CaptionTimeTip, "22:00");
        var offers = new Node("Offers", RectShape.At(0.5f, 1, 0, -612, 672, 556))
        {
            new GridList { cellSize = new(216, 268), spacing = new(12, 16), columns = 3 },
        };
        string[] ids = ["Market_Gold", "Market_Epic", "Market_Soul", "Market_Boost", "Market_Jewel", "Market_Legendary"];
        // The position alone decides the state, so reordering the ids changes which offer shows
        // what: 3 and 5 (Market_Boost and Market_Legendary) are hidden, 4 (Market_Jewel) is sold,
        // and the others are on show.
        for (int i = 0; i < ids.Length; i++)
        {
            SubTableItem_SecretMarketItem row = player.table.Get_SubTable<SubTable_SecretMarketItem>().Get_Item(ids[i])!;
            offers.Add(MarketLook.Place(row.templateId == "Rare", out MarketLook.Offer offer));
            AssetCountable goods = AssetCountable.Create_Asset(row.sellAssetId, row.sellAssetCount, player)!;
            offer.picture.spriteName = row.imageSpriteNameArray[0];
            offer.name.text = goods.AssetName;
            // A count of one is left blank, so a single item carries no number.
            offer.amount.text = goods.Count > 1 ? goods.Count.ToString("n0", CultureInfo.CurrentCulture) : "";
            offer.cost.Set(AssetCountable.Create_Asset(row.costAssetId, row.costAssetCount, player)!);
            (i switch { 3 or 5 => offer.hideState, 4 => offer.soldState, _ => offer.showState }).Apply();
        }
        DesignPages.Open(
            WindowId.SecretMarket, new(false, AssetId.Asset_Gem, AssetId.Asset_CrackCoin), 0, [],
            Kit.Room("Room_Market", 0x120B28, 0, stall, offers, Kit.Motes(RectShape.Of(10, 10), new(700, 1000), 0xFFC86A, 4)));
    }

    private static void Ask()
    {
        // The market has to be open first, since the cover and the panel are laid over it at the
        // end.
        Open(p_HasSeller: false);
        PlayerData player = JPlayerDataManager.MyPlayerData;
        SubTableItem_SecretMarketItem row = player.table.Get_SubTable<SubTable_SecretMarketItem>().Get_Item("Market_Epic")!;
        Node panel = ShopLook.BuyPanel("Room_Market", "Wood_ShelfNight", out ShopLook.Ware ware, out Text desc, out CompGUIAssetGroup contents,
            out ModelView seller, out _);
        (seller.modelName, ware.picture.spriteName) = (Seller, row.imageSpriteNameArray[0]);
        // This asset is made only for its name, so its count of 1 is never shown; the real count
        // goes into the contents below.
        ware.name.text = AssetCountable.Create_Asset(row.sellAssetId, 1, player)!.AssetName;
        desc.text = JTableManager.Get_String(Str_UI_Search_ArtifactBuyCompleteMsg);
        contents.Set([AssetCountable.Create_Asset(row.sellAssetId, row.sellAssetCount, player)!]);
        ware.cost.Set(AssetCountable.Create_Asset(row.costAssetId, row.costAssetCount, player)!);
        ware.assetState.Apply();
        DesignPages.Open_Over(Kit.Cover(out _, 0.8f), panel);
    }
}
