/*
 * Plays the banners for a victory, the last seconds and a rush in the running game and reads what
 * their nodes show. Each test makes its banner from the prefab with Create, fills and shows it,
 * lets game time pass with Wait or Frame, and looks up nodes by name. The rush banner gets an
 * action put together by Rush and Money, which is never executed, so its numbers come from the
 * test alone. The waits follow the timing of the animations and have to change with it.
 */
using System.Globalization;
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Battle.Banners;

public sealed class BannerTests : GameTest
{
    /// <summary>
    /// xUnit makes a new instance for each case, so each starts with its own login; Money needs the
    /// player's data from it.
    /// </summary>
    public BannerTests() => RichPlayer.LogIn(GameContent.Load("English"));

    [Fact]
    public void A_victory_tells_only_what_was_won()
    {
        var banner = Create<CompGUIStageResultSuccess>(ResourceManager.GetPrefabPath_GUIStageClearResult());
        Game.Wait(0.1);
        Assert.Null(Game.Stage.FindActive("Body"));

        banner.Set_Gold(12345);
        banner.Set_Time(83.45f);
        banner.SetActive_NewRecord(false);
        banner.Set_ExtraText(null);
        banner.Show();
        Game.Wait(0.6);
        // 83.45 seconds are 1 minute and 23.45 seconds, shown with one decimal. The gold is
        // formatted in the current culture, as the separator depends on the machine.
        Assert.Equal((12345.ToString("N0", CultureInfo.CurrentCulture), "01:23.4"), (Game.TextOf("Gold"), Game.TextOf("Time")));
        Assert.Equal((null, null), (Game.Stage.FindActive("NewRecord"), Game.Stage.FindActive("Extra")));

        // Changes to a banner that is already open must show after one frame, and a gold of 0
        // hides its node.
        banner.Set_Gold(0);
        banner.SetActive_NewRecord(true);
        Game.Frame();
        Assert.Null(Game.Stage.FindActive("Gold"));
        Assert.NotNull(Game.Stage.FindActive("NewRecord"));
        banner.Hide();
        Game.Wait(0.6);
        Assert.Null(Game.Stage.FindActive("Body"));
    }

    [Fact]
    public void The_last_seconds_are_counted_one_by_one_down_to_zero()
    {
        var banner = Create<CompGUIStageHurryUp>(ResourceManager.GetPrefabPath_GUIStageHurryUp());
        banner.Show(9.98f);
        List<string> shown = [];
        // Twelve seconds outlast the 9.98, so the zero is seen as well.
        for (double end = Game.Stage.Time.Game + 12; Game.Stage.Time.Game < end;)
        {
            Game.Frame();
            // Notes a text when it differs from the last one, so a skipped number, or one that
            // returns, breaks the comparison below.
            if (Game.TextOf("Seconds") is var text && shown.LastOrDefault() != text) shown.Add(text);
        }
        Assert.Equal(["10", "9", "8", "7", "6", "5", "4", "3", "2", "1", "0"], shown);
    }

    /// <summary>
    /// The total is the 30 stages passed plus the bonus. The stamp depends on the bonus against its
    /// maximum of 20: 2 gives Normal, 10 Good and 19 Best, while 0 gives none.
    /// </summary>
    [Theory]
    [InlineData(0, 20, null, 30)]
    [InlineData(10, 20, "Good", 40)]
    [InlineData(19, 20, "Best", 49)]
    [InlineData(2, 20, "Normal", 32)]
    public void A_rush_counts_its_bonus_on_top(int p_Bonus, int p_MaxBonus, string? p_Stamp, int p_Total)
    {
        var banner = Create<CompGUIStageRush>(ResourceManager.GetPrefabPath_GUIStageRush());
        banner.Show(Rush(30, p_Bonus, p_MaxBonus, p_Total));
        Game.Wait(0.5);
        Assert.StartsWith("30 ", Game.TextOf("Passed/Message"), StringComparison.Ordinal);
        Game.Wait(1);
        // SingleOrDefault throws if two stamps are active together, so this also proves that there
        // is at most one.
        Assert.Equal(p_Stamp, new[] { "Normal", "Good", "Best" }.SingleOrDefault(name => Game.Stage.FindActive(name) != null));
        if (p_Stamp != null) Assert.Equal($"+{p_Bonus}", Game.TextOf($"{p_Stamp}/Number"));
        // Three seconds after the start the bonus has been added to the message and the stamp is
        // gone.
        Game.Wait(1.5);
        Assert.StartsWith($"{p_Total} ", Game.TextOf("Passed/Message"), StringComparison.Ordinal);
        Assert.Null(Game.Stage.FindActive("Normal") ?? Game.Stage.FindActive("Good") ?? Game.Stage.FindActive("Best"));
    }

