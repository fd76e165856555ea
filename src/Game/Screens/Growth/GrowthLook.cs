/*
 * Builds a tall wall with a ruler, a dragon as high as the level reached, and a tag for each mark.
 * Wall makes the background, the dragon and an empty Marks node, and OnWall makes one tag that the
 * caller is to hang into that node. Both count heights from FloorHeight in steps of MarkHeight,
 * which is what makes the dragon's head line up with the tags.
 */
namespace ROzuredura;

/// <summary>A wall in the nursery on which a dragon is measured. At every mark that it has outgrown hangs a gift.</summary>
internal static class GrowthLook
{
    /// <summary>
    /// The step between two marks, and the height of the ground at which level 0 lies. Wall and
    /// OnWall must go on using the same two values.
    /// </summary>
    public const float MarkHeight = 78, FloorHeight = 96;

    private static readonly TextStyle _mark = Kit.BodyStyle with { Size = 25, AlignX = 0, Wraps = false, SmallestSize = 15 };

    /// <summary>
    /// The fields start as null and are all set by OnWall, so a Mark is of use only when it comes
    /// from there.
    /// </summary>
    public sealed class Mark
    {
        public Text level = null!, count = null!;
        public Image icon = null!;
        public Button take = null!;

        /// <summary>Outgrown, taken, still too high, and not promised at all.</summary>
        public GUIState readyState = null!, takenState = null!, highState = null!, closedState = null!;
    }

    /// <summary>The wall is as high as it has marks. The dragon's head reaches the player's level.</summary>
    public static Node Wall(int marks, float reached, out ModelView dragon, out Text now, out Node o_Marks)
    {
        // With 10 marks and 3.5 reached, the wall is 10 * 78 + 96 + 40 = 916 high and the head is
        // at 96 + 3.5 * 78 = 369.
        float height = marks * MarkHeight + FloorHeight + 40, head = FloorHeight + reached * MarkHeight;
        var frame = new Node("Frame", RectShape.Fill()) { new UiClip() };
        // Lays as many ruler pieces of 900 as the height calls for, two for 916. The last one may
        // reach past the wall, and the clip on the frame cuts it off.
        for (int i = 0; i * 900 < height; i++) frame.Add(Kit.Panel("Ruler", RectShape.At(0, 0, 14, FloorHeight - 20 + i * 900, 130, 900), "Ruler"));
        o_Marks = new Node("Marks", RectShape.Fill());
        // Sized so that the height from floor to head is 0.66 of the square: 273 gives about 414.
        // With 0 reached the size is 0 as well.
        float size = (head - FloorHeight) / 0.66f;
        return new("Wall", RectShape.Of(0, height))
        {
            frame, Kit.Glow("Light", RectShape.At(0, 0, -60, FloorHeight - 60, 560, head), 0xFFF6D0, 0.6f),
            new Node("Dragon", RectShape.At(0, 0, 204 - size / 2, FloorHeight - size * 0.115f, size, size)) { (
                dragon = new ModelView { turn = 24, fill = 0.655f }) },
            o_Marks,
            new Node("Now", RectShape.At(0, 0, 6, head - 4, 326, 44))
            {
                Kit.Panel("Pencil", RectShape.Band(0, 0, 5), "Bar_Red"), Kit.Icon("Sign", RectShape.At(1, 0, 4, -16, 42, 42), "icon/pencil/Amber"),
                Kit.Label("Level", RectShape.At(0, 0, 14, 6, 120, 34), out now, Kit.LabelStyle with { Size = 28, AlignX = 0, Wraps = false }),
            },
        };
    }

    /// <summary>
    /// The index starts at 0 but stands for step 1: index 2 has its middle at 96 + 3 * 78 = 330,
    /// just where the head is when 3 is reached. The 35 taken off is half the height of the tag.
    /// </summary>
    public static Node OnWall(int index, out Mark o_Mark)
    {
        Mark mark = o_Mark = new();
        Node light = Kit.Glow("Light", RectShape.Fill(-30, -26, -30, -26), 0xFFC83C, 0.75f);
        Node take = Kit.WordButton("Take", RectShape.At(1, 0.5f, -10, 2, 108, 54), Str_UI_PlayerInfor_Take, mark.take = new Button(),
            ButtonLook.Gold, 20);
        Node taken = Kit.Icon("Taken", RectShape.At(1, 0.5f, -46, 1, 46, 46), "icon/check-mark/Leaf");
        Node high = Kit.Icon("High", RectShape.At(1, 0.5f, -50, 1, 38, 38), "icon/padlock/Silver");
        Image face = new() { spriteName = "Paper_Tag" };
        // The parts that change with the state. Each state names those that stay on: highState
        // names none, so a mark still too high shows no sign, and the padlock belongs to
        // closedState.
        Node[] parts = [light, take, taken, high];
        (mark.readyState, mark.takenState, mark.highState, mark.closedState) = (
            Kit.Only(parts, light, take), Kit.Only(parts, taken), Kit.Only(parts), Kit.Only(parts, high));
        // Each state sets the colour of the tag too, so none keeps the tint of the one before.
        mark.readyState.Add(face, Color.White);
        mark.takenState.Add(face, Color.Of(0xE8D8C8));
        mark.highState.Add(face, Color.Of(0xF4ECE4));
        mark.closedState.Add(face, Color.Of(0xD8C8D0));
        return new Node("Mark", RectShape.At(1, 0, -8, FloorHeight + (index + 1) * MarkHeight - 35, 382, 70))
        {
            light, new Node("Tag", RectShape.Fill()) { face },
            Kit.Label("Level", RectShape.Fill(40, 0, 240, 6), out mark.level, _mark),
            Kit.Picture("Icon", RectShape.At(0, 0.5f, 150, 1, 40, 40), out mark.icon),
            Kit.Label("Count", RectShape.Fill(194, 0, 128, 6), out mark.count, _mark),
        }.With(take, taken, high);
    }
}
