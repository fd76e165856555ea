namespace ROzuredura;

/// <summary>Something that can be started and stopped by whoever does not know what it is.</summary>
public interface IPlayable
{
    void Play();
    void Stop();
}

public static class PlayableExtension
{
    public static void SetActive(this IPlayable p_Playable, bool p_IsPlaying)
    {
        if (p_IsPlaying) p_Playable.Play();
        else p_Playable.Stop();
    }
}