    [Fact]
    public void A_rush_rolls_through_all_its_stages_before_it_ends()
    {
        var banner = Create<CompGUIStageRush>(ResourceManager.GetPrefabPath_GUIStageRush());
        banner.Show(Rush(30, 0, 0, 30));
        Game.Wait(4.1);
        // The panel counts stages from 1: index 100 reads 101, and the last of the 30, index 129,
        // reads 130.
        Assert.Equal("101", Game.TextOf("Panel/Number"));
        Game.Wait(4.6);
        // 30 stages with 100 gold each.
        Assert.Equal(("130", 3000.ToString("N0", CultureInfo.CurrentCulture)), (Game.TextOf("Panel/Number"), Game.TextOf("Panel/Gold/Count")));
        Assert.False(Game.Find("Panel").Find("Special")!.IsActive);
        Game.Wait(1);
        Assert.False(banner.IsShow);

        // The same banner is used again, now without any rewards to roll through; it must still
        // close by itself.
        banner.Show(Rush(3, 0, 0, 0));
        Game.Wait(9.6);
        Assert.False(banner.IsShow);
    }

    [Fact]
    public void A_rush_shows_what_its_world_gives()
    {
        var banner = Create<CompGUIStageRush>(ResourceManager.GetPrefabPath_GUIStageRush());
        // The extras lie on the second and third stage, so they are read late, when the rush has
        // rolled past both.
        ActionItem_Campaign_Rush action = Rush(3, 0, 0, 3);
        (action.stageRewardResultInfo_List[1].assetMoneyBonus, action.stageRewardResultInfo_List[2].assetMoneySpecial) =
            (Money(AssetId.Asset_TreeEssence, 7), Money(AssetId.Asset_CondensedMana, 2));
        banner.Show(action);
        Game.Wait(8.7);
        Assert.Equal(("7", "2"), (Game.TextOf("Panel/Bonus/Count"), Game.TextOf("Panel/Special/Count")));
        Assert.Equal(
            [Money(AssetId.Asset_TreeEssence, 7).IconSpriteName, Money(AssetId.Asset_CondensedMana, 2).IconSpriteName],
            new[] { "Panel/Bonus/Icon", "Panel/Special/Icon" }.Select(path => Game.Find(path).Get<Image>()!.spriteName));
    }

    private static T Create<T>(string p_Path) where T : Component => JResources.Load(p_Path)!.Create().Get<T>()!;

    /// <summary>
    /// Stage indices start at 100 and each stage gives 100 gold. The number of rewards is passed
    /// apart from the stages passed, so a test can let them differ.
    /// </summary>
    private ActionItem_Campaign_Rush Rush(int p_Passed, int p_Bonus, int p_MaxBonus, int p_Stages) => new()
    {
        passStageCount = p_Passed, bonusStageCount = p_Bonus, bonusStageMaxCount = p_MaxBonus,
        stageRewardResultInfo_List = [.. Enumerable.Range(100, p_Stages).Select(stage => new ActionItem_Campaign_Rush.StageRewardResultInfo { stageIndex = stage, assetMoney = Money(AssetId.Asset_Gold, 100) })],
    };

    private AssetMoney Money(string p_AssetId, long p_Count) => AssetCountable.Create_Asset<AssetMoney>(p_AssetId, p_Count, Game.PlayerData)!;
}
