/*
 * Opens the settings screen and checks that each choice takes effect, is kept and is shown again.
 * Open and Close wrap the life of one screen, and many tests close and open it again because a new
 * screen has to read its state from what was saved. Chosen and Choose reach the toggles of a row
 * by the row's name, so tests speak of rows and places instead of nodes.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Screens.Settings;

public sealed class SettingTests : GameTest
{
    public SettingTests()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        Open();
    }

    [Fact]
    public void A_fresh_game_shows_what_it_does()
    {
        Assert.Equal(
            "30 3D On On On 5m English",
            string.Join(' ', new[] { "FrameRate", "Background", "Shadow", "CommonDragonAttack", "ServantModel", "Minutes", "Languages" }.Select(Chosen)));
        Assert.Equal("100%", Game.TextOf("CameraShakeAmount/Amount"));
    }

    [Fact]
    public void Every_choice_counts_at_once_and_is_there_again()
    {
        Choose("FrameRate", 1);
        Choose("Shadow", 1);
        Choose("Minutes", 4);
        // One step down takes a tenth off the full 100%, which gives 0.9.
        Game.Click("CameraShakeAmount/Minus");
        Assert.Equal(
            (60, false, 0.9f, 4),
            (Game.Stage.Time.TargetRate, UserSettings.useShadow.Value, UserSettings.cameraShakeAmount.Value, JPop.Get_PlayerPrefs_ScreenSaverMinuteIndex));
        Close();
        Open();
        Assert.Equal(("60", "Off", "10m"), (Chosen("FrameRate"), Chosen("Shadow"), Chosen("Minutes")));
        // The second choice turns the screen saver off, and its row of minutes goes with it.
        Choose("ScreenSaver", 1);
        Assert.Null(Game.Stage.FindActive("Minutes"));
    }

    [Fact]
    public void Music_follows_its_slider_and_is_saved_when_the_screen_closes()
    {
        Game.Click("Amount/Minus");
        Game.Click("Amount/Minus");
        Assert.Equal(-16, Game.Stage.Sound.MusicVolume, 0.01f);
        Choose("Music", 1);
        Assert.Equal(JAudio.VolumeMin, Game.Stage.Sound.MusicVolume);
        Assert.False(Game.Find("Amount/Slider").Get<Slider>()!.interactable);
        // The store must not yet hold the switched-off music here; it is written only when the
        // screen closes.
        Assert.DoesNotContain("false", Game.Stage.Store.GetString("JAudioSetting"), StringComparison.Ordinal);
        Close();
        Assert.Contains("false", Game.Stage.Store.GetString("JAudioSetting"), StringComparison.Ordinal);
    }

    [Fact]
    public void A_language_is_kept_even_if_the_new_start_has_to_wait()
    {
        Choose("Languages", 1);
        Game.Wait(0.5);
        // Declines the new start, yet the language must already have been changed.
        Game.Click("JPopWindow/Buttons/Sub");
        Game.Wait(0.5);
        Assert.Equal(("Korean", false), (ROzureduraConfig.Language, JPop.IsPopWindowShow));
    }

    [Fact]
    public void Only_a_device_that_can_shake_asks_whether_it_may()
    {
        Assert.Null(Game.Stage.FindActive("Vibration"));
        Close();
        int pulses = 0;
        // Listening to this event is what lets the game count as able to shake, so it has to
        // happen before the screen opens.
        Game.Stage.App.Vibrated += () => pulses++;
        Open();
        Vibration.Vibrate();
        Choose("Vibration", 1);
        Vibration.Vibrate();
        // The pulse before the choice counts and the one after it does not.
        Assert.Equal(1, pulses);
    }

    [Fact]
    public void Nobody_changes_an_agreement_that_the_platform_has_not_told()
    {
        // The tap lands on the cover before the platform has told anything, and must not change
        // the agreement.
        Game.Click("Push/Cover");
        DOZAOrbelPlugin.InitPlugin();
        JLocalNotification.Get_PushFromDoza();
        Game.Frame();
        Close();
        Open();
        Choose("PushAlarm", 1);
        Assert.False(JLocalNotification.IsPushOn);
    }

    [Fact]
    public void What_holds_at_night_stays_seen_while_there_are_no_alerts_at_all()
    {
        Close();
        // Set while the screen is closed, so the next one is built with alerts already off.
        JLocalNotification.IsPushOn = false;
        Open();
        Assert.Equal("On", Chosen("PushAlarmNight"));
    }

    [Fact]
    public void Its_cross_and_its_end_stay_on_a_low_screen()
    {
        Game.Stage.Display.Size = new(1600, 900);
        Game.Wait(0.5);
        Node cross = Game.Find("GUISetting/Close"), window = cross.Parent!;
        // Takes the upper edge of the cross and the lower edge of the window in screen pixels,
        // where Y grows upwards.
        float top = cross.ToScreen(cross.Rect!.Min + cross.Rect.Size).Y, bottom = window.ToScreen(window.Rect!.Min).Y;
        Assert.True(bottom >= 0 && top <= 900, $"{bottom} to {top}");
    }

    /// <summary>
    /// The sign belongs to the whole offset: -30 minutes have an hour part of 0, which could not
    /// carry the minus by itself.
    /// </summary>
    [Theory]
    [InlineData(540, "+9:00")]
    [InlineData(-210, "-3:30")]
    [InlineData(-30, "-0:30")]
    [InlineData(0, "0:00")]
    public void The_servers_clock_is_told_as_people_write_it(int p_Minutes, string p_Text) =>
        Assert.Equal(p_Text, CompGUISettingEtc.Get_OffsetText(TimeSpan.FromMinutes(p_Minutes)));

    private void Open()
    {
        JResources.Load("GUI/Prefab/GUISetting_Prefab")!.Create();
        Game.Wait(0.5);
    }

    private void Close()
    {
        Game.Click("GUISetting/Close");
        Game.Frame();
    }

    private List<Toggle> Toggles(string p_Row)
    {
        List<Toggle> toggles = [];
        Game.Find($"GUISetting/{p_Row}").GetAllInChildren(toggles);
        return toggles;
    }

    /// <summary>
    /// Single throws unless exactly one toggle of the row is on, so each reading also checks that
    /// choices exclude each other.
    /// </summary>
    private string Chosen(string p_Row) => Toggles(p_Row).Single(static toggle => toggle.isOn).Node.Find("Words")!.Get<Text>()!.text;

    private void Choose(string p_Row, int p_Index)
    {
        Node choice = Toggles(p_Row)[p_Index].Node;
        // Toggles share one name, so the wanted one is renamed for the click and gets the common
        // name back afterwards.
        choice.Name = "Chosen";
        Game.Click("Chosen");
        choice.Name = "Choice";
    }
}
