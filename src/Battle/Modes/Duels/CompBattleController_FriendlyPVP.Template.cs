/*
 * Builds the prefab of the friendly fight: MatchTemplate.Create gets the controller, whose result
 * screen is made without a score, and a start banner of swords and localized words.
 */
namespace ROzuredura;

public sealed partial class CompBattleController_FriendlyPVP
{
    [Template("BattleController/BattleController_FriendlyPVP_Prefab")]
    private static Node Template() => MatchTemplate.Create(
        new CompBattleController_FriendlyPVP { resultPrefab = static () => MatchResult.Create(p_HasScore: false) },
        MatchTemplate.Start(
            Kit.Icon("Swords", RectShape.At(0.5f, 1, 0, 0, 200, 200), "icon/crossed-swords/Gold"),
            Kit.Localized("Words", RectShape.At(0.5f, 0, 0, 0, 660, 110), Str_UI_Match_Friendly, Kit.GloryStyle with { Size = 58 })));
}
