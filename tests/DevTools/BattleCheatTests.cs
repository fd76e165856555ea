/*
 * Starts a campaign battle with a rich player, opens the cheat tool over it and presses its
 * buttons as a tester would. The constructor leaves each test with a battle that is being played
 * and a tool that is shown. The tests find buttons by name through Buttons and then look at the
 * battle, the player's assets or the time scale.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.DevTools;

public sealed class BattleCheatTests : GameTest
{
    /// <summary>They begin the game anew or ask a server.</summary>
    private static readonly string[] Elsewhere = ["Restart Game", "Refresh Action", "길드 가입"];

    private readonly CompBattleController _campaign;

    public BattleCheatTests()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        JCoreSingleton<JReporter>.Create();
        JCoreSingleton<JCheater>.Create();
        CompGUIWindowManager.Create();
        _campaign = JResources.Load(ResourceManager.GetPrefabPath_BattleController("Campaign"))!.Create().Get<CompBattleController>()!;
        Game.Until(() => _campaign.IsPlaying);
        JCheater.DoShow();
        Game.Frame();
    }

    /// <summary>
    /// Walks through the node tree anew at each access, so a test sees the buttons that exist at
    /// that moment and not those of an earlier battle.
    /// </summary>
    private Node[] Buttons => [.. Game.Find("Categories").Children.SelectMany(static category => category.Find("Items")!.Children)];

    [Fact]
    public void Every_button_of_the_battle_does_what_it_says()
    {
        // Names are kept instead of nodes, because a button pressed in the loop may end the battle
        // and have the others built again.
        string[] names = [.. Buttons.Select(static button => button.Name)];
        Assert.True(names.Length > 100);
        long gold = Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(AssetId.Asset_Gold)!.Count;
        foreach (string name in names.Except(Elsewhere))
        {
            // The button before may have ended the stage, so both the battle and this button have
            // to be there again.
            Game.Until(() => _campaign.IsPlaying && Buttons.Any(button => button.Name == name));
            Buttons.First(button => button.Name == name).Get<Button>()!.onClick.Invoke();
            Game.Frame();
            // What one button leaves behind, a changed speed or an open scene or window, must not
            // spoil the next one.
            Game.Stage.Time.Scale = 1;
            JPop.PopTalkingSceneClose();
            JPop.PopWindowClose();
            Assert.True(Game.Errors.Count == 0, $"{name}: {string.Join(' ', Game.Errors)}");
        }
        Assert.True(Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(AssetId.Asset_Gold)!.Count > gold + 100000000);
    }

    [Fact]
    public void A_wave_that_was_put_aside_slides_back_into_the_middle()
    {
        Node? wave = null;
        Game.Until(() => (wave = JPool.Instance.Node.GetInChildren<CompPartySpawnerPositionTuner>()?.Node) != null);
        Buttons.First(static button => button.Name == "Slide waves").Get<Button>()!.onClick.Invoke();
        Game.Wait(3);
        Assert.Equal(3, wave!.Position.X, 3);
        CompBeHittable.noDeathCheat = true;
        Game.Wait(wave.Get<CompPartySpawnerPositionTuner>()!.pathDuration + 1.5);
        // Caught on its way from 3 to 0: once the path's time and 1.5 s are over it is between 1
        // and 2, and two seconds later it has arrived.
        Assert.InRange(wave.Position.X, 1, 2);
        Game.Wait(2);
        Assert.Equal(0, wave.Position.X, 3);
    }

    [Fact]
    public void Only_a_dragon_that_is_touched_in_the_log_goes_home()
    {
        CompBeHittable.noDeathCheat = true;
        JReporter.Show();
        _campaign.StageSuccess();
        // Waiting for the end first matters: the stage that was just won might still count as
        // playing, and the team would be taken from it.
        Game.Until(() => !_campaign.IsPlaying);
        Game.Until(() => _campaign.IsPlaying);
        Game.Wait(2);
        List<PartyMember> team = [.. _campaign.Get_Ally(AllyFlagsType.Good)!.Get_PartyMember_List()];
        Assert.All(team, static member => Assert.Equal(AliveStatus.Alive, member.aliveStatus));

        string touched = Game.Stage.FindActive("Member")!.Get<Text>()!.text;
        Game.Click("Member");
        Game.Wait(1);
        // Single fails if nobody or more than one fell, and the text read before the click must
        // begin with the id of the one who did.
        Assert.StartsWith(Assert.Single(team, static member => member.aliveStatus != AliveStatus.Alive).characterId, touched);
    }

    [Fact]
    public void Time_never_runs_backwards()
    {
        // Four presses would bring a speed of 1 down to -1. It stops at 0, and as one press up
        // then gives 0.5, nothing below zero was remembered.
        for (int i = 0; i < 4; i++) Buttons.First(static button => button.Name == "Speed -0.5").Get<Button>()!.onClick.Invoke();
        Assert.Equal(0, Game.Stage.Time.Scale);
        Buttons.First(static button => button.Name == "Speed +0.5").Get<Button>()!.onClick.Invoke();
        Assert.Equal(0.5f, Game.Stage.Time.Scale);
    }
}
