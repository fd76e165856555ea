/*
 * Plays the taking apart and the binding of dragons on tables filled by RichTables.Fill, and
 * checks the result each action returns together with the stages and teams it leaves behind. A
 * test starts a player, puts dragons in hand with Hold and then acts through Extract and Bind,
 * which pass on the player and time of the test. All steps of a test change the same player, so
 * each one relies on those before it.
 */
using ROzuredura.Tests.Rules.Actions.RandomPlay;
using ROzuredura.Tests.Rules.Dragons;

namespace ROzuredura.Tests.Rules.Actions;

public class DragonActionTests : DragonTest
{
    [Fact]
    public void Taking_dragons_apart_counts_the_copies_asked_for_and_empties_their_places()
    {
        Start(RichTables.Fill);
        Hold("fire_1", 3);
        Hold("tree_1");
        ActionItem_Character_SaveTeam.Run(Player, Now, TeamPresetId.Campaign, ["fire_1", "tree_1"]);
        // Four copies of fire_1 are asked for and three are held, so the whole request is refused
        // and even the tree_1 that could be taken stays.
        Assert.Equal(ActionResultType.Error, Extract("fire_1", "fire_1", "tree_1", "fire_1", "fire_1").actionResultType);
        Assert.Equal((3, 1), (Stage("fire_1").count, Stage("tree_1").count));
        TakeErrors();

        // Two of three copies go and the one left keeps its place in the team; only the next call,
        // which takes the last copy, empties it.
        Assert.Equal(ActionResultType.Success, Extract("fire_1", "fire_1").actionResultType);
        Assert.Equal(["fire_1", "tree_1"], Team(TeamPresetId.Campaign).CharacterId_List);
        ActionItem_Character_Extraction last = Extract("fire_1");
        Assert.Equal(["tree_1"], Team(TeamPresetId.Campaign).CharacterId_List);
        Assert.Equal(["fire_1"], last.worldIdAndRemovedCharId_Dic[TeamPresetId.Campaign]);
    }

    [Fact]
    public void A_dragon_serves_one_master_who_serves_nobody()
    {
        Start(RichTables.Fill);
        foreach (string line in new[] { "Fire", "Water", "tree" })
        {
            Hold($"{line.ToLowerInvariant()}_2");
            Act(() => Line(line).dataServantSlot_Array[0].isOpen = true);
        }
        ActionItem_Character_SaveTeam.Run(Player, Now, TeamPresetId.Campaign, ["fire_2", "water_2"]);
        Assert.Equal(ActionItem_Character_Bind.FailType.MasterEqualServant, Bind("Fire", "Fire").failType);
        Assert.Equal(ActionResultType.Success, Bind("Fire", "Water").actionResultType);
        Assert.Equal(["fire_2"], Team(TeamPresetId.Campaign).CharacterId_List);
        // Fire now has Water in slot 0, and the four refusals below all rest on that one bond.
        Assert.Equal(ActionItem_Character_Bind.FailType.MasterSlotEquiped, Bind("Fire", "tree").failType);
        Assert.Equal(ActionItem_Character_Bind.FailType.MasterHasMaster, Bind("Water", "tree").failType);
        Assert.Equal(ActionItem_Character_Bind.FailType.ServantHasMaster, Bind("tree", "Water").failType);
        Assert.Equal(ActionItem_Character_Bind.FailType.ServantHasServant, Bind("tree", "Fire").failType);
    }

    private ActionItem_Character_Extraction Extract(params List<string> p_CharId_List) =>
        ActionItem_Character_Extraction.Run(Player, Now, p_CharId_List);

    private ActionItem_Character_Bind Bind(string p_MasterId, string p_ServantId) =>
        ActionItem_Character_Bind.Run(Player, Now, p_MasterId, p_ServantId, 0);
}
