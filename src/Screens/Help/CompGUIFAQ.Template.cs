/*
 * Builds the help screen: a scrolling grid of question notes under a window where the goddess
 * speaks. Template makes the card group first, then the goddess's window, and last the CompGUIFAQ
 * that joins them, holding the answer bubble as popAnswer. A touched note hands its CompGUIDeliver
 * to OnQuestionButtonClicked, which switches the bubble on and sets the question on it. The views
 * placed on notes and bubble then write the words and the icon.
 */
namespace ROzuredura;

public sealed partial class CompGUIFAQ
{
    /// <summary>
    /// Taken in turn by card index, so the fourth card has the first paper again.
    /// </summary>
    private static readonly string[] _papers = ["Paper", "Paper_Blue", "Paper_Rose"];

    [Template("GUI/Prefab/GUIHelp_Prefab")]
    private static Node Template()
    {
        // Declared ahead because the card template captures the variable. It is read only when a
        // card is clicked, and by then the assignment below has been made.
        CompGUIFAQ help = null!;
        // Numbers the cards as they are built. Each run of the template raises it by one, which
        // gives every card its own paper and tilt.
        int count = 0;
        var cards = new CompElementGroup { template = () => Question(count++, deliver => help.OnQuestionButtonClicked(deliver)) };
        var grid = new Node("Questions", RectShape.Band(1, 0, 0))
        {
            new GridList { cellSize = new(306, 146), spacing = new(18, 22), columns = 2, padding = new(2, 16, 2, 10), fitsContent = true },
            cards, new CompGUIViewFAQItemGroup { elementGroup = cards },
        };
        Node window = Goddess(out Node answer);
        help = new CompGUIFAQ { popAnswer = answer };
        return BoardLook.Create(
            "GUIHelp", Str_UI_Help_Title, "Room_Nursery", help, window, Kit.Scroll(RectShape.Fill(34, 416, 32, 34), grid, out _));
    }

    /// <summary>She says hello until somebody asks.</summary>
    private static Node Goddess(out Node o_Answer)
    {
        // Greeting and answer lie on the very same spot, so only one may be seen at a time. That
        // is why the answer names the greeting in its CompHideOthers.
        RectShape place() => RectShape.At(1, 0.5f, -28, 14, 376, 230);
        Node figure = Kit.Figure("Goddess", RectShape.At(0, 0, -40, -24, 330, 330), out ModelView goddess, 0.66f, -18);
        Node hello = Kit.Speech("Hello", place(), out Text greeting), answer = o_Answer = Kit.Speech("Answer", place(), out Text words);
        figure.Add(new CompGUIViewGoddessCurrent3DModel { model = goddess });
        greeting.Node.Add(new JGuiLocalization { strId = Str_UI_Help_Hello });
        return new("Window", RectShape.At(0.5f, 1, 0, -74, 640, 330))
        {
            Kit.Framed("School", RectShape.Fill(6), Kit.Icon("Place", RectShape.At(0.5f, 1, 20, 30, 800, 949), "Room_School")),
            figure, hello,
            answer.With(
                new CompGUIViewFAQItemAnswer { text = words }, new CompHideOthers { others = [hello] },
                new TakesPlace { weight = Weight.NoticeOverScreen }),
        };
    }

    private static Node Question(int p_Index, Action<CompGUIDeliver> p_OnClick)
    {
        // The button's handler and the card share this one deliver, so the click passes on
        // whatever question the card was filled with.
        var deliver = new CompGUIDeliver();
        Node sheet = Kit.Panel("Sheet", RectShape.Fill(), _papers[p_Index % _papers.Length]);
        // Tilts the paper by -2, 0, 2, -1 and 1 degrees for the indices 0 to 4, then starts over:
        // index 3 gives 21 % 5 - 2 = -1. Only the sheet turns; words, icon and pin are its
        // siblings and stay level.
        sheet.LocalRotation = Turn.FromDegrees(new Vector3(0, 0, p_Index * 7 % 5 - 2));
        Node icon = Kit.Picture("Icon", RectShape.At(0, 0.5f, 16, 0, 70, 70), out Image image);
        // As large as the grid's cellSize; change both together.
        return new("Question", RectShape.Of(306, 146))
        {
            deliver, new Button { onClick = { () => p_OnClick(deliver) } }, sheet, Kit.Icon("Pin", RectShape.At(0.5f, 1, 0, 12, 30, 36), "Pin"), icon,
            Kit.Label("Words", RectShape.Fill(94, 16, 16, 18), out Text words,
                Kit.BodyStyle with { Size = 21, AlignX = 0, LineHeight = 1.15f, SmallestSize = 13 }),
            new CompGUIViewFAQItemQuestion { text = words }, new CompGUIViewFAQItemQuestionIcon { icon = image, iconGo = icon },
        };
    }
}
