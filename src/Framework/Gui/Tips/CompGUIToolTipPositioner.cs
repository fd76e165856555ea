namespace ROzuredura;

/// <summary>Puts a panel beside its target so that it keeps away from the edges of the canvas, with an arrow on the target.</summary>
public sealed class CompGUIToolTipPositioner : Component
{
    /// <summary>Above or below the target and free to slide sideways, or right or left of it and free to slide up and down.</summary>
    public PivotPositionType pivotPositionType;

    /// <summary>In canvas units, like the offset between target and panel.</summary>
    public Padding margin;
    public float offset;

    /// <summary>Where the panel hangs along its free side, from 0 to 1, and how far it may slide.</summary>
    public float preferredPivot = 0.3f, minPivot = 0.1f, maxPivot = 0.9f;
    public Node? arrowRt;

    public enum PivotPositionType { Horizontal, Vertical }

    public Node? Target { get; set; }

    protected override void WhenEnabled() => Calc_Position();

    public void Calc_Position()
    {
        if (!Target.Exists() || Node.Rect is not { } rect || Node.GetInParents<Canvas>() is not { } canvas) return;
        Node.SettleLayout();
        float unit = 1 / canvas.referencePixelsPerUnit;
        bool isHorizontal = pivotPositionType == PivotPositionType.Horizontal;
        Vector2 way = (isHorizontal ? Vector2.UnitY : Vector2.UnitX) * offset * unit;
        rect.Pivot = isHorizontal ? new(preferredPivot, 0) : new(0, preferredPivot);
        Move_Beside(way);

        Rect panel = Node.Get_WorldRect(), area = canvas.Node.Get_WorldRect();
        float left = panel.x - area.x - margin.Left * unit, right = panel.x + panel.width - area.x - area.width + margin.Right * unit;
        float bottom = panel.y - area.y - margin.Bottom * unit, top = panel.y + panel.height - area.y - area.height + margin.Top * unit;
        bool isFlipped = isHorizontal ? bottom < 0 || top > 0 : left < 0 || right > 0;
        float slide = isHorizontal ? (Math.Min(left, 0) + Math.Max(right, 0)) / panel.width : (Math.Min(bottom, 0) + Math.Max(top, 0)) / panel.height;
        float free = Math.Clamp(preferredPivot + slide, minPivot, maxPivot), side = isFlipped ? 1 : 0;
        rect.Pivot = isHorizontal ? new(free, side) : new(side, free);
        Move_Beside(isFlipped ? -way : way);
        Turn_Arrow(isHorizontal ? (isFlipped ? 180 : 0) : isFlipped ? 90 : 270);
    }

    private void Move_Beside(Vector2 p_Way) => Node.Position = Target!.Position + new Vector3(p_Way, 0);

    private void Turn_Arrow(float p_Angle)
    {
        if (arrowRt == null) return;
        arrowRt.Position = Node.Position with { Z = arrowRt.Position.Z };
        arrowRt.LocalRotation = Turn.FromDegrees(new Vector3(0, 0, p_Angle));
    }
}
