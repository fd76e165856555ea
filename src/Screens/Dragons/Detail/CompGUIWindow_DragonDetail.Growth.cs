/*
 * Runs the actions that make a dragon grow or trade it for another, and plays what the player sees
 * afterwards. A handler runs its action at once and gets a result back; a failure is turned into a
 * message, and only a success closes pop-ups or starts effects. The effects are sequences that
 * wait between steps, so a handler returns while they still run. Evolution takes two clicks: the
 * first opens popDragonEvolution, the second pays.
 */
namespace ROzuredura;

/// <summary>Lessons, evolution, trades and skills.</summary>
public sealed partial class CompGUIWindow_DragonDetail
{
    private const float CheerDuration = 1.4f;

    public Button? evolutionUpButton, popEvolutionUpButton;
    public CompGUIPop_DragonEvolution? popDragonEvolution;
    public Node? popEvolutionUpEffect, popCharacterChangeEffect;

    /// <summary>How long the light lasts, and when the new dragon introduces itself.</summary>
    public float popEvolutionEffectDuration = 1, popEvolutionGetCharacterDelay = 1, popCharacterChangeEffectDuration = 1;

    /// <summary>
    /// The cheer in progress, kept so that the next level-up can stop it.
    /// </summary>
    private Sequence? _cheer;

    public void OnLevelUpButtonClicked() => DragonLesson.Run(dataCharacter!);

    public void OnEvolutionUpButtonClicked()
    {
        // Only looks for a next stage; costs are checked by the action once the player confirms in
        // the pop-up.
        if (dataCharacter!.IsExistNextEvolution()) popDragonEvolution?.Open(dataCharacter);
        else Refusal.Pop_Plain(Str_UI_Evolution_FailMsgMaxEvolution);
    }

    public void OnPopEvolutionUpButtonClicked()
    {
        ActionItem_Character_EvolutionUp action = ActionItem_Character_EvolutionUp.Run(Player, JTimer.Get_UTCNow(), dataCharacter!.characterId);
        if (action.actionResultType == ActionResultType.Fail)
        {
            Refusal.Pop(action.failType switch
            {
                ActionItem_Character_EvolutionUp.FailType.EndEvoltion => Str_FailMsgEvolution_EndEvolution,
                ActionItem_Character_EvolutionUp.FailType.IsNotEnoughCostAsset => Str_FailMsgEvolution_IsNotEnoughCost,
                _ => Str_FailMsgEvolution_IsNotEnoughCount,
            });
        }
        if (action.actionResultType != ActionResultType.Success) return;
        popDragonEvolution?.Close();
        // Both sequences start together and count on their own. With both times at 1, the light
        // goes out and the new dragon is introduced after about the same second; a longer delay
        // leaves a gap between them.
        StartSequence(CR_EvolutionUpEffect());
        StartSequence(CR_EvolutionUpGetCharacter(action.createdDataCharacter!));
        // Evolution yields a dragon with an id of its own, so the window moves on to that one
        // instead of staying with characterId.
        Show(action.createdDataCharacter!.characterId);
    }

    public void OnPopChangeButtonClicked()
    {
        ActionItem_Character_Change action = ActionItem_Character_Change.Run(Player, JTimer.Get_UTCNow(), dataCharacter!.characterId);
        if (action.actionResultType == ActionResultType.Fail)
        {
            // Pop_Text is given finished words here, not a string id, because one of the cases
            // shows the bare name of the fail type.
            Refusal.Pop_Text(action.failType switch
            {
                ActionItem_Character_Change.FailType.NotExistLastChar => $"{action.failType}",
                ActionItem_Character_Change.FailType.LastEvol => JTableManager.Get_String(Str_UI_Change_FailMsgNotEnough7gradeDragon),
                _ => JTableManager.Get_String(Str_UI_Change_FailMsgNotEnoughCost),
            });
        }
        if (action.actionResultType != ActionResultType.Success) return;
        popCharacterChangeConfirm?.SetActive(false);
        StartSequence(CR_CharacterChangeEffect(action.addedDataChar!));
        Show(characterId);
    }

