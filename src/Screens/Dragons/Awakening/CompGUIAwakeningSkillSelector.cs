/*
 * Puts one mark on the selected gift, or hides it under this component's own node when there is
 * none.
 */
namespace ROzuredura;

/// <summary>A mark that lies on the chosen gift of a group.</summary>
public sealed class CompGUIAwakeningSkillSelector : Component
{
    public Node? selectMark;
    public CompGUIAwakeningSkillGroup? skillGroup;
    public int selectedIndex = -1;
    public CompGUIAwakeningSkill? selectedSkill;

    public void Refresh()
    {
        if (selectMark == null) return;
        // With a group, the index decides and replaces what OnSkillSelected stored; −1 or an index
        // past the end gives null.
        if (skillGroup != null) selectedSkill = skillGroup.Get_CompSkills().ElementAtOrDefault(selectedIndex);
        selectMark.SetActive(selectedSkill != null);
        selectMark.SetParent(selectedSkill?.Node ?? Node);
        selectMark.LocalPosition = Vector3.Zero;
    }

    public void OnSkillSelected(CompGUIAwakeningSkill p_Skill) => selectedSkill = p_Skill;
}
