/*
 * Finds the draggable a touch means: simply the closest while nothing is pinned, else the nearest
 * own dragon that is not uncommon.
 */
namespace ROzuredura;

/// <summary>Whom a touch means.</summary>
public sealed partial class CompBattleDrag
{
    private CompDraggable? Pick(Vector3 p_Position, out bool o_IsRefused)
    {
        o_IsRefused = false;
        if (!blockDragUncommon) return CompDraggable.Find_ClosestCompDraggable_InRadius(p_Position, null);
        CompDraggable? closest = null;
        float least = float.MaxValue;
        foreach ((CompDraggable draggable, float distance) in CompDraggable.Find_ClosestCompDraggableDic_InRadius(p_Position, null) ?? [])
        {
            if (draggable.Node.Get<CompActor>()?.PartyMember is not { myAlly: AllyFlagsType.Good } member) continue;
            // The flag is raised even if another dragon is returned; Begin looks at it only when
            // nothing was picked.
            if (member.subTableItem.characterType == CharacterType.Uncommon) o_IsRefused = true;
            else if (distance < least) (closest, least) = (draggable, distance);
        }
        return closest;
    }
}
