/*
 * Stretches its node from one transform to the other and draws a jagged line along it. DoUpdate
 * places, scales and turns the node so that its z axis from 0 to 1 covers the way, and
 * Update_LineRenderer gives its points in those terms. Points and texture picture are renewed at
 * intervals of their own, while Scroll shifts the texture with every update. Play clears the old
 * line, restarts the scrolling clock and updates at once.
 */
namespace ROzuredura;

/// <summary>A bolt that flickers between two moving objects.</summary>
public sealed class JLightningBolt : JPlayUpdateMono
{
    public required Node startTransform, endTransform;
    public Vector3 startOffset, endOffset;
    public required LineRenderer lineRenderer;
    public int lineRendererSegmentCount = 1;
    public UpdateInterval lineRendererUpdateInterval = new(0.05f);

    /// <summary>How far inner points may slip along the bolt, of its length.</summary>
    public float zAxisRandomFactor = 0.25f;

    /// <summary>How far they leave the straight way, of its length.</summary>
    public Curve randomRangeCurve = new(new CurveKey(0, 0), new CurveKey(1, 0));

    /// <summary>The texture is a sheet of so many pictures. They are shown by turns, each row from its left.</summary>
    public int textureRows = 1, textureColumns = 1;
    public TextureAnimationMode textureAnimationMode = TextureAnimationMode.PingPong;
    public UpdateInterval textureAnimationUpdateInterval = new(0.05f);

    /// <summary>The texture runs along the bolt, a picture a second, and begins anew after the duration. Only a sheet of one column can.</summary>
    public bool useXOffsetAnimation, xOffsetAnimationInverseDirection;
    public float xOffsetAnimationDuration;

    /// <summary>Where the texture has come to after so many seconds, in place of its even pace.</summary>
    public bool useXOffsetAnimationPositionCurve;
    public Curve xOffsetAnimationPositionCurve = Curve.Smooth();

    private int _animationOffsetIndex, _animationPingPongDirection = 1;
    private double _xOffsetAnimationStartedTime;
    private float _distance;

    public enum TextureAnimationMode { None, Random, Loop, PingPong }

    public override bool IsDependOnOthersPosition => true;

    /// <summary>
    /// Both counts are divisors later on. They are raised first, so a column count of 0 becomes 1
    /// and may keep the scrolling.
    /// </summary>
    protected override void WhenAuthored()
    {
        base.WhenAuthored();
        (textureRows, textureColumns) = (Math.Max(1, textureRows), Math.Max(1, textureColumns));
        useXOffsetAnimation &= textureColumns == 1;
    }

    protected override void WhenCreated() => lineRenderer.TextureScale = new(1f / textureColumns, 1f / textureRows);

    public override void Play()
    {
        base.Play();
        _xOffsetAnimationStartedTime = CurrentTime;
        lineRenderer.SetPoints([]);
        // One segment has no inner points to flicker, so it is laid out once here; DoUpdate
        // redraws only lines of more segments.
        if (lineRendererSegmentCount == 1) Update_LineRenderer();
        DoUpdate();
    }

    public override void DoUpdate()
    {
        Node.Position = startTransform.Position + startOffset;
        Vector3 way = endTransform.Position + endOffset - Node.Position;
        // Without a length there would be no direction to look in.
        if (way == Vector3.Zero) way = new(0, 0, 0.0001f);
        _distance = way.Length();
        Node.LocalScale = new(1, 1, _distance);
        Node.Rotation = Turn.Look(way);
        if (lineRendererUpdateInterval.IsOnTime(CurrentTime) && lineRendererSegmentCount > 1) Update_LineRenderer();
        if (textureAnimationUpdateInterval.IsOnTime(CurrentTime)) Update_TextureOffset();
        // Comes after the picture was chosen, since Scroll replaces X and keeps the Y of the row.
        if (useXOffsetAnimation && xOffsetAnimationDuration != 0) Scroll();
    }

    private void Scroll()
    {
        // With a duration of 2, after 5.25 seconds this is 1.25; at an even pace X becomes -0.25,
        // or 1.25 in the inverse direction.
        float time = (float)((CurrentTime - _xOffsetAnimationStartedTime) % xOffsetAnimationDuration);
        float run = useXOffsetAnimationPositionCurve ? xOffsetAnimationPositionCurve.Evaluate(time) : time;
        lineRenderer.TextureOffset = lineRenderer.TextureOffset with { X = xOffsetAnimationInverseDirection ? run : 1 - run };
    }

    private void Update_LineRenderer()
    {
        Random random = Node.Stage.Random;
        int count = lineRendererSegmentCount;
        Span<Vector3> points = stackalloc Vector3[count + 1];
        for (int i = 0; i <= count; i++)
        {
            float along = (float)i / count;
            // The two ends keep their place. With 4 segments and a factor of 0.25, point 1 lands
            // between 0 and 0.5 and point 2 between 0.25 and 0.75, so they may change order.
            if (i > 0 && i < count) along += Around(zAxisRandomFactor);
            // The node is scaled along z only, so for the sideways range the length is multiplied
            // in here.
            float range = randomRangeCurve.Evaluate(along) * _distance;
            points[i] = new(Around(range), Around(range), Math.Clamp(along, 0, 1));
        }
        lineRenderer.SetPoints(points);

        float Around(float p_Range) => (random.NextSingle() * 2 - 1) * p_Range;
    }

    /// <summary>
    /// Picture 5 of a sheet with 2 rows and 4 columns is row 1, column 1, at the offset (0.25,
    /// 0.5).
    /// </summary>
    private void Update_TextureOffset()
    {
        (int row, int column) = Math.DivRem(Pick_Tile(textureRows * textureColumns), textureColumns);
        lineRenderer.TextureOffset = new((float)column / textureColumns, (float)row / textureRows);
    }

    /// <summary>
    /// Returns the picture due now and stores the one for the next call. PingPong over 3 pictures
    /// gives 0, 1, 2, 1, 0.
    /// </summary>
    private int Pick_Tile(int p_Count)
    {
        int picked = _animationOffsetIndex;
        switch (textureAnimationMode)
        {
            case TextureAnimationMode.None:
                return 0;
            case TextureAnimationMode.Random:
                return Node.Stage.Random.Next(p_Count);
            case TextureAnimationMode.Loop:
                _animationOffsetIndex = (picked + 1) % p_Count;
                break;
            default:
                if (picked + _animationPingPongDirection is var next && (next < 0 || next >= p_Count))
                    _animationPingPongDirection = -_animationPingPongDirection;
                // The clamp matters for a single picture, where the turned direction would lead to
                // -1.
                _animationOffsetIndex = Math.Clamp(picked + _animationPingPongDirection, 0, p_Count - 1);
                break;
        }
        return picked;
    }
}
