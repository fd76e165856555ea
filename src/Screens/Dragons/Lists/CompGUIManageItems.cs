namespace ROzuredura;

/// <summary>A line in the list of dragons: its card, and what may keep it out of a team.</summary>
public sealed class CompGUIManageEvolSetItem : Component
{
    public required CompGUIEvolutionSet compEvolSet;
    public Node? unusableAttributeGo, unusableEvolSetGo, unusableServantGo;
    public Text? unusableEvolSetDescText;

    /// <summary>One for each stage.</summary>
    public CompGUIManageCharItem[] charIemArray = [];
    public CompGUILevelUpDirector? levelUpDirector;

    /// <summary>Where the guide points when a lesson is due.</summary>
    public Node? lessonTarget;
    public IPlayable? levelUpEffect;
}

/// <summary>A stage in that line.</summary>
public sealed class CompGUIManageCharItem : Component
{
    public required CompGUICharacter charIcon;
    public Node? selectMark, teamMark;
    public IPlayable? shakeEffect;
    public JGameObject_GuideArrowTarget? guideArrowTarget;
    public JNoti? newNoti, enhanceNoti;

    public void SetActiveShake(bool p_IsActive) => shakeEffect?.SetActive(p_IsActive);
}

/// <summary>A place in the team.</summary>
public sealed class CompGUIManageDeckItem : Component
{
    public required CompGUICharacter charIcon;

    /// <summary>"Char", "Slot" or "Lock".</summary>
    public required CompGUIStateGroup iconStateGroup;
    public Node? deleteIcon;
    public JNoti? enableSkillUpNoti, enableEvolUpNoti;
    public IPlayable? shakeEffect;

    public void SetActiveShakeEffect(bool p_IsActive) => shakeEffect?.SetActive(p_IsActive);
}

/// <summary>Objects that tell why a dragon cannot be used.</summary>
public sealed class CompGUIDragonManageMessageItem : Component
{
    public Node? unusableAttributeGo, unusableEvolSetGo, unusableServantGo;
}
