namespace ROzuredura;

/// <summary>A game server that the program starts itself. It gets ready while the logos are shown.</summary>
public interface IOwnServer
{
    /// <summary>Host and port; none until it answers.</summary>
    string? Address { get; }

    /// <summary>What it complained of, once it is clear that there will be none.</summary>
    string? Failure { get; }

    /// <summary>Its data. Without it the game begins anew.</summary>
    string Folder { get; }
}
