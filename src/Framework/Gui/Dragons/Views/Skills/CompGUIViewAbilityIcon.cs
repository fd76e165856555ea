namespace ROzuredura;

/// <summary>The sign of the stat that an ability raises.</summary>
public sealed class CompGUIViewAbilityIcon : CompGUIViewAbility
{
    public Image? iconImage;

    protected override void Show(DataAbility p_Data)
    {
        if (p_Data is DataAbility_BuffStat buff) iconImage?.spriteName = $"{buff.statType}";
    }
}
