/*
 * Each late frame, moves the children that have a rect to the chosen edges; left wins over right,
 * bottom over top, and an axis without a choice stays.
 */
namespace ROzuredura;

/// <summary>Keeps what lies in it at those of its edges that are chosen.</summary>
public sealed class CompRectTransfromSnap : Component
{
    public bool snapLeft, snapRight, snapTop, snapBottom;

    protected override void EachLateFrame()
    {
        Vector2 low = Node.Rect!.Min, high = low + Node.Rect.Size;
        foreach (Node child in Node.Children)
        {
            if (child.Rect is not { } rect) continue;
            // For a parent from 0 to 100 and a child from -10 to 10 around its origin, least is 10
            // and most is 90.
            Vector2 least = low - rect.Min, most = high - rect.Min - rect.Size;
            Vector3 place = child.LocalPosition;
            child.LocalPosition = new(
                snapLeft ? least.X : snapRight ? most.X : place.X, snapBottom ? least.Y : snapTop ? most.Y : place.Y, place.Z);
        }
    }
}
