namespace ROzuredura;

/// <summary>Brings home what the store sells: one purchase at a time, and what left the store stays on a list until it has arrived.</summary>
public sealed partial class JDozaIAP : JCoreSingleton<JDozaIAP>
{
    private const string JDozaIAPPrefix = "<b><color=#3377ff>JDozaIAP </color></b>";
    private const int LongestProductId = 64;

    private readonly List<PurchasedDozaProduct> _purchasedPendingProducts = [];
    private List<DozaProduct> _products = [];
    private IPurchaseStore _store = null!;

    /// <summary>Something that the store should sell.</summary>
    public sealed class DozaProduct
    {
        /// <summary>The item of the shop, and the store's name of it.</summary>
        public string definitionId = "", productId = "";

        /// <summary>The store really sells it, at this price.</summary>
        public bool isInDoza;
        public string localizedPriceString = "", isoCurrencyCode = "";
    }

    /// <summary>It has left the store and is on its way.</summary>
    public sealed record PurchasedDozaProduct(string definitionId, string productId, string receipt);

    public event Action<string>? OnConfirmedPendingPurchasedProduct, OnFailPendingPurchasedProduct;
    public event Action<IAPInitStatusType>? OnCheckIAPInitialized;

    public static bool IsInitialized => !IsNull && Instance._iAPInitStatus == IAPInitStatusType.Initialized;

    public IReadOnlyList<DozaProduct> Products => _products;
    public IReadOnlyList<PurchasedDozaProduct> PurchasedPendingProducts => _purchasedPendingProducts;

    private static bool IsEditor => Stage.Current.App.IsEditor;

    [Template("JDozaIAP_Prefab")]
    private static Node Template() => new("JDozaIAP") { new JDozaIAP() };

    protected override void OnCreated()
    {
        _store = ROzureduraConfig.Instance.useEngineStore ? new JOrbelIAP_Old() : new DozaStore();
        if (!IsEditor) JTableManager.OnTableInitialized += OnTableInitialized;
    }

    protected override void WhenDestroyed()
    {
        base.WhenDestroyed();
        JTableManager.OnTableInitialized -= OnTableInitialized;
    }

    public DozaProduct? Get_ProductByDefinitionId(string p_DefinitionId)
    {
        if (!IsEditor) return _products.Find(product => product.definitionId == p_DefinitionId);
        RulesLog.Error($"{JDozaIAPPrefix}에디터에서는 사용할 수 없습니다.");
        return null;
    }

    public bool IsExistPendingProduct() => _purchasedPendingProducts.Count > 0;

    public bool IsPurchasedPendingProduct(string p_DefinitionId) => !IsEditor && Get_PurchasedPendingProduct(p_DefinitionId) != null;

    /// <summary>The store's name of a shop item; none when the store would not take it.</summary>
    public static string Create_ProductId(string p_DefinitionId)
    {
        string id = JMarketPlatform.Instance.marketPlatformType switch
        {
            MarketPlatformType.Google => $"qyx.android.{p_DefinitionId}",
            MarketPlatformType.Apple => $"qyx.ios.{p_DefinitionId}",
            _ => p_DefinitionId,
        };
        if (id.Length <= LongestProductId) return id;
        RulesLog.Error("productId는 64자를 넘을수 없습니다.");
        return "";
    }

    private DozaProduct? Get_ProductByProductId(string p_ProductId) => _products.Find(product => product.productId == p_ProductId);

    private PurchasedDozaProduct? Get_PurchasedPendingProduct(string p_DefinitionId) =>
        _purchasedPendingProducts.Find(pending => pending.definitionId == p_DefinitionId);
}
