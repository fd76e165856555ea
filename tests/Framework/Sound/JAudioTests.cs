/*
 * Checks JAudio: which source a sound gets, when it is left out, and how music changes over. A
 * JAudioClip serves as request and answer, since Play fills in its assignedAudioSource or leaves
 * it null when nothing was played. Music is watched on the first source of the BGM group, while
 * the Game helpers let fades and delays run. The last tests click controls to find out whether the
 * default or their own sound is heard.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Sound;

public sealed class JAudioTests : GameTest
{
    private static SoundSource Music => JAudio.Instance.Get_AudioSource(JAudio.AudioType.BGM)![0];

    [Fact]
    public void Sounds_asked_for_too_often_are_thinned_out()
    {
        var info = new JAudio.OmissionInfo { omissionId = "Any" };
        double[] requests = [10, 10.1, 10.3, 10.6, 10.9, 11.2, 13.5];
        List<double> played = [];
        foreach (double now in requests)
        {
            if (!info.Passes(now)) continue;
            // Passes only answers; whoever plays the sound must note the time. From 10, the
            // requests up to 10.6 are dropped and 10.9 passes. 11.2 comes just 0.3 later and is
            // dropped, and 13.5 passes.
            info.lastPlayTime = now;
            played.Add(now);
        }
        Assert.Equal([10, 10.9, 13.5], played);
    }

    [Fact]
    public void A_full_group_gives_the_source_that_is_furthest_into_its_sound_but_never_a_more_important_one()
    {
        List<JAudio.JAudioClip> playing = [];
        for (int i = 0; i < 5; i++)
        {
            playing.Add(new() { name = "Victory", priority = JAudio.PriorityType.High, loop = true });
            JAudio.Play(playing[i]);
            // The pauses make the first sound the one furthest in, and looping keeps all five
            // sources busy.
            Game.Wait(0.1);
        }
        var low = new JAudio.JAudioClip { name = "Hit", priority = JAudio.PriorityType.Low };
        JAudio.Play(low);
        Assert.Null(low.assignedAudioSource);
        var equal = new JAudio.JAudioClip { name = "Hit", priority = JAudio.PriorityType.High };
        JAudio.Play(equal);
        // Equal priority is enough to take over a source; the lower one above got none.
        Assert.Same(playing[0].assignedAudioSource, equal.assignedAudioSource);
    }

    [Fact]
    public void Music_fades_out_before_the_next_begins_and_settings_survive_damage()
    {
        JAudio.Play(new() { name = "Title", audioType = JAudio.AudioType.BGM, loop = true });
        SoundSource music = JAudio.Instance.Get_AudioSource(JAudio.AudioType.BGM)![0];
        SoundClip first = music.Clip!;
        JAudio.Play(new() { name = "Boss", audioType = JAudio.AudioType.BGM, loop = true });
        Game.Wait(0.3);
        Assert.Same(first, music.Clip);
        // At 0.3 seconds the old music is still fading; at 0.8 the new one plays at full volume.
        Assert.InRange(music.Volume, 0.1f, 0.7f);
        Game.Wait(0.5);
        Assert.NotSame(first, music.Clip);
        Assert.Equal(1, music.Volume);

        JAudio.JAudioSettingInstance.master_BGM_On = false;
        JAudio.Set_JAudioSetting_to_PlayerPrefs();
        Assert.Equal(JAudio.VolumeMin, Stage.Current.Sound.MusicVolume);
        Stage.Current.Store.SetString("JAudioSetting", "<broken");
        // Creating the manager anew makes it read the broken settings. It logs one error and falls
        // back to music switched on.
        JAudio.DestroyImmediate();
        JAudio.Create();
        Assert.Single(Game.Errors);
        Game.Errors.Clear();
        Assert.True(JAudio.JAudioSettingInstance.master_BGM_On);
    }

    /// <summary>Whenever it comes while other music fades, also in the one frame of silence.</summary>
    [Theory]
    [InlineData("Music/World2")]
    [InlineData(null)]
    public void The_last_wish_for_music_counts(string? p_Wish)
    {
        // Moves the third request frame by frame through the fade and past it, so that each stage
        // of the change is hit once. Each round starts with Title and 1.2 seconds to settle.
        for (int frames = 5; frames < 40; frames++)
        {
            JAudio.Play(new() { name = "Title", audioType = JAudio.AudioType.BGM, loop = true });
            Game.Wait(1.2);
            JAudio.Play(new() { name = "Boss", audioType = JAudio.AudioType.BGM, loop = true });
            Game.Frames(frames);
            if (p_Wish != null) JAudio.Play(new() { name = p_Wish, audioType = JAudio.AudioType.BGM, loop = true });
            else JAudio.Stop_BGM();
            Game.Wait(1.2);
            Assert.Equal(p_Wish, Music.IsPlaying ? Music.Clip!.Name : null);
        }
    }

    /// <summary>
    /// A bare name finds its music, a full path is taken as it is, and Meadow leads to
    /// Music/World1.
    /// </summary>
    [Theory]
    [InlineData("Boss", "Music/Boss")]
    [InlineData("Music/World2", "Music/World2")]
    [InlineData("Meadow", "Music/World1")]
    public void Music_is_never_an_effect(string p_Name, string p_Played)
    {
        JAudio.Play(new() { name = p_Name, audioType = JAudio.AudioType.BGM, loop = true });
        Assert.Equal(p_Played, Music.Clip!.Name);
    }

    [Fact]
    public void Under_the_screen_saver_music_stays_silent_whenever_it_began()
    {
        JAudio.Play(new() { name = "Title", audioType = JAudio.AudioType.BGM, loop = true, fadeIn = 0.5f });
        Game.Wait(1);
        Assert.Equal(1, Music.Volume);
        JPop.PopScreenSaverShow();
        Game.Wait(0.1);
        Assert.Equal(0, Music.Volume);
        JAudio.Play(new() { name = "Boss", audioType = JAudio.AudioType.BGM, loop = true });
        Game.Wait(1);
        // The change of music goes on under the screen saver, but at volume 0. Closing restores
        // the volume at once, without a frame in between.
        Assert.Equal(("Music/Boss", 0f), (Music.Clip!.Name, Music.Volume));
        JPop.Instance.jPopScreenSaver.Close();
        Assert.Equal(1, Music.Volume);
    }

    [Fact]
    public void A_sound_swells_waits_in_game_time_and_is_not_repeated_too_soon()
    {
        var swelling = new JAudio.JAudioClip { name = "Roar", loop = true, fadeIn = 2, volumeMultiply = 0.8f, omitInSeconds = 1 };
        JAudio.Play(swelling);
        // Kept here because the next Play of the same clip is left out, within omitInSeconds, and
        // sets assignedAudioSource to null.
        SoundSource source = swelling.assignedAudioSource!;
        Game.Wait(0.5);
        JAudio.Play(swelling);
        Assert.Null(swelling.assignedAudioSource);
        Game.Wait(0.5);
        // One of two seconds of fading in gives half of the volume 0.8, so 0.4. The omitted
        // request has not disturbed the sound.
        Assert.Equal(0.4f, source.Volume, 0.02f);

        var late = new JAudio.JAudioClip { name = "Hit", delay = 0.5f };
        JAudio.Play(late);
        Game.Stage.Time.Scale = 0;
        // A real second passes but no game time, so the delay of 0.5 has not begun to run down.
        // Afterwards 0.6 seconds are enough.
        Game.Wait(1);
        Assert.Null(late.assignedAudioSource);
        Game.Stage.Time.Scale = 1;
        Game.Wait(0.6);
        Assert.NotNull(late.assignedAudioSource);
    }

    [Fact]
    public void Every_control_is_heard_in_its_own_way_if_it_has_one()
    {
        var own = new JAudio.JAudioClip { name = "Back", audioType = JAudio.AudioType.UI };
        Node special = new("Special", RectShape.At(0.5f, 1, 0, 0, 200, 200))
        {
            new Button(),
            new JAudio_ButtonSoundPlayer { useCustom = true, jAudioClip = own },
        };
        Game.Stage.Add(new Node("Canvas", RectShape.Fill()) { new Canvas { order = 90 }, special, new Node("Switch", RectShape.Of(200, 200)) { new Toggle() } });
        Game.Click("Canvas/Special");
        Assert.NotNull(own.assignedAudioSource);
        // A control with its own sound must not play the default too. The switch below has no
        // player component and still gets the default.
        Assert.Null(JAudio.Instance.defaultJAudioClip_Button.assignedAudioSource);
        Game.Click("Canvas/Switch");
        Assert.NotNull(JAudio.Instance.defaultJAudioClip_Button.assignedAudioSource);
    }

    [Fact]
    public void A_button_clicks_also_when_return_presses_it()
    {
        Game.Stage.Add(new Node("Canvas", RectShape.Fill())
        {
            new Canvas { order = 90 },
            new Node("Button", RectShape.Of(200, 200)) { new Button { isConfirm = true }, new JAudio_ButtonSoundPlayer() },
        });
        Game.Frames(2);
        // Return presses the button marked isConfirm without any pointer, and the default sound
        // must follow from that as well.
        Game.Press(Key.Return);
        Assert.NotNull(JAudio.Instance.defaultJAudioClip_Button.assignedAudioSource);
    }
}
