/*
 * Checks the message that tells the player how much stronger the team has become. Each test
 * creates the detector and lets a frame pass before the first change, so that it knows the power
 * to compare with. Changes that follow closely are added up, and after a pause the next one is
 * measured from the new power. LevelUp and Save change the team through game actions, Read builds
 * the expected text and Toast fetches the one shown.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Battle.Notices;

public sealed class TeamPowerTests : GameTest
{
    [Fact]
    public void Each_change_is_told_against_the_power_before_the_first()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        CompGUITeamStatChangeDetector.Create();
        Game.Frame();
        DataTeamPreset team = CompGUITeamStatChangeDetector.Instance!.DataTeamPreset!;
        float start = team.Get_TotalPowerAmount();
        // The two gains come one frame apart, so the message must show the sum from start to
        // second and not the last step alone.
        float first = LevelUp(team), second = LevelUp(team);
        Assert.True(start < first && first < second);
        Assert.Contains(Read(start, second), Toast(), StringComparison.Ordinal);

        Game.Wait(1.2);
        float third = LevelUp(team);
        Assert.Contains(Read(second, third), Toast(), StringComparison.Ordinal);

        Game.Wait(1.2);
        // An open window must not hold this message back.
        JPop.PopWindow("Gift", "", "");
        float fourth = LevelUp(team);
        Assert.Contains(Read(third, fourth), Toast(), StringComparison.Ordinal);
    }

    [Fact]
    public void An_answer_to_the_player_is_read_first()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        CompGUITeamStatChangeDetector.Create();
        Game.Frame();
        LevelUp(CompGUITeamStatChangeDetector.Instance!.DataTeamPreset!);
        Game.Wait(2.2);
        JPop.PopMessageRise("It's yours!", p_LifeTime: 2);
        LevelUp(CompGUITeamStatChangeDetector.Instance!.DataTeamPreset!);
        // Just inside the two seconds the answer lives. One second later the gain that waited
        // behind it has to be visible.
        Game.Wait(1.8);
        Assert.Equal("It's yours!", Seen());
        Game.Wait(1);
        Assert.Contains("(+", Seen(), StringComparison.Ordinal);

        static string Seen() => JPop.Instance.jPopMessageRise.jPopMessageItem_List.Single(static item => LayoutFaults.IsSeen(item.Node)).message!.text;
    }

    [Fact]
    public void What_was_taken_back_at_once_does_not_count()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        CompGUITeamStatChangeDetector.Create();
        Game.Frame();
        DataTeamPreset team = CompGUITeamStatChangeDetector.Instance!.DataTeamPreset!;
        string[] dragons = [.. team.CharacterId_List];
        float start = team.Get_TotalPowerAmount();
        // The team shrinks to one dragon and is restored in the next frame. If the drop had become
        // the base, the gain below would come out too large.
        Save(dragons[..1]);
        Save(dragons);
        Game.Wait(1.2);
        float next = LevelUp(team);
        Assert.Contains(Read(start, next), Toast(), StringComparison.Ordinal);
    }

    /// <summary>
    /// The plus sign is fixed, so this fits gains only. The difference is rounded to a whole
    /// number.
    /// </summary>
    private static string Read(float p_Before, float p_After) => $"(+{p_After - p_Before:n0})";

    private void Save(string[] p_Dragons)
    {
        Assert.Equal(
            ActionResultType.Success,
            ActionItem_Character_SaveTeam.Run(Game.PlayerData, Game.DeviceUtcNow, TeamPresetId.Campaign, [.. p_Dragons]).actionResultType);
        Game.Frame();
    }

    private float LevelUp(DataTeamPreset p_Team)
    {
        // Ids in the team can be empty, and those are passed over.
        string dragon = p_Team.CharacterId_List.First(static id => id.Length > 0);
        CheatActionItem_Character_LevelUp.Run(Game.PlayerData, Game.DeviceUtcNow, dragon, 5);
        Game.Frame();
        return p_Team.Get_TotalPowerAmount();
    }

    /// <summary>
    /// Single also checks that exactly one item is active.
    /// </summary>
    private string Toast() => JPop.Instance.jPopMessageRise.jPopMessageItem_List.Single(static item => item.Node.ActiveSelf).message!.text;
}
