/*
 * Run checks whether a dungeon may be entered and makes it the current one, which
 * ActionItem_Journey_End later settles. An unknown dungeon or a team with a line used elsewhere is
 * an Error; closed hours, a dungeon that is not enterable and a small team are Fails with a
 * reason. Nothing is spent here.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Enters a dungeon of the journey. A line that fought in another one may not come.</summary>
public sealed class ActionItem_Journey_Start : ClientActionItem
{
    public string journeyDungeonId = "";
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public int minSelectCount;

    public enum FailType { Closed, NotEnterable, NotEnoughTeamPreset }

    public static ActionItem_Journey_Start Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_JourneyDungeonId) =>
        Start(new ActionItem_Journey_Start { journeyDungeonId = p_JourneyDungeonId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var journey = Get<SubPlayerData_Journey>();
        if (journey.Get_DataDungeon(journeyDungeonId) is not { } dungeon || dungeon.SubTableItem.WorldSubTableItem is not { } world) return Error();
        if (dungeon.DataTeamPreset is not { } team || HasEntered(journey, dungeon, team)) return Error();
        if (journey.IsClose(ActionLocalTime)) return Fail(out failType, FailType.Closed);
        if (!dungeon.IsEnterable) return Fail(out failType, FailType.NotEnterable);
        // The minimum depends on the mode of the dungeon's world. It is kept in a field, so the
        // caller can name the number when the team is too small.
        minSelectCount = Characters.Get_UncommonEnterMinCount(world.modeId);
        if (team.Count < minSelectCount) return Fail(out failType, FailType.NotEnoughTeamPreset);

        journey.Apply_Set_CurrentDataDungeon(dungeon);
        actionLog = new Log { dungeonId = journeyDungeonId };
        return Success();
    }

    /// <summary>
    /// Compares lines, not single dragons: if one dragon fought in another dungeon, any team member
    /// with the same evolSetId is refused. The dungeon's own entries are left out, and ids that no
    /// longer lead to a dragon are ignored.
    /// </summary>
    private bool HasEntered(SubPlayerData_Journey p_Journey, DataJourneyDungeon p_Dungeon, DataTeamPreset p_Team) =>
        p_Journey.dataDungeon_Dic.Values.Any(other => other != p_Dungeon
            && Array.Exists(
                other.enteredCharId_Array,
                id => Characters.Get_DataCharacter(id) is { } dragon && p_Team.ContainsForEvolSet(dragon.DataEvolSet.evolSetId)));

    public sealed class Log : ActionLog
    {
        public string dungeonId = "";
    }
}
