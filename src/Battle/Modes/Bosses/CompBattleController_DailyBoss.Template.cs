/*
 * Builds the daily boss's battle as a waves mode with stage name and remaining time, and adds the
 * two result components that the controller looks up when created.
 */
namespace ROzuredura;

public sealed partial class CompBattleController_DailyBoss
{
    [Template("BattleController/BattleController_DailyBoss_Prefab")]
    private static Node Template() => ModeTemplate.Create_ForWaves(
        new CompBattleController_DailyBoss { resultDamagePrefab = static () => CompGUIPartyMemberDamageRanking.Panel() }, "Lair",
        CompBattleUIDailyBossStageName.Add, CompBattleUIRemainTime.Add).With(new CompBattleUIResultSuccess_Boss(), new CompBattleUIResultFail_Boss());
}
