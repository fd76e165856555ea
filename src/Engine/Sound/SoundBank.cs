using System.Collections.Concurrent;
using ROzuredura.Engine.Synthesis;

namespace ROzuredura.Engine;

/// <summary>Every sound of the game, made by the program itself when it is first asked for.</summary>
public static class SoundBank
{
    private const string MusicFolder = "Music/";

    private static readonly ConcurrentDictionary<string, SoundClip> Found = new(StringComparer.Ordinal);

    private static readonly Lazy<Thread> Maker = new(static () => new Thread(MakeEffects) { Name = "Sounds", IsBackground = true, Priority = ThreadPriority.Lowest });

    /// <summary>Effects such as "Click", "Coin" or "Hatch", and music such as "Music/World1".</summary>
    public static IEnumerable<string> Names => [.. EffectRecipes.All.Keys, .. MusicStyles.All.Keys];

    /// <summary>Any name gives a sound: its own, or the one that fits a word in it, so that "Message_Fail" is heard as an error.</summary>
    public static SoundClip Find(string name) => Found.TryGetValue(name, out SoundClip? known) ? known : Found.GetOrAdd(name, Make(name));

    /// <summary>Makes all effects on a thread of its own, so that none is made at the moment in which it should be heard.</summary>
    public static void Prepare()
    {
        lock (Maker)
            if (!Maker.IsValueCreated) Maker.Value.Start();
    }

    /// <summary>Music never turns into an effect: "Boss" is "Music/Boss", and what nobody composed sounds like the first world.</summary>
    public static SoundClip FindMusic(string name)
    {
        string path = name.StartsWith(MusicFolder, StringComparison.Ordinal) ? name : MusicFolder + name;
        return Find(MusicStyles.All.ContainsKey(path) ? path : MusicFolder + "World1");
    }

    private static void MakeEffects()
    {
        foreach (string name in EffectRecipes.All.Keys) Find(name);
    }

    private static SoundClip Make(string name)
    {
        if (MusicStyles.All.TryGetValue(name, out MusicStyle? style)) return new MusicClip(name, style);
        if (EffectRecipes.All.TryGetValue(name, out EffectRecipe? recipe)) return EffectBrush.Render(name, recipe);
        return Find(SoundRules.Find(name));
    }
}
