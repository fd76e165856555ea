namespace ROzuredura;

/// <summary>A row for each skill of a line.</summary>
public sealed class CompGUISkillGroup : Component
{
    public required CompElementGroup skillElementGroup;

    private int _count;

    public void Set(List<DataSkill> p_DataSkill_List)
    {
        _count = p_DataSkill_List.Count;
        skillElementGroup.Fill(p_DataSkill_List, static (row, skill) =>
        {
            row.Set(skill);
            row.Set<object>(skill);
        });
    }

    /// <summary>Tells every row one thing more. What its buttons deliver stays the skill.</summary>
    public void SpreadSet<T>(T p_Value)
    {
        foreach (Node row in Get_SkillElement_List()) row.Set(p_Value);
    }

    public List<Node> Get_SkillElement_List() => skillElementGroup.Get_Element_List(_count);
}
