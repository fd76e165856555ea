/*
 * Builds the chat's node tree in code and hands its parts to a new CompGUIChat. Template makes the
 * full panel and, through MiniView, the few lines with their fold button; both start inactive and
 * sit on canvases of their own, to which JUI_AssignCameraToCanvasByLayer gives the camera of the
 * UI layer. Line and MiniLine are passed as functions, not as nodes, so that Add_Line can make a
 * line whenever a list still has room. Both start from Words and differ in how they lay out its
 * parts.
 */
namespace ROzuredura;

public sealed partial class CompGUIChat
{
    /// <summary>
    /// Shared by both kinds of line; MiniLine changes only the size and the wrapping.
    /// </summary>
    private static readonly TextStyle _wordsStyle = Kit.LabelStyle with { Size = 24, AlignX = 0, HasTags = false };

    /// <summary>
    /// The full view hangs from above and leaves the player's own dragons free. The few lines lie below the battle's own interface, so that its
    /// menu covers them.
    /// </summary>
    [Template("GUI/Prefab/GUIChat_Prefab")]
    private static Node Template()
    {
        Node emblem = GuildEmblemTemplate.Create(24, -14, 68, out CompGUIGuildEmblemViewGroup emblemView);
        Node lines = Kit.Stack("Lines", 6, new(14, 10, 22, 10));
        Node talk = Kit.Scroll(RectShape.Fill(20, 96, 20, 124), lines, out ScrollView scroll);
        Node close = Kit.CloseButton(out Button closeButton);
        Node input = Kit.InputField("Input", RectShape.Fill(0, 0, 104, 0), out InputField field, out Text hint);
        hint.Node.Add(new JGuiLocalization { strId = Str_UI_Guild_GuildChatHint });
        field.characterLimit = 100;
        var send = new Button();
        // Inactive at first, which Set_FullView relies on: it compares with ActiveSelf, so the
        // first opening counts as a change and registers the back button.
        var panel = new Node("Panel", Kit.Column(150, 610), active: false)
        {
            new Image { spriteName = "Panel_Navy" }, new TakesPlace { weight = Weight.Reading }, emblem,
            Kit.Label("Title", RectShape.Band(1, -18, 60, 110), out Text title, Kit.TitleStyle), talk,
            new Node("Write", RectShape.Band(0, 42, 74, 20))
            {
                input, Kit.WordButton("Send", RectShape.At(1, 0.5f, 0, 0, 94, 74), Str_UI_Guild_GuildChatSend, send, size: 22),
            },
            close,
        };
        panel.Rect!.SizeDelta -= new Vector2(36, 0);
        // Added afterwards because the handle needs the panel itself as the target of its drag.
        panel.Add(Handle(panel));
        Node mini = MiniView(out Node miniLines, out Button fold, out CompGUIStateGroup foldState);
        return new("GUIChat")
        {
            new CompGUIChat
            {
                guildEmblem = emblemView, titleText = title, chatInputMessage = field, sendButton = send, closeButton = closeButton,
                fullChatGo = panel, fullChatListTf = lines, fullChatScroll = scroll, fullChatTempItem = Line,
                miniChatGo = mini, miniChatListTf = miniLines, miniChatTempItem = MiniLine,
                isActiveMiniViewButton = fold, isActiveMiniViewState = foldState,
            },
            foldState, new JUI_AssignCameraToCanvasByLayer(),
            new Node("MiniCanvas", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UI) { new Canvas { order = -11 }, mini },
            new Node("Canvas", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UI) { new Canvas { order = 1 }, panel },
        };
    }

    /// <summary>
    /// The clear image is there to be touched, not seen; the grip lets touches through, so that the
    /// strip with the drag gets them.
    /// </summary>
    private static Node Handle(Node p_Panel) => new("Handle", RectShape.Band(0, 0, 40, 20))
    {
        new Image { color = Color.Clear }, new CompGUIResizeByDrag { targetRt = p_Panel },
        new Node("Grip", RectShape.Of(120, 10)) { new Image { spriteName = "Pill_Soft", catchesTouches = false } },
    };

