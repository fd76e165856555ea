/*
 * Paints a fixed sheet of panels, rich text, buttons and icons, all in Fill. Later drawings cover
 * earlier ones, so the backdrop comes first and the text follows the navy panel it lies on.
 */
using ROzuredura.Engine;

namespace ROzuredura;

internal sealed class PanelPage : GalleryPage
{
    /// <summary>
    /// Laid out once and kept, so Fill only has to draw it. The width of 560 leaves 22 free on
    /// either side of the navy panel's 604.
    /// </summary>
    private readonly RichTextLayout _sample = new(
        "The wardens of the high isles call every rider. Bring <color=#FFD75E>five dragons</color> of <color=#A8F47A>different nests</color>; <size=33><color=#8CF0FF>twelve beacons</color></size> open the storm gate.\n높은 섬의 수호자들이 모든 기수를 부릅니다. <color=#A8F47A>서로 다른 둥지</color>의 <b>용 다섯 마리</b>를 <i>데려오세요</i>.",
        new TextStyle { Size = 26, Outline = 2.5f }, new(560, 300));

    protected override void Fill(Painter p_Painter)
    {
        p_Painter.DrawBox(default, new(Width, Height), Color.Of(0x4C3F86), Color.Of(0x2B2052));
        Draw(p_Painter, "Panel_Cream", 30, 60, 660, 500);
        Draw(p_Painter, "Panel_Header", 130, 30, 460, 84);
        Draw(p_Painter, "Panel_Navy", 58, 130, 604, 322);
        p_Painter.Draw(_sample, new(80, Height - 445), Color.White);
        string[] buttons = ["Green", "Blue", "Gold", "Red", "Violet", "Grey"];
        // Three to a row: button 4, Violet, lands at 260, 700. The icons below follow the same
        // scheme with five to a row.
        for (int i = 0; i < buttons.Length; i++) Draw(p_Painter, $"Button_{buttons[i]}", 40 + i % 3 * 220, 600 + i / 3 * 100, 200, 84);
        string[] icons = ["Asset_Gold", "Asset_Gem", "Asset_Egg", "Shop", "Inbox", "Star", "Boss", "Fire", "Zeppelin", "Quark"];
        for (int i = 0; i < icons.Length; i++) Draw(p_Painter, icons[i], 40 + i % 5 * 130, 830 + i / 5 * 130, 100, 100);
    }
}
