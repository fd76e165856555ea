namespace ROzuredura.Engine.Painting;

/// <summary>Paints what the player will see soon while he sees something else. One picture follows the other, so most processors stay free.</summary>
internal sealed class Forethought
{
    private readonly List<Sprite> _expected = [];
    private Task _painting = Task.CompletedTask;
    private float _density;
    private int _next;

    public bool IsDone => _next == _expected.Count && _painting.IsCompleted;

    /// <summary>Once a frame. A window of another size needs other pictures.</summary>
    public void Advance(List<Sprite> newcomers, float density)
    {
        _expected.AddRange(newcomers);
        newcomers.Clear();
        if (density != _density) (_density, _next) = (density, 0);
        if (!_painting.IsCompleted || _next == _expected.Count) return;
        Sprite sprite = _expected[_next++];
        (int width, int height) = Atlas.SizeFor(sprite.Size * density);
        _painting = sprite.Source?.Prepare(width, height) ?? Task.CompletedTask;
    }
}
