/*
 * Covers the root of the player state: weighted draws, nicknames, the count of automated play, the
 * server offset, wiring, the walk over the fields, and the signal that loading is done. The draws
 * are static and depend only on weights, seed and phase, so they need no player. The other tests
 * mostly call Start first. The last one works on the static JPlayerDataManager, whose listeners
 * outlive a test unless Clear is called.
 */
using System.Text;

namespace ROzuredura.Tests.Rules.Player.Root;

public class PlayerDataTests : PlayerTest
{
    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(1, 5, 1)]
    [InlineData(1, 5, 0)]
    public void An_entry_without_weight_is_never_drawn(int p_Expected, params int[] p_Weights)
    {
        // A weight of 0 is put in front, which moves the given weights up by one: index 0 must not
        // come up, and the last valid index is p_Weights.Length.
        for (long phase = 0; phase < 50; phase++) Assert.InRange(PlayerData.Pick_Index([0, .. p_Weights], Seed, phase), p_Expected, p_Weights.Length);
    }

    [Fact]
    public void Nothing_to_draw_answers_minus_one()
    {
        // An empty list and a list of zeros both have a total of 0. Each answers -1 and leaves one
        // error.
        Assert.Equal(-1, PlayerData.Pick_Index([], Seed, 0));
        Assert.Equal(-1, PlayerData.Pick_Index([0, 0], Seed, 0));
        Assert.Equal(2, TakeErrors().Length);
    }

    [Fact]
    public void Draws_follow_the_weights()
    {
        for (long phase = 0; phase < 50; phase++)
            Assert.Equal(RandomUtil.Range(Seed, 1, 10, phase) <= 3 ? 0 : 1, PlayerData.Pick_Index([3, 7], Seed, phase));
    }

    [Fact]
    public void Twenty_old_nicknames_are_remembered()
    {
        Start();
        int changes = 0;
        Player.OnApplied_NicknameChange += () => changes++;
        Assert.True(Player.Apply_Consume_NicknameFreeChangeCount());
        // There is one free change. A second try is refused with an error.
        Assert.False(Player.Apply_Consume_NicknameFreeChangeCount());
        Assert.Single(TakeErrors());

        for (int i = 0; i < 25; i++) Player.Apply_Nickname($"Name{i}");

        // The newest old name stands first. 25 changes put 25 names into the history, and the cap
        // of 20 drops the initial name and Name0 to Name3, which leaves Name23 down to Name4.
        Assert.Equal(
            ("Name24", "Name23", "Name4", 20),
            (Player.nickname, Player.nicknameHistory[0], Player.nicknameHistory[^1], Player.nicknameHistory.Count));
        Assert.Equal((25, 25), (changes, Player.NicknameChangeCount));
        Assert.Equal((AssetId.Asset_Gem, 100), (Player.Get_NicknameChangeCost().assetId, Player.Get_NicknameChangeCost().Count));
    }

    [Fact]
    public void Automated_play_is_counted_by_the_day_of_the_clock_not_of_the_player()
    {
        // One minute before midnight UTC, but already 08:59 on 1 March for the player.
        Start(p_UtcOffsetMin: 540, p_Created: new(2026, 2, 28, 23, 59, 0, DateTimeKind.Utc));
        Player.Apply_AddToMacroSeconds(10, Now);
        Player.Apply_AddToMacroSeconds(5, Now);
        Wait(TimeSpan.FromMinutes(2));
        Player.Apply_AddToMacroSeconds(100, Now);

        // The wait crosses midnight UTC only, so the 10 + 5 belong to yesterday and 100 to today.
        // Counted by the player's day, today would show 115.
        Assert.Equal((100, 115), (Player.Get_TodayMacroSeconds(Now), Player.Get_LastThreeDaysMacroSeconds(Now)));
        // On 3 March the three days are 1 to 3 March, so the 15 seconds of 28 February drop out.
        Assert.Equal(100, Player.Get_LastThreeDaysMacroSeconds(Now.AddDays(2)));
    }

    [Theory]
    [InlineData(540, 9, 0)]
    [InlineData(-330, -5, -30)]
    public void The_offset_of_the_players_server_keeps_its_minutes(int p_Minutes, int p_Hours, int p_Rest) =>
        Assert.Equal(new TimeSpan(p_Hours, p_Rest, 0), new PlayerData { createdServerUtcOffsetMin = p_Minutes }.CreatedServerUtcOffset);

    [Fact]
    public void A_state_is_wired_once()
    {
        Start();
        Player.Contract();
        Player.Contract();
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void The_field_walk_reaches_records_in_dictionaries()
    {
        Start();
        var text = new StringBuilder();
        PlayerData.Check_SerializableFields(Player, text, "PlayerData");
        // The path names the types of the dictionary values, not their keys, and goes down through
        // two dictionaries into a third.
        Assert.Contains(
            "PlayerData / subPlayerData_Dic / SubPlayerData_Asset / asset_Dic / AssetEnergy / boostingCount_Dic",
            text.ToString(), StringComparison.Ordinal);
    }

    [Fact]
    public void The_end_of_loading_is_told_once_and_forgotten_on_a_reset()
    {
        int told = 0;
        JPlayerDataManager.OnPlayerDataInitialized += () => told++;
        JPlayerDataManager.IsPlayerDataInitProcessDone = true;
        // Setting true again raises no second event.
        JPlayerDataManager.IsPlayerDataInitProcessDone = true;
        Assert.Equal(1, told);

        // Clear drops the listener. If it were kept, the next line would raise the count to 2.
        JPlayerDataManager.Clear();
        JPlayerDataManager.IsPlayerDataInitProcessDone = true;

        Assert.Equal(1, told);
        Assert.True(JPlayerDataManager.IsNull);
    }
}
