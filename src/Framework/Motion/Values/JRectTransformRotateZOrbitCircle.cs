namespace ROzuredura;

/// <summary>A ring of circles around a centre. They hurry and linger along it.</summary>
public sealed class JRectTransformRotateZOrbitCircle : JTransNormalTime
{
    /// <summary>Makes one circle; the ring has one more than the count.</summary>
    public required Func<Node> circle;
    public int circleCount = 3;
    public float interAngle = 30;
    public Curve i_CircleAniSpeedCurve = Curve.Smooth();

    private readonly List<Node> _circles = [];

    protected override void WhenCreated()
    {
        for (int i = 0; i <= circleCount; i++)
        {
            Node made = circle();
            made.LocalRotation = Turned(interAngle * i);
            _circles.Add(made);
            Node.Add(made);
        }
    }

    protected override void DoUpdate_Main(float p_NormalizedTime)
    {
        for (int i = 0; i < _circles.Count; i++)
        {
            float pivot = p_NormalizedTime + interAngle * (i + 1) / 360;
            _circles[i].LocalRotation = Turned(i_CircleAniSpeedCurve.Evaluate(pivot - MathF.Floor(pivot)) * 360);
        }
    }

    private static Quaternion Turned(float p_Degrees) => Turn.FromDegrees(new(0, 0, p_Degrees));
}
