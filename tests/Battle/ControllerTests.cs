/*
 * Exercises the campaign's controller while something stands in its way: a pause between stages,
 * an answer from the server, a window, the dark of a stage change. The tests play the server by
 * adding and removing a waiting response under a label, and the player by pushing pressed and
 * released records with frames between them. Where a stage has to end, StageFail or StageSuccess
 * sets that off, and many tests then wait for IsFadeOut or IsPlaying. The last tests look at
 * statistics, deaths and which dragons fight.
 */
using System.Numerics;
using ROzuredura.Engine;
using ROzuredura.Tests.Combat;

namespace ROzuredura.Tests.Battle;

public sealed class ControllerTests : CampaignTest
{
    [Fact]
    public void A_pause_between_two_stages_takes_effect_when_the_next_one_stands()
    {
        int paused = 0;
        Campaign.StopPlaying();
        Campaign.DespawnAll(false, false);
        Campaign.PauseGame(true, () => paused++);
        // No stage stands, so the pause is only remembered: neither the callback nor the time
        // scale has moved.
        Assert.Equal((0, 1f), (paused, Game.Stage.Time.Scale));
        Campaign.Start_Stage();
        Game.Until(() => Campaign.IsPlaying);
        // The new stage has taken the remembered pause up: one callback, time at 0.
        Assert.Equal((1, 0f), (paused, Game.Stage.Time.Scale));
        Campaign.PauseGame(false);
        Assert.Equal(1, Game.Stage.Time.Scale);
    }

    /// <summary>Some modes have one stage only: there is no next start that could take the pause.</summary>
    [Fact]
    public void A_pause_while_an_answer_is_awaited_takes_effect_when_it_is_there()
    {
        List<string> calls = [];
        JWWW.Add_WaitingGameServerResponse_ForAction("answer");
        Campaign.PauseGame(true, () => calls.Add("taken back"));
        // Takes the first request back while it still waits, so its callback must not come even
        // after the answer; only the third call is left to be carried out.
        Campaign.PauseGame(false);
        Campaign.PauseGame(true, () => calls.Add("paused"));
        Game.Frames(3);
        Assert.Equal((0, 1f), (calls.Count, Game.Stage.Time.Scale));
        JWWW.Remove_WaitingGameServerResponse_ForAction("answer");
        Game.Frames(3);
        Assert.Equal(["paused"], calls);
        Assert.Equal(0, Game.Stage.Time.Scale);
    }

    /// <summary>Who is never called back waits for ever, and his cover with him.</summary>
    [Fact]
    public void All_who_ask_for_a_pause_while_an_answer_is_awaited_are_called_back()
    {
        List<string> calls = [];
        JWWW.Add_WaitingGameServerResponse_ForAction("answer");
        Campaign.PauseGame(true, () => calls.Add("first"));
        Campaign.PauseGame(true, () => calls.Add("second"));
        // Nothing was taken back here, so one answer releases both callbacks, in the order of
        // asking.
        JWWW.Remove_WaitingGameServerResponse_ForAction("answer");
        Game.Frames(3);
        Assert.Equal(["first", "second"], calls);
    }

    /// <summary>Time stands still meanwhile, so that the screen would stay dark for ever.</summary>
    [Fact]
    public void What_is_asked_in_the_dark_after_a_defeat_can_be_answered()
    {
        Campaign.RemoveHoldSuccessAndFailStage(nameof(CampaignTest));
        Campaign.StageFail(StageFailType.AllDead);
        Game.Until(static () => JPop.IsFadeOut);
        // The callback opens a window whose button ends the pause. If the window could not be
        // reached in the dark, Confirm would not end it and the last wait would run out.
        Campaign.PauseGame(true, () => JPop.PopWindow("", "", "", () => Campaign.PauseGame(false)));
        Game.Wait(0.5);
        Game.Click("JPopWindow/Confirm");
        Game.Until(() => Campaign.IsPlaying);
    }

