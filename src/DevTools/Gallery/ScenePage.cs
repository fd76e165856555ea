/*
 * Paints six scenes and, below them, sixteen pieces on one navy panel, which is drawn first
 * because it lies behind everything.
 */
namespace ROzuredura;

/// <summary>The painted places of screens, and the pieces that stand in them.</summary>
internal sealed class ScenePage : GalleryPage
{
    private static readonly string[] _scenes = ["Street", "Stadium", "Fireside", "Chapel", "Rift", "Map"];

    private static readonly string[] _pieces =
    [
        "Door_Neutral_Open", "Door_Fire_Open", "Door_Water_Shut", "Door_Tree_Shut", "Glass_Neutral_A", "Glass_Fire_B", "Glass_Water_C",
        "Glass_Gold_D",
        "Slab_Gold", "Slab_Done", "Slab_Dark", "Podium", "Pillar", "Pennant", "Rift_Hole", "Rift_Eye",
    ];

    protected override void Fill(Painter p_Painter)
    {
        Draw(p_Painter, "Panel_Navy", 0, 0, Width, Height);
        // Three to a row: scene 4, Rift, is at 244, 480. The second row ends at 948, just above
        // the pieces, which start at 960 and go eight to a row.
        for (int i = 0; i < _scenes.Length; i++) Draw(p_Painter, $"Scene_{_scenes[i]}", 6 + i % 3 * 238, 6 + i / 3 * 474, 234, 468);
        for (int i = 0; i < _pieces.Length; i++) Draw(p_Painter, _pieces[i], 4 + i % 8 * 89, 960 + i / 8 * 150, 86, 140);
    }
}
