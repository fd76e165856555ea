/*
 * Searches a tree of nodes for faults in its layout and describes each in a sentence; no sentences
 * mean no faults. Find runs all checks at once. They compare areas in screen coordinates, which
 * On, Seen and Written measure, and ask the canvases which node a touch would hit. Most look only
 * into the pop opened last, or at the whole root when none is open.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests;

/// <summary>
/// What a player would see at once: words that leave their places, words and
/// buttons that lie on each other, panels that reach out of the window.
/// </summary>
internal static class LayoutFaults
{
    private readonly record struct Area(Vector2 Min, Vector2 Max)
    {
        /// <summary>
        /// Areas that do not meet give a Max below Min, which IsLarge refuses, so callers need no
        /// test of their own for that.
        /// </summary>
        public Area Cut(Area other) => new(Vector2.Max(Min, other.Min), Vector2.Min(Max, other.Max));

        /// <summary>
        /// Small overlaps are forgiven: 0 to 100 and 95 to 200 share only 5 and do not count.
        /// </summary>
        public bool IsLarge => Max.X - Min.X > 6 && Max.Y - Min.Y > 6;
    }

    public static IEnumerable<string> Find(Node root) => [.. TooLongTexts(root), .. MixedWords(root), .. StolenTouches(root), .. OverlappingButtons(root), .. LargePanels(root), .. UnderCounters(root)];

    /// <summary>It is active and hardly faded.</summary>
    public static bool IsSeen(Node node)
    {
        // The fading of all groups above multiplies: 0.8 within 0.7 gives 0.56, which counts as
        // unseen.
        float alpha = node.IsActive ? 1 : 0;
        for (Node? above = node; above != null; above = above.Parent)
            foreach (UiGroup group in above.Components.OfType<UiGroup>()) alpha *= group.alpha;
        return alpha > 0.6f;
    }

    /// <summary>Both are on the screen, and one lies on the other.</summary>
    public static bool Meet(Node one, Node other) => one.IsActive && other.IsActive && Seen(one).Cut(Seen(other)).IsLarge;

    public static IEnumerable<string> TooLongTexts(Node node)
    {
        if (!node.IsActive) yield break;
        if (node.Get<Text>() is { text: not "" } text && node.Rect is { } rect)
        {
            // Measured in the node's own units. Two units of width are forgiven, and half a
            // letter's height: 10 at a font size of 20.
            Vector2 over = text.PreferredSize - rect.Size;
            if (over.X > 2 || over.Y > text.fontSize / 2) yield return $"no room for \"{text.text}\" in {node}";
        }
        foreach (string inner in node.Children.SelectMany(TooLongTexts)) yield return inner;
    }

    public static IEnumerable<string> MixedWords(Node root)
    {
        List<Text> texts = [];
        (OpenPops(root).LastOrDefault() ?? root).GetAllInChildren(texts);
        (Text Text, Area Area)[] seen = [.. texts.Where(static text => text is { IsRunning: true, text: not "", color.A: > 0.3f } && IsSeen(text.Node))
            .Select(static text => (text, Written(text).Cut(Seen(text.Node)))).Where(static it => it.Item2.IsLarge && !IsCovered(it.text.Node, it.Item2))];
        // Each pair is compared once, with the later text named first.
        for (int i = 0; i < seen.Length; i++)
        for (int j = 0; j < i; j++)
            if (seen[i].Area.Cut(seen[j].Area).IsLarge) yield return $"\"{seen[i].Text.text}\" lies on \"{seen[j].Text.text}\" in {seen[i].Text.Node}";
    }

    /// <summary>Controls that hear only a part of the touches on them, because something lies there that nobody sees.</summary>
    public static IEnumerable<string> StolenTouches(Node root)
    {
        // Seven by seven gives 49 touches, at one to seven eighths of the width and height, so
        // none falls on the edge itself.
        const int points = 7;
        List<Control> controls = [];
        root.GetAllInChildren(controls);
        foreach (Control control in controls.Where(static control => control.IsRunning && IsSeen(control.Node)))
        {
            Area area = Seen(control.Node);
            if (!area.IsLarge) continue;
            Node?[] touched = [.. from x in Enumerable.Range(1, points) from y in Enumerable.Range(1, points)
                select root.Stage.Canvases.Pick(area.Min + (area.Max - area.Min) * new Vector2(x, y) / (points + 1))];
            Node[] thieves = [.. touched.OfType<Node>().Where(node => !IsWithin(node, control.Node) && node.Get<Graphic>() is ModelView or Image { color.A: < 0.05f })];
            // Of 49 touches more than 9 must be caught by something invisible. At least one must
            // still reach the control; one that is covered completely is not reported here.
            if (thieves.Length > touched.Length / 5 && Array.Exists(touched, node => node != null && IsWithin(node, control.Node)))
                yield return $"{control.Node} is covered by the invisible {thieves[0]}";
        }
    }

    /// <summary>Something that was painted later catches its touches.</summary>
    private static bool IsCovered(Node node, Area area)
    {
        if (node.Stage.Canvases.Pick((area.Min + area.Max) / 2) is not { } touched || IsWithin(node, touched) || IsWithin(touched, node)) return false;
        // Both climb until they are children of the same parent, where the higher index is painted
        // later. A text in the first panel and a touched node in the third thus compare as these
        // two panels. Without a common parent the text counts as covered.
        Node one = node, other = touched;
        while (one.Parent is { } above && !IsWithin(touched, above)) one = above;
        while (other.Parent is { } above && above != one.Parent) other = above;
        return one.Parent == null || other.SiblingIndex > one.SiblingIndex;
    }

    private static IEnumerable<string> OverlappingButtons(Node root)
    {
        Node top = OpenPops(root).LastOrDefault() ?? root;
        List<Button> buttons = [];
        top.GetAllInChildren(buttons);
        (Node Node, Area Area)[] seen = [.. buttons.Where(static button => button.IsRunning).Select(static button => (button.Node, Seen(button.Node))).Where(static it => it.Item2.IsLarge && IsFree(it.Node, it.Item2))];
        // A button inside another is no fault, nor are two that both stand in the scene.
        for (int i = 0; i < seen.Length; i++)
        for (int j = 0; j < i; j++)
            if (seen[i].Area.Cut(seen[j].Area).IsLarge && !IsWithin(seen[i].Node, seen[j].Node) && !IsWithin(seen[j].Node, seen[i].Node) && !(IsInScene(seen[i].Node) && IsInScene(seen[j].Node)))
                yield return $"{seen[i].Node} lies on {seen[j].Node}";
    }

    /// <summary>There people stand before each other.</summary>
    private static bool IsInScene(Node node) => node.Name == "Scene" || (node.Parent is { } parent && IsInScene(parent));

    /// <summary>Some corner of it can be touched. What lies behind a panel as large as a screen has none.</summary>
    private static bool IsFree(Node button, Area area)
    {
        for (int corner = 0; corner < 4; corner++)
        {
            // The probes lie 8 percent inside the corners. One that hits the button or something
            // within it is enough.
            Vector2 inside = Vector2.Lerp(area.Min, area.Max, 0.08f), far = Vector2.Lerp(area.Min, area.Max, 0.92f);
            if (button.Stage.Canvases.Pick(new(corner % 2 == 0 ? inside.X : far.X, corner < 2 ? inside.Y : far.Y)) is { } touched && IsWithin(touched, button)) return true;
        }
        return false;
    }

    private static IEnumerable<string> LargePanels(Node root)
    {
        Vector2 window = root.Stage.Display.Size;
        // Measured with On and not Seen, since a clip above would cut off the very part that
        // reaches out. Each pop must have a node named "Window". Touching the border exactly is
        // allowed.
        foreach (Node pop in OpenPops(root))
            if (On(pop.Find("Window")!) is var area && (area.Min.Y < 0 || area.Max.Y > window.Y || area.Min.X < 0 || area.Max.X > window.X))
                yield return $"{pop} reaches out of the window";
    }

    /// <summary>Words and buttons that the way back, the counters or the tabs cover.</summary>
    private static IEnumerable<string> UnderCounters(Node root)
    {
        CompGUIHUD hud = CompGUIHUD.Instance;
        // While the counters are hidden they can cover nothing.
        if (!hud.ActiveView) return [];
        Node[] above = [.. hud.assetItems.Select(static item => item.comp.Node).Append(hud.backButton.Node).Append(hud.tabButtonPanel).Where(static node => node.IsActive)];
        List<Component> parts = [];
        (OpenPops(root).LastOrDefault() ?? root).GetAllInChildren(parts);
        return
            from part in parts
            where part is { IsRunning: true } and (Button or Text { text: not "" })
            let covering = above.FirstOrDefault(node => On(node).Cut(part is Text text ? Written(text) : Seen(part.Node)).IsLarge)
            where covering != null
            select $"{part.Node} lies under {covering}";
    }

    /// <summary>Each covers those before it.</summary>
    private static IEnumerable<Node> OpenPops(Node root)
    {
        // The last one has to be the topmost, because the callers take it as the only pop that is
        // seen whole.
        List<CompGUIPop> pops = [];
        root.GetAllInChildren(pops);
        return pops.Where(static pop => pop.IsRunning).Select(static pop => pop.Node);
    }

    private static Area Seen(Node node)
    {
        Area area = On(node);
        // Each clip above cuts the area further. What is scrolled out of view ends up with nothing
        // left, and IsLarge drops it.
        for (Node? above = node.Parent; above != null; above = above.Parent)
            if (above.Get<UiClip>() != null) area = area.Cut(On(above));
        return area;
    }

    /// <summary>Where the letters are.</summary>
    private static Area Written(Text text)
    {
        Area seen = Seen(text.Node);
        // The room left beside the text, in pixels, is shared out by the alignment. A text 40 wide
        // in a node of 100, at 2 pixels per unit, leaves 120; an AlignX of 0.5 takes 60 from each
        // side. A text larger than its node leaves no room and keeps the whole area.
        Vector2 free = Vector2.Max(Vector2.Zero, text.Node.Rect!.Size - text.PreferredSize) * text.Node.Stage.Canvases.PixelsPerUnit;
        return new(seen.Min + free * new Vector2(text.style.AlignX, text.style.AlignY), seen.Max - free * new Vector2(1 - text.style.AlignX, 1 - text.style.AlignY));
    }

    private static Area On(Node node)
    {
        // The corners are sorted after the change to screen coordinates, because an axis may turn
        // round there and Min must stay the smaller one.
        Vector2 min = node.ToScreen(node.Rect!.Min), max = node.ToScreen(node.Rect.Min + node.Rect.Size);
        return new(Vector2.Min(min, max), Vector2.Max(min, max));
    }

    private static bool IsWithin(Node node, Node other)
    {
        // The search starts at the node itself, so each node lies within itself.
        for (Node? above = node; above != null; above = above.Parent)
            if (above == other) return true;
        return false;
    }
}
