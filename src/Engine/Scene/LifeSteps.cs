namespace ROzuredura.Engine;

/// <summary>What has happened to a component.</summary>
[Flags]
internal enum LifeSteps : byte
{
    None = 0,
    Authored = 1,
    Created = 2,
    Running = 4,
    AwaitsFirstFrame = 8,
    HadFirstFrame = 16,
    Dying = 32,
    Finished = 64,
}
