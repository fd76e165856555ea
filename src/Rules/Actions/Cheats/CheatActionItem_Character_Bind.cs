namespace ROzuredura;

/// <summary>Makes one line serve another, whatever the rules say.</summary>
public sealed class CheatActionItem_Character_Bind : CheatActionItem
{
    public string masterId = "";
    public string servantId = "";
    public int slotIndex;

    public static CheatActionItem_Character_Bind Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_MasterId, string p_ServantId, int p_SlotIndex) =>
        Start(
            new CheatActionItem_Character_Bind { masterId = p_MasterId, servantId = p_ServantId, slotIndex = p_SlotIndex },
            p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Characters.Get_DataEvolutionSet(masterId) is not { } master || Characters.Get_DataEvolutionSet(servantId) is not { } servant)
            return Error();
        if (master.Get_DataServantSlot(slotIndex) is not { } slot) return Error();
        // Whatever the rules say, lines that serve each other in a circle would never stop telling of their changes.
        for (DataEvolutionSet? line = master; line != null; line = line.Master)
            if (line == servant) return Error();
        slot.Apply_Bind(servant);
        servant.Apply_Set_Master(master);
        return Success();
    }
}
