/*
 * Lays a Catmull-Rom curve through the positions of the control nodes and keeps the sampled points
 * in io_BetweenPoint_List. Refresh runs in the early or the late part of the frame and rebuilds
 * the list when HasMoved finds a difference from the cached positions. Create_BetweenPoint samples
 * the stretch behind one control node, and ClampListPos finds its neighbours past the ends.
 * Move_Transforms then puts the hanging nodes on the points, index by index.
 */
namespace ROzuredura;

/// <summary>A smooth chain of points through moving objects, as of a rope, and whatever hangs on it.</summary>
public sealed class JCatmullSpline : Component
{
    public List<Node> i_ControlPoint_TrList = [];

    /// <summary>Points from one object to the next.</summary>
    public int i_BetweenSegment_Count = 5;
    public bool i_IsLooping, i_LateUpdate;
    public bool i_MoveTransform = true;
    public List<Node?> i_ToBeMovedTransforms_ToBetweenPoints = [];
    public List<Vector3> io_BetweenPoint_List = [];

    /// <summary>
    /// The positions the present points were built from. Changes to i_BetweenSegment_Count or
    /// i_IsLooping aren't compared, so they show with the next rebuild.
    /// </summary>
    private readonly List<Vector3> _cached_ComputedControlPointPosition_List = [];

    protected override void EachFrame()
    {
        if (!i_LateUpdate) Refresh();
    }

    protected override void EachLateFrame()
    {
        if (i_LateUpdate) Refresh();
    }

    /// <summary>Costs a comparison for each object as long as none has moved.</summary>
    public void Refresh()
    {
        // With fewer than two control nodes the points of the last build stay in the list.
        if (i_ControlPoint_TrList.Count < 2 || !HasMoved()) return;
        io_BetweenPoint_List.Clear();
        _cached_ComputedControlPointPosition_List.Clear();
        for (int i = 0; i < i_ControlPoint_TrList.Count; i++)
        {
            _cached_ComputedControlPointPosition_List.Add(i_ControlPoint_TrList[i].Position);
            Create_BetweenPoint(i);
        }
        if (i_MoveTransform) Move_Transforms();
    }

    /// <summary>
    /// Gives p_P1 at t 0 and p_P2 at t 1; the outer two points only bend the way between them.
    /// </summary>
    private static Vector3 ReturnCatmullRom(float t, Vector3 p_P0, Vector3 p_P1, Vector3 p_P2, Vector3 p_P3) =>
        0.5f * (2 * p_P1 + (p_P2 - p_P0) * t + (2 * p_P0 - 5 * p_P1 + 4 * p_P2 - p_P3) * (t * t) + (3 * p_P1 - p_P0 - 3 * p_P2 + p_P3) * (t * t * t));

    private bool HasMoved()
    {
        if (_cached_ComputedControlPointPosition_List.Count != i_ControlPoint_TrList.Count) return true;
        // A node counts as moved beyond 0.00001 units. Since the comparison is with the last
        // build, slow drift adds up until it is noticed.
        for (int i = 0; i < i_ControlPoint_TrList.Count; i++)
            if (Vector3.DistanceSquared(_cached_ComputedControlPointPosition_List[i], i_ControlPoint_TrList[i].Position) > 1e-10f) return true;
        return false;
    }

    private void Create_BetweenPoint(int p_PointIndex)
    {
        Vector3 from = Get_Position(p_PointIndex);
        // The last node of an open chain has no stretch behind it and adds only itself: 4 nodes
        // with 5 steps give 3 * 5 + 1 = 16 points, and 20 when looping.
        if (!i_IsLooping && p_PointIndex == i_ControlPoint_TrList.Count - 1)
        {
            io_BetweenPoint_List.Add(from);
            return;
        }
        Vector3 before = Get_Position(p_PointIndex - 1), to = Get_Position(p_PointIndex + 1), after = Get_Position(p_PointIndex + 2);
        // A count below 1 acts as 1, since a negative step would never reach the end of the loop.
        // The end itself is left out because the next stretch begins with it.
        float step = 1f / Math.Max(1, i_BetweenSegment_Count);
        for (float t = 0; t < 1; t += step) io_BetweenPoint_List.Add(ReturnCatmullRom(t, before, from, to, after));
    }

    private Vector3 Get_Position(int p_PointIndex) => i_ControlPoint_TrList[ClampListPos(p_PointIndex)].Position;

    private int ClampListPos(int p_PointIndex)
    {
        int count = i_ControlPoint_TrList.Count;
        // With 4 nodes, index -1 becomes 3 and 5 becomes 1 when looping. Open, they become 0 and
        // 3, so the end node stands in for its missing neighbour.
        return i_IsLooping ? (p_PointIndex + count) % count : Math.Clamp(p_PointIndex, 0, count - 1);
    }

    /// <summary>A list of another length is first made to fit; its objects move with the next change.</summary>
    private void Move_Transforms()
    {
        List<Node?> moved = i_ToBeMovedTransforms_ToBetweenPoints;
        if (moved.Count == io_BetweenPoint_List.Count)
        {
            for (int i = 0; i < moved.Count; i++) moved[i]?.Position = io_BetweenPoint_List[i];
            return;
        }
        // Surplus entries fall off the end, and missing ones are filled with null, which the loop
        // above passes over.
        if (moved.Count > io_BetweenPoint_List.Count) moved.RemoveRange(io_BetweenPoint_List.Count, moved.Count - io_BetweenPoint_List.Count);
        while (moved.Count < io_BetweenPoint_List.Count) moved.Add(null);
    }
}
