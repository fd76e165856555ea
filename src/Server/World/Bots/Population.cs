namespace ROzuredura.Server;

/// <summary>
/// Everybody else in a player's world. Some have played for months, some begin
/// today; now and then one leaves and another one takes his place.
/// </summary>
internal sealed class Population
{
    public const int Count = 279;

    private const long FirstUid = 500_000_000;
    private const int MostGenerations = 1000;
    private const double LeastDays = 40, MostDays = 300;

    private readonly DateTime _start;

    /// <param name="p_Start">When the player came into this world.</param>
    public Population(DateTime p_Start, BotNames p_Names) => (_start, Names) = (p_Start, p_Names);

    public BotNames Names { get; }

    public IEnumerable<Bot> Get_All(DateTime p_UtcNow) => Enumerable.Range(0, Count).Select(place => Get(place, p_UtcNow));

    public Bot Get(int p_Place, DateTime p_UtcNow)
    {
        double stay = Get_Stay(p_Place);
        double days = (p_UtcNow - _start).TotalDays + Get_DaysBeforeStart(p_Place);
        return Create(p_Place, Math.Clamp((int)(days / stay), 0, MostGenerations - 1));
    }

    /// <summary>Also finds those who have left since; none for who never was a bot.</summary>
    public Bot? Find(long p_Uid)
    {
        (long place, long generation) = Math.DivRem(p_Uid - FirstUid, MostGenerations);
        return p_Uid >= FirstUid && place < Count ? Create((int)place, (int)generation) : null;
    }

    public Bot? Find(string p_Nickname, DateTime p_UtcNow) =>
        Get_All(p_UtcNow).FirstOrDefault(bot => string.Equals(bot.Nickname, p_Nickname, StringComparison.OrdinalIgnoreCase));

    /// <summary>Who has the place of that one now.</summary>
    public Bot Get_Successor(Bot p_Bot, DateTime p_UtcNow) => Get(Get_Place(p_Bot.Uid), p_UtcNow);

    public static int Get_Place(long p_Uid) => (int)((p_Uid - FirstUid) / MostGenerations);

    private Bot Create(int p_Place, int p_Generation) => new(
        FirstUid + p_Place * MostGenerations + p_Generation,
        Names.Get_Name(p_Generation * Count + p_Place),
        _start.AddDays(p_Generation * Get_Stay(p_Place) - Get_DaysBeforeStart(p_Place)));

    private static double Get_Stay(int p_Place) => LeastDays + (MostDays - LeastDays) * Dice.Roll(p_Place, 10);

    /// <summary>Every third began in the days before the player, so that he has company on his way.</summary>
    private static double Get_DaysBeforeStart(int p_Place) => Get_Stay(p_Place) * Math.Pow(Dice.Roll(p_Place, 11), 4);
}
