/*
 * Checks the two lab rooms, whose rows show the lessons kept in the player's goddess shop data. A
 * test opens Lab0, picks a row from Rows by its state or its key, and compares the row's texts and
 * marks with the data. Learn does the buying through a real click. One test logs in again as a
 * newcomer to see the rows locked.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Screens.Lab;

public sealed class LabTests : GameTest
{
    public LabTests() => RichPlayer.LogIn(GameContent.Load("English"));

    private SubPlayerData_GoddessShop Lessons => Game.PlayerData.Get_SubPlayerData<SubPlayerData_GoddessShop>();

    [Fact]
    public void A_lesson_costs_gold_and_grows()
    {
        Game.Open(WindowId.Lab0);
        Game.Wait(0.4);
        Node row = Rows().First(static row => row.Get<CompGUIViewGoddessShopItem>()!.state == CompGUIViewGoddessShopItem.StateType.Unlockable);
        // The row carries its lesson's key as a string, which leads from the node on screen to the
        // data behind it.
        DataGoddessShopItem item = Lessons.Get_DataGoddessShopItem(row.Get<CompGUIDeliver>()!.Get_Object<string>()!)!;
        long gold = Gold();
        Learn(row);
        // Level 1 after one click means the lesson began at 0. The row must show it at once,
        // without the padlock.
        Assert.Equal((1, "Lv.1", false), (item.Level, row.Find("Level")!.Get<Text>()!.text, row.Find("Padlock")!.ActiveSelf));
        Assert.True(Gold() < gold);
    }

    [Fact]
    public void The_next_lesson_stands_out_until_it_is_learned()
    {
        Game.Open(WindowId.Lab0);
        Game.Wait(0.4);
        // Assert.Single both demands that exactly one row stands out and returns it. After
        // learning, there must again be exactly one, and a different row.
        Node first = Assert.Single(Rows(), IsNext);
        Learn(first);
        Assert.NotSame(first, Assert.Single(Rows(), IsNext));

        static bool IsNext(Node row) => row.Find("Next")!.ActiveSelf;
    }

    [Fact]
    public void A_boost_tells_what_it_gives_by_itself()
    {
        Game.Open(WindowId.Lab0);
        Game.Wait(0.4);
        Node row = Rows().First(static row => row.Get<CompGUIDeliver>()!.Get_Object<string>() == "Lab_Claws");
        int level = Lessons.Get_DataGoddessShopItem("Lab_Claws")!.Level;
        // This lesson gives 5% for each level, so level 3 would read 15%.
        Assert.Equal($"{5 * level}%", row.Get<CompGUIViewAbilityGrowInfo>()!.currentValue1Text!.text);
    }

    [Fact]
    public void Who_is_too_young_reads_what_is_missing()
    {
        RichPlayer.LogIn(JTableManager.RootTable!, p_IsNewcomer: true);
        Game.Open(WindowId.Lab0);
        Game.Wait(0.4);
        Assert.All(
            Rows(),
            static row => Assert.Equal((CompGUIViewGoddessShopItem.StateType.Lock, true, false), (row.Get<CompGUIViewGoddessShopItem>()!.state, row.Find("Terms")!.ActiveSelf, row.Find("Learn")!.ActiveSelf)));
    }

    [Fact]
    public void The_tabs_lead_from_room_to_room()
    {
        Game.Open(WindowId.Lab0);
        int lessons = Rows().Count;
        CompGUIHUD.Instance.TabGroup.OnTabClicked(1);
        Assert.Equal(WindowId.Lab1, CompGUIWindowManager.Instance!.currentWindowId);
        // The first room's rows were counted before the change of tab. Together the two rooms must
        // show as many rows as there are lessons in the data.
        Assert.Equal(Lessons.DataGoddessShopItem_Dic.Count, lessons + Rows().Count);
        // Escape leaves the lab altogether and does not lead back to the first room.
        Game.Press(Key.Escape);
        Assert.Equal(WindowId.Empty, CompGUIWindowManager.Instance.currentWindowId);
    }

    private long Gold() => Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetMoney>(AssetId.Asset_Gold)!.Count;

    /// <summary>
    /// Leaves out inactive rows, so that counts and searches see just what the player sees.
    /// </summary>
    private List<Node> Rows() => Game.Find("Lessons").Get<CompElementGroup>()!.Get_Element_List(p_IncludeDeactive: false);

    private void Learn(Node p_Row)
    {
        // Clicks go by path, so the row gets a name of its own to be found by. The name stays, so
        // a second call in the same test would leave two rows called Chosen.
        p_Row.Name = "Chosen";
        Game.Click("Chosen/Learn");
    }
}
