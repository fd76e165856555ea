namespace ROzuredura;

/// <summary>Takes over direction and speed from a flight that has arrived.</summary>
public interface IVelocitySettable
{
    void Set_Velocity(Vector3 p_Direction, float p_Speed);
}
