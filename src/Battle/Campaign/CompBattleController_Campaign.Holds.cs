/*
 * Keeps the campaign loop waiting by means of four sets of string labels, each read through a
 * property that asks whether its set is empty. Every label must be removed under the id it was
 * added with, or the wait goes on. Stage endings and restarts wait on HoldChangeStage, while the
 * checks for victory and defeat read the success-and-fail and all-dead holds.
 */
namespace ROzuredura;

/// <summary>Named reasons for which the loop waits.</summary>
public sealed partial class CompBattleController_Campaign
{
    private readonly LabelSet _holdChangeStage = new(), _holdSuccessAndFailStage = new(), _holdAutoCombine = new(), _holdAllDead = new();

    /// <summary>
    /// Clearing the labels is not enough to release this one: an open question or an awaited server
    /// answer holds the stage too.
    /// </summary>
    public bool HoldChangeStage => !_holdChangeStage.IsEmpty || IsAsking || JWWW.IsWaitingGameServerResponse;
    public bool IsHoldSuccessAndFailStage => !_holdSuccessAndFailStage.IsEmpty;
    public bool HoldAutoCombine => !_holdAutoCombine.IsEmpty || JWWW.IsWaitingGameServerResponse;

    /// <summary>Two of the team are becoming one: even if they were the last, nobody is lost.</summary>
    public bool IsHoldAllDead => !_holdAllDead.IsEmpty;

    public void Add_HoldChangeStageLabel(string p_Id) => _holdChangeStage.Add(p_Id);

    public void Remove_HoldChangeStageLabel(string p_Id) => _holdChangeStage.Remove(p_Id);

    public void ClearAll_HoldChangeStageLabel() => _holdChangeStage.Clear();

    public void AddHoldSuccessAndFailStage(string p_Id) => _holdSuccessAndFailStage.Add(p_Id);

    public void RemoveHoldSuccessAndFailStage(string p_Id) => _holdSuccessAndFailStage.Remove(p_Id);

    public void Add_HoldAllDeadLabel(string p_Id) => _holdAllDead.Add(p_Id);

    public void Remove_HoldAllDeadLabel(string p_Id) => _holdAllDead.Remove(p_Id);

    public void Add_HoldAutoCombineLabel(string p_Id) => _holdAutoCombine.Add(p_Id);

    public void Remove_HoldAutoCombineLabel(string p_Id) => _holdAutoCombine.Remove(p_Id);

    public void ClearAll_HoldAutoCombineLabel() => _holdAutoCombine.Clear();
}
