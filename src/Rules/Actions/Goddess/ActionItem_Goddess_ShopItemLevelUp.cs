/*
 * One run takes an item of the lab up by one level, and for a locked item that step is the unlock.
 * Run rejects items that cannot rise, then checks the price, and changes nothing until both have
 * passed. The caller reads prevIsLock, failType and notEnoughAsset to explain the outcome.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Unlocks an item of the lab or raises it.</summary>
public sealed class ActionItem_Goddess_ShopItemLevelUp : ClientActionItem
{
    public string shopItemId = "";
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public bool prevIsLock;
    /// <summary>
    /// Filled by the price check, so it stays null when the run ends before that.
    /// </summary>
    [XmlIgnore] public Asset? notEnoughAsset;

    public enum FailType { GoddessLevelLimit, NotEnoughUnlockCost, NotEnoughLevelUpCost }

    public static ActionItem_Goddess_ShopItemLevelUp Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_ShopItemId) =>
        Start(new ActionItem_Goddess_ShopItemLevelUp { shopItemId = p_ShopItemId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Get<SubPlayerData_GoddessShop>().Get_DataGoddessShopItem(shopItemId) is not { } item) return Error();
        // Taken before the upgrade, since it has to tell an unlock from a raise after the item has
        // changed.
        prevIsLock = item.IsLock;
        // A locked item without an unlock price cannot be opened by this action. Asking for it is
        // an Error and not a Fail that the player could mend by paying.
        if (prevIsLock && !item.subTableItem.UseUnlockPrice)
        {
            RulesLog.Error($"가격으로 해금하는 아이템이 아닙니다. id : {shopItemId}");
            return Error();
        }
        // At its highest level an item would take the price and stay what it is.
        if (item.IsLimitGoddessLevel || item.IsMaxLevel) return Fail(out failType, FailType.GoddessLevelLimit);
        AssetMoney price = item.Get_PriceToNextLevel();
        if (!Assets.IsEnough_Asset(price, out notEnoughAsset))
            return Fail(out failType, prevIsLock ? FailType.NotEnoughUnlockCost : FailType.NotEnoughLevelUpCost);

        // Kept for the log, because the upgrade changes item.Level: a raise from 4 to 5 is logged
        // as prevLevel 4 and addLevel 1.
        int prevLevel = item.Level;
        Assets.Apply_Consume_Asset(price, out _);
        item.Apply_Upgrade_Level(1);
        actionLog = new Log { labItemId = shopItemId, prevLevel = prevLevel, addLevel = 1 };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string labItemId = "";
        public int prevLevel;
        public int addLevel;
    }
}
