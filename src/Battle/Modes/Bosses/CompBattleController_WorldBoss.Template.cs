/*
 * Builds the node tree of the world boss battle and its result panel. Template passes Result on as
 * a function, so the panel is made only when CR_StageEnd shows it. Result holds the parts for both
 * outcomes, and CR_StageEnd picks between them by the name of a state.
 */
namespace ROzuredura;

public sealed partial class CompBattleController_WorldBoss
{
    [Template("BattleController/BattleController_WorldBoss_Prefab")]
    private static Node Template()
    {
        Node plate = new("StageName", RectShape.At(0.5f, 1, 20, -14, 470, 70))
        {
            new UiGroup { touches = false }, new Image { spriteName = "Panel_Navy" },
            Kit.Label("Name", RectShape.Fill(20, 4, 20, 8), out Text title, Kit.TitleStyle with { Size = 23, SmallestSize = 14, Wraps = true }),
        };
        var controller = new CompBattleController_WorldBoss { titleText = title, resultPrefab = Result };
        Node root = ModeTemplate.Create_ForWaves(controller, "Rift", CompBattleUIRemainTime.Add, CompBattleUITotalDamage.Add);
        // The canvas is not among the values given to the controller above, so the plate joins it
        // only after Create_ForWaves has run.
        controller.uiCanvas!.Node.Add(plate);
        return root;
    }

    /// <summary>The eye looks on from above: shut after a victory, wide open after a defeat.</summary>
    private static Node Result()
    {
        Node won = Kit.Localized("Won", RectShape.At(0.5f, 1, 0, -172, 680, 130), Str_StageResult_Success, Kit.GloryStyle with { Size = 92 }),
            lost = Kit.Localized(
                "Lost", RectShape.At(0.5f, 1, 0, -330, 680, 90), Str_UI_WorldBoss_ResultLose,
                Kit.GloryStyle with { Size = 56, Color = Color.White, BottomColor = Color.Of(0xA9B8F0), OutlineColor = Color.Of(0x231848) }),
            light = Kit.Confetti(RectShape.At(0.5f, 0.5f, 0, -100, 10, 10), 80, 1200),
            eye = Kit.Icon("Eye", RectShape.At(0.5f, 1, 0, -140, 180, 180), "Rift_Eye");
        Node[] parts = [won, lost, light, eye];
        // The keys must match the "Win" and "Lose" that CR_StageEnd applies. A victory has its
        // title and the confetti, a defeat its own title and the eye.
        var states = new CompGUIStateGroup { items = { ["Win"] = Kit.Only(parts, won, light), ["Lose"] = Kit.Only(parts, lost, eye) } };
        return CompGUIPartyMemberDamageRanking.Panel(new Node("Verdict", RectShape.Fill()) { states }.With(parts));
    }
}
