/*
 * Runs a list of timed on and off switches for each of several nodes, all measured from one call
 * of Play. Play puts the nodes in their initial state and clears the done marks; after that
 * EachFrame carries out whatever has fallen due, until every node's timetable is done.
 */
namespace ROzuredura;

/// <summary>Switches objects on and off, each by its own timetable.</summary>
public sealed class JGameObject_SetActive : JPlayableMono
{
    public List<GameObjectInfo> gameObjectInfo_List = [];

    private double _startedTime;

    public sealed class GameObjectInfo
    {
        public required Node gameObject;
        public bool initialActive;

        /// <summary>The one listed last ends the timetable, also if others are still due.</summary>
        public List<ActionInfo> actionInfo_List = [];
        public bool done;
    }

    public sealed class ActionInfo
    {
        public float delay;
        public bool on, done;
    }

    public bool IsAllDone { get; private set; }

    public override void Play()
    {
        base.Play();
        IsAllDone = false;
        foreach (GameObjectInfo info in gameObjectInfo_List)
        {
            info.gameObject.SetActive(info.initialActive);
            info.done = false;
            foreach (ActionInfo action in info.actionInfo_List) action.done = false;
        }
        _startedTime = CurrentTime;
    }

    protected override void EachFrame()
    {
        if (!IsPlaying || IsAllDone) return;
        double elapsed = CurrentTime - _startedTime;
        // Checked before the run, so IsAllDone turns true a frame after the last timetable ended.
        IsAllDone = gameObjectInfo_List.TrueForAll(static info => info.done);
        foreach (GameObjectInfo info in gameObjectInfo_List)
            if (!info.done) Run(info, elapsed);
    }

    private static void Run(GameObjectInfo p_Info, double p_Elapsed)
    {
        foreach (ActionInfo action in p_Info.actionInfo_List)
        {
            // Actions due in the same frame run in list order, so the one listed later decides the
            // state. A delay of 0 waits until some time has passed.
            if (action.done || action.delay >= p_Elapsed) continue;
            p_Info.gameObject.SetActive(action.on);
            action.done = true;
            p_Info.done |= action == p_Info.actionInfo_List[^1];
        }
    }
}
