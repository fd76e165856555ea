/*
 * Shows the attributes of a dragon in two steps: Collect copies the ids from the character table,
 * and Refresh hands them to the icons. Refresh must follow Collect for a change to be seen. Each
 * icon keeps its id and gets its sprite by it.
 */
namespace ROzuredura;

/// <summary>The attributes of a dragon: the main one, and the others if there is room for all.</summary>
public sealed class CompGUIAttributeGroup : Component
{
    public CompGUIAttributeIcon? mainAttributeIcon;
    public List<CompGUIAttributeIcon> subAttributeIcon_List = [];
    public string mainAttributeId = "";
    public List<string> subAttributeId_List = [];

    public void Collect(string p_CharId)
    {
        // Without a row the earlier ids stay. The sub ids go into a new list, so changing it does
        // not touch the table.
        if (JTableManager.RootTable!.Get_SubTable<SubTable_Character>().Get_Item(p_CharId) is { } row)
            (mainAttributeId, subAttributeId_List) = (row.mainAttributeId, [.. row.subAttributeId_List]);
    }

    public void Refresh()
    {
        mainAttributeIcon?.Show(mainAttributeId);
        // With two icons and three ids the sub icons stay as they were; with three icons and two
        // ids the third is hidden.
        if (subAttributeIcon_List.Count < subAttributeId_List.Count) return;
        for (int i = 0; i < subAttributeIcon_List.Count; i++)
        {
            subAttributeIcon_List[i].Node.SetActive(i < subAttributeId_List.Count);
            if (i < subAttributeId_List.Count) subAttributeIcon_List[i].Show(subAttributeId_List[i]);
        }
    }
}

public sealed class CompGUIAttributeIcon : Component
{
    public Image? iconImage;
    public string attributeId = "";

    public void Show(string p_AttributeId)
    {
        attributeId = p_AttributeId;
        Refresh();
    }

    public void Refresh()
    {
        if (attributeId != "") iconImage?.sprite = ResourceManager.GetSprite_AttributeIcon(attributeId);
    }
}
