/*
 * Builds the goddess's node from a name. A plain name gives a model with an animator; one that
 * ends in _Boost gives a parent that holds the same model, moved forward, enlarged and flying,
 * with rays and a trail of sparks.
 */
namespace ROzuredura;

/// <summary>The goddess in one of her clothes.</summary>
internal static class GoddessTemplate
{
    private const string Boost = "_Boost";

    /// <summary>In a rush she flies ahead of the team.</summary>
    [TemplateFamily("Goddess/{0}_Prefab")]
    private static Node Create(string p_Name)
    {
        if (!p_Name.EndsWith(Boost, StringComparison.Ordinal)) return Standing(p_Name);
        // The suffix is cut off to find the look: "Red_Boost" stands as "Red", while the outer
        // node keeps the full name.
        Node goddess = Standing(p_Name[..^Boost.Length]);
        goddess.LocalPosition = new(0, 1.2f, 3.5f);
        goddess.LocalScale = new(1.7f);
        goddess.Get<Animator>()!.Play("fly");
        return new(p_Name)
        {
            goddess,
            new Node("Light", position: new(0, 2, 4))
            {
                new WorldSprite { Sprite = SpriteCatalog.Find("Rays"), Glows = true, Size = new(7), Color = Color.Of(0xFFE9A8, 0.5f) }
            },
            new Node("Trail", position: new(0, 1.8f, 3))
            {
                new ParticleSystem
                {
                    // The sparks fly towards negative Z, opposite to the way in which she was
                    // moved ahead.
                    Look = new()
                    {
                        Sprite = "Spark", Rate = 50, Life = (0.5f, 1.1f), Speed = (2, 6), Direction = -Vector3.UnitZ, Spread = 16,
                        Area = new(0.8f, 0.8f, 0.2f), Size = (0.12f, 0.4f), Colors = [Color.Of(0xFFFFFF), Color.Of(0xFFD24C), Color.Of(0xFF7AB8, 0)]
                    }
                }
            },
        };
    }

    private static Node Standing(string p_Name) => new(p_Name) { new Animator(), new Model { Look = ModelLook.FromName(p_Name) } };
}
