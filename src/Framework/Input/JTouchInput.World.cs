namespace ROzuredura;

/// <summary>Touches on the world: one box to land on, one ray to find the place.</summary>
public sealed partial class JTouchInput
{
    public void Set_RayHitLayer(int p_RayHitLayer)
    {
        Refresh_Resolution();
        RayHitLayer = p_RayHitLayer;
        TouchFloor?.Node.Set_Layer(raycastHitLayer);
    }

    /// <summary>Replaces the floor. The top of the new one lies at height 0 around the world's middle.</summary>
    public JTouchFloor Create_JTouchInput_TouchFloor(float p_Width, float p_Height)
    {
        if (TouchFloor.Exists()) TouchFloor.Node.Destroy();
        TouchFloor = new JTouchFloor { center = new(0, -0.5f, 0), size = new(p_Width, 1, p_Height) };
        var floor = new Node("TouchFloorCollider", layer: (int)raycastHitLayer) { TouchFloor };
        Stage.Current.Add(floor);
        floor.SetParent(Node, worldPositionStays: true);
        return TouchFloor;
    }

    internal JTouchFloor? Raycast(Vector2 p_Pixels, out Vector3 o_Position)
    {
        o_Position = default;
        if (!raycastCamera.Exists() || !TouchFloor.Exists() || TouchFloor.Node.Layer != RayHitLayer) return null;
        Vector3 start = raycastCamera.Node.Position;
        Vector3 direction = raycastCamera.ToWorld(raycastCamera.ScreenToViewport(p_Pixels), 1) - start;
        if (TouchFloor.Raycast(start, direction) is not { } distance) return null;
        o_Position = start + direction * distance;
        return TouchFloor;
    }
}
