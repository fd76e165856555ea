namespace ROzuredura;

public static class ParticleExtension
{
    /// <summary>Plays every particle system of the object and below it, at the place of another object if one is named.</summary>
    public static void Play_ParticlesAt(this Node p_Effect, Node? p_Point)
    {
        if (p_Point != null) p_Effect.Position = p_Point.Position;
        p_Effect.Play_Particles();
    }

    public static void Play_Particles(this Node p_Effect)
    {
        List<ParticleSystem> systems = [];
        p_Effect.GetAllInChildren(systems);
        foreach (ParticleSystem system in systems) system.Play(withChildren: false);
    }
}
