namespace ROzuredura;

/// <summary>
/// The player's half of the field. Whoever stands so near to another that one hides the other's face makes way, and so does the other.
/// Where the room is not enough for all, they move closer together.
/// </summary>
internal sealed class FieldRoom(Node p_Controller)
{
    /// <summary>So far ahead somebody may stand where no strong ones do.</summary>
    public const float OpenTopZ = -0.5f;

    private const float TopZ = -2.2f, SideMargin = 0.95f, ThingRadius = 1.05f, StrongRadius = 0.85f, Body = 0.7f;

    /// <summary>About what the field has for each: the radius of one dragon alone.</summary>
    private const float Share = 2.7f;

    /// <summary>What a step back is worth against one to the side: whoever stands behind somebody is half hidden by him.</summary>
    private const float Depth = 0.7f;

    /// <summary>So far before the egg the interface begins, which would hide one's feet.</summary>
    private const float BeforeEgg = 1.7f;

    /// <summary>A few try long. A crowd is not worth a frame, and goes on when the next one comes.</summary>
    private const int Rounds = 16, RoundsAroundOthers = 3, MostSteps = 25, MostPairs = 8000;
    private const float Closer = 0.95f, Settled = 0.02f;

    /// <summary>Two who push each other into a corner get past one another.</summary>
    private const float Swirl = 0.25f;

    private readonly List<Vector2> _things = [];
    private readonly List<Spot> _spots = [];
    private float _share, _top, _front, _bottom, _bottomHalf, _halfGrowth;

    /// <summary>Who was put there by a hand has the others make way. Who is fixed stays, whoever comes.</summary>
    public enum Claim { None, Put, Fixed }

    private sealed record Spot(Vector2 Start, float Radius, float Height, Claim Claim)
    {
        public Vector2 Place { get; set; } = Start;
        public bool Stays { get; set; } = Claim == Claim.Fixed;
    }

    /// <summary>Nobody hides the egg or the chest. Where no strong ones stand, their place is free too.</summary>
    public void Begin(int p_Count, bool p_HasStrong)
    {
        _things.Clear();
        _spots.Clear();
        _share = Share / MathF.Sqrt(p_Count);
        _top = p_HasStrong ? TopZ : OpenTopZ;
        Measure();
        if (p_Controller.Get<CompBattleEggSpawn>() is { } egg) _front = MathF.Max(_bottom, Add_Thing(egg.eggSpawnButton.Node) - BeforeEgg);
        if (p_Controller.Get<CompBattleTreasureBox>() is { } chest) Add_Thing(chest.treasureBoxOpenButton.Node);
    }

    public void Add(CompActor p_CompActor, Vector3 p_Place, Claim p_Claim)
    {
        CompActorBody? body = p_CompActor.Node.Get<CompActorBody>();
        float radius = p_Claim == Claim.Fixed ? StrongRadius : Math.Min(_share, 0.54f * p_CompActor.Node.LocalScale.X * (body?.stature ?? 1));
        _spots.Add(new(new(p_Place.X, p_Place.Z * Depth), radius, body?.model.Look.Size ?? 1, p_Claim));
    }

    /// <summary>For those whom no hand has put ahead.</summary>
    public Vector3 Keep_Behind(Vector3 p_Place) => p_Place with { Z = MathF.Min(p_Place.Z, _top) };

    /// <summary>In the order in which they were added.</summary>
    public Vector3 Place_Of(int p_Index) => new(_spots[p_Index].Place.X, 0, _spots[p_Index].Place.Y / Depth);

    /// <summary>Who stands free stays as long as the others find room without him.</summary>
    public void Spread()
    {
        foreach (Spot spot in _spots) spot.Stays |= Is_Free(spot);
        List<Spot> crowded = _spots.FindAll(static spot => !spot.Stays && spot.Claim == Claim.None);
        float size = 1;
        for (int round = 0; round < Rounds && !Settle(size); round++)
        {
            if (round < RoundsAroundOthers) continue;
            if (round > RoundsAroundOthers) size *= Closer;
            foreach (Spot spot in _spots) spot.Stays = spot.Claim == Claim.Fixed;
        }
        crowded.Sort(static (one, other) => one.Height.CompareTo(other.Height));
        foreach (Spot tall in crowded)
        foreach (Spot small in crowded)
            if (small.Height < tall.Height && Hides(tall, small)) (tall.Place, small.Place) = (small.Place, tall.Place);
    }

