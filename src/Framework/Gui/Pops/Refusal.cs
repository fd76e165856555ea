/*
 * Turns a refusal into a pop message on the Fail background. Methods that take a string id look
 * the words up in the string table, while those ending in Text take finished words. The Large ones
 * call PopMessage; the others reach PopMessageRise through Show.
 */
namespace ROzuredura;

/// <summary>Tells why something cannot be done now. What is too dear goes to <see cref="CompGUIWindowManager.PopNotEnoughAsset"/>.</summary>
public static class Refusal
{
    /// <summary>With a cross.</summary>
    public static void Pop(string p_StrId, params object?[] p_Args) => Pop_Text(JTableManager.Get_StringFormat(p_StrId, p_Args));

    public static void Pop_Text(string p_Text) => Show(p_Text, "", JPopMessage.SizeType.OneLine, ResourceManager.GetSprite_XIcon());

    /// <summary>With a cross, and what was refused above the reason.</summary>
    public static void Pop_WithTitle(string p_TitleStrId, string p_StrId, params object?[] p_Args) => Show(
        JTableManager.Get_StringFormat(p_StrId, p_Args), JTableManager.Get_String(p_TitleStrId), JPopMessage.SizeType.TwoLine,
        ResourceManager.GetSprite_XIcon());

    /// <summary>
    /// Differs from Pop only in that no icon is passed.
    /// </summary>
    public static void Pop_Plain(string p_StrId, params object?[] p_Args) => Pop_PlainText(JTableManager.Get_StringFormat(p_StrId, p_Args));

    public static void Pop_PlainText(string p_Text) => Show(p_Text, "", JPopMessage.SizeType.OneLine, null);

    /// <summary>
    /// Since p_SizeType stands before p_Args, positional format arguments have to follow an
    /// explicit size.
    /// </summary>
    public static void Pop_PlainWithTitle(
        string p_TitleStrId, string p_StrId, JPopMessage.SizeType p_SizeType = JPopMessage.SizeType.TwoLine, params object?[] p_Args) =>
        Show(JTableManager.Get_StringFormat(p_StrId, p_Args), JTableManager.Get_String(p_TitleStrId), p_SizeType, null);

    /// <summary>Plain, but as large as what a whole mode announces.</summary>
    public static void Pop_Large(string p_StrId) => Pop_LargeText(JTableManager.Get_String(p_StrId));

    public static void Pop_LargeText(string p_Text, JPopMessage.SizeType p_SizeType = JPopMessage.SizeType.OneLine) =>
        JPop.PopMessage(p_Text, p_SizeType: p_SizeType, p_BgType: JPopMessage.BgType.Fail);

    /// <summary>
    /// The id goes through Get_String, so the words cannot hold places for arguments.
    /// </summary>
    public static void Pop_LargeWithCross(string p_StrId) =>
        JPop.PopMessage(JTableManager.Get_String(p_StrId), p_BgType: JPopMessage.BgType.Fail, p_IconSprite: ResourceManager.GetSprite_XIcon());

    /// <summary>
    /// Keeps the background the same for crossed and plain messages. A null icon stands for no
    /// cross, an empty title for no heading.
    /// </summary>
    private static void Show(string p_Text, string p_Title, JPopMessage.SizeType p_SizeType, Sprite? p_Icon) =>
        JPop.PopMessageRise(p_Text, p_Title, p_SizeType, JPopMessage.BgType.Fail, p_Icon);
}
