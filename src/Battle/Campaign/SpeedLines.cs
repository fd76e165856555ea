/*
 * Draws streaks of light that fly outward from a point above the middle of its area. Nothing is
 * stored between frames: each streak's angle, distance and brightness are worked out from its
 * index and the game time.
 */
namespace ROzuredura;

/// <summary>Light that rushes past from where the road ends. The middle, where the heroes run, stays clear.</summary>
public sealed class SpeedLines : Graphic
{
    private const int Count = 46;
    private const float HorizonHeight = 0.66f;

    private readonly Sprite _sprite = SpriteCatalog.Find("Glow");

    protected override void Draw(Painter painter, Vector2 min, Vector2 size, Color tint)
    {
        Vector2 middle = min + size * new Vector2(0.5f, HorizonHeight);
        float time = (float)Node.Stage.Time.Game, reach = size.Length() * 0.62f;
        for (int i = 0; i < Count; i++)
        {
            // own gives each streak its own speed and phase. The Floor term changes only when part
            // wraps to 0, so a streak keeps its angle during a flight and then turns by a tenth of
            // a circle.
            float own = Fraction(i * 0.618f), turn = Fraction(i * 0.377f + 0.1f * MathF.Floor(time * (1.1f + own) + own * 7)) * MathF.Tau;
            // Squaring part makes the streak speed up as it leaves. The distance runs from 0.3 to
            // 1.2 of reach, and the lower end keeps the middle clear.
            float part = Fraction(time * (1.1f + own) + own * 7), far = reach * (0.3f + 0.9f * part * part);
            var way = new Vector2(MathF.Cos(turn), MathF.Sin(turn));
            // The sine makes alpha 0 at both ends of a flight, which hides the jump to a new
            // angle.
            painter.DrawTurned(
                _sprite, middle + way * far, new Vector2(170 + 120 * own, 5 + 8 * part), turn,
                tint * Color.Of(i % 3 == 0 ? 0xFFE9A8u : 0xFFFFFFu, 0.75f * MathF.Sin(part * MathF.PI)), glow: true);
        }
    }

    private static float Fraction(float p_Value) => p_Value - MathF.Floor(p_Value);
}
