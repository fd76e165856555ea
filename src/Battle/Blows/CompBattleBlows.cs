namespace ROzuredura;

/// <summary>
/// Lets the player feel what his team does to the enemy: a kick of the camera when a blow is heavy, and coins out of the
/// fallen. Nothing of it changes the fight.
/// </summary>
public sealed class CompBattleBlows : Component, IBattleControllerEvent_OnAwake
{
    private const double KickPause = 0.45;
    private const float CriticalKick = 0.12f, BossFallKick = 0.6f;

    private static readonly HostStatic<CompBattleBlows?> _instance = new(static () => null);

    private readonly TemplateRef<JPoolObject> _dust = EffectTemplates.Of(AttributeId.Neutral, BattleEffect.Dust, 0);
    private CompSkyFieldCamera? _camera;
    private CoinFlight? _coins;
    private double _nextKick;

    public static CompBattleBlows? Instance => _instance.Value;

    public int OrderOfIBattleController => 0;

    protected override void WhenCreated()
    {
        _instance.Value = this;
        CompBeHittable.OnEnemyStruck += Follow;
    }

    protected override void WhenDestroyed()
    {
        CompBeHittable.OnEnemyStruck -= Follow;
        if (_instance.Value == this) _instance.Value = null;
    }

    void IBattleControllerEvent_OnAwake.Run()
    {
        _camera = Node.Get<CompBattleGameCamera_SkyAndGround>()?.compSkyFieldCamera;
        _coins = Node.GetInChildren<CoinFlight>(true);
        JPool.Create_Pool(_dust.Prototype, 2, p_Label: "Campaign");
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

    private void Follow(CompActor p_Target, bool p_IsCritical, bool p_IsFallen)
    {
        bool isBoss = p_Target.PartyMember?.subTableItem.characterType == CharacterType.Boss;
        if (p_IsFallen) _coins?.Drop(p_Target.shadow!.Position, isBoss ? 18 : 3);
        if (isBoss && p_IsFallen) Kick(BossFallKick);
        else if (p_IsCritical && (isBoss || p_IsFallen)) Kick(CriticalKick);
    }
}
