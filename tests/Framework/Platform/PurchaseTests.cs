/*
 * Tests JDozaIAP against a scripted platform. The constructor installs the plugin and fills
 * _answers with a price list and an empty restore; each test alters these before LogIn, which lets
 * the service start up. Buy and the events write what they hear to _heard, and Count reads the
 * plugin's requests.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Framework.Platform;

/// <summary>What the purchase service makes of the platform's answers.</summary>
public sealed class PurchaseTests : GameTest
{
    /// <summary>
    /// Fine is a piece of JSON without outer braces, because callNative puts class, method and
    /// handler around it.
    /// </summary>
    private const string Gems = "shop_item_gem_1", Fine = "\"resultAPI\":{}";

    private readonly ScriptedPlugin _platform;
    private readonly Dictionary<string, string?> _answers;
    private readonly List<string> _heard = [];

    public PurchaseTests()
    {
        _platform = ScriptedPlugin.Install(Game.Stage);
        DOZAOrbelPlugin.InitPlugin();
        // The price list is built from the cash rows of the shop table, so every product that the
        // game sells for cash has a price here.
        IEnumerable<string> products = GameContent.Load("English").Get_SubTable<SubTable_ShopItem>().tableItem_Dic.Values
            .Where(static row => row.UseCash)
            .Select(static row => $$"""{"marketPid":"qyx.android.{{row.shopItemId}}","displayPrice":"₩1,200","currency":"KRW"}""");
        _answers = new()
        {
            ["IAPV4.getProductInfo"] = $"{Fine},\"iapV4ProductList\":[{string.Join(',', products)}]", ["IAPV4.restore"] = Fine,
        };
        // The dictionary is read at each request, so a test may change an answer later on. An
        // operation without an entry gives null, and then no reply is sent at all.
        _platform.Later = operation => _answers.GetValueOrDefault(operation);
    }

    private JDozaIAP Service => JDozaIAP.Instance;

    [Fact]
    public void The_store_names_its_prices_and_what_is_still_open()
    {
        _answers["IAPV4.restore"] = $$"""
            {{Fine}}, "iapv4ReceiptList": [
                { "product": { "marketPid": "qyx.android.{{Gems}}" }, "bypassInfo": "a" },
                { "product": { "marketPid": "qyx.android.gone" }, "bypassInfo": "b" }
            ]
            """;
        LogIn();
        Assert.True(JDozaIAP.IsInitialized);
        Assert.Equal(("₩1,200", "KRW"), (Service.Get_ProductByDefinitionId(Gems)!.localizedPriceString, Service.Get_ProductByDefinitionId(Gems)!.isoCurrencyCode));
        // The receipt for "gone" belongs to no product in the list and is left out of the pending
        // ones.
        Assert.Equal([Gems], Service.PurchasedPendingProducts.Select(static pending => pending.definitionId));

        // Finishing a transaction has no answer until now; without this entry the cancelled
        // product would wait for a reply that does not come.
        _answers["IAPV4.transactionFinish"] = Fine;
        Service.Force_CancelPendingProduct();
        Game.Frames(2);
        Assert.False(Service.IsExistPendingProduct());
    }

    [Theory]
    [InlineData("IAPV4.getProductInfo")]
    [InlineData("IAPV4.restore")]
    public void A_store_that_does_not_answer_is_asked_four_times(string operation)
    {
        _answers[operation] = $"\"resultAPI\":{ScriptedPlugin.Failed}";
        LogIn();
        // The first request and three more fit into the twelve frames of LogIn. After that the
        // service stays uninitialized and a window is up, so Buy fails with NotInitialized.
        Assert.Equal((4, false, true), (Count(operation), JDozaIAP.IsInitialized, JPop.IsPopWindowShow));
        Buy();
        Assert.Equal([$"{PurchaseFailResultType.Fail_JOrbelIAP_NotInitialized}"], _heard);
        Assert.Single(Game.TakeErrors());
    }

    [Theory]
    [InlineData(-6100311, PurchaseFailResultType.Fail_IAPSystem_UserCancelled)]
    [InlineData(-6100201, PurchaseFailResultType.Fail_IAPSystem_UserCancelled)]
    [InlineData(-6100009, PurchaseFailResultType.Fail_Doza_IAPV4RestrictPayments)]
    [InlineData(-6100312, PurchaseFailResultType.Fail_IAPSystem_Unknown)]
    public void What_the_store_refuses_is_told_once_and_not_kept(int code, PurchaseFailResultType type)
    {
        // A refused restore does not keep the service from starting: the failures below come from
        // the purchase and not from a missing initialization.
        _answers["IAPV4.restore"] = """ "resultAPI":{"errorCode":-6,"code":-6100009} """;
        _answers["IAPV4.purchase"] = $$""" "resultAPI":{"errorCode":-6,"code":{{code}}} """;
        LogIn();
        Service.OnFailPendingPurchasedProduct += id => _heard.Add(id);
        Buy();
        // Bought twice in a row without a frame between. One failure reaches the callback and one
        // error is logged, so the second call does not start a purchase of its own.
        Buy();
        Assert.Single(Game.TakeErrors());
        Game.Frames(2);
        Assert.Equal([$"{type}", Gems], _heard);
        Assert.False(Service.IsExistPendingProduct());
    }

    private void LogIn()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        Game.Frames(12);
    }

    private void Buy() => Service.Initiate_PurchaseProduct(Gems, (_, _) => _heard.Add("bought"), type => _heard.Add($"{type}"));

    /// <summary>
    /// Looks for the method name alone: "IAPV4.restore" is counted by the text "method":"restore",
    /// whatever the class is.
    /// </summary>
    private int Count(string p_Operation) =>
        _platform.Requests.Count(request => request.Text.Contains($"\"method\":\"{p_Operation.Split('.')[1]}\"", StringComparison.Ordinal));
}
