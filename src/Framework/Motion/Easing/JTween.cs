/*
 * Keeps a table of movements and steps each one every frame with the time of the stage. Move
 * registers a movement and hands back its JTweenInfo, through which the caller can watch the
 * status and take it out of the table again.
 */
namespace ROzuredura;

/// <summary>Moves an object between two local positions without a component of its own.</summary>
public sealed class JTween : JCoreSingleton<JTween>
{
    private readonly OrderedDictionary<long, JTweenInfo> _jTweenInfo_Dic = [];
    private long _createdCount;

    [Template("JTween_Prefab")]
    private static Node Template() => new("JTween") { new JTween() };

    protected override void OnCreated() { }

    protected override void EachFrame()
    {
        // Goes in order of creation, so while two movements of one node both run, the later one
        // has the last word.
        for (int i = 0; i < _jTweenInfo_Dic.Count; i++) _jTweenInfo_Dic.GetAt(i).Value.Step(Node.Stage.Time);
    }

    /// <summary>Stays registered after its end until it is removed.</summary>
    public static JTweenInfo Move(
        Node p_Transform, Vector3 p_StartPosition, Vector3 p_EndPosition, CurveType p_CurveType, float p_Duration,
        float p_Delay = 0, bool p_UnscaledTime = false)
    {
        StageTime time = Stage.Current.Time;
        // The delay is part of the start already, and both times belong to the clock chosen here.
        double start = (p_UnscaledTime ? time.Real : time.Game) + p_Delay;
        var info = new JTweenInfo
        {
            id = Instance._createdCount++,
            transform = p_Transform,
            delay = p_Delay,
            startTime = start,
            endTime = start + p_Duration,
            curveType = p_CurveType,
            isApplyPosition = true,
            startPostion = p_StartPosition,
            endPostion = p_EndPosition,
            unscaledTime = p_UnscaledTime,
        };
        Instance._jTweenInfo_Dic.Add(info.id, info);
        return info;
    }

    internal static void Remove(JTweenInfo p_Info) => Instance._jTweenInfo_Dic.Remove(p_Info.id);
}
