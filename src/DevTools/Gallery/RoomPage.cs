/*
 * Draws the named pictures side by side, four to a row, over a plain backdrop.
 */
using ROzuredura.Engine;

namespace ROzuredura;

/// <summary>The places behind the screens, side by side.</summary>
internal sealed class RoomPage(params string[] names) : GalleryPage
{
    private const int Columns = 4;

    protected override void Fill(Painter p_Painter)
    {
        p_Painter.DrawBox(default, new(Width, Height), Color.Of(0x2B2052), Color.Of(0x2B2052));
        // Cells keep the proportion 1080 to 1280: a cell 270 wide is 320 high. Columns leave 6
        // between pictures by narrowing them, rows by adding 6 to the step.
        float width = Width / Columns, height = width * 1280 / 1080;
        for (int i = 0; i < names.Length; i++)
            Draw(p_Painter, names[i], i % Columns * width + 3, 6 + i / Columns * (height + 6), width - 6, height);
    }
}
