/*
 * Gathers a stage's skills in two ways: by walking the stages of its line, or by filtering the
 * line's own skill list by evolution index.
 */
namespace ROzuredura;

public sealed partial class DataCharacter
{
    public DataSkill Get_DataSkill(int p_SkillIndex) => dataSkill_List[p_SkillIndex];

    /// <summary>The skills of this stage and of every earlier one of its line.</summary>
    public List<DataSkill> Get_EnabledDataSkill_List()
    {
        // Without a line only the stage's own skills count, copied so that callers cannot change
        // the saved list.
        if (DataEvolSet == null) return [.. dataSkill_List];
        List<DataSkill> skills = [];
        // For a stage of index 1 in a line of 0, 1 and 2, this takes the skills of 0 and 1.
        foreach (DataCharacter stage in DataEvolSet.DataCharacter_List)
            if (stage.EvolutionIndex <= EvolutionIndex) skills.AddRange(stage.dataSkill_List);
        return skills;
    }

    public List<DataSkill> Get_AppliedDataSkill_List() =>
        DataEvolSet.Get_DataSkill_List().FindAll(skill => skill.ownerDataCharacter.EvolutionIndex <= EvolutionIndex);

    public int Get_TotalSkillLevel() => Get_AppliedDataSkill_List().Sum(static skill => skill.Level);

    public bool IsEnableSkillLevelUp() => count > 0 && EnabledDataSkill_List.Exists(static skill => skill.isEnableLevelUp);
}
