namespace ROzuredura;

/// <summary>
/// From where the player watches a fight. Field and scenery are seen by different cameras, but in the same way, so that
/// fighters stand on the ground.
/// </summary>
internal static class BattleView
{
    public const float FieldOfView = 40;

    /// <summary>How far most fighters are drawn before their places. The field's camera stands back by as much.</summary>
    public const float StepForward = 1.2f;

    public static readonly Vector3 Eye = new(0, 16.1f, -18.2f), FieldEye = Eye - new Vector3(0, 0, StepForward), Tilt = new(42, 0, 0);

    /// <summary>Where no menu lies below, everybody stands lower, and a boss shows his face under the bars.</summary>
    public static readonly Vector3 BossTilt = new(36.5f, 0, 0);
}
