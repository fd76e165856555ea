/*
 * Checks the treasure chest on the field, which appears once its asset holds a whole charge and is
 * opened by a tap or by helping hands. The constructor empties the charge and restarts the stage,
 * so that a test begins without a chest. Tests then set the charge with Fill, let time pass and
 * look for the chest or at today's count.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Battle;

public sealed class TreasureBoxTests : FieldTest
{
    private SubPlayerData_Campaign Progress => Game.PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>();

    public TreasureBoxTests()
    {
        // Emptied before the restart, so that the new stage finds no charge to show a chest for.
        Fill(0);
        Campaign.StopPlaying();
        Campaign.DespawnAll(false, false);
        Campaign.Start_Stage();
        Game.Until(() => Campaign.IsPlaying);
    }

    [Fact]
    public void It_comes_with_a_whole_charge_opens_by_a_tap_and_comes_again()
    {
        Fill(0.99f);
        Game.Wait(0.2);
        Assert.Null(Chest());
        // Two charges, so that one is left after the opening and a second chest can follow.
        Fill(2);
        Game.Wait(0.5);
        Assert.NotNull(Chest());
        long opened = Progress.TodayTreasureBoxCount;
        Game.Click("TreasureBoxButton");
        Game.Wait(0.5);
        // The tap only starts the opening. The count must be unchanged after half a second and one
        // higher after a second and a half.
        Assert.Equal(opened, Progress.TodayTreasureBoxCount);
        Game.Wait(1);
        Assert.Equal((opened + 1, (LongFloat)1), (Progress.TodayTreasureBoxCount, Energy(AssetId.Asset_TreasureBox).LongFloatCount));
        Assert.NotNull(Chest());
        Assert.Equal("idle", Game.Find("Shown/Lid").Get<Animator>()!.State);
    }

    /// <summary>The day's limit lets one more pass.</summary>
    [Theory]
    [InlineData(200, true)]
    [InlineData(201, false)]
    public void It_stays_away_when_enough_were_opened_today(int p_Opened, bool p_IsShown)
    {
        Progress._todayTreasureBoxCount = p_Opened;
        Fill(1);
        Game.Wait(0.5);
        Assert.Equal(p_IsShown, Chest() != null);
    }

    [Fact]
    public void Helping_hands_open_it_after_a_moment()
    {
        Help();
        Fill(1);
        Game.Wait(1.4);
        // Read after 1.4 seconds, so the opening must fall between then and 2.6 seconds. An
        // earlier one would already be in this number.
        long opened = Progress.TodayTreasureBoxCount;
        Game.Wait(1.2);
        Assert.Equal(opened + 1, Progress.TodayTreasureBoxCount);
    }

    private void Fill(float p_Charge) => Fill(AssetId.Asset_TreasureBox, p_Charge);

    private Node? Chest() => Game.Stage.FindActive("Lid");
}
