/*
 * Draws the score over a duel and hands its changing pieces to those who keep them up to date. Add
 * builds the two mirrored sides and the clock on the canvas. Side leaves the texts and flags in
 * the AllyInfo of its team, where the match can reach them, while the life sliders and the clock
 * go to two components on the controller's node.
 */
namespace ROzuredura;

/// <summary>Over a fight of two players: their names, the life of both sides, and a flag for each team that can still come.</summary>
internal static class MatchScore
{
    public static void Add(CompBattleController_Rounds p_Match, Node p_Controller, Node p_Canvas)
    {
        // Made ahead of the tree because it is needed twice: as the picture inside the clock and
        // as the progress image of CompBattleUIRemainTime below.
        Image ring = new() { spriteName = "Round_Gold", fillKind = FillKind.Radial, catchesTouches = false };
        Node good = Side(0, p_Match.goodAllyInfo, out Slider goodLife), evil = Side(1, p_Match.evilAllyInfo, out Slider evilLife);
        p_Canvas.Add(new Node("Score", RectShape.At(0.5f, 1, 0, -76, 720, 170))
        {
            new UiGroup { touches = false }, good, evil,
            new Node("Clock", RectShape.At(0.5f, 1, 0, -6, 112, 112))
            {
                new Image { spriteName = "Round_Dark", catchesTouches = false }, new Node("Ring", RectShape.Fill(3)) { ring },
                new Node("Face", RectShape.Fill(12)) { new Image { spriteName = "Round_Dark", catchesTouches = false } },
                Kit.Label("Time", RectShape.Fill(0, 0, 0, 4), out Text time, Kit.TitleStyle with { Size = 36 }),
            },
        });
        p_Controller.With(
            new CompBattleUIPartyHpBar { goodParyHpBar = goodLife, evilParyHpBar = evilLife },
            new CompBattleUIRemainTime { remainTimeProgressImageArray = [ring], remainTimeText = time });
    }

    /// <summary>
    /// Side 0 is the left edge and side 1 the right. The number serves as horizontal anchor and
    /// text alignment as well, and the sign in way turns the offsets inward: the gauge sits at 16
    /// on the left and at -16 on the right.
    /// </summary>
    private static Node Side(int p_Side, AllyInfo p_Info, out Slider o_Life)
    {
        float way = p_Side == 0 ? 1 : -1;
        Node bar = Kit.Gauge("Life", RectShape.At(p_Side, 1, way * 16, -52, 290, 34), p_Side == 0 ? "Blue" : "Red", out Image life, 4);
        // The left gauge runs the other way round from the right one, so that the two mirror each
        // other.
        life.isFillReversed = p_Side == 0;
        // The slider only shows a value and can't be moved by hand, so its disabled look is the
        // one in use, and that is set to white.
        bar.Add(o_Life = new Slider { fill = life, interactable = false, disabledColor = Color.White });
        TextStyle style = Kit.TitleStyle with { Size = 27, AlignX = p_Side };
        var side = new Node("Side", RectShape.Fill())
        {
            bar, Kit.Label("Name", RectShape.At(p_Side, 1, way * 24, -10, 270, 40), out Text name, style),
            Kit.Label("Rank", RectShape.At(p_Side, 1, way * 164, -96, 120, 40), out Text rank, style with { Size = 23 }),
        };
        name.Take_Literally();
        p_Info.playerNameTextArray = [name];
        p_Info.playerRankNumTextArray = [rank];
        // One flag for each preset, in preset order from the edge inward: 20, 82 and 144 for the
        // first three on the left, the same with a minus on the right. Flags are 58 wide, so a
        // step of 62 leaves a gap of 4.
        p_Info.pointGoArray = new Node[CompBattleController_Rounds.PresetCount];
        for (int i = 0; i < p_Info.pointGoArray.Length; i++)
            side.Add(p_Info.pointGoArray[i] = Flag(RectShape.At(p_Side, 1, way * (20 + i * 62), -90, 58, 58), p_Side == 0 ? "Sky" : "Rose"));
        return side;
    }

    /// <summary>
    /// Begins as "On" in the colour of its side. "Off" shows the same faded "Night" flag for both
    /// sides, so p_Color matters only while the flag is on.
    /// </summary>
    private static Node Flag(RectShape p_Rect, string p_Color)
    {
        Node flag = Kit.Picture("Flag", RectShape.Fill(9), out Image image);
        return new("Team", p_Rect)
        {
            new Image { spriteName = "Round_Dark", catchesTouches = false }, flag,
            new CompGUIStateGroup
            {
                selectedId = "On",
                items =
                {
                    ["On"] = new() { { image, Color.White, SpriteCatalog.Find($"icon/flying-flag/{p_Color}") } },
                    ["Off"] = new() { { image, Color.White.WithAlpha(0.35f), SpriteCatalog.Find("icon/flying-flag/Night") } },
                },
            },
        };
    }
}
