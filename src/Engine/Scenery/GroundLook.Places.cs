/*
 * Holds six ready-made places, each a single shared instance built when the type is initialised:
 * colours of ground and sky, groups of props, light and drifting particles. GroundNames picks one
 * by the words of a name and changes copies of it, and GroundRenderer paints and lights from the
 * result. MeadowIsle, EmberCanyon, TideShore and ElderForest are also the source of the Hills and
 * Heart looks, so whatever those do not set themselves follows a change made here. A property left
 * out takes its default from GroundLook. The instances and their arrays are shared, so they must
 * be copied and not written into.
 */
using System.Numerics;

namespace ROzuredura.Engine;

public sealed partial record GroundLook
{
    /// <summary>
    /// Two common ranges of distance from the middle of the path. Both begin outside the widest
    /// path: 4.7 leaves 1.0 beyond a PathHalf of 3.7. Static initialisers run from top to bottom,
    /// so this line has to stay above the places, which would otherwise read the ranges before they
    /// are set.
    /// </summary>
    private static readonly Between Near = (4.7f, 6.2f), Far = (5.4f, 9.4f);

    /// <summary>
    /// Sets little of its own: ground, sky, light and skyline are the defaults of GroundLook, and
    /// Water stays 0, so the land has no shore. The path is narrower than elsewhere, 3.1 instead of
    /// 3.7 to each side, which lets lanterns stand at 3.9 and still be 0.8 clear of it. MeadowHills
    /// and MeadowHeart inherit that width together with the petals. The petals' colours start and
    /// end at alpha 0, so that they fade in and out instead of popping.
    /// </summary>
    public static GroundLook MeadowIsle { get; } = new()
    {
        Name = "Meadow", PathHalf = 3.1f,
        Flowers = [0xFFFFFF, 0xFFE36B, 0xFF9CC2, 0xB9A4FF],
        Props =
        [
            new(new(PropKind.Pine, 0x52C46B, 0x9BE36B, 0x9BE36B), 9, Far, (0.9f, 1.4f)),
            new(new(PropKind.Tree, 0x4DB866, 0x8FDE62, 0xFF8A9C), 6, Far, (0.9f, 1.3f)),
            new(new(PropKind.Rock, 0xA9A4C9, 0xC7C2E0, 0x8FD86A), 4, (4.3f, 5.6f), (0.7f, 1.2f)),
            new(new(PropKind.Crystal, 0x6FE3FF, 0xB79BFF, 0xFF9BE0, 0.25f), 3, Near, (0.8f, 1.1f)),
            new(new(PropKind.Bush, 0x4FAF5C, 0x86D86A, 0xFFE36B), 5, (4.0f, 5.0f), (0.6f, 1.0f)),
            new(new(PropKind.Lantern, 0xFFFFFF, 0xFFFFFF, 0xFFD27A, 0.2f), 2, (3.9f, 4.1f), (0.8f, 0.9f)),
        ],
        Weather = new ParticleLook
        {
            Sprite = "Petal", Rate = 2.5f, Life = (7, 9), Speed = (0.4f, 0.8f), Direction = new(1, -0.5f, -0.3f),
            Spread = 25, Area = new(7, 2, 9), Size = (0.10f, 0.18f), EndSize = 1, Spin = (-0.3f, 0.3f), Glows = false,
            Colors = [Color.Of(0xFFD0E4, 0), Color.Of(0xFFD0E4, 0.9f), Color.Of(0xFFB6D2, 0.9f), Color.Of(0xFFB6D2, 0)],
        },
    };

