namespace ROzuredura;

/// <summary>For developers: lets a wave that stands aside slide into the middle, once everybody has come.</summary>
public sealed class CompPartySpawnerPositionTuner : Component
{
    /// <summary>Units and seconds. The wait begins after the way in.</summary>
    public float speed = 1, delay = 3, pathDuration;

    public required JFormation jFormation;

    public void Init()
    {
        StopSequences();
        StartSequence(CR_Slide(Node.Position, jFormation.Node.Position.X));
    }

    private IEnumerator<Wait> CR_Slide(Vector3 p_From, float p_XOffset)
    {
        yield return Wait.GameSeconds(pathDuration + delay);
        float duration = MathF.Abs(p_XOffset / speed);
        RulesLog.Info($"Start! {duration}");
        StageTime time = Node.Stage.Time;
        for (double started = time.Game; time.Game < started + duration;)
        {
            Node.Position = p_From - Vector3.UnitX * p_XOffset * (float)((time.Game - started) / duration);
            yield return Wait.NextFrame;
        }
        Node.Position = p_From - Vector3.UnitX * p_XOffset;
        RulesLog.Info("Finish!");
    }
}
