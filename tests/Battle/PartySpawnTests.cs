/*
 * Checks how both sides enter the campaign field: enemies in timed waves, the player's dragons
 * either placed at the start of a stage or walking in later. Dragons won elsewhere wait in a list
 * of the good side's spawner and set out when the field is told that the window has closed. A
 * stage is changed by StopPlaying, DespawnAll and Start_Stage, then waiting for IsPlaying;
 * Begin_Again does all of it, and some tests spell it out to act or look in between.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Battle;

public sealed class PartySpawnTests : FieldTest
{
    private static SubTable_Character Characters => JTableManager.RootTable!.Get_SubTable<SubTable_Character>();

    private CompBattleGoodPartySpawn Party => Part<CompBattleGoodPartySpawn>();

    [Fact]
    public void Waves_and_their_members_come_in_their_own_time()
    {
        var spawner = Part<CompBattleEvilPartySpawn>();
        // The stage's own waves and the enemies already there have to go, or they would be
        // recorded too.
        spawner.Clear();
        CompBattleController.Kill_Ally(AllyFlagsType.Evil);
        double start = Game.Stage.Time.Game;
        List<(string, double)> seen = [];
        // The lambda reads the variable start and not a copy, so the later assignment moves the
        // zero point to the moment spawning begins.
        spawner.OnCompActorSpawned += actor => seen.Add((actor.PartyMember!.characterId, Math.Round(Game.Stage.Time.Game - start, 1)));
        string[] kinds = [.. Characters.Get_ItemList(CharacterType.Monster).Take(3).Select(static row => row.id)];
        // The first wave comes at once in spite of its 5, the second together with it and the
        // third at 4 seconds. Members of the first follow 1.5 seconds apart, at 0, 1.5 and 3, so
        // waves overlap and don't wait for one another.
        spawner.evilPartySpawnInfo_List.AddRange([Wave(kinds[0], 3, 5, 1.5f), Wave(kinds[1], 1, 0, 0), Wave(kinds[2], 1, 4, 0)]);
        CompBattleController.Create_Pool(spawner.evilPartySpawnInfo_List, 1);
        Assert.Equal((false, false), (spawner.IsSpawnStarted, spawner.IsEndAllSpawn));
        // Filling the list and the pool must not set anything off; only the start event below
        // does.
        Game.Wait(0.5);
        Assert.Empty(seen);

        start = Game.Stage.Time.Game;
        Campaign.Invoke_OnStageEvilSpawnStart();
        Game.Wait(5);
        Assert.Equal([(kinds[0], 0), (kinds[1], 0), (kinds[0], 1.5), (kinds[0], 3), (kinds[2], 4)], seen);
        Assert.True(spawner.IsEndAllSpawn);
    }

    [Fact]
    public void Enemies_are_first_seen_far_down_the_road()
    {
        var spawner = Part<CompBattleEvilPartySpawn>();
        spawner.Clear();
        CompBattleController.Kill_Ally(AllyFlagsType.Evil);
        CompActor? comer = null;
        spawner.OnCompActorSpawned += actor => comer = actor;
        spawner.evilPartySpawnInfo_List.Add(Wave(Characters.Get_ItemList(CharacterType.Monster)[0].id, 2, 0, 0.4f));
        CompBattleController.Create_Pool(spawner.evilPartySpawnInfo_List, 1);
        Campaign.Invoke_OnStageEvilSpawnStart();
        for (int i = 0; i < 2; i++)
        {
            // Reset for each member, so that the second is measured at its own arrival too.
            comer = null;
            Game.Until(() => comer != null);
            Assert.InRange(comer!.Node.Position.Z, 20, 30);
        }
    }

    [Fact]
    public void Dragons_keep_their_places_from_stage_to_stage()
    {
        Place(Common(6), 2.34f, -4.16f);
        Begin_Again();
        CompActor dragon = Assert.Single(Own, static actor => actor.PartyMember!.characterId == Common(6));
        // Places are kept to a tenth and cut, not rounded: -4.16 becomes -4.1, where rounding
        // would give -4.2.
        Assert.Equal(new Vector3(2.3f, 0, -4.1f), dragon.Node.Position);
    }

    [Fact]
    public void Nobody_stays_outside_a_window_that_has_become_narrow()
    {
        Game.Stage.Display.Size = new(1280, 800);
        Game.Wait(1);
        // This place is on the screen only while the window is wide; the narrow one has to pull
        // the dragon in.
        CompActor dragon = Place(Common(6), 8, -4);
        Game.Stage.Display.Size = new(480, 1000);
        Game.Frames(4);
        Assert.InRange(OnScreen(dragon.Node.Position).X, 1, 479);
    }

    /// <summary>To place all of them would take longer than one frame has.</summary>
    [Fact]
    public void A_crowd_goes_to_the_next_stage_little_by_little_and_nobody_is_missing_meanwhile()
    {
        const int crowd = 700;
        for (int i = 0; i < crowd; i++) CheatActionItem_Character_Add.Run(Game.PlayerData, Game.DeviceUtcNow, Campaign.worldId, Common(i % 3));
        // A first full start puts the whole crowd on the field, so that the change watched below
        // begins with everybody present.
        Begin_Again();
        int team = Own.Count;
        List<(int Placed, int Seen)> frames = [];
        Campaign.StopPlaying();
        Campaign.DespawnAll(false, false);
        Campaign.Start_Stage();
        // Takes down, for each frame until play begins, how many are placed and how many can be
        // seen.
        for (; !Campaign.IsPlaying; Game.Frame()) frames.Add((Own.Count, Count_Seen()));

        Assert.True(team > crowd);
        Assert.Equal((team, team), (Own.Count, Count_Seen()));
        // Dragons of the old stage stay visible until they are replaced, so the count never drops
        // below the team. One may be seen twice for a moment.
        Assert.All(frames, frame => Assert.InRange(frame.Seen, team, team + 1));
        // The number placed never goes back, and no frame adds more than 250.
        Assert.All(frames.Zip(frames.Skip(1)), static pair => Assert.InRange(pair.Second.Placed - pair.First.Placed, 0, 250));
    }

    [Fact]
    public void Dragons_won_elsewhere_walk_in_one_beside_the_other_when_the_window_closes()
    {
        Campaign.Invoke_OnWindowShowStateChanged(true);
        Party.Add_EnterBattleCharacterInfo_For_ShowFromBack(
            [.. Nest.Get_DataCharacter_List(CharacterType.Uncommon).Take(8).Select(dragon => Won(dragon.characterId))]);
        Game.Wait(0.5);
        // While the window is open nobody may set out.
        Assert.Empty(Own);
        Campaign.Invoke_OnWindowShowStateChanged(false);
        Game.Frame();
        // Sorted by uid to get the order of arrival that the list of places follows.
        CompActor[] dragons = [.. Own.OrderBy(static actor => actor.PartyMember!.uid)];
        Assert.All(dragons, static actor => Assert.InRange(actor.Node.Position.Z, -12.1f, -10));
        (float Least, float Most)[] places = [(-3, -2), (2, 3), (-2, -1), (1, 2), (-5, -4), (4, 5), (-5, 5), (-5, 5)];
        // The first six take places in turn left and right of the middle, moving outwards. The
        // last two may go anywhere between -5 and 5.
        for (int i = 0; i < places.Length; i++) Assert.InRange(dragons[i].appearingTargetPosition.X, places[i].Least, places[i].Most);
        Assert.All(dragons, static actor => Assert.Equal(AliveStatus.Appearing, actor.AliveStatus));
        Game.Wait(3.1);
        // The walk is over after 3.1 seconds, but the dragons still can't be hurt at that moment.
        Assert.All(dragons, static actor => Assert.Equal((AliveStatus.Alive, true), (actor.AliveStatus, actor.NoDamage)));
        Assert.All(dragons, static actor => Assert.InRange(actor.Node.Position.Z, 0, 5));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Who_has_changed_or_left_before_he_could_walk_in_comes_as_he_is_now(int p_Evolutions)
    {
        const string line = "dragon_fire_epic_kiln_";
        // With an empty team, only the dragon won here can show up in Own.
        Nest.Get_DataTeamPreset(TeamPresetId.Campaign)!.Apply_Set([]);
        Campaign.Invoke_OnWindowShowStateChanged(true);
        CheatActionItem_Character_Add won = null!;
        // The twenty copies are there to be used up by the evolutions. Only the first goes on the
        // waiting list.
        for (int i = 0; i < 20; i++)
        {
            CheatActionItem_Character_Add copy = CheatActionItem_Character_Add.Run(Game.PlayerData, Game.DeviceUtcNow, Campaign.worldId, line + 0);
            if (i == 0) won = copy;
        }
        Party.Add_EnterBattleCharacterInfo_For_ShowFromBack([won.enterBattleInfo]);
        // Each step evolves the form the last one produced: with two, kiln_0 becomes kiln_1 and
        // then kiln_2. The waiting entry was made for kiln_0, yet only kiln_2 may walk in.
        for (int i = 0; i < p_Evolutions; i++)
            Assert.Equal(ActionResultType.Success, ActionItem_Character_EvolutionUp.Run(Game.PlayerData, Game.DeviceUtcNow, line + i).actionResultType);
        // Gives away all copies, so nothing is left that could enter.
        if (p_Evolutions == 0)
            ActionItem_Character_Extraction.Run(Game.PlayerData, Game.DeviceUtcNow, [.. Enumerable.Repeat(line + 0, Nest.Get_DataCharacter(line + 0)!.count)]);
        Campaign.Invoke_OnWindowShowStateChanged(false);
        Game.Wait(3.5);
        Assert.Equal(p_Evolutions == 0 ? [] : [line + p_Evolutions], Own.Select(static actor => actor.PartyMember!.characterId));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_is_taken_out_of_the_team_before_he_could_walk_in_stays_away(bool p_IsWindowOpenMeanwhile)
    {
        const string dragon = "dragon_fire_epic_kiln_0";
        Nest.Get_DataTeamPreset(TeamPresetId.Campaign)!.Apply_Set([]);
        Campaign.Invoke_OnWindowShowStateChanged(true);
        Party.Add_EnterBattleCharacterInfo_For_ShowFromBack(
            [CheatActionItem_Character_Add.Run(Game.PlayerData, Game.DeviceUtcNow, Campaign.worldId, dragon).enterBattleInfo]);
        // Winning the dragon has put it into the team by itself. Without that, taking it out below
        // would prove nothing.
        Assert.True(Nest.Get_DataTeamPreset(TeamPresetId.Campaign)!.Contains(dragon));
        double start = Campaign.stageStartedTime;
        ActionItem_Character_SaveTeam.Run(Game.PlayerData, Game.DeviceUtcNow, TeamPresetId.Campaign, []);
        // In one row the window closes before the new stage, in the other only after it.
        if (!p_IsWindowOpenMeanwhile) Campaign.Invoke_OnWindowShowStateChanged(false);
        // Saving the team brings a new stage. The later start time tells it from the one still
        // playing when the wait begins.
        Game.Until(() => Campaign.IsPlaying && Campaign.stageStartedTime > start);
        Campaign.Invoke_OnWindowShowStateChanged(false);
        Game.Wait(4);
        Assert.DoesNotContain(Own, static actor => actor.PartyMember!.characterId == dragon);
    }

    /// <summary>Who has only just set out when the stage changes sets out again. Who waited for minutes stands in the party.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void A_stage_change_does_not_swallow_who_is_on_the_way(double p_Seconds, bool p_IsOnTheWay)
    {
        string id = Win_BeforeStageEnds(p_Seconds);
        CompActor dragon = Assert.Single(Own, actor => actor.PartyMember!.characterId == id);
        // One second after being called the dragon has to walk in again; after two it is placed
        // with the others.
        Assert.Equal(p_IsOnTheWay, dragon.AliveStatus == AliveStatus.Appearing);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_was_called_while_no_stage_stood_or_not_at_all_walks_into_the_next_one(bool p_IsCalled)
    {
        string id = Common(7);
        CheatActionItem_Character_Add.Run(Game.PlayerData, Game.DeviceUtcNow, Campaign.worldId, id);
        Party.Add_EnterBattleCharacterInfo_For_ShowFromBack([Won(id)]);
        // The old stage is taken down and no new one started, so the call below finds no field to
        // enter.
        Campaign.StopPlaying();
        Campaign.DespawnAll(false, false);
        if (p_IsCalled)
        {
            Campaign.Invoke_OnWindowShowStateChanged(false);
            CompGUIJPopWindowItem_GetCharacter.Create(id, ""); // somebody else is just being introduced
        }
        Campaign.Start_Stage();
        Game.Until(() => Campaign.IsPlaying);
        Game.Wait(3.5);
        Assert.Single(Own, actor => actor.PartyMember!.characterId == id && actor.AliveStatus == AliveStatus.Alive);
    }

    private string Win_BeforeStageEnds(double p_Seconds)
    {
        string id = Common(7);
        // The dragon has to be in the nest before Won looks up its data.
        CheatActionItem_Character_Add.Run(Game.PlayerData, Game.DeviceUtcNow, Campaign.worldId, id);
        Party.Add_EnterBattleCharacterInfo_For_ShowFromBack([Won(id)]);
        Party.Apply_EnterBattleCharacterInfo_For_ShowFromBack();
        Game.Wait(p_Seconds);
        Begin_Again();
        return id;
    }

    /// <summary>
    /// Members share the kind and the stage values, so waves differ only in kind, number and
    /// timing. p_BurstInterval is the time before the wave, p_SpawnInterval the time between its
    /// members.
    /// </summary>
    private static CompBattleEvilPartySpawn.EvilPartySpawnInfo Wave(string p_Id, int p_Count, float p_BurstInterval, float p_SpawnInterval)
    {
        StageTotalInfo stage = JTableManager.RootTable!.Get_StageTotalInfo("Campaign_Neutral", 9)!;
        JPool.Create_Pool(ResourceManager.GetPrefabPath_Actor(p_Id), 1);
        var party = new Party
        {
            partyMember_List = [.. Enumerable.Range(0, p_Count).Select(_ => PartyMember.Create_EvilPartyMember(new() { characterId = p_Id, levelMultiply = 1 }, stage))],
        };
        return new(party, "Row", p_BurstInterval, p_SpawnInterval);
    }

    /// <summary>
    /// Counts active actors on the whole stage, whether or not they are placed in the party. One
    /// without a PartyMember counts as well, because the pattern rejects only those known to be
    /// evil.
    /// </summary>
    private int Count_Seen()
    {
        List<CompActor> actors = [];
        foreach (Node root in Game.Stage.Roots) root.GetAllInChildren(actors);
        return actors.Count(static actor => actor.Node.IsActive && actor.PartyMember is not { myAlly: AllyFlagsType.Evil });
    }

    private EnterBattleCharacterInfo Won(string p_Id) => new()
    {
        dateTime = Game.DeviceUtcNow, dataCharacter = Nest.Get_DataCharacter(p_Id)!, toBeEnteredIntoBattle = true,
    };

    /// <summary>
    /// The order is fixed: play stops, the field is cleared, and the next stage fills it. Returning
    /// only once it plays means that callers find the party in place.
    /// </summary>
    private void Begin_Again()
    {
        Campaign.StopPlaying();
        Campaign.DespawnAll(false, false);
        Campaign.Start_Stage();
        Game.Until(() => Campaign.IsPlaying);
    }
}
