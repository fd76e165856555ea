/*
 * Turns drags and the wheel into slider values, so the sliders' own handlers change the layer and
 * its preview. Both do nothing while the layer is not movable.
 */
namespace ROzuredura;

/// <summary>The layer on the bench can be pushed about on the cloth, and grows and shrinks under the wheel.</summary>
internal sealed class EmblemHand(Node p_Work, IReadOnlyDictionary<GuildSymbolValueType, Slider> p_Sliders, Func<bool> p_IsMovable) : Component, IBeginDrag, IDrag, IScroll
{
    private const float Notch = 5;

    private Vector2 _grip;

    /// <summary>
    /// Keeps the gap between layer and pointer, so the layer does not jump. Place 10 pressed at 30
    /// gives -20; at 50 the layer stands at 30.
    /// </summary>
    public void OnBeginDrag(PointerEvent e) => _grip = Get_Place() - p_Work.FromScreen(e.PressPosition);

    public void OnDrag(PointerEvent e)
    {
        if (!p_IsMovable()) return;
        Vector2 place = _grip + p_Work.FromScreen(e.Position);
        (p_Sliders[GuildSymbolValueType.positionX].value, p_Sliders[GuildSymbolValueType.positionY].value) = (place.X, place.Y);
    }

    public void OnScroll(PointerEvent e)
    {
        if (!p_IsMovable()) return;
        foreach (GuildSymbolValueType side in new[] { GuildSymbolValueType.scaleX, GuildSymbolValueType.scaleY }) p_Sliders[side].value += e.Scroll.Y * Notch;
    }

    private Vector2 Get_Place() => new(p_Sliders[GuildSymbolValueType.positionX].value, p_Sliders[GuildSymbolValueType.positionY].value);
}
