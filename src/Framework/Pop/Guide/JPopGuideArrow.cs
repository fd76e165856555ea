/*
 * Keeps an arrow on the best target for a list of labels. Activate stores the labels, and Show
 * must also have been set to true before anything appears. From then on EachFrame runs
 * Update_GuideArrow, which searches at intervals, drops a stale target at once, and shows an edge
 * arrow, a balloon or both. Comparing the current target with that of the previous frame tells
 * when to start a new fade or to hide everything. Close ends the run.
 */
namespace ROzuredura;

/// <summary>Points the player at the next thing to touch. Callers name labels; the arrow looks for enabled targets that carry them.</summary>
public sealed partial class JPopGuideArrow : Component
{
    private const float FadeInterval = 0.6f, FindInterval = 0.3f, WarnInterval = 30;

    public required Canvas canvas;
    public required UiGroup canvasGroup;
    public required ArrowBalloon[] arrowBalloon_Array;
    public required Node[] outOfScreenArrow_Array;

    private readonly List<string> _guideArrowLabel_orderedList = [];
    private FinalTargetInfo? _currentFinalTargetInfo, _prevFinalTargetInfo;
    private float _lifeTime;
    /// <summary>
    /// Chosen by Choose_Shift when the balloon changes and kept until the next change, so the arrow
    /// does not hop between middle and edge.
    /// </summary>
    private Vector2 _shift;
    private ArrowBalloon? _shownBalloon;
    private double _startedTime, _fadeStarted_Time, _lastTryFindTime, _lastNotFoundWarningTime;

    public bool IsActive { get; private set; }

    /// <summary>What the caller wishes; a modal window hides the arrow all the same.</summary>
    public bool IsShow { get; private set; }

    private static double Now => Stage.Current.Time.Real;

    protected override void EachFrame()
    {
        if (!IsActive) return;
        // With a start at 100 and a life time of 5, the first frame after 105 closes it.
        if (JPop.IsNull || !JPop.Instance.IsRunning || (_lifeTime != 0 && Now > _startedTime + _lifeTime))
        {
            Close();
            return;
        }
        Update_GuideArrow();
        // Copied after the update, so the next frame can still see which target was shown before.
        _prevFinalTargetInfo = _currentFinalTargetInfo;
        // Activate and each successful search move this time forward. No search runs while the
        // arrow is hidden, so hidden time counts towards the 30 seconds too.
        if (Now <= _lastNotFoundWarningTime + WarnInterval) return;
        _lastNotFoundWarningTime = Now;
        if (Stage.Current.App.IsEditor && (JCheater.IsNull || !JCheater.Instance.IsShow))
            RulesLog.Info("JPopGuideArrow : [경고] 30초동안 타겟을 찾지 못했습니다. 사용하지 않을때에는 반드시 Close 해주세요.");
    }

    /// <summary>The labels come in the order of their priority. The same ones again change nothing; a life time of 0 has no end.</summary>
    public void Activate(float p_LifeTime, IReadOnlyList<string> p_Label_OrderedByPriority)
    {
        if (IsActive && _guideArrowLabel_orderedList.SequenceEqual(p_Label_OrderedByPriority)) return;
        // Refused before any state changes, so an arrow already active goes on with its old
        // labels.
        if (p_Label_OrderedByPriority.Count == 0)
        {
            RulesLog.Warning("p_Label_OrderedByPriority을 지정해야합니다.");
            return;
        }
        _lifeTime = p_LifeTime;
        _startedTime = _lastNotFoundWarningTime = Now;
        _guideArrowLabel_orderedList.Clear();
        _guideArrowLabel_orderedList.AddRange(p_Label_OrderedByPriority);
        canvas.Node.SetActive(true);
        // Forgets the old target, so even the same one found under new labels fades in afresh.
        Hide_All();
        IsActive = true;
    }

    public void Show(bool p_Bool)
    {
        if (p_Bool && !IsActive) RulesLog.Info("JPopGuideArrow : Active중이 아닐때에 Show를 해도 아무 반응이 없을 수 있습니다.");
        // Activate and Close leave this wish alone: it may be set before Activate, and it outlasts
        // a Close.
        IsShow = p_Bool;
    }

    public void Close()
    {
        IsActive = false;
        Hide_All();
        canvas.Node.SetActive(false);
    }

    private void Hide_All()
    {
        _currentFinalTargetInfo = _prevFinalTargetInfo = null;
        Refresh_ArrowBalloon(null, null);
        // InScreen matches no index of the edge arrows, so this switches them all off.
        Refresh_OutOfScreenArrow(OutOfScreenArrowType.InScreen);
        canvasGroup.alpha = 0;
    }

