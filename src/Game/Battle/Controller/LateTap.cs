using System.Numerics;

namespace ROzuredura;

/// <summary>A stage change covers the interface for a moment. Whoever taps a button then is heard as soon as it is free again.</summary>
internal sealed class LateTap(CompBattleController p_Battle) : Component
{
    private const double Patience = 3;

    /// <summary>What hides during a stage change comes back a little later.</summary>
    private const double ReturnSeconds = 0.6;

    private Button? _pressed, _tapped;
    private double _tappedTime, _lastChangeTime = double.MinValue;
    private bool _wasCovered;

    private bool IsChangingStage => Now < _lastChangeTime + ReturnSeconds;

    private double Now => Node.Stage.Time.Real;

    protected override void EachFrame()
    {
        if (JPop.IsFadeOut || p_Battle.StageStatus is StageStatusType.InitializingStage or StageStatusType.PlayingBeforeFadeIn) _lastChangeTime = Now;
        Pointer pointer = Node.Stage.Input.Pointer;
        if (pointer.WasPressed)
        {
            _tapped = null;
            _pressed = Find_Button(pointer.Position, out _wasCovered);
        }
        if (pointer.WasReleased && _pressed != null)
        {
            if (Find_Button(pointer.Position, out bool isCovered) == _pressed && (_wasCovered || isCovered))
                (_tapped, _tappedTime) = (_pressed, Now);
            _pressed = null;
        }
        if (_tapped != null) Play_Tap(_tapped);
    }

    /// <summary>What lies there, seen through the covers of a stage change.</summary>
    private Button? Find_Button(Vector2 p_Pixels, out bool o_IsCovered)
    {
        CanvasList canvases = Node.Stage.Canvases;
        Node? beneath = canvases.Pick(p_Pixels, JTouchInput.Instance.blockUI, JPop.Instance.jPopFader.Node, JPop.Instance.jPopWaiting.Node);
        o_IsCovered = IsChangingStage && canvases.Pick(p_Pixels) != beneath;
        return beneath?.GetInParents<Button>();
    }

    private void Play_Tap(Button p_Button)
    {
        bool isFree = p_Button.Exists() && p_Button.IsRunning && !Node.Stage.Canvases.IsCovered(p_Button.Node);
        if (!isFree && IsChangingStage && Now < _tappedTime + Patience) return;
        _tapped = null;
        if (isFree) p_Button.OnSubmit();
    }
}
