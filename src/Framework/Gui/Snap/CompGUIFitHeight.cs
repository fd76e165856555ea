namespace ROzuredura;

/// <summary>Its parts have fixed places: a lower window shows all of them smaller, a higher one gives them more room.</summary>
public sealed class CompGUIFitHeight : Component
{
    public float leastHeight = 1280;

    private float _height;

    protected override void WhenEnabled() => Fit();

    protected override void EachLateFrame() => Fit();

    private void Fit()
    {
        float height = Node.Parent?.Rect?.Size.Y ?? 0;
        if (height <= 0 || height == _height) return;
        _height = height;
        RectShape rect = Node.Rect!;
        rect.SizeDelta = new(rect.SizeDelta.X, Math.Max(0, leastHeight - height));
        Node.LocalScale = new(Math.Min(1, height / leastHeight));
    }
}
