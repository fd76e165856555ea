namespace ROzuredura.Engine;

/// <summary>Each world goes on beyond its first shore: over hills, and into its heart.</summary>
public sealed partial record GroundLook
{
    /// <summary>Ripe corn between old windbreaks.</summary>
    public static GroundLook MeadowHills { get; } = MeadowIsle with
    {
        Field = 0xDCC05A, FieldLight = 0xF8E69A, FieldDark = 0xA89A44, Flowers = [0xE8584A, 0xFFFFFF, 0x7A9CF0],
        Stones = [0xD0A088, 0xC4927A, 0xDAAE96, 0xBA8A74], Joint = 0x8A5A4A,
        Skyline = Skyline.Peaks, SkylineLight = 0xA8C8A0, SkylineDark = 0x7A98B8,
        Landmark = Landmark.Windmill,
        Props =
        [
            new(new(PropKind.Tree, 0xE08A3A, 0xF8C05A, 0xE2574C), 9, Far, (1.0f, 1.5f)),
            new(new(PropKind.Bush, 0xB8A03A, 0xF0D870, 0xE8584A), 8, (4.0f, 6.4f), (0.6f, 1.1f)),
            new(new(PropKind.Pine, 0x5A9A4E, 0x9AC86A, 0x9AC86A), 4, Far, (1.1f, 1.6f)),
            new(new(PropKind.Rock, 0xB8A890, 0xD8CAB0, 0xC8B85A), 5, (4.3f, 5.8f), (0.7f, 1.3f)),
            new(new(PropKind.Totem, 0xA8764A, 0x8A5A3A, 0xFFD24C), 2, Near, (0.9f, 1.1f)),
        ],
    };

    /// <summary>Where the isles once broke off, and what they are made of shows.</summary>
    public static GroundLook MeadowHeart { get; } = MeadowIsle with
    {
        Field = 0x6FA8A0, FieldLight = 0xA8E0D0, FieldDark = 0x4A7A8E, Flowers = [0xFFFFFF, 0xFF9BE0, 0xFFE36B],
        Path = PathStyle.Tiles, Stones = [0xD0C4DE, 0xC2B4D2, 0xDCD2E8, 0xB8AACA], Joint = 0x7A6A94,
        Skyline = Skyline.Spires, SkylineLight = 0xD0A8D8, SkylineDark = 0x8A78B8,
        Landmark = Landmark.BrokenBridge,
        Props =
        [
            new(new(PropKind.Crystal, 0x6FE3FF, 0xB79BFF, 0xFF9BE0, 0.35f), 10, Near, (0.8f, 1.6f)),
            new(new(PropKind.Column, 0xE0D8EC, 0xC8BCD8, 0xFFD24C), 6, Far, (1.1f, 1.6f)),
            new(new(PropKind.Tree, 0xE88AB8, 0xFFC0DC, 0xFFFFFF), 7, Far, (1.0f, 1.5f)),
            new(new(PropKind.Lantern, 0xFFFFFF, 0xFFFFFF, 0xFFD27A, 0.2f), 4, (3.9f, 4.1f), (0.9f, 1.0f)),
        ],
    };

    /// <summary>Ash has fallen here for a hundred years.</summary>
    public static GroundLook EmberHills { get; } = EmberCanyon with
    {
        Field = 0x8A7A84, FieldLight = 0xB8A8AC, FieldDark = 0x5E5064, Flowers = [0xFFB04A, 0xE8E0E0], Water = 0,
        Path = PathStyle.Slabs, Stones = [0xA08A88, 0x92807E, 0xB09A94, 0x887674], Joint = 0x4E3E4A,
        Sky = [0x4A4668, 0x8A6A86, 0xD89A84, 0xF8CC94, 0xFFE8B8], CloudTop = 0xD8C0C0, CloudBottom = 0x8A7088,
        Skyline = Skyline.Peaks, SkylineLight = 0x9A7A90, SkylineDark = 0x5E4A6E,
        Landmark = Landmark.BellTower,
        Props =
        [
            new(new(PropKind.DeadTree, 0x4A3E4E, 0x6A5A66, 0xFFB04A), 12, Far, (1.0f, 1.7f)),
            new(new(PropKind.Rock, 0x7A6C78, 0xA89AA0, 0xC8BCBC), 8, (4.3f, 7.4f), (0.8f, 1.5f)),
            new(new(PropKind.Lantern, 0xFFFFFF, 0xFFFFFF, 0xFF9A4A, 0.3f), 3, (4.1f, 4.4f), (0.9f, 1.0f)),
            new(new(PropKind.Bush, 0xA84A3A, 0xF08A4A, 0xFFD27A), 5, (4.3f, 6.0f), (0.6f, 1.0f)),
        ],
    };

