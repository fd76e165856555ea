using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>The mouse, or the one finger that counts, as it is in this frame.</summary>
public sealed class Pointer
{
    /// <summary>Pixels from the window's lower left corner.</summary>
    public Vector2 Position { get; internal set; }

    public bool IsDown { get; internal set; }
    public bool WasPressed { get; internal set; }
    public bool WasReleased { get; internal set; }

    /// <summary>What the wheel turned in this frame, in notches.</summary>
    public Vector2 Wheel { get; internal set; }

    internal void BeginFrame()
    {
        WasPressed = WasReleased = false;
        Wheel = default;
    }
}