    /// <summary>The server is about to close, or a gift comes: neither may leave the battle standing for ever.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_question_between_two_windows_lets_the_battle_go_on(bool p_IsNoticeFirst)
    {
        // The notice cannot be displaced, so the question has to wait behind it; in the other case
        // the question is open first and the gift takes its place.
        if (p_IsNoticeFirst) JPop.PopWindow("The server closes", "", "OK", p_CanNotBeClosedByOtherPopWindow: true);
        Campaign.Pause_ToAsk(static goOn => JPop.PopWindow("Light a fire?", "", "Yes", goOn, "No", goOn));
        Game.Wait(0.3);
        Assert.Equal(p_IsNoticeFirst ? "The server closes" : "Light a fire?", Game.TextOf("JPopWindow/Title"));
        if (!p_IsNoticeFirst) JPop.PopWindow("A gift", "", "OK");
        Game.Click("JPopWindow/Confirm");
        Game.Wait(0.5);
        // With the notice first, the click has closed only the notice and the question now holds
        // the pause, so it needs a click of its own. With the gift, the question is gone
        // unanswered and the pause must be gone with it.
        Assert.Equal(p_IsNoticeFirst, Campaign.IsGamePaused);
        if (p_IsNoticeFirst) Game.Click("JPopWindow/Confirm");
        Game.Wait(0.5);
        Assert.False(Campaign.IsGamePaused);
    }

    /// <summary>What the player has agreed to waits for the server, and the battle for what he has agreed to.</summary>
    [Fact]
    public void A_battle_does_not_go_on_before_the_answer_was_heard()
    {
        Campaign.Pause_ToAsk(static goOn => JPop.PopWindow("Light a fire?", "", "Yes", goOn, "No", goOn));
        Game.Frame();
        Game.Click("JPopWindow/Confirm");
        // Added right after the click, as an action would do that the player has just agreed to;
        // the pause outlasts a whole second and ends one frame after the label is gone.
        JWWW.Add_WaitingGameServerResponse_ForAction("answer");
        Game.Wait(1);
        Assert.True(Campaign.IsGamePaused);
        JWWW.Remove_WaitingGameServerResponse_ForAction("answer");
        Game.Frame();
        Assert.False(Campaign.IsGamePaused);
    }

    /// <summary>A special dragon that hatches asks for the server, too, and every action is refused meanwhile.</summary>
    [Fact]
    public void A_wish_waits_until_the_server_has_answered()
    {
        bool isPlayed = false;
        // The reserved action itself sets isPlayed, so it tells the exact moment: not in five
        // frames of waiting, but in the first one after the answer.
        Campaign.ReservedNextUserAction.Set_ReservedNextAction(ReservedNextActionType.Rush, () => isPlayed = true);
        JWWW.Add_WaitingGameServerResponse_ForAction("ping");
        Game.Frames(5);
        Assert.False(isPlayed);
        JWWW.Remove_WaitingGameServerResponse_ForAction("ping");
        Game.Frame();
        Assert.True(isPlayed);
    }

    /// <summary>Pressed before the field grows dark, and let go before or after it is light again.</summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 12)]
    [InlineData(false, 60)]
    public void A_button_that_is_tapped_during_a_stage_change_is_heard(bool p_IsPressedBefore, int p_FramesHeld)
    {
        var menu = Campaign.Node.GetInChildren<CompBattleUIMenu>()!;
        Vector2 point = Game.Find("MenuButton").CenterOnScreen();
        Campaign.RemoveHoldSuccessAndFailStage(nameof(CampaignTest));
        Campaign.StageFail(StageFailType.AllDead);
        // The rows differ in when the finger meets the dark: pressed and released in it after one
        // frame, pressed before and released in it, or pressed in it and held for 60 frames.
        if (!p_IsPressedBefore) Game.Until(static () => JPop.IsFadeOut);
        Game.Stage.Input.Push(InputRecord.Pressed(point));
        Game.Frames(p_FramesHeld);
        if (p_IsPressedBefore) Game.Until(static () => JPop.IsFadeOut);
        Game.Stage.Input.Push(InputRecord.Released(point));
        Game.Until(() => Campaign.IsPlaying);
        Game.Frames(2);
        Assert.True(menu.IsMenuShow);
    }

    /// <summary>The first one makes the team regroup, which covers the screen.</summary>
    [Fact]
    public void Two_settings_that_are_changed_one_after_the_other_both_change()
    {
        JResources.Load("GUI/Prefab/GUISetting_Prefab")!.Create();
        Game.Wait(0.5);
        TurnOff("Shadow");
        Game.Until(static () => JPop.IsFadeOut);
        // Touched while the screen is dark from the first change; it has to be kept and carried
        // out afterwards.
        TurnOff("CommonDragonAttack");
        Game.Wait(3);
        Assert.Equal((false, false), (UserSettings.useShadow.Value, UserSettings.useCommonDragonAttack.Value));

        void TurnOff(string row)
        {
            Vector2 point = Game.Find($"GUISetting/{row}/Choices").Children[^1].CenterOnScreen();
            Game.Stage.Input.Push(InputRecord.Pressed(point));
            Game.Frame();
            Game.Stage.Input.Push(InputRecord.Released(point));
            Game.Frame();
        }
    }

