namespace ROzuredura;

public static class DragonElementExtension
{
    /// <summary>Hands the views of an element a dragon by id, and answers the record that they got.</summary>
    public static object? Set_Dragon(this Node p_Element, string p_CharId, bool p_UsePlayerData)
    {
        if (p_UsePlayerData)
        {
            DataCharacter? dragon = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataCharacter(p_CharId);
            if (dragon != null) p_Element.Set(dragon);
            return dragon;
        }
        SubTableItem_Character? row = JTableManager.RootTable!.Get_SubTable<SubTable_Character>().Get_Item(p_CharId);
        if (row != null) p_Element.Set(row);
        return row;
    }
}
