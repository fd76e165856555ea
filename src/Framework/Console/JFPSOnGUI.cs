/*
 * Measures the frame rate from real frame times and shows it in a plate. EachFrame sums one rate
 * for each frame. Once i_Frequency seconds have passed since the last reading, Show writes the
 * mean and the counters start over.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>The frame rate, averaged over half a second, in a plate that can be dragged aside.</summary>
public sealed class JFPSOnGUI : Component, IDrag
{
    public float i_Frequency = 0.5f;
    public bool i_UpdateColor = true, i_AllowDrag = true;

    public required Text text;

    private double _accum, _readTime;
    private int _frames;

    public static Node Create(RectShape p_Rect)
    {
        Node words = Kit.Label("Text", RectShape.Fill(6), out Text text, Kit.LabelStyle with { Size = 21 });
        return new("FrameRate", p_Rect) { new Image { spriteName = "Pill" }, new JFPSOnGUI { text = text }, words };
    }

    protected override void EachFrame()
    {
        StageTime time = Node.Stage.Time;
        // A frame that took no real time would divide by zero, so it is not counted.
        if (time.RealDelta <= 0) return;
        // The result is a mean of rates: frames of 0.01 s and 0.04 s give (100 + 25) / 2 = 62.5.
        _accum += 1 / time.RealDelta;
        _frames++;
        if (time.Real < _readTime + i_Frequency) return;
        Show((float)(_accum / _frames));
        (_accum, _frames, _readTime) = (0, 0, time.Real);
    }

    public void OnDrag(PointerEvent e)
    {
        // The pointer moves in pixels and the plate in canvas units, so the division keeps them
        // together at any scale.
        if (i_AllowDrag) Node.Rect!.Position += e.Delta / Node.Stage.Canvases.PixelsPerUnit;
    }

    public static Color ColorOf(float p_Fps) => Color.Of(p_Fps >= 30 ? 0x00FF00u : p_Fps > 10 ? 0xFF0000u : 0xFFEB04u);

    private void Show(float p_Fps)
    {
        text.text = string.Create(CultureInfo.InvariantCulture, $"{p_Fps:f1} FPS");
        text.color = i_UpdateColor ? ColorOf(p_Fps) : Color.White;
    }
}
