namespace ROzuredura;

public static partial class Kit
{
    /// <summary>Between what lies one below the other in a panel.</summary>
    public const float PanelSpacing = 16;

    /// <summary>The modal window: a body between the title and the buttons, as high as it needs.</summary>
    public static Node PopWindow(JPopWindowItem item, params ReadOnlySpan<Node> body)
    {
        var window = new Node("Window", RectShape.Of(628, 360))
        {
            new Image { spriteName = "Panel_Cream" }, new UiGroup(), new WindowFit(), (item.animator = PopMotion()),
            new VerticalList { padding = new(50, 78, 50, 42), spacing = 26, fitsContent = true },
        };
        window.With(body).Add(new Node("Buttons", RectShape.Of(528, 88))
        {
            new HorizontalList { spacing = 22, align = Align.Center },
            Button("Sub", RectShape.Of(252, 88), out item.subButton, out item.subButtonText, ButtonLook.Blue),
            Button("Confirm", RectShape.Of(252, 88), out item.confirmButton, out item.confirmButtonText, isConfirm: true),
        });
        window.Add(item.titleGroup = Header(out item.titleText));
        window.Add(Countdown(item));
        window.Add(CloseButton(out item.closeButton));
        return window;
    }

    /// <summary>A panel that opens inside a screen. Its cross and the back key close it.</summary>
    public static Node Pop(string name, string titleId, params ReadOnlySpan<Node> body)
    {
        Node pop = Pop(name, out Text title, body);
        title.Node.Add(new JGuiLocalization { strId = titleId });
        return pop;
    }

    /// <summary>The same with a title that is no fixed text, such as somebody's name.</summary>
    public static Node Pop(string name, out Text title, params ReadOnlySpan<Node> body)
    {
        Node window = PanelWindow(out title, out Button close, covered: HudTop).With(body);
        Node pop = new Node(name, RectShape.Fill(), active: false) { new CompGUIPop(), Cover(out _, 0.66f), window };
        close.onClick.Add(() => pop.SetActive(false));
        return pop;
    }

    /// <summary>The same on a canvas of its own, for the battle's menu: closing it is the end of it.</summary>
    public static Node PopPanel(string name, string titleId, params ReadOnlySpan<Node> body) => PopPanelOn("Panel_Cream", name, titleId, body);

    /// <summary>The same made of something else than paper.</summary>
    public static Node PopPanelOn(string spriteName, string name, string titleId, params ReadOnlySpan<Node> body)
    {
        var pop = new Node(name) { new CompGUIPop { destroyOnBack = true }, new JUI_AssignCameraToCanvasByLayer() };
        Node window = PanelWindow(out Text title, out Button close, spriteName).With(body);
        title.Node.Add(new JGuiLocalization { strId = titleId });
        pop.Add(new Node("Canvas", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UIPopup) { new Canvas { order = 4 }, Cover(out _, 0.66f), window });
        close.onClick.Add(pop.Destroy);
        close.Node.Add(WayBack());
        return pop;
    }

    /// <summary>Somebody who sits on a panel's left corner, if he is among what lies in it.</summary>
    public static Node Guest(string modelName, string state)
    {
        var model = new ModelView { modelName = modelName, turn = -26, fill = 0.66f, hasShadow = false };
        model.Play(state);
        return new("Guest", RectShape.At(0, 1, -6, 128, 164, 164).Free()) { model };
    }

    private static Node PanelWindow(out Text title, out Button close, string spriteName = "Panel_Cream", float covered = 0)
    {
        Animator motion = PopMotion();
        motion.StateOnEnable = "Show";
        Node header = Header(out title), cross = CloseButton(out close);
        return new("Window", RectShape.Of(660, 300))
        {
            new Image { spriteName = spriteName }, new UiGroup(), new WindowFit(covered), motion,
            new VerticalList { padding = new(34, 66, 34, 38), spacing = PanelSpacing, fillsAcross = true, fitsContent = true }, header, cross,
        };
    }

    public static Node PopMessage(JPopWindowItem item) =>
        new("Message", RectShape.Of(528, 60)) { (item.messageText = new Text { style = BodyStyle, fitsHeight = true }) };

    /// <summary>A window view of its own, for those who fill the modal window themselves. It may have a title of its own too.</summary>
    public static Node PopItem(Component content, JPopWindowItem item, string titleId, params ReadOnlySpan<Node> body)
    {
        Node window = PopWindow(item, body);
        if (titleId != "")
        {
            item.titleText!.Node.Add(new JGuiLocalization { strId = titleId });
            item.titleText = null;
            item.titleGroup = null;
        }
        return new(content.GetType().Name)
        {
            item, content, new JUI_AssignCameraToCanvasByLayer(),
            new Node("Canvas", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UIPopup) { new Canvas { order = 6 }, window },
        };
    }

    /// <summary>A clock on the corner: its ring runs out.</summary>
    private static Node Countdown(JPopWindowItem item)
    {
        var ring = new Image { spriteName = "Round_Gold", fillKind = FillKind.Radial, catchesTouches = false };
        item.remainLifeTimeFillAmountImage.Add(ring);
        return new("Countdown", RectShape.At(0, 1, -16, 40, 84, 84).Free())
        {
            new Node("Ring", RectShape.Fill()) { ring },
            new Node("Seconds", RectShape.Fill(8))
            {
                new Image { spriteName = "Round_Dark", catchesTouches = false },
                (item.remainLifeTimeText = new Text { style = LabelStyle with { Size = 28 } }),
            },
        };
    }
}
