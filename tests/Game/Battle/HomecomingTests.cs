/*
 * Forces the choice of a world that follows a homecoming, makes it by touch, and expects that
 * world to begin at its first stage.
 */
using System.Numerics;

namespace ROzuredura.Tests.Game.Battle;

public sealed class HomecomingTests : CampaignTest
{
    [Fact]
    public void The_world_chosen_after_a_homecoming_begins()
    {
        Game.PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>().Apply_NeedWorldSelect(true, 10, Game.DeviceUtcNow);
        // The running battle is ended and cleared first, so that Start_Stage meets the need for a
        // choice set above.
        Campaign.StopPlaying();
        Campaign.DespawnAll(true, false);
        Campaign.Start_Stage();
        Game.Wait(2);
        Game.Drag("DragArea", new Vector2(350, 0), frames: 60);
        Game.Wait(2);
        Game.Click("Choose");
        Game.Wait(0.5);
        Game.Click("CompGUIJPopWindowItem_WorldSelectConfirm/Confirm");
        Game.Until(() => Campaign is { IsPlaying: true, worldId: "Campaign_Tree", stageIndex: 0 });
        Assert.Null(CompGUIWorldSelector.Instance);
        // The index counts from 0 and the label from 1.
        Assert.Equal("1", Game.TextOf("StageInfo/Number"));
    }
}
