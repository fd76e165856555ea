/*
 * Checks what remains and what comes back when one battle gives way to another: memory, the quest
 * bar, the talking scene and the music. Leave does the change for most of these tests by asking
 * for the campaign, even from the campaign itself, and waiting for a controller other than the old
 * one.
 */
using System.Runtime.CompilerServices;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Battle.Modes;

public sealed class LeavingTests : ModeTest
{
    /// <summary>Left alone, the dragons go from one mode to the next for a whole night.</summary>
    [Fact]
    public void Battles_that_were_left_are_forgotten()
    {
        List<WeakReference> left = [];
        for (int i = 0; i < 6; i++) Leave(left);
        GC.Collect();
        // At least three of the six battles must have been collected; up to three may still be
        // held somewhere.
        Assert.InRange(left.Count(static battle => battle.IsAlive), 0, 3);
    }

    /// <summary>The league's fights may begin by themselves while the player looks at the camp.</summary>
    [Fact]
    public void The_task_is_there_again_after_a_battle_that_began_over_the_open_menu()
    {
        Game.Click("MenuButton");
        Assert.False(CompGUITutorialQuest.Instance.IsActiveQuestBar);
        Leave([]);
        Assert.True(CompGUITutorialQuest.Instance.IsActiveQuestBar);
    }

    [Fact]
    public void Whoever_does_not_want_to_hear_more_can_leave_or_stay()
    {
        ActionItem_DailyBoss_Start.Run(Game.PlayerData, JTimer.Get_UTCNow(), "DailyBoss_Neutral", 0);
        Enter<CompBattleController_DailyBoss>(ModeId.DailyBoss);
        Game.Until(static () => JPop.IsPopTalkingSceneShow);
        Game.Wait(1);
        Game.Press(Key.Escape);
        Game.Until(static () => JPop.IsPopWindowShow);
        Game.Wait(1);
        // Sub is the answer that stays: the question goes and the talk behind it is still there.
        Game.Click("JPopWindow/Sub");
        Game.Until(static () => !JPop.IsPopWindowShow);
        Assert.True(JPop.IsPopTalkingSceneShow);
    }

    [Fact]
    public void A_battle_has_its_own_music_and_the_campaign_its_own_again()
    {
        SoundSource music = JAudio.Instance.Get_AudioSource(JAudio.AudioType.BGM)![0];
        SoundClip? campaign = music.Clip;
        Enter<CompBattleController_DailyBoss>(ModeId.DailyBoss);
        // Clip and IsPlaying are checked together, since a source may hold the right clip and yet
        // be silent.
        Game.Until(() => music.IsPlaying && music.Clip == SoundBank.FindMusic("Lair"), 2);
        Leave([]);
        Game.Until(() => music.IsPlaying && music.Clip == campaign, 2);
    }

    /// <summary>
    /// Must not be inlined: the local that holds the battle would then belong to the caller's frame
    /// and could keep it alive through the collection. The list gets a weak reference for the same
    /// reason.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private void Leave(List<WeakReference> p_Left)
    {
        CompBattleController battle = Battle;
        p_Left.Add(new(battle));
        CompGameMain.Instance!.Change_Mode(ModeId.Campaign, WindowId.Empty);
        // The old battle may still be playing right after the request, so the new one is told
        // apart by identity.
        Game.Until(() => CompBattleController.Instance is { IsPlaying: true } next && next != battle);
    }
}
