/*
 * Checks the states of the lanterns on the guild's reward track and where its box hangs. The level
 * already taken belongs to the player, while the score belongs to the guild, so the two may
 * disagree. Both must be set before Init, which builds the row.
 */
using ROzuredura.Engine;
using ROzuredura.Server;
using Step = ROzuredura.CompGUIGuildMarathonRewardItem.StateType;

namespace ROzuredura.Tests.Guild;

public sealed class GuildTrackTests : GameTest
{
    /// <summary>Who changes guilds keeps what he has taken, and the new one may have done less.</summary>
    [Theory]
    [InlineData(0, 0, Step.Target)]
    [InlineData(1, 2, Step.Complete, Step.ReadyReward, Step.Target)]
    [InlineData(2, 0, Step.Complete, Step.Complete, Step.Target)]
    public void The_box_hangs_below_the_first_lantern_that_is_left(int taken, int reached, params Step[] states)
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        Game.PlayerData.Get_SubPlayerData<SubPlayerData_Guild>().activityScore_LastGetMarationRewardLevel = taken;
        Game.Stage.Add(CompGUIGuildMarathonRewardGroup.Create(RectShape.Of(700, 172), static () => { }, out CompGUIGuildMarathonRewardGroup track));
        // Level 0 has no table row and gives a score of 0.
        long score = Game.PlayerData.table.Get_SubTable<SubTable_GuildMarathonReward>().TryGet_Item(reached)?.requiredActivityScore ?? 0;
        track.Init(score, 7);

        List<CompGUIGuildMarathonRewardItem> lanterns = track.itemGroup.Get_Element_List<CompGUIGuildMarathonRewardItem>(false);
        Assert.Equal(states, lanterns.Select(static lantern => lantern.stateType));
        // Levels count from 1 and the list from 0, so the index taken is the first lantern left:
        // with one taken, the second.
        Assert.Same(lanterns[taken].Node, track.box.Node.Parent);
    }
}
