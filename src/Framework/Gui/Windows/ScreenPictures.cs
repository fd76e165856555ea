namespace ROzuredura;

/// <summary>What takes long to paint on the screens: they open at once when it has been done during a fight.</summary>
internal static class ScreenPictures
{
    /// <summary>Those that are mostly seen first come first.</summary>
    public static IEnumerable<Sprite> Find_All() =>
    [
        .. Shown<SubTable_Attribute, SubTableItem_Attribute>(static row => $"Vista_{row.attributeId}"),
        .. Shown<SubTable_Character, SubTableItem_Character>(static row => row.iconName), .. SpriteCatalog.Places,
        .. Shown<SubTable_GoddessCloth, SubTableItem_GoddessCloth>(static row => row.iconSpriteName),
        .. Shown<SubTable_GoddessShop, SubTableItem_GoddessShop>(static row => row.iconName),
        .. Shown<SubTable_World, SubTableItem_World>(static row => $"Vista_{row.areaInfo_List[0].groundSceneName}"),
    ];

    private static IEnumerable<Sprite> Shown<TTable, TRow>(Func<TRow, string> p_Name) where TTable : SubTable<string, TRow> =>
        JTableManager.RootTable!.Get_SubTable<TTable>().tableItem_Dic.Values.Select(p_Name).Distinct().Select(SpriteCatalog.Find);
}