    /// <summary>
    /// Water is set to a glowing orange and Crust gives the plates on it. EmberHeart keeps both,
    /// while EmberHills has to set Water to 0 to be rid of the melt. IsGrassy must be turned off by
    /// hand because its default is true. Both regions also inherit Light and the rising sparks,
    /// whose last colour has alpha 0, so that they die away. PathHalf is left at 3.7, and the
    /// closest props begin at 4.7.
    /// </summary>
    public static GroundLook EmberCanyon { get; } = new()
    {
        Name = "Ember",
        Field = 0xB5654A, FieldLight = 0xE09A66, FieldDark = 0x7A3B46, Flowers = [0xFFB04A, 0xFF6B3D], IsGrassy = false, Water = 0xFF7A2C, Crust = 0x7A3040,
        Path = PathStyle.Cracks, Stones = [0x6E4A5C, 0x7D5566, 0x62435A, 0x86606C], Joint = 0x3A2038, Shine = 0xFF9A3C,
        Sky = [0x5A2A6E, 0xB0406E, 0xF2704E, 0xFFAE5C, 0xFFD98A], Sun = 0xFFE9A0, CloudTop = 0xFFC79A, CloudBottom = 0xC2557A,
        Skyline = Skyline.Volcanoes, SkylineLight = 0xB5527A, SkylineDark = 0x6B3470,
        Landmark = Landmark.LavaGate,
        Props =
        [
            new(new(PropKind.Spire, 0x8A4A5C, 0xA85F5E, 0xFF9A3C), 9, Far, (0.9f, 1.7f)),
            new(new(PropKind.DeadTree, 0x5A3346, 0x7A4654, 0xFF8A3C), 6, Far, (0.9f, 1.3f)),
            new(new(PropKind.Rock, 0x9A5A5A, 0xB87464, 0xE09A66), 6, Near, (0.7f, 1.2f)),
            new(new(PropKind.Crystal, 0xFF8A4C, 0xFFC24C, 0xFF5A5A, 0.45f), 4, Near, (0.7f, 1.1f)),
            new(new(PropKind.Totem, 0x8E5A62, 0x6B3E52, 0xFFB04A), 2, Near, (0.9f, 1.1f)),
        ],
        Light = new WorldLight
        {
            SunColor = new(1.12f, 0.98f, 0.84f), Shade = new(0.52f, 0.30f, 0.52f), Sky = new(0.46f, 0.26f, 0.24f),
            Haze = new(0.98f, 0.62f, 0.42f, 0.5f), Shadow = new(0.44f, 0.28f, 0.48f, 0.85f),
        },
        Weather = new ParticleLook
        {
            Rate = 9, Life = (3, 5), Speed = (0.4f, 1.1f), Direction = new(0.3f, 1, -0.2f), Spread = 30,
            Area = new(7, 0.5f, 9), Size = (0.05f, 0.11f),
            Colors = [Color.Of(0xFFC04A), Color.Of(0xFF6A2A), Color.Of(0xC0203A, 0)],
        },
    };

    /// <summary>
    /// The palms keep to 4.4 to 4.9 from the middle and the coral starts only at 5.9;
    /// PropGroup.StandsInWater is true for Coral and Rock but not for Palm, so mind the shore when
    /// widening a range. TideHills and TideHeart take over Sky, Light, Water and the bubbles, and a
    /// change to them shows in all three. TideHills has to set IsGrassy back to true, since it
    /// would inherit false from here.
    /// </summary>
    public static GroundLook TideShore { get; } = new()
    {
        Name = "Tide",
        Field = 0xF4DCA4, FieldLight = 0xFFF0C8, FieldDark = 0xD9B87E, Flowers = [0xFF9E8A, 0xFFFFFF, 0x8AD8F0], IsGrassy = false, Water = 0x3CC4DC,
        Path = PathStyle.Planks, Stones = [0xC99468, 0xBB855C, 0xD6A477, 0xB07B56], Joint = 0x6E4638, Shine = 0xFFFFFF,
        Sky = [0x1E86E0, 0x4FC0F8, 0xA5ECFF, 0xE0FFF6, 0x9BE8EC], Sun = 0xFFFFF0, CloudTop = 0xFFFFFF, CloudBottom = 0xC8F0FF,
        Skyline = Skyline.Cliffs, SkylineLight = 0x8FD8C8, SkylineDark = 0x5FA0C0,
        Landmark = Landmark.StrandedShip,
        Props =
        [
            new(new(PropKind.Palm, 0x3FBF72, 0x8FE070, 0x9A6240), 8, (4.4f, 4.9f), (1.0f, 1.5f)),
            new(new(PropKind.Coral, 0xFF7A8A, 0xFFB04C, 0xB98AFF), 9, (5.9f, 8.4f), (0.6f, 1.0f)),
            new(new(PropKind.Rock, 0x8FA8B8, 0xB5CCD6, 0x7FC8B0), 6, Near, (0.7f, 1.3f)),
            new(new(PropKind.Lantern, 0xFFFFFF, 0xFFFFFF, 0x9BF0FF, 0.15f), 3, (4.1f, 4.4f), (0.9f, 1.0f)),
            new(new(PropKind.Bush, 0x48B88A, 0x8FE0A0, 0xFFFFFF), 3, Far, (0.7f, 1.0f)),
        ],
        Light = new WorldLight
        {
            SunColor = new(1.08f, 1.05f, 0.98f), Shade = new(0.40f, 0.46f, 0.70f), Sky = new(0.24f, 0.42f, 0.52f),
            Haze = new(0.72f, 0.92f, 1, 0.52f), Shadow = new(0.46f, 0.52f, 0.74f, 0.85f),
        },
        Weather = new ParticleLook
        {
            Sprite = "Bubble", Rate = 3, Life = (5, 7), Speed = (0.3f, 0.6f), Direction = Vector3.UnitY, Spread = 35,
            Area = new(7, 0.3f, 9), Size = (0.10f, 0.24f), EndSize = 1.2f, Glows = false,
            Colors = [Color.Of(0xFFFFFF, 0), Color.Of(0xE8FFFF, 0.8f), Color.Of(0xE8FFFF, 0.7f), Color.Of(0xFFFFFF, 0)],
        },
    };

