/*
 * Sets up the scene of a duel on top of the common ModeTemplate. Create places the two teams at
 * opposite ends of the z axis, gives the controller its start and round panels, and adds score and
 * badges. Start builds an inactive panel of the kind that Create takes as p_Start.
 */
namespace ROzuredura;

/// <summary>The field of a fight between players, seen from the player's end.</summary>
internal static class MatchTemplate
{
    private const float PlayerZ = -5, OpponentZ = 5;

    public static Node Create(CompBattleController_Rounds p_Match, Node p_Start)
    {
        p_Match.goodAllyInfo.formationPos = new(0, 0, PlayerZ);
        p_Match.evilAllyInfo.formationPos = new(0, 0, OpponentZ);
        // Half a turn about the vertical axis, so that the two teams face each other.
        p_Match.evilAllyInfo.formationRot = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI);
        p_Match.startInfoGo = p_Start;
        // ModeTemplate runs both callbacks before it returns, so roundInfoGo is set when Create is
        // done.
        Node root = ModeTemplate.Create(p_Match, "Battle", (root, canvas) => MatchScore.Add(p_Match, root, canvas),
            (_, canvas) => canvas.With(p_Start, MatchUp.Create(out p_Match.roundInfoGo)));
        root.Get<CompBattleGameCamera_SkyAndGround>()!.isTravelling = false;
        return root.With(new MatchBadges());
    }

    /// <summary>Names the place before anybody comes.</summary>
    public static Node Start(params ReadOnlySpan<Node> p_Parts)
    {
        Animator motion = Kit.PopMotion();
        motion.StateOnEnable = "Show";
        return new Node("Start", RectShape.At(0.5f, 0.5f, 0, 60, 720, 330), active: false) { new UiGroup { touches = false }, motion }.With(p_Parts);
    }
}
