/*
 * Command line of the content tools: the first argument picks one job, which writes tables, checks
 * them or plays simulated games. The rules host is entered before any job starts and stays so
 * until the program ends. Errors that the surroundings count turn the exit code from 0 to 1, and
 * an unknown command prints the usage and returns 2.
 */
using System.Globalization;
using ROzuredura;
using ROzuredura.Authoring;

var surroundings = new ConsoleSurroundings();
using RulesHost.Entered host = new RulesHost(surroundings).Enter();

switch (args)
{
    case ["write"]:
        foreach (Sheet sheet in Generator.Write()) File.WriteAllText(Path.Combine(ContentFolder.Generated, $"{sheet.Name}.tsv"), sheet.ToString());
        break;
    case ["check"]:
        Table table = ContentFolder.LoadTable();
        table.Check();
        table.Check_References();
        // The player is dropped at once; creating one just exercises the loaded table.
        PlayerData.Create(1, surroundings.UtcNow, surroundings.UtcNow, 0, 12345, table, "1.0.0", "English", "KR", "KOREA", "Google");
        break;
    case ["measure"]:
        Sheet progress = Progress.Measure(surroundings, ContentFolder.LoadTable());
        File.WriteAllText(Path.Combine(ContentFolder.Path, "server", $"{progress.Name}.tsv"), progress.ToString());
        break;
    case ["play", ..]:
        Console.WriteLine(BalanceRow.Titles);
        // Days stand at index 1 and the seed at index 2, as in "play 30 12345 campaign". The word
        // campaign counts only as the last argument and has to follow both numbers.
        var balance = new Balance(surroundings, ContentFolder.LoadTable(), Number(2, 12345), args is [.., "campaign"]);
        foreach (BalanceRow row in balance.Play(Number(1, 30))) Console.WriteLine(row);
        Console.WriteLine();
        foreach (string line in balance.TellBattles()) Console.WriteLine(line);
        break;
    case ["diary", ..]:
        // Only the last argument is looked at, so a run is either campaign or slow.
        var diary = new Balance(surroundings, ContentFolder.LoadTable(), Number(2, 12345), args is [.., "campaign"], args is [.., "slow"] ? 3 : 1);
        foreach (string page in diary.Tell(Number(1, 30))) Console.WriteLine(page);
        break;
    default:
        Console.WriteLine("dotnet run --project tools/Content -- write    writes the tables in content/generated");
        Console.WriteLine("dotnet run --project tools/Content -- check    names everything that is wrong with the content");
        Console.WriteLine("dotnet run --project tools/Content -- measure  writes how far players come, for those whom the server makes up");
        Console.WriteLine("dotnet run --project tools/Content -- play [days] [seed] [campaign]    plays the game for some weeks and tells how it went");
        Console.WriteLine("dotnet run --project tools/Content -- diary [days] [seed] [campaign|slow]   the same, and tells what was new, and when");
        return 2;
}
return surroundings.ErrorCount == 0 ? 0 : 1;

// Takes the other value only when the argument is absent; text that is no whole number throws.
int Number(int index, int other) => args.Length > index ? int.Parse(args[index], CultureInfo.InvariantCulture) : other;
