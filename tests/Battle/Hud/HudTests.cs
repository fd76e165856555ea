/*
 * Checks what the campaign's battle display tells the player about stage, gold, eggs, places, team
 * power and bosses. The tests change player data or call the campaign's own events, let some
 * frames pass where the display needs them, and read texts and active nodes back from the stage.
 * Part, Campaign and Game come from the base class, so a campaign is already running when a test
 * begins. The boss tests share Spawn_Boss, which puts an actor on the field without announcing it;
 * each test announces it itself, and so decides the order in which the display hears of things.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Battle.Hud;

public sealed class HudTests : CampaignTest
{
    private SubPlayerData_Campaign Progress => Game.PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>();

    /// <summary>The record counts stages, the others are what the player reads.</summary>
    [Theory]
    [InlineData(1, 40, 21, "50.0%", "40")]
    [InlineData(1, 100, 5, "04.0%", "100")]
    [InlineData(1, 40, 41, null, null)]
    [InlineData(0, 40, 21, null, null)]
    public void The_stage_is_compared_with_the_farthest_one(int p_Comebacks, int p_Best, int p_Stage, string? p_Ratio, string? p_BestText)
    {
        // Both indexes count from zero while the parameters count from one, hence the
        // subtractions. The ratio sets the stages already passed against the record: stage 21 with
        // a record of 40 gives 20 / 40 = 50.0%, and stage 5 with a record of 100 gives 4 / 100 =
        // 04.0%.
        Progress._comebackCount = p_Comebacks;
        Progress.Get_DataWorldSuccess(Campaign.worldId)!.farthestSuccessStageIndex = p_Best - 1;
        Campaign.stageIndex = p_Stage - 1;
        Part<CompBattleUIStageInfo>().Refresh();
        Assert.Equal($"{p_Stage}", Game.TextOf("StageInfo/Number"));
        // Without an expected ratio the texts are not looked up and both sides are null; the next
        // assertion then checks that the node is absent.
        Assert.Equal((p_Ratio, p_BestText), p_Ratio == null ? (null, null) : (Game.TextOf("Previous/Ratio"), Game.TextOf("Previous/Best")));
        // Previous needs a comeback and a stage within the record. Stage 41 with a record of 40
        // shows Now instead, and without a comeback neither is shown.
        Assert.Equal(
            (p_Ratio != null, p_Comebacks > 0 && p_Ratio == null),
            (Game.Stage.FindActive("Previous") != null, Game.Stage.FindActive("Now") != null));
    }

    [Fact]
    public void What_was_spent_behind_a_screen_is_gone_from_the_purse()
    {
        string before = Game.TextOf("Wealth/Asset_Gold/Count");
        // The window has to cover the field while the gold changes, so that the count can only be
        // brought up to date after the return.
        CompGUIWindowManager.Instance!.Change_Window(WindowId.CommonDragonManage, true);
        Game.Frame();
        CheatActionItem_AssetCountable_Add.Run(Game.PlayerData, Game.DeviceUtcNow, AssetId.Asset_Gold, 321);
        CompGUIWindowManager.Instance.Close_Window();
        Game.Wait(0.5);
        Assert.NotEqual(before, Game.TextOf("Wealth/Asset_Gold/Count"));
    }

    [Fact]
    public void Eggs_are_written_when_a_whole_one_is_ready_or_more_fit_in()
    {
        AssetEnergy egg = Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!;
        var energy = Part<CompBattleUISpawnEnergy>();
        int most = energy.maxEnergyByTime;
        // The counts below are written by hand and compared exactly, so the eggs must not charge
        // in between.
        egg._useStopCharge = true;
        // The text counts whole eggs only, so 0.75 reads as 0, while the slider shows the
        // fraction.
        Assert.Equal(($"0 / {most}", 0.75f), Show((LongFloat)0.75f));
        Assert.Equal(($"{most} / {most}", 1), Show(most));
        // The count does not change here, so the text is blanked first; only a rewrite at the
        // start of a stage can bring it back.
        energy.spawnEnergyText.text = "";
        Campaign.Invoke_OnInitEveryStage();
        Assert.Equal($"{most} / {most}", Game.TextOf("SpawnEnergy/Energy"));

        foreach (DataAbility_AssetEnergyMaxCountByTime ability in Game.PlayerData.Get_SubPlayerData<SubPlayerData_Ability>().Get_DataAbility_List<DataAbility_AssetEnergyMaxCountByTime>(AssetId.Asset_Egg))
            ability.Apply_LevelUp(1);
        // No frame passes after the level-up, so the text has to follow the new maximum at once.
        // The count stays where Show left it.
        Assert.Equal($"{most} / {egg.MaxCountByTime}", Game.TextOf("SpawnEnergy/Energy"));
        // Without a maximum that really grew, the assertion above would also pass on the old text.
        Assert.NotEqual(most, egg.MaxCountByTime);

        (string, float) Show(LongFloat p_Energy)
        {
            egg._longFloatCount = p_Energy;
            Game.Frame();
            return (Game.TextOf("SpawnEnergy/Energy"), energy.energyBarNormal_Slider.value);
        }
    }

    [Fact]
    public void A_boosted_egg_changes_its_bar_and_tells_how_long()
    {
        Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!.Apply_Boosting(2, Game.DeviceUtcNow, 600, "Super");
        Game.Wait(1.1);
        // Of 600 seconds a little more than one has passed, so the clock reads 09m58s or 09m59s.
        Assert.Matches("^09m5[89]s$", Game.TextOf("BoostTime/Number"));
        Assert.NotNull(Game.Find("SpawnEnergy/Violet"));
        // Find throws when it has no such node to give, which serves here as proof that the
        // ordinary bar is gone.
        Assert.Throws<InvalidOperationException>(() => Game.Find("SpawnEnergy/Blue"));
    }

    [Fact]
    public void Every_place_on_the_field_is_shown_and_taken_ones_are_bright()
    {
        Ally good = Campaign.Get_Ally(AllyFlagsType.Good)!;
        // Read before the parties are cleared, so that the last assertion can show there were
        // uncommon dragons to lose.
        int uncommon = good.Get_PartyMemberCount_ByCharacterType(CharacterType.Uncommon);
        DataCharacter small = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataCharacter("dragon_common_02")!;
        good.party_List.Clear();
        good.party_List.Add(new() { partyMember_List = [.. Enumerable.Range(0, 4).Select(_ => PartyMember.Create(small))] });
        var capacity = Part<CompBattleUICapacity>();
        capacity.Refresh();
        List<CompGUIStateGroup> places = capacity.commonBasicCapaIconGroup.Get_Element_List<CompGUIStateGroup>(false);
        // The display keeps one icon for each place of the basic capacity, and just the four taken
        // ones are in the Enable state.
        Assert.Equal(
            (Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>().GetBasicCommonCapacity(), 4),
            (places.Count, places.Count(static place => place.SelectedId == "Enable")));
        Assert.Null(Game.Stage.FindActive("Uncommon"));
        Assert.True(uncommon > 0);
    }

    [Fact]
    public void Team_power_counts_only_uncommon_dragons()
    {
        Game.Frame();
        Assert.NotNull(Game.Stage.FindActive("TeamPower"));
        Campaign.Get_Ally(AllyFlagsType.Good)!.party_List.Clear();
        Game.Frame();
        Assert.Null(Game.Stage.FindActive("TeamPower"));
    }

    [Fact]
    public void The_bar_follows_the_newest_boss()
    {
        CompActor first = Spawn_Boss(), second = Spawn_Boss();
        Campaign.Invoke_OnCompActorSpawned(first);
        Campaign.Invoke_OnCompActorSpawned(second);
        Game.Wait(0.5);
        Image bar = Part<CompBattleUIBossHpBar>().hpBarImage;
        Assert.NotNull(Game.Stage.FindActive("BossHpBar")!.GetInChildren<Image>());
        // The older boss falls and reports the hit, yet the bar must stay full because it now
        // belongs to the second one.
        first.partyMember!.hp = 0;
        first.OnBeHit_CompBeHittable();
        Assert.Equal(1, bar.fillAmount);
        Campaign.Invoke_OnStageSuccess(0);
        Game.Wait(0.5);
        // The BossHpBar node itself stays active; it is the image inside that has to go.
        Assert.Null(Game.Stage.FindActive("BossHpBar")!.GetInChildren<Image>());
    }

    /// <summary>In a duel the next boss comes while the first one's end is still being told.</summary>
    [Fact]
    public void The_bar_stays_with_a_boss_who_comes_at_the_end_of_another()
    {
        CompActor first = Spawn_Boss(), second = Spawn_Boss();
        bool hasFallen = false;
        // Subscribed before the boss is announced, so this handler runs ahead of any that the
        // announcement adds, and the second boss arrives in the middle of the first one's death.
        first.OnDeath += _ =>
        {
            hasFallen = true;
            Campaign.Invoke_OnCompActorSpawned(second);
        };
        Campaign.Invoke_OnCompActorSpawned(first);
        first.AliveStatus = AliveStatus.Alive;
        // The reason is set before the status, so that it is in place for whatever reacts to the
        // change.
        first.disappearedReasonType = CompActor.DisappearedReasonType.Hit;
        first.AliveStatus = AliveStatus.Disappearing;
        Game.Until(() => hasFallen);
        Game.Wait(0.5);
        Assert.NotNull(Game.Stage.FindActive("BossHpBar")!.GetInChildren<Image>());
    }

    [Fact]
    public void The_bar_goes_with_a_boss_whose_stage_begins_again()
    {
        Campaign.Invoke_OnCompActorSpawned(Spawn_Boss());
        Campaign.Try_StageRestart();
        // The campaign may still count as playing right after the request, so the restart has to
        // be seen first; otherwise the next wait could end at once.
        Game.Until(() => Campaign.StageStatus == StageStatusType.InitializingStage);
        Game.Until(() => Campaign.IsPlaying);
        Game.Wait(0.5);
        Assert.Null(Game.Stage.FindActive("BossHpBar")!.GetInChildren<Image>());
    }

    [Fact]
    public void Nobody_announces_a_boss_who_has_fallen()
    {
        CompBeHittable.noDeathCheat = true;
        CompActor boss = Spawn_Boss();
        boss.AliveStatus = AliveStatus.Alive;
        var entrance = Campaign.Node.GetInChildren<CompGUIBossEntrance>(true)!;
        Campaign.Invoke_OnCompActorSpawned(boss);
        // The entrance must really be showing before the boss falls, or its absence afterwards
        // would prove nothing.
        Game.Until(() => entrance.IsShow, 2);
        boss.AliveStatus = AliveStatus.Disappearing;
        Game.Wait(0.1);
        Assert.False(entrance.IsShow);
    }

    /// <summary>
    /// Takes the first boss row of the table, so two calls give two actors of the same character.
    /// The pool has to exist before Spawn can draw from it by name, and the party member is
    /// attached last because the actor must be there to carry it.
    /// </summary>
    private static CompActor Spawn_Boss()
    {
        SubTableItem_Character row = JTableManager.RootTable!.Get_SubTable<SubTable_Character>().Get_ItemList(CharacterType.Boss)[0];
        JPool.Create_Pool(ResourceManager.GetPrefabPath_Actor(row.id), 1);
        CompActor actor = JPool.Spawn(
            ResourceManager.GetPoolName_Actor(row.id), Vector3.Zero, Quaternion.Identity, Vector3.One)!.Node.Get<CompActor>()!;
        actor.partyMember = PartyMember.Create_EvilPartyMember(
            new SubTableItem_EnemyInfo { characterId = row.id, levelMultiply = 1 },
            JTableManager.RootTable.Get_StageTotalInfo("Campaign_Neutral", 9)!);
        return actor;
    }
}
