/*
 * Puts a servant line into an open, empty slot of a master line and takes the servant's stages out
 * of the team presets. Run looks up both lines and the slot, checks the rules in turn, then writes
 * the link on both sides. Start also receives the holder behind OnSuccess, through which
 * subscribers are reached.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Makes one line serve another. It leaves every team.</summary>
public sealed class ActionItem_Character_Bind : ClientActionItem
{
    public string masterId = "";
    public string servantId = "";
    public int slotIndex;
    /// <summary>
    /// Only meaningful after Fail. Until then it reads MasterEqualServant, the enum's zero value,
    /// also when Run ends in Error.
    /// </summary>
    [XmlIgnore] public FailType failType;

    private static readonly HostStatic<Action<ActionItem_Character_Bind>?> _onSuccess = new(static () => null);

    public static event Action<ActionItem_Character_Bind> OnSuccess { add => _onSuccess.Value += value; remove => _onSuccess.Value -= value; }

    public enum FailType
    {
        MasterEqualServant, MasterSlotLocked, MasterSlotEquiped, MasterHasMaster, ServantHasMaster, ServantHasServant,
        NotEnoughStar,
    }

    public static ActionItem_Character_Bind Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_MasterId, string p_ServantId, int p_SlotIndex) =>
        Start(
            new ActionItem_Character_Bind { masterId = p_MasterId, servantId = p_ServantId, slotIndex = p_SlotIndex },
            p_PlayerData, p_ActionDateTime, _onSuccess);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Characters.Get_DataEvolutionSet(masterId) is not { } master || Characters.Get_DataEvolutionSet(servantId) is not { } servant)
            return Error();
        // Looked up before the rule checks, so a slot index that doesn't exist gives Error and no
        // FailType.
        if (master.Get_DataServantSlot(slotIndex) is not { } slot) return Error();
        if (master == servant) return Fail(out failType, FailType.MasterEqualServant);
        if (!slot.isOpen) return Fail(out failType, FailType.MasterSlotLocked);
        if (slot.IsEquiped) return Fail(out failType, FailType.MasterSlotEquiped);
        // This check and the next two keep bindings one level deep. If A already has servant B,
        // then B can't become a master, and A can't become a servant.
        if (master.HasMaster) return Fail(out failType, FailType.MasterHasMaster);
        if (servant.HasMaster) return Fail(out failType, FailType.ServantHasMaster);
        if (servant.HasServant) return Fail(out failType, FailType.ServantHasServant);
        // The best stage of the servant line counts, against a configured minimum of stars.
        if (servant.Get_BestDataCharacter()!.CharSubTableItem.starCount < Table.Get_ConfigInt(ConfigId.ServantNeedStar))
            return Fail(out failType, FailType.NotEnoughStar);

        // The slot and the servant each store the link. Writing only one would make IsEquiped and
        // HasMaster disagree in later checks.
        slot.Apply_Bind(servant);
        servant.Apply_Set_Master(master);
        // Goes through all presets, not just one in use, and all stages of the servant, as a
        // preset refers to a stage by its characterId.
        foreach (DataTeamPreset preset in Characters.dataTeamPreset_Dic.Values)
            foreach (DataCharacter stage in servant.DataCharacter_List)
                if (preset.Contains(stage.characterId)) preset.Apply_Remove(stage.characterId);
        actionLog = new Log { masterId = masterId, servantId = servantId, slotIndex = slotIndex };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string masterId = "";
        public string servantId = "";
        public int slotIndex;
    }
}
