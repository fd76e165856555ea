/*
 * Builds the node tree of a shot from the armament read out of its name. Shot lets Fly choose
 * flight, life time and hit radius by weapon kind, has Core and Tail draw the visible parts, and
 * adds the effects for creation and hits. Fly has to run before the effects are set, because its
 * CompShot decides which hit field is filled and whether a satellite is added. Lob and Orb lead on
 * to a second armament of kind Blast or Shards, whose own shot is built here too.
 */
namespace ROzuredura;

/// <summary>How the shots of an armament fly, what is seen of them, and what they leave behind.</summary>
internal static class ShotTemplates
{
    [TemplateFamily("Shot/{0}_Prefab")]
    private static Node? Shot(string p_Name)
    {
        if (Armament.Parse(p_Name) is not { } arms) return null;
        BattlePalette palette = BattlePalette.Find(arms.Palette);
        // Size 0 keeps the base measures and size 2 gives 1.44, so a Spit of size 2 has a radius
        // of 0.28 * 1.44, about 0.4.
        float size = 1 + arms.Size * 0.22f;
        Flight flight = Fly(arms, size);
        CompShot shot = flight.Shot;
        Node core = Core(arms, palette, size), tail = Tail(arms, palette, size);
        // These same two nodes are hung under Bullet below, so they must be shared and not built
        // twice. The tail's 0.35 lies just above the longest trail in Tail, 0.34 seconds for
        // Swarm.
        shot.shotEffectInfo_List = [new(core, 0), new(tail, 0.35f)];
        shot.creation_EffectJPoolObject = EffectTemplates.Of(
            arms.Palette, arms.Kind == WeaponKind.Blast ? BattleEffect.Blast : BattleEffect.Muzzle, arms.Size);
        shot.criticalHit_EffectJPoolObject = EffectTemplates.Of(arms.Palette, BattleEffect.Critical, arms.Size);
        // A shot that goes through its targets takes its Hit effect in another field than one that
        // dies on them. Slash, Breath, Orb and Blast come into this branch.
        if (shot.usePenetrateHit) shot.penetrateHit_EffectJPoolObject = EffectTemplates.Of(arms.Palette, BattleEffect.Hit, arms.Size);
        else shot.deathByHit_EffectJPoolObject = EffectTemplates.Of(arms.Palette, BattleEffect.Hit, arms.Size);

        var bullet = new CompShotBullet();
        var root = new Node(p_Name)
        {
            new JPoolObject { poolName = $"Shot_{p_Name}", hasLifeTime = true, lifeTime = flight.LifeTime }, shot,
            new Node("Bullet") { bullet, new CompShotCollider(), new CompCollider_CameraPlane { radius = flight.Radius }, tail, core },
        };
        if (!shot.useFollow_Satellite) return root;
        // It leaves where the weapon points. By its own way it would look ahead into the field, and for who stands at the far end that is backwards.
        (bullet.followCompShotSatellite, bullet.followRotation) = (new() { followWhom = CompShotSatellite.FollowWhom.MyWeapon }, true);
        // The satellite that the bullet follows must also live in this tree, so the same instance
        // is added here.
        root.Add(new Node("Charge") { bullet.followCompShotSatellite });
        return root;
    }

    private readonly record struct Flight(CompShot Shot, float LifeTime, float Radius);

    private static Flight Fly(Armament p_Arms, float p_Size)
    {
        switch (p_Arms.Kind)
        {
            case WeaponKind.Spit: return new(Homing(11, 5), 1.8f, 0.28f * p_Size);
            case WeaponKind.Volley: return new(Homing(13, 4.5f), 1.6f, 0.2f * p_Size);
            case WeaponKind.Swarm:
                // The curve multiplies the speed of 8, from 6.4 at its first key to 16 at its
                // last.
                CompShot missile = Homing(8, 7);
                (missile.useSpeedMultiplyCurve, missile.speedMultiplyCurve) = (true, new(new CurveKey(0, 0.8f), new CurveKey(1.2f, 2)));
                return new(missile, 4, 0.22f * p_Size);
            case WeaponKind.Slash:
                CompShot blade = Homing(15, 3);
                (blade.usePenetrateHit, blade.penetrateHitCount, blade.damageRatioOfShot) = (true, 3, 0.6f);
                return new(blade, 1.6f, 0.45f * p_Size);
            case WeaponKind.Breath:
                // Homing turns absolute homing on, so a puff has to turn it off again. Its turn of
                // 1.6 is the lowest passed to Homing.
                CompShot puff = Homing(9, 1.6f);
                (puff.useAbsoluteHoming, puff.usePenetrateHit, puff.penetrateHitCount, puff.damageRatioOfShot) = (false, true, 2, 0.8f);
                return new(puff, 1.5f, 0.38f * p_Size);
            case WeaponKind.Beam:
                // Built without Homing, so neither absolute homing nor retargeting is switched on
                // here.
                return new(new() { homingType = CompShot.HomingType.InterpolationHoming, speed = 75 }, 1, 0.25f * p_Size);
            case WeaponKind.Lob:
                CompShot lump = new()
                {
                    homingType = CompShot.HomingType.InterpolationHoming, speed = 8.5f, usePositionYOffset = true, positionYOffset = Curve.Arc(2.8f),
                    collisionWithHomingTargetOnly = true, damageRatioOfShot = 0.6f
                };
                // Only Kind changes, so the blast keeps the palette and size of the lump. The
                // lump's own ratio of 0.6 and the 0.4 passed on add up to one whole.
                lump.deathByHit_WeaponSlotJPoolObject = new((p_Arms with { Kind = WeaponKind.Blast }).ChainPath);
                lump.deathByHit_damageRatio = 0.4f;
                return new(lump, 3, 0.3f * p_Size);
            case WeaponKind.Orb:
                // The orb follows its satellite and has its collision delayed for the same 0.7, so
                // change both delays together. The shards it leaves have Size 0, however big the
                // orb is.
                CompShot orb = Homing(6.5f, 2.5f);
                (orb.usePenetrateHit, orb.penetrateHitCount, orb.damageRatioOfShot) = (true, 3, 0.5f);
                (orb.useFollow_Satellite, orb.delay_EndFollowSatellite, orb.delayEnableCollision) = (true, 0.7f, 0.7f);
                (orb.deathByHit_WeaponSlotJPoolObject, orb.deathByHit_damageRatio) = (
                    new((p_Arms with { Kind = WeaponKind.Shards, Size = 0 }).ChainPath), 0.5f);
                return new(orb, 5, 0.5f * p_Size);
            case WeaponKind.Blast:
                // A blast does not travel: it has speed 0, a short life and the widest radius of
                // all the kinds.
                return new(new() { speed = 0, usePenetrateHit = true, penetrateHitCount = 6 }, 0.15f, 1.1f * p_Size);
            // Shards comes here. The radius leaves out p_Size, which is 1 anyway for the Size 0
            // that Orb asks for.
            default: return new(Homing(10, 6), 2, 0.2f);
        }
    }