    /// <summary>As in every picture of a class, the tall ones stand behind.</summary>
    private static bool Hides(Spot p_One, Spot p_Other) =>
        p_One.Place.Y < p_Other.Place.Y && MathF.Abs(p_One.Place.X - p_Other.Place.X) < p_One.Radius + p_Other.Radius;

    private bool Is_Free(Spot p_Spot) =>
        (p_Spot.Claim == Claim.Put || !_spots.Exists(other => other != p_Spot && Missing(p_Spot, other, 1) > Settled))
            && !_things.Exists(thing => Missing(p_Spot, thing, 1) > Settled)
            && Vector2.Distance(Keep_InSight(p_Spot), p_Spot.Place) < Settled;

    private bool Settle(float p_Size)
    {
        for (int left = Math.Min(MostSteps, MostPairs / (_spots.Count * _spots.Count)); left >= 0; left--)
            if (Step(p_Size)) return true;
        return false;
    }

    private bool Step(float p_Size)
    {
        bool isSettled = true;
        for (int i = 0; i < _spots.Count; i++)
        for (int j = 0; j < i; j++)
            isSettled &= !Push_Apart(_spots[i], _spots[j], p_Size, i);
        foreach (Spot spot in _spots)
        {
            if (spot.Stays) continue;
            foreach (Vector2 thing in _things) isSettled &= !Push_Away(spot, thing, p_Size);
            spot.Place = Keep_InSight(spot);
        }
        return isSettled;
    }

    private static float Missing(Spot p_One, Spot p_Other, float p_Size) =>
        (p_One.Radius + p_Other.Radius) * p_Size - Vector2.Distance(p_One.Place, p_Other.Place);

    /// <summary>Wings may reach over a thing.</summary>
    private static float Missing(Spot p_Spot, Vector2 p_Thing, float p_Size) =>
        p_Spot.Radius * p_Size * Body + ThingRadius - Vector2.Distance(p_Spot.Place, p_Thing);

    private static bool Push_Apart(Spot p_One, Spot p_Other, float p_Size, int p_Index)
    {
        if (p_One.Stays && p_Other.Stays) return false;
        float missing = Missing(p_One, p_Other, p_Size);
        if (missing <= Settled) return false;
        Vector2 way = p_One.Place - p_Other.Place;
        way = way.Length() > Settled ? Vector2.Normalize(way) : new(MathF.Cos(p_Index * 2.4f), MathF.Sin(p_Index * 2.4f));
        way += new Vector2(-way.Y, way.X) * Swirl;
        if (!p_One.Stays) p_One.Place += way * (p_Other.Stays ? missing : missing / 2);
        if (!p_Other.Stays) p_Other.Place -= way * (p_One.Stays ? missing : missing / 2);
        return true;
    }

    /// <summary>Toward the middle of the field: the thing stands in a corner of it.</summary>
    private bool Push_Away(Spot p_Spot, Vector2 p_Thing, float p_Size)
    {
        float missing = Missing(p_Spot, p_Thing, p_Size);
        if (missing <= Settled) return false;
        p_Spot.Place += Vector2.Normalize(new Vector2(0, _top * Depth) - p_Thing) * missing;
        return true;
    }

    /// <summary>Nobody is sent where no hand could put him, or where a part of him would not be seen.</summary>
    private Vector2 Keep_InSight(Spot p_Spot)
    {
        float top = Math.Max(_top, p_Spot.Start.Y / Depth), z = Math.Clamp(p_Spot.Place.Y / Depth, Math.Min(_front + p_Spot.Radius, top), top);
        float half = Math.Max(0, _bottomHalf + (z - _bottom) * _halfGrowth - Math.Max(p_Spot.Radius * 1.35f, SideMargin));
        return new(Math.Clamp(p_Spot.Place.X, -half, half), z * Depth);
    }

    private float Add_Thing(Node p_Button)
    {
        Vector3 place = BattleField.Get_Position(p_Button);
        _things.Add(new(place.X, place.Z * Depth));
        return place.Z;
    }

    private void Measure()
    {
        Vector3[] corners = p_Controller.Get<CompBattleGameCamera_SkyAndGround>()!.CameraCornerCoords;
        CompBattleDrag drag = p_Controller.Get<CompBattleDrag>()!;
        _bottom = _front = corners[0].Z + drag.BottomMargin;
        _halfGrowth = (corners[2].X + corners[0].X) / (corners[2].Z - corners[0].Z);
        _bottomHalf = -corners[0].X + drag.BottomMargin * _halfGrowth;
    }
}
