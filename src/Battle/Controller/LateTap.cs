using System.Numerics;

namespace ROzuredura;

/// <summary>A stage change covers the interface for a moment. Whoever taps a button then is heard as soon as it is free again.</summary>
internal sealed class LateTap(CompBattleController p_Battle) : Component
{
    private const double Patience = 3;

    /// <summary>What hides during a stage change comes back a little later.</summary>
    private const double ReturnSeconds = 0.6;

    private readonly Queue<(Button Button, double Time)> _taps = new();
    private Button? _pressed;
    private double _lastChangeTime = double.MinValue;
    private bool _wasCovered;

    private bool IsChangingStage => Now < _lastChangeTime + ReturnSeconds;

    private double Now => Node.Stage.Time.Real;

    protected override void EachFrame()
    {
        if (JPop.IsFadeOut || p_Battle.StageStatus is StageStatusType.InitializingStage or StageStatusType.PlayingBeforeFadeIn) _lastChangeTime = Now;
        Pointer pointer = Node.Stage.Input.Pointer;
        if (pointer.WasPressed)
        {
            _pressed = Find_Button(pointer.Position, out _wasCovered);
            if (Node.Stage.Input.Events.IsMeantForWhatIsGone(_pressed?.Node)) _pressed = null;
        }
        if (pointer.WasReleased && _pressed != null)
        {
            if (Find_Button(pointer.Position, out bool isCovered) == _pressed && (_wasCovered || isCovered)) Remember(_pressed);
            _pressed = null;
        }
        while (_taps.TryPeek(out (Button Button, double Time) tap))
        {
            bool isFree = tap.Button.Exists() && tap.Button.IsRunning && !Node.Stage.Canvases.IsCovered(tap.Button.Node);
            if (!isFree && IsChangingStage && Now < tap.Time + Patience) break;
            _taps.Dequeue();
            if (isFree) tap.Button.OnSubmit();
        }
    }

    /// <summary>Who taps the menu twice because it does not open wants it open. What is pressed again and again counts each time.</summary>
    private void Remember(Button p_Button)
    {
        if (p_Button is JRepeatButton || _taps.All(tap => tap.Button != p_Button)) _taps.Enqueue((p_Button, Now));
    }

    /// <summary>What lies there, seen through the covers of a stage change. What the touch met was decided before this frame changed anything.</summary>
    private Button? Find_Button(Vector2 p_Pixels, out bool o_IsCovered)
    {
        ReadOnlySpan<Node> covers = [JTouchInput.Instance.blockUI, JPop.Instance.jPopFader.Node, JPop.Instance.jPopWaiting.Node];
        o_IsCovered = IsChangingStage && Node.Stage.Input.Events.Hovered?.GetInParents<Canvas>() is { } touched && covers.Contains(touched.Node);
        return Node.Stage.Canvases.Pick(p_Pixels, covers)?.GetInParents<Button>();
    }
}
