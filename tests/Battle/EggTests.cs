/*
 * Opens eggs on a field that FieldTest has emptied, and checks what follows: a dragon flies in and
 * lands, a refusal is shown, or eggs open by themselves at a pace set by abilities, boosts and
 * helping hands. Most tests first fix the number of eggs with Fill, then tap the button or let
 * game time run, and read the result from Own, the texts on the stage or the egg's look.
 * Draw_Landings skips the button and asks the landing rule directly, so that hundreds of places
 * can be judged at once.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Battle;

public sealed class EggTests : FieldTest
{
    private AssetEnergy Egg => Energy(AssetId.Asset_Egg);

    [Fact]
    public void A_tap_breaks_the_egg_and_its_dragon_fights_when_it_has_landed()
    {
        Fill(3);
        Game.Click("EggButton");
        CompActor dragon = Assert.Single(Own);
        Vector3 start = dragon.Node.Position;
        Assert.Equal(AliveStatus.Appearing, dragon.AliveStatus);
        Assert.InRange(dragon.Node.Get<CompActorBody>()!.body.LocalScale.X, 0, 0.4f); // it comes from behind the buttons
        // After 0.4 s the dragon is still on its way, so its place must differ while its status
        // does not. One second later it must have landed.
        Game.Wait(0.4);
        Assert.NotEqual(start, dragon.Node.Position);
        Assert.Equal(AliveStatus.Appearing, dragon.AliveStatus);
        Game.Wait(1);
        Assert.Equal((AliveStatus.Alive, 0f), (dragon.AliveStatus, dragon.Node.Position.Y));
        // The landing place has to reach the party member's data too, not only the node that is
        // drawn.
        Assert.Equal(dragon.Node.Position, dragon.PartyMember!.position);
        Assert.InRange(dragon.Node.Position.X, -4.5f, 4.5f);

        Drag(dragon.Node.Position, new(0, 0, 1));
        // Read back rather than taken as (0, 0, 1), because the drag goes through screen pixels.
        // The second dragon must leave the first exactly here.
        Vector3 moved = dragon.Node.Position;
        Game.Click("EggButton");
        Game.Wait(1.5);
        Assert.Equal((2, moved), (Own.Count, dragon.Node.Position));
    }

    [Fact]
    public void Egg_and_chest_stay_behind_their_buttons_in_a_window_of_another_shape()
    {
        Game.Stage.Display.Size = new(900, 1200);
        // Some frames for the layout and the things behind the buttons to follow the new size.
        Game.Frames(4);
        foreach ((string button, string thing) in new[] { ("EggButton", "EggReady_Prefab"), ("TreasureBoxButton", "TreasureBox_Prefab") })
        {
            // The things come from the pool, so they are looked up by the name the pool gives
            // them, not by the bare prefab name.
            Node seen = Game.Stage.FindActive(JPool.Pool.Create_PoolObjectName(thing)) ?? throw new InvalidOperationException(thing);
            Assert.True(Vector2.Distance(Game.Find(button).CenterOnScreen(), OnScreen(seen.Position)) < 5);
        }
    }

    [Fact]
    public void No_dragon_lands_where_a_button_would_get_its_touches()
    {
        foreach (Vector3 place in Draw_Landings(500))
        {
            Vector3 onScreen = JCamera.CachedMainCamera!.ToScreen(place);
            // Null is right in two cases: nothing on the canvases lies at that pixel, or what lies
            // there belongs to no button.
            Assert.Null(Game.Stage.Canvases.Pick(new(onScreen.X, onScreen.Y))?.GetInParents<Button>());
        }
    }

    [Fact]
    public void Chance_alone_says_where_a_dragon_lands_whoever_stands_there()
    {
        Vector3 taken = Place(Common(1), 1.6f, -1).Node.Position;
        // The box around the standing dragon is 1.6 wide and 2.5 deep, and 200 to 300 of 2000
        // draws are 10 to 15 percent. A rule that kept clear of the dragon would fall below that,
        // one drawn towards it would rise above.
        Assert.InRange(Draw_Landings(2000).Count(place => MathF.Abs(place.X - taken.X) < 0.8f && MathF.Abs(place.Z - taken.Z) < 1.25f), 200, 300);
    }

    [Fact]
    public void An_unripe_egg_and_a_full_field_refuse()
    {
        Fill(0);
        Game.Click("EggButton");
        Game.Frame();
        Assert.True(IsRead("Str_UI_Etc_FailNotReadyEgg"));

        Fill(3);
        int capacity = Nest.GetCommonCapacity(Game.DeviceUtcNow);
        // The members go straight into the party's list and get no actor. That is why Own, which
        // counts actors, must still be empty after the refused tap.
        Campaign.Get_Ally(AllyFlagsType.Good)!.party_List[0].partyMember_List.AddRange(
            Enumerable.Range(0, capacity).Select(_ => PartyMember.Create(Nest.Get_DataCharacter_List(CharacterType.Common)[0])));
        Game.Wait(3);
        Game.Click("EggButton");
        Game.Frame();
        Assert.True(IsRead("Str_UI_Etc_FailFullCommonDragonFirst"));
        Assert.Empty(Own);
        // A refusal costs nothing: the three eggs are still there.
        Assert.Equal((LongFloat)3, Egg.LongFloatCount);
    }

    /// <summary>Seconds between two eggs that open by themselves; none when the player has to tap.</summary>
    [Theory]
    [InlineData("", null)]
    [InlineData("Learned", 4f)]
    [InlineData("Learned Gem", 4f / 3)]
    [InlineData("Learned Super", 1f)]
    [InlineData("Free", 1f)]
    [InlineData("Free Stopped", null)]
    [InlineData("Learned Super Free", 1f)]
    public void Eggs_open_by_themselves_as_often_as_help_is_there(string p_Help, float? p_Seconds)
    {
        // More eggs than can open while the test runs, so the pace never depends on the supply.
        Fill(30);
        // The help is a list of words, each looked for by itself. "Learned Super Free" therefore
        // switches on three things, and its expected second shows that super boost and free hands
        // do not add up.
        if (p_Help.Contains("Learned", StringComparison.Ordinal))
            foreach (DataAbility_AutoOpenEgg ability in Game.PlayerData.Get_SubPlayerData<SubPlayerData_Ability>().Get_DataAbility_List<DataAbility_AutoOpenEgg>())
                ability.Apply_LevelUp(1);
        foreach (string tag in new[] { "Gem", "Super" })
            if (p_Help.Contains(tag, StringComparison.Ordinal)) Egg.Apply_Boosting(2, Game.DeviceUtcNow, 600, tag);
        // Without "Free" the helping hands are set to zero, so that none are left over to open
        // eggs.
        Energy(AssetId.Asset_AutoHandPlay).Apply_Set(p_Help.Contains("Free", StringComparison.Ordinal) ? 600 : 0);
        Energy(AssetId.Asset_AutoHandPlay).Apply_StopCharge(p_Help.Contains("Stopped", StringComparison.Ordinal), Game.DeviceUtcNow);
        // Where no egg should open, the condition holds at once and the check is left to the five
        // seconds further down.
        Game.Until(() => p_Seconds == null || Own.Count == 1);
        double start = Game.Stage.Time.Game;
        if (p_Seconds is { } seconds)
        {
            // Measured from the first dragon to the second, so that the time until the first egg
            // opens does not count.
            Game.Until(() => Own.Count == 2);
            Assert.Equal(seconds, Game.Stage.Time.Game - start, 0.04);
        }
        else
        {
            // Longer than the slowest pace of 4 s, so an egg opening at that pace would be seen.
            Game.Wait(5);
            Assert.Empty(Own);
        }
    }

    [Fact]
    public void A_tired_egg_looks_tired_even_while_it_is_hurried()
    {
        Assert.Equal("EggNormal", Look());
        Egg.Apply_Boosting(2, Game.DeviceUtcNow, 600, "Gem");
        Assert.Equal("EggBoosting", Look());
        // The boosts and the debuff pile up, as none is taken away before the next. Each look must
        // therefore win over those before it, and the debuff over both boosts.
        Egg.Apply_Boosting(2, Game.DeviceUtcNow, 600, "Super");
        Assert.Equal("EggSuperBoosting", Look());
        Egg.Apply_Debuff(2, Game.DeviceUtcNow, 3600, "DebuffStep1");
        Assert.Equal("EggDebuff", Look());
        Assert.NotNull(Game.Stage.FindActive("EggDebuff"));

        // Single also fails when two looks are active together or none is.
        string Look() => Seen<JGameObject_Holder>()!.Node.Children.Single(static child => child.IsActive).Name;
    }

    /// <summary>
    /// The fixed seed gives the same places on each run. They are drawn only while the caller
    /// enumerates, and a second pass over the same result would go on with the random numbers
    /// instead of repeating them.
    /// </summary>
    private IEnumerable<Vector3> Draw_Landings(int p_Count)
    {
        var random = new Random(1);
        CompBattleEggSpawn egg = Part<CompBattleEggSpawn>();
        return Enumerable.Range(0, p_Count).Select(_ => BattleField.Choose_Landing(random, egg.spawnCenter, egg.spawnRandomRangeX, egg.spawnRandomRangeZ, 0));
    }

    private void Fill(int p_Eggs) => Fill(AssetId.Asset_Egg, p_Eggs);
}
