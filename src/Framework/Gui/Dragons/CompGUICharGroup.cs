namespace ROzuredura;

/// <summary>One icon for each dragon of a list: the player's own, or as the tables know them.</summary>
public sealed class CompGUICharGroup : Component
{
    public required CompElementGroup charIconGroup;
    public bool usePlayerData;

    private List<string>? _charIdList;

    public List<string>? CharId_List => _charIdList;

    public void Set(string p_CharId) => Set([p_CharId]);

    public void Set(IEnumerable<string> p_CharIds)
    {
        _charIdList = [.. p_CharIds];
        Refresh();
    }

    public void Refresh()
    {
        if (_charIdList == null) return;
        List<Node> icons = charIconGroup.Get_Element_List(_charIdList.Count);
        for (int i = 0; i < icons.Count; i++) icons[i].Set_Dragon(_charIdList[i], usePlayerData);
    }
}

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
