/*
 * Run puts on a cloth kept among the items of SubPlayerData_GoddessShop, which is separate from
 * the wardrobe in SubPlayerData_GoddessCloth. The checks come first, and the lab data makes the
 * change itself.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The goddess wears a cloth from the lab.</summary>
public sealed class ActionItem_Goddess_ClothPutOn : ClientActionItem
{
    /// <summary>The id of a lab item.</summary>
    public string clothId = "";
    [XmlIgnore] public FailType failType;

    public enum FailType { SameCloth, Lock }

    public static ActionItem_Goddess_ClothPutOn Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_ClothId) =>
        Start(new ActionItem_Goddess_ClothPutOn { clothId = p_ClothId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var lab = Get<SubPlayerData_GoddessShop>();
        // Compared before the lookup, so the cloth now worn gives SameCloth without its item being
        // needed.
        if (lab.CurrentClothId == clothId) return Fail(out failType, FailType.SameCloth);
        if (lab.Get_DataGoddessShopItem(clothId) is not { } item) return Error();
        if (item.IsLock) return Fail(out failType, FailType.Lock);
        // The lab holds other types of item too. A locked one has already left with Lock, so this
        // Error is reached by unlocked items that are not cloths.
        if (item.subTableItem.itemType != GoddessShopItemType.Cloth)
        {
            RulesLog.Error($"itemType이 Cloth인 경우에만 입을 수 있습니다. id : {clothId}");
            return Error();
        }
        lab.Apply_PutOn_Cloth(clothId);
        actionLog = new Log { clothId = clothId };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string clothId = "";
    }
}