    private void Update_GuideArrow()
    {
        bool isHidden = JPop.IsPopWindowShow || JPop.IsPopTalkingSceneShow || !IsShow;
        if (!isHidden && Now > _lastTryFindTime + FindInterval)
        {
            Try_FindAgain();
            _lastTryFindTime = Now;
        }
        // True for no target as well as for a stale one, which is checked in every frame and not
        // just at a search.
        if (isHidden || _currentFinalTargetInfo?.IsStale != false)
        {
            Lose_Target();
            return;
        }

        JGameObject_GuideArrowTarget target = _currentFinalTargetInfo.target;
        Node? list = target.ListThatHidesIt;
        OutOfScreenArrowType side = Get_Side(target, list);
        Refresh_OutOfScreenArrow(target.showOutOfScreen ? side : OutOfScreenArrowType.InScreen, list);
        // A button out of view leaves at most the edge arrow; other targets keep their balloon as
        // well.
        if (side != OutOfScreenArrowType.InScreen && target.isButton)
        {
            Refresh_ArrowBalloon(null, null);
        }
        else
        {
            if (_prevFinalTargetInfo?.uid != _currentFinalTargetInfo.uid) Begin_Target();
            Point_At(target);
        }
        // Halfway through the 0.6 seconds, at 0.3, the alpha is 0.5.
        canvasGroup.alpha = Math.Clamp((float)(Now - _fadeStarted_Time) / FadeInterval, 0, 1);
    }

    private void Begin_Target()
    {
        // Forces Point_At to choose a new shift even if the new target uses the same balloon.
        _shownBalloon = null;
        _fadeStarted_Time = Now;
        RulesLog.Info("GuideArrow Target Changed!");
    }

    private void Point_At(JGameObject_GuideArrowTarget p_Target)
    {
        Vector2 screen = Get_ScreenPosition(p_Target);
        ArrowBalloonType side = p_Target.useArrorDirectionOverrride ? p_Target.arrowBalloonType : Get_ArrowBallonType(screen / Stage.Current.Display.Size);
        ArrowBalloon balloon = arrowBalloon_Array[(int)side];
        // Choose_Shift goes through the graphics of the whole stage, too much work for every
        // frame.
        if (balloon != _shownBalloon) _shift = Choose_Shift(p_Target, screen, Tips[(int)side]);
        Refresh_ArrowBalloon(balloon, p_Target);
        balloon.panel_Go.LocalPosition = new(balloon.panel_Go.Parent!.FromScreen(screen) + _shift, 0);
    }

    private void Lose_Target()
    {
        _currentFinalTargetInfo = null;
        // Without a previous target all is hidden already, so the hiding and the log come once per
        // loss.
        if (_prevFinalTargetInfo == null) return;
        Hide_All();
        _lastTryFindTime = Now;
        RulesLog.Info("GuideArrow Target Disappeared!");
    }

    private void Refresh_ArrowBalloon(ArrowBalloon? p_Shown, JGameObject_GuideArrowTarget? p_Target)
    {
        _shownBalloon = p_Shown;
        foreach (ArrowBalloon balloon in arrowBalloon_Array) balloon.panel_Go.SetActive(balloon == p_Shown);
        if (p_Shown == null) return;
        // The text's parent is the message box; hiding it leaves the arrow itself in view. A shown
        // balloon needs a target.
        p_Shown.message_Text.Node.Parent!.SetActive(p_Target!.showMessage);
        if (p_Target.showMessage) p_Shown.message_Text.text = p_Target.Message;
    }

    private void Refresh_OutOfScreenArrow(OutOfScreenArrowType p_Type, Node? p_List = null)
    {
        for (int i = 0; i < outOfScreenArrow_Array.Length; i++) outOfScreenArrow_Array[i].SetActive(i == (int)p_Type);
        if (p_Type == OutOfScreenArrowType.InScreen) return;
        (Node arrow, Node frame) = (outOfScreenArrow_Array[(int)p_Type], p_List ?? canvas.Node);
        // The point goes from the frame's space over the screen into that of the arrow's parent. A
        // list with Min (-200, -300) and Size (400, 600) puts the Bottom arrow at its (0, -300).
        arrow.LocalPosition = new(arrow.Parent!.FromScreen(frame.ToScreen(frame.Rect!.Min + frame.Rect.Size * Edges[(int)p_Type])), 0);
    }

    public sealed record ArrowBalloon(Node panel_Go, Text message_Text);
}
