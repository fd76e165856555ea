/*
 * Runs quest conditions against a real player and compares what they report with what they read. A
 * case lists its deeds as text; the theory splits them, and Do turns each into calls on the
 * player's data while the condition listens. Progress is summed from the condition's events,
 * whereas the state is asked for once at the end. Describe serves the separate check of texts that
 * depend on the step.
 */
using ROzuredura.Tests.Rules.Dragons;

namespace ROzuredura.Tests.Rules.Quests;

public class QuestTermsTests : DragonTest
{
    private SubPlayerData_Campaign Campaign => Get<SubPlayerData_Campaign>();
    private SubPlayerData_SearchDragon Search => Get<SubPlayerData_SearchDragon>();

    /// <summary>What a condition makes of some deeds: the progress it reports, and what it then reads from the player's state.</summary>
    [Theory]
    [InlineData("CampaignStageClear", "Campaign_Neutral", 4, "clear Campaign_Neutral 3, clear Campaign_Fire 6, clear Campaign_Neutral 6, rush Campaign_Neutral 9", 2, 1)]
    [InlineData("CampaignStageClear", "Campaign_Fire", 0, "", 0, 0)]
    [InlineData("CampaignStageClear", "", 4, "clear Campaign_Neutral 3, clear Campaign_Fire 6, rush Campaign_Neutral 9", 2, 1)]
    [InlineData("EnterCampaignWorld", "Campaign_Fire", 0, "enter Campaign_Fire, enter Campaign_Water", 1, 1)]
    [InlineData("EnterCampaignWorld", "", 0, "enter Campaign_Fire, enter Campaign_Water", 2, 2)]
    [InlineData("Comeback", "", 0, "comeback, comeback", 2, 2)]
    [InlineData("UseRush", "", 0, "rush Campaign_Neutral 9", 1, 1)]
    [InlineData("GetTreasureBox", "", 0, "box, box, box", 3, 3)]
    [InlineData("ClearDailyBoss", "DailyBoss_Fire", 1, "boss DailyBoss_Fire 0, boss DailyBoss_Fire 1, boss DailyBoss_Water 1", 1, 1)]
    [InlineData("ClearDailyBoss", "", 1, "boss DailyBoss_Fire 0, boss DailyBoss_Fire 1, boss DailyBoss_Water 0", 1, 1)]
    [InlineData("ClearDailyBoss", "", 0, "", 0, -1)]
    [InlineData("EnterDailyBoss", "DailyBoss_Fire", 0, "boss DailyBoss_Fire 0, boss DailyBoss_Water 0", 1, 1)]
    [InlineData("EnterDailyBoss", "", 0, "boss DailyBoss_Fire 0, boss DailyBoss_Water 0", 2, 2)]
    [InlineData("DealBossAchieveDeal", "", 0, "deal 999, deal 1000, deal 1001", 2, 1001)]
    [InlineData("Research", "", 0, "search, search", 2, 2)]
    [InlineData("TamingTry", "", 0, "tame, tame", 2, 2)]
    [InlineData("TamingSuccess", "", 0, "tame, tame", 2, 2)]
    [InlineData("Catch", "", 0, "catch", 1, 1)]
    [InlineData("OpenEgg", "", 0, "hatch, hatch", 2, 2)]
    [InlineData("CombineDragon", "dragon_common_01", 0, "combine dragon_common_01 dragon_common_02, combine dragon_common_02 dragon_common_01", 1, 1)]
    [InlineData("CombineDragon", "", 0, "combine dragon_common_01 dragon_common_02, combine dragon_common_02 dragon_common_01", 2, 2)]
    [InlineData("CreateUncommonDragonByCombine", "", 0, "uncommon fire_1", 1, 1)]
    [InlineData("CreateDragon", "fire_1", 0, "gain fire_1 3, gain fire_2 1", 3, 3)]
    [InlineData("LevelUpCommonDragon", "", 0, "level dragon_common_01 2, level dragon_common_02 5, level Fire 1", 7, 7)]
    [InlineData("LevelUpCommonDragon", "dragon_common_01", 0, "level dragon_common_01 2, level dragon_common_02 5", 2, 2)]
    [InlineData("LevelUpUncommonDragon", "", 0, "level Fire 2, level Water 3, level dragon_common_01 1", 5, 5)]
    [InlineData("LevelUpUncommonDragon", "fire_2", 0, "level Fire 2, level Water 3", 2, 2)]
    [InlineData("UncommonDragonLevel", "fire_1", 3, "level Fire 1, level Fire 1, level Water 2, level Fire 1", 1, 1)]
    [InlineData("UncommonDragonLevel", "water_1", 3, "level Water 5", 0, 1)]
    [InlineData("CommonDragonMaxLevel", "", 0, "level dragon_common_01 1999, level dragon_common_02 5", 1, 1)]
    [InlineData("UncommonDragonMaxLevel", "fire_1", 0, "level Fire 1999", 1, 1)]
    [InlineData("SkillLevelUp", "", 0, "skill, skill", 2, 2)]
    [InlineData("LevelUpArtifact", "", 0, "artifact, artifact", 2, 2)]
    [InlineData("UnlockGoddessShopItem", "CommonCapacity", 0, "lab CommonCapacity, lab CommonCapacity, lab UncommonCapacity", 1, 1)]
    [InlineData("UnlockGoddessShopItem", "UncommonCapacity", 0, "lab CommonCapacity", 0, 0)]
    [InlineData("ChangeNickName", "", 0, "name", 1, 1)]
    public void Conditions_count_deeds_and_read_the_state(string p_Terms, string p_Id, int p_Int, string p_Deeds, int p_Progress, long p_State)
    {
        // The taming chances of 100 make the outcome certain, so two "tame" deeds must give
        // exactly two successes.
        Start(t => t
            .Skill("fire_1", Skill("Claw", 10))
            .Artifact("Sword", 1, row => TableFixture.Buff(row, StatType.Damage, 1))
            .Artifact("Unheld", 1, row => TableFixture.Buff(row, StatType.Damage, 1))
            .Add("fire_1", new SubTableItem_Search
            {
                characterId = "fire_1", isFirstAppearance1 = true, isFirstAppearance2 = true, firstAppearanceWeight = 1, appearanceWeight = 1,
                firstTamingChance = 100, tamingChance = 100,
            })
            .Add(0, new SubTableItem_SearchDragonTamingEffect { weightOnSuccess = 1, weightOnFail = 1 }));
        // Sword has to be held before the "artifact" deed can raise it; Unheld stays in the table
        // without being added.
        Act(() => Get<SubPlayerData_Artifact>().Get_DataArtifact("Sword")!.Apply_Add(1));
        // Starting the boss comes first because the "deal" deed takes its record for granted.
        Get<SubPlayerData_DealBoss>().Apply_Start("DealBoss_Neutral");

        // The limit of 1000 is the same in all cases and matters for deals: of 999, 1000 and 1001
        // two reach it, so progress is 2, while the state is the recorded amount, 1001.
        QuestTermsInfo terms = QuestTermsInfo.Create(new() { termsName = p_Terms, paramString = p_Id, paramInt = p_Int, paramLong = 1000 })!;
        long progress = 0;
        terms.OnCountUpEvent += value => progress += value;
        // Listening starts after the setup, so the artifact added above is not counted, and after
        // the handler is attached, so no progress is lost.
        terms.Contract_Event(Player);
        // An empty text gives no deeds at all, which lets a case read the untouched state, such as
        // -1 for a daily boss nobody has beaten.
        foreach (string deed in p_Deeds.Split(", ", StringSplitOptions.RemoveEmptyEntries))
        {
            // "level Fire 2" becomes a deed, an id and a value; words that are missing, as in
            // "box", arrive as empty strings.
            string[] words = deed.Split(' ');
            Act(() => Do(words[0], words.ElementAtOrDefault(1) ?? "", words.ElementAtOrDefault(2) ?? ""));
        }

        // The two numbers can differ. For stage 4 in Campaign_Neutral, the clear at 3 falls short
        // and the Fire clear is another world, so the clear at 6 and the rush at 9 give progress
        // 2, but the state reads 1. Raising Water by 5 at once reports 0 for level 3 while the
        // state is already 1.
        Assert.Equal((p_Progress, p_State), (progress, terms.Get_Count(Player)));
    }

