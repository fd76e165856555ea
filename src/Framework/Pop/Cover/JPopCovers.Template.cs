/*
 * Builds the node trees of the waiting sign, the loading screen and the fader in code. Each Create
 * adds a canvas under the given root, hangs a full-size "Cover" node with a UiGroup into it, and
 * then adds the component that drives the cover, wired to the group and the parts it changes. The
 * caller gets that component back.
 */
namespace ROzuredura;

public sealed partial class JPopWaiting
{
    internal static JPopWaiting Create(Node p_Root)
    {
        Node canvas = JPop.Add_Canvas(p_Root, nameof(JPopWaiting), JCamera.JUICameraType.UITop, 1, out _);
        var group = new UiGroup();
        // The sign has a group of its own, shared with WaitingSign, so its alpha can change apart
        // from that of the whole cover.
        UiGroup signGroup = new();
        var background = new Image { fillsWindow = true };
        Node sign = new Node("Sign", RectShape.At(0.5f, 0, 0, 196, 84, 84))
        {
            signGroup, new WaitingSign { group = signGroup }, new Image { spriteName = "Panel_Navy" }, Kit.Egg(RectShape.Of(58, 58)),
        };
        canvas.Add(new Node("Cover", RectShape.Fill()) { group, background, sign });
        var waiting = new JPopWaiting { nestedCanvasGroup = group, bgImage = background, WaitingGo = sign };
        canvas.Add(waiting);
        return waiting;
    }
}

public sealed partial class JPopLoading
{
    internal static JPopLoading Create(Node p_Root)
    {
        Node canvas = JPop.Add_Canvas(p_Root, nameof(JPopLoading), JCamera.JUICameraType.UITop, 2, out _);
        var group = new UiGroup();
        canvas.Add(new Node("Cover", RectShape.Fill())
        {
            group, new Image { color = Color.Of(0x34286A), fillsWindow = true },
            new Node("Edge", RectShape.Fill()) { new Image { spriteName = "Vignette", catchesTouches = false, fillsWindow = true } },
            new Node("Light", RectShape.At(0.5f, 0.5f, 0, 60, 10, 10))
            {
                Kit.Rays(RectShape.Of(1100, 1100), 0.16f), Kit.Twinkles(RectShape.Of(10, 10), new(620, 620), 7),
            },
            Kit.Glimmer("Warmth", RectShape.At(0.5f, 0.5f, 0, 60, 520, 520), 0xFFB45C, 0.5f),
            new Node("Ground", RectShape.At(0.5f, 0.5f, 0, -32, 190, 44)) { new Image { spriteName = "Shadow_Round", catchesTouches = false } },
            Kit.Egg(RectShape.At(0.5f, 0.5f, 0, 66, 200, 200)),
            Kit.Label("Words", RectShape.At(0.5f, 0.5f, 0, -110, 620, 90), out Text text, Kit.TitleStyle),
        });
        // The component sits on the canvas beside the cover, not within it: JPopCover switches the
        // group's node off when it hides, and must itself stay active to run the next show. Its
        // WhenCreated already reaches for that node, so the group is put into the tree first.
        var loading = new JPopLoading { nestedCanvasGroup = group, loadingText = text };
        canvas.Add(loading);
        return loading;
    }
}

public sealed partial class JPopFader
{
    /// <summary>Over the battle and under all windows: who reads one is not disturbed, and who is asked something can answer.</summary>
    internal static JPopFader Create(Node p_Root)
    {
        Node canvas = JPop.Add_Canvas(p_Root, nameof(JPopFader), JCamera.JUICameraType.UI, 4, out _);
        var group = new UiGroup();
        // No colour is given here, as JPopFader sets one from faderColors when a fade starts from
        // rest.
        var image = new Image { fillsWindow = true };
        canvas.Add(new Node("Cover", RectShape.Fill()) { group, image });
        // The order of faderColors is what callers choose by: p_ColorIndex may be 0, 1 or 2, with
        // 0 as the default, and -1 leaves the colour alone. Moving an entry changes the colour of
        // existing fades.
        var fader = new JPopFader
        {
            fadeCanvasGroup = group, faderImage = image,
            faderColors = [Color.Of(0x140A2A), Color.Of(0x4A2A66), Color.Of(0x5A1838)],
        };
        canvas.Add(fader);
        return fader;
    }
}
