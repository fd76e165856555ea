/*
 * Checks the order in which a stage calls the hooks of its components, and that it lets go of
 * those that left. Witness writes each call into a list for a fixed scene. For the random test,
 * Chaos builds trees of Jesters; each Jester checks in every hook whether it was due and then lets
 * Chaos change some node, so changes happen in the middle of the stage's own walk. A hook out of
 * turn goes through Chaos.Fail to the stage's log, where the test collects it.
 */
using System.Runtime.CompilerServices;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Engine.Scene;

public class HookOrderTests
{
    [Fact]
    public void A_tree_is_authored_from_below_then_created_and_enabled_from_above()
    {
        using var stage = new Stage();
        var calls = new List<string>();
        stage.Add(new Node("root") { new Witness("a", calls), new Node("child") { new Witness("b", calls) }, new Node("hidden", active: false) { new Witness("c", calls) } });
        // Although "a" was added to the root first, it is authored after everything below it. "c"
        // sits in an inactive node, so it is authored but neither created nor enabled. All are
        // created before the first is enabled.
        Assert.Equal(["b authored", "c authored", "a authored", "a created", "b created", "a enabled", "b enabled"], calls);

        calls.Clear();
        stage.Frame(0.1);
        // Each phase passes through the whole tree before the next begins, so in a late frame
        // every component has had its ordinary one.
        Assert.Equal(["a first", "b first", "a frame", "b frame", "a late", "b late"], calls);

        calls.Clear();
        stage.Roots[0].Find("hidden")!.SetActive(true);
        // Destroy only marks the tree: the next frame still runs for all three, and the disabling
        // and destroying follow after the late phase. Only "c" gets a first frame, as the others
        // had theirs.
        stage.Roots[0].Destroy();
        stage.Frame(0.1);
        Assert.Equal(["c created", "c enabled", "c first", "a frame", "b frame", "c frame", "a late", "b late", "c late",
            "a disabled", "b disabled", "c disabled", "a destroyed", "b destroyed", "c destroyed"], calls);
    }

