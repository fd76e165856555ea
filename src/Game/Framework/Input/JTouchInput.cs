namespace ROzuredura;

/// <summary>Follows the finger, lets named labels hold touches back, and hands out the back key.</summary>
public sealed partial class JTouchInput : JCoreSingleton<JTouchInput>
{
    private double _lastAnyInputRealTime;

    [Template("JTouchInput_Prefab")]
    private static Node Template() => new("JTouchInput") { new JTouchInput() };

    protected override void OnCreated() => Stage.Current.Input.Events.Enabled = true;

    protected override void EachFrame()
    {
        Update_BackButton();
        if (Stage.Current.Input.Pointer.IsDown) _lastAnyInputRealTime = Stage.Current.Time.Real;
    }

    /// <summary>When the player last touched anything.</summary>
    public static double LastAnyInputRealTime { get => Instance._lastAnyInputRealTime; set => Instance._lastAnyInputRealTime = value; }
}
