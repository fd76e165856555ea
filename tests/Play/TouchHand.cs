/*
 * Chooses one random input at a time and pushes it into the game as mouse, wheel, text or key
 * events. Move draws the kind; Drag_Dragon, Scroll, Slide and Type fall back to Touch when they
 * lack a target. Touch clicks a node that listens and is not covered, and counts it in Touched,
 * which steers later choices. The methods let frames pass after their input so that the game can
 * react, and return a text that tells what was done.
 */
using System.Numerics;
using ROzuredura.Engine;
using ROzuredura.Tests.Framework.Connection;

namespace ROzuredura.Tests.Play;

/// <summary>What a hand on a mouse and a keyboard can do at this moment. It likes what it has seldom touched.</summary>
internal sealed class TouchHand(OnlineGame p_Online, Random p_Random)
{
    /// <summary>
    /// Among them are Korean letters, markup, a format placeholder, blanks, a character outside the
    /// basic plane, a long word and quotes, each of which may upset a text field in its own way.
    /// </summary>
    private static readonly string[] _texts = ["a", "용사", "한글과 English", "<b>", "{0}", "  ", "🐉", "Ember", new('w', 60), "1", "%s\"'&;"];

    public Dictionary<string, int> Touched { get; } = [];

    private GameHost Game => p_Online.Game;

    public bool CanTouch => Game.Stage.Input.Events.Enabled && Find_Touchable().Count > 0;

    /// <summary>
    /// The arms are tried from the top, so each bound covers only what the ones before it left. Of
    /// 100 draws 12 drag a dragon, but while a window is shown these go to Scroll, which then gets
    /// 23 instead of 11. The screen saver overrides the draw altogether.
    /// </summary>
    public string Move() => p_Random.Next(100) switch
    {
        _ when JPop.IsPopScreenSaverShow => Slide(),
        < 4 => Press(Key.Escape),
        < 8 => Press(Key.Return),
        < 8 + 12 when CompGUIWindowManager.IsNull || !CompGUIWindowManager.Instance!.IsShow => Drag_Dragon(),
        < 31 => Scroll(),
        < 33 => Slide(),
        < 36 => Drag(Choose_Point(), Choose_Point()),
        < 40 => Click(Choose_Point()),
        < 45 => Type(),
        _ => Touch(),
    };

    private string Touch()
    {
        List<Node> nodes = Find_Touchable();
        if (nodes.Count == 0)
        {
            // Time must pass here too, or moves would be used up without the game getting any
            // further.
            Game.Wait(0.5);
            return "finds nothing to touch";
        }
        // Up to eight candidates are drawn, repeats included, and the least touched wins. Taking
        // the minimum of a sample favours what is new and still leaves the choice to chance.
        Node[] some = [.. Enumerable.Range(0, 8).Select(_ => nodes[p_Random.Next(nodes.Count)])];
        Node node = some.MinBy(it => Touched.GetValueOrDefault(Name(it)))!;
        string name = Name(node);
        Touched[name] = Touched.GetValueOrDefault(name) + 1;
        return $"{name}: {Click(node.CenterOnScreen())}";
    }

    private List<Node> Find_Touchable()
    {
        List<Node> found = [];
        foreach (Node root in Game.Stage.Roots) Add(root, found);
        return found;
    }

    /// <summary>
    /// An inactive node hides its whole subtree, whereas an active one that cannot be touched
    /// itself still passes on its children.
    /// </summary>
    private void Add(Node p_Node, List<Node> o_Found)
    {
        if (!p_Node.IsActive) return;
        if (p_Node.Rect != null && Can_Hear(p_Node) && Is_Reached(p_Node)) o_Found.Add(p_Node);
        foreach (Node child in p_Node.Children) Add(child, o_Found);
    }

    private static bool Can_Hear(Node p_Node) =>
        p_Node.Components.Any(static component => component is { IsRunning: true } and (IPointerClick or IPointerDown));

    /// <summary>
    /// Only the centre is tested. The node picked there must be this one or lie below it, as a
    /// label lies on its button; otherwise something else would get the click.
    /// </summary>
    private bool Is_Reached(Node p_Node)
    {
        Vector2 point = p_Node.CenterOnScreen(), window = Game.Stage.Display.Size;
        if (point.X < 0 || point.Y < 0 || point.X >= window.X || point.Y >= window.Y) return false;
        for (Node? above = Game.Stage.Canvases.Pick(point); above != null; above = above.Parent)
            if (above == p_Node) return true;
        return false;
    }

