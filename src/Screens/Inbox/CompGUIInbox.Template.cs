/*
 * Builds the mail window: a flying carrier, the scrolling letters, the page turner and two
 * buttons, one to take all and one to switch between new and opened mail. CompGUIViewInboxGroup
 * owns list and paging and switches parts by the GUIStates filled here, while CompGUIInbox does
 * the taking. Row builds one letter, whose views fill themselves from the mail set on it. The
 * order in Template matters: the group needs the finished nodes, the inbox needs the group, and
 * the button handlers need the inbox.
 */
namespace ROzuredura;

public sealed partial class CompGUIInbox
{
    /// <summary>
    /// Used twice, for the flying carrier and for the one asleep in the empty list; the states
    /// below show one or the other.
    /// </summary>
    private const string Postman = "dragon_common_04";

    private static readonly TextStyle _title = Kit.BodyStyle with { Size = 23, AlignX = 0, SmallestSize = 14, LineHeight = 1.15f };

    [Template("GUI/Prefab/GUIInbox_Prefab")]
    private static Node Template()
    {
        // Row receives the value this variable has when a letter is built, so no letter may be
        // built before the assignment further down. One built earlier would keep null in its
        // button.
        CompGUIInbox inbox = null!;
        var rows = new CompElementGroup { template = () => Row(inbox) };
        Node content = Kit.Stack("Mails", 8, new(0, 4, 14, 12)).With(rows);
        Node postman = Kit.Guest(Postman, "fly"), empty = Empty();
        Node list = new Node("List", RectShape.Of(592, 720)) { Kit.Scroll(RectShape.Fill(), content, out _), empty };
        Node pages = Pages(out Button previous, out Button next, out Text page, out Text count);
        Node takeAll = Kit.Button("TakeAll", RectShape.Of(280, 84), out Button take, out Text takeName);
        Node opened = Kit.Button("Opened", RectShape.Of(280, 84), out Button history, out Text historyName, ButtonLook.Blue);
        var localization = new JGuiLocalization { strId = Str_UI_Inbox_Opened };
        historyName.Node.Add(localization);
        // The states come in opposite pairs, and each pair names the same nodes. A node listed in
        // only one of the two would keep its last look when the other is applied.
        var group = new CompGUIViewInboxGroup
        {
            inboxitemGroup = rows, prevButton = previous, nextButton = next, showCountText = page, totalCountText = count,
            existInboxState = new() { { empty, false }, { postman, true } }, noInboxState = new() { { empty, true }, { postman, false } },
            existUseableInboxState = new() { { take, true } }, noUseableInboxState = new() { { take, false } },
        };
        // The arrows and the fraction are switched one by one, while the row that holds them stays
        // on. A part added to Pages is thus covered without further work.
        foreach (Node part in pages.Children)
        {
            group.existInboxState.Add(part, true);
            group.noInboxState.Add(part, false);
        }
        inbox = new CompGUIInbox { receiveAllButtonNameText = takeName, compGUIViewInboxGroup = group };
        take.onClick.Add(inbox.ReceiveAll_Inbox);
        history.onClick.Add(() =>
        {
            // The setter goes back to the first page and redraws the list by itself, so only the
            // label is left to do here.
            group.ShowReceivedMail = !group.ShowReceivedMail;
            // The label names the list that the next touch brings, not the one now shown.
            localization.strId = group.ShowReceivedMail ? Str_UI_Inbox_New : Str_UI_Inbox_Opened;
            localization.Apply();
        });
        var buttons = new Node("Buttons", RectShape.Of(592, 88)) { new HorizontalList { spacing = 20, align = Align.Center }, opened, takeAll };
        return Kit.PopPanelOn("Wood_Case", "GUIInbox", Str_UI_MainMenu_Inbox, postman, list, pages, buttons)
            .With(group, inbox);
    }

    /// <summary>Without letters their carrier takes a nap.</summary>
    private static Node Empty()
    {
        var napping = new ModelView { modelName = Postman, turn = -26 };
        napping.Play("sleep");
        return new("Empty", RectShape.Of(560, 420))
        {
            new Node("Postman", RectShape.At(0.5f, 1, 0, 0, 340, 340)) { napping },
            Kit.Localized("Words", RectShape.Band(0, 0, 60), Str_UI_Inbox_NoMessagePopDesc, Kit.SignStyle),
        };
    }

