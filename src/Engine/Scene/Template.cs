using System.Numerics;

namespace ROzuredura.Engine;

/// <summary>Makes the same tree again and again; nothing is shared between two of them.</summary>
public sealed class Template(string path, Func<Node> build)
{
    public string Path { get; } = path;

    /// <summary>One inert tree that never joins the stage: for reading what the template says.</summary>
    public Node Prototype
    {
        get
        {
            if (field != null) return field;
            field = Build();
            Stage.Current.AuthorTree(field);
            return field;
        }
    }

    /// <summary>All hooks up to "enabled" have run when this returns, if the tree and its parent are active.</summary>
    public Node Create(Node? parent = null, Vector3? position = null, Quaternion? rotation = null, bool? active = null)
    {
        Node node = Build();
        if (active is { } on) node.SetActive(on);
        if (rotation is { } turned) node.LocalRotation = turned;
        if (position is { } place) node.LocalPosition = place;
        if (parent != null) parent.Add(node);
        else Stage.Current.Add(node);
        return node;
    }

    private Node Build()
    {
        Node node = build();
        node.Source = this;
        return node;
    }
}
