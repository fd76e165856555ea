namespace ROzuredura.Engine;

public sealed partial class Stage
{
    public StageInput Input { get; }
    public Pointer Pointer => Input.Pointer;
    public Keyboard Keys => Input.Keys;
    public CanvasList Canvases { get; }
    public App App { get; }
    public Sound Sound { get; }

    /// <summary>Settings and files of this installation. Without a folder of its own a stage keeps them in memory.</summary>
    public Store Store { get; init; } = new(new TextFolder());

    internal UiLayout Layout { get; }
}
