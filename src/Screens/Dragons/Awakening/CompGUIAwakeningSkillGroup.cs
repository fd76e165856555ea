namespace ROzuredura;

/// <summary>The gifts of one awakening level. The line takes one of them.</summary>
public sealed class CompGUIAwakeningSkillGroup : Component
{
    /// <summary>Its elements have a gift and a state group ("Active", "NeedSelect", "Selectable", "Lock").</summary>
    public required CompElementGroup skillElementGroup;

    /// <summary>Also those that the present level does not use.</summary>
    public List<CompGUIAwakeningSkill> Get_CompSkills() => skillElementGroup.Get_Element_List<CompGUIAwakeningSkill>(true);

    public void Set(SubTableItem_AwakeningSkillGroup p_Group) => skillElementGroup.Fill(p_Group.SkillList, static (element, row) =>
    {
        element.Name = row.id;
        element.Get<CompGUIAwakeningSkill>()?.Set(row);
    });

    /// <summary>The chosen index is −1 while there is none.</summary>
    public void Set(SubTableItem_AwakeningSkillGroup p_Group, int p_ChosenIndex, bool p_IsReached)
    {
        List<Node> elements = skillElementGroup.Get_Element_List(p_Group.SkillList.Count);
        for (int i = 0; i < elements.Count; i++)
        {
            bool isChosen = i == p_ChosenIndex;
            elements[i].Name = p_Group.SkillList[i].id;
            elements[i].Get<CompGUIAwakeningSkill>()?.Set(p_Group.SkillList[i], isChosen);
            elements[i].Get<CompGUIStateGroup>()?.Apply(
                isChosen ? "Active" : !p_IsReached ? "Lock" : p_ChosenIndex < 0 ? "NeedSelect" : "Selectable");
        }
    }

    public void Refresh()
    {
        foreach (CompGUIAwakeningSkill skill in Get_CompSkills()) skill.Refresh();
    }
}
