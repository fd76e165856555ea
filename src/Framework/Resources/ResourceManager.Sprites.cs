/*
 * Turns game values into sprite names and looks those up in SpriteCatalog. Names are either put
 * together from the arguments or read from a table row, and then go through Get_Sprite, which logs
 * an error and returns null for an empty name.
 */
namespace ROzuredura;

public sealed partial class ResourceManager
{
    /// <summary>Every name has a picture; only an empty one has none.</summary>
    public static Sprite? Get_Sprite(string? p_SpriteName)
    {
        if (!string.IsNullOrEmpty(p_SpriteName)) return SpriteCatalog.Find(p_SpriteName);
        RulesLog.Error($"Sprite를 가져오지 못했습니다. spriteName : {p_SpriteName}");
        return null;
    }

    /// <summary>
    /// The picture's number is one less than the star count: three big stars give
    /// UI_Common_Icon_StarBig_, then the rarity, then _2.
    /// </summary>
    public static Sprite? GetSprite_Star(int p_StarCount, RarityId p_RarityId, bool p_IsBig) =>
        Get_Sprite($"UI_Common_Icon_Star{(p_IsBig ? "Big" : "")}_{p_RarityId}_{p_StarCount - 1}");

    public static Sprite? GetSprite_ChallengeGradeIcon(int p_ChallengeGrade) => Get_Sprite($"UI_Flat_icon_challengeGrade_{p_ChallengeGrade}");

    /// <summary>
    /// Without a row the name is null, so Get_Sprite logs the error and returns null.
    /// </summary>
    public static Sprite? GetSprite_AssetIcon(string p_AssetId) => Get_Sprite(Table.Get_AssetSubTableItem(p_AssetId)?.iconName);

    public static Sprite? GetSprite_AttributeIcon(string p_AttributeId) =>
        Get_Attribute(p_AttributeId) is { } row ? Get_Sprite(row.iconSpriteName) : null;

    public static Sprite? GetSprite_AttributeBg(string p_AttributeId) =>
        Get_Attribute(p_AttributeId) is { } row ? Get_Sprite(row.bgSpriteName) : null;

    public static Sprite? GetSprite_EvolutionBg(string p_EvolutionId) =>
        Get_Sprite(Table.Get_SubTable<SubTable_Evolution>().Get_Item(p_EvolutionId)?.bgSpriteName);

    public static Sprite? GetSprite_XIcon() => Get_Sprite("UI_Common_XIcon");

    /// <summary>
    /// Logs a missing row itself. The callers then return null without asking Get_Sprite, so the
    /// failure is logged once.
    /// </summary>
    private static SubTableItem_Attribute? Get_Attribute(string p_AttributeId)
    {
        SubTableItem_Attribute? row = Table.Get_SubTable<SubTable_Attribute>().TryGet_Item(p_AttributeId);
        if (row == null) RulesLog.Error($"attributeSubTableItem을 가져오지 못했습니다. p_AttributeId : {p_AttributeId}");
        return row;
    }
}
