/*
 * Puts dragons on the field with Place and watches what the automatic combine, or a drag by hand,
 * makes of them. Let_Combine is the switch: dragons are placed before it is called, and game time
 * then passes until the result stands. Other tests drag a grade nine onto a grade ten, which
 * pauses the battle for a question.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Battle;

/// <summary>Dragons that find each other by themselves, and what a combine holds back meanwhile.</summary>
public sealed class CombineTests : FieldTest
{
    public CombineTests()
    {
        // Emptied, so that the counts a test meets come from its own dragons and not from the
        // player's stock.
        foreach (DataCharacter dragon in Nest.Get_DataCharacter_List(CharacterType.Common)) dragon.count = 0;
    }

    [Fact]
    public void The_lowest_pair_comes_first_and_the_one_in_hand_stays()
    {
        CompActor held = Place(Common(1), -3, -4);
        // The first two stand about 1.4 apart, the third more than 7 from either; so the near ones
        // are the pair, although the held dragon is of the same grade.
        CompActor[] low = [Place(Common(1), 0, -6), Place(Common(1), 1, -5), Place(Common(1), 3, 2)];
        CompActor[] high = [Place(Common(4), -2, -2), Place(Common(4), 2, -2)];
        Press(held.Node.Position);
        Let_Combine();
        Game.Until(() => low[0].disappearedReasonType == CompActor.DisappearedReasonType.Combined, 3);
        Assert.Equal(CompActor.DisappearedReasonType.Combined, low[1].disappearedReasonType);
        Assert.All([held, low[2], .. high], static actor => Assert.Equal(CompActor.DisappearedReasonType.Hit, actor.disappearedReasonType));
        Game.Wait(0.6);
        Assert.Contains(Own, static actor => actor.PartyMember!.characterId == Common(2));
    }

    [Fact]
    public void A_finger_shows_how_until_two_are_one()
    {
        var quests = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Quest>();
        (quests.currentTutorialGroupIndex, quests.Get_DataTutorial(0)!.progress) = (0, 1);
        CompGUITutorialQuest.Instance.Refresh();
        Node finger = Part<CompBattleUICombineHint>().finger;
        // Four seconds without a pair bring no finger; the same span is the limit for its coming
        // once two dragons stand there.
        Game.Wait(4);
        Assert.False(finger.IsActive);
        Place(Common(1), 0, -6);
        Place(Common(1), 2, -4);
        Game.Until(() => finger.IsActive, 4);
        Game.Click("MenuButton");
        Game.Wait(4);
        Assert.False(finger.IsActive);
        Game.Click("MenuButton");
        Game.Until(() => finger.IsActive, 4);
        Let_Combine();
        Game.Until(() => Own.Any(static actor => actor.PartyMember!.characterId == Common(2)), 5);
        Game.Wait(4);
        Assert.False(finger.IsActive);
    }

    [Fact]
    public void Two_who_find_each_other_become_one_in_the_middle_and_say_so()
    {
        Place(Common(1), 0, -2);
        Place(Common(1), 3, -6);
        Game.Wait(2);
        Let_Combine();
        Game.Until(() => Own.Any(static actor => actor.PartyMember!.characterId == Common(2)), 5);
        Game.Frame();
        // The middle of (0, -2) and (3, -6) is (1.5, -4). Single also proves that the two old ones
        // are gone.
        Assert.InRange(Vector3.Distance(Assert.Single(Own).Node.Position, new(1.5f, 0, -4)), 0, 0.01f);
        Assert.True(IsRead("Str_UI_Etc_DragonTextAutoText"));
    }

    [Fact]
    public void Nothing_is_combined_that_the_nest_does_not_know_of()
    {
        CompActor first = Place(Common(1), 0, -6);
        Place(Common(1), 1, -5);
        // The nest now counts three where two were placed on the field, and the pair has to stay
        // apart for the three seconds.
        Nest.Get_DataCharacter(Common(1))!.count = 3;
        Let_Combine();
        Game.Wait(3);
        Assert.Equal(AliveStatus.Alive, first.AliveStatus);
    }

    [Fact]
    public void A_cleared_field_takes_all_holds_of_an_unfinished_combine_with_it()
    {
        Place(Common(1), 0, -6);
        Place(Common(1), 1, -5);
        Let_Combine();
        // HoldChangeStage tells that the combine is under way but not finished, the moment in
        // which clearing the field could leave a hold behind.
        Game.Until(() => Campaign.HoldChangeStage, 3);
        Assert.False(CompGUITeamStatChangeDetector.Instance?.Enabled ?? false);
        Campaign.StopPlaying();
        Campaign.DespawnAll(false, false);
        Assert.Equal((false, false), (Campaign.HoldChangeStage, Campaign.HoldAutoCombine));
    }

    [Fact]
    public void Two_that_wait_for_the_players_hand_are_explained()
    {
        Place(Common(9), -3, -4);
        Game.Wait(1);
        Assert.False(JPop.IsPopMessageShow);
        Place(Common(9), 3, -4);
        Game.Until(static () => JPop.IsPopMessageShow, 9);
        Assert.Equal(JTableManager.Get_String("Str_FirstWord_Ironcrowns"), Game.TextOf("JPopMessage/Words"));
    }

    [Fact]
    public void A_shiny_dragon_is_not_mixed_without_a_question()
    {
        CompActor dark = Place(Common(9), -1, -4), shiny = Place(Common(10), 1, -4);
        Drag(dark.Node.Position, shiny.Node.Position);
        Game.Wait(0.5);
        Assert.True(Campaign.IsGamePaused);
        Game.Click("JPopWindow/Sub");
        Game.Wait(0.5);
        Assert.Equal((false, 2), (Campaign.IsGamePaused, Own.Count));
    }

    [Fact]
    public void A_reward_that_takes_the_questions_place_lets_the_battle_go_on()
    {
        Drag(Place(Common(9), -1, -4).Node.Position, Place(Common(10), 1, -4).Node.Position);
        Game.Wait(0.5);
        // The reward displaces the question before either answer was given, so the battle can only
        // go on if closing the reward releases the pause.
        CompGUIJPopWindowItem_Reward.Create_GetReward("", [Energy(AssetId.Asset_Egg)]);
        Game.Wait(0.5);
        Assert.True(Campaign.IsGamePaused);
        Game.Click("CompGUIJPopWindowItem_Reward/Confirm");
        Game.Wait(0.5);
        Assert.False(Campaign.IsGamePaused);
    }

    [Fact]
    public void Without_anything_to_do_free_help_goes_home_after_a_minute()
    {
        Let_Combine();
        // 59 seconds lie just below the minute, 59 + 2 = 61 just above it.
        Game.Wait(59);
        Assert.False(Energy(AssetId.Asset_AutoHandPlay).UseStopCharge);
        Game.Wait(2);
        Assert.True(Energy(AssetId.Asset_AutoHandPlay).UseStopCharge);
        Assert.True(IsRead("Str_UI_AutoHandPlay_OffImpossibleTitle"));
    }

    private void Let_Combine()
    {
        Fill(AssetId.Asset_Egg, 0);
        Help();
        Part<CompBattleDragonCombine>().Reset_LastAutoCombineTime();
        // Comes last: once the labels are gone a combine may start, and by then the help and the
        // timer have to be set.
        Campaign.ClearAll_HoldAutoCombineLabel();
    }
}
