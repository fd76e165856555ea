using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>A component that takes the keyboard while it has the focus.</summary>
public interface ITyping
{
    /// <summary>Where the system's input method may open its window.</summary>
    Vector2 CaretOnScreen { get; }

    /// <summary>Escape ends something here first, and goes back only when it is pressed again.</summary>
    bool NeedsEscape { get; }

    void OnFocus(bool isFocused);
    void OnKey(Key key, Keyboard keys);
    void OnTyped(string text);

    /// <summary>Letters that the input method still works on: shown, but not yet part of the text.</summary>
    void OnComposing(string text);
}
