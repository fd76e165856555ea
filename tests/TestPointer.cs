using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests;

/// <summary>Plays the player's hand: it points at what an object shows, and the stage's own hit test decides who is meant.</summary>
public sealed class TestPointer(Stage stage, double frame = 1 / 60.0)
{
    public void Click(string name) => Click(Find(name));

    public void Click(Node node) => Click(node.CenterOnScreen());

    public void Click(Vector2 pixels)
    {
        Press(pixels);
        Release(pixels);
    }

    public void Press(Vector2 pixels) => Push(InputRecord.Moved(pixels), InputRecord.Pressed(pixels));

    public void Move(Vector2 pixels) => Push(InputRecord.Moved(pixels));

    public void Release(Vector2 pixels) => Push(InputRecord.Moved(pixels), InputRecord.Released(pixels));

    /// <summary>Drags from the middle of an object by so many canvas units, in a few frames.</summary>
    public void Drag(string name, Vector2 units, int frames = 6)
    {
        Vector2 from = Find(name).CenterOnScreen(), way = units * stage.Canvases.PixelsPerUnit;
        Press(from);
        for (int i = 1; i <= frames; i++) Move(from + way * i / frames);
        Release(from + way);
    }

    public void Wheel(string name, float notches) => Push(InputRecord.Wheel(Find(name).CenterOnScreen(), new(0, notches)));

    public void Type(string text) => Push(InputRecord.Typed(text));

    public void Tap(params ReadOnlySpan<Key> keys)
    {
        foreach (Key key in keys) stage.Input.Push(InputRecord.KeyDown(key));
        stage.Frame(frame);
        foreach (Key key in keys) stage.Input.Push(InputRecord.KeyUp(key));
        stage.Frame(frame);
    }

    public Node Find(string name) => stage.FindActive(name) ?? throw new InvalidOperationException($"Nothing active is called {name}.");

    private void Push(params ReadOnlySpan<InputRecord> records)
    {
        foreach (InputRecord record in records) stage.Input.Push(record);
        stage.Frame(frame);
    }
}
