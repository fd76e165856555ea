namespace ROzuredura;

/// <summary>Whom a touch means.</summary>
public sealed partial class CompBattleDrag
{
    /// <summary>
    /// In parts of a dragon's height: the middle of its body above its feet, how far that reaches, how far from it a hand
    /// still means it, and how far away horns and tails may be.
    /// </summary>
    private const float Middle = 0.38f, Body = 0.36f, Beside = 0.5f, Horns = 1;

    private CompDraggable? Pick(Vector3 p_Position, out bool o_IsRefused)
    {
        o_IsRefused = false;
        if (!blockDragUncommon) return Pick_Seen(p_Position) ?? CompDraggable.Find_ClosestCompDraggable_InRadius(p_Position, null);
        CompDraggable? closest = null;
        float least = float.MaxValue;
        foreach ((CompDraggable draggable, float distance) in CompDraggable.Find_ClosestCompDraggableDic_InRadius(p_Position, null) ?? [])
        {
            if (draggable.Node.Get<CompActor>()?.PartyMember is not { myAlly: AllyFlagsType.Good } member) continue;
            if (member.subTableItem.characterType == CharacterType.Uncommon) o_IsRefused = true;
            else if (distance < least) (closest, least) = (draggable, distance);
        }
        return closest ?? (o_IsRefused ? null : Pick_Seen(p_Position));
    }

    /// <summary>
    /// A hand reaches for the body that it sees: the one in front hides the feet of those behind, and ghosts hide nobody. Between bodies the
    /// nearest is meant.
    /// </summary>
    private CompDraggable? Pick_Seen(Vector3 p_Position)
    {
        CompDraggable? best = null;
        (bool IsBeside, bool IsGhost, float Distance) least = (true, true, Beside);
        foreach (CompDraggable draggable in CompDraggable.enabledCompDraggable_List)
        {
            if (draggable.Node.Get<CompActor>() is not { PartyMember: { myAlly: AllyFlagsType.Good } member } actor) continue;
            bool isUncommon = member.subTableItem.characterType == CharacterType.Uncommon;
            if (blockDragUncommon && isUncommon) continue;
            float distance = Get_DistanceToBody(draggable.Node, p_Position);
            bool isGhost = actor.AliveStatus != AliveStatus.Alive;
            bool isMet = (!isUncommon && distance < Body) || (distance < Horns && Is_Seen(draggable.Node, p_Position));
            if (!isMet && distance >= Beside) continue;
            (bool, bool, float) found = isMet ? (false, isGhost, draggable.Node.Position.Z) : (true, isGhost, distance);
            if (found.CompareTo(least) < 0) (best, least) = (draggable, found);
        }
        return best;
    }

    /// <summary>Common dragons are small and round. The others have necks and horns, and are as large as they look.</summary>
    private static bool Is_Seen(Node p_Dragon, Vector3 p_Position)
    {
        Vector3 eye = JTouchInput.Instance.raycastCamera!.Node.Position;
        return p_Dragon.Get<CompActorBody>()?.model.IsMetBy(eye, p_Position - eye) == true;
    }

    /// <summary>From the line of sight through a place on the ground, in parts of the dragon's height.</summary>
    private static float Get_DistanceToBody(Node p_Dragon, Vector3 p_Position)
    {
        Node eye = JTouchInput.Instance.raycastCamera!.Node;
        float height = p_Dragon.Get<CompActorBody>()?.SeenHeight ?? 1;
        Vector3 middle = p_Dragon.Position + eye.Up * (Middle * height);
        return Vector3.Cross(middle - eye.Position, Vector3.Normalize(p_Position - eye.Position)).Length() / height;
    }
}