    private string Drag_Dragon()
    {
        List<CompDraggable> dragons = CompDraggable.enabledCompDraggable_List;
        if (dragons.Count == 0 || JCamera.CachedMainCamera is not { } camera) return Touch();
        // One time in three the dragon is dropped at a random point, otherwise at the place of a
        // dragon, which may be the same one.
        Vector2 start = Place(), end = p_Random.Next(3) == 0 ? Choose_Point() : Place();
        return $"drags a dragon: {Drag(start, end)}";

        Vector2 Place()
        {
            Vector3 place = camera.ToScreen(dragons[p_Random.Next(dragons.Count)].Node.Position);
            return new(place.X, place.Y);
        }
    }

    private string Scroll()
    {
        List<ScrollView> lists = [];
        foreach (Node root in Game.Stage.Roots.Where(static root => root.IsActive)) root.GetAllInChildren(lists);
        if (lists.Count == 0) return Touch();
        ScrollView list = lists[p_Random.Next(lists.Count)];
        Vector2 middle = list.viewport.CenterOnScreen();
        if (p_Random.Next(2) == 0) return Drag(middle, Choose_Point());
        // The upper bound is exclusive, so this gives -9 to 9.
        float notches = p_Random.Next(-9, 10);
        Game.Stage.Input.Push(InputRecord.Wheel(middle, new(0, notches)));
        Game.Wait(0.2);
        return $"scrolls {list.Node} by {notches}";
    }

    private string Slide()
    {
        if (Find_Touchable().Find(static node => node.Get<Slider>() != null) is not { } slide) return Touch();
        // The drag starts half a height from the left end. With corners (100, 200) and (400, 240)
        // it goes from (120, 220) to x = 400 or to a random x at the same height.
        Vector2 start = slide.ToScreen(slide.Rect!.Min), end = slide.ToScreen(slide.Rect.Min + slide.Rect.Size);
        float height = (start.Y + end.Y) / 2;
        return $"slides {slide}: {Drag(new(start.X + (end.Y - start.Y) / 2, height), new(p_Random.Next(2) == 0 ? end.X : Choose_Point().X, height))}";
    }

    private string Type()
    {
        if (Game.Stage.Input.Events.Focus == null) return Touch();
        string text = _texts[p_Random.Next(_texts.Length)];
        Game.Stage.Input.Push(InputRecord.Typed(text));
        Game.Frame();
        return $"types {text}";
    }

    private string Press(Key p_Key)
    {
        Game.Press(p_Key);
        return $"presses {p_Key}";
    }

    private string Click(Vector2 p_Point)
    {
        Game.Stage.Input.Push(InputRecord.Moved(p_Point));
        Game.Stage.Input.Push(InputRecord.Pressed(p_Point));
        // One press in twenty is held for 90 frames as a long press, the others for 2.
        Game.Frames(p_Random.Next(20) == 0 ? 90 : 2);
        Game.Stage.Input.Push(InputRecord.Released(p_Point));
        Game.Frames(p_Random.Next(1, 20));
        return $"touches {p_Point:0}";
    }

    private string Drag(Vector2 p_Start, Vector2 p_End)
    {
        Game.Stage.Input.Push(InputRecord.Moved(p_Start));
        Game.Stage.Input.Push(InputRecord.Pressed(p_Start));
        Game.Frame();
        int count = p_Random.Next(2, 20);
        for (int i = 1; i <= count; i++)
        {
            // The cast prevents integer division, which would leave the pointer at the start until
            // the last step. With count 4 the steps are 0.25, 0.5, 0.75 and 1, so the release
            // comes where the pointer already is.
            Game.Stage.Input.Push(InputRecord.Moved(Vector2.Lerp(p_Start, p_End, i / (float)count)));
            Game.Frame();
        }
        Game.Stage.Input.Push(InputRecord.Released(p_End));
        Game.Frames(2);
        return $"drags from {p_Start:0} to {p_End:0}";
    }

    private Vector2 Choose_Point() => Game.Stage.Display.Size * new Vector2(p_Random.NextSingle(), p_Random.NextSingle());

    /// <summary>
    /// Joins the names of up to three levels, the node last. Nodes with the same path share one
    /// count in Touched.
    /// </summary>
    private static string Name(Node p_Node)
    {
        List<string> names = [];
        for (Node? above = p_Node; above != null && names.Count < 3; above = above.Parent) names.Insert(0, above.Name);
        return string.Join('/', names);
    }
}
