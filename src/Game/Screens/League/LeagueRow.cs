/*
 * Makes the small square dragon face that the team display uses, choosing its frame from the
 * dragon's id.
 */
namespace ROzuredura;

internal static class LeagueRow
{
    /// <summary>A dragon's face on the frame of its rarity.</summary>
    public static Node Face(string p_Dragon, float p_Size)
    {
        Node face = Kit.Portrait("Face", RectShape.Of(p_Size, p_Size), out Image card, out Image icon, out Image star);
        // The third part of the id names the rarity: "a_b_rare" gives "Frame_Rare". An id with
        // fewer than three parts, or with an empty third one, throws here or on the next line.
        string rarity = p_Dragon.Split('_')[2];
        card.spriteName = $"Frame_{char.ToUpperInvariant(rarity[0])}{rarity[1..]}";
        icon.spriteName = p_Dragon;
        star.Node.SetActive(false);
        return face;
    }
}
