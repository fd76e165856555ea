using System.Globalization;

namespace ROzuredura;

/// <summary>The number that pops out of a hit.</summary>
public sealed partial class CompInGameGUIHitDamage : Component
{
    public required Text damageText;
    public Animator? animator;

    public void Set_Damage(float p_Damage)
    {
        damageText.text = p_Damage.ToString("N0", CultureInfo.InvariantCulture);
        animator?.Play("Pop");
    }
}
