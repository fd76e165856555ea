/*
 * Checks which title reaches the desktop while the game is hidden. The test class is itself the
 * IDesktop, so each CallBack lands in _titles. Both tests set a timed gift, hide the game, let
 * time pass and then read the list.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Framework.Platform;

/// <summary>What a minimised game says, and when.</summary>
public sealed class NotificationTests : GameTest, IDesktop
{
    private readonly List<string> _titles = [];

    public NotificationTests()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        Game.Stage.App.Desktop = this;
    }

    string IDesktop.Clipboard { get; set; } = "";

    void IDesktop.Open(Uri link) { }

    void IDesktop.CallBack(string title) => _titles.Add(title);

    [Theory]
    [InlineData(true, true, "A gift: 30 Gems - It waits for you until 05:00 AM.")]
    [InlineData(true, false, "The expedition is packed")]
    [InlineData(false, true, "")]
    public void The_next_gift_is_told_to_whoever_wants_to_hear_of_it(bool isOn, bool isNightOn, string expected)
    {
        (JLocalNotification.IsPushOn, JLocalNotification.IsNightPushOn) = (isOn, isNightOn);
        DateTime now = JTimer.Get_ServerLocalNow();
        // Shifts server time to the device's clock, takes 02:00 of the next day there and shifts
        // back. The gift so begins in the device's night and ends 173 minutes later, at 04:53,
        // which the message gives as 05:00.
        DateTime night = (now - JTimer.Get_Diff_DeviceLocalTime().Negate()).Date.AddDays(1).AddHours(2) - JTimer.Get_Diff_DeviceLocalTime();
        JLocalNotification.Set_OnTimeReward([new() { startLocalTime = night, endLocalTime = night.AddMinutes(173), assetId = AssetId.Asset_Gem, count = 30 }]);
        Game.Stage.App.SetHidden(true);
        Game.Wait(2);
        Assert.Empty(_titles);
        // A single frame of two days leaps over the start and the end of the gift.
        Game.Stage.Frame(TimeSpan.FromDays(2).TotalSeconds);
        Game.Wait(1);
        if (expected == "") Assert.Empty(_titles);
        else Assert.StartsWith(expected, Assert.Single(_titles), StringComparison.Ordinal);
        Game.Stage.App.SetHidden(false);
        // Showing the game again sends an empty title, also when nothing was said before.
        Assert.Equal("", _titles[^1]);
    }

    [Fact]
    public void A_computer_that_sleeps_meanwhile_forgets_no_gift()
    {
        DateTime soon = JTimer.Get_ServerLocalNow().AddHours(3);
        JLocalNotification.Set_OnTimeReward([new() { startLocalTime = soon, endLocalTime = soon.AddHours(3), assetId = AssetId.Asset_Gem, count = 30 }]);
        Game.Stage.App.SeeClock(Game.DeviceUtcNow);
        Game.Stage.App.SetHidden(true);
        // The clock jumps four hours between two SeeClock calls without any frames for them. That
        // lands inside the gift, which runs from hour three to hour six.
        Game.DeviceUtcNow += TimeSpan.FromHours(4);
        Game.Stage.App.SeeClock(Game.DeviceUtcNow);
        Game.Wait(1);
        Assert.StartsWith("A gift: 30 Gem", Assert.Single(_titles), StringComparison.Ordinal);
    }
}
