/*
 * Builds the lower part of the settings screen and the component that brings it to life. Create
 * collects texts from Fact and buttons from Link, then hands them to a new CompGUISettingEtc. That
 * component writes the values and hides what has no target when it is created, so the tree here
 * holds every link, wanted or not.
 */
namespace ROzuredura;

public sealed partial class CompGUISettingEtc
{
    private static readonly TextStyle _style = Kit.BodyStyle with { Size = 19, AlignX = 0, Wraps = false, SmallestSize = 13 };

    /// <summary>Below the options: small print, links, and what one should not press by accident.</summary>
    internal static Node Create()
    {
        // Five facts in two columns make three rows: 3 * 28 + 2 * 2 = 88, the height given here. A
        // sixth still fits, a seventh needs more height.
        Node facts = new("Facts", RectShape.Of(592, 88)) { new GridList { columns = 2, cellSize = new(284, 28), spacing = new(8, 2) } };
        Text client = Fact(facts, "Version"), table = Fact(facts, "Tables"), uid = Fact(facts, "Player"), offset = Fact(facts, "Clock"),
            account = Fact(facts, "Account");
        Node links = new("Links", RectShape.Of(592, 54)) { new HorizontalList { spacing = 10, align = Align.Center } };
        Button home = Link(links, "HomePage"), terms = Link(links, "Terms"), mail = Link(links, "Mail"), inquiry = Link(links, "Inquiry");
        // Both buttons are made on every device. Each link component hides its own unless its
        // market is the current one, so at most one is seen.
        foreach ((string name, MarketPlatformType market) in new[] { ("GooglePlay", MarketPlatformType.Google), ("GameCenter", MarketPlatformType.Apple) })
        {
            Button connect = Link(links, name);
            connect.Node.Add(new CompGUISettingAccountLink { button = connect, market = market });
        }
        Button finish = new();
        Node pending = new("Pending", RectShape.Of(592, 56))
        {
            Kit.Localized("Name", RectShape.Fill(10, 0, 300, 0), Str_UI_Setting_ResetPurchaseWaiting, _style with { Size = 25, SmallestSize = 14 }),
            Kit.WordButton("Finish", RectShape.At(1, 0.5f, 0, 0, 284, 52), Str_UI_Setting_ResetPurchaseWaitingPopupButton, finish, ButtonLook.Gold, 22),
        };
        // The component sits on the facts, which it leaves shown; the rows that it may switch off
        // are the links and the pending purchase.
        facts.Add(new CompGUISettingEtc
        {
            clientVersionText = client, tableVersionText = table, uidText = uid, utcOffsetText = offset, dozaPlayerIdText = account,
            homepagebutton = home, agreementbutton = terms, emailButton = mail, inquiryButton = inquiry,
            pendingProductCancelButton = finish, etc2Parent = pending,
        });
        Node end = new("End", RectShape.Of(592, 50))
        {
            Kit.WordButton("Withdrawal", RectShape.At(1, 0.5f, -12, 0, 284, 50), Str_UI_Setting_WithdrawalTitle, FromGUI_WithdrawalButton_OnClick, ButtonLook.Red, 21),
        };
        // The height of 88 is only a start, as the list fits itself to its content and closes up
        // when a row is hidden.
        return new("Etc", RectShape.Of(592, 88)) { new VerticalList { spacing = 12, fitsContent = true }, links, pending, facts, end };
    }

    /// <summary>
    /// The name serves as node name and as the end of the string id: "Clock" looks up
    /// Str_UI_Setting_Clock. Renaming one needs the matching string.
    /// </summary>
    private static Text Fact(Node p_Facts, string p_Name)
    {
        var value = new Text { style = _style };
        p_Facts.Add(new Node(p_Name, RectShape.Of(284, 28))
        {
            Kit.Localized("Name", RectShape.Fill(10, 0, 150, 0), $"Str_UI_Setting_{p_Name}", _style), new Node("Value", RectShape.Fill(140, 0, 0, 0)) { value },
        });
        return value;
    }

    /// <summary>
    /// Four links of 140 with three gaps of 10 take 590 of the row's 592. The name also completes
    /// the string id, as in Fact.
    /// </summary>
    private static Button Link(Node p_Links, string p_Name)
    {
        var button = new Button();
        p_Links.Add(Kit.WordButton(p_Name, RectShape.Of(140, 52), $"Str_UI_Setting_{p_Name}", button, ButtonLook.Blue, 20));
        return button;
    }
}
