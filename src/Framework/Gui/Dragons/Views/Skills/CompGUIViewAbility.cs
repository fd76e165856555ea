/*
 * Lets one view show an ability whether it is handed the ability itself or a skill, shop item,
 * artifact or hold effect that carries it. The base class unwraps the carrier in Take and goes on
 * with the inherited Set for DataAbility. The classes below it add a Show that writes one text,
 * and the events after which that text must be written again. A new kind of carrier needs its own
 * ISet and a Set that calls Take.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Shows the ability of whatever carries one.</summary>
public abstract class CompGUIViewAbility : CompGUIView<DataAbility>,
    ISet<DataSkill>, ISet<DataGoddessShopItem>, ISet<DataArtifact>, ISet<DataHoldEffect>
{
    public void Set(DataSkill p_T) => Take(p_T?.dataAbility);

    public void Set(DataGoddessShopItem p_T) => Take(p_T?.dataAbility);

    public void Set(DataArtifact p_T) => Take(p_T?.dataAbility);

    public void Set(DataHoldEffect p_T) => Take(p_T?.dataAbility);

    /// <summary>
    /// A null carrier, or one without an ability, is ignored, and the view keeps the ability it
    /// had.
    /// </summary>
    private void Take(DataAbility? p_Ability)
    {
        if (p_Ability != null) Set(p_Ability);
    }
}

public sealed class CompGUIViewAbilityName : CompGUIViewAbility, IDataEventSkill_LevelUp
{
    public Text? abilityNameText;

    /// <summary>What the row is called, also where its ability would rather say what it raises.</summary>
    public bool showsOwnName;

    /// <summary>Without one the name stands alone.</summary>
    public LocalizedFormatter? localizedFormatter;

    public void OnSkillLevelUp(DataSkill p_DataSkill) => Refresh();

    protected override void Show(DataAbility p_Data)
    {
        // The row's own name and the name the ability gives itself can differ; the flag picks
        // between them before any formatting.
        string name = showsOwnName ? p_Data.subTableItem.StrName : p_Data.StrName;
        abilityNameText?.text = localizedFormatter?.LocalizedFormat(name) ?? name;
    }
}

/// <summary>What the ability does at present, without an outlook.</summary>
public sealed class CompGUIViewAbilityCurrentValue : CompGUIViewAbility, IDataEventSkill_LevelUp
{
    public Text? valueText;

    public void OnSkillLevelUp(DataSkill p_DataSkill) => Refresh();

    /// <summary>
    /// The row supplies the format, so the unit comes from the table. The value is the one for the
    /// ability's present level.
    /// </summary>
    protected override void Show(DataAbility p_Data) =>
        valueText?.text = string.Format(CultureInfo.CurrentCulture, p_Data.subTableItem.StrValue1UnitFormat, (float)p_Data.Get_Value1(p_Data.level));
}

public sealed class CompGUIViewAbilityDesc : CompGUIViewAbility, IDataEventSkill_LevelUp
{
    public Text? abilityDescText;

    public void OnSkillLevelUp(DataSkill p_DataSkill) => Refresh();

    protected override void Show(DataAbility p_Data) => abilityDescText?.text = p_Data.StrDesc;
}

/// <summary>
/// Listens to shop items as well as skills, since either can be the carrier of the ability. For
/// skills it follows the level-changed event, not the level-up event that the views above use.
/// </summary>
public sealed class CompGUIViewAbilityLevel : CompGUIViewAbility, IDataEventSkill_LevelChanged, IDataEventGoddessShopItem_LevelUp
{
    public Text? levelText;
    /// <summary>
    /// {0} stands for the level: "Lv. {0}" at level 3 gives "Lv. 3".
    /// </summary>
    public string format = "{0}";

    public void OnSkillLevelChanged(DataSkill p_DataSkill) => Refresh();

    public void OnGoddessShopItemLevelUp(DataGoddessShopItem p_Item) => Refresh();

    protected override void Show(DataAbility p_Data) => levelText?.text = string.Format(CultureInfo.CurrentCulture, format, p_Data.level);
}
