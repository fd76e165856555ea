/*
 * Shows how far one line has awakened and opens the two confirmations. Set stores the line and has
 * to come first: Refresh does nothing without it, and the two Open methods rely on it. Refresh
 * passes the line down to skillBundle and picks the panel's states. The Open methods fill their
 * pop-up before they turn it on.
 */
namespace ROzuredura;

/// <summary>How far a fully grown line has awakened, and which gift it takes at each step. It only prepares; the screen it lies in acts.</summary>
public sealed partial class CompGUIAwakening : Component
{
    public CompGUIAwakeningSkillBundle? skillBundle;

    /// <summary>"MaxAwaken" or "Awakable".</summary>
    public CompGUIStateGroup? awakableStateGroup;

    /// <summary>"AllSelected" or "NeedSelect".</summary>
    public CompGUIStateGroup? skillSelectStateGrpup;
    public required Node popSelectConfirm, popAwakeningConfirm;

    /// <summary>
    /// Written as soon as a gift's confirmation opens, whatever the answer will be. The group index
    /// counts levels from 0, the skill index the gifts within that level.
    /// </summary>
    public CompGUIAwakeningSkill? selectedCompSkill;
    public int selectedSkillGroupIndex, selectedSkillIndex;

    private DataEvolutionSet? _dataEvolutionSet;

    private static Table Table => JTableManager.RootTable!;

    public void Set(DataEvolutionSet p_Line) => _dataEvolutionSet = p_Line;

    public void Refresh()
    {
        if (_dataEvolutionSet is not { } line) return;
        if (line.SubTableItem.AwakeningSkillBundleItem is { } bundle) skillBundle?.Set(bundle, line);
        awakableStateGroup?.Apply(line.IsMaxAwakeningLevel ? "MaxAwaken" : "Awakable");
        skillSelectStateGrpup?.Apply(line.IsAwakeningSkillAllSelected ? "AllSelected" : "NeedSelect");
    }

    public void Open_PopSelectSkill(CompGUIAwakeningSkill p_Skill)
    {
        CompGUIAwakeningSkillGroup group = p_Skill.Node.GetInParents<CompGUIAwakeningSkillGroup>()!;
        selectedCompSkill = p_Skill;
        selectedSkillGroupIndex = skillBundle!.Get_SkillGroups().IndexOf(group);
        selectedSkillIndex = group.Get_CompSkills().IndexOf(p_Skill);
        int chosen = _dataEvolutionSet!.awakeningSKillIndexList[selectedSkillGroupIndex];

        CompGUIAwakeningSkillSelectConfirm confirm = popSelectConfirm.Get<CompGUIAwakeningSkillSelectConfirm>()!;
        // A level counts as reached unless its state is Deactivation. With gift 1 tapped on a
        // reached level, a chosen index of −1 gives FirstSelect, 1 gives ReSelect and 2 gives
        // NewSelect.
        bool isReached = group.Node.Get<CompGUIStateGroup>()?.SelectedId != "Deactivation";
        confirm.stateGroup?.Apply(
            !isReached ? "NonSelect" : chosen == -1 ? "FirstSelect" : chosen == selectedSkillIndex ? "ReSelect" : "NewSelect");
        // The node's name is the row id that CompGUIAwakeningSkillGroup.Set wrote.
        confirm.compSkill.Set(Table.Get_SubTable<SubTable_AwakeningSkill>().Get_Item(p_Skill.Node.Name)!);
        int gems = Table.Get_ConfigInt(ConfigId.AwakeningSkillReselectCost);
        confirm.costAssetGroup?.Set(AssetCountable.Create_Asset(AssetId.Asset_Gem, gems, JPlayerDataManager.MyPlayerData)!);
        confirm.Refresh();
        popSelectConfirm.SetActive(true);
    }

    public void Open_PopAwakeningConfirm()
    {
        DataEvolutionSet line = _dataEvolutionSet!;
        // The pop-up stays shut when the present level has no cost row or the line has no best
        // character.
        if (Table.Get_SubTable<SubTable_AwakeningLevelCost>().Get_Item(line.awakeningLevel) is not { } cost
            || line.Get_BestDataCharacter() is not { } best)
            return;
        CompGUIAwakeningUpConfirm confirm = popAwakeningConfirm.Get<CompGUIAwakeningUpConfirm>()!;
        confirm.targetCharIcon.Set(best);
        // Raised after Set and before Refresh, so the icon shows the coming level while the line
        // keeps its own.
        confirm.targetCharIcon.awakeningLevel++;
        confirm.targetCharIcon.Refresh();
        confirm.SetCostCharGroup(line.DataCharacter_List[cost.evolutionIndex], cost.charCount);
        popAwakeningConfirm.SetActive(true);
    }
}
