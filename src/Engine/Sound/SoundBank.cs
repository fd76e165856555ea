using System.Collections.Concurrent;
using ROzuredura.Engine.Synthesis;

namespace ROzuredura.Engine;

/// <summary>Every sound of the game, made by the program itself when it is first asked for.</summary>
public static class SoundBank
{
    private static readonly ConcurrentDictionary<string, SoundClip> Found = new(StringComparer.Ordinal);

    /// <summary>Effects such as "Click", "Coin" or "Hatch", and music such as "Music/World1".</summary>
    public static IEnumerable<string> Names => [.. EffectRecipes.All.Keys, .. MusicStyles.All.Keys];

    /// <summary>None, and an error line, for a name that nobody has composed.</summary>
    public static SoundClip? Find(string name)
    {
        if (Found.TryGetValue(name, out SoundClip? known)) return known;
        SoundClip? made = EffectRecipes.All.TryGetValue(name, out EffectRecipe? recipe) ? EffectBrush.Render(name, recipe)
            : MusicStyles.All.TryGetValue(name, out MusicStyle? style) ? new MusicClip(name, style)
            : null;
        if (made != null) return Found.GetOrAdd(name, made);
        Stage.Current.Log.Error($"There is no sound {name}.");
        return null;
    }
}
