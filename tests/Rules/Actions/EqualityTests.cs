/*
 * Checks that the same actions lead to the same player state wherever and whenever they run: in
 * random play, in a replay of recorded actions and in processes under other cultures and time
 * zones. The first two tests get their differences as text, with null for none, so that a failed
 * assertion shows where the states part. The last one starts this test assembly as a program and
 * compares the line each process prints.
 */
using System.Diagnostics;
using ROzuredura.Authoring;
using ROzuredura.Tests.Content;
using ROzuredura.Tests.Rules.Actions.RandomPlay;

namespace ROzuredura.Tests.Rules.Actions;

[Trait("Category", "Slow")]
public class EqualityTests
{
    private const int ActionCount = 5000;

    [Fact]
    public void Client_and_server_come_to_the_same_state()
    {
        RandomPlayer[] players = [.. Enumerable.Range(1, 4).Select(static seed => new RandomPlayer(seed))];
        // AsOrdered keeps the results in the order of the seeds although the games run side by
        // side, so differences[2] belongs to seed 3.
        string?[] differences = [.. players.AsParallel().AsOrdered().Select(static player => player.Play(ActionCount))];
        Assert.All(differences, static difference => Assert.True(difference == null, difference));

        // A class that never succeeds would prove nothing.
        Assert.DoesNotContain(players[0].SuccessCount_Dic.Keys, name => players.All(player => player.SuccessCount_Dic[name] == 0));
    }

    /// <summary>The other tests play with tables made for them, this one with the game's own.</summary>
    [Fact]
    public void The_first_days_of_a_player_replay()
    {
        var clock = new ConsoleSurroundings();
        using var host = new RulesHost(clock).Enter();
        Table table = GameContentTests.Load("English");
        var player = new HeadlessPlayer(clock, table, 1);
        // Taken before LogIn, so whatever logging in changes has to come out of the recorded
        // actions again.
        string before = player.Player.Create_PlayerDataXmlString();
        player.LogIn();
        for (int i = 0; i < 1500; i++)
        {
            player.PlayStage();
            if (i % 20 == 0) player.RunErrands();
        }
        string message = XmlUtil.Serialize(player.Player.SubPlayerData_Action.actionItemResult_List, out _);
        string? mistake = Memory.Find_Mistake(player.Player, clock.UtcNow);
        Assert.True(mistake == null, mistake);

        // The replay runs a year later by the clock, so a rule that read the clock instead of the
        // time its action carries could show up as a difference.
        clock.UtcNow = clock.UtcNow.AddYears(1);
        PlayerData copy = XmlUtil.Deserialize<PlayerData>(before, out _)!;
        copy.table = table;
        copy.Contract();
        copy.Contract_Event();
        Assert.Equal(
            RunClientAction_ResultType.Success,
            copy.SubPlayerData_Action.Run_ActionList(XmlUtil.Deserialize<List<ActionItem>>(message, out _)!).resultType);
        string? difference = XmlDifference.Find(
            player.Player.Create_PlayerDataXmlString_for_Compare(false),
            copy.Create_PlayerDataXmlString_for_Compare(false));
        Assert.True(difference == null, difference);
    }

    [Fact]
    public async Task Cultures_and_time_zones_change_nothing()
    {
        if (OperatingSystem.IsWindows()) return; // Its programs take both from the system alone.
        (string Culture, string Zone)[] places =
            [.. from culture in new[] { "de-DE", "tr-TR", "ar-SA", "ko-KR" } from zone in new[] { "Asia/Seoul", "America/New_York" } select (culture, zone)];
        string[] lines = await Task.WhenAll(places.Select(static place => Play(place.Culture, place.Zone)));
        // WhenAll keeps the order of places. The first word of the first line is expected in all
        // eight, followed by the culture and zone that were asked for, which also proves that the
        // process took them over.
        Assert.Equal(places.Select(place => $"{lines[0].Split(' ')[0]} {place.Culture} {place.Zone}"), lines);
    }

    private static async Task<string> Play(string p_Culture, string p_Zone)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(EqualityTests).Assembly.Location, "1000", "5"]) { RedirectStandardOutput = true };
        // The variable wants the form de_DE.UTF-8, made here from de-DE.
        start.Environment["LC_ALL"] = p_Culture.Replace('-', '_') + ".UTF-8";
        start.Environment["TZ"] = p_Zone;
        using var process = Process.Start(start)!;
        // The output is read to its end before waiting, since a process that fills the pipe would
        // otherwise block and never exit.
        string output = await process.StandardOutput.ReadToEndAsync();
        await process.WaitForExitAsync();
        return output.Trim();
    }
}