    /// <summary>
    /// Gives the group its two buttons and the two texts of the fraction, the current page and the
    /// number of pages. What the buttons do is added in the group's WhenCreated.
    /// </summary>
    private static Node Pages(out Button o_Previous, out Button o_Next, out Text o_Page, out Text o_Count) => new("Pages", RectShape.Of(592, 44))
    {
        new HorizontalList { spacing = 16, align = Align.Center },
        Turn("Previous", -90, o_Previous = new()),
        Kit.Fraction("Page", RectShape.Of(110, 40), out o_Page, out o_Count, 22),
        Turn("Next", 90, o_Next = new()),
    };

    /// <summary>
    /// Both arrows are the same picture; only the angle tells back from forward.
    /// </summary>
    private static Node Turn(string p_Name, float p_Angle, Button p_Button) => new(p_Name, RectShape.Of(56, 44))
    {
        new Image { spriteName = "Button_Blue" }, p_Button, new JAudio_ButtonSoundPlayer(),
        Kit.Icon("Arrow", RectShape.At(0.5f, 0.5f, 0, 3, 26, 26), "icon/plain-arrow/Silver", p_Angle),
    };

    /// <summary>
    /// Builds one letter with the pieces for all three of its states. The mail is not known yet:
    /// views and deliver get it when the group fills its rows, and the Take button reads it from
    /// the deliver on each click.
    /// </summary>
    private static Node Row(CompGUIInbox p_Inbox)
    {
        Text title = new() { style = _title };
        var deliver = new CompGUIDeliver();
        Node gift = Kit.AssetCard(88);
        Node take = Kit.Button("Take", RectShape.At(1, 0.5f, -14, 2, 140, 70), () => p_Inbox.Receive_Inbox(deliver), look: ButtonLook.Gold);
        Node left = Line("Left", out Text time), taken = Line("Taken", out Text day), kept = Line("Kept", out Text end);
        Node used = Kit.Icon("Used", RectShape.At(1, 0.5f, -54, 0, 58, 58), "icon/check-mark/Leaf");
        Node expired = Kit.Icon("Expired", RectShape.At(1, 0.5f, -54, 0, 58, 58), "icon/stopwatch/Silver");
        // Relies on Kit.Button making a child named "Label"; without it this fails while the row
        // is built.
        take.Find("Label")!.Add(new JGuiLocalization { strId = Str_Word_Take });
        (gift.Rect!.AnchorMin, gift.Rect.AnchorMax, gift.Rect.Position) = (new(0, 0.5f), new(0, 0.5f), new(58, 0));
        // All pieces that depend on the state. The array also adds them to the row at the end, so
        // a new piece belongs here to be both present and switched.
        Node[] parts = [left, taken, kept, take, used, expired];
        // The keys must match the words that CompGUIViewAssetInboxItemState applies. Each state
        // picks two pieces: one line of words below the title, and a button or icon on the right.
        var states = new CompGUIStateGroup
        {
            items = { ["Unused"] = Kit.Only(parts, left, take), ["Used"] = Kit.Only(parts, taken, used), ["Expired"] = Kit.Only(parts, kept, expired) },
        };
        return new Node("Mail", RectShape.Of(578, 108))
        {
            new Image { spriteName = "Letter" }, deliver, states,
            new CompGUIViewAssetInboxItemTitle { titleText = title },
            new CompGUIViewAssetInboxItemRemainTime { remainTimeText = time },
            new CompGUIViewAssetInboxItemUsedTime { dateText = day, formatter = new() { strFormatId = Str_UI_Inbox_OpenedAt } },
            new CompGUIViewAssetInboxItemExpireTime { dateText = end, formatter = new() { strFormatId = Str_UI_Inbox_KeptUntil } },
            new CompGUIViewAssetInboxItemAttachedAsset { attachedAsset = gift }, new CompGUIViewAssetInboxItemState { stateGroup = states },
            gift, new Node("Title", RectShape.Fill(116, 10, 170, 40)) { title },
        }.With(parts);

        // Time left, day taken and day of expiry share one rectangle, so no state may show two of
        // them.
        static Node Line(string p_Name, out Text o_Words) => Kit.Label(
            p_Name, RectShape.Fill(116, 70, 170, 10), out o_Words, _title with { Size = 19, Wraps = false, Color = Kit.Ink.WithAlpha(0.75f) });
    }
}
