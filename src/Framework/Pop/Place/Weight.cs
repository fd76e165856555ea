namespace ROzuredura;

/// <summary>What is seen over the game, the lightest first. Where two would lie on one another, the lighter one gives way.</summary>
public enum Weight
{
    News,

    /// <summary>What was earned beside a reward, and notices.</summary>
    Bonus,

    /// <summary>Whom the player wants to look at.</summary>
    Boss,
    Advice,
    Celebration,
    Banner,
    Screen,
    BonusOverScreen,
    NoticeOverScreen,

    /// <summary>What the player has opened to read, or is asked.</summary>
    Reading,
}
