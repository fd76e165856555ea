/*
 * Adds, removes and changes the points of a drawing, and calls Refresh after each change so that
 * lengths and rest rotation fit the new points. Add_KeyPointAt either splits a curve at its middle
 * or lets Get_Continued extend the way. Flattening and mirroring go through Change_All, which puts
 * new points in place of the old.
 */
namespace ROzuredura;

/// <summary>For whoever draws a way in a template.</summary>
public sealed partial class JSplineBezier
{
    private const float FirstLength = 5, FirstHandle = 0.5f;

    /// <summary>A straight way of two points.</summary>
    public static JSplineBezier Create_JSplineBezeir()
    {
        var spline = new JSplineBezier();
        spline.Add_KeyPoint();
        spline.Add_KeyPoint();
        _ = new Node(nameof(JSplineBezier)) { spline };
        return spline;
    }

    /// <summary>Goes straight on from the last point.</summary>
    public JSplineBezierPoint Add_KeyPoint() => Add_KeyPointAt(keyPoint_List.Count);

    /// <summary>In the middle of the curve behind that point, or before it if it is the last one.</summary>
    public JSplineBezierPoint Add_KeyPointAt(int p_Index)
    {
        // With 4 points, index 1 inserts at 2, index 3 also inserts at 3, before the last point,
        // and index 4 appends.
        int count = keyPoint_List.Count, place = Math.Min(p_Index + 1, count - 1);
        JSplineBezierPoint added;
        if (p_Index >= count || count < 2)
        {
            place = count;
            added = Get_Continued();
        }
        else
        {
            JSplineBezierPoint from = keyPoint_List[place - 1], to = keyPoint_List[place];
            Vector3 middle = Get_PointOnCubicCurve(from, to, 0.5f);
            // The left handle reaches to the right handle of the point before. For the last index
            // it is set so that the opposite, right handle ends on the left handle of the point
            // behind.
            added = new(middle, p_Index == count - 1 ? middle - to.LeftHandlePosition : from.RightHandlePosition - middle);
        }
        keyPoint_List.Insert(place, added);
        Refresh();
        return added;
    }

    public bool Remove_KeyPointAt(int p_Index)
    {
        // One point must stay, because Refresh reads the first and the last.
        if (keyPoint_List.Count < 2) return false;
        keyPoint_List.RemoveAt(p_Index);
        Refresh();
        return true;
    }

    public void Flatten_AllKeyPointToY(float p_Y) => Change_All(point => point.Flattened(p_Y));

    public void Mirror_AllKeyPoint() => Change_All(static point => point.Mirrored());

    private void Change_All(Func<JSplineBezierPoint, JSplineBezierPoint> p_Change)
    {
        // Place and handles of a point can't be set, so each is replaced by a changed one.
        keyPoint_List = keyPoint_List.ConvertAll(point => p_Change(point));
        Refresh();
    }

    private JSplineBezierPoint Get_Continued()
    {
        if (keyPoint_List.Count == 0) return new(Vector3.Zero, new(-FirstHandle, 0, 0));
        if (keyPoint_List.Count == 1) return new(new(0, 0, FirstLength), new(-FirstHandle, 0, 0));
        JSplineBezierPoint last = keyPoint_List[^1];
        Vector3 handle = last.RightHandlePosition - last.Position;
        // The next point lies 5 units along the last right handle. Its left handle is the reverse
        // of that one, so its own right handle points the same way on.
        return new(last.Position + Vector3.Normalize(handle) * FirstLength, -handle);
    }
}