    /// <summary>At the foot of the field, where nobody fights.</summary>
    private static Node MiniView(out Node o_Lines, out Button o_Fold, out CompGUIStateGroup o_State)
    {
        // Three lines of 30 make a height of 90, and the lower alignment keeps one or two lines at
        // the foot.
        o_Lines = new Node("Lines", RectShape.Band(0, 0, _miniChatMaxCount * MiniLineHeight)) { new VerticalList { align = Align.LowerLeft } };
        var words = new Node("Words", RectShape.Fill(38, 0, 0, 0)) { new UiClip(), o_Lines };
        // Both arrows use one picture, turned opposite ways, and the state group shows one at a
        // time.
        Node open = Kit.Icon("Open", RectShape.Of(22, 22), "icon/plain-arrow/Sky", 90),
            close = Kit.Icon("Close", RectShape.Of(22, 22), "icon/plain-arrow/Sky", -90);
        o_Fold = new Button();
        // Starts as On to agree with isActive_miniView; the keys must stay the strings that
        // Open_MiniView applies.
        o_State = new CompGUIStateGroup
        {
            selectedId = "On",
            items =
            {
                ["On"] = new() { { words, true }, { close, true }, { open, false } },
                ["Off"] = new() { { words, false }, { close, false }, { open, true } },
            },
        };
        // Has no size until Place_MiniView sets position and size, measured from the lower left
        // corner.
        return new("Mini", RectShape.At(0, 0, 0, 0, 0, 0), active: false)
        {
            new Node("Fold", RectShape.At(0, 0, 0, 0, 34, MiniLineHeight)) { new Image { spriteName = "Pill_Soft" }, o_Fold, open, close }, words,
        };
    }

    private static CompGUIChatItem Line()
    {
        CompGUIChatItem item = Words(_wordsStyle, out Node icon, out Node sender, out Node message);
        item.messageText.fitsHeight = true;
        item.Node.Add(new VerticalList { fillsAcross = true, fitsContent = true, padding = new(50, 0, 0, 0) });
        // Taken out of the list's layout so that it stands beside the words: at text size 24 the
        // emblem is 38.4 wide and starts at 4, so it ends at 42.4, within the padding of 50.
        icon.Rect!.IsFree = true;
        item.Node.With(icon, sender, message);
        return item;
    }

    /// <summary>On a ground of its own, as wide as its words.</summary>
    private static CompGUIChatItem MiniLine()
    {
        CompGUIChatItem item = Words(_wordsStyle with { Size = 20, Wraps = false }, out Node icon, out Node sender, out Node message);
        item.senderText.fitsWidth = item.messageText.fitsWidth = true;
        item.lineWidth = MiniLineWidth;
        // The width of 0 is only a start, as the HorizontalList below fits it to the content.
        item.Node.Rect!.SizeDelta = new(0, MiniLineHeight);
        // 28 and the padding of 2 together fill the line's height of 30.
        foreach (Node part in new[] { icon, sender, message }) part.Rect!.SizeDelta = part.Rect.SizeDelta with { Y = MiniLineHeight - 2 };
        item.Node.Add(new Image { spriteName = "Pill_Soft", catchesTouches = false });
        item.Node.Add(new HorizontalList { padding = new(6, 0, 14, 2), spacing = 5, fitsContent = true });
        item.Node.With(icon, sender, message);
        return item;
    }

    private static CompGUIChatItem Words(TextStyle p_Style, out Node o_Icon, out Node o_Sender, out Node o_Message)
    {
        o_Icon = Kit.Picture("Emblem", RectShape.At(0, 1, 4, 0, p_Style.Size * 1.6f, p_Style.Size * 1.6f), out Image emblem);
        o_Sender = Kit.Label("Sender", RectShape.Of(300, 32), out Text sender, p_Style);
        o_Message = Kit.Label("Message", RectShape.Of(300, 32), out Text message, p_Style);
        var state = new CompGUIStateGroup
        {
            items = { ["Me"] = new() { { sender, Color.Of(0xFFE08A) } }, ["Normal"] = new() { { sender, Color.Of(0x9FD8FF) } } },
        };
        var item = new CompGUIChatItem { emblemImage = emblem, senderText = sender, messageText = message, chatColorState = state };
        // The node needs no variable: once the item is added, callers reach it as item.Node. The
        // three parts stay loose, for Line or MiniLine to add after their own settings.
        _ = new Node("Line", RectShape.Of(560, 32)) { item, state };
        return item;
    }
}
