/*
 * Goes through the list of all skills that the characters hand out and raises each by the same
 * addLevel, at no cost and with no check of its own.
 */
namespace ROzuredura;

/// <summary>Raises every skill of every dragon.</summary>
public sealed class CheatActionItem_Character_SkillLevelUp : CheatActionItem
{
    public int addLevel;

    public static CheatActionItem_Character_SkillLevelUp Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, int p_AddLevel) =>
        Start(new CheatActionItem_Character_SkillLevelUp { addLevel = p_AddLevel }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        foreach (DataSkill skill in Characters.Get_AllDataSkill_List()) skill.Apply_Level_Up(addLevel);
        return Success();
    }
}