    [Fact]
    public void Hooks_that_change_the_tree_at_random_never_break_the_order()
    {
        // The seed fixes the whole run, so the one named in a failure can be run again alone.
        for (int seed = 0; seed < 4000; seed++)
        {
            using var stage = new Stage();
            var errors = new List<string>();
            // Takes every line whatever its kind, so an exception that the stage logs counts as
            // well as a Fail.
            stage.Log.Written += (_, text) => errors.Add(text);
            var chaos = new Chaos(new Random(seed), stage);
            for (int i = 0; i < 4; i++) stage.Add(chaos.Tree(2));
            for (int frame = 0; frame < 6; frame++) stage.Frame(0.02);
            Assert.True(errors.Count == 0, $"seed {seed}: {errors.FirstOrDefault()}");
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_has_left_is_forgotten(bool inItsTurn)
    {
        using var stage = new Stage();
        WeakReference left = Pass_Through(stage, inItsTurn);
        // The stage is still alive here, so any list in it that kept the component would keep the
        // weak reference alive too.
        GC.Collect();
        Assert.False(left.IsAlive);
    }

    /// <summary>
    /// Kept out of line so that no local or register of the calling test still holds the component
    /// when the collector runs.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference Pass_Through(Stage stage, bool inItsTurn)
    {
        var leaver = new Leaver();
        stage.Add(new Node("leaver") { leaver });
        // One full frame comes first, so that the component has entered the stage's lists before
        // it leaves. It then leaves either by DestroyNow inside its own EachFrame or by a Destroy
        // from outside.
        stage.Frame(0.1);
        leaver.isDue = inItsTurn;
        if (!inItsTurn) leaver.Node.Destroy();
        stage.Frame(0.1);
        return new(leaver);
    }

    private sealed class Leaver : Component
    {
        public bool isDue;

        protected internal override void EachFrame()
        {
            if (isDue) Node.DestroyNow();
        }
    }

    private sealed class Witness(string name, List<string> calls) : Component
    {
        protected internal override void WhenAuthored() => calls.Add($"{name} authored");
        protected internal override void WhenCreated() => calls.Add($"{name} created");
        protected internal override void WhenEnabled() => calls.Add($"{name} enabled");
        protected internal override void WhenFirstFrame() => calls.Add($"{name} first");
        protected internal override void EachFrame() => calls.Add($"{name} frame");
        protected internal override void EachLateFrame() => calls.Add($"{name} late");
        protected internal override void WhenDisabled() => calls.Add($"{name} disabled");
        protected internal override void WhenDestroyed() => calls.Add($"{name} destroyed");
    }

    /// <summary>Every hook checks that it was due, then does something to some object.</summary>
    private sealed class Chaos(Random random, Stage stage)
    {
        private readonly List<Node> _nodes = [];
        /// <summary>
        /// Bounds the run: a change calls further hooks, which call Act again, so without a limit
        /// the tree could go on growing and nesting.
        /// </summary>
        private int _changesLeft = 60;

        public Node Tree(int depth)
        {
            // Three nodes in four start active; the others test hooks that are held back until
            // later.
            var node = new Node($"n{_nodes.Count}", active: random.Next(4) > 0);
            _nodes.Add(node);
            // Counts down to and including 0, which gives one to three Jesters. The next loop
            // stops before 0 and gives no to two children, and none at depth 0, where the
            // recursion ends.
            for (int i = random.Next(3); i >= 0; i--) node.Add(new Jester(this));
            for (int i = depth > 0 ? random.Next(3) : 0; i > 0; i--) node.Add(Tree(depth - 1));
            return node;
        }

        public void Act()
        {
            if (_changesLeft <= 0 || random.Next(3) == 0) return;
            // Counted before the node is looked at, so a pick that turns out to be destroyed uses
            // up a change too.
            _changesLeft--;
            Node node = _nodes[random.Next(_nodes.Count)], other = _nodes[random.Next(_nodes.Count)];
            if (node.IsDestroyed) return;
            switch (random.Next(8))
            {
                case 0: node.SetActive(!node.ActiveSelf); break;
                case 1: if (node.Get<Jester>() is { } jester) jester.Enabled = !jester.Enabled; break;
                case 2: node.Add(new Jester(this)); break;
                case 3: node.Add(Tree(1)); break;
                case 4: node.Destroy(); break;
                case 5: node.DestroyNow(); break;
                case 6: node.Get<Jester>()?.Destroy(); break;
                // A node must not be put under itself or one of its descendants, as that would
                // close a ring of parents.
                default: if (!other.IsDestroyed && !IsInside(other, node)) node.SetParent(other, random.Next(2) == 0); break;
            }
        }

        public void Fail(string what) => stage.Log.Error(what);

        private static bool IsInside(Node node, Node ancestor)
        {
            // Starts with the node itself, so a node counts as inside itself.
            for (Node? at = node; at != null; at = at.Parent)
                if (at == ancestor) return true;
            return false;
        }
    }

    private sealed class Jester(Chaos chaos) : Component
    {
        /// <summary>
        /// What has happened to this component so far; each hook below states which of these must
        /// hold when it is called.
        /// </summary>
        private bool _authored, _created, _enabled, _first, _destroyed;

        protected internal override void WhenAuthored() => Due(!_authored, "authored", () => _authored = true);
        protected internal override void WhenCreated() => Due(_authored && !_created, "created", () => _created = true);
        protected internal override void WhenEnabled() => Due(_created && !_enabled, "enabled", () => _enabled = true);
        protected internal override void WhenFirstFrame() => Due(_enabled && !_first, "first frame", () => _first = true);
        protected internal override void EachFrame() => Due(_enabled && _first, "frame", static () => { });
        /// <summary>
        /// Does not ask for _first: a component enabled in the middle of a frame may get a late
        /// frame before its first one.
        /// </summary>
        protected internal override void EachLateFrame() => Due(_enabled, "late frame", static () => { });
        protected internal override void WhenDisabled() => Due(_enabled, "disabled", () => _enabled = false);
        /// <summary>
        /// A component that was never created must not hear of its destruction, and an enabled one
        /// must be disabled first.
        /// </summary>
        protected internal override void WhenDestroyed() => Due(_created && !_enabled && !_destroyed, "destroyed", () => _destroyed = true);

        private void Due(bool isDue, string hook, Action note)
        {
            if (!isDue || (_destroyed && hook != "destroyed")) chaos.Fail($"{Node} was {hook} out of turn");
            // Noted before Act, because Act may call hooks of this same Jester. If it is switched
            // off within WhenEnabled, the nested WhenDisabled must already find _enabled set.
            note();
            chaos.Act();
        }
    }
}
