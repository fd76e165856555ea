/*
 * Checks that replaying actions leads to the same state as running them, using three PlaySide
 * copies of one player. Play goes batch by batch: client moves, their replay on the server, a few
 * server moves, their replay on the client, then a comparison of the states as XML. It returns
 * null if all agree, or a text about the first trouble, for which Explain often looks up the
 * single move to blame. One clock, _utcNow, runs through all batches and never goes back.
 */
using System.Security.Cryptography;
using System.Text;

namespace ROzuredura.Tests.Rules.Actions.RandomPlay;

/// <summary>
/// Plays at random on the client's copy. The server's copy replays the messages, and after each batch both must be equal to the last letter.
/// A third copy is loaded from the state before the batch and must come to the same result.
/// </summary>
public sealed class RandomPlayer(int p_Seed)
{
    private const int BatchSize = 50, BatchesBetweenQuestions = 20;
    private static readonly DateTime Start = new(2026, 3, 2, 9, 0, 0, DateTimeKind.Utc);

    private readonly RandomMoves _moves = new(p_Seed);
    private readonly IncrementalHash _hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
    private DateTime _utcNow = Start;

    public SortedDictionary<string, int> SuccessCount_Dic => _moves.SuccessCount_Dic;

    /// <summary>Of all states on the way.</summary>
    public string Hash => Convert.ToHexString(_hash.GetCurrentHash());

    /// <summary>Answers the first thing that went wrong.</summary>
    public string? Play(int p_ActionCount)
    {
        // Gives a whole-hour offset from -12 to +12 hours: seed 0 gives -720 minutes, 12 gives 0
        // and 24 gives 720. A negative seed could fall below that range.
        PlaySide client = new PlaySide(_utcNow).Create_Player(p_Seed, p_UtcOffsetMin: p_Seed % 25 * 60 - 720);
        string before = client.Xml;
        // The clocks differ on purpose: a rule that reads the clock of its host instead of the
        // action's own time can then show up as a difference.
        PlaySide server = new PlaySide(_utcNow.AddHours(1)).Load(before), third = new PlaySide(_utcNow.AddDays(-1));
        // Whole batches are played, so a count of 120 leads to 150 client moves.
        for (int i = 0; i < p_ActionCount; i += BatchSize)
        {
            List<Move> moves = [];
            string fromClient = Make(client, moves, BatchSize, _moves.Next_Client);
            if (server.Replay(fromClient, true) is { } refusal) return $"{refusal}\n{Explain(before, moves)}";
            List<Move> serverMoves = [];
            // The server makes 0 to 7 moves. With none the message is an empty list, which Replay
            // accepts.
            string fromServer = Make(server, serverMoves, _moves.Next(8), _moves.Next_Server);
            if (client.Replay(fromServer, false) is { } clientRefusal) return $"{clientRefusal}\n{string.Join('\n', serverMoves)}";
            string after = client.Xml;
            if (XmlDifference.Find(after, server.Xml) is { } difference) return $"{difference}\n{Explain(before, [.. moves, .. serverMoves])}";

            // Loading afresh for each batch shows whether the XML carries everything that later
            // actions depend on.
            third.Load(before);
            if ((third.Replay(fromClient, true) ?? third.Replay(fromServer, false) ?? XmlDifference.Find(after, third.Xml)) is { } thirdDifference)
                return $"After loading the state: {thirdDifference}\n{Explain(before, [.. moves, .. serverMoves])}";
            // Catches exceptions that were only logged, even though the states agree.
            if ((client.Surroundings.Failure ?? server.Surroundings.Failure ?? third.Surroundings.Failure) is { } failure)
                return $"{failure}\n{string.Join('\n', moves)}";
            _hash.AppendData(Encoding.UTF8.GetBytes(after));
            // True for batches 0, 20, 40 and so on, which is when i is 0, 1000 or 2000.
            if (i / BatchSize % BatchesBetweenQuestions == 0 && client.Find_Mistake() is { } mistake) return $"Another answer after a restart: {mistake}";
            before = after;
        }
        return null;
    }

    private string Make(PlaySide p_Side, List<Move> p_Moves, int p_Count, Func<PlayerData, DateTime, Move> p_Next)
    {
        for (int i = 0; i < p_Count; i++)
        {
            // The pause comes first, so that the inputs are chosen for the very time at which the
            // move runs.
            _utcNow += _moves.Next_Pause();
            Move move = p_Side.Make(p_Next, _utcNow);
            p_Moves.Add(move);
            if (p_Side.Run(move).actionResultType == ActionResultType.Success) SuccessCount_Dic[move.Method.DeclaringType!.Name]++;
        }
        return p_Side.Take_Message();
    }

    /// <summary>Plays the batch again, one action at a time, until the copies part.</summary>
    private string Explain(string p_Before, List<Move> p_Moves)
    {
        // Two fresh copies, again with clocks an hour apart.
        PlaySide first = new PlaySide(Start).Load(p_Before), second = new PlaySide(Start.AddHours(1)).Load(p_Before);
        foreach (Move move in p_Moves)
        {
            ActionItem action = first.Run(move);
            // Client and server moves are mixed here, so all are replayed as server actions.
            // Trouble that only the client path shows is therefore not found, and the last line
            // below is returned.
            string? refusal = second.Replay(first.Take_Message(), false);
            if ((refusal ?? XmlDifference.Find(first.Xml, second.Xml)) is { } difference) return $"{action.actionResultType} {move}\n{difference}";
        }
        return $"No single action of these parts copies that were just loaded:\n{string.Join('\n', p_Moves)}";
    }
}
