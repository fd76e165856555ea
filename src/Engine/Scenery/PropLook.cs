/*
 * Ties a prop's kind to its colours; the mesh depends on kind and detail alone, so looks that
 * differ just in colour or glow share the same shape.
 */
using ROzuredura.Engine.Models;

namespace ROzuredura.Engine;

public enum PropKind { Pine, Tree, Palm, DeadTree, Mushroom, Rock, Crystal, Column, Banner, Coral, Spire, Lantern, Bush, Totem, Stand, Floodlight, Rib }

public sealed record PropLook : ModelLook
{
    public PropLook() { }

    public PropLook(PropKind kind, uint body, uint belly, uint accent, float glow = 0) =>
        (Kind, Body, Belly, Accent, Glow) = (kind, Color.Of(body), Color.Of(belly), Color.Of(accent), glow);

    public PropKind Kind { get; init; }

    internal override Mesh Sculpt(float detail) => PropSculptor.Build(Kind, detail);
}
