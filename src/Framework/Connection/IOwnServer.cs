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

    /// <summary>From when the copy is that can take the place of a damaged save. None while there is nothing to decide.</summary>
    DateTime? CopyTime => null;

    /// <summary>Goes on with the copy.</summary>
    void Use_Copy() { }
}
