namespace ROzuredura;

/// <summary>One weapon of a slot and its share of the damage.</summary>
public sealed class WeaponSlot
{
    public required TemplateRef<JPoolObject> weaponJPoolObject;

    /// <summary>Where it hangs; none for the slot's own place.</summary>
    public JTargetTransform? jTargetTransform;
    public float damageRatio = 1;

    /// <summary>The weapon dies with this part.</summary>
    public CompBeHittable? compBeHittable;

    public CompWeapon? compWeapon;
    public bool isFinished;
}
