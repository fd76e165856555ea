/*
 * Builds the defeat banner: a dark strip with a moon, a message and a stopwatch figure, all under
 * one body node. The component receives the two texts that its setters write to, and Entrance
 * receives strip, message, moon and line as parts of their own for the animator. Create then puts
 * the body under a canvas.
 */
namespace ROzuredura;

public sealed partial class CompGUIStageResultFail
{
    /// <summary>Nothing to be ashamed of: the team lies down and tries again.</summary>
    [Template("GUI/Prefab/GUIStageResult/GUIStageFailResult_Prefab")]
    private static Node Template()
    {
        TextStyle style = Kit.GloryStyle with { Size = 56, Color = Color.White, BottomColor = Color.Of(0xA9B8F0), OutlineColor = Color.Of(0x231848) };
        Node message = Kit.Label("Message", RectShape.At(0.5f, 0.5f, 0, 26, 640, 84), out Text messageText, style),
            time = Kit.Figure("Time", RectShape.Of(100, 40), "icon/stopwatch/Silver", out Text timeText);
        Node strip = Strip(170, 0x1A1740),
            moon = Kit.Icon("Moon", RectShape.At(0.5f, 1, 0, 46, 84, 84), "icon/night-sleep/Night"),
            line = new("Line", RectShape.At(0.5f, 0.5f, 0, -44, 400, 44)) { new HorizontalList { align = Align.Center }, time };
        // The body starts inactive, so the playOnEnable clip waits until the body is switched on.
        var body = new Node("Body", RectShape.At(0.5f, 0.77f, 0, 0, 720, 170), active: false)
        {
            new UiGroup { touches = false },
            new JAudio_ClipHolder { jAudioClip_List = [new() { name = "Defeat", volumeMultiply = 0.6f, playOnEnable = true }] }, strip, moon, message,
            line,
        };
        return Create(
            "GUIStageFailResult",
            new CompGUIStageResultFail { anim = Entrance(body, strip, message, moon, line), messageText = messageText, timeText = timeText }, body);
    }
}
