/*
 * Buys one offer from the list of found artifacts. Run finds it by position, refuses it when
 * already bought or too dear, then takes the price, adds the artifact and marks the offer as
 * bought.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Buys one artifact that was found.</summary>
public sealed class ActionItem_SearchArtifact_Purchase : ClientActionItem
{
    /// <summary>
    /// Position in SellItem_List, counted from 0.
    /// </summary>
    public int index;
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public Asset? notEnoughAsset;

    public enum FailType { AlreadyPurchase, NotEnoughCost }

    public static ActionItem_SearchArtifact_Purchase Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, int p_Index) =>
        Start(new ActionItem_SearchArtifact_Purchase { index = p_Index }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var search = Get<SubPlayerData_SearchArtifact>();
        // A negative index or one past the end gives null here and ends in an error instead of an
        // exception.
        if (search.SellItem_List.ElementAtOrDefault(index) is not { } offer) return Error();
        if (offer.isPurchase) return Fail(out failType, FailType.AlreadyPurchase);
        if (offer.Get_PriceAsset(false) is not { } price) return Error();
        // On failure notEnoughAsset tells the caller what was lacking.
        if (!Assets.IsEnough_Asset(price, out notEnoughAsset)) return Fail(out failType, FailType.NotEnoughCost);

        Assets.Apply_Consume_Asset(price, out _);
        Apply_Add(offer.assetArtifact);
        // This mark makes a second purchase of the same offer end in AlreadyPurchase.
        search.Apply_ConfirmPurchase(offer);
        actionLog = new Log { index = index, artifactId = offer.assetArtifact.ArtifactId };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public int index;
        public string artifactId = "";
    }
}
