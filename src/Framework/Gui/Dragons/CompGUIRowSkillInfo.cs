/*
 * Holds the words of a skill and writes them to its texts when Refresh is called; filling the
 * fields alone changes nothing on screen. A press on the button is only passed on.
 */
namespace ROzuredura;

/// <summary>A skill in words, with a button to train it.</summary>
public sealed class CompGUIRowSkillInfo : Component
{
    public Text? skillLevelAndNameText, skillDescText, needEvolutionNameText;
    public Button? levelUpButton;
    public string skillName = "", desc = "", needEvolutionName = "";
    public int level;
    public Action? onLevelUpButtonClick;

    protected override void WhenCreated() => levelUpButton?.onClick.Add(OnLevelUpButtonClicked);

    public void Refresh()
    {
        skillLevelAndNameText?.text = $"Lv. {level} {skillName}";
        skillDescText?.text = desc;
        needEvolutionNameText?.text = $"{needEvolutionName} 등급(strId)";
    }

    /// <summary>
    /// The action is read at each press, so it may be set or replaced after WhenCreated has wired
    /// the button.
    /// </summary>
    public void OnLevelUpButtonClicked() => onLevelUpButtonClick?.Invoke();
}