    /// <summary>
    /// IsGrassy and Water are left at their defaults, so this is grassy land without a shore.
    /// ElderHeart inherits the sky and the steps of the path, while ElderHills brings its own of
    /// both; Light and Weather go to both. The particles' alpha runs from 0 up, dips to 0.3 in the
    /// middle, rises again and ends at 0, so each one lights up twice in its life.
    /// </summary>
    public static GroundLook ElderForest { get; } = new()
    {
        Name = "Elder",
        Field = 0x2F7A5A, FieldLight = 0x58B070, FieldDark = 0x1E5448, Flowers = [0x9BFFE0, 0xC9A0FF],
        Path = PathStyle.Steps, Stones = [0x8FA08A, 0xA4B498, 0x7E9080, 0x98A892], Joint = 0x4A6A50, Shine = 0x9BFFE0,
        Sky = [0x14304E, 0x1F5A6E, 0x3E9A86, 0x9AD8A0, 0xE4F8B8], Sun = 0xF4FFC8, CloudTop = 0xB8E8C8, CloudBottom = 0x5FA890,
        Skyline = Skyline.Woods, SkylineLight = 0x3E8A74, SkylineDark = 0x1F4E58,
        Landmark = Landmark.GiantTree,
        Props =
        [
            new(new(PropKind.Tree, 0x2A8A66, 0x4FB87A, 0xC9A0FF), 10, Far, (1.2f, 1.9f)),
            new(new(PropKind.Pine, 0x1F6E5C, 0x3E9A72, 0x3E9A72), 6, Far, (1.2f, 1.7f)),
            new(new(PropKind.Mushroom, 0xB06BF2, 0xFFE9FF, 0xFFFFFF, 0.18f), 7, Near, (0.5f, 1.0f)),
            new(new(PropKind.Column, 0x9FB0A8, 0xB8C8BC, 0x58B070), 3, Near, (0.9f, 1.3f)),
            new(new(PropKind.Lantern, 0xFFFFFF, 0xFFFFFF, 0x9BFFD0, 0.2f), 2, (4.1f, 4.4f), (0.9f, 1.0f)),
        ],
        Light = new WorldLight
        {
            SunColor = new(1.02f, 1.06f, 0.92f), Shade = new(0.34f, 0.44f, 0.62f), Sky = new(0.22f, 0.44f, 0.40f),
            Haze = new(0.56f, 0.86f, 0.72f, 0.52f), Shadow = new(0.34f, 0.44f, 0.56f, 0.85f),
        },
        Weather = new ParticleLook
        {
            Rate = 7, Life = (4, 6), Speed = (0.1f, 0.4f), Spread = 180, Area = new(7, 1.5f, 9), Size = (0.06f, 0.12f),
            EndSize = 1,
            Colors = [Color.Of(0xD0FF8A, 0), Color.Of(0xE8FFA0), Color.Of(0x9BFFD0, 0.3f), Color.Of(0xE8FFA0), Color.Of(0xD0FF8A, 0)],
        },
    };

