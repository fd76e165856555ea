/*
 * Builds the node trees of fighters and servants for a template path that holds the name of a
 * model. Both builders find the species through Find_Row, take the weapons from Armament and the
 * figure from ModelLook, and answer null when no row fits. In a fighter the root is its place on
 * the field, the stand below it is what is seen and hit, and the body on the stand carries the
 * figure. CompActorBody later moves the stand and scales the body, so the parent of a node decides
 * what it follows.
 */
namespace ROzuredura;

/// <summary>Fighters and servants, made from what the tables say of the species with that model.</summary>
internal static class ActorTemplates
{
    /// <summary>Even the youngest hero stands above every common dragon. Shots find him as if he were smaller, so that his size costs him nothing.</summary>
    private const float HeroSize = 0.88f, HeroGrowth = 0.5f, HeroTarget = 1.1f;

    /// <summary>Half of the ground that a dragon hides behind its feet, in parts of its height.</summary>
    private const float HalfSeen = 0.8f;

    /// <summary>A quarter of a grown hero, whatever it was before: one wants to know who is with him.</summary>
    private const float ServantHeight = 0.5f;

    [TemplateFamily("Character/{0}/{0}_A_Prefab")]
    private static Node? Actor(string p_ModelName)
    {
        if (Find_Row(p_ModelName) is not { } row) return null;
        Armament[] arms = Armament.Of(row);
        ModelLook look = ModelLook.FromName(p_ModelName);
        bool isMonster = row.characterType is CharacterType.Monster or CharacterType.Boss;
        // Dividing by look.Size makes the height of an Uncommon 0.88 + 0.5 * look.Size, so that a
        // small look still gives a tall figure. With look.Size 1 it is 1.38, against 0.84 for a
        // Common.
        float scale = row.characterType switch
        {
            CharacterType.Common => 0.84f, CharacterType.Uncommon => HeroSize / look.Size + HeroGrowth, CharacterType.Boss => 1.2f, _ => 0.92f
        };
        // An Uncommon is hit by another measure than it is seen: with look.Size 1 it stands 1.38
        // high, but its target is 1.1, which puts the middle of the hit circle at 0.55 and its
        // radius at 0.462.
        float height = scale * look.Size, target = row.characterType == CharacterType.Uncommon ? HeroTarget * look.Size : height;

        var model = new Model { Look = look };
        var animator = new Animator();
        var ring = new WorldSprite { Sprite = SpriteCatalog.Find("Ring"), IsFlat = true, Size = new(1.25f * height) };
        Node main = new("MainModel") { animator, model },
            ghost = new("SubModel", active: false) { new Animator(), new Model { Look = look, Alpha = CompActor.GhostAlpha, Tint = Color.Of(0x9AA8E8) } };
        // CompActorBody and ModelFlash write the scale of the main figure anew during play, so
        // both are handed this same value as their size. With another one the figure would jump at
        // the first hit or spawn.
        main.LocalScale = ghost.LocalScale = new(scale);
        var muzzle = new JTargetTransform();
        var shadow = new Node("Shadow")
        {
            new WorldSprite
            {
                Sprite = SpriteCatalog.Find("Shadow_Round"), IsFlat = true, Size = new(1.1f * height, 0.9f * height),
                Color = Color.White.WithAlpha(0.5f)
            }
        };
        // What hangs here is scaled with the stature that CompActorBody gives the body, so shadow,
        // ring and muzzle grow along with the figure.
        var body = new Node("Body")
        {
            main, ghost, shadow, new Node("Ring") { ring }, new Node("Muzzle", position: new(0, 0.6f * height, 0.35f * height)) { muzzle }
        };

        var flash = new ModelFlash { model = model, size = scale };
        // A boss lights up about half as much as others and gives way by 0.1 instead of 0.26.
        if (row.characterType == CharacterType.Boss) (flash.strength, flash.recoil) = (0.45f, 0.1f);
        var actor = new CompActor
        {
            mainModel = main, subModel = ghost, shadow = shadow, animator = animator,
            combineEffectJPoolObject = EffectTemplates.Of(arms[0].Palette, BattleEffect.Combine, 0),
            deathEffectJPoolObject = EffectTemplates.Of(arms[0].Palette, BattleEffect.Death, row.characterType == CharacterType.Boss ? 3 : 0),
            disappearingByHitDuration = row.characterType == CharacterType.Boss ? 1 : 0.5f,
        };
        // Hit area, auras and servant places hang beside the body: they go along when the stand
        // moves, but the stature of the body leaves their size alone.
        var stand = new Node("Stand")
        {
            body,
            new Node("Hit", position: new(0, 0.5f * target, 0))
            {
                new CompBeHittable { hitMaterialEffect = flash, hpBarYOffset = (row.characterType == CharacterType.Boss ? -0.2f : 0.9f) * height },
                flash, new JTargetTransform(), new CompCollider_CameraPlane { radius = 0.42f * target, innerRadius = isMonster ? 0 : 0.5f }
            },
            Aura("Reward", 0xFFE08A, height), Aura("Comeback", 0x8AE8FF, height), Aura("Rush", 0xFF9A5A, height),
            new Node("ServantPosition0", position: new(-0.75f * height, 0.55f * height, -0.3f)),
            new Node("ServantPosition1", position: new(0.75f * height, 0.55f * height, -0.3f)),
        };
        // The weapon slots share one muzzle and split the damage, so the two weapons of a boss
        // count 0.5 each. For a Common or Uncommon with a DragonLook the step forward follows from
        // its height: 0.84 high with dragon.Height 1, it is 0.8 * 0.84 = 0.672. The rest take the
        // fixed step of BattleView. CompActorBody also makes this step the radius within which a
        // finger finds the fighter.
        var fighter = new Node(p_ModelName)
        {
            new JPoolObject { poolName = $"{p_ModelName}_A_Prefab" }, actor, new JTargetTransform(),
            new JTargetTransformFollower { follow_Rotation = false }, new CompDraggable(),
            new CompAI { Enabled = false },
            new CompWeaponSlot
            {
                weaponSlot_List =
                [
                    .. arms.Select(
                        weapon => new WeaponSlot
                        {
                            weaponJPoolObject = new(weapon.WeaponPath), jTargetTransform = muzzle, damageRatio = 1f / arms.Length
                        })
                ]
            },
            new CompActorBody
            {
                compActor = actor, animator = animator, model = model, stand = stand, body = body, ring = ring, size = scale,
                stepForward = row.characterType is CharacterType.Common or CharacterType.Uncommon && look is DragonLook dragon
                    ? HalfSeen * height * dragon.Height
                    : BattleView.StepForward,
                bursts = isMonster,
                movement = row.characterType == CharacterType.Monster ? "walk" : "fly"
            },
            stand,
        };
        if (row.characterType != CharacterType.Boss) return fighter;
        // CompActorPattern reads patternAnimator in its frame step without asking for null, so an
        // actor that gets this component needs it set.
        actor.patternAnimator = animator;
        fighter.Add(new CompActorPattern { compActor = actor });
        return fighter;
    }

