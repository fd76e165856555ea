namespace ROzuredura;

public sealed partial class JPopMessage
{
    private const float Margin = 28;

    /// <summary>How far below the upper edge the smallest stand: beneath the stage's sign.</summary>
    private const float BelowSign = 166;

    /// <summary>So much of a title stands out above its strip.</summary>
    private const float HeadingRise = 28;

    /// <summary>Below the button of the world boss and his name.</summary>
    private const float BelowBoss = 168;

    /// <summary>The height counts from the lower edge of the screen, 1 is the upper one. A small one leaves the battle behind it in sight.</summary>
    internal static JPopMessage Create(Node p_Root, float p_Height, Func<Animator> p_Motion, bool p_IsSmall = false)
    {
        Node canvas = JPop.Add_Canvas(p_Root, nameof(JPopMessage), JCamera.JUICameraType.UITop, 6, out _);
        canvas.Add(new UiGroup { touches = false });
        var field = new Node("Field", RectShape.Fill());
        canvas.Add(field);
        var strip = new JPopMessage
        {
            field = field,
            jPopMessageItem_List =
            [
                View(p_IsSmall ? 460 : 600, p_IsSmall ? 72 : 84, p_IsSmall ? 26 : 28, p_Motion()),
                p_IsSmall ? View(460, 92, 28, p_Motion()) : View(620, 100, 28, p_Motion(), RectShape.At(0.5f, 1, 0, -Kit.HudTop - BelowBoss, 0, 0)),
                View(400, 46, 20, p_Motion(), AtEdge()),
                p_IsSmall
                    ? View(560, 46, 20, Kit.FadeMotion(), AtEdge())
                    : View(600, 84, 28, Kit.FadeMotion(), RectShape.At(0.5f, 1, 0, -Kit.HudTop - 44, 0, 0)),
            ],
        };
        canvas.Add(strip);
        return strip;

        static RectShape AtEdge() => RectShape.At(0.5f, 1, 0, -BelowSign, 0, 0);

        JPopMessageItem View(float p_Width, float p_ViewHeight, float p_FontSize, Animator p_Animator, RectShape? p_Place = null)
        {
            RectShape place = p_Place ?? RectShape.At(0.5f, p_Height, 0, 0, 0, 0);
            place.SizeDelta = new(p_Width, p_ViewHeight);
            var item = new JPopMessageItem
            {
                restY = place.Position.Y, mostWidth = p_Width, iconRoom = p_ViewHeight + 4, margin = Margin, animator = p_Animator, jAudioClip_List = Kit.MessageSounds(),
            };
            var view = new Node("Message", place) { new UiGroup(), item, p_Animator, item.claim };
            foreach (string look in (ReadOnlySpan<string>)["Panel_Navy", "Button_Green", "Panel_Header"])
            {
                Node background = Kit.Panel(look, RectShape.Fill(), look);
                item.baseImage_List.Add(background);
                view.Add(background);
            }
            view.Add(new Node("Icon", RectShape.At(0, 0.5f, 14, 3, p_ViewHeight - 20, p_ViewHeight - 20)) { (item.iconImage = new Image { keepsShape = true }) });
            view.Add(Kit.Label(
                "Words", RectShape.Fill(Margin, 6, Margin, 12), out item.message,
                Kit.LabelStyle with { Size = p_FontSize, SmallestSize = 17 }));
            view.Add(item.heading = Heading(out item.title));
            field.Add(view);
            return item;
        }
    }

    /// <summary>On a tab of its own over the rim, as wide as its words, so that it can be read before everything.</summary>
    private static Node Heading(out Text o_Title)
    {
        Node words = Kit.Label(
            "Title", RectShape.Of(10, 34), out o_Title, Kit.TitleStyle with { Size = 22, Wraps = false, SmallestSize = 15 });
        o_Title.fitsWidth = true;
        return new("Heading", RectShape.At(0.5f, 1, 0, HeadingRise, 10, 36))
        {
            new Image { spriteName = "Pill", catchesTouches = false },
            new HorizontalList { padding = new(20, 0, 20, 2), fitsContent = true }, words
        };
    }
}
