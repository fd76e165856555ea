/*
 * Supplies the parts of a boss's stair: the model name for an attribute, the row of dragons that
 * go in, and the single steps. Each step gets its look from its place relative to the open one:
 * done before it, next at it, dark after it. The methods keep no state, so a change of progress or
 * team means building the nodes again.
 */
namespace ROzuredura;

/// <summary>The stair to a boss: slabs wind upwards to him, each with what lies on it.</summary>
internal static class LairPath
{
    private static readonly TextStyle _number = Kit.TitleStyle with { Size = 34 };

    /// <summary>
    /// Any id other than fire, water and tree falls to the neutral boss, so a new attribute shows
    /// him until it gets its own case.
    /// </summary>
    public static string BossOf(string p_AttributeId) => p_AttributeId switch
    {
        AttributeId.Fire => "boss_fire_chimney",
        AttributeId.Water => "boss_water_anchor",
        AttributeId.Tree => "boss_tree_stump",
        _ => "boss_neutral_bellringer",
    };

    /// <summary>Who goes in; an empty place waits for one more.</summary>
    public static Node Team(RectShape p_Rect, Button p_Edit, int p_Most, params ReadOnlySpan<string> p_Dragons)
    {
        var team = new Node("Team", p_Rect) { new Image { spriteName = "Panel_RowDark", catchesTouches = false } };
        // The loop runs over places, not dragons: with p_Most 4 and two dragons there are two
        // faces and two plus signs, and dragons beyond p_Most are left out. Places are 78 apart,
        // so the fourth starts at 16 + 234 = 250.
        for (int i = 0; i < p_Most; i++)
        {
            Node place = new("Place", RectShape.At(0, 0.5f, 16 + i * 78, 1, 70, 70));
            team.Add(i < p_Dragons.Length
                ? place.With(LeagueRow.Face(p_Dragons[i], 70))
                : place.With(Kit.Panel("Free", RectShape.Fill(2), "Pill_Soft"), Kit.Icon("More", RectShape.Of(30, 30), "Button_Plus")));
        }
        return team.With(Kit.WordButton("Edit", RectShape.At(1, 0.5f, -14, 0, 168, 66), Str_UI_TeamEdit_Edit, p_Edit, ButtonLook.Blue, 24));
    }

    /// <summary>A step that is done can be swept, the next one is fought for, and the others lie in the dark.</summary>
    public static Node Step(int p_Index, int p_OpenIndex, string p_Name, Button p_Button, params ReadOnlySpan<Node> p_Rewards)
    {
        // Both are false for a step past the open one. If p_OpenIndex lies past the last step, all
        // of them are done and none is next.
        bool isDone = p_Index < p_OpenIndex, isNext = p_Index == p_OpenIndex;
        // Even steps put the slab on the left and odd ones on the right, which makes the stair
        // wind. The note takes the opposite side, and its text and gifts align by the same sign.
        float side = p_Index % 2 == 0 ? -1 : 1;
        Node slab = new("Slab", RectShape.At(0.5f, 0.5f, side * 150, 0, isNext ? 300 : 250, isNext ? 120 : 100))
        {
            new Image { spriteName = $"Slab_{(isNext ? "Gold" : isDone ? "Done" : "Dark")}" },
            Kit.Label("Number", RectShape.Fill(0, 0, 0, 34), StringUtil.Get_Roman(p_Index + 1), _number with { Size = isNext ? 44 : 32 }),
        };
        Node note = new("Note", RectShape.At(0.5f, 0.5f, side * -165, 2, 300, 100))
        {
            Kit.Label("Name", RectShape.Band(1, 0, 32), p_Name,
                Kit.LabelStyle with { Size = isNext ? 25 : 20, AlignX = side < 0 ? 0 : 1, Wraps = false, SmallestSize = 13 }),
        };
        if (isNext) slab.With(Kit.Glimmer("Call", RectShape.Fill(-60), 0xFFD070, 0.7f));
        Node gifts = new("Gifts", RectShape.Band(0, 4, 58)) { new HorizontalList { spacing = 6, align = side < 0 ? Align.Left : Align.Right } };
        foreach (Node reward in p_Rewards) gifts.Add(reward);
        if (isDone) gifts.Add(Kit.Button("Sweep", RectShape.Of(62, 56), out Button _, out _,
            ButtonLook.Violet).With(Kit.Icon("Broom", RectShape.At(0.5f, 0.5f, 0, 4, 36, 36), "icon/magic-broom/Silver")));
        // p_Button is placed only on the next step; for the others the argument goes unused.
        if (isNext) gifts.Add(Kit.WordButton("Knock", RectShape.Of(150, 60), Str_UI_GuildConfirmPopup_RequestSignUpButton, p_Button, ButtonLook.Gold,
            27));
        var step = new Node("Step", RectShape.Of(0, isNext ? 134 : 112)) { slab, note.With(gifts) };
        // Only the note fades on a dark step, as the slab already has its own dark picture.
        if (!isDone && !isNext) note.With(new UiGroup { alpha = 0.55f });
        return step;
    }
}
