/*
 * Builds the pop that lists the steps of the guild's season track and fills it each time it is
 * shown. Create puts the component on the pop itself, so opening the pop enables it, and
 * WhenEnabled then draws a row per table entry from the player's current score. The reset text is
 * handed out to the guild window, which writes it.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>All steps of the week's track with what each gives, and when the week begins anew.</summary>
internal sealed class GuildSeasonRewards : Component
{
    private readonly CompElementGroup _rows = new() { template = Row };

    public static Node Create(out Text o_Reset)
    {
        var rewards = new GuildSeasonRewards();
        Node list = Kit.Stack("Steps", 6, new(4, 4, 14, 8)).With(rewards._rows),
            reset = Kit.Label("Reset", RectShape.Of(580, 60), out o_Reset, Kit.BodyStyle with { Size = 22 });
        return Kit.Pop("SeasonRewards", Str_UI_Guild_SeasonRewards, Kit.Localized("About", RectShape.Of(580, 80), Str_UI_Guild_SeasonAbout,
            Kit.BodyStyle with { Size = 22 }), new("List", RectShape.Of(592, 560)) { Kit.Scroll(RectShape.Fill(), list, out _) }, reset).With(rewards);
    }

    protected override void WhenEnabled()
    {
        PlayerData player = JPlayerDataManager.MyPlayerData;
        long score = player.Get_SubPlayerData<SubPlayerData_Guild>().activityScore_CurrentSeason_Guild;
        // The names looked up below must match those given in Row, as a missing one is not
        // tolerated. Steps appear in the order in which the table yields them.
        _rows.Fill([.. player.table.Get_SubTable<SubTable_GuildMarathonReward>().tableItem_Dic.Values], (row, step) =>
        {
            row.Find("Level")!.Get<Text>()!.text = JTableManager.Get_StringFormat(Str_UI_Guild_SeasonAchievementStep, step.level);
            row.Find("Score")!.Get<Text>()!.text = step.requiredActivityScore.ToString("N0", CultureInfo.CurrentCulture);
            // Reaching the score exactly is enough: at 500 of 500 the lantern is lit, at 499 it is
            // dark. Whether the reward has been taken plays no part.
            row.Find("Lamp")!.Get<Image>()!.spriteName = score >= step.requiredActivityScore ? "Lantern_Lit" : "Lantern_Dark";
            row.Find("Gifts")!.Get<CompGUIAssetGroup>()!.Set([.. player.SubPlayerData_Asset.Simulate_Pick_Recursively(step.rewardAssetId)]);
        });
    }

    private static Node Row()
    {
        TextStyle words = Kit.BodyStyle with { Size = 24, AlignX = 0, Wraps = false };
        // Used twice on purpose: as a component in the node, where the cards appear, and as the
        // target that CompGUIAssetGroup fills when Set is called.
        var gifts = new CompElementGroup { template = static () => Kit.AssetCard(64) };
        return new("Step", RectShape.Of(0, 78))
        {
            new Image { spriteName = "Panel_Row", catchesTouches = false }, Kit.Icon("Lamp", RectShape.At(0, 0.5f, 14, 2, 52, 60), "Lantern_Dark"),
            Kit.Label("Level", RectShape.At(0, 0.5f, 80, 0, 150, 40), out _, words), Kit.Label("Score", RectShape.At(0, 0.5f, 240, 0, 120, 40), out _, words with { AlignX = 1 }),
            new Node("Gifts", RectShape.At(1, 0.5f, -14, 1, 200, 66))
            {
                new HorizontalList { spacing = 6, align = Align.Right }, gifts, new CompGUIAssetGroup { assetIconGroup = gifts },
            },
        };
    }
}
