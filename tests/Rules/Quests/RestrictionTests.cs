/*
 * Checks that restrictions can be asked at any time but announce their fulfilment only while they
 * have a listener. A group restriction passes its listeners' interest on to its members, whose
 * events are collected in told.
 */
using ROzuredura.Tests.Rules.Dragons;

namespace ROzuredura.Tests.Rules.Quests;

public class RestrictionTests : DragonTest
{
    [Fact]
    public void Restrictions_watch_the_state_only_while_somebody_listens()
    {
        Start(t => t
            .Shop(new SubTableItem_ShopItem { shopItemId = "Item", shopItemGroupId = "Group" })
            .Add("Dragon", new SubTableItem_RestrictionCharacter { id = "Dragon", characterId = "fire_1", totalAddedCount = AtLeast(3) })
            .Add("Free", new SubTableItem_RestrictionCharacter { id = "Free", characterId = "fire_1" })
            .Add("Shop", new SubTableItem_RestrictionShopItem { id = "Shop", shopItemId = "Item", totalBuyCount = AtLeast(2), buyCount = AtLeast(1) })
            .Add("Both", new SubTableItem_RestrictionGroup { id = "Both", restrictionId_List = ["Dragon", "Free", "Shop"] }));
        List<string> told = [];
        foreach (string id in new[] { "Dragon", "Free", "Shop" }) Find(id).OnSatisfied += () => told.Add(id);

        // Three dragons satisfy the first member, yet nothing is told, since a handler on
        // OnSatisfied does not start the watching by itself.
        Hold("fire_1", 3);
        Assert.Equal((0, true, true, false), (told.Count, Find("Dragon").IsSatisfied(), Find("Free").IsSatisfied(), Find("Both").IsSatisfied()));

        Action listener = () => { };
        // Added twice and removed once, the listener still counts, so the group keeps watching.
        Find("Both").AddListener(listener);
        Find("Both").AddListener(listener);
        Find("Both").RemoveListener(listener);
        Hold("fire_1");
        Buy();
        // One purchase is short of the total of two; the second one below completes Shop.
        Assert.Equal(["Dragon"], told);
        Buy();
        Assert.Equal(["Dragon", "Shop"], told);
        Assert.True(Find("Both").IsSatisfied());

        // Resetting the stock takes back the purchase count that Shop also requires, so the group
        // fails again.
        Act(() => Get<SubPlayerData_Shop>().Get_DataShopItem("Item")!.Apply_Reset_Stock());
        Assert.False(Find("Both").IsSatisfied());
        // With the last listener gone, another dragon adds nothing to told.
        Find("Both").RemoveListener(listener);
        Hold("fire_1");
        Assert.Equal(2, told.Count);
    }

    private Restriction Find(string p_Id) => Get<SubPlayerData_Restriction>().Get_Restriction(p_Id)!;

    private void Buy() => Act(() => Get<SubPlayerData_Shop>().Get_DataShopItem("Item")!.Apply_Buy());

    private static BoolWrapper<long> AtLeast(long p_Value) => new() { isTrue = true, value = p_Value };
}
