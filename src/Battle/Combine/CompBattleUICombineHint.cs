/*
 * Loops a finger from one dragon to its match while the combine tutorial is open and the player
 * holds no dragon. EachLateFrame goes round on two fields: it rests until _startTime, looks for a
 * pair, shows it for ShowSeconds and rests again. Add puts the component on the controller's node,
 * where WhenFirstFrame finds the combine and drag components.
 */
namespace ROzuredura;

/// <summary>While the guide asks for it, a finger pulls one dragon of the field onto its twin, again and again, until the player does.</summary>
public sealed class CompBattleUICombineHint : BattleWidget
{
    private const string TermsName = "CombineDragon";
    /// <summary>
    /// The drag takes 1.1 of the 1.7 seconds shown, so the finger stays on the target for the last
    /// 0.6, fading during the final 0.2.
    /// </summary>
    private const double Patience = 1.5, DragSeconds = 1.1, ShowSeconds = 1.7, FadeSeconds = 0.2;

    public required Node finger;
    public required UiGroup fingerGroup;

    private CompBattleDragonCombine _combine = null!;
    private CompBattleDrag _drag = null!;
    private (CompActor From, CompActor To)? _pair;
    /// <summary>
    /// The end of the rest and, once a pair is found, the zero point of its round.
    /// </summary>
    private double _startTime;

    private double Now => Node.Stage.Time.Real;

    private bool IsAsked =>
        FieldSight.IsFree
            && CompGUITutorialQuest.Instance.CurrentTutorialInfo is { TermsName: TermsName, IsOpen: true, IsTermsComplete: false }
            && _drag.SelectedCompActorUid == -1;

    internal static void Add(Node p_Controller, Node p_Canvas)
    {
        var group = new UiGroup { touches = false };
        Node finger = new("CombineFinger", RectShape.Of(0, 0), active: false)
        {
            group, Kit.Icon("Hand", RectShape.At(0.5f, 0.5f, -24, 26, 92, 92), "icon/pointing/Gold"),
        };
        p_Canvas.Add(finger);
        p_Controller.Add(new CompBattleUICombineHint { finger = finger, fingerGroup = group });
    }

    protected override void WhenFirstFrame()
    {
        _combine = Node.Get<CompBattleDragonCombine>()!;
        _drag = Node.Get<CompBattleDrag>()!;
    }

    protected override void EachLateFrame()
    {
        if (!IsAsked)
        {
            // Pushes the start ahead on every frame, so the full 1.5 seconds pass after the
            // conditions are met again.
            Rest(Patience);
            return;
        }
        if (Now < _startTime) return;
        // A found pair is kept for the whole round; a failed search is repeated only after another
        // 1.5 seconds, not on each frame.
        if (_pair == null && (_pair = _combine.Find_Pair()) == null) Rest(Patience);
        else if (_pair is not { From.IsRunning: true, To.IsRunning: true } pair || Now > _startTime + ShowSeconds) Rest(0.3);
        else Show(pair.From, pair.To, Now - _startTime);
    }

    private void Rest(double p_Seconds)
    {
        _pair = null;
        _startTime = Now + p_Seconds;
        finger.SetActive(false);
    }

    private void Show(CompActor p_From, CompActor p_To, double p_Seconds)
    {
        if (JCamera.CachedMainCamera is not { } camera) return;
        float part = (float)Math.Clamp(p_Seconds / DragSeconds, 0, 1);
        // Eases in and out: a quarter of the time covers about 0.16 of the way, half covers half.
        // Positions are read anew each frame, so the finger follows moving dragons.
        Vector3 seen = camera.ToScreen(Vector3.Lerp(p_From.Node.Position, p_To.Node.Position, part * part * (3 - 2 * part)));
        finger.SetActive(true);
        finger.LocalPosition = new(finger.Parent!.FromScreen(new(seen.X, seen.Y)), 0);
        // Fades at both ends: alpha is 0.5 at 0.1 seconds, full from 0.2 to 1.5, and 0.5 again at
        // 1.6.
        fingerGroup.alpha = (float)Math.Clamp(Math.Min(p_Seconds, ShowSeconds - p_Seconds) / FadeSeconds, 0, 1);
    }
}
