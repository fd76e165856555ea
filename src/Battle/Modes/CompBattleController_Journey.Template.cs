/*
 * Builds the node tree of the journey, the veil that covers the change between steps, and the
 * result panel. Before each step but the first, the controller writes the number on the veil,
 * plays the first switch and waits until it is done. It plays the second once the next step has
 * faded in. Result is called when the journey ends and its end was accepted.
 */
namespace ROzuredura;

public sealed partial class CompBattleController_Journey
{
    /// <summary>So long the milestone is seen before the road goes on.</summary>
    private const float VeilSeconds = 1.1f;

    /// <summary>It stays in sight while the cover hides how the land changes.</summary>
    private const int OverCover = 5;

    [Template("BattleController/BattleController_Journey_Prefab")]
    private static Node Template()
    {
        Node plate = new("StageName", RectShape.At(0.5f, 1, 20, -14, 300, 64))
        {
            new UiGroup { touches = false }, new Image { spriteName = "Panel_Navy" },
            Kit.Label("Name", RectShape.Fill(16, 4, 16, 8), out Text title, Kit.TitleStyle with { Size = 28, SmallestSize = 14 }),
        };
        Node veil = Veil(out Text number);
        // Both switches act on the one veil: the first leaves it shown and is done after 1.1
        // seconds, which the controller waits out; the second hides it without delay.
        JGameObject_SetActive on = Switch(veil, true, VeilSeconds), off = Switch(veil, false, 0);
        var controller = new CompBattleController_Journey
        {
            resultPrefab = Result, fadeSwitchOn = on, fadeSwitchOff = off, stageText = title, stageClearText = number,
        };
        Node root = ModeTemplate.Create_ForWaves(controller, "Battle", CompBattleUIRemainTime.Add).With(on, off);
        controller.uiCanvas!.Node.With(plate);
        // The veil gets a canvas of its own, so OverCover applies to it and not to the stage plate
        // in uiCanvas.
        root.Add(new Node("Dusk", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UI) { new Canvas { order = OverCover }, veil });
        // Start_Stage runs again for each step, and a fresh team would undo the wounds and losses
        // that are carried along the road.
        root.Get<CompBattleGoodPartySpawn>()!.spawnOnce = true;
        return root;
    }

    private static JGameObject_SetActive Switch(Node p_Veil, bool p_IsOn, float p_Seconds) => new()
    {
        gameObjectInfo_List = [new() { gameObject = p_Veil, initialActive = true, actionInfo_List = [new() { delay = p_Seconds, on = p_IsOn }] }],
    };

    /// <summary>Dusk falls over the road, and a milestone stands in it.</summary>
    private static Node Veil(out Text o_Number)
    {
        Animator motion = Kit.JumpMotion();
        // The veil starts inactive and is hidden again after each change, so every showing enables
        // it anew and plays the jump from this state.
        motion.StateOnEnable = "Show";
        return new("Veil", RectShape.Fill(), active: false)
        {
            new UiGroup { touches = false }, new Image { color = Color.Of(0x140A2A, 0.72f), fillsWindow = true },
            new Node("Light", RectShape.At(0.5f, 0.58f, 0, 0, 0, 0)) { Kit.Rays(RectShape.Of(900, 900)) },
            new Node("Milestone", RectShape.At(0.5f, 0.58f, 0, 0, 240, 240))
            {
                motion, Kit.Icon("Sign", RectShape.Fill(), "icon/wooden-sign/Amber"),
                Kit.Label("Number", RectShape.At(0.5f, 0.5f, 0, 12, 200, 120), out o_Number, Kit.GloryStyle with { Size = 104 }),
            },
        };
    }

    /// <summary>As many flags as milestones lie behind the team.</summary>
    private static Node Result(int p_ClearStep, bool p_IsRoadEnd)
    {
        // One flag stands beside a number, which is stageIndex and rises only with a victory. A
        // team that falls in the fourth step sees 3 under the camp title; a road of 10 steps won
        // to the end shows 10, the road's end title and confetti.
        Node way = new("Way", RectShape.Fill())
        {
            Kit.Localized(
                "Title", RectShape.At(0.5f, 1, 0, -104, 690, 76), p_IsRoadEnd ? Str_UI_Journey_RoadEnd : Str_UI_Journey_Camp,
                Kit.GloryStyle with { Size = 54 }),
            Kit.Icon("Flag", RectShape.At(0.5f, 1, -76, -190, 130, 130), "icon/flying-flag/Leaf"),
            Kit.Label("AmountText", RectShape.At(0.5f, 1, 60, -190, 200, 130), $"{p_ClearStep}", Kit.GloryStyle with { Size = 108 }),
        };
        if (p_IsRoadEnd) way.Add(Kit.Confetti(RectShape.At(0.5f, 0.5f, 0, -100, 10, 10), 80, 1200));
        return CompGUIPartyMemberDamageRanking.Panel(way);
    }
}
