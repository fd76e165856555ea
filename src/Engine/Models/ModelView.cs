using System.Numerics;
using ROzuredura.Engine.Effects;
using ROzuredura.Engine.Models;
using ROzuredura.Engine.Painting;

namespace ROzuredura.Engine;

/// <summary>A figure that stands in the rectangle of an interface. It moves on while the game stands still.</summary>
public sealed class ModelView : Graphic, IPaintedView
{
    private const float ViewAngle = 18;

    /// <summary>Wings may reach out of the rectangle: so much more is drawn.</summary>
    private const float Beyond = 1.6f;

    private readonly ModelMotion _motion = new(0);
    private string _state = "";
    private double _stateTime;
    private float _alpha;

    public ModelLook? look;

    /// <summary>Degrees around the upright axis; at 0 it looks the player in the eyes.</summary>
    public float turn = 28;

    /// <summary>The part of the rectangle's height that the figure fills, horns and wings left out.</summary>
    public float fill = 0.62f;

    /// <summary>Light added to the whole figure.</summary>
    public float flash;

    public bool hasShadow = true;

    public Expression expression;

    public string modelName
    {
        get => field;
        set => look = string.IsNullOrEmpty(field = value) ? null : ModelLook.FromName(value);
    } = "";

    public void Play(string state) => (_state, _stateTime) = (state, 0);

    protected internal override void EachLateFrame()
    {
        float passed = Node.Stage.Time.RealDelta;
        _stateTime += passed;
        _motion.Advance(passed, look, _state, (float)_stateTime, 0.15f);
    }

    protected internal override void Draw(Painter painter, Vector2 min, Vector2 size, Color tint)
    {
        if (look == null) return;
        _alpha = tint.A * color.A * painter.Alpha;
        if (hasShadow)
        {
            Vector2 shadow = new Vector2(0.78f, 0.17f) * (size.Y * fill);
            painter.Draw(
                SpriteCatalog.Find("Shadow_Round"),
                min + new Vector2((size.X - shadow.X) / 2, size.Y * 0.115f - shadow.Y / 2),
                shadow, tint);
        }
        painter.Draw(this, min - size * (Beyond - 1) / 2, size * Beyond);
    }

    /// <summary>Hatchlings stay small beside the grown, though not as small as on the field.</summary>
    private static float Stature(ModelLook look) => look is DragonLook ? Math.Clamp(0.42f + 0.56f * look.Size, 0.7f, 1.08f) : 1;

    bool IPaintedView.Draw(FigureRenderer figures, Vector2 pixels, WorldLight light)
    {
        if (figures.Find(look!, FigureStore.DetailFor(pixels.Y / Beyond * fill)) is not { } figure) return false;
        float seen = Math.Max(figure.Shape.Height, figure.Shape.Width * pixels.Y / pixels.X * 0.82f) / fill / Stature(look!);
        float distance = seen * Beyond / 2 / MathF.Tan(ViewAngle * MathF.PI / 360);
        var aim = new Vector3(0, seen * 0.385f, 0);
        Vector3 eye = aim + Vector3.Transform(new(0, 0, -distance), Matrix4x4.CreateRotationX(0.16f)), ahead = Vector3.Normalize(aim - eye);
        Matrix4x4 matrix = Matrix4x4.CreateLookToLeftHanded(eye, ahead, Vector3.UnitY) * Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(
            ViewAngle * MathF.PI / 180, pixels.X / pixels.Y, distance * 0.3f, distance * 2);

        figures.Begin();
        ref FigureInstance instance = ref figures.Add(figure, isFading: _alpha < 1);
        _motion.Describe(ref instance, Matrix4x4.CreateRotationY(MathF.PI - turn * MathF.PI / 180), expression);
        instance.Light = new(flash, look!.Glow, 0, _alpha);
        instance.SetColors(look, color.Rgb);
        figures.Upload();
        figures.Draw(new CameraView(matrix, eye, ahead, pixels), light);
        return true;
    }
}
