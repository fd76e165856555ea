using System.Numerics;

namespace ROzuredura.Engine;

public sealed partial record GroundLook
{
    /// <summary>The final of the league, at night: the stands are full of hatchlings, and every lamp looks at the floor.</summary>
    public static GroundLook FinalNight { get; } = new()
    {
        Name = "Final",
        Field = 0x3A2C86, FieldLight = 0x5A48B0, FieldDark = 0x241A5C, IsGrassy = false, Flowers = [0xFFD24C, 0xFF7A8A, 0x66D4FF],
        Path = PathStyle.Turf, Stones = [0x3FA86A, 0x349A62, 0x6AD084, 0x2A8458], Joint = 0x1E5A58, Shine = 0xFFFFFF, HasEmblem = true,
        Sky = [0x06051F, 0x120D46, 0x281A72, 0x4E2E9A, 0x8A4CB8], Sun = 0x7A5AC0, CloudTop = 0x4A3A98, CloudBottom = 0x2A1E66,
        Skyline = Skyline.Stands, SkylineLight = 0x5A40A8, SkylineDark = 0x2E1E6E,
        Landmark = Landmark.Airship,
        Props =
        [
            new(new(PropKind.Stand, 0x5A48B8, 0x4AB8F0, 0xFF6A7A, 0.12f), 8, 4.75f, 1.72f),
            new(new(PropKind.Floodlight, 0x3A2C86, 0x8A7AE0, 0xFFF6D0, 0.5f), 4, 7.6f, 2.6f),
        ],
        Light = new WorldLight
        {
            SunColor = new(1.14f, 1.08f, 1.02f), Shade = new(0.38f, 0.32f, 0.78f), Sky = new(0.30f, 0.24f, 0.56f),
            Haze = new(0.46f, 0.26f, 0.70f, 0.62f), Shadow = new(0.28f, 0.22f, 0.56f, 0.9f),
        },
        Weather = new ParticleLook
        {
            Sprite = "Shard", Rate = 11, Life = (5, 7), Speed = (0.5f, 1), Direction = new(0.2f, -1, 0), Spread = 25,
            Area = new(6, 1, 8), Size = (0.08f, 0.15f), EndSize = 1, Spin = (-1.4f, 1.4f), Glows = false,
            Colors = [Color.Of(0xFFD24C, 0), Color.Of(0xFFD24C), Color.Of(0xFF6A8A), Color.Of(0x66D4FF, 0)],
        },
    };

    /// <summary>Where a legend lay down: its ribs still stand in the white salt, and somebody has mended the ground with gold.</summary>
    public static GroundLook LegendRest { get; } = new()
    {
        Name = "Rest",
        Field = 0xF6DCD8, FieldLight = 0xFFF6F0, FieldDark = 0xDDB4C0, IsGrassy = false, Flowers = [0xFFD070, 0xFFFFFF], Water = 0x5AD0D0,
        Path = PathStyle.Cracks, Stones = [0xFFF4EC, 0xF8E8E4, 0xFFFAF4, 0xF2DEE0], Joint = 0xE0A040, Shine = 0xFFC040,
        Sky = [0x2A7A9E, 0x5AC0C8, 0xB8ECDC, 0xFFE0C8, 0xFFB8B0], Sun = 0xFFFDE8, CloudTop = 0xFFFFFF, CloudBottom = 0xFFC0C8,
        Skyline = Skyline.Peaks, SkylineLight = 0xE8C8D8, SkylineDark = 0x9AA8D0,
        Landmark = Landmark.Skull,
        Props =
        [
            new(new(PropKind.Rib, 0xFFF2DC, 0xE8C8B0, 0xFFC040), 10, (5.0f, 5.1f), (2.5f, 2.9f)),
            new(new(PropKind.Crystal, 0xFFD070, 0xFFF0B0, 0xFFA8A0, 0.35f), 5, (4.4f, 5.0f), (0.5f, 0.8f)),
            new(new(PropKind.Lantern, 0xFFFFFF, 0xFFFFFF, 0xFFC860, 0.25f), 3, (4.2f, 4.4f), (0.9f, 1)),
        ],
        Light = new WorldLight
        {
            SunColor = new(1.10f, 1.02f, 0.94f), Shade = new(0.56f, 0.46f, 0.70f), Sky = new(0.30f, 0.36f, 0.44f),
            Haze = new(1, 0.84f, 0.82f, 0.7f), Shadow = new(0.62f, 0.50f, 0.72f, 0.85f),
        },
        Weather = new ParticleLook
        {
            Sprite = "Spark", Rate = 7, Life = (4, 6), Speed = (0.1f, 0.4f), Direction = Vector3.UnitY, Spread = 50,
            Area = new(7, 1, 9), Size = (0.07f, 0.17f), EndSize = 0.4f, Spin = (-0.1f, 0.1f),
            Colors = [Color.Of(0xFFC040, 0), Color.Of(0xFFE8A0), Color.Of(0xFFC040, 0)],
        },
    };
}
