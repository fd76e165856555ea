namespace ROzuredura;

/// <summary>
/// How a wave comes onto the field: each kind has its places and its way there. Rows march, arcs hop, swarms dive out of the sky and a
/// boss leaps in with one bound.
/// </summary>
internal static class PartySpawnerTemplate
{
    private const int PlaceCount = 24;
    private const float EntranceZ = 26;

    /// <summary>The road is seen from more above than the places of modes, so its bosses come nearer to show their faces under the bars.</summary>
    private const float BossZ = 5.6f, RoadBossZ = 3.8f;

    [TemplateFamily("PartySpawner/PartySpawner_{0}_Prefab")]
    private static Node? Spawner(string p_Id)
    {
        Func<int, Vector2>? place = p_Id switch
        {
            "Row" => static i => new((i % 5 - 2) * 1.7f + i / 5 % 2 * 0.6f, 4.5f + i / 5 * 2),
            "Arc" => static i => new(MathF.Sin((i % 7 - 3) * 0.42f) * (5 + i / 7 * 1.6f), 2.6f + MathF.Cos((i % 7 - 3) * 0.42f) * 3 + i / 7 * 2),
            "Swarm" => static i => new(MathF.Cos(i * 2.4f) * MathF.Sqrt(i) * 1.15f, 6.5f + MathF.Sin(i * 2.4f) * MathF.Sqrt(i) * 1.1f),
            "Boss" => static i => i == 0 ? new(0, BossZ) : Beside_Boss(i),
            "RoadBoss" => static i => i == 0 ? new(0, RoadBossZ) : Beside_Boss(i),
            _ => null,
        };
        if (place == null) return null;

        var spawner = new JPoolSpawner();
        var formation = new JFormation();
        spawner.onCommonSpawned.Add(spawned => Walk(spawned, formation));
        var root = new Node($"PartySpawner_{p_Id}")
        {
            new JPoolObject { poolName = ResourceManager.GetPoolName_PartySpawner(p_Id), hasLifeTime = true, lifeTime = 60 },
            spawner, formation, new StandOnGround(),
        };
        for (int i = 0; i < PlaceCount; i++) formation.formationItem_list.Add(Place(root, i, place(i), Hops_Of(p_Id, i)));
        formation._for_FormationIndexOverflow = formation.formationItem_list[^1].enter_DynamicDummy.Node.Get<JTargetTransform>();
        root.Add(new CompPartySpawnerPositionTuner
        {
            jFormation = formation, pathDuration = formation.formationItem_list.Max(static item => item.enter_DynamicDummy.duration),
        });
        return root;
    }

    private static Vector2 Beside_Boss(int p_Index) => new((p_Index % 2 == 0 ? 1 : -1) * (2.4f + p_Index / 4 * 1.4f), 5 + p_Index / 2 % 2 * 2.4f);

    private static (float Height, int Count) Hops_Of(string p_Id, int p_Index) => p_Id switch
    {
        "Arc" => (0.9f, 4),
        "Swarm" => (5, 1),
        "Boss" or "RoadBoss" when p_Index == 0 => (7, 1),
        _ => (0.25f, 6),
    };

    private static JFormation.FormationItem Place(Node p_Root, int p_Index, Vector2 p_Place, (float Height, int Count) p_Hops)
    {
        var gate = new Node("Gate", position: new(p_Place.X * 0.7f, 0, EntranceZ));
        var goal = new Node("Place", position: new(p_Place.X, 0, p_Place.Y));
        var walk = new JTrans_PositionTwoPoints
        {
            startTransform = gate, endTransform = goal, duration = 1.6f + p_Index % 5 * 0.12f,
            useSpeedCurve = true, speedCurve = new Curve(new CurveKey(0, 0, 1.8f), new CurveKey(1, 1, 0.1f)),
            usePositionOffsetY = true, repeatCountOfPositionOffsetY = p_Hops.Count, positionOffsetY = Curve.Arc(p_Hops.Height),
        };
        foreach (Node node in new[] { gate, goal, new Node("Walker") { walk, new JTargetTransform() } }) p_Root.Add(node);
        return new() { index = p_Index, positionDummy = goal, enter_DynamicDummy = walk };
    }

    /// <summary>Who follows before he goes is at the gate in his first picture, and not where the wave was made.</summary>
    private static void Walk(JPoolObject p_Spawned, JFormation p_Formation)
    {
        JTargetTransformFollower follower = p_Spawned.Node.Get<JTargetTransformFollower>()!;
        follower.follow_Rotation = false;
        p_Formation.Enter(follower);
        follower.Play();
    }

    /// <summary>Waves are spawned at any height; feet belong on the ground.</summary>
    private sealed class StandOnGround : Component, IJPoolObjectEvent
    {
        public void OnSpawnedBeforeEnable() => Node.Position = Node.Position with { Y = 0 };

        public void OnDespawned() { }
    }
}
