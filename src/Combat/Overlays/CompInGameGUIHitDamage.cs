using System.Globalization;

namespace ROzuredura;

/// <summary>The number that pops out of a hit.</summary>
public sealed partial class CompInGameGUIHitDamage : Component
{
    public required Text damageText;
    public Animator? animator;

    private float _half;

    /// <summary>Beside the rim of the screen it moves inward.</summary>
    protected override void EachLateFrame()
    {
        if (Node.Parent?.Rect is not { } canvas || Node.Rect is not { } number) return;
        number.Position = number.Position with { X = Math.Clamp(number.Position.X, _half, Math.Max(_half, canvas.Size.X - _half)) };
    }

    public void Set_Damage(float p_Damage)
    {
        damageText.text = p_Damage.ToString("N0", CultureInfo.InvariantCulture);
        _half = damageText.PreferredSize.X / 2 + 6;
        animator?.Play("Pop");
    }
}
