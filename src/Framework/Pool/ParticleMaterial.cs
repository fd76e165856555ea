namespace ROzuredura;

/// <summary>The tint that the same particles of all copies of an object share.</summary>
public sealed class ParticleMaterial(ParticleSystem p_First)
{
    private readonly List<ParticleSystem> _systems = [p_First];

    public Color TintColor
    {
        get;
        set
        {
            field = value;
            foreach (ParticleSystem system in _systems) system.color = value;
        }
    } = p_First.color;

    public void Add(ParticleSystem p_System)
    {
        _systems.Add(p_System);
        p_System.color = TintColor;
    }
}