    /// <summary>What lay there is gone, and what comes to light after the stage change was not meant.</summary>
    [Fact]
    public void The_second_of_two_quick_taps_does_not_wait_for_what_the_first_one_has_closed()
    {
        var menu = Campaign.Node.GetInChildren<CompBattleUIMenu>()!;
        Vector2 point = Game.Find("MenuButton").CenterOnScreen();
        // Lies above the menu button with its order of 1000, takes the first tap and destroys
        // itself.
        Node screen = new("Screen", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UI) { new Canvas { order = 1000 } };
        screen.Add(new Node("Back", RectShape.Fill()) { new Image(), new Button { onClick = { screen.Destroy } } });
        Game.Stage.Add(screen);
        Game.Frame();
        Tap();
        Assert.False(screen.Exists());
        JPop.PopFaderFadeOutImmediately();
        // Falls on the same point while it is dark, where the menu button now lies free beneath
        // the cover. A tap kept for that button would open the menu during the second of waiting.
        Tap();
        JPop.PopFaderFadeInImmediately();
        Game.Wait(1);
        Assert.False(menu.IsMenuShow);

        void Tap()
        {
            Game.Stage.Input.Push(InputRecord.Pressed(point));
            Game.Frame();
            Game.Stage.Input.Push(InputRecord.Released(point));
            Game.Frame();
        }
    }

    /// <summary>Whatever frame the cover comes or goes in, a touch reaches the button or waits for it, never both and never neither.</summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 1)]
    [InlineData(true, 3)]
    [InlineData(false, 4)]
    public void Every_tap_around_a_stage_change_counts_once(bool p_IsWon, int p_FramesHeld)
    {
        int taps = 0, clicks = 0;
        var button = new JRepeatButton { onClick = { () => clicks++ } };
        var canvas = new Node("Taps", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UI)
        {
            new Canvas { order = 2 }, new Node("Tap", RectShape.Of(100, 100)) { button },
        };
        Game.Stage.Add(canvas);
        Game.Frame();
        Vector2 point = button.Node.CenterOnScreen();
        Campaign.RemoveHoldSuccessAndFailStage(nameof(CampaignTest));
        if (p_IsWon) Campaign.StageSuccess();
        else Campaign.StageFail(StageFailType.AllDead);
        Game.Until(() =>
        {
            // Counted before the condition is read, so the last tap, after which the stage plays
            // again, is in the number, too. The second of waiting afterwards lets kept taps arrive
            // before the comparison.
            taps++;
            Game.Stage.Input.Push(InputRecord.Pressed(point));
            Game.Frames(p_FramesHeld);
            Game.Stage.Input.Push(InputRecord.Released(point));
            return Campaign.IsPlaying;
        });
        Game.Wait(1);
        Assert.Equal(taps, clicks);
    }

    [Fact]
    public void Who_lets_go_during_a_stage_change_has_clicked_as_often_as_he_saw()
    {
        int clicks = 0;
        var button = new JRepeatButton { onClick = { () => clicks++ } };
        Game.Stage.Add(new Node("Taps", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UI)
        {
            new Canvas { order = 2 }, new Node("Tap", RectShape.Of(100, 100)) { button },
        });
        Game.Frame();
        Vector2 point = button.Node.CenterOnScreen();
        Game.Stage.Input.Push(InputRecord.Pressed(point));
        Game.Wait(1.2);
        Campaign.RemoveHoldSuccessAndFailStage(nameof(CampaignTest));
        Campaign.StageFail(StageFailType.AllDead);
        Game.Until(static () => JPop.IsFadeOut);
        // Taken once the dark has come with the finger still down; letting go in the dark must not
        // add a click to what the held button has counted so far.
        int seen = clicks;
        Game.Stage.Input.Push(InputRecord.Released(point));
        Game.Until(() => Campaign.IsPlaying);
        Game.Wait(1);
        Assert.Equal(seen, clicks);
    }

