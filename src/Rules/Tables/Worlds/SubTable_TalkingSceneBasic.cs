/*
 * Describes a talking scene: the resource to show, its placement, a title, and numbered messages,
 * each with an animation name. The parser copies the columns of a row straight into the item, and
 * the Str properties turn the stored string ids into text when read. Which text comes back
 * therefore depends on the table the item belongs to, not on anything kept in the item.
 */
namespace ROzuredura;

public sealed class SubTable_TalkingSceneBasic : SubTable<string, SubTableItem_TalkingSceneBasic>;

public sealed class SubTableItem_TalkingSceneBasic : SubTableItem
{
    public string talkingSceneId = "";
    public TalkingSceneResourceType resourceType;
    public string resourceName = "";
    public float positionX;
    public float positionY;
    public float positionZ;
    public float rotationX;
    public float rotationY;
    public float rotationZ;
    /// <summary>
    /// A float field starts at 0, so an item built without the parser has to set its scale itself.
    /// </summary>
    public float scaleX;
    public float scaleY;
    public float scaleZ;
    public string strIdTitle = "";
    /// <summary>
    /// A strId and an animationName with the same number belong together; a fifth message needs
    /// both fields, a StrMessage property and the two columns in the parser.
    /// </summary>
    public string strId1 = "";
    public string animationName1 = "";
    public string strId2 = "";
    public string animationName2 = "";
    public string strId3 = "";
    public string animationName3 = "";
    public string strId4 = "";
    public string animationName4 = "";

    public string StrTitle => Get_StringOrEmpty(strIdTitle);
    public string StrMessage1 => Get_StringOrEmpty(strId1);
    public string StrMessage2 => Get_StringOrEmpty(strId2);
    public string StrMessage3 => Get_StringOrEmpty(strId3);
    public string StrMessage4 => Get_StringOrEmpty(strId4);

    public enum TalkingSceneResourceType { Prefab, Goddess }
}

public sealed class SubTableParser_TalkingSceneBasic : SubTableParser<string, SubTableItem_TalkingSceneBasic>
{
    /// <summary>
    /// Columns here mix two casings, such as talkingSceneId and ResourceType; keep each name as the
    /// table spells it.
    /// </summary>
    protected override string Get_Key(TableRow p_Row) => p_Row.String("talkingSceneId");

    protected override SubTableItem_TalkingSceneBasic Create(string p_Key, TableRow p_Row) => new()
    {
        talkingSceneId = p_Key,
        resourceType = p_Row.Enum<SubTableItem_TalkingSceneBasic.TalkingSceneResourceType>("ResourceType"),
        resourceName = p_Row.String("resourceName"),
        positionX = p_Row.Float("PositionX"),
        positionY = p_Row.Float("PositionY"),
        positionZ = p_Row.Float("PositionZ"),
        rotationX = p_Row.Float("RotationX"),
        rotationY = p_Row.Float("RotationY"),
        rotationZ = p_Row.Float("RotationZ"),
        scaleX = p_Row.Float("ScaleX"),
        scaleY = p_Row.Float("ScaleY"),
        scaleZ = p_Row.Float("ScaleZ"),
        strIdTitle = p_Row.String("strIdTitle"),
        strId1 = p_Row.String("strId1"),
        animationName1 = p_Row.String("animationName1"),
        strId2 = p_Row.String("strId2"),
        animationName2 = p_Row.String("animationName2"),
        strId3 = p_Row.String("strId3"),
        animationName3 = p_Row.String("animationName3"),
        strId4 = p_Row.String("strId4"),
        animationName4 = p_Row.String("animationName4"),
    };
}
