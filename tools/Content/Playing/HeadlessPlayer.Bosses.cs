/*
 * Plays boss fights and journeys for a simulated player. Each mode checks that its content is
 * open, saves a team, and lets the battle simulation decide how far that team gets. Start and end
 * actions then carry the result into the player's data, with simulated time passing between them,
 * and the diary records it. The team must be saved before any forecast, because the simulation
 * reads it back by preset or world id.
 */
namespace ROzuredura.Authoring;

internal sealed partial class HeadlessPlayer
{
    /// <summary>The highest step that can be won, of the boss whose steps are fewest so far.</summary>
    private void FightDailyBosses()
    {
        if (!Knows("DailyBoss")) return;
        var bosses = Player.Get_SubPlayerData<SubPlayerData_DailyBoss>();
        while (bosses.Get_ChallengeTicket().Count > 0)
        {
            // Chosen anew each round, so a boss that moves up a step can hand the next ticket to
            // another; on a tie the first row wins. At least one row must be enabled for the
            // weekday, since the result is dereferenced at once.
            string worldId = _table.Get_SubTable<SubTable_DailyBossAttribute>().tableItem_Dic.Values
                .Where(row => row.IsEnableDay(Now.DayOfWeek))
                .MinBy(row => bosses.Get_StepIndex(row.attributeId))!.worldId;
            Form(worldId);
            int open = bosses.Get_StepIndex(_table.Get_SubTable<SubTable_World>().Get_Item(worldId)!.mainAttributeId);
            // Tries downwards from the open step and stops at the first win: with open at 3 it
            // tests 3, 2, 1, 0, and -1 means that none can be won.
            int step = Enumerable.Range(0, open + 1).Reverse().FirstOrDefault(step => Wins(worldId, step), -1);
            // Leaves the whole method, not just the round, because a fight that never started
            // gives the loop nothing new to choose from.
            if (step < 0 || ActionItem_DailyBoss_Start.Run(Player, Now, worldId, step).actionResultType != ActionResultType.Success) return;
            Pass(25);
            ActionItem_DailyBoss_Success.Run(Player, Now, 250);
            Meet($"boss {worldId} {step}");
            Diary.Fight("Lair", step + 1, _table.Get_SubTable<SubTable_World>().Get_Item(worldId)!.StageCount);
        }
    }

    /// <summary>
    /// Spends duel tickets until none is left or a start is refused. The team is formed once,
    /// before the loop, and fights the same stage each time.
    /// </summary>
    private void FightDuels()
    {
        const string worldId = "DealBoss_Neutral";
        if (!Knows("DealBoss")) return;
        Form(worldId);
        StageTotalInfo duel = _table.Get_StageTotalInfo(worldId, 0)!;
        int timeLimit = _table.Get_ConfigInt(ConfigId.DealBossMode_TimeLimit);
        while (CountOf(AssetId.Asset_DealBossTicket) > 0
            && ActionItem_DealBoss_Start.Run(Player, Now, worldId).actionResultType == ActionResultType.Success)
        {
            List<double> phases = _battle.Fight(GetTeam(worldId), duel, timeLimit, isTimedPerWave: true);
            // Phases of 30, 40 and 45 seconds sum to 115; with 20 added that is 135, so the clock
            // moves by the cap of 120.
            Pass(Math.Min(120, phases.Sum() + 20));
            ActionItem_DealBoss_End.Run(Player, Now, worldId, phases.Count - 1, (long)_battle.GetDamage(GetTeam(worldId), duel, timeLimit));
            Meet($"duel {phases.Count}");
            Diary.Fight("Legend", phases.Count, duel.stageSubTableItem.spawnInfo_List.Count);
        }
    }

    /// <summary>The highest step that he may try and can win.</summary>
    private void FightWorldBoss()
    {
        var boss = Player.Get_SubPlayerData<SubPlayerData_WorldBoss>();
        if (!Knows("WorldBoss") || !boss.IsActiveWorldBoss(Now) || !Player.Get_SubPlayerData<SubPlayerData_Quest>().IsCompleteTutorial()) return;
        Form(TeamPresetId.WorldBoss);
        SubTableItem_WorldBossConfig row = boss.GetWorldBossInfo(boss.worldBossId).worldBossConfigSubTableItem!;
        // Counting gives the highest permitted index only while the list is ordered by needed
        // level. With needs of 1, 10 and 20, level 12 counts two stages and starts at step 1; -1
        // means that his level opens none.
        int step = row.stageList.Count(stage => stage.needPlayerLevel <= Basic.Level) - 1;
        while (step >= 0 && !Wins(row.worldId, step, TeamPresetId.WorldBoss, ConfigId.WorldBossMode_TimeLimit)) step--;
        if (step < 0 || ActionItem_WorldBoss_Start.Run(Player, Now, step).actionResultType != ActionResultType.Success) return;
        Pass(60);
        ActionItem_WorldBoss_End.Run(Player, Now, step, true);
        Meet($"world boss {step}");
        Diary.Fight("World boss", step + 1, row.stageList.Count);
    }

    /// <summary>Two dragons for each of the three roads.</summary>
    private void Travel()
    {
        if (!Knows("Journey")) return;
        var journey = Player.Get_SubPlayerData<SubPlayerData_Journey>();
        List<string> travellers = [.. GetBestDragons().Take(6).Select(dragon => dragon.characterId)];
        if (travellers.Count < 6 || journey.IsAllEnteredDungeon()) return;
        foreach ((int i, DataJourneyDungeon dungeon) in journey.dataDungeon_Dic.Values.Index().ToList())
        {
            string worldId = dungeon.SubTableItem.worldId;
            // Pairs the best with the last of the six: 0 with 5, 1 with 4, 2 with 3, so no dragon
            // is shared among three dungeons.
            ActionItem_Character_SaveTeam.Run(Player, Now, worldId, [travellers[i], travellers[5 - i]]);
            if (ActionItem_Journey_Start.Run(Player, Now, dungeon.id).actionResultType != ActionResultType.Success) return;
            int step = 0;
            while (step < _table.Get_SubTable<SubTable_World>().Get_Item(worldId)!.StageCount && Wins(worldId, step)) step++;
            Pass(10 * step + 10);
            // The action takes the index of the last step won, while step counts the wins: three
            // wins send 2, none sends -1.
            ActionItem_Journey_End.Run(Player, Now, step - 1);
            Meet($"journey {step}");
            Diary.Fight("Journey", step, _table.Get_SubTable<SubTable_World>().Get_Item(worldId)!.StageCount);
        }
        while (ActionItem_Journey_GetRatingReward.Run(Player, Now).actionResultType == ActionResultType.Success) { }
    }

    /// <summary>
    /// A step is won when the fight returns as many entries as the stage has waves. Without a
    /// preset the team is looked up under the world id, so that team must have been saved first.
    /// </summary>
    private bool Wins(string worldId, int step, string? presetId = null, string timeLimitId = ConfigId.CampaignMode_TimeLimit)
    {
        StageTotalInfo stage = _table.Get_StageTotalInfo(worldId, step)!;
        return _battle.Fight(GetTeam(presetId ?? worldId), stage, _table.Get_ConfigInt(timeLimitId)).Count == stage.stageSubTableItem.spawnInfo_List.Count;
    }
}
