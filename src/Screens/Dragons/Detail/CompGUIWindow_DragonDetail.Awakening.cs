/*
 * Opens the awakening pop-up for a line at its last evolution, and runs the two actions confirmed
 * inside it. The chosen skill group and skill are kept by the CompGUIAwakening on popAwakening, so
 * OpenPopAwakening hands it the line before a choice is made. Both action handlers go the same
 * way: run, report a lack of cost, leave unless the result is Success, then call Show, hide the
 * confirmation and refresh the pop-up.
 */
namespace ROzuredura;

/// <summary>What a fully grown dragon can still become.</summary>
public sealed partial class CompGUIWindow_DragonDetail
{
    private const string StartEffectName = "StartEffect";

    private CompGUIAwakening Awakening => popAwakening!.Get<CompGUIAwakening>()!;

    public void OnAwakeningButtonClicked()
    {
        if (IsMaxEvolution) OpenPopAwakening();
        else Refusal.Pop_Plain(Str_UI_DragonSkill_LimitEvolutionTitle);
    }

    public void OpenPopAwakening()
    {
        // The line goes in before Refresh draws it, and both confirmations are put away so that
        // one left open earlier does not come back with the pop-up.
        Awakening.Set(Line);
        Awakening.popAwakeningConfirm.SetActive(false);
        Awakening.popSelectConfirm.SetActive(false);
        Awakening.Refresh();
        popAwakening!.SetActive(true);
    }

    public void OnAwakeningSkillSelectButtonClicked()
    {
        ActionItem_Character_SelectAwakeningSkill action = ActionItem_Character_SelectAwakeningSkill.Run(
            Player, JTimer.Get_UTCNow(), Line.evolSetId, Awakening.selectedSkillGroupIndex, Awakening.selectedSkillIndex);
        if (action is { actionResultType: ActionResultType.Fail, failType: ActionItem_Character_SelectAwakeningSkill.FailType.NotEnoughCost })
            CompGUIWindowManager.Instance!.PopNotEnoughAsset(action.notEnoughAsset!);
        if (action.actionResultType != ActionResultType.Success) return;
        Show(characterId);
        Awakening.popSelectConfirm.SetActive(false);
        Awakening.Refresh();
        Awakening.selectedCompSkill?.Node.Find(StartEffectName)?.Play_Particles();
    }

    public void OnAwakeningLevelUpButtonClicked()
    {
        ActionItem_Character_AwakeningLevelUp action = ActionItem_Character_AwakeningLevelUp.Run(Player, JTimer.Get_UTCNow(), Line.evolSetId);
        if (action is { actionResultType: ActionResultType.Fail, failType: ActionItem_Character_AwakeningLevelUp.FailType.NotEnoughCost })
            Refusal.Pop_Plain(Str_UI_DragonDetailPopAwakening_FailMsgNotEnoughCost);
        if (action.actionResultType != ActionResultType.Success) return;
        Show(characterId);
        Awakening.popAwakeningConfirm.SetActive(false);
        Awakening.Refresh();
        // Levels count from 1 and elements from 0: a line at level 3 plays the effect of element
        // 2. Without an effect node there, the method ends with the redraw already done.
        if (Awakening.skillBundle?.skillGroupElementGroup.Get_Element(Line.awakeningLevel - 1).Find(StartEffectName) is not { } effect) return;
        effect.Play_Particles();
        foreach (IPlayable playable in effect.All<IPlayable>()) playable.Play();
    }
}