    [Fact]
    public void Texts_name_the_stage_and_the_grade_that_a_step_asks_for()
    {
        Start(t => t.Text("Desc", "Now {0}"));
        // In step 2 the target is 9 + 5 = 14. The stage text shows it one higher, as 15, and the
        // level text on the next line shows it unchanged.
        Assert.Equal("Now 15", Describe("CampaignStageClear", 9, 5, ""));
        Assert.Equal("Now 14", Describe("UncommonDragonLevel", 9, 5, ""));
        // A common dragon is told by its position in the array plus one, so index 1 reads 2. For
        // fire_1 the whole text is empty, and a combination without an id leaves the placeholder
        // standing.
        Assert.Equal("Now 2", Describe("CreateDragon", 0, 0, CharacterId.CommonDragonIdArray[1]));
        Assert.Equal("", Describe("CreateDragon", 0, 0, "fire_1"));
        Assert.Equal("Now 3", Describe("CombineDragon", 0, 0, CharacterId.CommonDragonIdArray[2]));
        Assert.Equal("Now {0}", Describe("CombineDragon", 0, 0, ""));
    }

    [Fact]
    public void A_quest_whose_condition_does_not_exist_is_left_out()
    {
        Start(t => t.Add("Odd", new SubTableItem_Quest { questId = "Odd", questType = QuestType.Achievement, termsName = "Nothing" }));
        Assert.Null(Get<SubPlayerData_Quest>().Get_QuestInfo("Odd"));
        // The condition's name is appended to a class name prefix and looked up as a type. When
        // none is found, the quest is dropped with this one error and the start still goes
        // through.
        Assert.Equal(["해당 Type이 존재하지 않습니다. TypeName : ROzuredura.QuestTermsInfo_Nothing"], TakeErrors());
    }

