/*
 * Replaces the formation id of one team preset, found by its own id, and does not touch the
 * preset's members. A preset that does not exist gives an error before anything is stored.
 */
namespace ROzuredura;

public sealed class ActionItem_Character_SaveFormation : ClientActionItem
{
    public string teamPresetId = "";
    public string formationId = "";

    public static ActionItem_Character_SaveFormation Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_TeamPresetId, string p_FormationId) =>
        Start(new ActionItem_Character_SaveFormation { teamPresetId = p_TeamPresetId, formationId = p_FormationId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Characters.Get_DataTeamPreset(teamPresetId) is not { } preset) return Error();
        preset.formationId = formationId;
        return Success();
    }
}