    public void OnSkillLevelUpButtonClicked(CompGUIDeliver p_Deliver)
    {
        // The button's deliver must carry a DataSkill: its owner and index are what tell the
        // action which skill to raise.
        DataSkill skill = p_Deliver.Get_Object<DataSkill>()!;
        ActionItem_Character_SkillLevelUp action = ActionItem_Character_SkillLevelUp.Run(
            Player, JTimer.Get_UTCNow(), skill.ownerDataCharacter.characterId, skill.Index);
        if (action.actionResultType != ActionResultType.Fail) return;
        switch (action.failType)
        {
            case ActionItem_Character_SkillLevelUp.FailType.NotEnoughCost:
                Refusal.Pop_Text(action.notEnoughAsset!.SubTableItem.NotEnoughMsg);
                break;
            case ActionItem_Character_SkillLevelUp.FailType.MaxLevel:
                Refusal.Pop(Str_FailMsgSkillUp_IsNotEnoughCost);
                break;
            case ActionItem_Character_SkillLevelUp.FailType.LimitLevel:
                // Names one star more than the line's best dragon has: with a best dragon of 5
                // stars, the message asks for 6.
                Refusal.Pop_WithTitle(
                    Str_UI_DragonSkill_LimitEvolutionTitle, Str_UI_DragonSkill_LimitEvolutionMsg, Line.Get_BestDataCharacter()!.CharSubTableItem.starCount + 1);
                break;
            case ActionItem_Character_SkillLevelUp.FailType.NotEnoughEvol:
                // Here the number is the star count of the skill's own dragon, without the added
                // one.
                Refusal.Pop(Str_UI_DragonSkill_FailMsgUpgradeNeedStar, skill.ownerDataCharacter.CharSubTableItem.starCount);
                break;
        }
    }

    public void OnExtractableChangeButtonClicked() => ActionItem_Character_SetExtractable.Run(Player, JTimer.Get_UTCNow(), characterId);

    /// <summary>The dragon is as glad as the player.</summary>
    private void Cheer()
    {
        JAudio.Play(Kit.Sound("LevelUp"));
        // An older cheer has to stop first, or its last step would cut the new one short: with
        // level-ups one second apart, it would end the new cheer after 0.4 seconds.
        _cheer?.Stop();
        _cheer = StartSequence(CR_Cheer());
    }

    private IEnumerator<Wait> CR_Cheer()
    {
        model?.Play("happy");
        // Counted in real time, so a change in the speed of the game does not stretch the cheer;
        // the light of the pop-ups waits in game time.
        yield return Wait.RealSeconds(CheerDuration);
        model?.Play("");
    }

    private IEnumerator<Wait> CR_EvolutionUpEffect()
    {
        popEvolutionUpEffect?.SetActive(true);
        yield return Wait.GameSeconds(popEvolutionEffectDuration);
        popEvolutionUpEffect?.SetActive(false);
    }

    private IEnumerator<Wait> CR_EvolutionUpGetCharacter(DataCharacter p_Created)
    {
        yield return Wait.GameSeconds(popEvolutionGetCharacterDelay);
        CompGUIJPopWindowItem_GetCharacter.CreateForEvolution(p_Created, JTableManager.Get_String(Str_UI_Etc_PopupSuccessEvolution));
    }

    private IEnumerator<Wait> CR_CharacterChangeEffect(DataCharacter p_Added)
    {
        popCharacterChangeEffect?.SetActive(true);
        yield return Wait.GameSeconds(popCharacterChangeEffectDuration);
        popCharacterChangeEffect?.SetActive(false);
        // The introduction shares a sequence with the light and so comes only after the light is
        // out, whatever the duration is.
        CompGUIJPopWindowItem_GetCharacter.CreateForChange(p_Added, "");
    }
}
