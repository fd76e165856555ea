namespace ROzuredura.Engine;

/// <summary>What only a real window can do.</summary>
public interface IDesktop
{
    string Clipboard { get; set; }

    void Open(Uri link);

    void Resize(int width, int height) { }

    void ShowError(string text) { }

    /// <summary>The window asks to be looked at, under a title that says why. An empty one takes that back.</summary>
    void CallBack(string title) { }
}

internal sealed class NoDesktop : IDesktop
{
    public string Clipboard { get; set; } = "";

    public void Open(Uri link) { }
}
