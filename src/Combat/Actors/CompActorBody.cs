namespace ROzuredura;

/// <summary>Moves the figure of a fighter as its life and its weapons go.</summary>
public sealed class CompActorBody : Component, IJPoolObjectEvent
{
    private const float AttackSeconds = 0.5f, BornSeconds = 0.45f, CheerSeconds = 2.2f, SleepSeconds = 8, RestSeconds = 3, TurnSpeed = 220;
    private const float GrowSpeed = 1.2f, SmallestStature = 0.15f;

    /// <summary>The part of its hit points below which one sees that it hurts, and how long a victory makes proud.</summary>
    private const float Low = 0.45f, ProudSeconds = 7;

    /// <summary>Degrees away from the enemy: in a fight one still sees the face, at rest it looks at the player, in a rush ahead.</summary>
    private const float FightingTurn = 138, RestingTurn = 164, RushingTurn = 48;

    /// <summary>Between two who look at each other, one looks ahead: so far from the middle of the field all turn fully.</summary>
    private const float FullTurnX = 0.7f;

    /// <summary>Degrees by which everybody leans back, because the player looks down at them and wants to see more than heads.</summary>
    private const float LeaningBack = 24;

    public required CompActor compActor;
    public required Animator animator;
    public required Model model;

    /// <summary>
    /// All that is seen or hit of the fighter. It stands so far before the fighter's own place that the player, who looks down at a slant, sees
    /// the middle of the figure there: a finger on it points to the place, and from feet to head nothing is farther away than that.
    /// </summary>
    public required Node stand;
    public float stepForward;

    /// <summary>Carries the figure and its weapons and points to the other side, whichever way the fighter came.</summary>
    public required Node body;
    public required WorldSprite ring;

    /// <summary>How it gets on: "fly" or "walk".</summary>
    public string movement = "fly";

    public float size = 1;

    /// <summary>How much larger it is seen than it is: those who are few fill the picture too.</summary>
    public float stature = 1;

    /// <summary>Monsters swell and pop when they fall, dragons crumble.</summary>
    public bool bursts;

    private AliveStatus _shown;
    private double _lastShotTime, _proudUntil;

    /// <summary>How far before its place it stands when it has grown.</summary>
    public float Step => stepForward * stature * Node.LocalScale.X;

    private bool IsEvil => compActor.partyMember!.myAlly == AllyFlagsType.Evil;
    private bool IsRushing => compActor.effect_Rush is { ActiveSelf: true };
    private bool IsResting => compActor.isSelected || Node.Stage.Time.Game > _lastShotTime + RestSeconds;

    /// <summary>While nobody is there to fight, the player's dragons come down and look about.</summary>
    private string Movement => movement == "fly" && IsResting && !IsRushing && !IsEvil ? "idle" : movement;

    protected override void EachLateFrame()
    {
        compActor.compDraggable?.radius = Step;
        AliveStatus status = compActor.AliveStatus;
        if (status != _shown) Show(status);
        if (status == AliveStatus.Disappearing && compActor.disappearedReasonType == CompActor.DisappearedReasonType.Hit)
            Fall(compActor.DisappearingPart);
        if (status is AliveStatus.Appearing or AliveStatus.Alive) Grow();
        if (status != AliveStatus.Alive) return;
        double lastShot = compActor.compWeaponSlot?.LastShotTime ?? 0;
        if (lastShot > _lastShotTime && animator.State != "sleep") animator.Play("attack");
        else if (animator.State != Movement && animator.StateTime > Seconds_Of(animator.State))
            animator.CrossFade(Movement, 0.15f);
        _lastShotTime = lastShot;
        Look_Around();
        model.Expression = compActor.partyMember!.Hp_ByNormalized < Low ? Expression.Hurt
            : Node.Stage.Time.Game < _proudUntil ? Expression.Proud : Expression.Normal;
    }

    public void OnSpawnedBeforeEnable()
    {
        _shown = AliveStatus.None;
        model.Expression = Expression.Normal;
        model.Dissolve = model.Flash = 0;
        (model.Node.LocalPosition, model.Node.LocalScale) = (Vector3.Zero, new(size));
        Show_Stature(stature);
    }

    public void OnDespawned() { }

    /// <summary>As large at once as it would grow.</summary>
    public void Settle() => Show_Stature(stature);

    /// <summary>Small enough for an egg. It grows on its way.</summary>
    public void Begin_Small() => Show_Stature(SmallestStature);

    public void Cheer()
    {
        animator.CrossFade("happy", 0.15f);
        _proudUntil = Node.Stage.Time.Game + ProudSeconds;
    }

    public void Sleep() => animator.CrossFade("sleep", 0.4f);

    private static float Seconds_Of(string p_State) => p_State switch
    {
        "attack" => AttackSeconds, "happy" => CheerSeconds, "sleep" => SleepSeconds, _ => BornSeconds
    };

    private void Fall(float p_Part)
    {
        model.Dissolve = bursts ? Math.Clamp(p_Part * 2.4f - 0.5f, 0, 1) : p_Part;
        if (bursts) model.Node.LocalScale = new(size * (1 + 0.34f * MathF.Sin(Math.Min(1, p_Part * 1.9f) * MathF.PI)));
    }

    private void Grow()
    {
        float grown = body.LocalScale.X, step = GrowSpeed * Node.Stage.Time.Delta;
        if (grown != stature) Show_Stature(Math.Clamp(stature, grown - step, grown + step));
    }

    private void Show_Stature(float p_Stature)
    {
        body.LocalScale = new(p_Stature);
        stand.Position = Node.Position - Vector3.UnitZ * (stepForward * p_Stature * Node.LocalScale.X);
    }

    /// <summary>Toward the middle of the field.</summary>
    private Quaternion Get_Turn(float p_Degrees) => Turn.FromDegrees(new(0, Node.Position.X > 0 ? -p_Degrees : p_Degrees, 0));

    private float Get_FightingTurn() => float.Lerp(RestingTurn, FightingTurn, Math.Min(1, MathF.Abs(Node.Position.X) / FullTurnX));

    private void Look_Around()
    {
        (float turn, float lean) = IsEvil ? (-25, -LeaningBack)
            : (IsRushing ? RushingTurn : IsResting ? RestingTurn : Get_FightingTurn(), LeaningBack);
        Quaternion wanted = Turn.FromDegrees(new(lean, 0, 0)) * Get_Turn(turn);
        model.Node.LocalRotation = Turn.Toward(model.Node.LocalRotation, wanted, TurnSpeed * Node.Stage.Time.Delta);
    }

    /// <summary>Who needs no time to appear is never seen appearing.</summary>
    private void Show(AliveStatus p_Status)
    {
        bool isNew = _shown == AliveStatus.None && p_Status is AliveStatus.Appearing or AliveStatus.Alive;
        _shown = p_Status;
        if (isNew)
        {
            body.Rotation = IsEvil ? Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI) : Quaternion.Identity;
            ring.Color = Color.Of(IsEvil ? 0xFF5A6Au : 0x66E0FFu, 0.55f);
            animator.Play(compActor.aliveDelay > 0 || compActor.isStaying ? movement : "show");
        }
        else if (p_Status == AliveStatus.Disappearing && compActor.disappearedReasonType == CompActor.DisappearedReasonType.Hit)
        {
            animator.Play("die");
        }
    }
}
