/*
 * Reads the controller's remaining time late in each frame and shows it as gauge and whole
 * seconds. Once the stage has stopped, nothing is written, so the last values stay.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>The time a battle still has, and in the end what was left.</summary>
public sealed partial class CompBattleUIRemainTime : Component
{
    public required Image[] remainTimeProgressImageArray;
    public Text? remainTimeText;

    private CompBattleController _compBattleController = null!;
    /// <summary>
    /// The time is never below 0, so -1 makes the first pass write its text, even for 0.
    /// </summary>
    private int _shownSeconds = -1;

    protected override void WhenCreated() => _compBattleController = Node.Get<CompBattleController>()!;

    protected override void EachLateFrame()
    {
        if (_compBattleController.StageStatus == StageStatusType.StopPlaying) return;
        float remaining = (float)Math.Max(0, _compBattleController.RemainingTime);
        foreach (Image progress in remainTimeProgressImageArray) progress.fillAmount = remaining / _compBattleController.stageTimeLimit;
        // The gauge moves in every frame, the text just with a new whole second: 12.9 and 12.1
        // both read 12.
        if (remainTimeText == null || (int)remaining == _shownSeconds) return;
        _shownSeconds = (int)remaining;
        remainTimeText.text = _shownSeconds.ToString(CultureInfo.InvariantCulture);
    }
}
