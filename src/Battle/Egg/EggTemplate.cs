/*
 * Builds the node trees that CompBattleEggSpawn takes from its pools: the waiting egg, the flight,
 * the trail and two bursts of particles. Each method is tied by its Template attribute to one of
 * the path constants, and Pooled derives the pool's name and life time for it. The waiting egg has
 * no life time and stays until it is despawned; the other four are given one that outlasts what
 * they show. Hatch relies on the flight's structure, above all on the carrier and the landing
 * mark.
 */
namespace ROzuredura;

/// <summary>The egg that waits, the way of a hatched dragon and what flies off meanwhile.</summary>
internal static class EggTemplate
{
    /// <summary>
    /// Each path has to begin with "Battle/", since Pooled cuts off that many characters:
    /// "Battle/EggTrail_Prefab" becomes the pool "EggTrail_Prefab".
    /// </summary>
    public const string Ready = "Battle/EggReady_Prefab",
        Flight = "Battle/EggFlight_Prefab",
        Trail = "Battle/EggTrail_Prefab",
        Burst = "Battle/EggBurst_Prefab",
        Break = "Battle/EggBreak_Prefab";

    /// <summary>
    /// The life times of flight and trail are reckoned from this, 1.7 and 1.2 seconds. The flight
    /// must outlive the spline, because CompEggSpawnPath stops it on despawn and the dragon lands
    /// only on the arrival event.
    /// </summary>
    private const float FlightSeconds = 0.9f;

    private static readonly Color Gold = Color.Of(0xFFD24C), Cream = Color.Of(0xFFF6E0), Violet = Color.Of(0xB06BF2);

