using ROzuredura.Engine.Models;

namespace ROzuredura.Engine;

public enum CreatureKind { Slime, Mushling, Golem, Imp, Beetle, Wisp, Egg, Chest, Goddess, Orb, Dress, Watcher, Chimney, Anchor, Stump }

/// <summary>Monsters, and everything else on the field that is no dragon.</summary>
public sealed record CreatureLook : ModelLook
{
    public CreatureLook() { }

    public CreatureLook(CreatureKind kind, uint body, uint belly, uint accent) =>
        (Kind, Body, Belly, Accent) = (kind, Color.Of(body), Color.Of(belly), Color.Of(accent));

    public CreatureKind Kind { get; init; }

    /// <summary>Eggs: 0 plain, 1 boosted, 2 boosted twice over, 3 weakened. Others: what they wear.</summary>
    public int Variant { get; init; }

    internal bool IsThing => Kind is CreatureKind.Egg or CreatureKind.Chest or CreatureKind.Orb;

    internal override Mesh Sculpt(float detail) => Kind switch
    {
        CreatureKind.Egg or CreatureKind.Chest or CreatureKind.Orb => TreasureSculptor.Build(this, detail),
        CreatureKind.Goddess => GoddessSculptor.Build(this, detail),
        CreatureKind.Dress => GoddessSculptor.BuildDress(this, detail),
        _ => MonsterSculptor.Build(this, detail),
    };
}
