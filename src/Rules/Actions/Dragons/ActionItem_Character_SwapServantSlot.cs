/*
 * Swaps the servant slots of one master line at no cost. The override Run only makes sure that the
 * line exists and has the slots, and leaves the exchange to the line itself. The success event is
 * passed to Start by the static Run.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Exchanges the two servant slots of a line.</summary>
public sealed class ActionItem_Character_SwapServantSlot : ClientActionItem
{
    public string masterId = "";
    [XmlIgnore] public FailType failType;

    private static readonly HostStatic<Action<ActionItem_Character_SwapServantSlot>?> _onSuccess = new(static () => null);

    public static event Action<ActionItem_Character_SwapServantSlot> OnSuccess { add => _onSuccess.Value += value; remove => _onSuccess.Value -= value; }

    public enum FailType { MasterEqualServant, MasterSlotEquiped, MasterHasMaster, ServantHasMaster, ServantHasServant }

    public static ActionItem_Character_SwapServantSlot Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_MasterId) =>
        Start(new ActionItem_Character_SwapServantSlot { masterId = p_MasterId }, p_PlayerData, p_ActionDateTime, _onSuccess);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // The pattern covers three cases at once: an unknown id, a slot array that is null and one
        // with fewer than two slots all end as an error, so the swap has two slots to work with.
        if (Characters.Get_DataEvolutionSet(masterId) is not { dataServantSlot_Array.Length: >= 2 } master) return Error();
        master.Apply_Swap_ServantSlot();
        return Success();
    }
}
