/*
 * Looks up a team by its preset id and has Apply_Copy spread its members over the two ranked
 * presets. With a team size of 5 the source needs exactly 10 members.
 */
namespace ROzuredura;

public sealed class ActionItem_RankingPVP_CopyDeck : CopyDeckActionItem
{
    public static ActionItem_RankingPVP_CopyDeck Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_TeamPresetId) =>
        Start(new ActionItem_RankingPVP_CopyDeck { teamPresetId = p_TeamPresetId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Characters.Get_DataTeamPreset(teamPresetId) is not { } team) return Error();
        if (!Apply_Copy(team, ModeId.RankingPVP, TeamPresetId.RankingPVP_0, TeamPresetId.RankingPVP_1))
            return Fail(out failType, FailType.InvalidTeamPreset);
        // Set only when both teams were filled.
        Get<SubPlayerData_RankingPVP>().copiedTeamPreset = true;
        return Success();
    }
}
