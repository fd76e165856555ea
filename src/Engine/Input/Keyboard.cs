namespace ROzuredura.Engine;

public sealed class Keyboard
{
    private readonly bool[] _isDown = new bool[Enum.GetValues<Key>().Length];
    private readonly List<Key> _pressed = [], _released = [];

    /// <summary>The back key is Escape and acts when it is let go. One that ended typing does not count.</summary>
    public bool WasBackReleased => WasReleased(Key.Escape) && !IsBackSpent;

    public bool IsDown(Key key) => _isDown[(int)key];

    public bool WasPressed(Key key) => _pressed.Contains(key);

    public bool WasReleased(Key key) => _released.Contains(key);

    internal bool IsBackSpent { get; set; }

    internal void BeginFrame()
    {
        if (WasReleased(Key.Escape)) IsBackSpent = false;
        _pressed.Clear();
        _released.Clear();
    }

    internal bool HasChanged(Key key) => WasPressed(key) || WasReleased(key);

    internal void Set(Key key, bool isDown)
    {
        if (_isDown[(int)key] == isDown) return;
        _isDown[(int)key] = isDown;
        (isDown ? _pressed : _released).Add(key);
    }
}
