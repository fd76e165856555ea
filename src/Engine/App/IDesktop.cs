namespace ROzuredura.Engine;

/// <summary>What only a real window can do.</summary>
public interface IDesktop
{
    string Clipboard { get; set; }

    void Open(Uri link);

    void Resize(int width, int height) { }

    void ShowError(string text) { }
}

internal sealed class NoDesktop : IDesktop
{
    public string Clipboard { get; set; } = "";

    public void Open(Uri link) { }
}
