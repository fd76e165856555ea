namespace ROzuredura;

/// <summary>What is seen over the game, the lightest first. Where two would lie on one another, the lighter one gives way.</summary>
public enum Weight
{
    News,
    Notice,

    /// <summary>Whom the player wants to look at.</summary>
    Boss,

    /// <summary>What a fight has brought beside its reward.</summary>
    Gain,
    Advice,
    Celebration,
    Banner,
    Screen,
    GainOverScreen,
    NoticeOverScreen,

    /// <summary>What the player has opened to read, or is asked.</summary>
    Reading,
}
