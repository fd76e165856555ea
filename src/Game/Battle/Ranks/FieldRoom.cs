namespace ROzuredura;

/// <summary>What is still free of the player's half of the field when one more dragon looks for a place.</summary>
internal sealed class FieldRoom(Node p_Controller)
{
    private const float TopZ = -2.2f, RoadHalf = 3.8f, SideMargin = 0.95f, ThingRadius = 0.75f, Spacing = 0.55f;

    /// <summary>Nobody walks far for a little more room.</summary>
    private const float RoomWanted = 0.45f, Reluctance = 0.09f;

    /// <summary>The radius that one dragon alone may claim. Many move closer together, and one looks over the other's shoulder.</summary>
    private const float Share = 2.4f;

    /// <summary>What a step back is worth against one to the side: whoever stands behind somebody is half hidden by him.</summary>
    private const float Depth = 0.6f;

    /// <summary>So far before the egg the interface begins, which would hide one's feet.</summary>
    private const float BeforeEgg = 1.7f;

    private readonly List<(Vector3 Place, float Radius, bool HidesOthers)> _taken = [];
    private float _share, _radius, _front, _bottom, _bottomHalf, _halfGrowth;

    /// <summary>Nobody hides the egg or the chest.</summary>
    public void Begin(CompActor p_CompActor, int p_Count)
    {
        _taken.Clear();
        _share = Share / MathF.Sqrt(p_Count);
        _radius = Radius_Of(p_CompActor);
        Measure();
        if (p_Controller.Get<CompBattleEggSpawn>() is { } egg)
        {
            Vector3 place = BattleField.Get_Position(egg.eggSpawnButton.Node);
            _taken.Add((place, ThingRadius, false));
            _front = MathF.Max(_bottom, place.Z - BeforeEgg + _radius);
        }
        if (p_Controller.Get<CompBattleTreasureBox>() is { } chest)
            _taken.Add((BattleField.Get_Position(chest.treasureBoxOpenButton.Node), ThingRadius, false));
    }

    public void Take(CompActor p_CompActor, Vector3 p_Place) => _taken.Add((p_Place, Radius_Of(p_CompActor), true));

    /// <summary>Who stands free stays; all others look over the whole road for open ground.</summary>
    public Vector3 Find(Vector3 p_Place)
    {
        float nearest = MathF.Max(p_Place.Z, _front), reach = Half_At(nearest);
        Vector3 seen = new(Math.Clamp(p_Place.X, -reach, reach), p_Place.Y, nearest);
        if (Room_At(seen, 1) >= -0.2f) return seen;
        (Vector3 best, float most) = (p_Place, float.MinValue);
        bool isShifted = false;
        for (float z = TopZ; z > _front; z -= Spacing, isShifted = !isShifted)
        {
            float half = Math.Min(Half_At(z), RoadHalf * BattleField.Breadth);
            for (float x = -half + (isShifted ? Spacing / 2 : 0); x <= half; x += Spacing)
            {
                var place = new Vector3(x, p_Place.Y, z);
                float worth = Math.Min(RoomWanted, Room_At(place, Depth)) - Reluctance * Vector3.Distance(place, p_Place);
                if (worth > most) (best, most) = (place, worth);
            }
        }
        return best;
    }

    private float Radius_Of(CompActor p_CompActor) =>
        p_CompActor.PartyMember?.subTableItem.characterType == CharacterType.Common
            ? Math.Min(_share, 0.54f * p_CompActor.Node.LocalScale.X * (p_CompActor.Node.Get<CompActorBody>()?.stature ?? 1)) : 0.85f;

    /// <summary>How far to the side one still sees all of him.</summary>
    private float Half_At(float p_Z) =>
        Math.Max(0, _bottomHalf + (p_Z - _bottom) * _halfGrowth - Math.Max(_radius * 1.35f, SideMargin));

    /// <summary>How far it is from there to the next neighbour; below 0 both overlap.</summary>
    private float Room_At(Vector3 p_Place, float p_Depth)
    {
        float room = float.MaxValue;
        foreach ((Vector3 place, float radius, bool hidesOthers) in _taken)
        {
            float back = (place.Z - p_Place.Z) * (hidesOthers ? p_Depth : 1);
            room = Math.Min(room, new Vector2(place.X - p_Place.X, back).Length() - radius - _radius);
        }
        return room;
    }

    /// <summary>Nobody is sent where no hand could put him.</summary>
    private void Measure()
    {
        Vector3[] corners = p_Controller.Get<CompBattleGameCamera_SkyAndGround>()!.CameraCornerCoords;
        CompBattleDrag drag = p_Controller.Get<CompBattleDrag>()!;
        _bottom = _front = corners[0].Z + drag.BottomMargin;
        _halfGrowth = (corners[2].X + corners[0].X) / (corners[2].Z - corners[0].Z);
        _bottomHalf = -corners[0].X + drag.BottomMargin * _halfGrowth;
    }
}