    /// <summary>
    /// HasEmblem opens this place to GroundNames.Light: a name with both "arena" and "fire" still
    /// ends here, as the arena's words are tried first, but its Shine turns from 0xE2574C to
    /// 0xFF8A3C. It belongs to no world, so "hills" or "heart" in a name does not swap it for
    /// another region. The two Banner groups share one range and size and differ only in colour and
    /// number, 6 against 4. Sun, CloudTop and Light are the defaults.
    /// </summary>
    public static GroundLook Arena { get; } = new()
    {
        Name = "Arena",
        Field = 0xD8B070, FieldLight = 0xF0D090, FieldDark = 0xB08850, IsGrassy = false, Flowers = [0xFFF0C8],
        Path = PathStyle.Tiles, Stones = [0xE8DCC8, 0xD8C8B0, 0xF0E6D4, 0xCFBEA6], Joint = 0x8A7460, Shine = 0xE2574C, HasEmblem = true,
        Sky = [0x3A3FA8, 0x6F7CE8, 0xB8C0FF, 0xFFE0D0, 0xFFC8A8], CloudBottom = 0xFFD0D8,
        Skyline = Skyline.Spires, SkylineLight = 0xD8B8D8, SkylineDark = 0x9A86C8,
        Landmark = Landmark.Cup,
        Props =
        [
            new(new(PropKind.Banner, 0xE2574C, 0xFFE9C0, 0xFFD24C), 6, (4.3f, 4.6f), (1.1f, 1.2f)),
            new(new(PropKind.Banner, 0x3F8FE8, 0xFFE9C0, 0xFFFFFF), 4, (4.3f, 4.6f), (1.1f, 1.2f)),
            new(new(PropKind.Column, 0xF0E4D0, 0xD8C4A8, 0xFFD24C), 10, (5.8f, 6.8f), (1.3f, 1.6f)),
            new(new(PropKind.Lantern, 0xFFFFFF, 0xFFFFFF, 0xFFD27A, 0.2f), 4, (4.9f, 5.2f), (1, 1.1f)),
        ],
        Weather = new ParticleLook
        {
            Sprite = "Shard", Rate = 5, Life = (5, 7), Speed = (0.5f, 0.9f), Direction = new(0.2f, -1, 0), Spread = 25,
            Area = new(6, 1, 8), Size = (0.06f, 0.12f), EndSize = 1, Spin = (-1, 1), Glows = false,
            Colors = [Color.Of(0xFFD24C, 0), Color.Of(0xFFD24C), Color.Of(0xFF7A6B), Color.Of(0x6FB6FF, 0)],
        },
    };

    /// <summary>
    /// Like the Arena it has an emblem and so takes its glow from the attribute in a name.
    /// GroundNames.Light then recolours the whole Crystal group, but only the accents of spires and
    /// totems. With "abyss" the Shine becomes 0xFF6AD8 and the broken moon gives way to
    /// Landmark.Watcher, so the Landmark set here shows only for other names.
    /// </summary>
    public static GroundLook NightHall { get; } = new()
    {
        Name = "Night",
        Field = 0x3E2F6E, FieldLight = 0x6A52A8, FieldDark = 0x261C4C, IsGrassy = false, Flowers = [0xC98AFF, 0x7AF0FF],
        Path = PathStyle.Tiles, Stones = [0x5A4A8E, 0x66559C, 0x50427F, 0x705FA8], Joint = 0x241A48, Shine = 0xC98AFF, HasEmblem = true,
        Sky = [0x0E0A30, 0x2A1A60, 0x5A2E96, 0xB04EB0, 0xFF8AB0], Sun = 0xFFC8F0, CloudTop = 0x9A6AD0, CloudBottom = 0x4A2E86,
        Skyline = Skyline.Peaks, SkylineLight = 0x5A3E9A, SkylineDark = 0x2E1F5E,
        Landmark = Landmark.BrokenMoon,
        Props =
        [
            new(new(PropKind.Crystal, 0xC98AFF, 0x7AF0FF, 0xFF8AD8, 0.5f), 9, Near, (0.9f, 1.7f)),
            new(new(PropKind.Spire, 0x4A3A86, 0x5E4AA0, 0xC98AFF), 8, Far, (1.0f, 1.7f)),
            new(new(PropKind.Totem, 0x5A4A8E, 0x3E2F6E, 0x7AF0FF), 4, (4.4f, 5.0f), (1, 1.2f)),
        ],
        Light = new WorldLight
        {
            SunColor = new(1.04f, 0.96f, 1.06f), Shade = new(0.40f, 0.32f, 0.74f), Sky = new(0.34f, 0.26f, 0.58f),
            Haze = new(0.58f, 0.32f, 0.66f, 0.55f), Shadow = new(0.30f, 0.26f, 0.52f, 0.85f),
        },
        Weather = new ParticleLook
        {
            Sprite = "Spark", Rate = 6, Life = (3, 5), Speed = (0.1f, 0.4f), Direction = Vector3.UnitY, Spread = 60,
            Area = new(7, 1, 9), Size = (0.08f, 0.18f), EndSize = 0.3f, Spin = (-0.1f, 0.1f),
            Colors = [Color.Of(0xC98AFF, 0), Color.Of(0xE8C8FF), Color.Of(0x7AF0FF, 0)],
        },
    };
}
