/*
 * Turns the live particles into quads, through a Painter inside a canvas or through WorldQuads for
 * cameras. Both ways take size and colour from the share of life that has passed, and both stretch
 * particles along their velocity if the look asks for it. They only read the particles; Advance in
 * the other half of the class moves them.
 */
using System.Numerics;
using ROzuredura.Engine.Effects;

namespace ROzuredura.Engine;

public sealed partial class ParticleSystem
{
    /// <summary>
    /// Found at first use and kept until Look is set again, which clears it.
    /// </summary>
    private Sprite Sprite => _sprite ??= SpriteCatalog.Find(Look.Sprite);

    protected internal override void Draw(Painter painter, Vector2 min, Vector2 size, Color tint)
    {
        tint *= color;
        Vector2 origin = min + size / 2;
        foreach (ref readonly Particle particle in Particles)
        {
            float part = particle.Age / particle.Life, half = HalfSize(particle, part), length = half;
            float angle = particle.Turn * MathF.Tau;
            if (Look.Stretch > 0)
            {
                // The angle is 0 for flight along +Y; a velocity of (1, 0) gives minus a quarter
                // turn.
                angle = MathF.Atan2(-particle.Velocity.X, particle.Velocity.Y);
                length *= Look.Stretch * LengthScale;
            }
            painter.DrawTurned(
                Sprite, origin + particle.Position.AsVector2(), new(half, length), angle,
                ColorAt(part) * tint.WithAlpha(tint.A * particle.Alpha), Look.Glows);
        }
    }

    internal void DrawInWorld(WorldQuads quads)
    {
        float scale = Node.LossyScale.X;
        foreach (ref readonly Particle particle in Particles)
        {
            float part = particle.Age / particle.Life, half = HalfSize(particle, part) * scale;
            // Attached particles are stored relative to the node and are converted here; the
            // others already hold world positions.
            Vector3 place = Look.IsAttached ? Node.ToWorld(particle.Position) : particle.Position, right = quads.Right * half, up = quads.Up * half;
            if (Look.Stretch > 0)
            {
                Vector3 along = Look.IsAttached ? Vector3.Transform(particle.Velocity, Node.Rotation) : particle.Velocity;
                // A particle that hardly moves has no direction to normalize, so it keeps the
                // square that faces the camera.
                if (along.LengthSquared() > 1e-8f)
                {
                    up = Vector3.Normalize(along) * (half * Look.Stretch * LengthScale);
                    // Being perpendicular to both flight and line of sight, the width turns the
                    // long quad's face to the camera.
                    right = Vector3.Normalize(Vector3.Cross(along, place - quads.Eye)) * half;
                }
            }
            else if (particle.Turn != 0)
            {
                (float sin, float cos) = MathF.SinCos(particle.Turn * MathF.Tau);
                (right, up) = (right * cos + up * sin, up * cos - right * sin);
            }
            quads.Add(Sprite, place, right, up, ColorAt(part) * color.WithAlpha(color.A * particle.Alpha), Look.Glows);
        }
    }

    private float HalfSize(in Particle particle, float part) => particle.Size / 2 * float.Lerp(1, Look.EndSize, part);

    private Color ColorAt(float part)
    {
        Color[] colors = Look.Colors;
        // With three colours and part 0.75, at is 1.5, which gives the middle between the second
        // and the third. At part 1 both indices stop at the last colour.
        float at = part * (colors.Length - 1);
        int from = Math.Min((int)at, colors.Length - 1);
        return Color.Lerp(colors[from], colors[Math.Min(from + 1, colors.Length - 1)], at - from);
    }
}
