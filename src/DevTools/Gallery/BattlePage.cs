/*
 * Shows two sides of fifty dragons and monsters that shoot at each other without end, with no
 * battle rules behind it. WhenCreated builds the scene once and fills the lists; afterwards
 * nothing is created, and each frame only moves what is there. Shots hold indexes into the fighter
 * list, so all fighters must be added before the first shot moves, and none may be removed.
 * EachFrame moves shots and fades flashes, and EachLateFrame then lays the life bars over the
 * fighters.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura;

/// <summary>A crowded fight that nobody wins: for looking at, and for measuring what a picture costs.</summary>
internal sealed class BattlePage : Component
{
    /// <summary>
    /// Both counts cover two sides: fighters 0 to 49 stand on the left and 50 to 99 are the enemies
    /// on the right, each side in ten rows of five. The index arithmetic below needs Fighters and
    /// Columns to be even.
    /// </summary>
    private const int Fighters = 100, Shots = 200, Columns = 10;

    private static readonly ParticleLook _burst = new()
    {
        Burst = 6, Life = (0.3f, 0.6f), Speed = (0.8f, 2.2f), Gravity = 5, Size = (0.10f, 0.20f),
        Colors = [Color.Of(0xFFF4C0), Color.Of(0xFF8A3C), Color.Of(0xE2305A, 0)],
    };

    private readonly List<(Model Model, Animator Animator, Node Bar)> _fighters = [];
    /// <summary>
    /// From and To are indexes into _fighters, and Offset is the part of a cycle by which a shot
    /// runs ahead, so that they don't all fly together.
    /// </summary>
    private readonly List<(Node Node, WorldSprite Light, int From, int To, float Offset)> _shots = [];
    private readonly List<ParticleSystem> _bursts = [];
    private Camera _camera = null!;
    private Node _canvas = null!;

    protected override void WhenCreated()
    {
        Node.Add(new Node("Ground") { new Ground { Look = GroundLook.MeadowIsle } });
        Node.Add(new Node("Camera", position: new(0, 12.6f, -16.4f)) { (_camera = new Camera { FieldOfView = 40 }) });
        _camera.Node.LocalRotation = Quaternion.CreateFromYawPitchRoll(0, 0.60f, 0);
        Node.Add(_canvas = new Node("Canvas", RectShape.Fill()) { new Canvas { order = 1 }, new Image { spriteName = "Vignette", catchesTouches = false } });
        for (int i = 0; i < Fighters; i++) AddFighter(i);
        for (int i = 0; i < Shots; i++) AddShot(i);
        // The 24 bursts are shared by 200 shots through a modulo in MoveShot, so the number of
        // particle systems stays fixed however many shots land.
        for (int i = 0; i < 24; i++)
        {
            var system = new ParticleSystem { Look = _burst, PlaysOnEnable = false };
            _bursts.Add(system);
            Node.Add(new Node("Burst") { system });
        }
    }

    protected override void EachFrame()
    {
        float time = (float)Stage.Current.Time.Game;
        for (int i = 0; i < _shots.Count; i++) MoveShot(i, time);
        // A flash loses 6 per second, so the 0.6 set by a hit is gone after a tenth of a second.
        foreach ((Model model, _, _) in _fighters) model.Flash = Math.Max(0, model.Flash - Stage.Current.Time.Delta * 6);
    }

    protected override void EachLateFrame()
    {
        // Turns screen pixels into canvas units; a canvas 1080 wide on a display of 540 pixels
        // gives a factor of 2.
        Vector2 scale = _canvas.Rect!.Size / Stage.Current.Display.Size;
        foreach ((Model model, _, Node bar) in _fighters)
        {
            Vector3 place = _camera.ToScreen(model.Node.Position + new Vector3(0, 1.5f * model.Look.Size * model.Node.LocalScale.Y, 0));
            bar.Rect!.Position = new(place.X * scale.X, place.Y * scale.Y);
        }
    }

    private void AddFighter(int p_Index)
    {
        bool isEnemy = p_Index >= Fighters / 2;
        // Fighter 57 is an enemy with index 7, thus row 1 and column 2. Odd rows are shifted by
        // 0.3, so it stands at x = 0.55 + 1.44 + 0.3 = 2.29 and z = 5.4 - 1.12 = 4.28; the fighter
        // with the same index on the other side stands at -2.29.
        int index = p_Index % (Fighters / 2), row = index / (Columns / 2), column = index % (Columns / 2);
        string look = isEnemy ? index % 3 == 0 ? "monster_fire_coalcrab" : $"dragon_fire_rare_cinder_{index % 4}" : $"dragon_common_{index % 11:00}";
        var animator = new Animator();
        var model = new Model { Look = ModelLook.FromName(look) };
        float side = isEnemy ? 1 : -1, x = (0.55f + column * 0.72f + row % 2 * 0.3f) * side;
        var node = new Node(look, position: new(x, 0, 5.4f - row * 1.12f))
        {
            animator, model,
            new WorldSprite
            {
                Sprite = SpriteCatalog.Find("Ring"), IsFlat = true, Size = new(1.3f),
                Color = Color.Of(isEnemy ? 0xFF5A6Au : 0x66E0FFu, 0.55f),
            },
        };
        // The turn away from half a circle has the sign of the side, so the two sides are turned
        // as mirror images of each other.
        node.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI + side * 0.75f);
        node.LocalScale = new(0.56f);
        Node.Add(node);
        var bar = new Node("Bar", RectShape.At(0, 0, 0, 0, 42, 11))
        {
            new Image { spriteName = "Bar_Back", catchesTouches = false },
            new Node("Fill", RectShape.Fill(2))
            {
                new Image
                {
                    // The fill depends only on the index, from 0.3 to 0.9 in seven steps, and hits
                    // don't change it.
                    spriteName = isEnemy ? "Bar_Red" : "Bar_Green", fillKind = FillKind.Horizontal,
                    fillAmount = 0.3f + index % 7 * 0.1f, catchesTouches = false,
                },
            },
        };
        bar.Rect!.Pivot = new(0.5f);
        if (index % 5 == 0)
        {
            var style = new TextStyle { Size = 22, Outline = 2.5f, AlignX = 0.5f, BottomColor = Color.Of(isEnemy ? 0xFFB04Au : 0xCFE6FFu) };
            bar.Add(new Node("Level", RectShape.At(0.5f, 1, 0, 24, 120, 26))
            {
                new Text { text = $"{index * 731 + 120:N0}", style = style, catchesTouches = false },
            });
        }
        _canvas.Add(bar);
        _fighters.Add((model, animator, bar));
    }

    private void AddShot(int p_Index)
    {
        var light = new WorldSprite
        {
            Sprite = SpriteCatalog.Find("Glow"), Size = new(0.5f), Glows = true,
            Color = Color.Of(p_Index % 2 == 0 ? 0x66D4FFu : 0xFF8A3Cu),
        };
        var node = new Node("Shot") { light, new Trail { Width = 0.22f, StartColor = light.Color, Seconds = 0.18f } };
        Node.Add(node);
        // Multiplying by 37 and 53 scatters the pairs but gives the same ones on each run. Shot 3
        // gets 11 and 59, and because it is odd the two are swapped: enemy 59 shoots at fighter
        // 11.
        int from = p_Index * 37 % (Fighters / 2), to = Fighters / 2 + p_Index * 53 % (Fighters / 2);
        _shots.Add((node, light, p_Index % 2 == 0 ? from : to, p_Index % 2 == 0 ? to : from, p_Index * 0.618f % 1));
    }

    private void MoveShot(int p_Index, float p_Time)
    {
        (Node node, WorldSprite light, int from, int to, float offset) = _shots[p_Index];
        // A cycle takes about 1.8 seconds. The shot arrives when flight reaches 1 / 2.4, after
        // about 0.76 seconds, and waits unseen for the rest.
        float flight = (p_Time * 0.55f + offset) % 1, part = Math.Min(1, flight * 2.4f);
        Vector3 start = _fighters[from].Model.Node.Position, end = _fighters[to].Model.Node.Position;
        // Size 0 doubles as the mark of a shot that has landed, so it must be read before the next
        // line overwrites it. That makes the hit happen once per cycle; the size returns to 0.5
        // when the next cycle starts.
        bool hadArrived = light.Size.X == 0;
        light.Size = new(part < 1 ? 0.5f : 0);
        // The sine adds an arc: 0.45 above the ground at both ends and 1.15 halfway.
        node.Position = Vector3.Lerp(start, end, part) + new Vector3(0, 0.45f + MathF.Sin(part * MathF.PI) * 0.7f, 0);
        if (part < 1 || hadArrived) return;
        _fighters[to].Model.Flash = 0.6f;
        _fighters[to].Animator.Play("hit");
        _fighters[from].Animator.Play("attack");
        ParticleSystem burst = _bursts[p_Index % _bursts.Count];
        // The burst is placed before it plays, since it may last have been used by another shot
        // somewhere else.
        burst.Node.Position = node.Position;
        burst.Play();
    }
}
