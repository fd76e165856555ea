using System.Globalization;

namespace ROzuredura;

/// <summary>The gifts of all awakening levels, one group for each level.</summary>
public sealed class CompGUIAwakeningSkillBundle : Component
{
    /// <summary>Its elements have a text "LevelText", a state group ("Activation", "Deactivation") and a group of gifts.</summary>
    public required CompElementGroup skillGroupElementGroup;

    /// <summary>Also of levels that the present line does not have.</summary>
    public List<CompGUIAwakeningSkillGroup> Get_SkillGroups() => skillGroupElementGroup.Get_Element_List<CompGUIAwakeningSkillGroup>(true);

    /// <summary>As the table tells it.</summary>
    public void Set(SubTableItem_AwakeningSkillBundle p_Bundle) => skillGroupElementGroup.Fill(p_Bundle.SkillGroupList, static (element, row) =>
    {
        element.Name = row.id;
        element.Get<CompGUIAwakeningSkillGroup>()?.Set(row);
    });

    /// <summary>As the line has it.</summary>
    public void Set(SubTableItem_AwakeningSkillBundle p_Bundle, DataEvolutionSet p_Line)
    {
        List<Node> elements = skillGroupElementGroup.Get_Element_List(p_Bundle.SkillGroupList.Count);
        for (int i = 0; i < elements.Count; i++)
        {
            bool isReached = i < p_Line.awakeningLevel;
            elements[i].Name = p_Bundle.SkillGroupList[i].id;
            elements[i].Get<CompGUIStateGroup>()?.Apply(isReached ? "Activation" : "Deactivation");
            int chosen = i < p_Line.awakeningSKillIndexList.Count ? p_Line.awakeningSKillIndexList[i] : -1;
            elements[i].Get<CompGUIAwakeningSkillGroup>()?.Set(p_Bundle.SkillGroupList[i], chosen, isReached);
        }
        Refresh();
    }

    public void Refresh()
    {
        List<Node> elements = skillGroupElementGroup.Get_Element_List(true);
        for (int i = 0; i < elements.Count; i++)
        {
            elements[i].Find("LevelText")?.Get<Text>()?.text = (i + 1).ToString(CultureInfo.InvariantCulture);
            elements[i].Get<CompGUIAwakeningSkillGroup>()?.Refresh();
        }
    }
}
