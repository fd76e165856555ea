namespace ROzuredura;

/// <summary>Whom a touch means: who stands there, or, where nobody does, who is seen there. A head is drawn far behind its feet.</summary>
public sealed partial class CompBattleDrag
{
    /// <summary>
    /// In parts of a dragon's height: the middle of its body above its feet, how far that reaches, and how far away horns and tails may be.
    /// </summary>
    private const float Middle = 0.38f, Body = 0.36f, Horns = 1;

    private CompDraggable? Pick(Vector3 p_Position, out bool o_IsRefused)
    {
        o_IsRefused = false;
        if (!blockDragUncommon) return CompDraggable.Find_ClosestCompDraggable_InRadius(p_Position, null) ?? Pick_Seen(p_Position);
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

    /// <summary>The one in front hides those behind, and ghosts hide nobody.</summary>
    private CompDraggable? Pick_Seen(Vector3 p_Position)
    {
        CompDraggable? best = null;
        (bool IsGhost, float Z) least = (true, float.MaxValue);
        foreach (CompDraggable draggable in CompDraggable.enabledCompDraggable_List)
        {
            if (draggable.Node.Get<CompActor>() is not { PartyMember: { myAlly: AllyFlagsType.Good } member } actor) continue;
            if (blockDragUncommon && member.subTableItem.characterType == CharacterType.Uncommon) continue;
            (bool, float) found = (actor.AliveStatus != AliveStatus.Alive, draggable.Node.Position.Z);
            if (found.CompareTo(least) < 0 && Is_Seen(draggable.Node, p_Position)) (best, least) = (draggable, found);
        }
        return best;
    }

    /// <summary>Where the line of sight through this place on the ground meets the figure, or passes near the middle of its body.</summary>
    private static bool Is_Seen(Node p_Dragon, Vector3 p_Position)
    {
        if (p_Dragon.Get<CompActorBody>() is not { } body) return false;
        Node eye = JTouchInput.Instance.raycastCamera!.Node;
        Vector3 sight = p_Position - eye.Position, middle = p_Dragon.Position + eye.Up * (Middle * body.SeenHeight);
        float distance = Vector3.Cross(middle - eye.Position, Vector3.Normalize(sight)).Length() / body.SeenHeight;
        return distance < Body || (distance < Horns && body.model.IsMetBy(eye.Position, sight));
    }
}
