/*
 * Names the four attributes and derives an essence's asset id by inserting the name, unchecked:
 * Fire gives Asset_FireEssence.
 */
namespace ROzuredura;

public static class AttributeId
{
    public const string Neutral = "Neutral";
    public const string Fire = "Fire";
    public const string Water = "Water";
    public const string Tree = "Tree";

    /// <summary>The essence of the attribute.</summary>
    public static string ToAssetId(string p_AttributeId) => $"Asset_{p_AttributeId}Essence";
}