    /// <summary>The way back from the dragons to the arena, which asks the server for its ranks. A search does so, too, and is paid each time.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_tap_that_brings_a_cover_itself_counts_once(bool p_IsDouble)
    {
        int clicks = 0;
        // Counts and then raises the waiting cover itself, so the second tap of the double row
        // meets that cover and must be dropped, not kept until PopWaitingClose.
        var button = new Button { onClick = { () => clicks++, static () => JPop.PopWaiting() } };
        Game.Stage.Add(new Node("Taps", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UI)
        {
            new Canvas { order = 2 }, new Node("Tap", RectShape.Of(100, 100)) { new Image(), button },
        });
        Campaign.RemoveHoldSuccessAndFailStage(nameof(CampaignTest));
        Campaign.StageFail(StageFailType.AllDead);
        Game.Until(static () => JPop.IsFadeOut);
        Game.Until(() => Campaign.IsPlaying);
        Game.Click("Taps/Tap");
        if (p_IsDouble)
        {
            Game.Stage.Input.Push(InputRecord.Pressed(button.Node.CenterOnScreen()));
            Game.Frame();
            Game.Stage.Input.Push(InputRecord.Released(button.Node.CenterOnScreen()));
            Game.Frame();
        }
        JPop.PopWaitingClose();
        Game.Wait(1);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void Beside_three_great_dragons_the_shots_of_small_ones_are_faint()
    {
        CompActor[] small = [.. CompActor.enabledCompActor_Dic.Values.Where(static actor => actor.PartyMember!.subTableItem.characterType == CharacterType.Common)];
        Assert.Equal(3, Campaign.Get_Ally(AllyFlagsType.Good)!.Get_PartyMemberCount_ByCharacterType(CharacterType.Uncommon));
        Assert.All(small, static actor => Assert.Equal(0.4f, actor.ParticleAlphaMultiply));
        // A held dragon shows its shots in full. Letting go of another one changes nothing, which
        // is why the great dragon's uid is sent first; only its own uid brings 0.4 back.
        Campaign.Invoke_OnCompActorHold(small[0].compActorUid);
        Assert.Equal(1, small[0].ParticleAlphaMultiply);
        Campaign.Invoke_OnCompActorUnHold(Find_Great().compActorUid);
        Assert.Equal(1, small[0].ParticleAlphaMultiply);
        Campaign.Invoke_OnCompActorUnHold(small[0].compActorUid);
        Assert.Equal(0.4f, small[0].ParticleAlphaMultiply);

        static CompActor Find_Great() =>
            CompActor.enabledCompActor_Dic.Values.First(static actor => actor.PartyMember!.subTableItem.characterType == CharacterType.Uncommon);
    }

    [Fact]
    public void Clear_times_are_kept_for_those_who_balance()
    {
        // Comes before the success, so that the statistics have a first failure to keep for this
        // stage.
        Campaign.Invoke_OnStageFail(Campaign.stageIndex);
        (Campaign.stageStartedTime, Campaign.stageEndTime) = (10, 23.46);
        Campaign.Invoke_OnStageSuccess(Campaign.stageIndex);
        CompBattleStatistics statistics = CompBattleStatistics.Instance!;
        // 23.46 - 10 = 13.46, kept as 13.5: rounded to one decimal.
        Assert.Equal((13.5f, Campaign.stageIndex), (statistics.latestStageClearDuration, statistics.firstFailStageIndex));
        Assert.Equal(13.5f, statistics.stageClearInfo_Dic[Campaign.stageIndex].clearDuration);
    }

    /// <summary>A dragon that dies after the stage has ended changes nothing any more.</summary>
    [Fact]
    public void Deaths_count_only_while_the_stage_is_played()
    {
        Campaign.RemoveHoldSuccessAndFailStage(nameof(CampaignTest));
        Campaign.StageSuccess();
        // Still the index of the stage just won, since the next one has not begun. Were the deaths
        // below taken for a defeat, it would not rise by one.
        int stage = Campaign.stageIndex;
        CompBattleController.Kill_Ally(AllyFlagsType.Good);
        Game.Until(() => Campaign.IsPlaying);
        Assert.Equal(stage + 1, Campaign.stageIndex);
    }

    /// <summary>A boss would burst, and its fight would be lost all the same.</summary>
    [Fact]
    public void A_shot_that_lands_after_a_defeat_kills_nobody()
    {
        Game.Until(static () => Find_Enemy() != null);
        CompActor enemy = Find_Enemy()!;
        CompActor own = CompActor.enabledCompActor_Dic.Values.First(static actor => actor.PartyMember!.myAlly == AllyFlagsType.Good);
        Campaign.StageFail(StageFailType.AllDead);
        // Hits the enemy's parts directly, without waiting for a shot to fly, and with 1e12 so
        // that a low damage cannot be the reason for its survival.
        foreach (CompBeHittable part in enemy.compBeHittable_List) part.BeHit(CombatTest.Shoot(own, 1e12f));
        Assert.Equal(AliveStatus.Alive, enemy.AliveStatus);

        static CompActor? Find_Enemy() => CompActor.enabledCompActor_Dic.Values.FirstOrDefault(
            static actor => actor is { AliveStatus: AliveStatus.Alive, PartyMember.myAlly: AllyFlagsType.Evil });
    }

    [Fact]
    public void A_crowd_is_made_a_few_at_a_time_while_the_field_is_covered()
    {
        for (int i = 0; i < 300; i++) CheatActionItem_Character_Add.Run(Game.PlayerData, Game.DeviceUtcNow, Campaign.worldId, "dragon_common_02");
        Campaign.StageFail(StageFailType.TimeOver);
        int most = 0;
        Game.Until(() =>
        {
            int before = JPool.Get_TotalPoolObjectCount();
            Game.Frame();
            // The largest growth of the pool in one frame. At least 1 shows that objects were made
            // at all while it was measured, at most 150 that the crowd was spread over several
            // frames.
            most = Math.Max(most, JPool.Get_TotalPoolObjectCount() - before);
            return CompActor.enabledCompActor_Dic.Count > 300 && Campaign.IsPlaying;
        });
        Assert.InRange(most, 1, 150);
    }

    /// <summary>The strongest fight, and no more than the nest can feed.</summary>
    [Theory]
    [InlineData(true, 5, "3 3 2 2 2")]
    [InlineData(false, 5, "")]
    public void Only_so_many_common_dragons_fight(bool p_BesideUncommon, int p_Capacity, string p_Fighting)
    {
        var nest = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>();
        Ally good = Campaign.Get_Ally(AllyFlagsType.Good)!;
        // Tells whether common dragons may fight beside uncommon ones; the last assertion makes
        // sure that uncommon ones are there, so that the setting decides.
        Campaign.EnableCommonDragonsWeapon = p_BesideUncommon;
        int capacity = nest.GetCommonCapacity(Game.DeviceUtcNow);
        // The grade fours fill all but five places of the nest's capacity, for example 15 of 20.
        // Six weaker ones contend for those five, so 3 3 2 2 2 fight and the 1 stays out. The
        // capacity has to be 5 or more, since Repeat throws on a negative count.
        int[] grades = [1, 2, 3, 2, 3, 2, .. Enumerable.Repeat(4, capacity - p_Capacity)];
        // Copied into an array first, because the removal can change the dictionary that is being
        // walked.
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values.Where(static actor => actor.PartyMember!.subTableItem.characterType == CharacterType.Common).ToArray())
            Campaign.Remove_GoodAllyPartyMember(actor.PartyMember!);
        CompActor[] dragons = [.. grades.Select((grade, i) => Add($"dragon_common_{grade:00}", i))];
        Game.Frames(3);
        Campaign.Check_And_PlayWeapon_CommonDragon();
        // Leaves the grade fours out of the text and sorts downwards, so the order on the field
        // does not matter.
        Assert.Equal(
            p_Fighting,
            string.Join(' ', dragons.Zip(grades).Where(static pair => pair.First.compWeaponSlot!.IsPlaying && pair.Second < 4).Select(static pair => pair.Second).OrderDescending()));
        Assert.True(good.Get_PartyMemberCount_ByCharacterType(CharacterType.Uncommon) > 0);

        CompActor Add(string p_Id, int p_Index)
        {
            CheatActionItem_Character_Add.Run(Game.PlayerData, Game.DeviceUtcNow, Campaign.worldId, p_Id);
            // Rows of seven: index 8 gives x = 8 % 7 - 3 = -2 and z = -3 - 1 = -4.
            return Campaign.Add_NewGoodAllyCharacter(
                nest.Get_DataCharacter(p_Id)!, new(p_Index % 7 - 3, 0, -3 - p_Index / 7), true, false, false, 0, false,
                false)!;
        }
    }
}
