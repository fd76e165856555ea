namespace ROzuredura;

/// <summary>Goes straight on for ever, often where a flight has ended.</summary>
public sealed class JTrans_Cruise : JPlayUpdateMono, IVelocitySettable
{
    public float speed;
    public Vector3 direction;

    /// <summary>It flies where it looks: to turn it is to steer it.</summary>
    public bool applyDirectionToRotation = true;
    public bool autoPlayWhenGetVelocity = true;

    public override void Play()
    {
        if (direction == Vector3.Zero) direction = Node.Forward;
        base.Play();
    }

    /// <summary>None at all leaves it to where the object looks.</summary>
    public void Set_Direction(Vector3 p_Direction) => direction = p_Direction == Vector3.Zero ? p_Direction : Vector3.Normalize(p_Direction);

    public void Set_Speed(float p_Speed) => speed = p_Speed;

    public void Set_Velocity(Vector3 p_Direction, float p_Speed)
    {
        Set_Direction(p_Direction);
        speed = p_Speed;
        if (autoPlayWhenGetVelocity) Play();
    }

    public override void DoUpdate()
    {
        if (applyDirectionToRotation)
        {
            direction = Node.Forward;
            Node.Rotation = Turn.Look(direction);
        }
        Node.Position += direction * (speed * Node.Stage.Time.Delta);
    }
}
