/*
 * Builds the panel for guild contribution: level and gained points above a bar, reward cards at
 * the right and a coin at the corner. Template hands the parts that change to the component. The
 * note sits on the same root and is also the component's _note, because CR_Play waits for it
 * before the bar moves.
 */
namespace ROzuredura;

public sealed partial class CompGUIGuildContributionReward
{
    /// <summary>
    /// Has to stay above the component's duration, 1 second by default, or the panel would go
    /// before the bar is full.
    /// </summary>
    private const float SecondsShown = 4;

    [Template("GUI/Prefab/GUIGuildContributionReward_Prefab")]
    private static Node Template()
    {
        var bar = new Image { spriteName = "Bar_Gold", fillKind = FillKind.Horizontal, catchesTouches = false };
        Node level = Kit.Label(
            "Level", RectShape.At(0, 1, 30, -5, 190, 40), out Text levelText,
            Kit.LabelStyle with { Size = 27, AlignX = 0, Wraps = false, SmallestSize = 16 });
        Node exp = Kit.Label(
            "Exp", RectShape.At(0, 1, 226, -5, 112, 40), out Text expText,
            Kit.LabelStyle with { Size = 26, AlignX = 1, Color = Color.Of(0xFFE08A) });
        // Stays off until CR_Play sees a new level and switches it on.
        Node effect = new("LevelUp", RectShape.Of(220, 220), active: false) { Kit.Rays(RectShape.Fill()) };
        // The states "Enable" and "Disable" below do nothing but switch this node on and off.
        Node coins = Kit.Icon("CoinEvent", RectShape.At(1, 1, 14, 14, 54, 54), AssetId.Asset_ContributionCoin);
        Node assets = Kit.AssetCards("Assets", 190, out CompGUIAssetGroup group, 70);
        Node panel = new("Panel", RectShape.At(0.5f, 1, 0, 0, 560, 84))
        {
            new Image { spriteName = "Panel_Navy", catchesTouches = false }, effect, level, exp, coins,
            new Node("Bar", RectShape.At(0, 0, 30, 14, 308, 24))
            {
                new Image { spriteName = "Bar_Back", catchesTouches = false },
                new Node("Fill", RectShape.Fill(4)) { bar },
            },
            new Node("Rewards", RectShape.At(1, 0.5f, -18, 0, 190, 70)) { assets },
        };
        var note = new CompGainNote { panel = panel, seconds = SecondsShown };
        return new("GUIGuildContributionReward")
        {
            new CompGUIGuildContributionReward
            {
                levelText = levelText, expText = expText, progressImage = bar, levelUpEffect = effect, assetGroup = group, _note = note,
                coinEventStateGroup = new CompGUIStateGroup
                {
                    items = { ["Enable"] = new() { { coins, true } }, ["Disable"] = new() { { coins, false } } },
                },
            },
            note, new JUI_AssignCameraToCanvasByLayer(),
            new Node("Canvas", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UIPopup) { new Canvas { order = 7 }, panel },
        };
    }
}
