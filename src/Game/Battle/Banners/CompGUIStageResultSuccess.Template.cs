/*
 * Builds the nodes of the banner for a cleared stage and ties them to the fields of its component.
 * The parts are made first and kept in variables, because the body, the entrance animation and the
 * component all need the same ones.
 */
namespace ROzuredura;

public sealed partial class CompGUIStageResultSuccess
{
    [Template("GUI/Prefab/GUIStageResult/GUIStageClearResult_Prefab")]
    private static Node Template()
    {
        Node title = Kit.Localized("Title", RectShape.At(0.5f, 0.5f, 0, 34, 560, 110), "Str_StageResult_Success", Kit.GloryStyle);
        Node gold = Kit.Figure("Gold", RectShape.Of(100, 44), "Asset_Gold", out Text goldText, Kit.LabelStyle with { Color = Color.Of(0xFFE58A) }), time = Kit.Figure("Time", RectShape.Of(100, 44), "icon/stopwatch/Silver", out Text timeText);
        var line = new Node("Line", RectShape.At(0.5f, 0.5f, 0, -44, 600, 46)) { new HorizontalList { spacing = 14, align = Align.Center }, gold, time };
        var record = new Node("NewRecord", RectShape.At(0.5f, 0.5f, 222, 92, 196, 54))
        {
            new Image { spriteName = "Button_Red" }, Kit.Localized("Words", RectShape.Fill(12, 2, 12, 10), "Str_StageResult_NewRecord", Kit.LabelStyle with { Size = 24, Wraps = false, SmallestSize = 14 }),
        };
        record.LocalRotation = Turn.FromDegrees(new(0, 0, -9));
        Node extra = Kit.Label("Extra", RectShape.At(0.5f, 0.5f, 0, -104, 600, 40), out Text extraText, _lineStyle), strip = Strip(190, 0x2B1252);
        // The body is made inactive, so its clip holder asks for the Victory sound when the body
        // is switched on and not when the banner is built.
        var body = new Node("Body", RectShape.At(0.5f, 0.77f, 0, 0, 720, 240), active: false)
        {
            new UiGroup { touches = false }, new JAudio_ClipHolder { jAudioClip_List = [new() { name = "Victory", volumeMultiply = 0.6f, playOnEnable = true }] },
            Kit.Rays(RectShape.Of(760, 760)), Kit.Confetti(RectShape.At(0.5f, 0, 0, -40, 200, 20)), strip, title, line, Kit.Twinkles(RectShape.At(0.5f, 0.5f, 0, 34, 10, 10), new(520, 110)), record, extra,
        };
        // The fields take the very nodes and texts that were placed above, so whoever writes to
        // them changes what is shown. A part that is replaced has to be replaced in both places.
        return Create("GUIStageClearResult", new CompGUIStageResultSuccess
        {
            anim = Entrance(body, strip, title, line), goldGo = gold, goldText = goldText, timeText = timeText, newRecord = record, extraGo = extra, extraText = extraText,
        }, body);
    }
}
