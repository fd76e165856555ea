namespace ROzuredura;

public static partial class IAP
{
    public sealed class IAPShop(DozaReply p_Record)
    {
        public string locationCode = p_Record.Text("locationCode");
        public int shopId = p_Record.Int("shopId");
        public string shopType = p_Record.Text("shopType");
        public bool badgeExist = p_Record.Bool("badgeExist");
        public string badgeImageUrl = p_Record.Text("badgeImageUrl"), originalJson = p_Record.Text("originalJson");
        public List<IAPProduct> productList = [.. p_Record.Elements("productList").Select(static product => new IAPProduct(product))];

        public override string ToString() =>
            $"IAPShop {{\nlocationCode = {locationCode}, shopId = {shopId}, shopType = {shopType}, badgeExist = {badgeExist}, "
            + $"badgeImageUrl = {badgeImageUrl}, originalJson = {originalJson} }}\n";
    }

    public sealed class IAPProduct(DozaReply p_Record)
    {
        public string gamePid = p_Record.Text("gamePid"), marketPid = p_Record.Text("marketPid"), currency = p_Record.Text("currency");
        public double price = p_Record.Double("price");
        public string displayPrice = p_Record.Text("displayPrice"), title = p_Record.Text("title");
        public string productDescription = p_Record.Text("productDescription"), productImageUrl = p_Record.Text("productImageUrl");
        public string badgeImageUrl = p_Record.Text("badgeImageUrl"), titleLandscapeImageUrl = p_Record.Text("titleLandscapeImageUrl");
        public string titlePortraitImageUrl = p_Record.Text("titlePortraitImageUrl"), descLandscapeImageUrl = p_Record.Text("descLandscapeImageUrl");
        public string descPortraitImageUrl = p_Record.Text("descPortraitImageUrl");
        public long salesStartUTC = p_Record.Long("salesStartUTC"), salesExpireUTC = p_Record.Long("salesExpireUTC");
        public string productType = p_Record.Text("productType");
        public IAPSeriesInfo? seriesInfo = p_Record.Record("seriesInfo") is { IsEmpty: false } series ? new(series) : null;
        public string originalJson = p_Record.Text("originalJson");

        public override string ToString() =>
            $"IAPProduct {{ gamePid = {gamePid}, marketPid = {marketPid}, currency = {currency}, price = {price}, displayPrice = {displayPrice}, "
            + $"title = {title}, productDescription = {productDescription}, productImageUrl = {productImageUrl}, badgeImageUrl = {badgeImageUrl}, "
            + $"titleLandscapeImageUrl = {titleLandscapeImageUrl}, titlePortraitImageUrl = {titlePortraitImageUrl}, "
            + $"descLandscapeImageUrl = {descLandscapeImageUrl}, descPortraitImageUrl = {descPortraitImageUrl}, salesStartUTC = {salesStartUTC}, "
            + $"salesExpireUTC = {salesExpireUTC}, productType = {productType}, seriesInfo = {seriesInfo}, originalJson = {originalJson} }}\n";
    }

    public sealed class IAPReceipt(DozaReply p_Record)
    {
        public IAPProduct? product = p_Record.Record("product") is { IsEmpty: false } product ? new(product) : null;
        public string iapTransactionId = p_Record.Text("iapTransactionId"), additionalInfo = p_Record.Text("additionalInfo");

        /// <summary>For whoever keeps the receipt as it came.</summary>
        public string originalJson = "";

        public override string ToString() =>
            $"IAPReceipt {{ product = {product}, iapTransactionId = {iapTransactionId}, additionalInfo = {additionalInfo} }}\n";
    }

    public sealed class IAPBadge(DozaReply p_Record)
    {
        public string locationCode = p_Record.Text("locationCode");
        public int shopId = p_Record.Int("shopId");
        public string shopType = p_Record.Text("shopType");
        public bool badgeExist = p_Record.Bool("badgeExist");
        public string badgeImageUrl = p_Record.Text("badgeImageUrl"), originalJson = p_Record.Text("originalJson");

        public override string ToString() =>
            $"IAPBadge {{ locationCode = {locationCode}, shopId = {shopId}, shopType = {shopType}, badgeExist = {badgeExist}, "
            + $"badgeImageUrl = {badgeImageUrl}, originalJson = {originalJson} }}\n";
    }

    public sealed class IAPSeriesInfo(DozaReply p_Record)
    {
        public int seriesSeq = p_Record.Int("seriesSeq"), seriesTotalCount = p_Record.Int("seriesTotalCount");
        public int seriesPurchaseStatus = p_Record.Int("seriesPurchaseStatus");
        public string originalJson = p_Record.Text("originalJson");

        public override string ToString() =>
            $"IAPSeriesInfo {{ seriesSeq = {seriesSeq}, seriesTotalCount = {seriesTotalCount}, seriesPurchaseStatus = {seriesPurchaseStatus}, "
            + $"originalJson = {originalJson} }}\n";
    }
}
