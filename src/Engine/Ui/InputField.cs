using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>A line or a few lines of text that the player types, seen through a text of its own.</summary>
public sealed class InputField : Control, ITyping, IBeginDrag, IDrag
{
    private readonly TextEditor _editor = new();
    private string _composing = "";
    private float _home;

    /// <summary>Shows what is typed.</summary>
    public required Text view { get; init; }

    /// <summary>Shown while there is nothing typed.</summary>
    public Text? hint { get; set; }

    /// <summary>The most letters it takes; 0 is no limit.</summary>
    public int characterLimit { get => _editor.Limit; set => _editor.Limit = value; }

    /// <summary>Return begins a new line and does not end typing.</summary>
    public bool isMultiline { get; set; }

    /// <summary>The field is all that its window is for, so Escape leaves both at once.</summary>
    public bool isWholeWindow { get; set; }

    public ConfiguredEvent<string> onValueChanged { get; } = new();

    /// <summary>Return was pressed, or the focus went elsewhere.</summary>
    public ConfiguredEvent<string> onEndEdit { get; } = new();

    /// <summary>Return was pressed: the player wants what he has typed to be used.</summary>
    public ConfiguredEvent<string> onSubmit { get; } = new();

    public string text
    {
        get => _editor.Text;
        set
        {
            value ??= "";
            if (value == _editor.Text) return;
            _editor.SetText(value);
            Show();
            onValueChanged.Invoke(_editor.Text);
        }
    }

    public bool NeedsEscape => !isWholeWindow || _composing.Length > 0;

    public bool IsFocused => Node.Stage.Input.Events.Focus == this;

    public Vector2 CaretOnScreen => view.Node.ToScreen(view.Node.Rect!.Min + Layout.CaretAt(Caret));

    internal RichTextLayout Layout => view.Layout;
    internal int Caret => _editor.Caret + _composing.Length;
    internal (int Start, int End) Selection => (_editor.SelectionStart, _editor.SelectionEnd);

    public void Focus()
    {
        if (interactable && IsRunning) Node.Stage.Input.Events.Focus = this;
    }

    public override void OnPointerDown(PointerEvent e)
    {
        Focus();
        MoveCaret(e, selects: false);
    }

    public void OnBeginDrag(PointerEvent e) { }

    public void OnDrag(PointerEvent e) => MoveCaret(e, selects: true);

    /// <summary>Korean input methods keep the last syllable open. Whoever then clicks "OK" means what he sees.</summary>
    public void OnFocus(bool isFocused)
    {
        if (!isFocused && _composing.Length > 0) OnTyped(_composing);
        _composing = "";
        Show();
        if (!isFocused) onEndEdit.Invoke(text);
    }

    public void OnTyped(string text) => Edit(() => _editor.Insert(Clean(text)));

    public void OnComposing(string text)
    {
        _composing = text;
        Show();
    }

    public void OnKey(Key key, Keyboard keys)
    {
        if (_composing.Length > 0) return;
        bool selects = keys.IsDown(Key.Shift);
        if (keys.IsDown(Key.Control))
        {
            OnCommand(key);
            return;
        }
        switch (key)
        {
            case Key.Return or Key.KeypadEnter when isMultiline: OnTyped("\n"); break;
            case Key.Return or Key.KeypadEnter or Key.Escape:
                Node.Stage.Input.Events.Focus = null;
                if (key != Key.Escape) onSubmit.Invoke(text);
                break;
            case Key.Backspace or Key.Delete: Edit(() => _editor.Erase(forward: key == Key.Delete)); break;
            case Key.Left or Key.Right: _editor.Step(forward: key == Key.Right, selects); break;
            case Key.Up or Key.Down: StepLine(key == Key.Up ? 1 : -1, selects); break;
            case Key.Home: _editor.MoveTo(0, selects); break;
            case Key.End: _editor.MoveTo(text.Length, selects); break;
        }
        Show();
    }

    protected internal override void WhenCreated()
    {
        view.style = view.style with { HasTags = false, Wraps = isMultiline };
        _home = view.Node.Rect!.Position.X;
        view.Node.Add(new Caret(this));
        Show();
    }

    protected internal override void WhenDisabled()
    {
        if (IsFocused) Node.Stage.Input.Events.Focus = null;
    }

    private void OnCommand(Key key)
    {
        App app = Node.Stage.App;
        if (key is Key.C or Key.X && _editor.Selection.Length > 0) app.Clipboard = _editor.Selection;
        if (key == Key.X) Edit(() => _editor.Insert(""));
        if (key == Key.V) OnTyped(app.Clipboard);
        if (key == Key.A) _editor.SelectAll();
    }

    /// <summary>What comes from other programs may hold signs that are no letters. Such a text could be neither stored nor sent.</summary>
    private string Clean(string text) => string.Concat(
        text.ReplaceLineEndings(isMultiline ? "\n" : " ").EnumerateRunes()
            .Select(static rune => rune.Value is not '\n' and (< ' ' or 0x7F or 0xFFFE or 0xFFFF) ? " " : rune.ToString()));

    private void Edit(Action change)
    {
        string former = text;
        change();
        _composing = "";
        Show();
        if (text != former) onValueChanged.Invoke(text);
    }

    private void StepLine(int lines, bool selects)
    {
        Vector2 place = Layout.CaretAt(_editor.Caret);
        _editor.MoveTo(Layout.IndexAt(place + new Vector2(0, (lines + 0.5f) * view.fontSize * view.style.LineHeight)), selects);
    }

    private void MoveCaret(PointerEvent e, bool selects) =>
        _editor.MoveTo(Layout.IndexAt(view.Node.FromScreen(e.Position) - view.Node.Rect!.Min), selects);

    /// <summary>A text that is longer than its window moves so that the caret stays in sight.</summary>
    private void Show()
    {
        view.text = text.Insert(_editor.Caret, _composing);
        hint?.Enabled = view.text.Length == 0;
        if (isMultiline || view.Node.Rect is not { } rect) return;
        float caret = Layout.CaretAt(Caret).X, inside = IsFocused ? Math.Clamp(caret, 0, rect.Size.X) : caret;
        rect.Position = new(_home + inside - caret, rect.Position.Y);
    }
}
