namespace ROzuredura;

/// <summary>Something that can be started and stopped by whoever does not know what it is.</summary>
public interface IPlayable
{
    void Play();
    void Stop();
}