    /// <summary>A servant is a small dragon, or a light if the player prefers that.</summary>
    [TemplateFamily("Character/{0}/Servant_{0}_Prefab")]
    private static Node? Servant(string p_ModelName)
    {
        if (Find_Row(p_ModelName) is not { } row) return null;
        // Just the first weapon, and at size 0 whatever stage the species has reached. Its palette
        // also colours the light.
        Armament arms = Armament.Of(row)[0] with { Size = 0 };
        BattlePalette palette = BattlePalette.Find(arms.Palette);
        ModelLook look = ModelLook.FromName(p_ModelName);
        Node dragon = new("On") { new Animator(), new Model { Look = look } };
        // Cancels the size of the look: one of 1.25 gets a scale of 0.4, and 1.25 * 0.4 is 0.5
        // again.
        dragon.LocalScale = new(ServantHeight / look.Size);
        return new($"Servant_{p_ModelName}")
        {
            new JPoolObject { poolName = $"Servant_{p_ModelName}_Prefab" },
            new CompWeaponSlot { weaponSlot_List = [new() { weaponJPoolObject = new(arms.WeaponPath) }] },
            new JTargetTransform(), new JTargetTransformFollower(), new CompServantModelSelector(), dragon,
            new Node("Off", active: false)
            {
                new ParticleSystem
                {
                    Look = new()
                    {
                        Sprite = "Glow", Rate = 14, Life = (0.4f, 0.7f), Speed = (0, 0.2f), Size = (0.35f, 0.5f), IsAttached = true,
                        Colors = [palette.Core, palette.Light, palette.Deep.WithAlpha(0)]
                    }
                }
            },
        };
    }

    /// <summary>
    /// Inactive at first, so it shows nothing until its node is switched on. The area widens with
    /// the height of the fighter, while rate and size of the sparks stay the same.
    /// </summary>
    private static Node Aura(string p_Name, uint p_Color, float p_Height) => new(p_Name, active: false)
    {
        new ParticleSystem
        {
            Look = new()
            {
                Sprite = "Spark", Rate = 16, Life = (0.6f, 1), Speed = (0.5f, 1.1f), Spread = 15, Area = new(0.5f * p_Height, 0.1f, 0.5f * p_Height),
                Size = (0.14f, 0.26f), Colors = [Color.Of(p_Color), Color.Of(p_Color, 0)]
            }
        },
    };

    /// <summary>A model belongs to a stage of a line, or to what the line becomes when it awakens.</summary>
    private static SubTableItem_Character? Find_Row(string p_ModelName)
    {
        if (JTableManager.RootTable is not { } table) return null;
        foreach (SubTableItem_Character row in table.Get_SubTable<SubTable_Character>().tableItem_Dic.Values)
            if (row.modelResourceName == p_ModelName) return row;
        // Reached when no character row has the model. An awakened or servant model borrows the
        // last member of its line: it fights with the weapons of that row but keeps its own look,
        // which the builders take from the model name.
        foreach (SubTableItem_EvolutionSet line in table.Get_SubTable<SubTable_EvolutionSet>().tableItem_Dic.Values)
            if (line.awakeningModelName == p_ModelName || line.servantResourceName == p_ModelName) return line.CharItem_List?[^1];
        return null;
    }
}
