/*
 * Starts sequences and steps them twice a frame: Step serves the ordinary waits, StepAtEndOfFrame
 * those that wait for the end of the frame. Each sequence is held in the running list and in a
 * chain that begins at its owner's node; Forget takes it out of the chain at once, while the list
 * is cleared of finished ones only in Step.
 */
namespace ROzuredura.Engine.Sequences;

internal sealed class SequenceRunner(Stage stage)
{
    private readonly List<Sequence> _running = [];

    public bool IsEndOfFrame { get; private set; }

    public Sequence Start(Component owner, IEnumerator<Wait> steps)
    {
        var sequence = new Sequence(stage, owner, steps);
        if (!owner.Node.IsActive || owner.IsDestroyed)
        {
            stage.Log.Error($"{owner.GetType().Name} of {owner.Node} is not active and can start no sequence.");
            // Stopped before Begin, the steps never run; the caller gets a sequence that is
            // already done.
            sequence.Stop();
            return sequence;
        }
        // Linked before Begin, because the first step may already finish the sequence and call
        // Forget.
        sequence.NextOfNode = owner.Node.FirstSequence;
        owner.Node.FirstSequence = sequence;
        _running.Add(sequence);
        sequence.Begin();
        return sequence;
    }

    public void Step()
    {
        // The count is taken beforehand, so sequences started during the loop, which Begin has
        // already advanced, wait for the next pass. Removal comes after the loop to keep the
        // indexes valid.
        for (int i = 0, count = _running.Count; i < count; i++)
            if (!_running[i].WaitsForEndOfFrame) _running[i].Step();
        _running.RemoveAll(static sequence => sequence.IsDone);
    }

    public void StepAtEndOfFrame()
    {
        IsEndOfFrame = true;
        for (int i = 0, count = _running.Count; i < count; i++)
            if (_running[i].WaitsForEndOfFrame) _running[i].Step();
        IsEndOfFrame = false;
    }

    public void Forget(Sequence sequence)
    {
        Node node = sequence.Owner.Node;
        if (node.FirstSequence == sequence)
        {
            node.FirstSequence = sequence.NextOfNode;
            return;
        }
        // A sequence that was never linked is not found, and the chain stays as it is.
        for (Sequence? before = node.FirstSequence; before != null; before = before.NextOfNode)
        {
            if (before.NextOfNode != sequence) continue;
            before.NextOfNode = sequence.NextOfNode;
            return;
        }
    }
}
