/*
 * Checks sound on three levels: sources that follow the stage's clock, the samples and gains that
 * reach a device, and the sounds of the bank themselves. Sources are set and played directly, and
 * stage.Frame moves time on and feeds the device. Recorder stands in for the device and only
 * counts what it is given.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Engine.Sounds;

public class SoundTests
{
    private readonly Recorder _device = new();

    [Fact]
    public void A_source_tells_by_the_clock_where_it_is()
    {
        using var stage = new Stage();
        SoundSource source = stage.Sound.Sources[0];
        // As many samples as the rate, so the clip lasts one second: it still plays after 0.4 and
        // has ended after 1.1. No device is set, so the position comes from time alone.
        source.Clip = new SampledClip("beep", new float[SoundClip.Rate]);
        source.Play();
        stage.Frame(0.4);
        Assert.Equal((true, 0.4f), (source.IsPlaying, source.Position));
        stage.Frame(0.7);
        Assert.False(source.IsPlaying);

        source.Loop = true;
        source.Play();
        stage.Frame(2.25);
        // Two whole rounds of the one-second clip are taken off 2.25, which leaves 0.25.
        Assert.Equal((true, 0.25f), (source.IsPlaying, source.Position));
        source.Stop();
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void The_device_gets_each_clip_once_loops_without_end_and_volumes_in_decibels()
    {
        using var stage = new Stage();
        (SoundSource once, SoundSource loop) = (stage.Sound.Sources[0], stage.Sound.Sources[1]);
        loop.Group = SoundGroup.Music;
        stage.Sound.MusicVolume = -20;
        stage.Sound.EffectVolume = Sound.Silence;
        // Set after the volumes, so the device must also learn of values that were chosen before
        // it came.
        stage.Sound.Device = _device;
        once.Clip = loop.Clip = new SampledClip("beep", new float[1000]);
        loop.Loop = true;
        once.Play();
        loop.Play();
        for (int i = 0; i < 8; i++) stage.Frame(0.1);
        // The 1000 samples become 2000 values, one for the left and one for the right of each;
        // after eight frames the number is still 2000, so the clip was not handed over again.
        Assert.Equal(2000, _device.Given[0]);
        // Recorder never plays anything off, so all it was given counts as waiting. The loop is
        // filled up to Sound.Ahead, with at most one portion over it, and then gets no more.
        Assert.InRange(_device.Given[1], Sound.Ahead, Sound.Ahead + 10_000);
        // A volume of -20 decibels is a gain of 10 to the power -20/20, which is 0.1.
        // Sound.Silence has to come out as exactly 0.
        Assert.Equal((0.1f, 0f), (MathF.Round(_device.Gains[SoundGroup.Music], 5), _device.Gains[SoundGroup.Effects]));
        stage.App.SetHidden(true);
        Assert.True(_device.IsPaused);
    }

    [Fact]
    public void What_ended_unheard_while_the_window_was_minimised_is_not_heard_afterwards()
    {
        using var stage = new Stage();
        stage.Sound.Device = _device;
        (SoundSource ended, SoundSource music) = (stage.Sound.Sources[0], stage.Sound.Sources[1]);
        ended.Clip = music.Clip = new SampledClip("beep", new float[1000]);
        music.Loop = true;
        stage.App.SetHidden(true);
        ended.Play();
        music.Play();
        // One second is far longer than the short clip, so it ends while the window is hidden. The
        // looping source goes on and shows that the device does get samples.
        stage.Frame(1);
        stage.App.SetHidden(false);
        Assert.Equal((0, false), (_device.Given[0], _device.IsPaused));
        Assert.NotEqual(0, _device.Given[1]);
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void Every_sound_is_audible_and_never_clips(string name)
    {
        SoundReader reader = SoundBank.Find(name).Open();
        float[] buffer = new float[4096];
        float loudest = 0;
        double power = 0;
        int count = 0;
        // Begins with read at 1 only to enter the loop; the step adds what was really read. Stops
        // at the end of the sound or after about eight seconds of stereo, since looping sounds
        // might not end.
        for (int read = 1; read > 0 && count < SoundClip.Rate * 2 * 8; count += read)
        {
            read = reader.Read(buffer);
            foreach (float value in buffer.AsSpan(0, read))
            {
                loudest = Math.Max(loudest, MathF.Abs(value));
                power += value * value;
            }
        }
        Assert.InRange(loudest, 0.12f, 0.9f);
        // The mean power in decibels: a steady level of 0.1 has a power of 0.01, which is -20.
        // This catches a sound that has one loud peak but is hardly heard.
        Assert.InRange(10 * Math.Log10(power / count), -36, -14);
    }

    public static TheoryData<string> Names => [.. SoundBank.Names];

    [Theory]
    [InlineData("Message_Fail", "Error")]
    [InlineData("UI_Coin_Get_03", "Coin")]
    [InlineData("???", "Click")]
    public void A_name_without_a_sound_of_its_own_gets_a_fitting_one(string name, string sound) =>
        Assert.Same(SoundBank.Find(sound), SoundBank.Find(name));

    private sealed class Recorder : ISoundDevice
    {
        public int[] Given { get; } = new int[Sound.SourceCount];
        public Dictionary<SoundGroup, float> Gains { get; } = [];
        public bool IsPaused { get; private set; }
        /// <summary>
        /// Tells everything given since the last Silence, as nothing is ever used up here.
        /// </summary>
        public int Waiting(int source) => Given[source];
        public void Put(int source, ReadOnlySpan<float> stereo) => Given[source] += stereo.Length;
        public void Silence(int source) => Given[source] = 0;
        public void SetGain(int source, float gain) { }
        public void SetGroup(int source, SoundGroup group) { }
        public void SetGroupGain(SoundGroup group, float gain) => Gains[group] = gain;
        public void SetPaused(bool paused) => IsPaused = paused;
    }
}
