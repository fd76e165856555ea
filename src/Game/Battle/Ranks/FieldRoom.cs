namespace ROzuredura;

/// <summary>What is still free of the player's half of the field when one more dragon looks for a place.</summary>
internal sealed class FieldRoom(Node p_Controller)
{
    private const float TopZ = -2.2f, RoadHalf = 3.8f, SideMargin = 0.95f, ThingRadius = 0.75f, Spacing = 0.55f;

    /// <summary>Nobody walks far for a little more room.</summary>
    private const float RoomWanted = 0.45f, Reluctance = 0.09f;

    private readonly List<(Vector3 Place, float Radius)> _taken = [];
    private float _radius, _bottom, _bottomHalf, _halfGrowth;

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

    /// <summary>Who stands free stays; all others look over the whole road for open ground.</summary>
    public Vector3 Find(Vector3 p_Place)
    {
        if (Room_At(p_Place) >= -0.2f) return p_Place;
        (Vector3 best, float most) = (p_Place, float.MinValue);
        bool isShifted = false;
        for (float z = TopZ; z > _bottom; z -= Spacing, isShifted = !isShifted)
        {
            float half = Math.Min(_bottomHalf + (z - _bottom) * _halfGrowth, RoadHalf);
            for (float x = -half + (isShifted ? Spacing / 2 : 0); x <= half; x += Spacing)
            {
                var place = new Vector3(x, p_Place.Y, z);
                float worth = Math.Min(RoomWanted, Room_At(place)) - Reluctance * Vector3.Distance(place, p_Place);
                if (worth > most) (best, most) = (place, worth);
            }
        }
        return best;
    }

    private static float Radius_Of(CompActor p_CompActor) =>
        p_CompActor.PartyMember?.subTableItem.characterType == CharacterType.Common ? 0.54f * p_CompActor.Node.LocalScale.X : 0.85f;

    /// <summary>How far it is from there to the next neighbour; below 0 both overlap.</summary>
    private float Room_At(Vector3 p_Place)
    {
        float room = float.MaxValue;
        foreach ((Vector3 place, float radius) in _taken)
            room = Math.Min(room, new Vector2(place.X - p_Place.X, place.Z - p_Place.Z).Length() - radius - _radius);
        return room;
    }

    /// <summary>Nobody is sent where no hand could put him.</summary>
    private void Measure()
    {
        Vector3[] corners = p_Controller.Get<CompBattleGameCamera_SkyAndGround>()!.CameraCornerCoords;
        CompBattleDrag drag = p_Controller.Get<CompBattleDrag>()!;
        _bottom = corners[0].Z + drag.BottomMargin;
        _halfGrowth = (corners[2].X + corners[0].X) / (corners[2].Z - corners[0].Z);
        _bottomHalf = -corners[0].X + drag.BottomMargin * _halfGrowth - SideMargin;
    }
}
