/*
 * Checks that a guild boss who is killed as soon as he appears, with the clock not yet enabled,
 * still counts as beaten and is followed by the next one.
 */
namespace ROzuredura.Tests.Battle.Modes;

public sealed class GuildBossTests : ModeTest
{
    [Fact]
    public void A_boss_who_falls_before_the_first_shot_has_fallen_all_the_same()
    {
        var dragons = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>();
        List<string> team = [.. dragons.Get_DataCharacter_List(CharacterType.Uncommon).Where(static (_, i) => i % 9 == 4).Take(3).Select(static dragon => dragon.characterId)];
        ActionItem_Character_SaveTeam.Run(Game.PlayerData, JTimer.Get_UTCNow(), TeamPresetId.GuildBoss, team);
        GuildPages.Choose_Hall(Game.PlayerData);
        var battle = Enter<CompBattleController_GuildBoss>(ModeId.GuildBoss);
        Beat(AllyFlagsType.Evil);
        Assert.False(battle.compRemainTime.Enabled);
        // Waits for both, since the label alone would not show that the clock has started. The
        // label is one ahead of clearPhase: 1 beaten, round 2.
        Game.Until(() => battle.roundText.text == "2" && battle.compRemainTime.Enabled);
        Assert.Equal(1, battle.clearPhase);
        Assert.True(CompBattleController.IsAtLeastOne_CompActor(AllyFlagsType.Evil));
    }
}
