/*
 * Tests JPool and JPoolSpawner with a small "Shot" prefab that carries a JPoolObject and a Told
 * component. Told writes each pool event to _calls together with the node's state at that moment.
 * The constructor registers the prefab and takes its prototype, from which most tests create their
 * pool before they call Spawn. Ids, labels, life times, shrinking and the spawner's timing are
 * then read from the pool's counts and from _calls.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework;

public sealed class JPoolTests : GameTest
{
    private readonly List<string> _calls = [];
    private readonly JPoolObject _template;
    /// <summary>
    /// Game time at Play, so that the spawner test can log times relative to it.
    /// </summary>
    private double _start;

    public JPoolTests()
    {
        Game.Stage.Templates.Add("Shot_Prefab", () => new Node("Shot") { new JPoolObject { poolName = "Shot" }, new Told(_calls) });
        _template = new TemplateRef<JPoolObject>("Shot_Prefab").Prototype;
    }

    [Fact]
    public void Pools_grow_to_what_was_asked_for_and_by_one_when_empty()
    {
        JPool.Create_Pool("Shot_Prefab", 3);
        JPool.Create_Pool(_template, 5);
        // Prefab name and prototype lead to the same pool, and the sizes are not added up: 3 and
        // then 5 gives 5 objects. The sixth spawn below finds none free and makes one more.
        Assert.Equal((1, 5), (JPool.Get_TotalPoolCount(), JPool.Get_TotalPoolObjectCount()));
        long[] ids = [.. Enumerable.Range(0, 6).Select(_ => Spawn().id)];
        Assert.Equal([0, 1, 2, 3, 4, 5], ids);
        Assert.Equal(6, JPool.Get_TotalPoolObjectCount());
    }

    [Fact]
    public void An_id_names_one_spawn_only()
    {
        JPool.Create_Pool(_template, 1);
        JPoolObject shot = Spawn();
        long old = shot.id;
        JPool.Despawn(old);
        Assert.Same(shot, Spawn());
        // The pool of one hands out the same object under a new id. The old id must no longer
        // reach it, or a late caller would take away somebody else's shot.
        JPool.Despawn(old);
        Assert.True(shot.isSpawned && shot.Node.IsActive);
    }

    [Fact]
    public void Components_hear_of_the_spawn_before_and_after_they_run()
    {
        JPool.Create_Pool(_template, 1);
        // Drops what was logged while the pool was made, so that just one spawn and one despawn
        // are compared.
        _calls.Clear();
        JPool.Despawn(Spawn(new Vector3(1, 2, 3)).id);
        Assert.Equal(["before, inactive at <1, 2, 3>", "after, active", "despawned, inactive"], _calls);
    }

    [Fact]
    public void A_life_time_ends_on_game_time_and_not_before_its_frames()
    {
        JPool.Create_Pool(_template, 1);
        JPoolObject shot = Spawn();
        // Spawned and put back just to get hold of the pool's only object; its settings are
        // changed at rest and count from the next spawn.
        JPool.Despawn(shot.id);
        (shot.hasLifeTime, shot.useMinimumLiveFrameCount, shot.minimumLiveFrameCount) = (true, true, 5);
        Spawn();
        // The minimum of 5 frames holds the object through the fifth, and the sixth ends it.
        Game.Frames(5);
        Assert.True(shot.isSpawned);
        Game.Frame();
        Assert.False(shot.isSpawned);

        shot.lifeTime = 1;
        Spawn();
        Game.Stage.Time.Scale = 0;
        // Three seconds at scale 0 use up nothing of the life time. Afterwards 0.6 seconds at
        // scale 2 make 1.2 seconds of game time, which is more than 1.
        Game.Wait(3);
        Assert.True(shot.isSpawned);
        Game.Stage.Time.Scale = 2;
        Game.Wait(0.6);
        Assert.False(shot.isSpawned);
    }

    [Fact]
    public void An_object_placed_by_hand_ends_once()
    {
        // Created from the template without the pool, so it has no spawn to return from. Its end
        // is told and logged once, although more frames follow.
        _template.Node.Source!.Create().Get<JPoolObject>()!.hasLifeTime = true;
        Game.Frames(5);
        Assert.Equal("!!!!!!! Shot", Assert.Single(Game.TakeErrors()));
        Assert.Single(_calls, "life over");
    }

    [Fact]
    public void The_last_label_takes_its_pool_along()
    {
        JPool.Create_Pool(_template, 1);
        JPool.Create_Pool(_template, 1, p_Label: "MyDragon");
        // A pool made without a label carries "Current". Here it holds Current and MyDragon, then
        // Previous and MyDragon, and the next Create_Pool adds Current again. Deleting Previous
        // leaves two labels and the pool stays; once both are renamed to Previous, the same call
        // removes it.
        JPool.Change_Label("Current", "Previous");
        JPool.Create_Pool(_template, 1);
        JPool.Delete_PoolByLabelOnly("Previous");
        Assert.True(JPool.IsPoolExists("Shot"));
        JPool.Change_Label("Current", "Previous");
        JPool.Change_Label("MyDragon", "Previous");
        JPool.Delete_PoolByLabelOnly("Previous");
        Assert.False(JPool.IsPoolExists("Shot"));
    }

    [Theory]
    [InlineData(10, 4, 4)]
    [InlineData(10, 0, 1)]
    [InlineData(3, 4, 3)]
    public void A_pool_shrinks_to_its_first_objects(int p_Count, int p_FinalCount, int p_Kept)
    {
        JPool.Create_Pool(_template, p_Count);
        JPoolObject spawned = Spawn();
        // The count is kept between 1 and what exists: 0 leaves 1, and 4 of 3 leaves 3. Spawned
        // objects go back first.
        JPool.DespawnAll_And_DestroyToCount(p_FinalCount);
        Assert.False(spawned.isSpawned);
        Assert.Equal(p_Kept, JPool.Get_TotalPoolObjectCount());
        // What is left must be usable: spawning exactly that many makes the pool grow by none.
        for (int i = 0; i < p_Kept; i++) Spawn();
        Game.Frame();
        Assert.Equal(p_Kept, JPool.Get_TotalPoolObjectCount());
    }

    [Fact]
    public void A_pool_whose_objects_were_destroyed_answers_none()
    {
        JPool.Create_Pool(_template, 1);
        Spawn().Node.DestroyNow();
        Assert.Null(JPool.Spawn("Shot", default, Quaternion.Identity, Vector3.One));
        Assert.Equal(2, Game.TakeErrors().Length);
    }

    [Fact]
    public void What_leaves_may_ask_for_a_pool_of_its_own()
    {
        JPool.Create_Pool(_template, 1);
        // Heir creates a pool from within OnDespawned, while DespawnAll is still going through the
        // pools. That walk has to bear a new entry.
        Spawn().Node.Add(new Heir(() => JPool.Create_Pool("Wreck_Prefab", 1)));
        Game.Stage.Templates.Add("Wreck_Prefab", static () => new Node("Wreck") { new JPoolObject { poolName = "Wreck" } });
        JPool.DespawnAll();
        Assert.True(JPool.IsPoolExists("Wreck"));
    }

    [Fact]
    public void All_copies_are_tinted_together()
    {
        Game.Stage.Templates.Add("Fire_Prefab", static () => new Node("Fire")
        {
            new JPoolObject { poolName = "Fire", useInstanceParticleMaterial = true }, new Node("Flame") { new ParticleSystem() },
        });
        JPool.Create_Pool("Fire_Prefab", 2);
        JPoolObject[] fires = [SpawnFire(), SpawnFire()];
        fires[0].instancedParticleMaterial_List[0].TintColor = Color.Black;
        // The third fire is more than the pool of 2 holds, so it is made after the tint was set
        // and must still take on the colour.
        Assert.All([.. fires, SpawnFire()], static fire => Assert.Equal(Color.Black, fire.Node.GetInChildren<ParticleSystem>()!.color));

        static JPoolObject SpawnFire() => JPool.Spawn("Fire", default, Quaternion.Identity, Vector3.One)!;
    }

    [Fact]
    public void A_spawner_emits_its_list_with_waits()
    {
        int ends = 0;
        var spawner = new JPoolSpawner
        {
            startDelay = 1, useCreatePool = true, onEndSpawnEventWhenStop = true,
            spawnInfo_List = [new() { jPoolObject = new("Shot_Prefab"), waitTime = 5 }, new() { jPoolObject = new("Shot_Prefab") }],
        };
        spawner.onCommonSpawned.Add(spawned => _calls.Add(FormattableString.Invariant($"{spawned.id} at {Game.Stage.Time.Game - _start:0.0}")));
        spawner.onEndSpawn.Add(_ => ends++);
        // Adds 100 where the line above adds 1, so that the sum tells which of the two was called.
        // Switching the node off drops this one and keeps the other.
        spawner.onEndSpawn.AddListener(_ => ends += 100);
        Game.Stage.Add(new Node("Spawner") { spawner });
        // Whoever borrowed it before hears no more of it.
        spawner.Node.SetActive(false);
        spawner.Node.SetActive(true);
        spawner.Create_Pool();
        // Overrides the 5 seconds in the list: the first shot comes after the delay at 1.0 and the
        // second at 1.5.
        spawner.Set_SpawnInterval(0.5f);
        _calls.Clear();
        _start = Game.Stage.Time.Game;
        spawner.Play();
        Game.Wait(1.6);
        // Told's "before" lines contain " at " too; the leading digit picks out the spawner's own.
        Assert.Equal(["0 at 1.0", "1 at 1.5"], _calls.Where(static call => call.Contains(" at ", StringComparison.Ordinal) && char.IsDigit(call[0])));
        Assert.Equal((1, false), (ends, spawner.isSpawning));
        spawner.Play();
        // Stopped before the delay is over, the spawner still reports its end, because
        // onEndSpawnEventWhenStop is set.
        spawner.Stop();
        Assert.Equal(2, ends);
    }

    /// <summary>
    /// Spawn may return null, as for a pool whose objects were destroyed; the tests that use this
    /// helper rely on a living pool.
    /// </summary>
    private static JPoolObject Spawn(Vector3 p_Position = default) => JPool.Spawn("Shot", p_Position, Quaternion.Identity, Vector3.One)!;

    private sealed class Heir(Action p_OnDespawned) : Component, IJPoolObjectEvent
    {
        public void OnSpawnedBeforeEnable() { }

        public void OnDespawned() => p_OnDespawned();
    }

    private sealed class Told(List<string> p_Calls) : Component, IJPoolObjectEvent, IJPoolObjectEventAfterEnable, IJPoolObjectEventOnLifeTimeEnd
    {
        private string State => Node.IsActive ? "active" : "inactive";

        public void OnSpawnedBeforeEnable() => p_Calls.Add(FormattableString.Invariant($"before, {State} at {Node.Position}"));

        public void OnSpawnedAfterEnable() => p_Calls.Add($"after, {State}");

        public void OnDespawned() => p_Calls.Add($"despawned, {State}");

        public void OnLifeTimeEnd() => p_Calls.Add("life over");
    }
}
