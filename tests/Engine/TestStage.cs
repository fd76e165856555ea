/*
 * Gives interface tests a running stage: it puts the given nodes under one canvas, adds a pointer
 * and runs a first frame, so that a test begins with everything laid out. Tests change something,
 * call Frame and look at the result.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Engine;

/// <summary>A stage with one canvas over the whole window. An unexpected error line fails the test.</summary>
internal sealed class TestStage : IDisposable
{
    private readonly List<string> _errors = [];

    public TestStage(params ReadOnlySpan<Node> content)
    {
        Stage = new Stage();
        // Listens before any content is added, so errors from the first hooks count too.
        Stage.Log.Written += (kind, text) =>
        {
            if (kind is LogKind.Error or LogKind.Exception or LogKind.Warning) _errors.Add(text);
        };
        Canvas = new Node("Canvas", RectShape.Fill()) { new Canvas() };
        foreach (Node node in content) Canvas.Add(node);
        Stage.Add(Canvas);
        Pointer = new TestPointer(Stage);
        Frame();
    }

    public Stage Stage { get; }
    public Node Canvas { get; }
    public TestPointer Pointer { get; }

    public void Frame(int count = 1)
    {
        for (int i = 0; i < count; i++) Stage.Frame(1 / 60.0);
    }

    public void Dispose()
    {
        // Disposed before the check, so that errors logged during the teardown are also seen.
        Stage.Dispose();
        Assert.Empty(_errors);
    }
}
