namespace ROzuredura;

public sealed partial class JPopGuideArrow
{
    private const float ARROWBALLOON_BORDER_LEFT = 0.2f, ARROWBALLOON_BORDER_RIGHT = 0.1f, ARROWBALLOON_BORDER_TOP = 0.3f, ARROWBALLOON_BORDER_BOTTOM = 0.2f;

    /// <summary>To the edge of a large target the arrow keeps so much of it in view, in canvas units.</summary>
    private const float WithinEdge = 44;

    /// <summary>The balloon's side of the target.</summary>
    public enum ArrowBalloonType { TOP, LEFT_TOP, LEFT, LEFT_BOTTOM, BOTTOM, RIGHT_BOTTOM, RIGHT, RIGHT_TOP }

    public enum OutOfScreenArrowType { Top, Bottom, Left, Right, InScreen }

    private sealed record FinalTargetInfo(JGameObject_GuideArrowTarget target, long uid)
    {
        /// <summary>Disabled since it was chosen, or enabled anew.</summary>
        public bool IsStale => !target.Exists() || target.uid != uid;
    }

    /// <summary>
    /// The first label with a valid target decides. Of several, the highest on
    /// the screen wins, or the one nearest to the battle's camera.
    /// </summary>
    private void Try_FindAgain()
    {
        _currentFinalTargetInfo = null;
        foreach (string label in _guideArrowLabel_orderedList)
        {
            if (JGameObject_Label.Find_List<JGameObject_GuideArrowTarget>(label) is not { } found) continue;
            found.RemoveAll(static target => target.Node.Rect == null ? !JTouchInput.AllowRayInput : !target.IsReachable);
            if (found.Count == 0) continue;
            if (Pick(found) is not { } target) return;
            _currentFinalTargetInfo = new FinalTargetInfo(target, target.uid);
            _lastNotFoundWarningTime = Now;
            return;
        }
    }

    private JGameObject_GuideArrowTarget? Pick(List<JGameObject_GuideArrowTarget> p_Candidate_List)
    {
        if (p_Candidate_List.Count == 1) return p_Candidate_List[0];
        if (p_Candidate_List[0].Node.Rect != null) return p_Candidate_List.MaxBy(target => (IsInScreen(target), Get_ScreenPosition(target).Y));
        if (JCamera.CachedMainCamera is not { } camera) return null;
        Vector3 eye = camera.Node.Position;
        return p_Candidate_List.MinBy(target => Vector3.DistanceSquared(target.Node.Position, eye));
    }

    private bool IsInScreen(JGameObject_GuideArrowTarget p_Target) => Get_Side(p_Target, p_Target.ListThatHidesIt) == OutOfScreenArrowType.InScreen;

    private Vector2 Get_ScreenPosition(JGameObject_GuideArrowTarget p_Target)
    {
        Node pointed = p_Target.PointedNode;
        if (pointed.Rect != null) return pointed.ToScreen(Vector2.Zero);
        if ((JCamera.CachedMainCamera ?? canvas.camera) is not { } camera) return Vector2.Zero;
        Vector3 seen = camera.ToScreen(pointed.Position);
        return new(seen.X, seen.Y);
    }

    /// <summary>On which side of the screen it lies, or of the list that it is scrolled out of.</summary>
    private OutOfScreenArrowType Get_Side(JGameObject_GuideArrowTarget p_Target, Node? p_List)
    {
        Vector2 screen = Get_ScreenPosition(p_Target);
        Vector2 place = p_List == null ? screen / Stage.Current.Display.Size : (p_List.FromScreen(screen) - p_List.Rect!.Min) / p_List.Rect.Size;
        return place switch
        {
            { Y: < 0 } => OutOfScreenArrowType.Bottom,
            { Y: > 1 } => OutOfScreenArrowType.Top,
            { X: < 0 } => OutOfScreenArrowType.Left,
            { X: > 1 } => OutOfScreenArrowType.Right,
            _ => OutOfScreenArrowType.InScreen,
        };
    }

    /// <summary>How far from the middle of a large target the arrow hides less of what there is to read, in canvas units.</summary>
    private Vector2 Choose_Shift(JGameObject_GuideArrowTarget p_Target, Vector2 p_Screen, Vector2 p_Tip)
    {
        Vector2 toEdge = -p_Tip * Vector2.Max((p_Target.PointedNode.Rect?.Size ?? default) / 2 - new Vector2(WithinEdge), default);
        if (toEdge == default) return default;
        var room = new GuideArrowRoom(Stage.Current, p_Screen, toEdge.Length() + ArrowDistance + ArrowSize, canvas);
        return Get_HiddenSize(toEdge) < Get_HiddenSize(default) ? toEdge : default;

        float Get_HiddenSize(Vector2 p_Shift) => room.Get_HiddenSize(p_Shift + Get_ArrowPlace(p_Tip), ArrowSize / 2);
    }

    private static ArrowBalloonType Get_ArrowBallonType(Vector2 p_Viewport)
    {
        bool isLow = p_Viewport.Y < ARROWBALLOON_BORDER_BOTTOM, isHigh = p_Viewport.Y > 1 - ARROWBALLOON_BORDER_TOP;
        if (p_Viewport.X < ARROWBALLOON_BORDER_LEFT)
            return isLow ? ArrowBalloonType.LEFT_BOTTOM : isHigh ? ArrowBalloonType.LEFT_TOP : ArrowBalloonType.LEFT;
        if (p_Viewport.X > 1 - ARROWBALLOON_BORDER_RIGHT)
            return isLow ? ArrowBalloonType.RIGHT_BOTTOM : isHigh ? ArrowBalloonType.RIGHT_TOP : ArrowBalloonType.RIGHT;
        return isHigh ? ArrowBalloonType.TOP : ArrowBalloonType.BOTTOM;
    }
}
