/*
 * Turns the game time since Show into whole seconds left, and redraws only when that number
 * changes. Each change also replays the animations that WhenCreated gathered from the children.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Counts the last seconds of a stage.</summary>
public sealed partial class CompGUIStageHurryUp : StageBanner
{
    public required Text timeText;
    public Text? titleText;

    private readonly List<JTransNormalTime> _jTransNormalTime_List = [];
    private double _startedTime;
    private float _startCountdownTime;
    private int _prevDrawCountdownTime = -1;

    protected override void WhenCreated() => Node.GetAllInChildren(_jTransNormalTime_List);

    protected override void EachFrame()
    {
        if (!IsShow) return;
        // Rounded up: from 5, the banner shows 5 until a full second has passed, then 4.
        int countdown = (int)Math.Ceiling(_startCountdownTime - (Node.Stage.Time.Game - _startedTime));
        if (countdown == _prevDrawCountdownTime) return;
        foreach (JTransNormalTime animation in _jTransNormalTime_List) animation.Play();
        // Below zero the display stays at 0, while the unclamped number is the one remembered.
        timeText.text = Math.Max(0, countdown).ToString(CultureInfo.InvariantCulture);
        _prevDrawCountdownTime = countdown;
    }

    public void Show(float p_StartCountdownTime)
    {
        _startedTime = Node.Stage.Time.Game;
        _startCountdownTime = p_StartCountdownTime;
        Set_IsShow(true);
    }
}
