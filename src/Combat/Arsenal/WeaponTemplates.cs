/*
 * Builds the weapons and the single-burst weapon slots that the name of an armament asks for.
 * Weapon takes timing and burst from Fire, then points to its shot by the path that the armament
 * gives. Chain wraps a weapon in a slot, so that a Lob or Orb shot can set off a Blast or Shards
 * weapon where it ends. Both return null when Armament.Parse cannot read the name.
 */
namespace ROzuredura;

/// <summary>How the weapons of an armament fire.</summary>
internal static class WeaponTemplates
{
    [TemplateFamily("Weapon/{0}_Prefab")]
    private static Node? Weapon(string p_Name)
    {
        if (Armament.Parse(p_Name) is not { } arms) return null;
        // Fire picks by kind, and Burst spreads the shots from minus half the angle to plus half.
        // A Volley of size 0 has three shots, delayed by 0, 0.09 and 0.18 and turned by -15, 0 and
        // 15 degrees. Shards, the default, has five over 288 degrees, at -144, -72, 0, 72 and 144,
        // which leaves the same 72 between last and first. A single shot gets angle 0, as count
        // minus one would divide by zero.
        CompWeapon weapon = Fire(arms);
        weapon.compShotPrefab = new(arms.ShotPath);
        (weapon.ifNoTargetNoShoot, weapon.noShotTargetDistance) = (arms.Kind < WeaponKind.Blast, 30);
        // The comparison, here and above, relies on the order of WeaponKind: Spit to Orb stand
        // before Blast. Those hold fire without a target and make a sound, while Blast and Shards
        // do neither, so a new kind must be put on the right side.
        if (arms.Kind < WeaponKind.Blast)
            weapon.jAudioClip = new() { name = BattlePalette.Find(arms.Palette).Sound, omissionId = "Shot", volumeMultiply = 0.35f };
        return new(p_Name) { new JPoolObject { poolName = $"Weapon_{p_Name}" }, weapon, new JTargetTransformFollower() };
    }

    /// <summary>A slot with a single burst, for shots that leave something behind.</summary>
    [TemplateFamily("WeaponSlot/{0}_Prefab")]
    private static Node? Chain(string p_Name) => Armament.Parse(p_Name) is not { } arms ? null : new(p_Name)
    {
        new JPoolObject { poolName = $"WeaponSlot_{p_Name}" }, new JTargetTransform(), new JTargetTransformFollower(),
        new CompWeaponSlot { weaponSlot_List = [new() { weaponJPoolObject = new(arms.WeaponPath) }] },
    };

    /// <summary>Everybody waits a moment of his own, so that no side fires in step.</summary>
    private static CompWeapon Fire(Armament p_Arms) => p_Arms.Kind switch
    {
        WeaponKind.Spit => new() { attackInterval = new(0.9f, 1.2f), shootStartDelay = new(0, 1), shootInfo_List = Burst(1, 0, 0) },
        WeaponKind.Volley => new()
        {
            attackInterval = new(1.7f, 2.1f), shootStartDelay = new(0, 1.6f), shootInfo_List = Burst(3 + p_Arms.Size, 0.09f, 30),
            compShotPoolCount = 12
        },
        WeaponKind.Slash => new()
        {
            attackInterval = new(1.3f, 1.7f), shootStartDelay = new(0, 1.2f), shootInfo_List = Burst(1, 0, 0), compShotPoolCount = 6
        },
        WeaponKind.Lob => new()
        {
            attackInterval = new(1.9f, 2.4f), shootStartDelay = new(0, 1.8f), shootInfo_List = Burst(1, 0, 0), targetFindType = TargetFindType.Random,
            compShotPoolCount = 6
        },
        WeaponKind.Breath => new()
        {
            attackInterval = new(2.0f, 2.4f), shootStartDelay = new(0, 1.6f), shootInfo_List = Burst(9, 0.05f, 0), useRandomDirection = true,
            arcHorizontalAngleRandomRange = 26, arcVerticalAngleRandomRange = 8, compShotPoolCount = 16
        },
        WeaponKind.Swarm => new()
        {
            attackInterval = new(2.3f, 2.8f), shootStartDelay = new(0, 2), shootInfo_List = Burst(4 + p_Arms.Size, 0.06f, 150),
            targetFindType = TargetFindType.Random, compShotPoolCount = 16
        },
        WeaponKind.Beam => new()
        {
            attackInterval = new(1.4f, 1.8f), shootStartDelay = new(0, 1.4f), shootInfo_List = Burst(1, 0, 0), compShotPoolCount = 6
        },
        WeaponKind.Orb => new()
        {
            attackInterval = new(3.2f, 3.8f), shootStartDelay = new(0.5f, 2), shootInfo_List = Burst(1, 0, 0), compShotPoolCount = 4
        },
        WeaponKind.Blast => new()
        {
            attackInterval = new(1), isLooping = false, shootInfo_List = Burst(1, 0, 0),
            targetInheritType = CompWeapon.TargetInheritType.Use_Last_InheritedHitTarget, compShotPoolCount = 4
        },
        _ => new() { attackInterval = new(1), isLooping = false, shootInfo_List = Burst(5, 0, 288), compShotPoolCount = 10 },
    };

    /// <summary>So many shots, one after the other, spread evenly over an angle.</summary>
    private static List<ShootInfo> Burst(int p_Count, float p_Delay, float p_Angle) =>
        [.. Enumerable.Range(0, p_Count).Select(
            i => new ShootInfo { delay = i * p_Delay, angleOffsets = new(0, p_Count == 1 ? 0 : p_Angle * (i / (p_Count - 1f) - 0.5f), 0) })];
}
