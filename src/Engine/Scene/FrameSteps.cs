/*
 * Flags for the frame passes a component joins; All is 1 | 2 = 3.
 */
namespace ROzuredura.Engine;

[Flags]
public enum FrameSteps : byte
{
    None = 0,
    Each = 1,
    Late = 2,
    All = Each | Late,
}
