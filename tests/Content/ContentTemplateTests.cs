/*
 * Collects the path of every template that the tables ask for and looks each up in the game's
 * stage. Characters, party spawners, area grounds, goddess cloths and talking scenes are covered,
 * so a new row without its template fails here and not in play.
 */
using ROzuredura.Server;

namespace ROzuredura.Tests.Content;

/// <summary>What rows want to see on the field has to be in the game.</summary>
public sealed class ContentTemplateTests : GameTest
{
    [Fact]
    public void Every_body_place_and_formation_exists()
    {
        Table table = GameContent.Load("English");
        RichPlayer.LogIn(table);
        // A character needs two bodies, one for the field and one high model. A talking scene with
        // an empty resource name asks for nothing and is left out.
        IEnumerable<string> paths =
        [
            .. table.Get_SubTable<SubTable_Character>().tableItem_Dic.Keys.SelectMany(
                static id => new[] { ResourceManager.GetPrefabPath_Actor(id), ResourceManager.GetPrefabPath_HighModelCharacter(id) }),
            .. table.Get_SubTable<SubTable_Stage>().tableItem_Dic.Values
                .SelectMany(static stage => stage.spawnInfo_List)
                .Select(static wave => ResourceManager.GetPrefabPath_PartySpawner(wave.partySpawnerId)),
            .. table.Get_SubTable<SubTable_World>().tableItem_Dic.Values
                .SelectMany(static world => world.areaInfo_List)
                .Select(static area => $"Scene/{area.groundSceneName}"),
            .. table.Get_SubTable<SubTable_GoddessCloth>().tableItem_Dic.Values.Select(static cloth => cloth.prefabPath),
            .. table.Get_SubTable<SubTable_TalkingSceneBasic>().tableItem_Dic.Values.Select(static scene => scene.resourceName).Where(static name => name != ""),
        ];
        // Rows may share a path, so each is looked up once. A failure names the path that has no
        // template.
        Assert.DoesNotContain(paths.Distinct(), path => Game.Stage.Templates.Find(path) == null);
    }
}
