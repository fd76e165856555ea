/*
 * Builds the node trees of a notice board and leaves their content to the caller. Board makes the
 * cork, the title and the close button and takes further nodes as parts; the other methods make
 * the pieces to pin on it. Texts, images, buttons and states come back through out parameters, and
 * nothing here fills them or listens to a button. No state is kept between calls, so calling a
 * method twice gives two independent trees.
 */
namespace ROzuredura;

/// <summary>The board by the door: news on paper, and questions that others had, too.</summary>
internal static class BoardLook
{
    /// <summary>
    /// Date and Strip both derive from this with their own alignment, so a change of size or ink
    /// reaches both. It begins at the left, and Strip has to set AlignX to 0.5 to be centred.
    /// </summary>
    private static readonly TextStyle _small = Kit.BodyStyle with { Size = 19, Color = Kit.Ink.WithAlpha(0.7f), AlignX = 0, Wraps = false,
        SmallestSize = 13 };

    /// <summary>
    /// The parts go in after the cork, the sign and the close button. The caller has to attach the
    /// closing itself to o_Close.
    /// </summary>
    public static Node Board(string p_StrId, out Button o_Close, params ReadOnlySpan<Node> p_Parts) => new Node("Board", RectShape.Of(704, 1160))
    {
        new Image { spriteName = "Cork" },
        Kit.Sign("Title", RectShape.At(0.5f, 1, 0, 26, 380, 84), p_StrId, 38),
        new Node("Close", RectShape.At(1, 1, 8, 20, 68, 64))
        {
            new Image { spriteName = "Button_Red" }, (o_Close = new Button()), Kit.Back(),
            Kit.Label("Cross", RectShape.Fill(0, 0, 0, 8), "×", Kit.LabelStyle with { Size = 40 }),
        },
    }.With(p_Parts);

    /// <summary>The news itself: when it was pinned there, what it says, and a thank-you for reading.</summary>
    public static Node News(out Text o_Date, out Text o_Words, out Button o_Read, out CompGUIAssetItem o_Gift, out GUIState o_NewState,
        out GUIState o_ReadState)
    {
        // The item receives its icon and count text while the button below is being built, and it
        // is added as that button's last entry, when both fields are already set.
        var gift = new CompGUIAssetItem();
        o_Gift = gift;
        Node read = new("Read", RectShape.At(0.5f, 0, 0, 34, 360, 92))
        {
            new Image { spriteName = "Button_Green" }, (o_Read = new Button()),
            Kit.Localized("Words", RectShape.Fill(20, 4, 128, 13), Str_UI_Notice_Read,
                Kit.LabelStyle with { Size = 27, Wraps = false, SmallestSize = 16 }),
            Kit.Picture("Icon", RectShape.At(1, 0.5f, -78, 4, 50, 50), out gift.iconImage),
            Kit.Label("Count", RectShape.At(1, 0.5f, -14, 4, 64, 40), out gift.countText, Kit.LabelStyle with { Size = 26 }),
            gift,
        };
        Node stamp = Kit.Icon("Stamp", RectShape.At(1, 0, -50, 40, 130, 130), "icon/paw-heart/Rose", 14);
        // Just these two depend on whether the news was read. Sheet, pin, date and words stay out
        // of the list, so they look the same in both states.
        Node[] parts = [read, stamp];
        (o_NewState, o_ReadState) = (Kit.Only(parts, read), Kit.Only(parts, stamp));
        Node sheet = Kit.Panel("Sheet", RectShape.Fill(), "Paper");
        // The tilt goes on the sheet alone. Date and words are its siblings, not its children, so
        // they stay level and readable.
        sheet.LocalRotation = Turn.FromDegrees(new Vector3(0, 0, 1.1f));
        return new Node("News", RectShape.Fill(46, 166, 46, 190))
        {
            sheet, Kit.Icon("Pin", RectShape.At(0.5f, 1, 0, 16, 46, 54), "Pin"),
            Kit.Label("Date", RectShape.Fill(44, 48, 44, 0), out o_Date, _small with { AlignY = 1 }),
            Kit.Label("Words", RectShape.Fill(44, 88, 40, 140), out o_Words,
                Kit.BodyStyle with { Size = 26, AlignX = 0, AlignY = 1, SmallestSize = 17 }),
        }.With(parts);
    }

    /// <summary>A photograph that somebody pinned there because it is nice.</summary>
    public static Node Photo(RectShape p_Rect, string p_Model, float p_Turn)
    {
        var photo = new Node("Photo", p_Rect)
        {
            Kit.Panel("Frame", RectShape.Fill(), "Paper"),
            new Node("Picture", RectShape.Fill(12, 12, 12, 32)) { new Image { spriteName = "Frame_Rare" },
                Kit.Icon("Face", RectShape.Fill(8), p_Model) },
            Kit.Icon("Pin", RectShape.At(0.5f, 1, 0, 14, 36, 42), "Pin"),
        };
        // Here the outer node is turned, so frame, picture and pin tilt together by p_Turn
        // degrees.
        photo.LocalRotation = Turn.FromDegrees(new Vector3(0, 0, p_Turn));
        return photo;
    }

    /// <summary>A line at the foot of the board, on a strip of paper.</summary>
    public static Node Strip(RectShape p_Rect, out Text o_Words) =>
        Kit.Panel("Strip", p_Rect, "Paper_Blue").With(Kit.Label("Words", RectShape.Fill(18, 2, 18, 6), out o_Words, _small with { AlignX = 0.5f }));

    /// <summary>A question on a card. The goddess answers the one that is touched.</summary>
    public static Node Question(string p_Paper, float p_Turn, out Image o_Icon, out Text o_Words, out Button o_Ask)
    {
        // As with the news, the paper alone is tilted; icon, words and pin are siblings and stay
        // straight.
        Node sheet = Kit.Panel("Sheet", RectShape.Fill(), p_Paper);
        sheet.LocalRotation = Turn.FromDegrees(new Vector3(0, 0, p_Turn));
        // The card has a size but no place, so whoever holds it must position it.
        return new("Question", RectShape.Of(300, 130))
        {
            (o_Ask = new Button()), sheet, Kit.Icon("Pin", RectShape.At(0.5f, 1, 0, 12, 30, 36), "Pin"),
            Kit.Picture("Icon", RectShape.At(0, 0.5f, 16, 0, 70, 70), out o_Icon),
            Kit.Label("Words", RectShape.Fill(94, 16, 16, 18), out o_Words,
                Kit.BodyStyle with { Size = 21, AlignX = 0, LineHeight = 1.15f, SmallestSize = 13 }),
        };
    }

    /// <summary>
    /// The room picture, 864 by 1024, is far larger than its window of 612 by 302 (640 and 330 less
    /// 14 on each side), so UiClip has to cut it. The goddess stands outside the clipped node on
    /// purpose of layout: she reaches 40 past the left edge and 24 below the card, which the clip
    /// would cut away.
    /// </summary>
    public static Node Answer(out ModelView o_Goddess, out Text o_Words) => new("Answer", RectShape.At(0.5f, 1, 0, -74, 640, 330))
    {
        new Node("Window", RectShape.Fill(14, 14, 14, 14)) { new UiClip(),
            Kit.Icon("Place", RectShape.At(0.5f, 1, 0, 120, 864, 1024), "Room_Nursery") },
        new Node("Goddess", RectShape.At(0, 0, -40, -24, 330, 330)) { (o_Goddess = new ModelView { turn = -18, fill = 0.66f }) },
        Kit.Speech("Speech", RectShape.At(1, 0.5f, -28, 14, 376, 216), out o_Words),
    };
}
