/*
 * Keeps the state of one finger between readings. SetCurrentPoint turns a pixel position into a
 * point counted from the upper left corner, the same point divided by GuiScale, and the hit on a
 * JTouchFloor. It then moves the old current values to prev and stores the differences. The began
 * values change only with a Began reading, so a touch has to start with one for isDragging to be
 * measured from its own start.
 */
namespace ROzuredura;

public enum TouchPhase { Began, Moved, Stationary, Ended, Canceled }

/// <summary>One finger on the screen: where it began, where it is and where it was, in pixels, in reference units and on the touch floor.</summary>
public sealed class FingerInput(JTouchInput p_JTouchInput, int p_FingerId)
{
    public readonly JTouchInput jTouchInput = p_JTouchInput;
    public readonly int fingerId = p_FingerId;

    public Vector2 beganPoint, beganMatrixPoint;
    public Vector3 beganRayhitPosition;
    public JTouchFloor? beganRayhitCollider;

    public Vector2 currentPoint, currentMatrixPoint;
    public Vector3 currentRayhitPosition;
    public JTouchFloor? currentRayhitCollider;
    public double currentRealtimeSinceStartup;

    public Vector2 prevPoint, prevMatrixPoint;
    public Vector3 prevRayhitPosition;
    public JTouchFloor? prevRayhitCollider;
    public double prevRealtimeSinceStartup;

    public float deltaTime;
    public Vector2 deltaPoint, deltaMatrixPoint;
    public Vector3 deltaRayhitPosition;

    public TouchPhase touchPhase;
    public bool isDragging;
    public bool isRayhit;

    /// <summary>Takes one reading, in pixels from the lower left corner.</summary>
    public void SetCurrentPoint(TouchPhase p_TouchPhase, Vector2 p_Pos)
    {
        double now = Stage.Current.Time.Real;
        // Counts y from the top: on a screen 1080 high, 200 becomes 880. The raycast below takes
        // p_Pos as it came.
        var point = new Vector2(p_Pos.X, Stage.Current.Display.Size.Y - p_Pos.Y);
        Vector2 matrixPoint = point / jTouchInput.GuiScale;
        Vector3 hitPosition = default;
        JTouchFloor? hitCollider = null;
        if (jTouchInput.raycastCamera.Exists())
        {
            hitCollider = jTouchInput.Raycast(p_Pos, out hitPosition);
            isRayhit = hitCollider != null;
        }

        // Current is filled beforehand, so that the differences and deltaTime come out as zero
        // instead of reaching back to an earlier touch.
        if (p_TouchPhase == TouchPhase.Began)
        {
            beganPoint = currentPoint = point;
            beganMatrixPoint = currentMatrixPoint = matrixPoint;
            beganRayhitPosition = currentRayhitPosition = hitPosition;
            beganRayhitCollider = currentRayhitCollider = hitCollider;
            currentRealtimeSinceStartup = now;
        }

        // The differences and prev need the last reading, so they are taken before current is
        // overwritten.
        deltaPoint = point - currentPoint;
        deltaMatrixPoint = matrixPoint - currentMatrixPoint;
        deltaRayhitPosition = hitPosition - currentRayhitPosition;
        deltaTime = (float)(now - currentRealtimeSinceStartup);
        prevRealtimeSinceStartup = currentRealtimeSinceStartup;
        (prevPoint, prevMatrixPoint) = (currentPoint, currentMatrixPoint);
        (prevRayhitPosition, prevRayhitCollider) = (currentRayhitPosition, currentRayhitCollider);

        (currentPoint, currentMatrixPoint) = (point, matrixPoint);
        (currentRayhitPosition, currentRayhitCollider) = (hitPosition, hitCollider);
        currentRealtimeSinceStartup = now;
        touchPhase = p_TouchPhase;
        // Measured from the start, not along the way: a finger that comes back near its first
        // point is no longer dragging.
        isDragging = Vector2.Distance(beganMatrixPoint, currentMatrixPoint) > jTouchInput.dragThreshold;
        // With a threshold of 10, moving 0.1 units in 0.02 s is 5 a second and counts as
        // Stationary. When no time has passed, the division gives infinity or NaN and the phase
        // stays Moved.
        if (p_TouchPhase == TouchPhase.Moved
            && jTouchInput.stationaryThresholdPerSec > Vector2.Distance(prevMatrixPoint, currentMatrixPoint) / deltaTime)
            touchPhase = TouchPhase.Stationary;
    }
}
