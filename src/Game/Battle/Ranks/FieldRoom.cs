namespace ROzuredura;

/// <summary>What is still free of the player's half of the field when one more dragon looks for a place.</summary>
internal sealed class FieldRoom(Node p_Controller)
{
    public const float RankWidth = 1.62f;

    private const float FrontZ = -0.5f, RankDepth = 1.5f, RoadHalf = 4, SideMargin = 0.75f, ThingRadius = 0.75f;
    private const int RankCount = 3, PlacesBesideMiddle = 2;

    private readonly List<(Vector3 Place, float Radius)> _taken = [];
    private float _radius, _bottom, _top, _bottomHalf, _halfGrowth;

    /// <summary>Nobody hides the egg or the chest.</summary>
    public void Begin(CompActor p_CompActor)
    {
        _taken.Clear();
        _radius = Radius_Of(p_CompActor);
        Measure();
        if (p_Controller.Get<CompBattleEggSpawn>() is { } egg) _taken.Add((BattleField.Get_Position(egg.eggSpawnButton.Node), ThingRadius));
        if (p_Controller.Get<CompBattleTreasureBox>() is { } chest)
            _taken.Add((BattleField.Get_Position(chest.treasureBoxOpenButton.Node), ThingRadius));
    }

    public void Take(CompActor p_CompActor, Vector3 p_Place) => _taken.Add((p_Place, Radius_Of(p_CompActor)));

    /// <summary>The ranks fill from the middle, the foremost first.</summary>
    public Vector3? Find_InRank()
    {
        for (int rank = 0; rank < RankCount; rank++)
        for (int i = 0; i <= PlacesBesideMiddle * 2; i++)
        {
            float x = (i + 1) / 2 * (i % 2 == 0 ? 1 : -1) * RankWidth;
            var place = new Vector3(x, 0, FrontZ + rank * RankDepth - MathF.Abs(x) * 0.12f);
            if (Is_Free(place, 1)) return place;
        }
        return null;
    }

    /// <summary>
    /// Around the given place in widening rings; the fuller the field, the closer one stands. Who stood here before is content with less.
    /// </summary>
    public Vector3 Find_Near(Vector3 p_Place, bool p_IsStaying)
    {
        if (Is_Free(p_Place, p_IsStaying ? 0.5f : 0.8f)) return p_Place;
        for (float share = 1; share > 0.5f; share -= 0.2f)
        for (float ring = 0.4f; ring < 5; ring += 0.4f)
        for (int i = 0; i < 16; i++)
        {
            float angle = (i + 1) / 2 * (i % 2 == 0 ? 1 : -1) * MathF.Tau / 16;
            // To the side first: beside one another dragons are seen best.
            var place = new Vector3(p_Place.X + (p_Place.X > 0 ? -1 : 1) * MathF.Cos(angle) * ring, p_Place.Y, p_Place.Z + MathF.Sin(angle) * ring);
            if (Is_InField(place) && Is_Free(place, share)) return place;
        }
        return p_Place;
    }

    private static float Radius_Of(CompActor p_CompActor) =>
        p_CompActor.PartyMember?.subTableItem.characterType == CharacterType.Uncommon ? 0.78f : 0.54f * p_CompActor.Node.LocalScale.X;

    private bool Is_Free(Vector3 p_Place, float p_Share)
    {
        foreach ((Vector3 place, float radius) in _taken)
        {
            float reach = (_radius + radius) * p_Share;
            if ((place - p_Place) is var way && way.X * way.X + way.Z * way.Z < reach * reach) return false;
        }
        return true;
    }

    /// <summary>Nobody is sent where no hand could put him.</summary>
    private void Measure()
    {
        Vector3[] corners = p_Controller.Get<CompBattleGameCamera_SkyAndGround>()!.CameraCornerCoords;
        CompBattleDrag drag = p_Controller.Get<CompBattleDrag>()!;
        (_bottom, _top) = (corners[0].Z + drag.BottomMargin, corners[2].Z - drag.topMargin);
        _halfGrowth = (corners[2].X + corners[0].X) / (corners[2].Z - corners[0].Z);
        _bottomHalf = -corners[0].X + drag.BottomMargin * _halfGrowth - SideMargin;
    }

    private bool Is_InField(Vector3 p_Place) =>
        p_Place.Z >= _bottom && p_Place.Z <= _top
            && MathF.Abs(p_Place.X) <= Math.Min(_bottomHalf + (p_Place.Z - _bottom) * _halfGrowth, RoadHalf);
}
