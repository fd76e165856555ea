/*
 * Keeps the flying part of a shot on a satellite while isfollowing is set, copying its place each
 * frame and either its rotation or the direction of its movement. Spawning sets the flag if there
 * is a satellite, and CompShot.EachFrame clears it when the ride is over and Fly takes charge.
 */
namespace ROzuredura;

/// <summary>The part of a shot that flies.</summary>
public sealed class CompShotBullet : Component, IJPoolObjectEvent
{
    public CompShotSatellite? followCompShotSatellite;

    /// <summary>Off: it looks where it is going.</summary>
    public bool followRotation;
    public bool isfollowing;

    private Vector3 _prevPosition;
    private bool _isFirstFrame;

    protected override void WhenAuthored()
    {
        // A satellite that follows the bullet can't also carry it, as each would take its place
        // from the other; the link is dropped.
        if (followCompShotSatellite is not { followWhom: CompShotSatellite.FollowWhom.MyBullet }) return;
        RulesLog.Error("MyBullet을 따라가는 Satellite를 따라갈수 없습니다.");
        followCompShotSatellite = null;
    }

    protected override void EachFrame() => ManaualUpdate();

    public void OnSpawnedBeforeEnable()
    {
        // _prevPosition still holds a place from the last flight, so the first frame must not
        // derive a direction from it.
        _isFirstFrame = true;
        isfollowing = followCompShotSatellite != null;
    }

    public void OnDespawned() { }

    public void ManaualUpdate()
    {
        if (!isfollowing || followCompShotSatellite is not { Node: { } satellite }) return;
        Vector3 place = satellite.Position;
        if (followRotation)
        {
            Node.Rotation = satellite.Rotation;
        }
        else if (!_isFirstFrame)
        {
            // A satellite at rest gives no direction. Moving the old place from Z 5 to 4.9999
            // leaves a tiny step along +Z to look at.
            if (place == _prevPosition) _prevPosition.Z -= 0.0001f;
            Node.Rotation = Turn.Look(place - _prevPosition);
        }
        Node.Position = _prevPosition = place;
        _isFirstFrame = false;
    }
}
