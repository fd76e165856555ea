namespace ROzuredura.Authoring;

/// <summary>Remembers what the player has met, and how long the play went on without anything new.</summary>
internal sealed class Diary
{
    private readonly HashSet<string> _known = [];
    private double _lastNews, _longestWait;
    private int _newThings;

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

    public void Tell(string news)
    {
        if (!_known.Add(news)) return;
        _newThings++;
        _longestWait = Math.Max(_longestWait, PlayedHours - _lastNews);
        _lastNews = PlayedHours;
    }

    /// <summary>The new things since this was last asked, and the longest wait for one in minutes.</summary>
    public (int NewThings, double LongestWait) TurnPage()
    {
        (int, double) page = (_newThings, Math.Max(_longestWait, PlayedHours - _lastNews) * 60);
        (_newThings, _longestWait) = (0, 0);
        return page;
    }
}
