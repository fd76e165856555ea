/*
 * Turns the node towards a target, or away from it with flipDirection, in each DoUpdate and leaves
 * its position alone. The point comes from a plain node or from the agent in TargetSight, and
 * while the chosen one is missing the rotation stays.
 */
namespace ROzuredura;

public sealed class JTargetTransformLookAt : JPlayUpdateMono
{
    public bool useTransform;
    public JTargetTransform? jTargetTransform;
    public Node? targetTransform;

    /// <summary>Turns its back on the target.</summary>
    public bool flipDirection;
    public bool follow_Rotation_Damp;
    public float follow_Rotation_Smooth = 0.5f;

    private readonly TargetSight _sight = new();

    protected override void WhenDisabled() => _sight.Forget();

    public void Set_JTargetTransform(JTargetTransform? p_JTargetTransform)
    {
        useTransform = false;
        _sight.Set(p_JTargetTransform);
    }

    public override void DoUpdate()
    {
        if (useTransform)
        {
            if (targetTransform.Exists()) Look_At(targetTransform.Position);
        }
        else if (_sight.Refresh(jTargetTransform))
        {
            Look_At(_sight.Agent!.Position);
        }
    }

    private void Look_At(Vector3 p_Point)
    {
        Vector3 direction = flipDirection ? Node.Position - p_Point : p_Point - Node.Position;
        // On top of the target there is no direction to look in, so the rotation stays.
        if (direction.LengthSquared() < 1e-10f) return;
        Quaternion wanted = Turn.Look(direction);
        // At the default smooth of 0.5 the step is DeltaTime * 350.
        Node.Rotation = follow_Rotation_Damp ? Turn.Toward(Node.Rotation, wanted, DeltaTime * (1 - follow_Rotation_Smooth + 3) * 100) : wanted;
    }
}