    /// <summary>The forge under the mountain: a causeway of gold plates over the melt.</summary>
    public static GroundLook EmberHeart { get; } = EmberCanyon with
    {
        Field = 0x5A2A3E, FieldLight = 0x8A4048, FieldDark = 0x3A1A32,
        Path = PathStyle.Tiles, Stones = [0xB08A5A, 0x9E7A50, 0xC09A68, 0xA88058], Joint = 0x4A2430,
        Sky = [0x2A0E2E, 0x6A1E3A, 0xC03E32, 0xFF7A3A, 0xFFC05A],
        Skyline = Skyline.Spires, SkylineLight = 0x8A3A4A, SkylineDark = 0x4A1E3A,
        Landmark = Landmark.Anvil,
        Props =
        [
            new(new(PropKind.Crystal, 0xFF8A4C, 0xFFC24C, 0xFF5A5A, 0.5f), 9, Near, (0.9f, 1.6f)),
            new(new(PropKind.Column, 0x6A3E4A, 0x8A5450, 0xFFB04A), 7, Far, (1.2f, 1.7f)),
            new(new(PropKind.Totem, 0x8E5A62, 0x6B3E52, 0xFFB04A), 4, Near, (1.0f, 1.2f)),
            new(new(PropKind.Spire, 0x5A2E42, 0x7A404A, 0xFF9A3C), 6, Far, (1.0f, 1.7f)),
        ],
    };

    /// <summary>Green downs over white cliffs.</summary>
    public static GroundLook TideHills { get; } = TideShore with
    {
        Field = 0x7ACC8E, FieldLight = 0xBEF0B0, FieldDark = 0x4AA088, Flowers = [0xFFFFFF, 0x7AB8FF, 0xFFE36B], IsGrassy = true,
        Path = PathStyle.Slabs, Stones = [0xE4E0D4, 0xD6D4CA, 0xEEEAE0, 0xCCCCC4], Joint = 0x8AA09A,
        Skyline = Skyline.Isles, SkylineLight = 0xA8E0C8, SkylineDark = 0x7AA8C8,
        Landmark = Landmark.Lighthouse,
        Props =
        [
            new(new(PropKind.Rock, 0xE0E4E4, 0xF4F6F2, 0x7ACC8E), 8, (4.3f, 6.6f), (0.8f, 1.5f)),
            new(new(PropKind.Column, 0xF0F0E8, 0xD8DCD8, 0x5AD8E0), 6, Near, (0.9f, 1.4f)),
            new(new(PropKind.Bush, 0x48A88A, 0x8FE0A0, 0x7AB8FF), 8, (4.0f, 6.0f), (0.7f, 1.1f)),
            new(new(PropKind.Pine, 0x3E9A8A, 0x7AD0A8, 0x7AD0A8), 5, (4.4f, 5.0f), (0.9f, 1.3f)),
        ],
    };

