/*
 * Checks two components that reuse nodes instead of building new ones: CompElementGroup, which
 * fits a list to a number of records, and CompLocalPool, which lends nodes by name and takes them
 * back. Both make nodes from template functions when they have none to spare. The tests compare
 * node references to tell a reused node from a fresh one.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Gui;

public sealed class ElementGroupTests : GameTest
{
    [Fact]
    public void A_list_has_as_many_elements_as_records_and_reuses_them()
    {
        CompElementGroup group = Create(static () => new("Row") { new Indexed() });
        List<Node> five = group.Get_Element_List(5);
        Assert.Equal([0, 1, 2, 3, 4], five.ConvertAll(static row => row.Get<Indexed>()!.Index));

        // Asking for fewer returns the first ones and switches the rest off without destroying
        // them. That is why asking for five again gives back the same nodes.
        Assert.Equal(five[..3], group.Get_Element_List(3));
        Assert.Equal([true, true, true, false, false], five.ConvertAll(static row => row.ActiveSelf));
        Assert.Equal(five[..3], group.Get_Element_List(p_IncludeDeactive: false));
        Assert.Equal(five, group.Get_Element_List(5));

        Assert.Empty(group.Get_Element_List(0, p_UseDestroy: true));
        // The destroyed rows are checked after a frame has passed.
        Game.Frame();
        Assert.True(group.ElementCount == 0 && !five[0].Exists());
    }

    [Fact]
    public void Authored_elements_come_first()
    {
        var first = new Node("First");
        CompElementGroup group = Create(static () => new("Row"), first);
        // Two are wanted and one is already there, so the template supplies only the second.
        Assert.Equal(["First", "Row"], group.Get_Element_List(2).ConvertAll(static row => row.Name));
    }

    [Fact]
    public void Only_asking_outright_tells_of_a_missing_template()
    {
        CompElementGroup group = Create(null);
        // Without a template the list stays empty and no error is raised, whereas
        // CreateIfNotEnough returns null and reports one.
        Assert.Empty(group.Get_Element_List(2));
        Assert.Empty(Game.Errors);
        Assert.Null(group.CreateIfNotEnough(2));
        Assert.Single(Game.TakeErrors());
    }

    [Fact]
    public void A_pool_lends_what_came_back()
    {
        var pool = new CompLocalPool { templates = { ["Star"] = static () => new("Star"), ["Moon"] = static () => new("Moon") } };
        Node parent = new("Parent"), owner = new("Pool") { pool };
        Game.Stage.Add(parent);
        Game.Stage.Add(owner);
        Node star = pool.Spawn("Star", parent, false)!;
        Assert.True(star.Parent == parent && star.IsActive);
        pool.DespawnAll();
        // A returned node goes back under the pool's owner and stays active. The next Spawn hands
        // out this same node, and the one after that has to make another because it is lent again.
        Assert.True(star.Parent == owner && star.IsActive);
        Assert.Same(star, pool.Spawn("Star", parent, false));
        Assert.NotSame(star, pool.Spawn("Star", parent, false));

        pool.Despawn(new Node("Stranger"));
        Assert.Null(pool.Spawn("Sun", parent, false));
        Assert.Equal(2, Game.TakeErrors().Length);
    }

    private CompElementGroup Create(Func<Node>? p_Template, params Node[] p_Elements)
    {
        // Authored elements are named in the group and also added as children of its node.
        var group = new CompElementGroup { template = p_Template, elements = p_Elements };
        var node = new Node("List") { group };
        foreach (Node element in p_Elements) node.Add(element);
        Game.Stage.Add(node);
        return group;
    }

    private sealed class Indexed : Component, IIndexer
    {
        /// <summary>
        /// Starts at -1, so a row that the group forgot to number cannot pass for the first one.
        /// </summary>
        public int Index { get; set; } = -1;
    }
}
