using System.Collections.Concurrent;
using ROzuredura.Engine.Synthesis;

namespace ROzuredura.Engine;

/// <summary>Every sound of the game, made by the program itself when it is first asked for.</summary>
public static class SoundBank
{
    private const string MusicFolder = "Music/";

    private static readonly ConcurrentDictionary<string, SoundClip> Found = new(StringComparer.Ordinal);

    /// <summary>Effects such as "Click", "Coin" or "Hatch", and music such as "Music/World1".</summary>
    public static IEnumerable<string> Names => [.. EffectRecipes.All.Keys, .. MusicStyles.All.Keys];

    /// <summary>Any name gives a sound: its own, or the one that fits a word in it, so that "Message_Fail" is heard as an error.</summary>
    public static SoundClip Find(string name) => Found.TryGetValue(name, out SoundClip? known) ? known : Found.GetOrAdd(name, Make(name));

    /// <summary>Music never turns into an effect: "Boss" is "Music/Boss", and what nobody composed sounds like the first world.</summary>
    public static SoundClip FindMusic(string name)
    {
        string path = name.StartsWith(MusicFolder, StringComparison.Ordinal) ? name : MusicFolder + name;
        return Find(MusicStyles.All.ContainsKey(path) ? path : MusicFolder + "World1");
    }

    private static SoundClip Make(string name)
    {
        if (MusicStyles.All.TryGetValue(name, out MusicStyle? style)) return new MusicClip(name, style);
        if (EffectRecipes.All.TryGetValue(name, out EffectRecipe? recipe)) return EffectBrush.Render(name, recipe);
        return Find(SoundRules.Find(name));
    }
}
