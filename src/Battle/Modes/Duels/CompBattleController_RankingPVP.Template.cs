/*
 * Builds the prefab of the ranked fight. The controller is made first, because the banner's
 * picture and label are written straight into its fields. The auto-play switch comes last: it
 * hangs on uiCanvas, which is there once MatchTemplate.Create has run with this controller.
 */
namespace ROzuredura;

public sealed partial class CompBattleController_RankingPVP
{
    [Template("BattleController/BattleController_RankingPVP_Prefab")]
    private static Node Template()
    {
        var match = new CompBattleController_RankingPVP { resultPrefab = static () => MatchResult.Create(p_HasScore: true) };
        Node start = MatchTemplate.Start(
            Kit.Glimmer("Light", RectShape.Of(460, 460), 0xFFC860, 0.8f),
            Kit.Picture("League", RectShape.At(0.5f, 1, 0, 0, 220, 220), out match.leagueIconImage),
            Kit.Panel("Ribbon", RectShape.At(0.5f, 0, 0, 0, 520, 104), "Panel_Header").With(
                Kit.Label("Name", RectShape.Fill(20, 8, 20, 18), out match.leagueNameText, Kit.GloryStyle with { Size = 52 })));
        Node root = MatchTemplate.Create(match, start);
        match.uiCanvas!.Node.Add(AutoPlaySwitch.Create(RectShape.At(1, 1, -14, -14, 82, 70), out match.autoPlaySwitch));
        return root;
    }
}
