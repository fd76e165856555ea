/*
 * Drives the artifact window through the game's own clicks and compares what it shows with the
 * player's artifact data. Select opens the window and picks an artifact by id; Panels and Things
 * walk the groups and the icons within them. The tests then read texts, sprites and counts after
 * each action, so the screen and the data are checked together.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Screens;

public sealed class CabinetTests : DragonScreenTest
{
    private SubPlayerData_Artifact Cabinet => Game.PlayerData.Get_SubPlayerData<SubPlayerData_Artifact>();

    [Fact]
    public void Things_that_help_the_same_way_stand_together()
    {
        Game.Open(WindowId.ArtifactManage);
        string[] signs = [.. Panels().Select(static panel => panel.Find("LineName_Text")!.Get<Text>()!.text)];
        // Damage leads, Other closes, and an equal distinct count means that no group appears
        // twice.
        Assert.Equal(("Damage", "Other", signs.Length), (signs[0], signs[^1], signs.Distinct().Count()));
        Assert.True(Game.Find("Empty").IsActive);
        // Every owned artifact must stand in exactly as many places as the data counts, so none is
        // lost between the groups.
        Assert.Equal(Cabinet.dataArtifact_Dic.Values.Count(static artifact => artifact.Has), Panels().Sum(static panel => Things(panel).Count));
    }

    [Fact]
    public void Polish_takes_copies_and_pebbles_until_there_are_too_few()
    {
        DataArtifact whistle = Cabinet.Get_DataArtifact("Whistle")!;
        Select("Whistle");
        Assert.Equal(("Lv.1", "3", "1"), (Game.TextOf("Card/Level"), Game.TextOf("Copies/Have"), Game.TextOf("Copies/Most")));
        string sum = Panels()[0].Find("Sum_Text")!.Get<Text>()!.text;
        // Each click uses one copy: level 1 becomes 4 and the three copies are gone.
        for (int i = 0; i < 3; i++) Game.Click("Work/Polish");
        Assert.Equal((4, 0L, "Lv.4"), (whistle.Level, whistle.count, Game.TextOf("Card/Level")));
        Assert.NotEqual(sum, Panels()[0].Find("Sum_Text")!.Get<Text>()!.text);
        Assert.Equal("Button_Grey", Game.Find("Work/Polish").Get<Image>()!.spriteName);
        // The grey button still accepts the click and answers with the reason.
        Game.Click("Work/Polish");
        Assert.Equal("Not enough copies of this artifact.", Notice);

        whistle.Apply_Add(5);
        Assert.Equal("Button_Green", Game.Find("Work/Polish").Get<Image>()!.spriteName);
        // Copies are there again and the button was green, so the level staying at 4 is due to the
        // stones.
        Take(AssetId.Asset_HealthStone);
        Game.Click("Work/Polish");
        Assert.Equal(4, whistle.Level);
    }

    [Fact]
    public void Spare_copies_of_what_shines_brightest_are_ground()
    {
        DataArtifact whistle = Cabinet.Get_DataArtifact("Whistle")!;
        // The level is raised before the window opens, so the window shows the finished state from
        // the start.
        whistle.dataAbility.level = whistle.SubTableItem.maxLevel;
        Select("Whistle");
        long pebbles = Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(AssetId.Asset_HealthStone)!.Count;
        Assert.Equal("15", Game.TextOf("Grind/Price/Count"));
        Game.Click("Work/Grind");
        Assert.Equal((0L, pebbles + 15), (whistle.count, Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(AssetId.Asset_HealthStone)!.Count));
        Assert.True(Game.Find("Work/Most").IsActive);
    }

    private void Select(string p_Id)
    {
        Game.Open(WindowId.ArtifactManage);
        Game.Wait(0.5);
        // The icon is found by its artifact id, so the order and the grouping may change freely.
        Game.Click(Panels().SelectMany(Things).First(thing => thing.Get<CompGUIViewArtifactIcon>()!.ArtifactId == p_Id));
    }

    private List<Node> Panels() => Game.Find("Cabinet").Get<CompElementGroup>()!.Get_Element_List(p_IncludeDeactive: false);

    private static List<Node> Things(Node p_Panel) => p_Panel.Find("Things")!.Get<CompElementGroup>()!.Get_Element_List(p_IncludeDeactive: false);
}
