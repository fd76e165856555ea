/*
 * Moves a node of the shot each frame to whatever followWhom names, read through the CompShot
 * above it. When an actor or weapon is gone the node stays at its last place, while a missing
 * target or hit enemy is replaced by the bullet. CompShotBullet may in turn ride on such a node,
 * so the two must not follow each other.
 */
namespace ROzuredura;

/// <summary>A point of a shot that keeps to somebody: parts of the shot hang on it, and the bullet may ride on it.</summary>
public sealed class CompShotSatellite : Component
{
    public FollowWhom followWhom;
    public bool followPosition = true, followRotation = true;
    public CompShot compShot = null!;

    public enum FollowWhom { None, MyActor, MyWeapon, MyBullet, TargetEnemy, BulletAndHitEnemy }

    /// <summary>
    /// A shot assigned beforehand is kept; otherwise the nearest search upwards supplies it.
    /// </summary>
    protected override void WhenAuthored() => compShot ??= Node.GetInParents<CompShot>()!;

    protected override void EachFrame() => ManaualUpdate();

    public void ManaualUpdate()
    {
        Node bullet = compShot.compShotBullet.Node;
        switch (followWhom)
        {
            case FollowWhom.MyActor:
                // The actor is followed while it appears, lives or disappears, and only if
                // IsActorTheSame still holds. Otherwise nothing is taken and the node rests.
                if (compShot.attackInfo is { IsActorTheSame: true, compActor: { } actor }
                    && actor.AliveStatus is AliveStatus.Appearing or AliveStatus.Alive or AliveStatus.Disappearing)
                    Take(actor.Node.Position, actor.Node.Rotation);
                break;
            case FollowWhom.MyWeapon:
                // CompShot.OnWeaponDespawned clears compWeapon, which ends the following.
                if (compShot.compWeapon is { Node: { } weapon }) Take(weapon.Position, weapon.Rotation);
                break;
            case FollowWhom.MyBullet:
                // CompShotBullet refuses this pairing in WhenAuthored; here it is caught if it
                // comes about later. It is logged, and the place is still taken.
                if (compShot.compShotBullet is { isfollowing: true } rider && rider.followCompShotSatellite == this)
                    RulesLog.Error("서로가 서로를 따라가도록 되어있습니다!");
                Take(bullet.Position, bullet.Rotation);
                break;
            case FollowWhom.TargetEnemy:
                if (compShot.jTargetTransformAgent is { } target) Take(target.Position, target.Rotation);
                else Take(bullet.Position, bullet.Rotation);
                break;
            case FollowWhom.BulletAndHitEnemy:
                // hitOffset is measured in the enemy's own axes, so the point turns with it. An
                // offset of (0, 0, 1) on an enemy turned 90 degrees about Y lies at (1, 0, 0) from
                // its centre.
                if (compShot.hitJTargetTransformAgent is { } hit)
                    Take(hit.Position + Vector3.Transform(compShot.hitOffset, hit.Rotation), hit.Rotation);
                else Take(bullet.Position, bullet.Rotation);
                break;
        }
    }

    private void Take(Vector3 p_Position, Quaternion p_Rotation)
    {
        // A part can take the place without the rotation, or the reverse; the half that is off
        // keeps its value.
        if (followPosition) Node.Position = p_Position;
        if (followRotation) Node.Rotation = p_Rotation;
    }
}
