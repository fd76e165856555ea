/*
 * Lays out one window with the input widgets on top and a long scrolling list below. WhenCreated
 * builds the whole tree once, and each helper returns a finished node for it. Only Buttons is
 * given parts made elsewhere, the title and the slider, so that a press can show the slider's
 * value in the header.
 */
namespace ROzuredura;

/// <summary>Every widget once, to be tried by hand.</summary>
internal sealed class WidgetPage : Component
{
    /// <summary>
    /// Enough to need scrolling: 40 rows of 90 and 39 gaps of 6 come to 3834 units.
    /// </summary>
    private const int Rows = 40;

    private static readonly TextStyle _left = Kit.BodyStyle with { AlignX = 0 };

    protected override void WhenCreated()
    {
        Node field = Kit.InputField("Name", RectShape.Of(1, 76), out _, out Text hint), header = Kit.Header(out Text title);
        (title.text, hint.text) = ("Widgets", "Type here, 한국어도");
        // The order in this initialiser matters: the slider is declared by its own entry and used
        // by Buttons two entries later. The five fields are 342 high and their four gaps 72, so
        // 414 of the 420 units are taken. Another field needs a taller band.
        Node.Add(new Node("Widgets", RectShape.Fill())
        {
            new Canvas(), new Image { color = Color.Of(0x3D3070) },
            new Node("Window", RectShape.Fill(30, 90, 30, 40))
            {
                new Image { spriteName = "Panel_Cream" },
                header,
                new Node("Fields", RectShape.Band(1, -70, 420, 44))
                {
                    new VerticalList { spacing = 18, fillsAcross = true },
                    field, Kit.Slider("Slider", RectShape.Of(1, 56), out Slider slider), Choices(), Buttons(title, slider), Masked(),
                },
                List(),
            },
        });
    }

    /// <summary>
    /// The slider is read at the press, not when the button is built. A value of 0.5 puts 0.50 in
    /// the title.
    /// </summary>
    private static Node Buttons(Text p_Title, Slider p_Slider)
    {
        Node locked = Kit.Button("Locked", RectShape.Of(1, 1), static () => { }, "Locked", ButtonLook.Gold);
        // Set on the component after the button is made, so the gold look is seen in its locked
        // state.
        locked.Get<Button>()!.interactable = false;
        return new("Buttons", RectShape.Of(1, 80))
        {
            new HorizontalList { spacing = 16, sharesLength = true, fillsAcross = true },
            Kit.Button("Value", RectShape.Of(1, 1), () => p_Title.text = $"{p_Slider.value:0.00}", "Value"),
            locked, Menu(),
        };
    }

    private static Node Menu()
    {
        // One text in two roles: the dropdown refers to it as its caption, and the Caption node
        // below puts it on the screen.
        var caption = new Text { style = Kit.LabelStyle };
        // Panel and row are functions, so each call yields new nodes. The panel starts with height
        // 0 and fits its content: three options of 54 need 162 before padding.
        var menu = new Dropdown
        {
            options = ["Level", "Rarity", "Name"], caption = caption,
            panel = static () => new("Panel", RectShape.Of(190, 0))
            {
                new Image { spriteName = "Panel_Navy" },
                new VerticalList { rowHeight = 54, padding = 10, fitsContent = true },
            },
            row = static () => new("Option", RectShape.Of(170, 54)) { new Button(), new Text { style = Kit.LabelStyle } },
        };
        return new("Menu", RectShape.Of(1, 1))
        {
            new Image { spriteName = "Button_Violet" }, menu,
            new Node("Caption", RectShape.Fill(0, 0, 0, 8)) { caption },
        };
    }

    private static Node Choices()
    {
        // The same group is given to all three toggles, which ties them together as one choice. It
        // sits on the parent node.
        var group = new ToggleGroup();
        var choices = new Node("Choices", RectShape.Of(1, 60)) { group, new HorizontalList { spacing = 20, align = Align.Center } };
        foreach (string name in new[] { "Fire", "Water", "Tree" })
        {
            // The negative margin makes the glow 72 wide around a choice of 60. It catches no
            // touches, so it cannot take them from the toggle.
            var mark = new Node("Mark", RectShape.Fill(-6)) { new Image { spriteName = "Glow", glows = true, catchesTouches = false } };
            choices.Add(new Node(name, RectShape.Of(60, 60)) { mark, new Node("Icon", RectShape.Fill()) { new Image { spriteName = name } }, new Toggle { mark = mark, group = group, isOn = name == "Fire" } });
        }
        return choices;
    }

    /// <summary>
    /// The dragon is 110 wide in a shield of 70, so 20 on each side shows whether the mask cuts.
    /// The other two show partial fills: 0.6 of 200 is 120.
    /// </summary>
    private static Node Masked() => new("Masked", RectShape.Of(1, 70))
    {
        new HorizontalList { spacing = 20, align = Align.Center },
        new Node("Shield", RectShape.Of(70, 70))
        {
            new Image { spriteName = "Shield", isMask = true },
            new Node("Dragon", RectShape.Of(110, 110)) { new Image { spriteName = "Dragon" } },
        },
        new Node("Round", RectShape.Of(70, 70)) { new Image { spriteName = "Fire", fillKind = FillKind.Radial, fillAmount = 0.7f } },
        new Node("Half", RectShape.Of(200, 30)) { new Image { spriteName = "Button_Green", fillKind = FillKind.Horizontal, fillAmount = 0.6f } },
    };

    private static Node List()
    {
        // Begins with no height and grows with its rows.
        var content = new Node("Content", RectShape.Band(1, 0, 0))
        {
            new VerticalList { rowHeight = 90, spacing = 6, padding = 6, fillsAcross = true, fitsContent = true },
        };
        for (int i = 1; i <= Rows; i++)
        {
            // The label keeps 200 free at the right, more than the 164 that the button and its
            // margin take.
            content.Add(new Node($"Row{i}", RectShape.Of(1, 90))
            {
                new Image { spriteName = "Panel_Row" },
                Kit.Label("Name", RectShape.Fill(30, 0, 200, 6), $"비취 수호룡 {i}", _left),
                Kit.Button("Up", RectShape.At(1, 0.5f, -14, 2, 150, 66), static () => { }, "1,800"),
            });
        }
        // Made first because the scroll view refers to it while the track holds it as a child.
        var bar = new Node("Bar", RectShape.Fill()) { new Image { color = Kit.Ink.WithAlpha(0.5f) } };
        // Starts 510 below the top: the fields begin at 70 and are 420 high, which leaves a gap of
        // 20.
        return new("List", RectShape.Fill(44, 510, 44, 40))
        {
            new Image { spriteName = "Panel_Inset" },
            new Node("View", RectShape.Fill(6)) { new UiClip(), new ScrollView { content = content, bar = bar }, content },
            new Node(
                "Track",
                new RectShape { AnchorMin = new(1, 0), AnchorMax = Vector2.One, SizeDelta = new(8, -20), Position = new(8, 0) }) { bar },
        };
    }
}
