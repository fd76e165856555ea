/*
 * Opens a deal boss battle in the given world. Run checks the world, the team preset saved under
 * the same id, the ticket and the team size before it lets SubPlayerData_DealBoss start. The
 * ticket is only counted here; ActionItem_DealBoss_End spends it.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Enters the damage race against a boss. The ticket is spent at its end.</summary>
public sealed class ActionItem_DealBoss_Start : ClientActionItem
{
    public string worldId = "";
    [XmlIgnore] public FailType failType;

    public enum FailType { NotEnoughTicket, NotEnoughTeamPreset }

    public static ActionItem_DealBoss_Start Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_WorldId) =>
        Start(new ActionItem_DealBoss_Start { worldId = p_WorldId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var dealBoss = Get<SubPlayerData_DealBoss>();
        if (Table.Get_SubTable<SubTable_World>().Get_Item(worldId) is not { } world || Characters.Get_DataTeamPreset(worldId) is not { } team)
            return Error();
        if (dealBoss.TicketPlayerAsset.Count <= 0) return Fail(out failType, FailType.NotEnoughTicket);
        // The minimum team size depends on the mode of the world, so the world has to be found
        // first.
        if (team.Count < Characters.Get_UncommonEnterMinCount(world.modeId)) return Fail(out failType, FailType.NotEnoughTeamPreset);
        // The first change; it refuses a world without a record.
        if (!dealBoss.Apply_Start(worldId)) return Error();
        // Reached only when the start was accepted, so a refused entry does not count as the first
        // play.
        playerData.Apply_Satisfy_SingularEvent(SingularEventId.firstDealBossPlay);
        actionLog = new Log { worldId = worldId };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string worldId = "";
    }
}
