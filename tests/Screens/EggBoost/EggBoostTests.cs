/*
 * Plays the egg stove by clicking its nodes while a campaign battle runs beneath it, then checks
 * the egg asset's boosting tag, the gem count and the rising message. The constructor must wait
 * until the battle is playing before it opens the stove, because the tests read the shared
 * campaign to see whether a question pauses it. Time moves in two ways: Game.Wait runs the screen
 * for moments, and Pass jumps the clocks by minutes.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Screens.EggBoost;

/// <summary>The stove over the running campaign, with real clicks.</summary>
public sealed class EggBoostTests : GameTest
{
    private const string Gem = ActionItem_Asset_EggBoostGem.BoostingGemTag, Ad = ActionItem_Asset_EggBoostAd.BoostingAdTag, Super = ActionItem_Asset_EggBoostSuper.BoostingSuperTag;

    private readonly CompBattleController_Campaign _campaign;

    public EggBoostTests()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        Game.Open(WindowId.Empty);
        _campaign = JResources.Load(
            ResourceManager.GetPrefabPath_BattleController($"{ModeId.Campaign}"))!.Create().Get<CompBattleController_Campaign>()!;
        Game.Until(() => _campaign.IsPlaying);
        _campaign.AddHoldSuccessAndFailStage(nameof(EggBoostTests));
        Game.Click("EggBoost/Body");
        Game.Wait(0.5);
    }

    private AssetEnergy Egg => Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!;
    /// <summary>
    /// Read afresh on every use, so a test that compares before and after must first keep the old
    /// count in a local.
    /// </summary>
    private long Gems => Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetMoney>(AssetId.Asset_Gem)!.Count;

    [Fact]
    public void The_campfire_is_free_but_must_cool()
    {
        Game.Click("Ad/Light");
        Assert.Equal(Ad, Egg.BoostingTag);
        Assert.True(Game.Find("Ad/Glow").IsActive);
        Game.Wait(0.4);
        // The pattern takes 9:50 to 9:59 with or without a leading zero, so a fresh campfire has
        // just under 600 seconds left.
        Assert.Matches("^0?9:5[0-9]$", Game.TextOf("Ad/Remain"));

        Game.Click("Ad/Light");
        Assert.Equal("The eggs are warm already", Message());
        // Lit at 0, the fire is out at 601 seconds but refuses a new light. Another 600 seconds
        // bring it to about 1201, and then it lights again.
        Pass(601);
        Assert.Equal(("", "--:--"), (Egg.BoostingTag, Game.TextOf("Ad/Remain")));
        Game.Click("Ad/Light");
        Assert.Equal(("", "The stove is still cooling"), (Egg.BoostingTag, Message()));
        Pass(600);
        Game.Click("Ad/Light");
        Assert.Equal(Ad, Egg.BoostingTag);
    }

    [Fact]
    public void A_gem_fire_asks_first_while_the_battle_waits()
    {
        long gems = Gems;
        Game.Click("Gem/Light");
        Game.Wait(0.5);
        Assert.True(_campaign.IsGamePaused);
        Game.Click("JPopWindow/Buttons/Sub");
        Game.Wait(0.5);
        // Declining must undo everything: the battle runs on, no gem is gone and nothing burns.
        Assert.Equal((false, gems, ""), (_campaign.IsGamePaused, Gems, Egg.BoostingTag));

        Game.Click("Gem/Light");
        Game.Wait(0.5);
        Game.Click("JPopWindow/Confirm");
        Game.Wait(0.5);
        Assert.Equal((false, gems - 60, Gem), (_campaign.IsGamePaused, Gems, Egg.BoostingTag));
        // A gem fire already burns here, so the same click now asks about lengthening it instead
        // of lighting it.
        Game.Click("Gem/Light");
        Game.Wait(0.5);
        Assert.Contains("lasts longer", Game.TextOf("JPopWindow/Message"));
    }

    [Fact]
    public void Who_lacks_gems_sees_the_shop_and_not_the_stove_before_it()
    {
        // Spends the whole count, which leaves zero gems and makes the confirmed purchase fail.
        Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetMoney>(AssetId.Asset_Gem)!.Apply_Consume(Gems);
        Game.Click("Gem/Light");
        Game.Wait(0.5);
        Game.Click("JPopWindow/Confirm");
        Game.Wait(0.5);
        Assert.Equal((WindowId.Shop, null), (CompGUIWindowManager.Instance!.currentWindowId, Game.Stage.FindActive("GUIEggBoost")));
    }

    [Theory]
    [InlineData(Super, 600, "Gem", "The eggs are warm already")]
    [InlineData(Super, 600, "Ad", "The eggs are warm already")]
    [InlineData(Gem, 7300, "Gem", "The stove is full")]
    [InlineData(Super, 7300, "Super", "The stove is full")]
    public void What_burns_may_stand_in_the_way(string p_Burning, int p_Seconds, string p_Next, string p_Refusal)
    {
        Egg.Apply_Boosting(3, Game.DeviceUtcNow, p_Seconds, p_Burning);
        Game.Click($"{p_Next}/Light");
        // A refusal comes as a rising message without a question, so the battle must not be
        // paused.
        Assert.Equal((false, p_Refusal), (_campaign.IsGamePaused, Message()));
    }

    [Fact]
    public void The_picture_leads_to_the_details_and_the_back_key_away_from_them()
    {
        Game.Click("Gem/Picture");
        Game.Wait(0.5);
        Assert.Equal("Eggs 3× faster", Game.TextOf("GemDetails/Speed"));
        Assert.NotEqual(Game.TextOf("GemDetails/Eggs/Before"), Game.TextOf("GemDetails/Eggs/After"));
        // Escape closes one layer at a time: first the details, then the stove, which gets a frame
        // to go.
        Game.Press(Key.Escape);
        Assert.Null(Game.Stage.FindActive("GemDetails"));
        Game.Press(Key.Escape);
        Game.Frame();
        Assert.Null(Game.Stage.FindActive("GUIEggBoost"));
    }

    /// <summary>
    /// Takes the first active item of the list. With no message up, Find gives null and the read
    /// throws, which fails the test.
    /// </summary>
    private static string Message() => JPop.Instance.jPopMessageRise.jPopMessageItem_List.Find(static item => item.Node.IsActive)!.title!.text;

    private void Pass(int p_Seconds)
    {
        // The order matters: the device clock moves first, the server time is forced to match it,
        // and only then is the egg refreshed at the new time, which ends a fire that has run out.
        // The wait lets the screen's texts follow.
        Game.DeviceUtcNow += TimeSpan.FromSeconds(p_Seconds);
        JTimer.Set_UtcFromServer(Game.DeviceUtcNow, out _, p_Force: true);
        Egg.Apply_Refresh(Game.DeviceUtcNow);
        Game.Wait(0.4);
    }
}
