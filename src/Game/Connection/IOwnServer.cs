namespace ROzuredura;

/// <summary>A game server that the program starts itself. It gets ready while the logos are shown.</summary>
public interface IOwnServer
{
    /// <summary>Host and port; none until it answers.</summary>
    string? Address { get; }

    /// <summary>Why there will be none, and what to do about it.</summary>
    string? Failure { get; }
}