    private static CompShot Homing(float p_Speed, float p_Turn) => new()
    {
        homingType = CompShot.HomingType.NormalHoming, speed = p_Speed, homingAngularSpeed = p_Turn, useAbsoluteHoming = true,
        absoluteHomingDistance = 2.5f, retargetingOnLostTarget = true,
    };

    /// <summary>What is gone as soon as it hits: dark outside, white inside.</summary>
    private static Node Core(Armament p_Arms, BattlePalette p_Palette, float p_Size)
    {
        (float size, string heart) = p_Arms.Kind switch
        {
            WeaponKind.Volley or WeaponKind.Shards => (0.34f, p_Palette.Spark),
            WeaponKind.Swarm => (0.36f, "Ember"),
            WeaponKind.Lob => (0.85f, "Ember"),
            WeaponKind.Breath => (0.62f, "Ember"),
            WeaponKind.Beam => (0.4f, "Ember"),
            WeaponKind.Orb => (1.25f, "Ember"),
            WeaponKind.Slash or WeaponKind.Blast => (0, ""),
            _ => (0.55f, "Ember"),
        };
        var core = new Node("Core");
        // Slash consists of two crescents, a larger one in Deep and a smaller one in Core. They
        // must be added before its size of 0 ends the method.
        if (p_Arms.Kind == WeaponKind.Slash)
        {
            core.Add(
                new WorldSprite
                {
                    Sprite = SpriteCatalog.Find("Crescent"), IsFlat = true, Size = new Vector2(1.7f, 1.25f) * p_Size, Color = p_Palette.Deep
                });
            core.Add(
                new WorldSprite
                {
                    Sprite = SpriteCatalog.Find("Crescent"), IsFlat = true, Size = new Vector2(1.4f, 0.95f) * p_Size, Color = p_Palette.Core
                });
        }
        // Blast leaves with an empty node instead of null, so Shot can list and attach it like the
        // others.
        if (size == 0) return core;
        size *= p_Size;
        // The layers shrink step by step: for Volley at a factor of 1 they measure 0.68, 0.459,
        // 0.34 and about 0.21.
        core.Add(new WorldSprite { Size = new(size * 2), Color = p_Palette.Light.WithAlpha(0.5f), Glows = true });
        core.Add(new WorldSprite { Sprite = SpriteCatalog.Find("Ember"), Size = new(size * 1.35f), Color = p_Palette.Deep });
        core.Add(new WorldSprite { Sprite = SpriteCatalog.Find("Ember"), Size = new(size), Color = p_Palette.Light });
        core.Add(new WorldSprite { Sprite = SpriteCatalog.Find(heart), Size = new(size * 0.62f), Color = p_Palette.Core });
        return core;
    }

    /// <summary>What the air remembers for a moment.</summary>
    private static Node Tail(Armament p_Arms, BattlePalette p_Palette, float p_Size)
    {
        (float width, float seconds) = p_Arms.Kind switch
        {
            WeaponKind.Beam => (0.6f, 0.3f),
            WeaponKind.Swarm => (0.17f, 0.34f),
            WeaponKind.Slash => (0.55f, 0.12f),
            WeaponKind.Orb => (0.9f, 0.25f),
            WeaponKind.Lob => (0.36f, 0.22f),
            WeaponKind.Breath => (0.5f, 0.12f),
            WeaponKind.Blast => (0, 0),
            _ => (0.26f, 0.18f),
        };
        var tail = new Node("Tail");
        // A beam gets two trails: this wide one, 0.6 * 2.2 = 1.32 at a factor of 1, and the narrow
        // one below.
        if (p_Arms.Kind == WeaponKind.Beam)
            tail.Add(
                new Trail
                {
                    Width = width * p_Size * 2.2f, Seconds = seconds, StartColor = p_Palette.Light.WithAlpha(0.6f),
                    EndColor = p_Palette.Deep.WithAlpha(0)
                });
        if (width > 0)
            tail.Add(
                new Trail
                {
                    Width = width * p_Size, Seconds = seconds, Glows = false,
                    StartColor = p_Arms.Kind == WeaponKind.Beam ? p_Palette.Core : p_Palette.Light.WithAlpha(0.95f),
                    EndColor = p_Palette.Deep.WithAlpha(0)
                });
        return tail;
    }
}
