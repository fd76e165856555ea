namespace ROzuredura;

/// <summary>Tells with a cross why something cannot be done now. What is too dear goes to <see cref="CompGUIWindowManager.PopNotEnoughAsset"/>.</summary>
public static class Refusal
{
    public static void Pop(string p_StrId, params object?[] p_Args) => Pop_Text(JTableManager.Get_StringFormat(p_StrId, p_Args));

    /// <summary>Without the cross.</summary>
    public static void Pop_Plain(string p_StrId, params object?[] p_Args) =>
        JPop.PopMessageRise(JTableManager.Get_StringFormat(p_StrId, p_Args), p_BgType: JPopMessage.BgType.Fail);

    public static void Pop_Text(string p_Text) => Show(p_Text, "", JPopMessage.SizeType.OneLine);

    /// <summary>With what was refused above the reason.</summary>
    public static void Pop_WithTitle(string p_TitleStrId, string p_StrId, params object?[] p_Args) =>
        Show(JTableManager.Get_StringFormat(p_StrId, p_Args), JTableManager.Get_String(p_TitleStrId), JPopMessage.SizeType.TwoLine);

    private static void Show(string p_Text, string p_Title, JPopMessage.SizeType p_SizeType) =>
        JPop.PopMessageRise(p_Text, p_Title, p_SizeType, JPopMessage.BgType.Fail, ResourceManager.GetSprite_XIcon());
}
