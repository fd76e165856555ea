/*
 * Buys the offers not yet bought for one common price. Run refuses when none is left or the price
 * can't be met, then takes the price, adds the artifacts and confirms them together.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Buys all artifacts that are left, at a discount.</summary>
public sealed class ActionItem_SearchArtifact_PurchaseAll : ClientActionItem
{
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public Asset? notEnoughAsset;

    public enum FailType { AlreadyPurchaseAll, NotEnoughCost }

    public static ActionItem_SearchArtifact_PurchaseAll Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_SearchArtifact_PurchaseAll(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var search = Get<SubPlayerData_SearchArtifact>();
        if (!search.IsExistEnablePurchaseSellItem()) return Fail(out failType, FailType.AlreadyPurchaseAll);
        if (search.Get_PurchaseAllPriceAsset() is not { } price) return Error();
        if (!Assets.IsEnough_Asset(price, out notEnoughAsset)) return Fail(out failType, FailType.NotEnoughCost);

        Assets.Apply_Consume_Asset(price, out _);
        // Collected into a list before the confirmation, because the filter depends on the
        // purchase marks. With offers 1 and 3 of four already bought, it holds the artifacts of 2
        // and 4, which are then added and logged.
        List<AssetArtifact> artifacts = [.. search.SellItem_List.Where(static offer => !offer.isPurchase).Select(static offer => offer.assetArtifact)];
        // The spread turns the artifacts into the asset list that Apply_Add takes.
        Apply_Add([.. artifacts]);
        search.Apply_ConfirmPurchaseAll();
        actionLog = new Log { artifactIdList = artifacts.ConvertAll(static artifact => artifact.ArtifactId) };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public List<string> artifactIdList = [];
    }
}