    [Template(Ready)]
    private static Node Waiting()
    {
        var holder = new JGameObject_Holder();
        var root = new Node("EggReady") { Pooled(Ready), new Animator(), holder };
        (string group, string look, Color light)[] kinds =
        [
            ("EggNormal", "egg", Cream), ("EggBoosting", "egg_boost", Gold), ("EggSuperBoosting", "egg_super", Violet),
            ("EggDebuff", "egg_debuff", Color.Of(0x8ACB5A))
        ];
        // All four looks are built at once and stand in the same place, with only EggNormal
        // active. The holder lists each under its group name, so a renamed group has to be renamed
        // for whoever looks it up.
        foreach ((string group, string look, Color light) in kinds)
        {
            var egg = new Node(group, active: group == "EggNormal")
            {
                new Model { Look = ModelLook.FromName(look) },
                new Node("Light", position: new(0, 0.05f, 0))
                {
                    new WorldSprite
                    {
                        Sprite = SpriteCatalog.Find("Glow"), IsFlat = true, Glows = true, Size = new(2.6f), Color = light with { A = 0.5f }
                    }
                },
                new Node("Sparks", position: new(0, 0.6f, 0))
                {
                    new ParticleSystem
                    {
                        Look = new()
                        {
                            Sprite = "Spark", Rate = group == "EggNormal" ? 1.5f : 7, Life = (0.6f, 1.2f), Speed = (0.2f, 0.6f), Size = (0.1f, 0.22f),
                            Area = new(1, 0.8f, 1), Colors = [light, light with { A = 0 }]
                        }
                    }
                },
            };
            // Half a turn about the vertical axis: what faced positive Z now faces negative Z, and
            // the light and sparks turn along with the model.
            egg.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI);
            holder.gameObjectInfo_List.Add(new(group, egg));
            root.Add(egg);
        }
        return root;
    }

    [Template(Flight)]
    private static Node Flying()
    {
        // The mark is a child of the final node, so that Hatch can shift it by a local offset from
        // the landing point without moving that point.
        Node start = new("Start"), end = new("End"), mark = new("Mark") { Landing() }, final = new("Final") { mark };
        var spline = new JSplineBezier
        {
            keyPoint_List = [new(Vector3.Zero, new(0, -3.4f, -1)), new(new(0, 0, 6), new(0, 3.6f, -1.2f))], segment = 12
        };
        var way = new JTrans_JSplineBezier
        {
            jSplineBezier = spline, startTransform = start, endTransform = end, duration = FlightSeconds, overrideRotateByJSpline = false
        };
        // The spline's mover and the JTargetTransform share the Carrier node, so whatever follows
        // that target rides along the curve. Hatch finds the target by its type, and a second one
        // in this tree could be taken instead.
        return new("EggFlight")
        {
            Pooled(Flight, FlightSeconds + 0.8f),
            new CompEggSpawnPath
            {
                jTrans_JSplineBezier = way, startPosition = start, endPosition = end, finalPositionDummy = final, landingMark = mark
            },
            spline, start, end, final, new Node("Carrier") { way, new JTargetTransform() },
        };
    }

    /// <summary>
    /// Its follower is part of the template: half a unit above the carrier and without its
    /// rotation. The 0.3 seconds beyond the flight give the ribbon, which lasts 0.32, nearly all
    /// its time to fade.
    /// </summary>
    [Template(Trail)]
    private static Node Trailing() => new("EggTrail")
    {
        Pooled(Trail, FlightSeconds + 0.3f), new JTargetTransformFollower { follow_Rotation = false, offset = new(0, 0.5f, 0) },
        new Trail { Width = 0.7f, Seconds = 0.32f, StartColor = Gold with { A = 0.9f }, EndColor = Violet with { A = 0 } },
        new ParticleSystem
        {
            Look = new()
            {
                Sprite = "Spark", Rate = 60, Life = (0.3f, 0.7f), Speed = (0.2f, 0.9f), Size = (0.14f, 0.34f), Gravity = 1.5f,
                Colors = [Cream, Gold, Violet with { A = 0 }]
            }
        },
    };

    /// <summary>
    /// One second covers the longest-lived sparks of Puff, 0.8, and the flash of 0.25.
    /// </summary>
    [Template(Burst)]
    private static Node Bursting() => new("EggBurst")
    {
        Pooled(Burst, 1), Puff(14, Gold, 3),
        new Node("Flash")
        {
            new ParticleSystem
            {
                Look = new()
                {
                    Sprite = "Glow", Burst = 1, Life = 0.25f, Speed = 0, Size = 3.4f, EndSize = 0.4f, Colors = [Cream, Gold with { A = 0 }]
                }
            }
        },
    };

    /// <summary>
    /// The shells live up to 1.1 seconds, longer than the sparks, and so set the least life time
    /// here.
    /// </summary>
    [Template(Break)]
    private static Node Breaking() => new("EggBreak")
    {
        Pooled(Break, 1.4f), Puff(10, Cream, 2.2f),
        new Node("Shells", position: new(0, 0.5f, 0))
        {
            new ParticleSystem
            {
                Look = new()
                {
                    Sprite = "Shell", Burst = 12, Life = (0.6f, 1.1f), Speed = (2, 4.5f), Direction = Vector3.UnitY, Spread = 70, Gravity = 12,
                    Size = (0.16f, 0.34f), EndSize = 0.12f, Spin = (-9, 9), Glows = false, Colors = [Cream, Cream, Cream with { A = 0 }]
                }
            },
        },
    };

    /// <summary>
    /// A life time of 0, the default, switches the limit off altogether instead of ending the
    /// object at once.
    /// </summary>
    private static JPoolObject Pooled(string p_Path, float p_LifeTime = 0) => new()
    {
        poolName = p_Path["Battle/".Length..], hasLifeTime = p_LifeTime > 0, lifeTime = p_LifeTime
    };

    /// <summary>
    /// Speeds spread from 40 percent of p_Speed up to all of it: 3 gives 1.2 to 3. Sparks last up
    /// to 0.8 seconds, so the pooled object around them needs at least that long.
    /// </summary>
    private static ParticleSystem Puff(int p_Count, Color p_Color, float p_Speed) => new()
    {
        Look = new()
        {
            Sprite = "Spark", Burst = p_Count, Life = (0.4f, 0.8f), Speed = (p_Speed * 0.4f, p_Speed), Size = (0.16f, 0.36f), Gravity = 3,
            Colors = [Cream, p_Color, p_Color with { A = 0 }]
        },
    };

    private static WorldSprite Landing() => new()
    {
        Sprite = SpriteCatalog.Find("Ring"), IsFlat = true, Glows = true, Size = new(1.5f), Color = Gold with { A = 0.6f }
    };
}
