/*
 * Checks the living shots at intervals of 0.3 while a battle is played or prepared, and despawns
 * those whose bullet is outside a box. The corners are worked out once, on the first frame; after
 * a change to centre or size Calc_BoundingBox must be called again.
 */
namespace ROzuredura;

/// <summary>Takes shots away that have left the field.</summary>
public sealed class CompBattleBoundingBox : Component
{
    public Vector3 boundingBoxCenter = new(0, 0, 15), boundingBoxSize = new(40, 70, 70);

    private readonly UpdateInterval _outSideCheckUpdateInterval = new(0.3f);
    private CompBattleController? _compBattleController;
    private Vector3 _boundingBoxMin, _boundingBoxMax;

    protected override void WhenCreated() => _compBattleController = Node.Get<CompBattleController>();

    protected override void WhenFirstFrame() => Calc_BoundingBox();

    protected override void EachFrame()
    {
        if (_compBattleController is not { IsPlayingOrPreparing: true } || !_outSideCheckUpdateInterval.IsOnTime(Node.Stage.Time.Game)) return;
        List<CompShot> shots = CompShot.enabledCompShot_List;
        // Backwards, because a despawn can shorten the list; the index is checked again in case
        // more than one shot went.
        for (int i = shots.Count - 1; i >= 0; i--)
            if (i < shots.Count && shots[i].AliveStatus == AliveStatus.Alive && IsOutSide(shots[i].compShotBullet.Node.Position))
                JPool.Despawn(shots[i].jPoolObject.id);
    }

    public void Calc_BoundingBox() =>
        (_boundingBoxMin, _boundingBoxMax) = (boundingBoxCenter - boundingBoxSize / 2, boundingBoxCenter + boundingBoxSize / 2);

    /// <summary>
    /// Clamping leaves a point inside or on the edge unchanged. By default Z reaches from -20 to
    /// 50.
    /// </summary>
    public bool IsOutSide(Vector3 p_Position) => Vector3.Clamp(p_Position, _boundingBoxMin, _boundingBoxMax) != p_Position;
}
