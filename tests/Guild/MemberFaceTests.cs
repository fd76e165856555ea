/*
 * Checks which dragon's face a row of the member list shows. One row is filled three times, as
 * when pages are turned: without dragons, with two of them, and without again. The last filling
 * must bring back the common face and keep nothing of the member shown before.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Guild;

public sealed class MemberFaceTests : GameTest
{
    /// <summary>Newcomers have no grown dragon yet, and rows show somebody else when the player turns a page.</summary>
    [Fact]
    public void Everybody_has_the_face_of_his_own_dragon()
    {
        RichPlayer.LogIn(GameContent.Load("English"), p_IsNewcomer: true);
        var face = new CompGUICharIcon { iconImage = new(), bgImage = new(), starImage = new() };
        var row = new CompGUIGuildMemberViewItem { nameText = new(), levelText = new(), emblemImage = new(), leader = face };
        Game.Stage.Add(new Node("Row", RectShape.Of(10, 10)) { row, face });
        Show();
        Sprite? common = face.iconImage.sprite;
        // The better dragon stands second, so taking simply the first of the team would fail.
        Show("dragon_fire_rare_cinder_1", "dragon_fire_legendary_noon_3");
        SubTableItem_Character best = JTableManager.RootTable!.Get_SubTable<SubTable_Character>().Get_Item("dragon_fire_legendary_noon_3")!;
        Assert.Equal((ResourceManager.Get_Sprite(best.iconName), ResourceManager.Get_Sprite(best.StarSpriteName)), (face.iconImage.sprite, face.starImage.sprite));
        Show();
        Assert.NotNull(common);
        Assert.Equal(common, face.iconImage.sprite);

        // An empty call gives a team with an empty list, not a missing team.
        void Show(params string[] dragons) => row.Init(
            new() { netDataTeamPreset = new() { netDataCharacter_List = [.. dragons.Select(static id => new NetDataCharacter { characterId = id })] } }, 0);
    }
}
