/*
 * Turns presses and drags into a number between two ends and mirrors it in a fill and a handle.
 * Pointer events go through Follow to normalizedValue and on to value, whose setter clamps,
 * redraws and then tells the listeners. A change of either end runs through that setter too.
 */
using System.Numerics;

namespace ROzuredura.Engine;

public sealed class Slider : Control, IBeginDrag, IDrag
{
    private float _min, _max = 1, _value;

    /// <summary>Shows the value by its fill amount.</summary>
    public Image? fill { get; set { field = value; Show(); } }

    /// <summary>Moves over the rectangle of its parent.</summary>
    public Node? handle { get; set { field = value; Show(); } }

    public bool isVertical { get; set; }
    public bool wholeNumbers { get; set; }
    public ConfiguredEvent<float> onValueChanged { get; } = new();

    /// <summary>
    /// Show runs even if the value stays, because its fraction moves: 5 stands at 0.5 between 0 and
    /// 10, but at 0.75 once this end is -10.
    /// </summary>
    public float minValue { get => _min; set { _min = value; this.value = _value; Show(); } }
    public float maxValue { get => _max; set { _max = value; this.value = _value; Show(); } }

    /// <summary>Kept between the two ends.</summary>
    public float value
    {
        get => _value;
        set
        {
            // Math.Clamp throws when its lower bound exceeds its upper one; with ends 5 and 1 the
            // raised bound makes the result 5.
            float kept = Math.Clamp(wholeNumbers ? MathF.Round(value) : value, _min, Math.Max(_min, _max));
            if (kept == _value) return;
            _value = kept;
            Show();
            onValueChanged.Invoke(kept);
        }
    }

    /// <summary>Where the value stands between the ends, from 0 to 1.</summary>
    public float normalizedValue
    {
        get => _max > _min ? (_value - _min) / (_max - _min) : 0;
        set => this.value = _min + (_max - _min) * value;
    }

    public override void OnPointerDown(PointerEvent e) => Follow(e);

    public void OnBeginDrag(PointerEvent e) => Follow(e);

    public void OnDrag(PointerEvent e) => Follow(e);

    private void Follow(PointerEvent e)
    {
        if (!interactable || (handle?.Parent ?? Node) is not { Rect: { } track } area) return;
        // The track counts as at least one unit long, so an empty one does not divide by zero.
        Vector2 at = (area.FromScreen(e.Position) - track.Min) / Vector2.Max(track.Size, Vector2.One);
        normalizedValue = Math.Clamp(isVertical ? at.Y : at.X, 0, 1);
    }

    private void Show()
    {
        fill?.fillAmount = normalizedValue;
        if (handle?.Rect is not { } rect) return;
        rect.AnchorMin = isVertical ? new(rect.AnchorMin.X, normalizedValue) : new(normalizedValue, rect.AnchorMin.Y);
        rect.AnchorMax = isVertical ? new(rect.AnchorMax.X, normalizedValue) : new(normalizedValue, rect.AnchorMax.Y);
    }
}
