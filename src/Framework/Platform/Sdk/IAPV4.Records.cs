using System.Globalization;
using System.Text;

namespace ROzuredura;

public static partial class IAPV4
{
    /// <summary>Something that the store sells.</summary>
    public sealed class IAPV4Product(DozaReply p_Record)
    {
        /// <summary>By this the store knows it.</summary>
        public string marketPid = p_Record.Text("marketPid");
        public string currency = p_Record.Text("currency");
        public double price = p_Record.Double("price");
        public string displayPrice = p_Record.Text("displayPrice");
        public string title = p_Record.Text("title");
        public string productDescription = p_Record.Text("productDescription");
        public string originalJson = p_Record.Text("originalJson");

        public override string ToString() =>
            $"IAPV4Product {{ marketPid = {marketPid}, currency = {currency}, price = {price}, displayPrice = {displayPrice}, title = {title}, "
            + $"productDescription = {productDescription}, originalJson = {originalJson} }}\n";
    }

    /// <summary>Proves that something was paid. What proves it is never written down.</summary>
    public class IAPV4Receipt(DozaReply p_Record)
    {
        protected const string Mask = AuthV4.Mask;

        public IAPV4Type type = getIAPV4Type(p_Record.Text("type"));
        public IAPV4Product product = new(p_Record.Record("product"));
        public string additionalInfo = p_Record.Text("additionalInfo");
        public string vorniapReceipt = p_Record.Text("vorniapReceipt");

        /// <summary>What the game server reads.</summary>
        public string bypassInfo = p_Record.Text("bypassInfo");

        public override string ToString() =>
            $"IAPV4Receipt {{ type = {type}, product = {product}, additionalInfo = {additionalInfo}, vorniapReceipt = {Mask}, bypassInfo = {Mask} }}\n";

        /// <summary>A line for each field, first those of all kinds. Long values have an empty line after them.</summary>
        protected string Write(params (string Name, object Value)[] p_Fields)
        {
            var text = new StringBuilder($"[{GetType().Name}]");
            (string, object)[] common = [("type", type), ("product", product), ("additionalInfo", $"{additionalInfo}\n"), ("vorniapReceipt", $"{Mask}\n")];
            foreach ((string name, object value) in common.Concat(p_Fields)) text.Append(CultureInfo.InvariantCulture, $"\n    {name}: {value}");
            return text.Append(CultureInfo.InvariantCulture, $"\n bypassInfo: {Mask}\n").ToString();
        }
    }

    public sealed class IAPV4ReceiptApple(DozaReply p_Record) : IAPV4Receipt(p_Record)
    {
        public string originReceipt = $"{p_Record}";

        public override string ToString() => Write(("originReceipt", $"{Mask}\n"));
    }

    public sealed class IAPV4ReceiptGoogle(DozaReply p_Record) : IAPV4Receipt(p_Record)
    {
        public string purchaseData = p_Record.Text("purchaseData"), signature = p_Record.Text("signature"), itemType = p_Record.Text("itemType");
        public string orderId = p_Record.Text("orderId"), packageName = p_Record.Text("packageName"), sku = p_Record.Text("sku");
        public long purchaseTime = p_Record.Long("purchaseTime");
        public int purchaseState = p_Record.Int("purchaseState");
        public string developerPayload = p_Record.Text("developerPayload"), token = p_Record.Text("token"), vid = p_Record.Text("vid");
        public string gameCurrency = p_Record.Text("gameCurrency");
        public double gamePrice = p_Record.Double("gamePrice");
        public string serverId = p_Record.Text("serverId");

        public override string ToString() => Write(
            ("purchaseData", Mask), ("signature", $"{Mask}\n"), ("itemType", itemType), ("orderId", orderId), ("packageName", packageName), ("sku", sku),
            ("purchaseTime", purchaseTime), ("purchaseState", purchaseState), ("developerPayload", developerPayload), ("token", Mask), ("vid", vid),
            ("gameCurrency", gameCurrency), ("gamePrice", gamePrice), ("serverId", $"{serverId}\n"));
    }

    public sealed class IAPV4ReceiptPexa(DozaReply p_Record) : IAPV4Receipt(p_Record)
    {
        public long tradeno = p_Record.Long("tradeno"), uid = p_Record.Long("uid"), vid = p_Record.Long("vid");
        public string billItemId = p_Record.Text("billItemId"), gameName = p_Record.Text("gameName"), appId = p_Record.Text("appId");
        public int tradeMoney = p_Record.Int("tradeMoney");
        public string tradeDate = p_Record.Text("tradeDate"), itemName = p_Record.Text("itemName"), originalJson = p_Record.Text("originalJson");

        public override string ToString() => Write(
            ("tradeno", $"{tradeno}\n"), ("uid", uid), ("vid", vid), ("billItemId", $"{billItemId}\n"), ("gameName", gameName), ("appId", appId),
            ("tradeMoney", tradeMoney), ("tradeDate", tradeDate), ("itemName", itemName), ("originalJson", $"{Mask}\n"));
    }

    public sealed class IAPV4ReceiptOneStoreV5(DozaReply p_Record) : IAPV4Receipt(p_Record)
    {
        public string orderId = p_Record.Text("orderId"), packageName = p_Record.Text("packageName"), productId = p_Record.Text("productId");
        public long purchaseTime = p_Record.Long("purchaseTime");
        public string developerPayload = p_Record.Text("developerPayload"), purchaseId = p_Record.Text("purchaseId");
        public int purchaseState = p_Record.Int("purchaseState");
        public string signature = p_Record.Text("signature");
        public int recurringState = p_Record.Int("recurringState");
        public string originPurchaseData = p_Record.Text("originPurchaseData");

        public override string ToString() => Write(
            ("orderId", orderId), ("packageName", packageName), ("productId", productId), ("purchaseTime", purchaseTime),
            ("developerPayload", developerPayload), ("purchaseId", purchaseId), ("purchaseState", purchaseState), ("signature", Mask),
            ("recurringState", recurringState), ("originPurchaseData", $"{Mask}\n"));
    }

    /// <summary>What this store wrote before its present form. No reply has it any more.</summary>
    public sealed class IAPV4ReceiptOneStore(DozaReply p_Record) : IAPV4Receipt(p_Record)
    {
        public string txid = p_Record.Text("txid"), api_version = p_Record.Text("api_version"), identifier = p_Record.Text("identifier");
        public string method = p_Record.Text("method"), code = p_Record.Text("code"), message = p_Record.Text("message"), receipt = p_Record.Text("receipt");
        public int count = p_Record.Int("count");
        public string oneStoreProduct = p_Record.Text("oneStoreProduct"), purchaseVid = p_Record.Text("purchaseVid");

        public override string ToString() => Write(
            ("txid", $"{txid}\n"), ("api_version", api_version), ("identifier", identifier), ("method", method), ("code", code), ("message", message),
            ("receipt", Mask), ("count", count), ("oneStoreProduct", $"{oneStoreProduct}\n"));
    }
}
