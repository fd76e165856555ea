/*
 * Fights world boss battles to an end or up to the moment a rule can be seen, and looks at the
 * boss's window and warning from the campaign. Tests that need the battle itself go through the
 * parameterless Enter, which saves a team, runs the start action and only then opens the mode. The
 * outcome is read from the day's record, the verdict on the screen and the analytics events.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Battle.Modes;

public sealed class WorldBossTests : ModeTest
{
    /// <summary>
    /// xUnit builds a new instance for each test case, so the list starts empty for both rows
    /// below.
    /// </summary>
    private readonly List<string> _events = [];

    private SubPlayerData_WorldBoss Record => Game.PlayerData.Get_SubPlayerData<SubPlayerData_WorldBoss>();

    [Theory]
    [InlineData(AllyFlagsType.Evil, "Victory!", 1, 0)]
    [InlineData(AllyFlagsType.Good, "It hasn't blinked", 0, 1)]
    public void Whoever_is_left_standing_is_counted_and_only_a_victory_pays(AllyFlagsType loser, string verdict, int wins, int defeats)
    {
        JAnalytics.Instance.customEventService = (name, values) => _events.Add($"{name} {values["level"]}");
        // Fetched before the battle and read after it, so the result has to be written into this
        // same object.
        DataWorldBossRecord record = Record.GetDateRecord(Record.worldBossId)!;
        CompBattleController_WorldBoss battle = Enter();
        Assert.Equal("World boss What Looked Through Step 1", battle.titleText.text);
        // The evil side has to be beaten twice, first the imps and then the boss, while the
        // player's side loses with its first defeat.
        for (int wave = 0; wave < (loser == AllyFlagsType.Evil ? 2 : 1); wave++)
        {
            Beat(loser);
            Game.Wait(1.5);
        }
        Game.Until(static () => Stage.Current.FindActive("Result") != null);
        Game.Wait(2);
        Assert.Equal(verdict, Game.TextOf("Verdict"));
        Assert.Equal((wins, defeats), ((int)record.totalWinCount, (int)record.totalLoseCount));
        Assert.Equal(["WorldBoss_Neutral_Success 1"], _events);

        Game.Click("Result/Confirm");
        Game.Wait(1);
        Assert.Equal(wins > 0, JPop.IsPopWindowShow);
        Game.Until(() => IsHome);
    }

    [Fact]
    public void His_imps_may_fall_together_and_he_still_has_to_be_met()
    {
        CompBattleController_WorldBoss battle = Enter();
        List<Party> waves = battle.Get_Ally(AllyFlagsType.Evil)!.party_List;
        // The wait below needs all imps alive in the same frame, which one shot down too early
        // would prevent.
        CompBattleController.Stop_AllWeapon();
        Game.Until(() => waves[0].partyMember_List.TrueForAll(static imp => imp.aliveStatus == AliveStatus.Alive));
        CompBattleController.Kill_Ally(AllyFlagsType.Evil);
        Game.Wait(1.5);
        Assert.Equal((true, AliveStatus.Alive), (battle.IsPlaying, waves[^1].partyMember_List.Single().aliveStatus));
    }

    [Fact]
    public void A_moon_tells_its_terms_and_what_is_too_high_or_too_few_is_refused()
    {
        Game.Open(WindowId.WorldBoss);
        Game.Wait(1);
        var window = (CompGUIWindow_WorldBoss)CompGUIWindowManager.Instance!.CurrentWindow!;
        Assert.Equal(10, window.levelItemArray.Length);
        Assert.Equal("From level 18", Game.TextOf("Terms"));
        Game.Click("Column/Fight");
        Game.Wait(1);
        // No team is saved in this test, so the fight must be refused: a rising message appears
        // and no next action stays reserved.
        Game.Click("Deck/Fight");
        Game.Frames(2);
        Assert.True(JPop.IsPopMessageRiseShow && !((CompBattleController_Campaign)Battle).ReservedNextUserAction.HasAction);

        // One below the 18 named in the terms, the highest level that must still raise the
        // warning.
        window.playerLevel = 17;
        window.OnLevelSnap(0);
        Assert.True(Game.Find("Warning").IsActive);
    }

    [Fact]
    public void The_warning_stays_as_long_as_the_boss()
    {
        Game.Until(() => Game.FindIfAny("WorldBoss/Warning") != null);
        Game.Wait(20);
        Game.Open(WindowId.Shop);
        Game.Wait(0.5);
        CompGUIWindowManager.Instance!.Close_Window();
        Game.Until(() => LayoutFaults.IsSeen(Game.Find("WorldBoss/Warning")), 8);
    }

    [Fact]
    public void What_the_campaign_gave_is_not_told_in_another_battle()
    {
        // Both messages would live for 60 seconds, so if they are gone after one second, it was
        // the new battle that removed them.
        JPop.PopMessage("The way home", p_LifeTime: 60, p_Queue: true);
        JPop.PopMessageRise("Gold 5", p_LifeTime: 60, p_Queue: true);
        Enter();
        Game.Wait(1);
        Assert.Equal((false, false), (JPop.IsPopMessageShow, JPop.IsPopMessageRiseShow));
    }

    private CompBattleController_WorldBoss Enter()
    {
        var dragons = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>();
        // Takes the dragons at positions 4, 13 and 22 of the uncommon ones; a shorter list gives a
        // smaller team.
        List<string> team = [.. dragons.Get_DataCharacter_List(CharacterType.Uncommon).Where(static (_, i) => i % 9 == 4).Take(3).Select(static dragon => dragon.characterId)];
        ActionItem_Character_SaveTeam.Run(Game.PlayerData, JTimer.Get_UTCNow(), TeamPresetId.WorldBoss, team);
        Assert.Equal(ActionResultType.Success, ActionItem_WorldBoss_Start.Run(Game.PlayerData, JTimer.Get_UTCNow(), 0).actionResultType);
        return Enter<CompBattleController_WorldBoss>(ModeId.WorldBoss);
    }
}
