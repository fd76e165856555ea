/*
 * Builds the dragon's card with its icons, name, level, hit point bar and power. Texts and images
 * are made first, because the same objects go both into the component's fields and into the node
 * tree.
 */
namespace ROzuredura;

public sealed partial class CompInGameGUIDragonDetail
{
    private const float AboveDragon = 115;

    [Template("GUI/Prefab/GUIInGameDragonDetail_Prefab")]
    private static Node Template()
    {
        TextStyle left = Kit.LabelStyle with { AlignX = 0, Wraps = false, SmallestSize = 14 };
        // None of the card's images catches touches, so the card doesn't get in the way of the
        // finger that holds the dragon.
        Image attribute = new() { keepsShape = true, catchesTouches = false },
            star = new() { keepsShape = true, catchesTouches = false },
            hp = new() { spriteName = "Bar_Green", fillKind = FillKind.Horizontal, catchesTouches = false };
        Node name = Kit.Label("Name", RectShape.At(0, 1, 64, -14, 176, 30), out Text nameText, left),
            level = Kit.Label("Level", RectShape.At(0, 1, 64, -44, 84, 26), out Text levelText, left with { Size = 19, Color = Color.Of(0xFFE08A) });
        Node power = Kit.Label("Power", RectShape.At(0, 1, 48, -110, 190, 28), out Text powerText, left with { Size = 22 });
        RectShape place = RectShape.Of(256, 150);
        // The pivot is counted in heights of the card: -115 / 150 is about -0.77, which lies 115
        // below its lower edge. The card therefore floats that far above the point it follows. A
        // new height must be changed in both lines.
        place.Pivot = new(0.5f, -AboveDragon / 150);
        return new("GUIInGameDragonDetail_Prefab", place)
        {
            new JPoolObject { poolName = "GUIInGameDragonDetail_Prefab" }, new JUI_WorldToCanvasCoord(),
            new Image { spriteName = "Panel_Navy", catchesTouches = false },
            new CompInGameGUIDragonDetail
            {
                level_Text = levelText, name_Text = nameText, powerAmount_Text = powerText, attributeImage = attribute, starImage = star,
                _hp_Image = hp
            },
            new Node("Attribute", RectShape.At(0, 1, 16, -18, 42, 42)) { attribute }, new Node("Star", RectShape.At(1, 1, -16, -44, 86, 26)) { star },
            name, level,
            new Node("Hp", RectShape.At(0.5f, 1, 0, -82, 222, 18))
            {
                new Image { spriteName = "Bar_Back", catchesTouches = false }, new Node("Fill", RectShape.Fill(3)) { hp }
            },
            Kit.Icon("PowerIcon", RectShape.At(0, 1, 16, -110, 28, 28), "icon/crossed-swords/Amber"), power,
        };
    }
}
