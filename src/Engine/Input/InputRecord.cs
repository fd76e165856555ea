using System.Numerics;

namespace ROzuredura.Engine;

public enum InputKind { Moved, Pressed, Released, Wheel, KeyDown, KeyUp, Typed, Composing }

/// <summary>One thing the player did. Points are in pixels from the window's lower left corner.</summary>
public readonly record struct InputRecord(
    InputKind Kind, Vector2 Point = default, Vector2 Amount = default, Key Key = Key.None, string Text = "", bool IsRepeat = false)
{
    public static InputRecord Moved(Vector2 point) => new(InputKind.Moved, point);

    public static InputRecord Pressed(Vector2 point) => new(InputKind.Pressed, point);

    public static InputRecord Released(Vector2 point) => new(InputKind.Released, point);

    /// <summary>Notches of the wheel: up and right are positive.</summary>
    public static InputRecord Wheel(Vector2 point, Vector2 notches) => new(InputKind.Wheel, point, notches);

    /// <param name="isRepeat">The key has been held for so long that it types again.</param>
    public static InputRecord KeyDown(Key key, bool isRepeat = false) => new(InputKind.KeyDown, Key: key, IsRepeat: isRepeat);

    public static InputRecord KeyUp(Key key) => new(InputKind.KeyUp, Key: key);

    public static InputRecord Typed(string text) => new(InputKind.Typed, Text: text);

    /// <summary>Letters that an input method still holds, such as a half-written syllable; an empty text ends them.</summary>
    public static InputRecord Composing(string text) => new(InputKind.Composing, Text: text);
}
