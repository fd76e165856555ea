namespace ROzuredura;

/// <summary>
/// Gives every dragon of the player a place of its own. Who comes to stand on somebody else steps aside to the nearest free spot; who
/// was only put somewhere takes a place in the front rank. Whoever stands free is left alone, wherever the player put him.
/// </summary>
public sealed class CompBattleRanks : Component, IBattleControllerEvent_OnAwake, IBattleControllerEvent_OnBeforeStageDespawnAll
{
    private const float BreathSeconds = 0.6f, Speed = 3.6f, Slowing = 5, Moved = 0.01f;

    /// <summary>In a greater crowd nobody finds a free spot any more, and looking for one would take long.</summary>
    private const int MostDragons = 60;

    private readonly Dictionary<long, Post> _posts = [];
    private readonly HashSet<long> _linedUp = [];
    private readonly List<CompActor> _standing = [];
    private CompBattleController _compBattleController = null!;
    private FieldRoom _room = null!;

    /// <summary>Where a dragon belongs, and where it was left by the last step: who is elsewhere was moved by a hand.</summary>
    private readonly record struct Post(Vector3 Goal, Vector3 Left);

    public int OrderOfIBattleController => 0;

    void IBattleControllerEvent_OnAwake.Run()
    {
        _compBattleController = Node.Get<CompBattleController>()!;
        _room = new(Node);
    }

    void IBattleControllerEvent_OnBeforeStageDespawnAll.Run()
    {
        _posts.Clear();
        _linedUp.Clear();
    }

    protected override void EachFrame()
    {
        if (!_compBattleController.IsPlayingOrStopPlaying) return;
        _standing.Clear();
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
            if (Is_Standing(actor)) _standing.Add(actor);
        if (_standing.Count > MostDragons) return;
        foreach (CompActor actor in _standing) Step(actor);
    }

    /// <summary>Nobody has chosen the place where this one stands.</summary>
    public void Line_Up(CompActor? p_CompActor)
    {
        if (p_CompActor?.PartyMember?.subTableItem.characterType == CharacterType.Uncommon) _linedUp.Add(p_CompActor.compActorUid);
    }

    /// <summary>Newcomers take a breath first.</summary>
    private static bool Is_Standing(CompActor p_CompActor) =>
        p_CompActor is { PartyMember: { myAlly: AllyFlagsType.Good } member, disappearedReasonType: CompActor.DisappearedReasonType.Hit }
            && p_CompActor.compDraggable is { isDragging: false }
            && (p_CompActor.AliveStatus == AliveStatus.Disappeared
                || (p_CompActor.AliveStatus == AliveStatus.Alive && member.aliveDuration > BreathSeconds));

    private void Step(CompActor p_CompActor)
    {
        long uid = p_CompActor.compActorUid;
        Vector3 at = p_CompActor.Node.Position;
        bool isPosted = _posts.TryGetValue(uid, out Post post);
        if (isPosted && at == post.Goal && at == post.Left) return;
        if (!isPosted || Vector3.DistanceSquared(at, post.Left) > Moved * Moved)
            post = new(Choose(p_CompActor, at, !isPosted && _linedUp.Remove(uid), !isPosted && p_CompActor.isStaying), at);
        float distance = Vector3.Distance(at, post.Goal), step = Math.Min(Speed, distance * Slowing + 0.2f) * Node.Stage.Time.Delta;
        if (distance > 0) p_CompActor.Node.Position = distance <= step ? post.Goal : at + (post.Goal - at) * (step / distance);
        _posts[uid] = post with { Left = p_CompActor.Node.Position };
    }

    private Vector3 Choose(CompActor p_CompActor, Vector3 p_At, bool p_IsLinedUp, bool p_IsStaying)
    {
        if (p_IsLinedUp)
        {
            See_Room(p_CompActor, static other => other.PartyMember!.subTableItem.characterType != CharacterType.Common);
            if (_room.Find_InRank() is { } rank)
            {
                Send_Away(p_CompActor, rank);
                return rank;
            }
        }
        See_Room(p_CompActor, static _ => true);
        return _room.Find_Near(p_At, p_IsStaying);
    }

    private void See_Room(CompActor p_CompActor, Predicate<CompActor> p_Counts)
    {
        _room.Begin(p_CompActor);
        foreach (CompActor other in _standing)
            if (other != p_CompActor && p_Counts(other)) _room.Take(other, Goal_Of(other));
    }

    /// <summary>Common dragons leave the front to the strong ones, and look for another place with their next step.</summary>
    private void Send_Away(CompActor p_CompActor, Vector3 p_Place)
    {
        foreach (CompActor other in _standing)
            if (other != p_CompActor && Vector3.Distance(Goal_Of(other), p_Place) < FieldRoom.RankWidth * 0.8f) _posts.Remove(other.compActorUid);
    }

    private Vector3 Goal_Of(CompActor p_CompActor) =>
        _posts.TryGetValue(p_CompActor.compActorUid, out Post post) ? post.Goal : p_CompActor.Node.Position;
}
