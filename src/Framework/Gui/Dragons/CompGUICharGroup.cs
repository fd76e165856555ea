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
