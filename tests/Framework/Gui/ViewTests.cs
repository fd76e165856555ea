/*
 * Tests how data changes reach views. Node.Set hands a record to the components of a node, a
 * listener on that node follows the record, and Change or Run alters the data inside a test action
 * so that the events are raised. The private views at the end record what they are told, and the
 * tests compare those records. CompGUIView.RefreshAll is tested apart, as it redraws views without
 * any change of data.
 */
using ROzuredura.Engine;
using ROzuredura.Tests.Rules;

namespace ROzuredura.Tests.Framework.Gui;

public sealed class ViewTests : GameTest
{
    public ViewTests() => Game.LogIn(static tables => tables
        .Line("Line", CharacterType.Uncommon, RarityId.Rare, AttributeId.Fire, "a", "b"));

    private SubPlayerData_Character Dragons => Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>();

    [Fact]
    public void A_listener_follows_only_the_record_it_has_and_only_while_enabled()
    {
        DataCharacter a = Dragons.Get_DataCharacter("a")!, b = Dragons.Get_DataCharacter("b")!;
        var view = new CountView();
        var row = new Node("Row") { view, new Node("Inner") { new CountView() } };
        Game.Stage.Add(row);
        // The test never adds this listener; it is there because the view on the row takes the
        // event.
        CompDataEventListenerCharacter listener = row.Get<CompDataEventListenerCharacter>()!;

        row.Set(a);
        // Setting the same record twice tells the view twice but must not subscribe twice, so the
        // change is heard once.
        row.Set(a);
        Change(a);
        Assert.Equal("a set, a set, a changed", view.Take());

        row.SetActive(false);
        // Set reaches a row that is switched off, while events do not. Once on again, the row
        // follows b and no longer a.
        row.Set(b);
        Change(a);
        Change(b);
        row.SetActive(true);
        Change(a);
        Change(b);
        Assert.Equal("b set, b changed", view.Take());

        listener.Data = null;
        Change(b);
        Assert.Equal("", view.Take());
        // The inner view hears nothing during the whole test, as neither Set nor the events go
        // down to children.
        Assert.Equal("", row.Find("Inner")!.Get<CountView>()!.Take());
    }

    [Fact]
    public void A_view_that_fails_stops_neither_the_change_nor_the_others()
    {
        DataCharacter a = Dragons.Get_DataCharacter("a")!;
        var view = new CountView();
        // The broken view stands first, so its exception comes before the other view's turn. The
        // count must still rise, and the error must name the view that failed.
        var row = new Node("Row") { new BrokenView(), view };
        Game.Stage.Add(row);
        row.Set(a);
        Change(a);
        Assert.Equal("a set, a changed", view.Take());
        Assert.Equal(1, a.count);
        Assert.Contains(nameof(BrokenView), Assert.Single(Game.TakeErrors()), StringComparison.Ordinal);
    }

    [Fact]
    public void Every_view_is_drawn_again_unless_it_went()
    {
        var view = new CountView();
        var node = new Node("Row") { view };
        Game.Stage.Add(node);
        CompGUIView.RefreshAll();
        // One refresh comes from joining the stage and one from RefreshAll.
        Assert.Equal(2, view.RefreshCount);
        // With the shared list emptied, switching the node off has to cope with a view that is no
        // longer in it.
        CompGUIView.EnabledView_List.Clear();
        node.SetActive(false);
        CompGUIView.RefreshAll();
        Assert.Equal(2, view.RefreshCount);
    }

    [Fact]
    public void Money_is_followed_through_its_pots()
    {
        var view = new MoneyView();
        var node = new Node("Gem") { view };
        Game.Stage.Add(node);
        node.Set<Asset>(AssetCountable.Create_Asset(AssetId.Asset_Gem, 5, Game.PlayerData)!);
        Run(() => Game.PlayerData.SubPlayerData_Asset.Apply_Add_Asset(AssetId.Asset_GemCash, 30, out _));
        // The asset handed in says 5, yet the view is told what the player holds: 0 at first, then
        // 30, since GemCash counts towards Gem.
        Assert.Equal([0, 30], view.Counts);
    }

    private void Change(DataCharacter p_Stage) => Run(() => p_Stage.Apply_Add_Count(1, true));

    private void Run(Action p_Change) => TestAction.Run(Game.PlayerData, Game.DeviceUtcNow, p_Change);

    private sealed class CountView : CompGUIView, ISet<DataCharacter>, IDataEventCharacter_CountChanged
    {
        private readonly List<string> _calls = [];

        public int RefreshCount { get; private set; }

        public override void Refresh() => RefreshCount++;

        public void Set(DataCharacter p_T) => _calls.Add($"{p_T.characterId} set");

        public void OnCharCountChanged(DataCharacter p_DataCharacter) => _calls.Add($"{p_DataCharacter.characterId} changed");

        /// <summary>
        /// Empties the record as it reads it, so each check covers only the calls since the one
        /// before.
        /// </summary>
        public string Take()
        {
            string calls = string.Join(", ", _calls);
            _calls.Clear();
            return calls;
        }
    }

    private sealed class BrokenView : Component, IDataEventCharacter_CountChanged
    {
        public void OnCharCountChanged(DataCharacter p_DataCharacter) => throw new InvalidOperationException();
    }

    private sealed class MoneyView : Component, IDataEventAssetCountable_CountChanged
    {
        public List<long> Counts { get; } = [];

        public void OnAssetCountableChanged(AssetCountable? p_AssetCountable) => Counts.Add(p_AssetCountable!.Count);
    }
}
