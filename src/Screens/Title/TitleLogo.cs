/*
 * Builds the logo as a tree of nodes: a glow and an egg, then the letters, then the ribbon with
 * its words. Create_Letters makes a node for each character, measures them all and lays them along
 * a circle, so that the word stays centred whatever its length.
 */
namespace ROzuredura;

/// <summary>The game's name as a picture: golden letters on an arc, and a ribbon.</summary>
internal static class TitleLogo
{
    /// <summary>
    /// Arc is the circle's radius; the negative spacing draws neighbours closer.
    /// </summary>
    private const float Arc = 1500, Spacing = -7;

    private static readonly TextStyle _letterStyle = new()
    {
        Size = 124, Color = Color.Of(0xFFF6B8), BottomColor = Color.Of(0xFF8A2C), Outline = 9,
        OutlineColor = Color.Of(0x4A1438), Drop = 7, AlignX = 0.5f, AlignY = 0.5f, Wraps = false,
    };

    public static Node Create(string p_Name, string p_Words, string p_Ribbon)
    {
        var logo = new Node(p_Name, RectShape.At(0.5f, 1, 0, -70, 700, 260))
        {
            new Node("Light", RectShape.Of(860, 430))
            {
                new Image { spriteName = "Glow", color = Color.Of(0xFFC86A, 0.5f), glows = true, catchesTouches = false },
            },
            Kit.Icon("Egg", RectShape.At(0.5f, 0.5f, 0, 96, 92, 112), "Egg"),
        };
        foreach (Node letter in Create_Letters(p_Words)) logo.Add(letter);
        logo.Add(new Node("Ribbon", RectShape.At(0.5f, 0, 0, 6, 440, 58))
        {
            new Image { spriteName = "Panel_Header", catchesTouches = false },
            Kit.Label("Words", RectShape.Fill(22, 0, 22, 8), p_Ribbon, Kit.LabelStyle with { Size = 27, SmallestSize = 16, Wraps = false }),
        });
        return logo;
    }

    private static Node[] Create_Letters(string p_Words)
    {
        Node[] letters =
        [
            .. p_Words.Select(static letter => new Node("Letter", RectShape.Of(200, 170)) { new Text { text = $"{letter}", style = _letterStyle } }),
        ];
        float[] widths = [.. letters.Select(static letter => letter.Get<Text>()!.PreferredSize.X + Spacing)];
        // Half the whole width to the left, so the row's middle falls on 0.
        float x = -widths.Sum() / 2;
        for (int i = 0; i < letters.Length; i++)
        {
            // Length along the arc divided by the radius is the angle in radians. With two letters
            // 100 wide, the first has its middle at -50: its turn is -0.033, its place about (-50,
            // -0.8).
            float turn = (x + widths[i] / 2) / Arc;
            letters[i].Rect!.Position = new(MathF.Sin(turn) * Arc, (MathF.Cos(turn) - 1) * Arc);
            // Turned against the angle, so that a letter keeps standing along the radius.
            letters[i].LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -turn);
            x += widths[i];
        }
        return letters;
    }
}
