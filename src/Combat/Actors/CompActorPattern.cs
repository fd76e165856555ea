namespace ROzuredura;

/// <summary>The higher the pattern of a boss, the wider its shots fan out.</summary>
public sealed class CompActorPattern : Component
{
    private const float DegreesPerPattern = 45;

    public required CompActor compActor;

    protected override void EachFrame()
    {
        float arc = compActor.patternAnimator!.GetInt(CompActor.PatternIndex) * DegreesPerPattern;
        foreach (WeaponSlot entry in compActor.compWeaponSlot!.weaponSlot_List)
            if (entry.compWeapon is { } weapon) (weapon.useRandomDirection, weapon.arcHorizontalAngleRandomRange) = (arc > 0, arc);
    }
}
