/*
 * Starts a daily boss battle and presses the success button in the cheat tool's Battle category.
 * The battle must stop at once, the category must be gone a frame later, and the damage ranking
 * must finally appear below the battle's node.
 */
using ROzuredura.Engine;
using ROzuredura.Tests.Battle.Modes;

namespace ROzuredura.Tests.DevTools;

public sealed class ModeCheatTests : ModeTest
{
    [Fact]
    public void Every_mode_has_the_buttons_of_its_own_battle()
    {
        JCoreSingleton<JReporter>.Create();
        JCoreSingleton<JCheater>.Create();
        Assert.Equal(ActionResultType.Success, ActionItem_DailyBoss_Start.Run(Game.PlayerData, JTimer.Get_UTCNow(), "DailyBoss_Fire", 0).actionResultType);
        CompBattleController_DailyBoss battle = Enter<CompBattleController_DailyBoss>(ModeId.DailyBoss);
        JCheater.DoShow();
        Game.Find("Battle/Items").Find("Stage 성공")!.Get<Button>()!.onClick.Invoke();
        Assert.Equal(StageStatusType.StopPlaying, battle.StageStatus);
        Game.Frame();
        Assert.False(JCheater.ContainsCategory("Battle"));
        Game.Until(() => battle.Node.GetInChildren<CompGUIPartyMemberDamageRanking>() != null);
    }
}
