/*
 * Trades one market offer for its cost and records the result. The checks come first: the offer
 * must exist, be turned over, be unsold and be affordable, and until they pass neither the wallet
 * nor the offer is touched. Then the cost is taken and the goods go through Apply_Add. The list
 * that Apply_Add returns feeds the campaign team, the text log and the result fields.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Buys an offer of the secret market that was turned over.</summary>
public sealed class ActionItem_SecretMarket_BuyItem : ClientActionItem
{
    public long uid;
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public List<Asset> addAssets = [];
    [XmlIgnore] public Asset? notEnoughCost;
    [XmlIgnore] public List<EnterBattleCharacterInfo> enterBattleInfo_List = [];

    public enum FailType { Hide, Sold, NotExistData, NotEnoughCost }

    public static ActionItem_SecretMarket_BuyItem Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, long p_Uid) =>
        Start(new ActionItem_SecretMarket_BuyItem { uid = p_Uid }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Get<SubPlayerData_SecretMarket>().Get_DataSecretMarketItem(uid) is not { } offer) return Fail(out failType, FailType.NotExistData);
        if (offer.IsHide) return Fail(out failType, FailType.Hide);
        if (offer.isBuy) return Fail(out failType, FailType.Sold);
        if (offer.Get_CostAsset() is not { } cost || offer.Get_SellAsset() is not { } goods) return Error();
        // The consume below does not look at its own result, so this check keeps goods from being
        // handed out unpaid.
        if (!Assets.IsEnough_Asset(cost, out notEnoughCost)) return Fail(out failType, FailType.NotEnoughCost);

        Assets.Apply_Consume_Asset(cost, out _);
        addAssets = Apply_Add(goods);
        // A second run with the same uid now stops at Sold.
        offer.isBuy = true;
        enterBattleInfo_List = Characters.Apply_AddMemberToCampaignTeam_FromAsset(addAssets, false);
        string got = SubPlayerData_Action.Create_ActionLogForAsset(Str_UI_SecretMarket_Log, addAssets);
        Apply_ActionLog($"{got}, {SubPlayerData_Action.Create_ActionLogForAsset(Str_ActionLog_Used, cost)}");
        actionLog = new Log { sellAsset = new(goods.assetId, goods.Count) };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public Asset sellAsset;
    }
}
