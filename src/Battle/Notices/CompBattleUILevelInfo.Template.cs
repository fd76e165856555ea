/*
 * Builds the two things the level display needs. Add places the level card on the battle canvas
 * and hands its level part and button to the component on the controller. LevelUp is the template
 * of the celebration panel: a medal with light, confetti, title and confirm button, whose changing
 * parts are stored in a JPopWindowItem for the component to drive.
 */
namespace ROzuredura;

public sealed partial class CompBattleUILevelInfo
{
    internal static void Add(Node p_Controller, Node p_Canvas)
    {
        var button = new Button();
        Node card = CompGUIGoddessLevelWithChallengeGrade.Card(
            RectShape.At(0, 1, 14, -10, 100, 100), out CompGUIGoddessLevelWithChallengeGrade level);
        card.With(button).With(Kit.GuideTarget("Profile"), Kit.Noti(NotiInfoId.BattleUI_GoddessLevel));
        p_Canvas.Add(card);
        p_Controller.Add(new CompBattleUILevelInfo { _compGUIGoddessLevelWithChallengeGrade = level, _goddessLevelWindowOpenButton = button });
    }

    [Template("GUI/Prefab/GUIPlayerLevelUp/GUIPlayerLevelUp_Prefab")]
    private static Node LevelUp()
    {
        // Made before the nodes, because their out arguments write straight into its fields.
        var item = new JPopWindowItem();
        Node medal = new("Medal", RectShape.At(0.5f, 0.5f, 0, -10, 230, 230))
        {
            new Node("Rim", RectShape.Fill()) { new Image { spriteName = "Round_Gold", catchesTouches = false } },
            new Node("Face", RectShape.Fill(12)) { new Image { spriteName = "Round_Dark", catchesTouches = false } },
            // No laurels: those are the grade's, which has another number.
            Kit.Label("Unit", RectShape.Fill(40, 26, 40, 150), out Text unit, Kit.GloryStyle with { Size = 40 }),
            Kit.Label("Level", RectShape.Fill(30, 68, 30, 20), out item.messageText, Kit.GloryStyle with { Size = 92 }),
        };
        // Fixed here, since a celebration rewrites only the title and the number below.
        unit.text = "Lv.";
        Node title = Kit.Label("Title", RectShape.At(0.5f, 1, 0, 20, 620, 96), out item.titleText, Kit.GloryStyle with { Size = 62 }),
            confirm = Kit.Button("Confirm", RectShape.At(0.5f, 0, 0, -74, 220, 80), out item.confirmButton, out item.confirmButtonText);
        item.confirmButtonText!.Node.Add(new JGuiLocalization { strId = Str_Word_Confirm });
        Node light = new("Light", RectShape.Of(10, 10)) { Kit.Rays(RectShape.Of(980, 980)), Kit.Shock(RectShape.Of(420, 420)) },
            scraps = Kit.Confetti(RectShape.At(0.5f, 0, 0, 0, 240, 20), 90, 1100);
        // Assigning item.animator also yields the motion, so one expression both stores it and
        // adds it to the body. GivesWay sits on a nested node, which is why the component searches
        // the children for it.
        var body = new Node("Body", RectShape.At(0.5f, 0.38f, 0, 0, 640, 300))
        {
            new UiGroup(), new Node("Moment", RectShape.Fill(0, -120, 0, -80)) { new GivesWay { weight = Weight.Celebration } },
            (item.animator = Kit.StampMotion(medal, light, scraps, title)), light, scraps, medal,
            Kit.Twinkles(RectShape.Of(10, 10), new(460, 300), 14), title, confirm,
        };
        // The item stands on the root, so switching its node off takes the whole canvas along.
        return new("GUIPlayerLevelUp")
        {
            item, new JAudio_ClipHolder { jAudioClip_List = [new() { name = "LevelUp" }] }, new JUI_AssignCameraToCanvasByLayer(),
            new Node("Canvas", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UI) { new Canvas { order = 4 }, body },
        };
    }
}
