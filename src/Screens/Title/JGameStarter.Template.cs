/*
 * Builds the title scene in code: a canvas with the title and both logos, the title object and the
 * music beside it, and the JGameStarter that drives them. Scene collects the pieces from the
 * helpers, which hand out inner parts such as the button through out parameters. The same objects
 * are placed in the tree and set on the starter, so it needs no lookup by name. What is visible
 * when is decided by JGameStarter, which hides the panels when created.
 */
namespace ROzuredura;

public sealed partial class JGameStarter
{
    private static readonly Color _night = Color.Of(0x140A2A);
    private static readonly TextStyle _smallStyle = new() { Size = 17, Color = Color.White.WithAlpha(0.8f), Outline = 2 };

    [Template("Scene/" + JKernel.JGameStarterSceneName)]
    private static Node Scene()
    {
        // Made before the tree, because the starter below needs references to the same nodes.
        Node titleObject = TitleWorld.Create(), publisher = Publisher(), developer = Developer();
        Node logo = TitleLogo.Create("Logo", ROzureduraConfig.GameTitle, JTableManager.Get_String(Str_System_Title_Ribbon));
        Node progress = Progress(out TitleProgress titleProgress), tap = Tap(out Button button);
        // The starter shows and hides this node as a whole. The info text is there even without
        // debug mode, only inactive, because the starter's Info writes to it in either case.
        var title = new Node("Title", RectShape.Fill())
        {
            Dusk(), new Node("Head", Kit.Column()) { new CompGUIFitHeight(), logo }, progress, tap,
            new Node("Info", RectShape.At(0, 1, 12, -12, 500, 700), active: JKernel.DebugMode) { Words(out Text info, _smallStyle) },
            new Node("Log", RectShape.At(0, 0, 14, 10, 500, 30)) { Words(out Text log, _smallStyle with { AlignY = 0 }) },
            new Node("Version", RectShape.At(1, 0, -14, 10, 200, 30))
            {
                new Text { text = ROzureduraConfig.Instance.clientVersion, style = _smallStyle with { AlignX = 1, AlignY = 0 } },
            },
        };
        var canvas = new Canvas();
        var music = new JAudio_ClipHolder
        {
            jAudioClip_List = [new() { name = "Music/Title", audioType = JAudio.AudioType.BGM, loop = true, fadeIn = 1 }],
        };
        // The title object stands beside the canvas and not inside it, so showing the title means
        // switching on both. No logos by country are given here, so the starter's list stays empty
        // and Show_TitleLogo keeps the default.
        return new(nameof(JGameStarter))
        {
            new Node("Canvas", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UI) { canvas, title, publisher, developer },
            titleObject, music,
            new JGameStarter
            {
                mainCanvas = canvas, logoPanel_Publisher = publisher, logoPanel_Developer = developer, titlePanel = title, titleObject = titleObject,
                titleLogoDefault = logo, tapToStart = tap, tapToStartButton = button,
                infoText = info, logText = log, jAudio_ClipHolder = music, titleProgress = titleProgress,
            },
        };
    }

    private static Node Publisher() => new("Publisher", RectShape.Fill())
    {
        new Image { color = Color.Of(0xFFF6E6), fillsWindow = true },
        Kit.Icon("Sign", RectShape.At(0.5f, 0.5f, 0, 70, 190, 190), "icon/fluffy-flame/Ember"),
        Kit.Label(
            "Name", RectShape.At(0.5f, 0.5f, 0, -90, 640, 120), "doza",
            new TextStyle { Size = 104, Color = Color.Of(0xFF7A4C), BottomColor = Color.Of(0xD23A5A), AlignX = 0.5f, AlignY = 0.5f }),
    };

    private static Node Developer() => new("Developer", RectShape.Fill())
    {
        new Image { color = Color.Of(0x2B2052), fillsWindow = true },
        new Node("Light", RectShape.Of(760, 760))
        {
            new Image { spriteName = "Glow", color = Color.Of(0x7A5AE0, 0.6f), glows = true, catchesTouches = false },
        },
        new Node("Orb", RectShape.At(0.5f, 0.5f, 0, 90, 260, 260)) { new ModelView { modelName = "orb", hasShadow = false } },
        Kit.Label("Name", RectShape.At(0.5f, 0.5f, 0, -110, 640, 90), "Orbel", Kit.TitleStyle with { Size = 76, Outline = 6 }),
    };

    /// <summary>Dark enough below for words to be read.</summary>
    private static Node Dusk()
    {
        var dusk = new Node("Dusk", RectShape.Band(0, 170, 340))
        {
            new Image { spriteName = "Fade", color = _night.WithAlpha(0.85f), catchesTouches = false, fillsWindow = true },
        };
        // The pivot goes to the middle so that the half turn below flips the fade upside down in
        // its place; about another point the band would swing away.
        dusk.Rect!.Pivot = new(0.5f);
        dusk.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.PI);
        return dusk;
    }

    private static Node Progress(out TitleProgress o_Progress)
    {
        // Made ahead of the tree, as TitleProgress needs this very image. It starts empty.
        var bar = new Image { spriteName = "Bar_Gold", fillKind = FillKind.Horizontal, fillAmount = 0, catchesTouches = false };
        // Starts inactive, so no empty bar is seen while the title fades in, before the main steps
        // begin.
        var node = new Node("Progress", RectShape.At(0.5f, 0, 0, 96, 520, 90), active: false)
        {
            new Node("Words", RectShape.Fill(0, 0, 0, 36)) { Words(out Text words, Kit.LabelStyle with { Size = 28 }) },
            new Node("Bar", RectShape.Band(0, 0, 26))
            {
                new Image { spriteName = "Bar_Back", catchesTouches = false },
                new Node("Fill", RectShape.Fill(4)) { bar },
            },
        };
        // Comes last because it needs the bar and the words made above; the same expression fills
        // the out parameter.
        node.Add(o_Progress = new TitleProgress { barImage = bar, wordsText = words });
        return node;
    }

    /// <summary>The whole screen takes the touch.</summary>
    private static Node Tap(out Button o_Button) => new("Tap", RectShape.Fill())
    {
        new Image { color = Color.Clear }, (o_Button = new Button()),
        new Node("Prompt", RectShape.At(0.5f, 0, 0, 120, 640, 80))
        {
            Kit.Bounce(new(0, 14)), Kit.Localized("Words", RectShape.Fill(), Str_System_Title_Tap, Kit.TitleStyle with { Size = 44, Outline = 6 }),
        },
    };

    /// <summary>
    /// Returns the same text that it hands out, so one expression places it in the tree and keeps a
    /// reference for the starter.
    /// </summary>
    private static Text Words(out Text o_Text, TextStyle p_Style) => o_Text = new Text { style = p_Style };
}
