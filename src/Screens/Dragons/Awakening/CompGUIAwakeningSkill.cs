namespace ROzuredura;

/// <summary>One gift: its sign, and what it changes.</summary>
public sealed class CompGUIAwakeningSkill : Component
{
    public Image? iconImage;
    public CompElementGroup? abilityGroup;

    /// <summary>Three names side by side are smaller, but of one size: none of them is more important.</summary>
    public float nameSize = 17, narrowNameSize = 12;

    public Sprite? iconSprite;
    public List<Ability> abilityList = [];

    public void Set(SubTableItem_AwakeningSkill p_Skill) => Set(p_Skill, false);

    public void Set(SubTableItem_AwakeningSkill p_Skill, bool p_IsOn)
    {
        iconSprite = ResourceManager.Get_Sprite(p_Skill.GetIconSpriteName(p_IsOn));
        abilityList = p_Skill.PairStat is { } pairStat ? Ability.Create(JTableManager.RootTable!, pairStat) : [];
    }

    public void Refresh()
    {
        iconImage?.sprite = iconSprite;
        abilityGroup?.Fill(abilityList, (element, ability) =>
        {
            CompGUIAbility line = element.Get<CompGUIAbility>()!;
            line.Set(ability);
            line.Refresh();
            line.abilityNameText!.style = line.abilityNameText.style with { Size = abilityList.Count > 2 ? narrowNameSize : nameSize };
        });
    }
}
