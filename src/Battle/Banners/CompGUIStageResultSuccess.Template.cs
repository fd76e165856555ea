/*
 * Builds the victory banner: a ribbon title over rays and confetti, a row with gold and time, a
 * tilted record stamp and an extra line of text. Template passes the parts that change to the
 * component, and only title and line to Entrance as parts of their own. Gold, stamp and extra are
 * handed over as nodes too, because the component's setters switch them on and off.
 */
namespace ROzuredura;

public sealed partial class CompGUIStageResultSuccess
{
    [Template("GUI/Prefab/GUIStageResult/GUIStageClearResult_Prefab")]
    private static Node Template()
    {
        Node title = Ribbon(Str_StageResult_Success);
        Node gold = Kit.Figure("Gold", RectShape.Of(100, 44), "Asset_Gold", out Text goldText, Kit.LabelStyle with { Color = Color.Of(0xFFE58A) }),
            time = Kit.Figure("Time", RectShape.Of(100, 44), "icon/stopwatch/Silver", out Text timeText);
        var line = new Node("Line", RectShape.At(0.5f, 0.5f, 0, -62, 600, 46))
        {
            new HorizontalList { spacing = 14, align = Align.Center }, gold, time
        };
        Node record = RecordStamp(RectShape.At(0.5f, 0.5f, 196, 106, 196, 54), Str_StageResult_Fastest);
        Node extra = Kit.Label("Extra", RectShape.At(0.5f, 0.5f, 0, -110, 600, 40), out Text extraText, _lineStyle);
        var body = new Node("Body", RectShape.At(0.5f, 0.77f, 0, 0, 720, 240), active: false)
        {
            new UiGroup { touches = false },
            new JAudio_ClipHolder { jAudioClip_List = [new() { name = "Victory", volumeMultiply = 0.6f, playOnEnable = true }] },
            Kit.Rays(RectShape.Of(760, 760)), Kit.Confetti(RectShape.At(0.5f, 0, 0, -40, 200, 20)), title, line,
            Kit.Twinkles(RectShape.At(0.5f, 0.5f, 0, 34, 10, 10), new(520, 110)), record, extra,
        };
        return Create("GUIStageClearResult", new CompGUIStageResultSuccess
        {
            anim = Entrance(body, title, line), goldGo = gold, goldText = goldText, timeText = timeText, newRecord = record, extraGo = extra,
            extraText = extraText,
        }, body);
    }

    /// <summary>
    /// Only the place and the words vary; the picture, the small label and the tilt stay the same
    /// for whoever asks for a stamp.
    /// </summary>
    internal static Node RecordStamp(RectShape p_Rect, string p_StrId)
    {
        var stamp = new Node("NewRecord", p_Rect)
        {
            new Image { spriteName = "Button_Red" },
            Kit.Localized(
                "Words", RectShape.Fill(12, 2, 12, 10), p_StrId, Kit.LabelStyle with { Size = 24, Wraps = false, SmallestSize = 14 }),
        };
        // The words are a child of the stamp, so this one turn of nine degrees tilts both
        // together.
        stamp.LocalRotation = Turn.FromDegrees(new(0, 0, -9));
        return stamp;
    }

    /// <summary>A red ribbon under a crown, its ends folded back.</summary>
    private static Node Ribbon(string p_StrId) => new("Ribbon", RectShape.At(0.5f, 0.5f, 0, 34, 470, 118))
    {
        Tail(0), Tail(1), Kit.Icon("Crown", RectShape.At(0.5f, 1, 0, 62, 104, 104), "icon/crown/Gold"),
        new Node("Plate", RectShape.Fill()) { new Image { spriteName = "Panel_Header" } },
        Kit.Localized("Title", RectShape.Fill(20, 2, 20, 14), p_StrId, Kit.GloryStyle with { Size = 70 }),
    };

    /// <summary>
    /// The side is 0 or 1 and doubles as the horizontal anchor. The offset changes sign with it,
    /// -66 at 0 and 66 at 1, so that the two tails mirror each other.
    /// </summary>
    private static Node Tail(int p_Side) => new("Tail", RectShape.At(p_Side, 0.5f, p_Side == 0 ? -66 : 66, -20, 130, 92))
    {
        new Image { spriteName = "Panel_Header", color = Color.Of(0xC8A0C0) }
    };
}
