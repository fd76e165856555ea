using ROzuredura.Engine.Scenery;

namespace ROzuredura.Engine;

public enum PathStyle { Slabs, Planks, Cracks, Steps, Tiles, Turf }

public enum Skyline { Isles, Peaks, Volcanoes, Cliffs, Woods, Spires, Stands }

/// <summary>The colours and patterns that a place is painted with.</summary>
public sealed partial record GroundLook
{
    internal const float WidestPath = 3.7f;

    public string Name { get; init; } = "";

    /// <summary>Beside the path: its colour, lighter and darker patches, and what grows there.</summary>
    public uint Field { get; init; } = 0x7FCB55;

    public uint FieldLight { get; init; } = 0xC4F07E;
    public uint FieldDark { get; init; } = 0x4FA457;
    public uint[] Flowers { get; init; } = [];

    /// <summary>Strokes of grass, or pebbles and shells.</summary>
    public bool IsGrassy { get; init; } = true;

    /// <summary>Where the land ends on both sides; none if it does not.</summary>
    public uint Water { get; init; }

    /// <summary>Plates that drift on what is too hot to be water.</summary>
    public uint Crust { get; init; }

    public PathStyle Path { get; init; }

    /// <summary>From the middle of the path to its borders.</summary>
    public float PathHalf { get; init; } = WidestPath;

    public uint[] Stones { get; init; } = [0xDDBF94, 0xCFAF86, 0xE6CBA2, 0xC8A67F, 0xD8B88E];
    public uint Joint { get; init; } = 0x8E6B55;

    /// <summary>What shines out of cracks, or marks the middle of an arena.</summary>
    public uint Shine { get; init; } = 0xFFF3CF;

    public bool HasEmblem { get; init; }

    /// <summary>From the top of the sky to the horizon.</summary>
    public uint[] Sky { get; init; } = [0x3D6FE0, 0x6FB6FF, 0xBFE8FF, 0xFFE9CF, 0xFFD2B8];

    public uint Sun { get; init; } = 0xFFF6D8;
    public uint CloudTop { get; init; } = 0xFFFFFF;
    public uint CloudBottom { get; init; } = 0xFFE0D6;
    public Skyline Skyline { get; init; }
    public uint SkylineLight { get; init; } = 0x9BDCC0;
    public uint SkylineDark { get; init; } = 0x958FCB;
    public Landmark Landmark { get; init; }

    public PropGroup[] Props { get; init; } = [];
    public WorldLight Light { get; init; } = new();

    /// <summary>What drifts through the air.</summary>
    public ParticleLook? Weather { get; init; }

    /// <summary>The place that a name speaks of, such as "Fire_Hills" or "Water_BossLair"; an unknown name always gets the same one.</summary>
    public static GroundLook FromName(string name) => GroundNames.Find(name);
}

/// <summary>Things of one kind along the path, on both sides, so far from its middle.</summary>
public sealed record PropGroup(PropLook Look, int Count, Between Distance, Between Size)
{
    /// <summary>Signs and lamps face whoever comes along the path.</summary>
    public bool FacesPath => Look.Kind is PropKind.Banner or PropKind.Lantern or PropKind.Totem;

    public bool StandsInWater => Look.Kind is PropKind.Rock or PropKind.Spire or PropKind.Coral or PropKind.Crystal;

    /// <summary>These stand in even rows and look at the middle.</summary>
    public bool LinesPath => Look.Kind is PropKind.Stand or PropKind.Floodlight or PropKind.Rib;
}
