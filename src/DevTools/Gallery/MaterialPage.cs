/*
 * Builds a column of animated line effects above a row of four figures whose materials change.
 * WhenCreated calls the three Add methods; bolts and running textures share _height, which each of
 * them lowers, so their order in the code is their order from top to bottom. Figures stand at one
 * fixed height and take their place by number. The caller passes only what differs, as a lambda or
 * a ready animation, and the Add methods supply the rest.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura;

/// <summary>Bolts made of tiles, textures that run, and figures whose materials change.</summary>
internal sealed class MaterialPage : Component
{
    /// <summary>
    /// Height of the next line effect, lowered by 1.25 after each: the first is at 7.9, the second
    /// at 6.65.
    /// </summary>
    private float _height = 7.9f;

    protected override void WhenCreated()
    {
        Node.Add(new Node("Camera", position: new(0, 0, -60)) { new Camera { FieldOfView = 16.4f } });
        foreach (JLightningBolt.TextureAnimationMode mode in Enum.GetValues<JLightningBolt.TextureAnimationMode>())
            Add_Bolt(0x8FD8FF, bolt => bolt.textureAnimationMode = mode);
        Add_Bolt(0xFFD36A, static bolt =>
            (bolt.lineRendererSegmentCount, bolt.zAxisRandomFactor, bolt.randomRangeCurve) = (8, 0.04f, Curve.Arc(0.05f)));
        // The same offset runs once in each direction, with the texture animation switched off so
        // that it does not mix in.
        foreach (bool isInverse in new[] { false, true })
            Add_Bolt(0xFF8FC0, bolt =>
            {
                bolt.textureAnimationMode = JLightningBolt.TextureAnimationMode.None;
                (bolt.useXOffsetAnimation, bolt.xOffsetAnimationDuration, bolt.xOffsetAnimationInverseDirection) = (true, 1, isInverse);
            });
        Add_Running("Leaf", 0x9BE86A, new(9, 1), new() { playOnEnable = true, scrollXSpeed = -1 });
        Add_Running("Bubble", 0xFFF0B0, new(18, 2), new() { playOnEnable = true, scrollXSpeed = 0.5f, scrollYSpeed = 0.5f });
        // The lambda reads part while Add_Figure is still running, so it sees 0, 1 and 2. Kept for
        // later it would see 3, because a for loop shares one variable among its rounds.
        for (int part = 0; part < 3; part++)
            Add_Figure(part, model => new()
            {
                materialColorInfo_List =
                [
                    new()
                    {
                        targetRenderer = model, materialIndex_List = [part], parameterName = "_Color",
                        useCurrentValueAsStartValue = true, end = Color.Of(0x4A78FF),
                    },
                ],
            });
        Add_Figure(3, static model => new()
        {
            materialFloatInfo_List = [new() { targetRenderer = model, parameterName = "_Dissolve", useCurrentValueAsStartValue = true, end = 0.8f }],
        });
    }

    private void Add_Bolt(uint p_Color, Action<JLightningBolt> p_Set)
    {
        Node from = new("From", position: new(-4.3f, _height, 0)), to = new("To", position: new(4.3f, _height, 0));
        LineRenderer line = Line("Lightning", p_Color);
        var bolt = new JLightningBolt { startTransform = from, endTransform = to, lineRenderer = line, textureRows = 4, playOnEnable = true };
        // Runs after the shared defaults, so it can override them, and before the bolt joins a
        // node, so that playOnEnable finds the final settings.
        p_Set(bolt);
        Node.With(from, to, new Node("Bolt") { line, bolt });
        _height -= 1.25f;
    }

    private void Add_Running(string p_Sprite, uint p_Color, Vector2 p_Scale, JMaterial_UVAnimation p_Animation)
    {
        LineRenderer line = Line(p_Sprite, p_Color);
        line.TextureScale = p_Scale;
        // These points are relative to the node, which carries the height, whereas the ends of a
        // bolt carry it themselves. The middle point is 0.3 higher to bend the line.
        line.SetPoints([new(-4.3f, 0, 0), new(0, 0.3f, 0), new(4.3f, 0, 0)]);
        Node.Add(new Node(p_Sprite, position: new(0, _height, 0)) { line, p_Animation });
        _height -= 1.25f;
    }

    private void Add_Figure(int p_Place, Func<Model, JMaterial_ColorAnimation> p_Animate)
    {
        var model = new Model { Look = ModelLook.FromName("dragon_common_04") };
        // The model has to exist first, because the lambda names it as the target. The shared
        // settings are written afterwards and replace whatever the lambda chose for them.
        JMaterial_ColorAnimation animation = p_Animate(model);
        (animation.playOnEnable, animation.loop, animation.duration, animation.curve) = (true, true, 2, Curve.Arc(1));
        // Places 0 to 3 give x from -3.4 to 3.5.
        var node = new Node("Figure", position: new(p_Place * 2.3f - 3.4f, -5.6f, 0)) { model, animation };
        node.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI - 0.6f);
        Node.Add(node);
    }

    private static LineRenderer Line(string p_Sprite, uint p_Color) => new()
    {
        Sprite = SpriteCatalog.Find(p_Sprite), StartWidth = 1.2f, EndWidth = 1.2f, StartColor = Color.Of(p_Color), EndColor = Color.Of(p_Color),
    };
}
