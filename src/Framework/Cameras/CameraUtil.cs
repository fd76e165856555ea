namespace ROzuredura;

public static class CameraUtil
{
    /// <summary>
    /// Where the corners of a camera's view meet a plane: lower left, lower right, upper
    /// right, upper left. A scale of 1.2 widens the view by a tenth on each side.
    /// </summary>
    public static Vector3[] Get_CameraFrustum_ByPlane(Camera p_Camera, Plane p_Plane, float p_ScaleX, float p_ScaleY)
    {
        Vector2 margin = (new Vector2(p_ScaleX, p_ScaleY) - Vector2.One) * 0.5f, min = -margin, max = Vector2.One + margin;
        Vector3 eye = p_Camera.Node.Position;
        return [Meet(min), Meet(new(max.X, min.Y)), Meet(max), Meet(new(min.X, max.Y))];

        Vector3 Meet(Vector2 corner)
        {
            Vector3 way = p_Camera.ToWorld(corner, p_Camera.FarClip) - eye;
            return eye - way * (Plane.DotCoordinate(p_Plane, eye) / Vector3.Dot(p_Plane.Normal, way));
        }
    }
}
