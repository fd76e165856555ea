using System.Collections;
using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>A scene object and its place in space. Collection initialisers build whole trees.</summary>
public sealed partial class Node : EngineObject, IEnumerable
{
    /// <summary>Most objects have no children and a single component: the closer they lie together, the faster all are walked through.</summary>
    private static readonly List<Node> NoChildren = [];

    /// <summary>Grows by doubling. Who walks through it may go on while components come and go: what he has seen keeps its place.</summary>
    private Component[] _components = [];
    private int _componentCount;
    private List<Node> _children = NoChildren;
    private Stage? _stage;

    public Node(string name, RectShape? rect = null, bool active = true, int layer = 0, Vector3 position = default)
    {
        Name = name;
        Layer = layer;
        ActiveSelf = active;
        _localPosition = position;
        Rect = rect;
        if (rect == null) return;
        rect.Own(this);
        rect.Position += new Vector2(position.X, position.Y);
    }

    public string Name { get; set; }
    public int Layer { get; set; }
    public RectShape? Rect { get; }
    public Node? Parent { get; private set; }
    public IReadOnlyList<Node> Children => _children;
    public IReadOnlyList<Component> Components => new ArraySegment<Component>(_components, 0, _componentCount);

    /// <summary>The template that made this object; its copies come from there too.</summary>
    public Template? Source { get; internal set; }

    public bool ActiveSelf { get; private set; }
    public bool IsActive { get; private set; }

    public int SiblingIndex
    {
        get => Parent?._children.IndexOf(this) ?? 0;
        set
        {
            if (Parent == null) return;
            Parent._children.Remove(this);
            Parent._children.Insert(Math.Clamp(value, 0, Parent._children.Count), this);
            Parent.NoteChildren();
            Parent.NoteTree();
        }
    }

    /// <summary>Rises when a child comes, goes, moves in the order, changes its activity or its size, so that layouts know when to work.</summary>
    public int ChildrenVersion { get; private set; }

    /// <summary>Rises when a component or an object comes or goes anywhere below, so that who has looked through the tree need not look again.</summary>
    public int TreeVersion { get; private set; }

    public Stage Stage => _stage ?? Stage.Current;
    internal Stage? StageOrNone => _stage;
    internal bool IsDying { get; set; }

    /// <summary>Of all that its components have started.</summary>
    internal Sequence? FirstSequence { get; set; }

    public void Add(Component component)
    {
        component.Node = this;
        if (_componentCount == _components.Length) Array.Resize(ref _components, Math.Max(1, _componentCount * 2));
        _components[_componentCount++] = component;
        NoteTree();
        if (_stage is not { } stage) return;
        stage.Author(component);
        stage.Settle(component);
    }

    public void Add(Node child) => child.SetParent(this);

    public void SetParent(Node? parent, bool worldPositionStays = false)
    {
        if (parent == Parent || IsDying) return;
        for (Node? above = parent; above != null; above = above.Parent)
            if (above == this) throw new InvalidOperationException($"{Name} cannot become a child of its own descendant {parent!.Name}.");

        (Vector3 position, Quaternion rotation, Vector3 scale) = worldPositionStays ? (Position, Rotation, LossyScale) : default;
        Stage? former = _stage;
        Detach();

        Parent = parent;
        Stage? stage = parent != null ? parent._stage : former;
        if (parent != null)
        {
            if (parent._children == NoChildren) parent._children = [];
            parent._children.Add(this);
            parent.NoteChildren();
            parent.NoteTree();
        }
        else
        {
            stage?.OwnRoots.Add(this);
        }
        MarkMoved();
        if (worldPositionStays) SetWorldPose(position, rotation, scale);

        if ((stage ?? former) is not { } concerned) return;
        if (former == null) concerned.AuthorTree(this);
        concerned.Settle(this);
        if (former != null) concerned.TellParentChanged(this);
    }

    public void SetActive(bool on)
    {
        if (ActiveSelf == on) return;
        ActiveSelf = on;
        if (Parent != null) Parent.NoteChildren();
        _stage?.Settle(this);
    }

    /// <summary>Takes effect at the end of the frame.</summary>
    public void Destroy() => Stage.DestroyLater(this);

    public void DestroyNow() => Stage.DestroyNow(this);

    public Node? Find(string name)
    {
        foreach (Node child in _children)
        {
            if (child.Name == name) return child;
            if (child.Find(name) is { } found) return found;
        }
        return null;
    }

    IEnumerator IEnumerable.GetEnumerator() => _children.GetEnumerator();

    public override string ToString() => Parent == null ? Name : $"{Parent}/{Name}";

    internal ReadOnlySpan<Component> OwnComponents => new(_components, 0, _componentCount);
    internal List<Node> OwnChildren => _children;

    internal void NoteChildren() => ChildrenVersion++;

    internal void NoteTree()
    {
        for (Node? node = this; node != null; node = node.Parent) node.TreeVersion++;
    }

    internal void Remove(Component component)
    {
        int index = OwnComponents.IndexOf(component);
        if (index < 0) return;
        _components = [.. OwnComponents[..index], .. OwnComponents[(index + 1)..]];
        _componentCount = _components.Length;
        NoteTree();
    }

    internal void Detach()
    {
        if (Parent != null)
        {
            Parent._children.Remove(this);
            Parent.NoteChildren();
            Parent.NoteTree();
            Parent = null;
        }
        else
        {
            _stage?.OwnRoots.Remove(this);
        }
    }

    /// <summary>
    /// Makes stage and activity of the whole subtree true again, without calling a hook, and tells whose have changed. Below an object that
    /// keeps both nothing can have changed.
    /// </summary>
    internal void Inherit(Stage? stage, bool parentIsActive, List<Component> concerned)
    {
        bool isActive = ActiveSelf && parentIsActive && stage != null && !IsDying;
        if (_stage == stage && IsActive == isActive) return;
        (_stage, IsActive) = (stage, isActive);
        concerned.AddRange(OwnComponents);
        foreach (Node child in _children) child.Inherit(stage, isActive, concerned);
    }
}