    /// <summary>The sea has gone back a little and left its gardens in the evening sun.</summary>
    public static GroundLook TideHeart { get; } = TideShore with
    {
        Field = 0xA88AC0, FieldLight = 0xD8B8E0, FieldDark = 0x7A62A0, Flowers = [0xFF9E8A, 0xFFFFFF, 0xFFE08A],
        Path = PathStyle.Tiles, Stones = [0x9AC4CC, 0x8AB4C0, 0xACD2D8, 0x82AAB8], Joint = 0x4A7088,
        Skyline = Skyline.Spires, SkylineLight = 0xB89AD0, SkylineDark = 0x7A78B8,
        Landmark = Landmark.ShellHouse,
        Props =
        [
            new(new(PropKind.Coral, 0xFF7A8A, 0xFFB04C, 0xB98AFF), 14, (4.6f, 8.4f), (0.9f, 1.6f)),
            new(new(PropKind.Coral, 0x5AD8E0, 0xA8F0E0, 0xFFFFFF), 6, Near, (0.7f, 1.2f)),
            new(new(PropKind.Crystal, 0x8AF0FF, 0xD0FFF8, 0xFFFFFF, 0.35f), 5, Near, (0.8f, 1.3f)),
            new(new(PropKind.Column, 0xC8D8E0, 0xA8C0D0, 0x5AD8E0), 4, Far, (1.1f, 1.6f)),
        ],
    };

    /// <summary>Nobody planted the great mushrooms, and nobody dares to pick one.</summary>
    public static GroundLook ElderHills { get; } = ElderForest with
    {
        Field = 0x6AA04A, FieldLight = 0xA8D468, FieldDark = 0x46763E, Flowers = [0xFFFFFF, 0xFFB04C, 0xFF7A6B],
        Path = PathStyle.Slabs, Stones = [0xB0A07E, 0xA29272, 0xC0B08C, 0x988A6C], Joint = 0x5E6A3A,
        Sky = [0x2A7A8A, 0x5AB8A0, 0xB0E0A0, 0xF0F4B8, 0xFFE8A8], Skyline = Skyline.Peaks, SkylineLight = 0x8AC08A, SkylineDark = 0x4E8A80,
        Landmark = Landmark.MushroomTown,
        Props =
        [
            new(new(PropKind.Mushroom, 0xE8584A, 0xFFF0DC, 0xFFFFFF), 9, Far, (1.2f, 2.2f)),
            new(new(PropKind.Mushroom, 0xFFA03C, 0xFFF0DC, 0xFFFFFF), 6, (4.3f, 5.6f), (0.5f, 1.0f)),
            new(new(PropKind.Bush, 0x4E9A4A, 0x9AD060, 0xFF7A6B), 7, (4.0f, 6.0f), (0.7f, 1.1f)),
            new(new(PropKind.Rock, 0x8A9478, 0xB0B898, 0x7AB04A), 4, Near, (0.8f, 1.3f)),
        ],
    };

    /// <summary>It is always autumn under the oldest trees.</summary>
    public static GroundLook ElderHeart { get; } = ElderForest with
    {
        Field = 0x9A6A48, FieldLight = 0xD09A58, FieldDark = 0x6E4A44, Flowers = [0xFFB04C, 0xE8584A, 0xFFE08A],
        Stones = [0xA8A09A, 0xB8B0A6, 0x98908C, 0xAEA69C], Joint = 0x7A5440,
        Skyline = Skyline.Woods, SkylineLight = 0xC07A4A, SkylineDark = 0x7A4A52,
        Landmark = Landmark.TreeGate,
        Props =
        [
            new(new(PropKind.Tree, 0xE0703A, 0xFFB04C, 0xFFE08A), 11, Far, (1.3f, 2.0f)),
            new(new(PropKind.Tree, 0xB8443E, 0xE8704A, 0xFFB04C), 6, Far, (1.1f, 1.7f)),
            new(new(PropKind.Column, 0x9FA8A0, 0xB8C0B4, 0xD09A58), 4, Near, (0.9f, 1.3f)),
            new(new(PropKind.Lantern, 0xFFFFFF, 0xFFFFFF, 0x9BFFD0, 0.25f), 4, (4.1f, 4.4f), (0.9f, 1.0f)),
            new(new(PropKind.Mushroom, 0xB06BF2, 0xFFE9FF, 0xFFFFFF, 0.25f), 5, Near, (0.5f, 0.9f)),
        ],
    };
}
