/*
 * Plays a list of entries in turn, each switching a node after its delay and again after its
 * duration. Play picks the entries marked useThis, triggers those at the front that have no delay,
 * and leaves the rest to EachFrame, which moves on by at most one entry a frame. _currentIndex
 * names the entry at work, _currentIndexStartTime is when its delay began and _lastTriggerTime
 * when its duration did. ignoreTimeScale must keep its value while playing, or these times would
 * be compared with another clock.
 */
namespace ROzuredura;

/// <summary>Switches objects one after another: each waits for the one before it.</summary>
public sealed class SetActiveGameObject : Component
{
    public List<SetActiveGameObjectInfo> i_SetActiveObjectInfo_List = [];
    public bool deactiveAll_OnPlay = true, deactiveAll_OnFinish;
    public bool isAutoPlay = true;
    public bool ignoreTimeScale;

    private List<SetActiveGameObjectInfo> _setActiveObjectInfo_List = [];
    private double _currentIndexStartTime, _lastTriggerTime;
    private int _currentIndex;

    public sealed class SetActiveGameObjectInfo
    {
        public bool useThis = true;
        public Node? go;
        public float delay;
        public bool setActiveTrueOrFalse = true;
        public bool isTriggered;
        public float duration;
        public bool setActiveTrueOrFalseOnDurationDone = true;
    }

    public bool isPlaying { get; private set; }

    public double CurrentTime => ignoreTimeScale ? Node.Stage.Time.Real : Node.Stage.Time.Game;

    protected override void WhenCreated()
    {
        // Only needed without auto play, since Play does the same when the list starts.
        if (!isAutoPlay && deactiveAll_OnPlay) SetActive_All(false);
    }

    protected override void WhenEnabled()
    {
        if (isAutoPlay) Play();
    }

    protected override void EachFrame()
    {
        if (!isPlaying) return;
        if (_currentIndex >= _setActiveObjectInfo_List.Count)
        {
            isPlaying = false;
            if (deactiveAll_OnFinish) SetActive_All(false);
            RulesLog.Info("SetActiveGameObject : Finished\n");
            return;
        }

        SetActiveGameObjectInfo current = _setActiveObjectInfo_List[_currentIndex];
        double now = CurrentTime;
        if (!current.isTriggered)
        {
            if (now < _currentIndexStartTime + current.delay) return;
            Trigger(current);
        }
        // With a delay of 1 and a duration of 2 the node is switched at 1 and again at 3; a next
        // entry with a delay of 0.5 follows at about 3.5.
        if (now < _lastTriggerTime + current.duration) return;
        current.go?.SetActive(current.setActiveTrueOrFalseOnDurationDone);
        _currentIndex++;
        _currentIndexStartTime = now;
    }

    /// <summary>Only with the entries of these indices.</summary>
    public void Play(int[] p_UseElements)
    {
        Set_UseElement(p_UseElements);
        Play();
    }

    public void Play()
    {
        RulesLog.Info("SetActiveGameObject: Started\n");
        if (deactiveAll_OnPlay) SetActive_All(false);
        // The choice is fixed here, so changing useThis has no effect until the next Play. The
        // entries themselves are shared, so a new delay still counts.
        _setActiveObjectInfo_List = i_SetActiveObjectInfo_List.FindAll(static info => info.useThis);
        foreach (SetActiveGameObjectInfo info in _setActiveObjectInfo_List) info.isTriggered = false;
        isPlaying = _setActiveObjectInfo_List.Count > 0;
        _currentIndex = 0;
        _currentIndexStartTime = _lastTriggerTime = CurrentTime;
        while (_currentIndex < _setActiveObjectInfo_List.Count && _setActiveObjectInfo_List[_currentIndex] is { delay: 0 } first)
        {
            Trigger(first);
            // Its duration still runs, and EachFrame takes over from here with isTriggered already
            // set.
            if (first.duration != 0) return;
            _currentIndex++;
        }
    }

    public void Stop() => isPlaying = false;

    public void Set_UseElement(int[] p_UseElements)
    {
        for (int i = 0; i < i_SetActiveObjectInfo_List.Count; i++) i_SetActiveObjectInfo_List[i].useThis = p_UseElements.Contains(i);
    }

    public void SetActive_All(bool p_Bool)
    {
        // Goes through the full list, so entries left out by useThis are switched too.
        foreach (SetActiveGameObjectInfo info in i_SetActiveObjectInfo_List) info.go?.SetActive(p_Bool);
    }

    private void Trigger(SetActiveGameObjectInfo p_Info)
    {
        p_Info.go?.SetActive(p_Info.setActiveTrueOrFalse);
        p_Info.isTriggered = true;
        _lastTriggerTime = CurrentTime;
    }
}
