/*
 * Builds the node tree of one pillar and hands its parts to the component that moves them. Figure,
 * crown, share and gauge hang on the pillar's upper edge and the icon on its lower one, so the
 * component need only change the pillar's height and the rest rides along.
 */
namespace ROzuredura;

public sealed partial class CompGUIDealRankItem
{
    /// <summary>
    /// Foot is the height of a pillar without any share, so that icon and gauge still fit. A height
    /// of 1 adds the whole Room: 150 + 180 = 330 at breadth 1, and 150 + 154 = 304 at breadth 1.1.
    /// </summary>
    private const float Foot = 150, MostRoom = 180, FigureSize = 190;

    /// <summary>A broad window is low, and the best one's crown would reach into the words above.</summary>
    private static float Room => MostRoom - 260 * (BattleField.Breadth - 1);

    internal static Node Template()
    {
        Node gauge = Kit.Gauge("Progress", RectShape.Band(1, -50, 14, 12), "Gold", out Image progress);
        var glory = new Node("Glory", RectShape.At(0.5f, 1, 0, FigureSize - 20, 10, 10))
        {
            Kit.Rays(RectShape.Of(430, 430)), Kit.Icon("Crown", RectShape.At(0.5f, 0.5f, 0, 36, 78, 60), "icon/crown/Gold").With(Kit.Bounce(new(0, 8))),
        };
        var pillar = new Node("Pillar", RectShape.At(0.5f, 0, 0, 0, 110, Foot))
        {
            new Image { spriteName = "Pillar", catchesTouches = false }, glory,
            Kit.Figure("Figure", RectShape.At(0.5f, 1, 0, FigureSize - 26, FigureSize, FigureSize), out ModelView figure, 0.6f, 0),
            Kit.Label("Ratio", RectShape.Band(1, -12, 36), out Text ratio, Kit.TitleStyle with { Size = 27, SmallestSize = 14 }), gauge,
            Kit.Picture("Icon", RectShape.At(0.5f, 0, 0, 14, 62, 62), out Image icon),
        };
        return new("Rank", RectShape.At(0.5f, 0, 0, 0, 110, 10))
        {
            new CompGUIDealRankItem
            {
                iconImage = icon, dealProgressImage = progress, dealRatioText = ratio, figure = figure, pillar = pillar, glory = glory
            },
            pillar,
        };
    }
}
