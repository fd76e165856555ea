namespace ROzuredura;

/// <summary>Keeps looking at a target, at once or with some ease.</summary>
public sealed class TransformLookAtSmooth : Component
{
    public Node? target;
    public float damping = 6;
    public bool smooth = true;

    protected override void EachLateFrame()
    {
        if (target == null || target.Position == Node.Position) return;
        Quaternion look = Turn.Look(target.Position - Node.Position);
        Node.Rotation = smooth ? Quaternion.Slerp(Node.Rotation, look, Math.Min(1, Node.Stage.Time.Delta * damping)) : look;
    }
}
