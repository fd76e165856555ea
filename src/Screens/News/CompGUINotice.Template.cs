/*
 * Builds the node tree of the notice board and connects it to a new CompGUINotice. Sheet makes the
 * paper with the text and the reward button, Strip the two small notes, and Tabs the pair of tabs.
 * They return nodes to lay out and pass the components inside them back through out parameters,
 * which Template stores in the component. BoardLook.Create then puts everything on the board.
 */
namespace ROzuredura;

public sealed partial class CompGUINotice
{
    private static readonly TextStyle _small = Kit.BodyStyle with
    {
        Size = 19, Color = Kit.Ink.WithAlpha(0.7f), AlignX = 0, Wraps = false, SmallestSize = 12,
    };

    [Template("GUI/Prefab/GUINotice_Prefab")]
    private static Node Template()
    {
        Node sheet = Sheet(out Text date, out Text words, out ScrollView scroll, out Button read, out CompGUIAssetItem gift, out Node stamp);
        Node version = Strip(RectShape.At(0, 0, 50, 96, 250, 60), "Paper_Blue", out Text versionText);
        Node inspection = Strip(RectShape.At(0, 0, 50, 30, 400, 56), "Paper_Rose", out Text inspectionText);
        Node update = Kit.WordButton("Update", RectShape.At(0, 0, 50, 160, 250, 62), Str_System_GoToStoreButton, new Button(), ButtonLook.Gold, 22);
        // Both states name the same two parts, the button's image and the stamp, with opposite
        // values, so applying one undoes the other. A part listed in just one would keep its last
        // look.
        var notice = new CompGUINotice
        {
            gameVersionText = versionText, registrationDateText = date, contentText = words, scroll = scroll, getRewardButton = read,
            rewardAssetGo = gift.Node, updateButton = update, inspectionGo = inspection, inspectionText = inspectionText,
            compGUITabGroup = Tabs(out Node tabs),
            normalState = new() { { read.Node.Get<Image>(), "Button_Green" }, { stamp, false } },
            gotRewardState = new() { { read.Node.Get<Image>(), "Button_Grey" }, { stamp, true } },
        };
        update.Get<Button>()!.onClick.Add(notice.OnUpdateButtonClicked);
        return BoardLook.Create(
            "GUINotice", Str_UI_Notice_TabNews, "Room_Shop", notice, tabs, sheet,
            BoardLook.Photo(RectShape.At(1, 0, -70, 34, 150, 172), "dragon_neutral_rare_thimble_1", -7),
            BoardLook.Photo(RectShape.At(1, 0, -226, 42, 140, 160), "goddess_02", 5), version, inspection, update);
    }

    /// <summary>When it was pinned there, what it says, and a thank-you for reading.</summary>
    private static Node Sheet(out Text o_Date, out Text o_Words, out ScrollView o_Scroll, out Button o_Read, out CompGUIAssetItem o_Gift, out Node o_Stamp)
    {
        // The tree below fills this object's iconImage and countText through out arguments. o_Gift
        // hands out the same object, so it is complete when Sheet returns.
        var gift = new CompGUIAssetItem();
        Node paper = Kit.Panel("Paper", RectShape.Fill(), "Paper");
        // Just the paper is tilted. Date, words and button are its siblings, not its children, so
        // they stay level.
        paper.LocalRotation = Turn.FromDegrees(new Vector3(0, 0, 1.1f));
        Node text = Kit.Stack("Text", 0, new(0, 0, 16, 10), new Node("Words", RectShape.Of(0, 40))
        {
            (o_Words = new Text { style = Kit.BodyStyle with { Size = 25, AlignX = 0, AlignY = 1 }, fitsHeight = true }),
        });
        (o_Gift, o_Stamp) = (gift, Kit.Icon("Stamp", RectShape.At(1, 0, -10, 26, 108, 108), "icon/paw-heart/Rose", 14));
        // The bottom margin of 226 keeps clear of the notes below: the highest of them, the update
        // button, starts at 160 and is 62 tall, so it ends at 222.
        return new("News", RectShape.Fill(46, 166, 46, 226))
        {
            paper, Kit.Icon("Pin", RectShape.At(0.5f, 1, 0, 16, 46, 54), "Pin"),
            Kit.Label("Date", RectShape.Fill(44, 42, 44, 0), out o_Date, _small with { AlignY = 1 }),
            Kit.Scroll(RectShape.Fill(44, 80, 26, 136), text, out o_Scroll),
            new Node("Read", RectShape.At(0.5f, 0, 0, 30, 360, 92))
            {
                new Image { spriteName = "Button_Green" }, (o_Read = new Button()), Kit.GuideTarget("ReadNotice"),
                Kit.Localized("Words", RectShape.Fill(20, 4, 128, 13), Str_UI_Notice_Read, Kit.LabelStyle with { Size = 27, Wraps = false, SmallestSize = 16 }),
                new Node("Gift", RectShape.At(1, 0.5f, -14, 4, 118, 50))
                {
                    gift, Kit.Picture("Icon", RectShape.At(0, 0.5f, 0, 0, 50, 50), out gift.iconImage),
                    Kit.Label("Count", RectShape.Fill(54, 0, 0, 0), out gift.countText, Kit.LabelStyle with { Size = 26 }),
                },
            },
            o_Stamp,
        };
    }

    private static Node Strip(RectShape p_Rect, string p_Paper, out Text o_Words) =>
        Kit.Panel("Strip", p_Rect, p_Paper).With(Kit.Label("Words", RectShape.Fill(18, 2, 18, 6), out o_Words, _small with { AlignX = 0.5f, Wraps = true }));

    private static CompGUITabGroup Tabs(out Node o_Tabs)
    {
        Node news = Tab(Str_UI_Notice_TabNews, NotiInfoId.MainMenu_Notice), events = Tab(Str_UI_Notice_TabEvent, NotiInfoId.MainMenu_NoticeEvent);
        // The order in elements is the tab index: news is 0 and events 1, which is what
        // CompGUINotice.IsEvent compares with. Swapping them here would show the wrong notice
        // under each name.
        var group = new CompGUITabGroup { compTabButtonGroup = new CompElementGroup { elements = [news, events] } };
        o_Tabs = new Node("Tabs", RectShape.At(0.5f, 1, 0, -70, 560, 70))
        {
            new HorizontalList { spacing = 12, sharesLength = true, fillsAcross = true }, group, group.compTabButtonGroup, news, events,
        };
        return group;
    }

    private static Node Tab(string p_StrId, string p_NotiInfoId)
    {
        var face = new Image { spriteName = "Button_Violet" };
        // Selection shows in the face alone: enableState turns it gold, disableState violet. White
        // as disabledColor adds no tint of its own to that.
        var tab = new CompGUITabButton { button = new Button { disabledColor = Color.White } };
        (tab.enableState, tab.disableState) = (Kit.Looks(face, "Button_Gold"), Kit.Looks(face, "Button_Violet"));
        // No size of its own: the list in Tabs shares out its 560. Less 12 of spacing, two tabs
        // get 274 each.
        return new("Tab", RectShape.Of(0, 0))
        {
            face, tab, tab.button,
            Kit.Localized("Name", RectShape.Fill(12, 4, 12, 12), p_StrId, Kit.LabelStyle with { Size = 27, Wraps = false, SmallestSize = 16 }),
            Kit.Noti(p_NotiInfoId),
        };
    }
}
