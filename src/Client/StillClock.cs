namespace ROzuredura.Client;

/// <summary>For pictures: the same moment in every run.</summary>
internal sealed class StillClock : TimeProvider
{
    public override DateTimeOffset GetUtcNow() => new(2026, 5, 6, 9, 0, 0, TimeSpan.Zero);
}
