namespace ROzuredura;

/// <summary>
/// Lets the player see what his team does to the enemy: numbers, a kick of the camera when a blow is heavy, and coins out of the
/// fallen. Nothing of it changes the fight.
/// </summary>
public sealed class CompBattleBlows : Component, IBattleControllerEvent_OnAwake
{
    private const double NumberPause = 0.05, KickPause = 0.45;

    /// <summary>Above it the player reads his counters.</summary>
    private const float CounterHeight = 0.85f;
    private const float CriticalKick = 0.12f, BossFallKick = 0.6f;

    private static readonly HostStatic<CompBattleBlows?> _instance = new(static () => null);

    private readonly TemplateRef<JPoolObject> _dust = EffectTemplates.Of(AttributeId.Neutral, BattleEffect.Dust, 0);
    private CompSkyFieldCamera? _camera;
    private CompBattleDrag? _drag;
    private CoinFlight? _coins;
    private double _nextNumber, _nextKick;
    private float _side;

    public static CompBattleBlows? Instance => _instance.Value;

    public int OrderOfIBattleController => 0;

    protected override void WhenCreated() => _instance.Value = this;

    protected override void WhenDestroyed()
    {
        if (_instance.Value == this) _instance.Value = null;
    }

    void IBattleControllerEvent_OnAwake.Run()
    {
        _camera = Node.Get<CompBattleGameCamera_SkyAndGround>()?.compSkyFieldCamera;
        _drag = Node.Get<CompBattleDrag>();
        _coins = Node.GetInChildren<CoinFlight>(true);
        JPool.Create_Pool(_dust.Prototype, 2, p_Label: "Campaign");
    }

    /// <summary>
    /// The player who holds a dragon wants to see its numbers alone, and no field is readable under more than so many. Each stands a
    /// little beside the one before.
    /// </summary>
    public bool May_ShowNumber(Vector3 p_Position, bool p_IsCritical, out float o_Side)
    {
        double now = Node.Stage.Time.Game;
        o_Side = _side = _side > 0.3f ? -0.45f : _side + 0.3f;
        if (_drag is { SelectedCompActorUid: not -1 } || (now < _nextNumber && !p_IsCritical)) return false;
        if (_camera?.mainCamera.ToViewport(p_Position).Y > CounterHeight) return false;
        _nextNumber = now + NumberPause;
        return true;
    }

    public void Follow(CompActor p_Target, bool p_IsCritical, bool p_IsFallen)
    {
        bool isBoss = p_Target.PartyMember?.subTableItem.characterType == CharacterType.Boss;
        if (p_IsFallen) _coins?.Drop(p_Target.Node.Position, isBoss ? 18 : 3);
        if (isBoss && p_IsFallen) Kick(BossFallKick);
        else if (p_IsCritical && (isBoss || p_IsFallen)) Kick(CriticalKick);
    }

    /// <summary>Where something comes down on the ground.</summary>
    public void Raise_Dust(Vector3 p_Position, float p_Size = 1) =>
        JPool.Spawn(_dust.Prototype, p_Position + new Vector3(0, 0.1f, 0), Quaternion.Identity, new(p_Size));

    /// <summary>As strong as the player likes it.</summary>
    public void Kick(float p_Strength)
    {
        double now = Node.Stage.Time.Game;
        if (now < _nextKick || UserSettings.cameraShakeAmount.Value <= 0) return;
        _nextKick = now + KickPause;
        _camera?.Shake(UserSettings.cameraShakeAmount.Value * p_Strength);
    }
}
