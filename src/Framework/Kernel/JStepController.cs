/*
 * Plays steps in rising index order, where a step is a list of actions that start together.
 * Callers first Add actions and then call Play, which starts step 0 within the call. EachFrame
 * moves on once the current step's actions have all been marked complete. After the last step the
 * callback runs and StopAll empties the list, so another sequence has to be added anew. Actions
 * may call back into the controller while they run, which is why the order of state changes
 * matters.
 */
namespace ROzuredura;

/// <summary>Runs groups of actions one after the other. The next group starts in the frame after the last one has reported itself done.</summary>
public sealed class JStepController : JCoreSingleton<JStepController>
{
    /// <summary>
    /// The outer index is the step's number, and null marks a number without actions. Adding to
    /// step 3 of an empty list leaves 0 to 2 null.
    /// </summary>
    private readonly List<List<StepInfo>?> _stepInfo_List = [];
    private bool _isPlaying;
    private int _currentStepIndex;
    private Action? _onPlayDone;

    [Template("JStepController_Prefab")]
    private static Node Template() => new("JStepController") { new JStepController() };

    protected override void OnCreated()
    {
        StopAll();
        RulesLog.Info($"{TextUtil.RichText("JStepController", p_Bold: true)}  Init Complete");
    }

    protected override void EachFrame()
    {
        // For a null step the check yields null, not true, so such a step counts as finished and
        // doesn't block.
        if (!_isPlaying || _stepInfo_List[_currentStepIndex]?.Exists(static info => !info.isCompeleted) == true) return;
        int last = _stepInfo_List.Count - 1;
        if (_currentStepIndex >= last)
        {
            RulesLog.Info("StepController : Finished!\n");
            // The playing flag and the old steps still stand here. A callback can't start the next
            // sequence from inside: Play refuses, and the StopAll below clears whatever was added.
            _onPlayDone?.Invoke();
            StopAll();
            return;
        }
        // Goes at least one step on and then past null places, but never beyond the last. With
        // only 0 and 3 filled, it goes from 0 straight to 3.
        do _currentStepIndex++;
        while (_stepInfo_List[_currentStepIndex] == null && _currentStepIndex < last);
        Start_Step(_currentStepIndex);
    }

    /// <summary>The index of the new step.</summary>
    public int Add(Action<StepInfo> p_StepRunDelegate, params object[] p_PassthroughObjectParams)
    {
        // The count is the first free index, so the action gets a step of its own at the end. To
        // run actions side by side, give the overload below the same index.
        int index = _stepInfo_List.Count;
        Add(index, p_StepRunDelegate, p_PassthroughObjectParams);
        return index;
    }

    public void Add(int p_StepIndex, Action<StepInfo> p_StepRunDelegate, params object[] p_PassthroughObjectParams)
    {
        // Only reported; the action is still added.
        if (_isPlaying) RulesLog.Error("Play중에는 추가할 수 없습니다!");
        while (_stepInfo_List.Count <= p_StepIndex) _stepInfo_List.Add(null);
        (_stepInfo_List[p_StepIndex] ??= [])
            .Add(new StepInfo(p_StepIndex) { stepRunDelegate = p_StepRunDelegate, passthroughObjectParams = p_PassthroughObjectParams });
    }

    public void Play(Action? p_OnPlayDone = null)
    {
        if (_isPlaying)
        {
            RulesLog.Error("이미 StepController가 실행중입니다.");
            return;
        }
        if (_stepInfo_List.Count == 0)
        {
            RulesLog.Info("추가된 스텝이 없습니다.");
            return;
        }
        _onPlayDone = p_OnPlayDone;
        _currentStepIndex = 0;
        // The playing flag is still false while step 0 starts, so its actions can add others
        // without an error, but a Skip from inside them is refused.
        Start_Step(0);
        _isPlaying = _stepInfo_List.Count > 0; // the first step may have stopped everything
        RulesLog.Info("StepController : Play!\n");
    }

    /// <summary>Takes the step as done and starts the one after the current step at once.</summary>
    public void Skip(int p_StepIndex)
    {
        if (!_isPlaying)
        {
            RulesLog.Error("플레이 중이 아닐때에는 Skip할수 없습니다.");
            return;
        }
        if (!IsInRange(p_StepIndex)) return;
        foreach (StepInfo info in _stepInfo_List[p_StepIndex] ?? []) info.isCompeleted = true;
        RulesLog.Info($"StepController : Step {p_StepIndex} Skipped\n");
        // The move starts from the current step, not from the one named: while 2 runs, Skip(5)
        // marks 5 as done and starts 3. On the last step nothing starts, and EachFrame finishes
        // the sequence.
        if (_currentStepIndex + 1 < _stepInfo_List.Count) Start_Step(++_currentStepIndex);
    }

    /// <summary>The step keeps its place and does nothing.</summary>
    public void Remove(int p_StepIndex)
    {
        if (!IsInRange(p_StepIndex)) return;
        foreach (StepInfo info in _stepInfo_List[p_StepIndex] ?? [])
        {
            // The mark lets a running step end at the next check; without its delegate, a step
            // still to come does nothing.
            info.isCompeleted = true;
            info.stepRunDelegate = null;
            info.passthroughObjectParams = [];
        }
        RulesLog.Info($"StepController : Step {p_StepIndex} Removed\n");
    }

    /// <summary>For a step that ends only by <see cref="Skip"/>.</summary>
    public static void DummyStep(StepInfo p_StepInfo) => RulesLog.Info($"StepController : Step {p_StepInfo.stepIndex} Holding... Waiting for Skip\n");

    public void StopAll()
    {
        _onPlayDone = null;
        _isPlaying = false;
        _stepInfo_List.Clear();
        _currentStepIndex = 0;
    }

    private void Start_Step(int p_StepIndex)
    {
        RulesLog.Info($"StepController : Step {p_StepIndex} Play!\n");
        // The local reference outlives a StopAll called by an action: that clears only the outer
        // list, so the remaining actions of this step still run.
        List<StepInfo> step = _stepInfo_List[p_StepIndex] ?? [];
        for (int i = 0; i < step.Count; i++) step[i].stepRunDelegate?.Invoke(step[i]); // one may add another
    }

    private bool IsInRange(int p_StepIndex)
    {
        if (p_StepIndex < _stepInfo_List.Count) return true;
        RulesLog.Error("스텝의 범위를 벗어났습니다.");
        return false;
    }

    /// <summary>
    /// One action with its arguments and its mark. The action receives this object and must call
    /// Complete on it, at once or in a later frame; until then the controller waits, unless Skip or
    /// Remove sets the mark.
    /// </summary>
    public sealed class StepInfo(int p_StepIndex)
    {
        public readonly int stepIndex = p_StepIndex;
        public bool isCompeleted;
        public Action<StepInfo>? stepRunDelegate;
        public object[] passthroughObjectParams = [];

        public void Complete()
        {
            // This also catches an action that completes after its step was skipped. The mark
            // simply stays set.
            if (isCompeleted) RulesLog.Error("Complete이 또 호출되었습니다!");
            isCompeleted = true;
        }
    }
}
