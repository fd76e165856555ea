namespace ROzuredura;

/// <summary>
/// Gives every dragon of the player a place of its own. The strong ones stand in ranks across the road, from left to right as they are
/// dragged, and come back after a while from wherever a hand has put them. Common dragons stay where they stand free, and make way for
/// each other until every face is seen.
/// </summary>
public sealed class CompBattleRanks : Component, IBattleControllerEvent_OnAwake, IBattleControllerEvent_OnCompActorSpawned,
    IBattleControllerEvent_OnBeforeStageDespawnAll, IBattleControllerEvent_OnStagePlayBeforeFadeIn
{
    private const float BreathSeconds = 0.6f, Speed = 3.6f, Slowing = 5, Moved = 0.01f;
    private const double LeaveSeconds = 4;

    /// <summary>In a greater crowd nobody finds a free spot any more, and looking for one would take long.</summary>
    private const int MostDragons = 60;

    private const int CrowdCount = 12;

    /// <summary>How large one of a few is seen. The strong are large anyway.</summary>
    private const float FewStature = 3.85f, MostStature = 2.2f, StrongGrowth = 0.5f, MonsterGrowth = 0.45f;

    private readonly Dictionary<long, Post> _posts = [];
    private readonly Dictionary<long, double> _leaves = [];
    private readonly List<CompActor> _standing = [], _strong = [];
    private CompBattleController _compBattleController = null!;
    private FieldRoom _room = null!;
    private int _strongCount, _ownCount;
    private float _stature = 1;

    /// <summary>Where a dragon belongs, and where it was left by the last step: who is elsewhere was moved by a hand.</summary>
    private readonly record struct Post(Vector3 Goal, Vector3 Left);

    public int OrderOfIBattleController => 0;

    private float StrongStature => 1 + (_stature - 1) * StrongGrowth;

    void IBattleControllerEvent_OnAwake.Run()
    {
        _compBattleController = Node.Get<CompBattleController>()!;
        _room = new(Node);
    }

    /// <summary>Whoever meets a few large ones is no speck either.</summary>
    void IBattleControllerEvent_OnCompActorSpawned.Run(CompActor p_CompActor)
    {
        if (p_CompActor.PartyMember is { myAlly: AllyFlagsType.Evil, subTableItem.characterType: CharacterType.Monster })
            p_CompActor.Node.Get<CompActorBody>()?.stature = 1 + (_stature - 1) * MonsterGrowth;
    }

    void IBattleControllerEvent_OnBeforeStageDespawnAll.Run()
    {
        _posts.Clear();
        _leaves.Clear();
        _ownCount = 0;
    }

    /// <summary>Nobody is seen growing, or finding his place in the rank, when the field is uncovered.</summary>
    void IBattleControllerEvent_OnStagePlayBeforeFadeIn.Run()
    {
        CompActor[] own = [.. CompActor.enabledCompActor_Dic.Values.Where(Is_Own)];
        Fill_Picture(own.Length);
        foreach (CompActor actor in own) actor.Node.Get<CompActorBody>()?.Settle();
        _strong.Clear();
        _strong.AddRange(own.Where(Is_Strong));
        Line_Up();
        foreach (CompActor actor in _strong) actor.Node.Position = Rank_Of(actor);
    }

    protected override void EachFrame()
    {
        if (!_compBattleController.IsPlayingOrStopPlaying) return;
        _standing.Clear();
        _strong.Clear();
        int count = 0;
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
        {
            if (!Is_Own(actor)) continue;
            count++;
            if (Is_Strong(actor)) _strong.Add(actor);
            if (actor.compDraggable!.isDragging) (actor.isStaying, _leaves[actor.compActorUid]) = (true, Node.Stage.Time.Game + LeaveSeconds);
            else if (Is_Standing(actor)) _standing.Add(actor);
        }
        if (count != _ownCount) Fill_Picture(count);
        if (_standing.Count > MostDragons) return;
        Line_Up();
        Make_Room();
        foreach (CompActor actor in _standing) Step(actor);
    }

    /// <summary>
    /// The team is what the player looks at, also on the first evening, when it is small and few. Who grows needs more room.
    /// Many keep their wings to themselves.
    /// </summary>
    private void Fill_Picture(int p_Count)
    {
        _ownCount = p_Count;
        _stature = Math.Clamp(FewStature / MathF.Sqrt(Math.Max(1, p_Count)), 1, MostStature);
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
        {
            if (!Is_Own(actor) || actor.Node.Get<CompActorBody>() is not { } body) continue;
            if (_stature > 1 && !Is_Strong(actor)) _posts.Remove(actor.compActorUid);
            body.stature = Is_Strong(actor) ? StrongStature : _stature;
            body.movement = p_Count < CrowdCount ? "fly" : "flock";
        }
    }

    private static bool Is_Strong(CompActor p_CompActor) => p_CompActor.PartyMember!.subTableItem.characterType != CharacterType.Common;

    private static bool Is_Own(CompActor p_CompActor) => p_CompActor is
    {
        PartyMember.myAlly: AllyFlagsType.Good, disappearedReasonType: CompActor.DisappearedReasonType.Hit, compDraggable: not null
    };

    /// <summary>Newcomers take a breath first.</summary>
    private static bool Is_Standing(CompActor p_CompActor) =>
        p_CompActor.AliveStatus == AliveStatus.Disappeared
            || (p_CompActor.AliveStatus == AliveStatus.Alive && p_CompActor.PartyMember!.aliveDuration > BreathSeconds);

    /// <summary>The strongest stand in front. Common dragons make way when there are more strong ones than before.</summary>
    private void Line_Up()
    {
        _strong.Sort(static (one, other) => (other.PartyMember!.powerAmount, one.compActorUid).CompareTo((one.PartyMember!.powerAmount, other.compActorUid)));
        int front = StrongRanks.FrontOf(_strong.Count);
        _strong.Sort(0, front, LeftToRight.Instance);
        _strong.Sort(front, _strong.Count - front, LeftToRight.Instance);
        if (_strong.Count == _strongCount) return;
        _strongCount = _strong.Count;
        foreach (CompActor actor in _standing)
            if (!Is_Strong(actor)) _posts.Remove(actor.compActorUid);
    }

    /// <summary>Whenever somebody has come or was moved by a hand.</summary>
    private void Make_Room()
    {
        bool isDue = false;
        foreach (CompActor actor in _standing) isDue |= !Is_Strong(actor) && Is_Moved(actor);
        if (!isDue) return;
        _room.Begin(_ownCount, _strong.Count > 0);
        foreach (CompActor actor in _strong) _room.Add(actor, Rank_Of(actor), FieldRoom.Claim.Fixed);
        int first = _strong.Count;
        foreach (CompActor actor in _standing)
        {
            if (Is_Strong(actor)) continue;
            bool isMoved = Is_Moved(actor), isPosted = _posts.TryGetValue(actor.compActorUid, out Post post);
            Vector3 found = actor.isStaying ? actor.Node.Position : _room.Keep_Behind(actor.Node.Position);
            _room.Add(actor, isMoved ? found : post.Goal, isMoved && isPosted ? FieldRoom.Claim.Put : FieldRoom.Claim.None);
        }
        _room.Spread();
        foreach (CompActor actor in _standing)
            if (!Is_Strong(actor)) _posts[actor.compActorUid] = new(_room.Place_Of(first++), actor.Node.Position);
    }

    /// <summary>Or has no place yet.</summary>
    private bool Is_Moved(CompActor p_CompActor) =>
        !_posts.TryGetValue(p_CompActor.compActorUid, out Post post) || Vector3.DistanceSquared(p_CompActor.Node.Position, post.Left) > Moved * Moved;

    private void Step(CompActor p_CompActor)
    {
        long uid = p_CompActor.compActorUid;
        Vector3 at = p_CompActor.Node.Position;
        if (Is_Strong(p_CompActor))
        {
            if (_leaves.TryGetValue(uid, out double end) && Node.Stage.Time.Game < end) return;
            _posts[uid] = new(Rank_Of(p_CompActor), at);
        }
        Vector3 goal = _posts[uid].Goal;
        if (at == goal) return;
        float distance = Vector3.Distance(at, goal), step = Math.Min(Speed, distance * Slowing + 0.2f) * Node.Stage.Time.Delta;
        p_CompActor.Node.Position = distance <= step ? goal : at + (goal - at) * (step / distance);
        _posts[uid] = new(goal, p_CompActor.Node.Position);
    }

    private Vector3 Rank_Of(CompActor p_CompActor) =>
        StrongRanks.Place_Of(_strong.IndexOf(p_CompActor), _strong.Count, _ownCount, StrongStature);

    private sealed class LeftToRight : IComparer<CompActor>
    {
        public static readonly LeftToRight Instance = new();

        public int Compare(CompActor? p_One, CompActor? p_Other)
        {
            int byPlace = p_One!.Node.Position.X.CompareTo(p_Other!.Node.Position.X);
            return byPlace != 0 ? byPlace : p_One.compActorUid.CompareTo(p_Other.compActorUid);
        }
    }
}
