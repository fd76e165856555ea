/*
 * Builds the treasure box and its three short effects, each under the path that its Template
 * attribute names. CompBattleTreasureBox plays the chest's states "Hidden", "Show" and "Shown" by
 * name, so a name has to change in both places. The effects share one builder and differ in
 * sprite, number, colours, speed and size.
 */
namespace ROzuredura;

internal static class TreasureBoxTemplate
{
    public const string Box = "Battle/TreasureBox_Prefab",
        Open = "Battle/TreasureOpen_Prefab",
        Gold = "Battle/TreasureGold_Prefab",
        Gem = "Battle/TreasureGem_Prefab";

    [Template(Box)]
    private static Node Chest()
    {
        var lid = new Node("Lid") { new Animator { StateOnEnable = "idle" }, new Model { Look = ModelLook.FromName("chest") } };
        lid.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI);
        var shown = new Node("Shown", active: false)
        {
            lid,
            new Node("Light", position: new(0, 0.05f, 0))
            {
                new WorldSprite
                {
                    Sprite = SpriteCatalog.Find("Glow"), IsFlat = true, Glows = true, Size = new(2.4f), Color = Color.Of(0xFFD24C, 0.5f)
                }
            },
        };
        // "Hidden" and "Shown" take no time and set their end at once. "Show" grows for 0.35
        // seconds and passes into "Shown", which holds the full size.
        Animator appearance = new Animator()
            .AddState("Hidden", 0, _ => shown.SetActive(false))
            .AddState("Shown", 0, _ => Grow(1))
            .AddState("Show", 0.35f, Grow, next: "Shown");
        // The animator sits on the root and not inside shown, because it has to stay active to
        // bring shown back after "Hidden".
        return new("TreasureBox") { new JPoolObject { poolName = "TreasureBox_Prefab" }, appearance, shown };

        void Grow(float p_Part)
        {
            shown.SetActive(true);
            // The sine lifts the growth above a straight line: at half the time the scale is 0.5 *
            // 1.35 = 0.675. At 0 and 1 it adds nothing, so the chest ends at its true size.
            shown.LocalScale = new(p_Part * (1 + 0.35f * MathF.Sin(p_Part * MathF.PI)));
        }
    }

    [Template(Open)]
    private static Node Opening() => Effect("TreasureOpen", "Spark", 22, Color.Of(0xFFF4C0), Color.Of(0xFFB84C), 3.5f, 0.3f);

    /// <summary>
    /// Start and end colour are the same, so the coins change in nothing but their alpha, which
    /// falls to 0.
    /// </summary>
    [Template(Gold)]
    private static Node GoldRain() => Effect("TreasureGold", "Coin", 16, Color.Of(0xFFFFFF), Color.Of(0xFFFFFF), 5, 0.42f, p_Glows: false);

    [Template(Gem)]
    private static Node GemRain() => Effect("TreasureGem", "Gem", 12, Color.Of(0xFFFFFF), Color.Of(0xFFFFFF), 5, 0.46f, p_Glows: false);

    /// <summary>
    /// The node lives 1.6 seconds and its particles at most 1.2, so the burst has faded before the
    /// pool takes the node back. Speed and size are upper limits: a speed of 5 gives particles
    /// between 3 and 5.
    /// </summary>
    private static Node Effect(
        string p_Name, string p_Sprite, int p_Count, Color p_Start, Color p_End, float p_Speed, float p_Size, bool p_Glows = true) =>
        new(p_Name)
    {
        new JPoolObject { poolName = $"{p_Name}_Prefab", hasLifeTime = true, lifeTime = 1.6f },
        new Node("Fountain", position: new(0, 0.7f, 0))
        {
            new ParticleSystem
            {
                Look = new()
                {
                    Sprite = p_Sprite, Burst = p_Count, Life = (0.7f, 1.2f), Speed = (p_Speed * 0.6f, p_Speed), Spread = 34, Gravity = 9,
                    Size = (p_Size * 0.7f, p_Size), EndSize = p_Size * 0.5f,
                    Spin = (-5, 5), Glows = p_Glows, Colors = [p_Start, p_End, p_End with { A = 0 }],
                },
            },
        },
    };
}
