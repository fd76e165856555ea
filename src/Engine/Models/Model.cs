using System.Numerics;
using ROzuredura.Engine.Models;

namespace ROzuredura.Engine;

/// <summary>
/// A drawn figure that looks along its node's z axis. An animator on its node or above
/// sets it in motion: idle, walk, fly, attack, hit, die, sleep, happy.
/// </summary>
public sealed class Model : Component, IRenderer
{
    private Animator? _animator;
    private ModelMotion? _motion;
    private Color _body = Color.White, _belly = Color.White, _accent = Color.White;

    public ModelLook Look { get; set; } = new DragonLook();

    /// <summary>Light added to the whole figure, as when it is hit.</summary>
    public float Flash { get; set; }

    public float Alpha { get; set; } = 1;

    /// <summary>How much of the figure has crumbled away, from 0 to 1.</summary>
    public float Dissolve { get; set; }

    /// <summary>The colour of all its materials.</summary>
    public Color Tint { init => _body = _belly = _accent = value; }

    public Expression Expression { get; set; }

    /// <summary>Of body, belly and accent. Beside the colour that tints it, each has what holds for the whole figure.</summary>
    public IReadOnlyList<Material> Materials => field ??=
    [
        CreateMaterial(() => _body, color => _body = color), CreateMaterial(() => _belly, color => _belly = color),
        CreateMaterial(() => _accent, color => _accent = color),
    ];

    internal Figure? Figure { get; set; }
    internal (ModelLook? Look, FigureDetail Detail) FigureKey { get; set; }

    protected internal override void WhenEnabled()
    {
        _animator = Node.GetInParents<Animator>();
        _motion ??= new ModelMotion(NextPhase());
        Node.Stage.Display.Add(this);
    }

    protected internal override void WhenDisabled() => Node.Stage.Display.Remove(this);

    protected internal override void EachLateFrame()
    {
        StageTime time = Node.Stage.Time;
        if (_animator is { } animator)
            _motion!.Advance(
                (animator.UsesRealTime ? time.RealDelta : time.Delta) * animator.Speed, Look,
                animator.State, (float)animator.StateTime, animator.FadeTime);
        else _motion!.Advance(time.Delta, Look, "", (float)time.Game, 0);
    }

    internal void Describe(ref FigureInstance instance)
    {
        _motion!.Describe(
            ref instance,
            Matrix4x4.CreateScale(Node.LossyScale * Look.Size) * Matrix4x4.CreateFromQuaternion(Node.Rotation) * Matrix4x4.CreateTranslation(Node.Position),
            Expression);
        instance.Light = new(Flash, Look.Glow, Dissolve, Alpha);
        instance.SetColors(Look, _body.Rgb, _belly.Rgb, _accent.Rgb);
    }

    private Material CreateMaterial(Func<Color> read, Action<Color> write) => new Material()
        .With("_Color", read, write)
        .With("_Flash", () => Flash, light => Flash = light)
        .With("_Alpha", () => Alpha, alpha => Alpha = alpha)
        .With("_Dissolve", () => Dissolve, part => Dissolve = part);

    /// <summary>Neighbours do not breathe in step.</summary>
    private float NextPhase()
    {
        Vector3 place = Node.Position;
        return MathF.Abs(place.X * 3.7f + place.Z * 5.3f + Node.Stage.Display.Models.Count * 1.7f) % 9;
    }
}
