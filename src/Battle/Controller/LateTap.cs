using System.Numerics;

namespace ROzuredura;

/// <summary>A stage change covers the interface for a moment. Whoever taps a button or a choice then is heard as soon as it is free again.</summary>
internal sealed class LateTap(CompBattleController p_Battle) : Component
{
    private const double Patience = 3;

    /// <summary>What hides during a stage change comes back a little later.</summary>
    private const double ReturnSeconds = 0.6;

    /// <summary>Counts only in the moment of its tap.</summary>
    public Control? nowOrNever;

    private readonly Queue<(Control Control, double Time)> _taps = new();
    private Control? _pressed;

    /// <summary>Has asked the server something, and its cover lies over it until the answer is there.</summary>
    private Control? _asking;
    private double _lastChangeTime = double.MinValue;
    private bool _wasCovered, _hasRepeated;

    private bool IsChangingStage => Now < _lastChangeTime + ReturnSeconds;

    private double Now => Node.Stage.Time.Real;

    protected override void EachFrame()
    {
        if (JPop.IsFadeOut || p_Battle.StageStatus is StageStatusType.InitializingStage or StageStatusType.PlayingBeforeFadeIn) _lastChangeTime = Now;
        Pointer pointer = Node.Stage.Input.Pointer;
        if (pointer.WasPressed)
        {
            _pressed = Find_Control(pointer.Position, out _wasCovered);
            if (Node.Stage.Input.Events.IsMeantForWhatIsGone(_pressed?.Node) || _pressed == _asking) _pressed = null;
            _hasRepeated = false;
        }
        _hasRepeated |= _pressed is JRepeatButton { IsRepeating: true };
        if (pointer.WasReleased && _pressed != null)
        {
            bool isHeard = _hasRepeated || Node.Stage.Input.Events.Clicked == _pressed.Node; // what covers it now may have come by that click
            if (isHeard) _asking = _pressed;
            else if (Find_Control(pointer.Position, out bool isCovered) == _pressed && (_wasCovered || isCovered)) Remember(_pressed);
            _pressed = null;
        }
        while (_taps.TryPeek(out (Control Control, double Time) tap))
        {
            bool isFree = tap.Control.Exists() && tap.Control.IsRunning && !Node.Stage.Canvases.IsCovered(tap.Control.Node);
            if (!isFree && IsChangingStage && Now < tap.Time + Patience) break;
            _taps.Dequeue();
            if (!isFree) continue;
            ((ISubmit)tap.Control).OnSubmit();
            _asking = tap.Control;
        }
        if (!JPop.IsPopWaitingShow || _asking is JRepeatButton) _asking = null;
    }

    /// <summary>Who taps the menu twice because it does not open wants it open. What is pressed again and again counts each time.</summary>
    private void Remember(Control p_Control)
    {
        if (p_Control != nowOrNever && (p_Control is JRepeatButton || _taps.All(tap => tap.Control != p_Control))) _taps.Enqueue((p_Control, Now));
    }

    /// <summary>What lies there, seen through the covers of a stage change. What the touch met was decided before this frame changed anything.</summary>
    private Control? Find_Control(Vector2 p_Pixels, out bool o_IsCovered)
    {
        ReadOnlySpan<Node> covers = [JTouchInput.Instance.blockUI, JPop.Instance.jPopFader.Node, JPop.Instance.jPopWaiting.Node];
        o_IsCovered = IsChangingStage && Node.Stage.Input.Events.Hovered?.GetInParents<Canvas>() is { } touched && covers.Contains(touched.Node);
        return Node.Stage.Canvases.Pick(p_Pixels, covers)?.GetInParents<Control>() is { } control and ISubmit ? control : null;
    }
}
