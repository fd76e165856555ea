namespace ROzuredura;

public sealed partial class CompGUIGuildContributionReward
{
    private const float SecondsShown = 4;

    /// <summary>Comes, counts and goes by itself, below the gauge of the event's chest, which often fills at the same moment.</summary>
    [Template("GUI/Prefab/GUIGuildContributionReward_Prefab")]
    private static Node Template()
    {
        var bar = new Image { spriteName = "Bar_Gold", fillKind = FillKind.Horizontal, catchesTouches = false };
        Node level = Kit.Label(
            "Level", RectShape.At(0, 1, 30, -8, 190, 44), out Text levelText,
            Kit.LabelStyle with { Size = 27, AlignX = 0, Wraps = false, SmallestSize = 16 });
        Node exp = Kit.Label(
            "Exp", RectShape.At(0, 1, 226, -8, 112, 44), out Text expText,
            Kit.LabelStyle with { Size = 26, AlignX = 1, Color = Color.Of(0xFFE08A) });
        Node effect = new("LevelUp", RectShape.Of(220, 220), active: false) { Kit.Rays(RectShape.Fill()) };
        Node coins = Kit.Icon("CoinEvent", RectShape.At(1, 1, 14, 14, 54, 54), AssetId.Asset_ContributionCoin);
        Node assets = Kit.AssetCards("Assets", 190, out CompGUIAssetGroup group, 84);
        var timer = new CompGUIDelayTimer { delay = SecondsShown };
        var root = new Node("GUIGuildContributionReward");
        timer.onTime.Add(root.Destroy);
        root.Add(new CompGUIGuildContributionReward
        {
            levelText = levelText, expText = expText, progressImage = bar, levelUpEffect = effect, assetGroup = group,
            coinEventStateGroup = new CompGUIStateGroup
            {
                items = { ["Enable"] = new() { { coins, true } }, ["Disable"] = new() { { coins, false } } },
            },
        });
        Node canvas = new("Canvas", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UIPopup)
        {
            new Canvas { order = 7 }, timer,
            new Node("Panel", RectShape.At(0.5f, 1, 0, -202, 560, 100))
            {
                new Image { spriteName = "Panel_Navy", catchesTouches = false }, new TakesPlace { weight = Weight.Gain }, effect, level, exp, coins,
                new Node("Bar", RectShape.At(0, 0, 30, 18, 308, 26))
                {
                    new Image { spriteName = "Bar_Back", catchesTouches = false },
                    new Node("Fill", RectShape.Fill(4)) { bar },
                },
                new Node("Rewards", RectShape.At(1, 0.5f, -18, 0, 190, 84)) { assets },
            },
        };
        return root.With(new CompGainNote { view = canvas }).With(new JUI_AssignCameraToCanvasByLayer()).With(canvas);
    }
}
