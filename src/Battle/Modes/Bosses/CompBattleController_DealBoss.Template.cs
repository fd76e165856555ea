/*
 * Builds the damage race's battle and its result panel. The banner is made first, since the
 * controller's fields and the canvas need the same nodes.
 */
namespace ROzuredura;

public sealed partial class CompBattleController_DealBoss
{
    [Template("BattleController/BattleController_DealBoss_Prefab")]
    private static Node Template()
    {
        Node banner = RoundBanner.Create(
            out Text number, Kit.Label("Title", RectShape.At(0.5f, 1, 0, 64, 600, 56), out Text title, Kit.GloryStyle with { Size = 44 }));
        return ModeTemplate.Create_ForWaves(
            new CompBattleController_DealBoss { resultPrefab = Result, roundInfoGo = banner, roundText = title, roundNumText = number }, "Battle",
            (_, canvas) => canvas.Add(banner), CompBattleUIRemainTime.Add, CompBattleUITotalDamage.Add);
    }

    /// <summary>
    /// Passed as a function, so the panel is built on demand. The controller fetches the total
    /// damage component from it and relies on finding it.
    /// </summary>
    private static Node Result() => CompGUIPartyMemberDamageRanking.Panel(
        Kit.Localized("Title", RectShape.At(0.5f, 1, 0, -92, 690, 68), Str_UI_MainMenu_DealBoss, Kit.GloryStyle with { Size = 50 }),
        CompGUIBattleTotalDamageResult.Create(RectShape.At(0.5f, 1, 0, -164, 560, 136)));
}
