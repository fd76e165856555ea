/*
 * Checks the screen on which the player turns a wheel of worlds and picks one. The constructor
 * logs in, creates the window manager that the pop-ups belong to and marks two worlds as never
 * won. Open creates the selector and gathers its choices in _chosen; the tests then drag, touch
 * and confirm, with waits for the wheel and windows to settle. A world counts as chosen only after
 * its confirmation window has been accepted.
 */
using System.Numerics;
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Battle;

public sealed class WorldSelectorTests : GameTest
{
    private readonly List<string> _chosen = [];

    public WorldSelectorTests()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        CompGUIWindowManager.Create();
        // Must precede the creation of any window. With -1 the confirmation shows no farthest
        // stage for this world.
        Game.PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>().Get_DataWorldSuccess("Campaign_Fire")!.farthestSuccessStageIndex = -1;
        Game.PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>().Get_DataWorldSuccess("Campaign_Water")!.farthestSuccessStageIndex = -1;
    }

    [Fact]
    public void The_game_can_start_again_while_a_world_is_still_to_be_chosen()
    {
        Open();
        JKernel.ResetAll();
        // Waits for the old pop-ups to go and then for the new ones. Waiting only for the second
        // would succeed before the reset had happened.
        Game.Until(static () => JPop.IsNull);
        Game.Until(static () => !JPop.IsNull);
        // The selector was never closed by a choice, so the reset itself must clear the static
        // instance.
        Assert.Null(CompGUIWorldSelector.Instance);
    }

    [Fact]
    public void A_drag_brings_another_world_and_its_confirmation_begins_it_once()
    {
        Open();
        Assert.Equal("The road to Ember Canyon is open.", Game.TextOf("JPopMessage/Words"));
        Assert.False(CompGUITutorialQuest.Instance.IsActiveQuestBar);
        // A drag of 350 to the left, spread over 60 frames, turns the wheel by one world. The wait
        // lets it come to rest before the selection is read.
        Game.Drag("DragArea", new Vector2(-350, 0), frames: 60);
        Game.Wait(2);
        JUI_DragWheelButton wheel = CompGUIWorldSelector.Instance!.jUI_DragWheelButton;
        Assert.Equal("Campaign_Fire", wheel.itemInfo_List[wheel.selectedIndex].id);

        Game.Click("Choose");
        Game.Wait(0.4);
        Assert.False(JPop.IsPopMessageShow);
        // Sub turns the offer down: nothing is chosen, and the selector must let the player choose
        // again.
        Game.Click("CompGUIJPopWindowItem_WorldSelectConfirm/Sub");
        Assert.Empty(_chosen);
        Game.Wait(0.4);
        Game.Click("Choose");
        Game.Wait(0.4);
        Game.Click("CompGUIJPopWindowItem_WorldSelectConfirm/Confirm");
        Game.Wait(0.4);
        // A further press after the confirmation must neither report the world twice nor open the
        // window again.
        Game.Click("Choose");
        Game.Wait(0.4);
        Assert.Equal(["Campaign_Fire"], _chosen);
        Assert.Null(Game.Stage.FindActive("CompGUIJPopWindowItem_WorldSelectConfirm"));
    }

    [Theory]
    [InlineData("Campaign_Neutral", "Dusk Stone", "Farthest stage: 163")]
    [InlineData("Campaign_Fire", "Ember Stone", null)]
    public void Who_sets_out_knows_what_is_found_there_and_how_far_he_ever_came(string world, string stone, string? farthest)
    {
        Node pop = CompGUIJPopWindowItem_WorldSelectConfirm.Create(world, null, null)!;
        Game.Wait(0.4);
        Assert.Equal(["Gold", stone], pop.Find("Gifts")!.Children.Select(static gift => gift.GetInChildren<Text>()!.text));
        // For a world never won the Farthest node is not active, so the lookup gives null and
        // matches the expected null.
        Assert.Equal(farthest, Game.Stage.FindActive("Farthest")?.Get<Text>()!.text);
    }

    [Theory]
    [InlineData(720, 1280, "Campaign_Fire", "Dragon", 1)]
    [InlineData(1600, 900, "Campaign_Fire", "Dragon", 1)]
    [InlineData(1600, 900, "Campaign_Water", "Dragon", 1)]
    [InlineData(720, 1280, "Campaign_Water", "Sign", 0)]
    [InlineData(1600, 900, "Campaign_Fire", "Sign", 0)]
    public void A_touch_on_a_neighbour_brings_it_to_the_front(int p_Width, int p_Height, string world, string touched, float above)
    {
        Game.Stage.Display.Size = new(p_Width, p_Height);
        Open();
        Game.Wait(2);
        JUI_DragWheelButton wheel = CompGUIWorldSelector.Instance!.jUI_DragWheelButton;
        // Projects through the wheel's own camera, which draws the worlds. The offset lifts the
        // point by one unit on a dragon, away from its base, and by none on a sign.
        Vector3 face = wheel.Node.Parent!.GetInChildren<Camera>()!.ToScreen(
            wheel.itemInfo_List.Find(item => item.id == world)!.itemGo.Find(touched)!.Position + new Vector3(0, above, 0));
        new TestPointer(Game.Stage).Click(new Vector2(face.X, face.Y));
        Game.Wait(2);
        // The status is compared as well, since the right world could be selected while the wheel
        // is still turning.
        Assert.Equal((world, JUI_DragWheelButton.DragWheelStatus.NONE), (wheel.itemInfo_List[wheel.selectedIndex].id, wheel.dragWheelStatus));
    }

    [Fact]
    public void A_closed_world_tells_what_opens_it()
    {
        // Lowered before Open, so that the wheel is built with the world already closed.
        Game.PlayerData.Get_SubPlayerData<SubPlayerData_Basic>()._level = 1;
        Open();
        JUI_DragWheelButton.ItemInfo fire = CompGUIWorldSelector.Instance!.jUI_DragWheelButton.itemInfo_List[1];
        Assert.Matches("^From level [0-9]+$", fire.itemText!.text);
        Assert.True(fire.itemGo_sub1!.IsActive);
        Game.Drag("DragArea", new Vector2(-350, 0), frames: 60);
        Game.Wait(2);
        Game.Click("Choose");
        Assert.Equal("This world is still closed.", JPop.Instance.jPopMessageRise.jPopMessageItem_List[0].message!.text);
        Assert.Empty(_chosen);
    }

    private void Open()
    {
        // Subscribes right after creation, before time passes, so no choice can be missed.
        JResources.Load(ResourceManager.GetPrefabPath_GUIWorldSelector())!.Create().Get<CompGUIWorldSelector>()!.OnWorldSelected += _chosen.Add;
        Game.Wait(2);
    }
}