    private string Describe(string p_Terms, int p_Int, int p_AddPerStep, string p_Id)
    {
        SubTableItem_Quest row = new()
        {
            termsName = p_Terms, paramInt = p_Int, paramAddPerStep = p_AddPerStep, paramString = p_Id,
            strId_Desc = "Desc",
        };
        // The row is linked to the tables before the condition is made from it, since its
        // description is only an id into the text table.
        row.Contract(Player.table);
        QuestTermsInfo terms = QuestTermsInfo.Create(row)!;
        // Step 2 makes paramAddPerStep count once.
        terms.Step = 2;
        return terms.Desc;
    }

    /// <summary>
    /// Carries out one deed. The meaning of the two words depends on the deed: p_Id may be a world,
    /// a boss, a dragon, a line or, for "deal", an amount. An unknown deed falls through the switch
    /// without an effect, so a misspelt case shows up only in its numbers.
    /// </summary>
    private void Do(string p_Deed, string p_Id, string p_Value)
    {
        // Deeds whose second word is an id, such as "combine", get 0 here and use p_Value itself.
        int value = int.TryParse(p_Value, null, out int number) ? number : 0;
        switch (p_Deed)
        {
            case "clear":
                // The current world is set first because the success record is fetched without
                // naming a world. "clear Campaign_Neutral 3" then stores 3 as the success and
                // passes 4 on as the current stage.
                Campaign._currentWorldId = p_Id;
                SubPlayerData_Campaign.DataWorldSuccess world = Campaign.Get_DataWorldSuccess()!;
                world.currentSuccessStageIndex = world.farthestSuccessStageIndex = value;
                Campaign.Apply_CurrentStage(value + 1);
                Campaign.InvokeSuccess(p_Id, value + 1, 10);
                break;
            case "enter": Campaign.Apply_CurrentWorld(p_Id); break;
            case "rush": Campaign.Apply_RushFinish(p_Id, value); break;
            case "comeback": Campaign.Apply_Comeback("Campaign_Neutral", 5, false); break;
            case "box": Campaign.Apply_IncreaseTreasureBox(); break;
            case "boss":
                // Start and success together let one deed serve both the entering and the clearing
                // conditions.
                Get<SubPlayerData_DailyBoss>().Apply_Start(p_Id, value);
                Get<SubPlayerData_DailyBoss>().Apply_Success(10, out _, out _);
                break;
            case "deal":
                // The record is overwritten, not raised to a maximum, so a case must list its
                // amounts in rising order if it expects the best one. It is written before the
                // event, so listeners already find the new amount.
                Get<SubPlayerData_DealBoss>().Get_DataRecord("DealBoss_Neutral")!.bestDealAmount = int.Parse(p_Id, null);
                Get<SubPlayerData_DealBoss>().Invoke_OnApplied_StageEnd(int.Parse(p_Id, null));
                break;
            case "search": Search.Apply_Search(); break;
            case "tame": Search.Apply_Taming(0, out _); break;
            case "catch": Search.Apply_Catch("fire_1"); break;
            case "hatch": Characters.Apply_CommonSpawnCountAdd(1); break;
            case "combine":
                // Two counters are kept, one for the pair and one for all combinations. A
                // condition with an id looks at the first dragon of the pair: 01 with 02 and then
                // 02 with 01 count once for 01, but twice without an id.
                Characters.Apply_CombineCount(p_Id, p_Value);
                Characters.Apply_CommonCombineCountAdd();
                break;
            case "uncommon": Characters.Apply_UncommonCombineCount(p_Id, 1); break;
            case "gain": Stage(p_Id).Apply_Add_Count(value, true); break;
            // Three steps of experience make a level here, so "level dragon_common_01 2" is six
            // steps and counts as 2.
            case "level": Line(p_Id).Apply_ExpStepUp(value * 3); break;
            case "skill": Stage("fire_1").dataSkill_List[0].Apply_Level_Up(1); break;
            case "artifact": Get<SubPlayerData_Artifact>().Get_DataArtifact("Sword")!.Apply_Level_Up(1); break;
            case "lab": Get<SubPlayerData_GoddessShop>().Get_DataGoddessShopItem(p_Id)!.Apply_Upgrade_Level(1); break;
            case "name": Player.Apply_Nickname("Other"); break;
        }
    }
}
