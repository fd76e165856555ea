/*
 * Answers whether a guild boss battle may begin, and its Run changes nothing but failType. The
 * checks run from the general to the particular: the stop symbol, the settlement time, the ticket,
 * and then the team. The first one that fails decides the reason the caller sees, so their order
 * is part of the behaviour.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Asks whether the player may fight the guild boss now. The battle itself belongs to the server.</summary>
public sealed class ActionItem_GuildBoss_Start : ClientActionItem
{
    [XmlIgnore] public FailType failType;

    public enum FailType { CalcTime, NotEnoughTicket, TeamPresetDuplication, NotEnoughTeamPresetCount, ControlSymbolStopGuildBoss }

    public static ActionItem_GuildBoss_Start Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_GuildBoss_Start(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        DataGuildBoss boss = Get<SubPlayerData_Guild>().dataBoss;
        // While this symbol is in the player's list, no entry is possible, whatever the other
        // checks would say.
        if (playerData.controlSymbolList.Contains("STOP_GUILDBOSS")) return Fail(out failType, FailType.ControlSymbolStopGuildBoss);
        if (boss.IsCalcTime(playerData, actionDateTime)) return Fail(out failType, FailType.CalcTime);
        if (boss.ticketCount <= 0) return Fail(out failType, FailType.NotEnoughTicket);
        if (Characters.Get_DataTeamPreset(TeamPresetId.GuildBoss) is not { } team) return Error();
        if (team.Count < Characters.Get_UncommonEnterMinCount(ModeId.GuildBoss)) return Fail(out failType, FailType.NotEnoughTeamPresetCount);
        // The last check compares the team's characters with each other, so it needs the team
        // found above.
        return playerData.HasSameEvolSet(team.Get_DataCharacter_List()) ? Fail(out failType, FailType.TeamPresetDuplication) : Success();
    }
}
