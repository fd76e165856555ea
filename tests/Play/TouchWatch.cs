/*
 * Looks for faults in a running game, once for fights under way and once for a player back home.
 * Find_Fault also remembers the battles it meets by weak reference, and Find_FaultAtHome counts
 * how many of them outlive a collection. So the memory check knows just the battles that
 * Find_Fault saw while they were playing.
 */
using System.Runtime.CompilerServices;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Play;

/// <summary>Sees what must not be, whatever was touched before.</summary>
internal sealed class TouchWatch
{
    /// <summary>The last ones may still be held by whoever said goodbye to them.</summary>
    private const int MostLeftBattles = 3;

    private readonly List<WeakReference> _battles = [];

    public string? Find_Fault(GameHost p_Game)
    {
        if (CompBattleController.Instance is not { IsPlaying: true } battle) return null;
        // A battle is entered once, however often it is looked at; otherwise one battle would
        // count several times in Count_Left.
        if (!_battles.Exists(known => known.Target == battle)) _battles.Add(new(battle));
        if (p_Game.FindIfAny("RushEffect") != null) return "The lines of a rush lie over the fight.";
        if (JAudio.Instance.Get_AudioSource(JAudio.AudioType.Effect)!.Any(static sound => sound is { IsPlaying: true, Loop: true }))
            return "A sound never ends.";
        if (JPop.IsPopTalkingSceneShow && CompBattleController.IsAtLeastOne_CompActor(AllyFlagsType.Evil)) return "Enemies attack beneath the talk.";
        return null;
    }

    /// <summary>For a player who is at home, with nothing open.</summary>
    public string? Find_FaultAtHome()
    {
        if (CompBattleController.Instance is CompBattleController_Campaign { IsPlaying: true } && !CompBattleUIMenu.IsOpen
            && CompGUITutorialQuest.Instance is { CurrentTutorialInfo.IsOpen: true } bar && !(bar.Node.IsActive && bar.IsShow))
            return "The bar with the next task stays away.";
        GC.Collect();
        // Three battles left behind still pass, the fourth is a fault.
        return Count_Left() > MostLeftBattles ? $"{Count_Left()} battles that were left are still in memory." : null;
    }

    /// <summary>
    /// Kept out of line so that the strong references read from Target stay in this frame and don't
    /// keep a battle alive in the caller's. Collected battles give null and drop out, as does the
    /// current one.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private int Count_Left() => _battles.Count(static battle => battle.Target is { } living && living != CompBattleController.Instance);
}
