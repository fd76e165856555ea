/*
 * Gives the dragon tests short ways to reach a stage, line or team by id, to add copies and to
 * read a red dot. The lookups suppress null warnings, so an unknown id fails only where the result
 * is used.
 */
namespace ROzuredura.Tests.Rules.Dragons;

public abstract class DragonTest : PlayerTest
{
    protected SubPlayerData_Character Characters => Get<SubPlayerData_Character>();

    protected DataCharacter Stage(string p_Id) => Characters.Get_DataCharacter(p_Id)!;

    protected DataEvolutionSet Line(string p_Id) => Characters.Get_DataEvolutionSet(p_Id)!;

    protected DataTeamPreset Team(string p_Id) => Characters.Get_DataTeamPreset(p_Id)!;

    protected void Hold(string p_StageId, int p_Count = 1) => Act(() => Stage(p_StageId).Apply_Add_Count(p_Count, true));

    protected bool IsNotiOn(string p_NotiInfoId) => Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(p_NotiInfoId);

    /// <summary>
    /// The costs start at 5 and rise by 2 per level, so three levels cost 5 + 7 + 9 = 21.
    /// </summary>
    protected static SubTableItem_Skill Skill(string p_Id, int p_Percent, StatType p_StatType = StatType.Damage, bool p_IsTeamSkill = false) =>
        TableFixture.Buff(
            new SubTableItem_Skill { skillId = p_Id, isTeamSkill = p_IsTeamSkill, costLevel0Value = 5, costAddPerLevel = 2 },
            p_StatType, p_Percent);
}
