/*
 * Replaces the members of a team preset once the wanted list has passed its checks. The preset
 * must exist, the list must fit the limit of its mode, the characters must be available, and
 * neither servants nor a shared evolution set are allowed. The mode is derived from the preset id.
 */
namespace ROzuredura;

/// <summary>Stores who fights in a team.</summary>
public sealed class ActionItem_Character_SaveTeam : ClientActionItem
{
    public string? worldId;
    public string teamPresetId = "";
    public List<string> charId_List = [];

    public static ActionItem_Character_SaveTeam Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_TeamPresetId, List<string> p_CharId_List) =>
        Start(new ActionItem_Character_SaveTeam { teamPresetId = p_TeamPresetId, charId_List = [.. p_CharId_List] }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Characters.Get_DataTeamPreset(teamPresetId) == null) return Error();
        ModeId modeId = TeamPresetId.ToModeId(teamPresetId);
        int maxCount = Characters.Get_UncommonEnterMaxCount(modeId);
        if (charId_List.Count > maxCount)
        {
            RulesLog.Error($"팀에 넣을 수 있는 최대 개수를 초과했습니다. maxCount : {maxCount}, count : {charId_List.Count}");
            return Error();
        }
        List<DataCharacter> members = [.. charId_List.Select(Characters.Get_DataCharacter).OfType<DataCharacter>()];
        // OfType drops ids that were not found, so five ids with four members means that one is
        // unknown. A known character with a count of zero is refused too.
        if (members.Count < charId_List.Count || members.Exists(static member => member.count <= 0)) return Error();
        if (members.Find(static member => member.DataEvolSet.HasMaster) is { } servant)
        {
            RulesLog.Error($"서번트는 팀에 넣을 수 없습니다. characterId : {servant.characterId}");
            return Error();
        }
        if (playerData.HasSameEvolSet(members))
        {
            RulesLog.Error("같은 드래곤을 한 팀에 넣을 수 없습니다.");
            return Error();
        }
        // Passing a copy keeps the stored team apart from the action's own list.
        Characters.Apply_Save_Team(modeId, teamPresetId, [.. charId_List]);
        return Success();
    }
}
