/*
 * Small views of one skill: its name, the stage and star of the dragon that teaches it, its level
 * state, what unlocks it and what its next level costs. Show reads the answers from the DataSkill
 * or from its ownerDataCharacter, so the views hold no copy of the skill's state. Those whose
 * answer can change listen to the skill's events and call Refresh. The applied state is the
 * exception that also needs a second object, the dragon being looked at.
 */
namespace ROzuredura;

public sealed class CompGUIViewSkillName : CompGUIView<DataSkill>
{
    public Text? nameText;

    protected override void Show(DataSkill p_Data) => nameText?.text = p_Data.StrName;
}

/// <summary>The stage that teaches the skill.</summary>
public sealed class CompGUIViewSkillGrade : CompGUIView<DataSkill>
{
    public Text? gradeNameText;

    /// <summary>Without one the name stands alone.</summary>
    public LocalizedFormatter? localizedFormatter;

    protected override void Show(DataSkill p_Data)
    {
        // A dragon without an evolution row gives an empty name, which still goes through the
        // formatter if there is one.
        string grade = p_Data.ownerDataCharacter.CharSubTableItem.EvolutionSubTableItem?.EvolutionName ?? "";
        gradeNameText?.text = localizedFormatter?.LocalizedFormat(grade) ?? grade;
    }
}

public sealed class CompGUIViewSkillStar : CompGUIView<DataSkill>
{
    public Image? starImage;

    protected override void Show(DataSkill p_Data) =>
        starImage?.sprite = ResourceManager.Get_Sprite(p_Data.ownerDataCharacter.CharSubTableItem.BigStarSpriteName);
}

public sealed class CompGUIViewSkillLevelState : CompGUIView<DataSkill>, IDataEventSkill_LevelChanged
{
    public GUIState lockState = new(), normalState = new(), limitState = new(), maxState = new();

    public void OnSkillLevelChanged(DataSkill p_DataSkill) => Refresh();

    /// <summary>
    /// The order matters: locked hides the rest, and a skill that is at its maximum and at its
    /// limit shows maxState.
    /// </summary>
    protected override void Show(DataSkill p_Data) =>
        (p_Data.IsLock ? lockState : p_Data.IsMaxLevel ? maxState : p_Data.IsLimitLevel ? limitState : normalState).Apply();
}

/// <summary>
/// Both events are needed, one for each direction in which the flag can turn.
/// </summary>
public sealed class CompGUIViewSkillEnableLevelUpState : CompGUIView<DataSkill>, IDataEventSkill_EnableLevelUp, IDataEventSkill_DisableLevelUp
{
    public GUIState enableLevelUpState = new(), disableLevelUpState = new();

    public void OnEnableLevelUp(DataSkill p_DataSkill) => Refresh();

    public void OnDisableLevelUp(DataSkill p_DataSkill) => Refresh();

    protected override void Show(DataSkill p_Data) => (p_Data.isEnableLevelUp ? enableLevelUpState : disableLevelUpState).Apply();
}

/// <summary>Tells from how many stars on a skill can be learnt, until the line has them.</summary>
public sealed class CompGUIViewSkillUnLockTermsMsg : CompGUIView<DataSkill>, IDataEventSkill_EnableLevelUp, IDataEventSkill_DisableLevelUp
{
    public Text? unlockTermsMsgText;
    public LocalizedFormatter localizedFormatter = new() { strFormatId = Str_UI_DragonSkill_UnlockTerms };

    public void OnEnableLevelUp(DataSkill p_DataSkill) => Refresh();

    public void OnDisableLevelUp(DataSkill p_DataSkill) => Refresh();

    protected override void Show(DataSkill p_Data)
    {
        DataCharacter teacher = p_Data.ownerDataCharacter;
        // The line's best dragon must have reached the teacher's stage. With the teacher at index
        // 2, a best of 1 shows the message and a best of 2 clears it. A line without a best dragon
        // counts as not there yet.
        bool isUnlocked = teacher.DataEvolSet.Get_BestDataCharacter() is { } best && best.EvolutionIndex >= teacher.EvolutionIndex;
        unlockTermsMsgText?.text = isUnlocked ? "" : localizedFormatter.LocalizedFormat(teacher.CharSubTableItem.starCount);
    }
}

/// <summary>Whether the stage that is looked at already has the skill.</summary>
public sealed class CompGUIViewSkillAppliedState : CompGUIView<DataSkill>, ISet<DataCharacter>
{
    public GUIState enableState = new(), disableState = new();

    /// <summary>
    /// The dragon whose stage is looked at, kept apart from the skill because the two arrive
    /// through separate Set calls.
    /// </summary>
    private DataCharacter? _dataCharacter;

    public void Set(DataCharacter p_T)
    {
        _dataCharacter = p_T;
        Refresh();
    }

    protected override void Show(DataSkill p_Data)
    {
        // Until a dragon is set, neither state is applied. A skill taught at index 1 is disabled
        // for a dragon at index 0 and enabled from index 1 on.
        if (_dataCharacter != null) (_dataCharacter.EvolutionIndex < p_Data.ownerDataCharacter.EvolutionIndex ? disableState : enableState).Apply();
    }
}

public sealed class CompGUIViewSkillLevelUpCostGroup : CompGUIView<DataSkill>, IDataEventSkill_LevelChanged
{
    public CompGUIAssetGroup? assetGroup;

    public void OnSkillLevelChanged(DataSkill p_DataSkill) => Refresh();

    /// <summary>
    /// The cost belongs to the present level, so it is read again after each level change.
    /// </summary>
    protected override void Show(DataSkill p_Data) => assetGroup?.Set(p_Data.Get_LevelUpCostAsset());
}
