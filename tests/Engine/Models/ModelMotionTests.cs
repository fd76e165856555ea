using System.Numerics;
using ROzuredura.Engine;
using ROzuredura.Engine.Models;

namespace ROzuredura.Tests.Engine.Models;

public sealed class ModelMotionTests
{
    /// <summary>Whoever leaves the game running for weeks comes back to dragons that breathe as on the first day.</summary>
    [Fact]
    public void A_figure_keeps_its_pace_for_weeks()
    {
        var motion = new ModelMotion(0);
        for (int hour = 0; hour < 24 * 21; hour++) motion.Advance(3600, new DragonLook(), "", 0, 0);
        float before = Circling();
        for (int i = 0; i < 60; i++) motion.Advance(1 / 60f, new DragonLook(), "", 0, 0);
        Assert.Equal(0.5f, (Circling() - before + MathF.Tau) % MathF.Tau, 0.01f);

        float Circling()
        {
            FigureInstance instance = default;
            motion.Describe(ref instance, Matrix4x4.Identity);
            return instance.Accent.W;
        }
    }
}
