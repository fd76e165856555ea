/*
 * Drives an iterator of waits over many frames, with nested iterators kept on a stack.
 * SequenceRunner calls Begin once and then Step; when the current wait is over, Advance runs the
 * innermost iterator to its next yield, and BeginWait records what it waits for. Advance goes on
 * within the same call as long as the new wait is already over. Completion, Stop and exceptions
 * all lead to Close, which unlinks the sequence from its node and disposes what is left on the
 * stack.
 */
using ROzuredura.Engine.Sequences;

namespace ROzuredura.Engine;

/// <summary>
/// Steps spread over frames. Stopping closes them from the inside out, so
/// that everything held by `using` or `finally` is released.
/// </summary>
public sealed class Sequence
{
    /// <summary>
    /// The top is the innermost iterator; those below resume only when it has ended.
    /// </summary>
    private readonly Stack<IEnumerator<Wait>> _steps = new(2);
    private readonly Stage _stage;
    private Wait _wait;
    private double _until;
    /// <summary>
    /// The frame in which the wait began, which cannot also end it; -1 matches no frame and so
    /// lifts that bar.
    /// </summary>
    private int _frame;
    private bool _isStepping, _isStopped;

    internal Sequence(Stage stage, Component owner, IEnumerator<Wait> steps)
    {
        _stage = stage;
        Owner = owner;
        _steps.Push(steps);
    }

    public bool IsDone { get; private set; }

    internal Component Owner { get; }
    internal Sequence? NextOfNode { get; set; }
    internal bool WaitsForEndOfFrame => _wait.Kind == WaitKind.EndOfFrame;

    /// <summary>From inside its own step the sequence first finishes that step.</summary>
    public void Stop()
    {
        _isStopped = true;
        // An iterator cannot be disposed while it runs, so during a step only the flag is set and
        // Advance closes afterwards.
        if (!_isStepping) Close();
    }

    internal void Begin() => Advance();

    internal void Step()
    {
        if (!IsDone && !_isStepping && IsWaitOver()) Advance();
    }

    private void Advance()
    {
        _isStepping = true;
        do
        {
            IEnumerator<Wait> steps = _steps.Peek();
            try
            {
                if (steps.MoveNext())
                {
                    BeginWait(steps.Current);
                    // In a do-while loop this jumps to the condition below, so a test that is
                    // already true or a finished sequence costs no frame.
                    continue;
                }
            }
            catch (Exception exception)
            {
                _stage.Log.Exception($"A sequence of {Owner.GetType().Name} of {Owner.Node}", exception);
                // The iterators further out are not resumed after a failure, only disposed.
                _isStopped = true;
                break;
            }
            _steps.Pop().Dispose();
            _wait = default;
            // A default wait with frame -1 counts as over, so the outer iterator goes on in the
            // same frame in which the inner one ended.
            _frame = -1;
        }
        while (!_isStopped && _steps.Count > 0 && IsWaitOver());
        _isStepping = false;
        if (_isStopped || _steps.Count == 0) Close();
    }

    private void BeginWait(Wait wait)
    {
        _wait = wait;
        // Asked for during the frame, the wait may end at this frame's end; asked for at the end
        // of a frame, it lasts until the end of a later one.
        _frame = wait.Kind == WaitKind.EndOfFrame && !_stage.Sequences.IsEndOfFrame ? -1 : _stage.Time.Frame;
        if (wait.Kind == WaitKind.GameTime) _until = _stage.Time.Game + wait.Seconds;
        else if (wait.Kind == WaitKind.RealTime) _until = _stage.Time.Real + wait.Seconds;
        if (wait.Kind != WaitKind.Steps) return;
        // The nested iterator becomes the top and takes its first step in the same call of
        // Advance.
        _steps.Push((IEnumerator<Wait>)wait.What!);
        _wait = default;
        _frame = -1;
    }

    private bool IsWaitOver() => _wait.Kind switch
    {
        WaitKind.Frame => _frame != _stage.Time.Frame,
        WaitKind.EndOfFrame => _frame != _stage.Time.Frame && _stage.Sequences.IsEndOfFrame,
        WaitKind.GameTime => _frame != _stage.Time.Frame && _stage.Time.Game >= _until,
        WaitKind.RealTime => _frame != _stage.Time.Frame && _stage.Time.Real >= _until,
        WaitKind.Sequence => ((Sequence)_wait.What!).IsDone,
        _ => Test((Func<bool>)_wait.What!),
    };

    private bool Test(Func<bool> test)
    {
        try
        {
            return test();
        }
        catch (Exception exception)
        {
            _stage.Log.Exception($"A condition of {Owner.GetType().Name} of {Owner.Node}", exception);
            // Called from Advance this only sets the flag, and the loop ends there; called from
            // Step it closes at once.
            Stop();
            return false;
        }
    }

    private void Close()
    {
        if (IsDone) return;
        // Set before anything is disposed, so that a `finally` block that calls Stop again returns
        // early.
        IsDone = true;
        _stage.Sequences.Forget(this);
        while (_steps.TryPop(out IEnumerator<Wait>? steps))
        {
            // Each iterator has its own try, so one that fails to dispose does not keep the outer
            // ones from being released.
            try
            {
                steps.Dispose();
            }
            catch (Exception exception)
            {
                _stage.Log.Exception($"The end of a sequence of {Owner.GetType().Name} of {Owner.Node}", exception);
            }
        }
    }
}
