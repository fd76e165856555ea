namespace ROzuredura.Authoring;

/// <summary>Remembers what the player has met, and how long the play went on without anything new.</summary>
internal sealed class Diary(ConsoleSurroundings clock)
{
    private readonly HashSet<string> _known = [];
    private readonly List<(DateTime Time, double PlayedHours, string News)> _entries = [];
    private readonly List<(DateTime Time, string Mode, double Won, int Of)> _battles = [];
    private double _lastNews, _longestWait;
    private int _newThings;

    /// <summary>Whatever was new, in the order in which it came.</summary>
    public IReadOnlyList<(DateTime Time, double PlayedHours, string News)> Entries => _entries;

    /// <summary>How much was won of what there was to win: fights of a league, bosses in a row, floors of a lair.</summary>
    public IReadOnlyList<(DateTime Time, string Mode, double Won, int Of)> Battles => _battles;

    public double PlayedHours { get; private set; }
    public double AwayHours { get; private set; }

    /// <summary>What came in while the game was closed.</summary>
    public long GoldFromAway { get; private set; }

    public void PlayOn(double seconds) => PlayedHours += seconds / 3600;

    public void Return(double hours, long gold)
    {
        AwayHours += hours;
        GoldFromAway += gold;
    }

    public void Fight(string mode, double won, int of) => _battles.Add((clock.UtcNow, mode, won, of));

    /// <summary>Whether it is news.</summary>
    public bool Tell(string news)
    {
        if (!_known.Add(news)) return false;
        _entries.Add((clock.UtcNow, PlayedHours, news));
        _newThings++;
        _longestWait = Math.Max(_longestWait, PlayedHours - _lastNews);
        _lastNews = PlayedHours;
        return true;
    }

    /// <summary>The new things since this was last asked, and the longest wait for one in minutes.</summary>
    public (int NewThings, double LongestWait) TurnPage()
    {
        (int, double) page = (_newThings, Math.Max(_longestWait, PlayedHours - _lastNews) * 60);
        (_newThings, _longestWait) = (0, 0);
        return page;
    }
}
