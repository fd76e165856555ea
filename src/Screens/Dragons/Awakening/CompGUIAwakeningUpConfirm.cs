namespace ROzuredura;

/// <summary>Asks before a line awakens further, and shows the dragons that it costs.</summary>
public sealed class CompGUIAwakeningUpConfirm : Component
{
    public required CompGUICharIcon targetCharIcon;

    /// <summary>Its elements have an icon and a state group ("Active", "Deactive").</summary>
    public required CompElementGroup costCharGroup;

    /// <summary>As many icons as it costs; those that the player has are lit.</summary>
    public void SetCostCharGroup(DataCharacter p_Cost, int p_Count)
    {
        List<Node> icons = costCharGroup.Get_Element_List(p_Count);
        for (int i = 0; i < icons.Count; i++)
        {
            CompGUICharIcon icon = icons[i].Get<CompGUICharIcon>()!;
            icon.Set(p_Cost);
            icon.Refresh();
            icons[i].Get<CompGUIStateGroup>()?.Apply(i < p_Cost.count ? "Active" : "Deactive");
        }
    }
}
