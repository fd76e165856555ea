/*
 * Moves a fighter a little each frame toward the enemy closest to it along the x axis. EachFrame
 * keeps one target from frame to frame, drops it when it stops living or its object is used again,
 * and asks Find_Target for another when findTargetInterval allows. Find_Target looks through the
 * registry of CompActor, so it finds only fighters entered there.
 */
namespace ROzuredura;

/// <summary>Walks toward the nearest enemy. Only fights of players against players switch it on.</summary>
public sealed class CompAI : Component
{
    public UpdateInterval findTargetInterval = new(0.2f);
    public BoolVector3 useFollowPosition = new(true, false, false);
    public float speed = 1;

    private CompActor? _compActor, _target;

    /// <summary>Names this life of the target, whose object may come back as somebody else.</summary>
    private long _targetUid;

    protected override void WhenCreated() => _compActor = Node.Get<CompActor>();

    protected override void EachFrame()
    {
        if (_compActor?.AliveStatus != AliveStatus.Alive) return;
        StageTime time = Node.Stage.Time;
        // Each spawn gets a new uid, so a living object with another uid is no longer the fighter
        // that was chosen.
        if (_target?.AliveStatus != AliveStatus.Alive || _target.compActorUid != _targetUid) _target = null;
        if (_target == null && findTargetInterval.IsOnTime(time.Game)) _target = Find_Target();
        if (_target == null) return;
        _targetUid = _target.compActorUid;

        Vector3 from = Node.Position, to = _target.Node.Position;
        // An axis that is switched off keeps its own coordinate: by default, from (1, 2, 0) toward
        // (5, 7, 0) the goal is (5, 2, 0).
        to = new(useFollowPosition.x ? to.X : from.X, useFollowPosition.y ? to.Y : from.Y, useFollowPosition.z ? to.Z : from.Z);
        float distance = Vector3.Distance(from, to), step = time.Delta * speed;
        // The comparison also catches a distance of zero, which must not become a divisor. With
        // distance 4 and step 1 it goes a quarter of the way.
        Node.Position = distance <= step ? to : from + (to - from) * (step / distance);
    }

    /// <summary>Only the way along the x axis counts.</summary>
    public CompActor? Find_Target()
    {
        PartyMember member = _compActor!.partyMember!;
        CompActor? found = null;
        float best = float.MaxValue, x = Node.Position.X;
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
        {
            if (actor == _compActor || actor.AliveStatus != AliveStatus.Alive || actor.partyMember!.myAlly != member.enemyAlly) continue;
            float distance = MathF.Abs(actor.Node.Position.X - x);
            if (distance < best) (found, best) = (actor, distance);
        }
        return found;
    }
}
