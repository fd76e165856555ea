/*
 * Checks the components that animate a value instead of a place: opacity, fill, colour, material
 * parameters and texture offset. Each test puts the animation on a node together with what it
 * changes, lets game time pass or jumps to a chosen time, and reads the changed object. The main
 * rules are what remains after a stop, and whether a curve may overshoot its end.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Motion;

public sealed class ValueTests : GameTest
{
    [Fact]
    public void Stopped_halfway_a_fade_shows_its_start_and_a_filling_stays()
    {
        var group = new UiGroup();
        var fade = new JUI_CanvasGroupAlphaAnimation { canvasGroup = group, duration = 1 };
        var image = new Image();
        var filling = new JUI_FillAmountAnimation { image = image, fillAmountCurve = Curve.Linear(), duration = 1 };
        Game.Stage.Add(new Node("Panel", RectShape.Of(10, 10)) { group, image, fade, filling });
        fade.Play();
        filling.Play();
        Game.Wait(0.5);
        // The tolerance leaves room for time that advances in whole frames.
        Assert.Equal(0.5f, group.alpha, 0.05f);
        // Stopping the same way has two outcomes: the fade goes back to its start of 0, the
        // filling keeps what it has reached.
        fade.Stop();
        filling.Stop();
        Assert.Equal(0, group.alpha);
        Assert.Equal(0.5f, image.fillAmount, 0.05f);
    }

    [Fact]
    public void Pictures_never_leave_the_colours_they_are_led_between()
    {
        var image = new Image();
        var colour = new JUI_ColorAnimation
        {
            graphic = image, start = Color.Black, end = new(0.5f, 0, 0),
            curve = new(new CurveKey(0, 0), new CurveKey(1, 1.5f)),
        };
        var alpha = new JGuiCurveAlpha { i_Graphic = new Image(), i_SpeedCurve = new(new CurveKey(0, 0), new CurveKey(2, 0.8f)) };
        // With a canvas renderer present the opacity goes there and the graphic's own colour keeps
        // its alpha of 1; without one it goes into the graphic's colour.
        var soft = new JGuiCurveAlpha { i_Graphic = new Image(), i_CanvasRenderer = new(), i_SpeedCurve = alpha.i_SpeedCurve };
        Game.Stage.Add(new Node("Panel", RectShape.Of(10, 10)) { image, alpha.i_Graphic, colour, alpha });
        Game.Stage.Add(new Node("Soft", RectShape.Of(10, 10)) { soft.i_Graphic, soft.i_CanvasRenderer, soft });
        colour.StopAt_NormalizedTime(0.999f);
        Assert.Equal(0.5f, image.color.R);
        alpha.Play();
        soft.Play();
        Game.Wait(1.1);
        Assert.Equal(0.8f, alpha.i_Graphic.color.A);
        Assert.Equal((0.8f, 1), (soft.i_CanvasRenderer.alpha, soft.i_Graphic.color.A));
    }

    [Fact]
    public void Materials_follow_one_curve_also_beyond_their_end_and_the_others_stay()
    {
        var model = new Model { Dissolve = 0.2f, Tint = Color.Black };
        var animation = new JMaterial_ColorAnimation
        {
            duration = 1, curve = new(new CurveKey(0, 0), new CurveKey(0.5f, 1.2f), new CurveKey(1, 1)),
            materialColorInfo_List = [new() { targetRenderer = model, materialIndex_List = [0, 2], parameterName = "_Color", end = new(0.5f, 0, 0) }],
            materialFloatInfo_List = [new() { targetRenderer = model, parameterName = "_Dissolve", useCurrentValueAsStartValue = true, end = 0.7f }],
        };
        Game.Stage.Add(new Node("Figure") { model, animation });
        // Adding the node alone must not touch the model; values change only after the animation
        // is started.
        Assert.Equal(0.2f, model.Dissolve);
        animation.PlayAt_NormalizedTime(0.5f);
        // Here overshoot is wanted: the curve is 1.2 at half time, so 0.2 + 1.2 * (0.7 - 0.2) =
        // 0.8, beyond the end of 0.7.
        Assert.Equal(0.8f, model.Dissolve, 0.01f);
        // Red is 1.2 * 0.5 = 0.6 on the listed materials 0 and 2; material 1 is not listed and
        // stays black.
        Assert.Equal([0.6f, 0, 0.6f], model.Materials.Select(static part => MathF.Round(part.Get<Color>("_Color").R, 2)));
    }

    [Fact]
    public void A_texture_runs_on_backwards_too()
    {
        var line = new LineRenderer();
        // No renderer is named, so the scroll must find the line on its own node, and playOnEnable
        // starts it without a call to Play.
        var scroll = new JMaterial_UVAnimation { scrollXSpeed = -0.3f, scrollYSpeed = 0.3f, playOnEnable = true };
        Game.Stage.Add(new Node("Line") { line, scroll });
        Game.Wait(4);
        // Four seconds give -1.2 and 1.2. Whole turns are dropped and the sign is kept, leaving
        // -0.2 and 0.2.
        Assert.Equal(-0.2f, line.TextureOffset.X, 0.02f);
        Assert.Equal(0.2f, line.TextureOffset.Y, 0.02f);
    }
}
