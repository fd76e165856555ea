/*
 * Starts a shot: it resets hits, flight and targeting, readies the colliders and starts the
 * carried weapon. Then it places the parts in the order in which they depend on each other.
 * Satellites that do not follow the bullet come before it, because the bullet may ride on one;
 * those that follow it, the dependent parts and its collider come after.
 */
namespace ROzuredura;

public sealed partial class CompShot
{
    private void Launch()
    {
        double now = _aliveStartedTime = Now;
        // 0 means that nothing has been hit yet, and Refresh_Target checks for it.
        _lastHitTime = 0;
        remainHitCount = usePenetrateHit ? penetrateHitCount : 1;
        Reset_Flight();
        Reset_Targeting();

        foreach (CompShotCollider collider in _compShotCollider_List)
        {
            collider.targetAlly = targetAlly;
            collider.Init();
        }
        Enable_Colliders(delayEnableCollision <= 0);
        // With a delay of 0.5 the colliders stay off and the time half a second ahead is noted;
        // without a delay they are on at once and 0 is noted.
        _enableCollisionTime = delayEnableCollision > 0 ? now + delayEnableCollision : 0;

        if (compWeaponSlot != null)
        {
            // The target has to be handed over before Play starts the weapon.
            if (sendCurrentTargetTo_WeaponSlot) compWeaponSlot.inheritedJTargetTransformAgent = jTargetTransformAgent;
            compWeaponSlot.Take(attackInfo, damageRatioOfWeaponSlot);
            compWeaponSlot.Play();
        }
        Show_Effect(creation_EffectJPoolObject, compShotBullet.Node.Position);

        Play_Parts(p_DependOnOthersPosition: false);
        Step_Satellites(p_FollowsBullet: false);
        Place_Bullet();
        Step_Satellites(p_FollowsBullet: true);
        Play_Parts(p_DependOnOthersPosition: true);
        _bulletCollider?.ManaualUpdate();
    }

    private void Place_Bullet()
    {
        if (useFollow_Satellite)
        {
            compShotBullet.ManaualUpdate();
            return;
        }
        compShotBullet.isfollowing = false;
        compShotBullet.Node.Position = Node.Position;
        compShotBullet.Node.Rotation = Node.Rotation;
    }

    private void Play_Parts(bool p_DependOnOthersPosition)
    {
        foreach (JPlayableMono playable in _playable_List)
            if (playable.Node.IsActive && playable.IsDependOnOthersPosition == p_DependOnOthersPosition) playable.Play();
    }

    private void Step_Satellites(bool p_FollowsBullet)
    {
        // The first comparison gives a bool that is compared with the parameter, so false picks
        // the satellites that follow anything but the bullet.
        foreach (CompShotSatellite satellite in _compShotSatellite_List)
            if (satellite.followWhom == CompShotSatellite.FollowWhom.MyBullet == p_FollowsBullet) satellite.ManaualUpdate();
    }

    private void Enable_Colliders(bool p_Enabled)
    {
        foreach (CompShotCollider collider in _compShotCollider_List) collider.Enabled = p_Enabled;
    }
}
