namespace ROzuredura.Engine;

/// <summary>Takes what the window or a test pushes and lets it happen frame by frame.</summary>
public sealed class StageInput
{
    private readonly Queue<InputRecord> _waiting = new();

    internal StageInput(Stage stage)
    {
        Events = new EventSystem(stage, this);
        stage.App.Hidden += OnHidden;
    }

    public Pointer Pointer { get; } = new();
    public Keyboard Keys { get; } = new();
    public EventSystem Events { get; }

    /// <summary>Somebody touched, turned or typed something in this frame. A mouse that only moves touches nothing.</summary>
    public bool HasAny { get; private set; }

    public void Push(in InputRecord record) => _waiting.Enqueue(record);

    internal void Step()
    {
        Pointer.BeginFrame();
        Keys.BeginFrame();
        HasAny = false;
        while (_waiting.TryPeek(out InputRecord record) && !MustWait(record))
        {
            _waiting.Dequeue();
            HasAny |= record.Kind != InputKind.Moved;
            Apply(record);
        }
        Events.Refresh();
    }

    /// <summary>A minimised window never hears that the button was let go.</summary>
    private void OnHidden(bool hidden)
    {
        if (!hidden) return;
        Events.ForgetClick();
        Push(InputRecord.Released(Pointer.Position));
    }

    /// <summary>A press and its release never fall into one frame, however slow the frame was: who only looks once a frame sees both.</summary>
    private bool MustWait(in InputRecord record) => record.Kind switch
    {
        InputKind.Pressed or InputKind.Released => Pointer.WasPressed || Pointer.WasReleased,
        InputKind.KeyDown => !Keys.IsDown(record.Key) && Keys.HasChanged(record.Key),
        InputKind.KeyUp => Keys.IsDown(record.Key) && Keys.HasChanged(record.Key),
        _ => false,
    };

    private void Apply(in InputRecord record)
    {
        switch (record.Kind)
        {
            case InputKind.Moved:
                Pointer.Position = record.Point;
                Events.Move();
                break;
            case InputKind.Pressed when !Pointer.IsDown:
                Pointer.Position = record.Point;
                Pointer.IsDown = Pointer.WasPressed = true;
                Events.Press();
                break;
            case InputKind.Released when Pointer.IsDown:
                Pointer.Position = record.Point;
                Pointer.IsDown = false;
                Pointer.WasReleased = true;
                Events.Release();
                break;
            case InputKind.Wheel:
                Pointer.Position = record.Point;
                Pointer.Wheel += record.Amount;
                Events.Scroll(record.Amount);
                break;
            case InputKind.KeyDown:
                Keys.Set(record.Key, true);
                Events.KeyDown(record.Key, record.IsRepeat);
                break;
            case InputKind.KeyUp:
                Keys.Set(record.Key, false);
                break;
            case InputKind.Typed:
                Events.Type(record.Text);
                break;
            case InputKind.Composing:
                Events.Compose(record.Text);
                break;
        }
    }
}
