/*
 * Frees the servant in one slot of a master line and charges gems for it. The override Run finds
 * the slot, its servant and the price, and refuses an empty slot or a short balance before it
 * pays. The bond is kept on both sides, so the slot and the servant are each cleared.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Sets a servant free, for gems. It comes back into no team by itself.</summary>
public sealed class ActionItem_Character_Unbind : ClientActionItem
{
    public string masterId = "";
    public int slotIndex;
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public Asset? notEnoughAsset;

    private static readonly HostStatic<Action<ActionItem_Character_Unbind>?> _onSuccess = new(static () => null);

    public static event Action<ActionItem_Character_Unbind> OnSuccess { add => _onSuccess.Value += value; remove => _onSuccess.Value -= value; }

    public enum FailType { AlreadyEmpty, NotEnoughCost }

    public static ActionItem_Character_Unbind Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_MasterId, int p_SlotIndex) =>
        Start(new ActionItem_Character_Unbind { masterId = p_MasterId, slotIndex = p_SlotIndex }, p_PlayerData, p_ActionDateTime, _onSuccess);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // An unknown master and an unknown slot fall together into one error.
        if (Characters.Get_DataEvolutionSet(masterId)?.Get_DataServantSlot(slotIndex) is not { } slot) return Error();
        if (!slot.IsEquiped) return Fail(out failType, FailType.AlreadyEmpty);
        // The servant is held in a local before the slot is cleared, because clearing its master
        // and writing the log still need it afterwards.
        if (slot.DataEvolSet is not { } servant || Value(AssetId.Asset_Gem, Table.Get_ConfigInt(ConfigId.UnbindCostAssetCount)) is not { } cost)
            return Error();
        if (!Assets.IsEnough_Asset(cost, out notEnoughAsset)) return Fail(out failType, FailType.NotEnoughCost);

        Assets.Apply_Consume_Asset(cost, out _);
        slot.Apply_Unbind();
        // Without this the servant would still count as bound although the slot is free.
        servant.Apply_Clear_Master();
        actionLog = new Log { masterId = masterId, slotIndex = slotIndex, servantId = servant.evolSetId };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string masterId = "";
        public int slotIndex;
        public string servantId = "";
    }
}
