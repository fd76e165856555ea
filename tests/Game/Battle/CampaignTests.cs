/*
 * Plays the shipped campaign against a game server through OnlineGame. The constructor boots, logs
 * in, loads the main scene and waits for a battle, so that each test begins in a running one.
 * Dispose ends game and server first and only then looks at the errors, which the host keeps after
 * its end.
 */
using ROzuredura.Tests.Game.Connection;

namespace ROzuredura.Tests.Game.Battle;

/// <summary>The campaign as a player meets it: with the shipped content and a game server that replays every action.</summary>
public sealed class CampaignTests : IDisposable
{
    private readonly OnlineGame _online = new();

    public CampaignTests() => Start();

    private static CompBattleController_Campaign Campaign => (CompBattleController_Campaign)CompBattleController.Instance!;

    public void Dispose()
    {
        _online.Dispose();
        Assert.Empty(_online.Game.Errors);
    }

    [Fact]
    public void A_new_player_wins_his_first_stages_and_finds_them_won_at_the_next_start()
    {
        Play(static () => Campaign is { stageIndex: 2, IsPlaying: true });
        // Waits for the server's answer, because nothing more is sent once the game is killed and
        // the second start would miss unsent wins.
        _online.Flush();

        _online.KillGame();
        Start();
        Assert.Equal(2, Campaign.stageIndex);
    }

    [Fact]
    public void Nobody_attacks_while_the_first_words_are_said()
    {
        Play(static () => JPop.IsPopTalkingSceneShow);
        // 30 s of game time without a touch: the talk must not close by itself, and no enemy may
        // enter meanwhile.
        _online.Game.Wait(30);
        Assert.True(JPop.IsPopTalkingSceneShow);
        Assert.DoesNotContain(CompActor.enabledCompActor_Dic.Values, static actor => actor.PartyMember?.myAlly == AllyFlagsType.Evil);

        JPop.PopTalkingSceneClose();
        Play(static () => CompBattleController.IsAtLeastOne_CompActor(AllyFlagsType.Evil));
    }

    private void Start()
    {
        _online.StartGame();
        _online.Enter();
        _online.Game.Stage.LoadScene("GameMain");
        Play(static () => CompBattleController.Instance is { IsPlaying: true });
    }

    private void Play(Func<bool> p_Until) => _online.Until(p_Until, mostSeconds: 200);
}
