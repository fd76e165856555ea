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

    /// <summary>Pictures of the bolt, shown by turns.</summary>
    public Sprite[] tiles = [];
    public TextureAnimationMode textureAnimationMode = TextureAnimationMode.PingPong;
    public UpdateInterval textureAnimationUpdateInterval = new(0.05f);

    /// <summary>Light runs along the bolt instead, once in this time.</summary>
    public bool useXOffsetAnimation, xOffsetAnimationInverseDirection;
    public float xOffsetAnimationDuration;
    public Curve? xOffsetAnimationPositionCurve;

    private int _animationOffsetIndex, _animationPingPongDirection = 1;
    private double _xOffsetAnimationStartedTime;
    private float _distance;

    public enum TextureAnimationMode { None, Random, Loop, PingPong }

    public override bool IsDependOnOthersPosition => true;

    public override void Play()
    {
        base.Play();
        _xOffsetAnimationStartedTime = CurrentTime;
        lineRenderer.SetPoints([]);
        if (lineRendererSegmentCount == 1) Update_LineRenderer();
        DoUpdate();
    }

    public override void DoUpdate()
    {
        Node.Position = startTransform.Position + startOffset;
        Vector3 way = endTransform.Position + endOffset - Node.Position;
        if (way == Vector3.Zero) way = new(0, 0, 0.0001f);
        _distance = way.Length();
        Node.LocalScale = new(1, 1, _distance);
        Node.Rotation = Turn.Look(way);
        if (lineRendererUpdateInterval.IsOnTime(CurrentTime) && lineRendererSegmentCount > 1) Update_LineRenderer();
        if (tiles.Length > 0 && textureAnimationUpdateInterval.IsOnTime(CurrentTime)) lineRenderer.Sprite = tiles[Pick_Tile()];
        if (useXOffsetAnimation && xOffsetAnimationDuration != 0) Scroll();
    }

    private void Scroll()
    {
        float time = (float)((CurrentTime - _xOffsetAnimationStartedTime) % xOffsetAnimationDuration);
        float run = xOffsetAnimationPositionCurve?.Evaluate(time) ?? time;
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
            if (i > 0 && i < count) along += Around(zAxisRandomFactor);
            float range = randomRangeCurve.Evaluate(along) * _distance;
            points[i] = new(Around(range), Around(range), Math.Clamp(along, 0, 1));
        }
        lineRenderer.SetPoints(points);

        float Around(float p_Range) => (random.NextSingle() * 2 - 1) * p_Range;
    }

    private int Pick_Tile()
    {
        int picked = _animationOffsetIndex;
        switch (textureAnimationMode)
        {
            case TextureAnimationMode.None:
                return 0;
            case TextureAnimationMode.Random:
                return Node.Stage.Random.Next(tiles.Length);
            case TextureAnimationMode.Loop:
                _animationOffsetIndex = (picked + 1) % tiles.Length;
                break;
            default:
                if (picked + _animationPingPongDirection is var next && (next < 0 || next >= tiles.Length))
                    _animationPingPongDirection = -_animationPingPongDirection;
                _animationOffsetIndex = Math.Clamp(picked + _animationPingPongDirection, 0, tiles.Length - 1);
                break;
        }
        return picked;
    }
}
