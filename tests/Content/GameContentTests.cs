/*
 * Checks the shipped tables as a whole: references, shop limits, the first quests, the ids that
 * code names, parts that nobody uses and pictures. Load builds a table with the strings of a
 * language, Rows lists its rows, and Ids digs every text out of a row by reflection. Ids takes a
 * string before it looks for a sequence, since a string is one too, and skips fields of type
 * Table, which lead out of the row. GameTextTests uses these helpers as well, so a change to them
 * reaches its tests.
 */
using System.Collections;
using System.Reflection;
using ROzuredura.Engine;
using ROzuredura.Engine.Painting;
using ROzuredura.Server;

namespace ROzuredura.Tests.Content;

/// <summary>The shipped world. Any error that it logs fails the test.</summary>
public sealed class GameContentTests : RulesTest
{
    /// <summary>Rows of these tables are there for others only.</summary>
    private static readonly Type[] Parts =
    [
        typeof(SubTable_Area), typeof(SubTable_AssetBox), typeof(SubTable_AwakeningSkill), typeof(SubTable_AwakeningSkillBundle),
        typeof(SubTable_AwakeningSkillGroup), typeof(SubTable_Chapter), typeof(SubTable_Character),
        typeof(SubTable_EvolutionSet), typeof(SubTable_Guide), typeof(SubTable_HoldEffect), typeof(SubTable_PairStat), typeof(SubTable_PureStat),
        typeof(SubTable_RandomBox), typeof(SubTable_RankRange), typeof(SubTable_RestrictionCharacter),
        typeof(SubTable_RestrictionGroup), typeof(SubTable_RestrictionShopItem), typeof(SubTable_SeedOffset), typeof(SubTable_ShopItemGroup),
        typeof(SubTable_ShopItemRestriction), typeof(SubTable_Skill), typeof(SubTable_StackBonusContentReward),
        typeof(SubTable_StackBonusPickReward), typeof(SubTable_Stage), typeof(SubTable_Stat), typeof(SubTable_TalkingSceneBasic),
        typeof(SubTable_TimerDay), typeof(SubTable_TimerWeek),
    ];

    /// <summary>Rows that the rules ask for themselves, most of them with a mode and a step in the id.</summary>
    private static readonly string[] CodeIds =
    [
        "R_DB_", SubTable_SeedOffset.CombineJump, "Reward_DealBoss_Neutral_", "Reward_Journey_", "RandomBox_RecaptureMissionGroupReward_"
    ];

    [Theory]
    [InlineData("English")]
    [InlineData("Korean")]
    public void Nothing_points_nowhere(string language)
    {
        // Both languages are checked, since a text may be missing in one of them only.
        Table table = Load(language);
        table.Check();
        table.Check_References();
    }

    [Fact]
    public void A_new_player_can_start()
    {
        PlayerData player = PlayerData.Create(
            1, Surroundings.UtcNow, Surroundings.UtcNow, 0, 12345, Load("English"), "1.0.0", "English", "KR", "KOREA",
            "Google")!;

        Assert.Equal("Campaign_Neutral", player.Get_SubPlayerData<SubPlayerData_Campaign>().CurrentWorldId);
        Assert.Equal(20, player.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!.Count);
    }

    /// <summary>Nobody pays with money here. What would be endless would be worth nothing.</summary>
    [Fact]
    public void What_costs_money_elsewhere_is_there_once_in_a_while()
    {
        Table table = Load("English");
        // InRange compares enum values by their numbers, so the tab types that lie between these
        // two pass as well.
        Assert.All(
            table.Get_SubTable<SubTable_ShopItemGroup>().tableItem_Dic.Values,
            static group => Assert.InRange(group.shopTabType, ShopTabType.Package, ShopTabType.Charge));
        // Items marked with UseCash. A new one has to be counted below and has to keep the limits
        // that follow: a stock of one, and no daily refill.
        SubTableItem_ShopItem[] free = [.. table.Get_SubTable<SubTable_ShopItem>().tableItem_Dic.Values.Where(static item => item.UseCash)];
        Assert.Equal(9, free.Length);
        Assert.All(free, static item => Assert.Equal((true, 1), (item.isLimitedStock, item.maxStock)));
        Assert.DoesNotContain(free, static item => item.resetStockType == ShopResetStockType.Daily);
    }

    [Fact]
    public void The_first_quests_bring_two_teams_for_the_league()
    {
        Table table = Load("English");
        // Takes the tutorial quests with a group index below 3 whose reward is a dragon. The cast
        // gives null for other rewards, and the next line drops them.
        IEnumerable<string> lines =
            from quest in table.Get_SubTable<SubTable_Quest>().tableItem_Dic.Values
            where quest is { questType: QuestType.Tutorial, groupIndex: < 3 }
            let dragon = table.assetSubTableItem_Dic[quest.rewardAssetId] as SubTableItem_AssetCharacter
            where dragon != null
            select table.Get_SubTable<SubTable_Character>().Get_Item(dragon.characterId)!.evolutionSetId;
        // Two stages of one evolution line count once, so six different lines are needed.
        Assert.Equal(6, lines.Distinct().Count());
    }

    [Fact]
    public void The_first_homecoming_brings_the_horn_that_the_next_quest_asks_for()
    {
        DateTime now = Surroundings.UtcNow;
        PlayerData player = PlayerData.Create(1, now, now, 0, 12345, Load("English"), "1.0.0", "English", "KR", "KOREA", "Google")!;
        // Sends the player through XML, as if he had been saved and loaded. The table is put back
        // by hand, and only then do the two Contract calls follow.
        player = XmlUtil.Deserialize<PlayerData>(player.Create_PlayerDataXmlString(), out _)!;
        player.table = Load("English");
        player.Contract();
        player.Contract_Event();
        CheatActionItem_Campaign_StageSuccess.Run(player, now, 45, 90);
        // The homecoming is paid with this ticket.
        CheatActionItem_AssetCountable_Add.Run(player, now, AssetId.Asset_ComebackTicket, 1);
        var abilities = player.Get_SubPlayerData<SubPlayerData_Ability>();
        // Checked before and after, so that it is the homecoming that opens the horn and not the
        // stages won by the cheat.
        Assert.True(abilities.IsLock<DataAbility_AssetEnergyMaxCountByTime>(AssetId.Asset_Rush));
        Assert.Equal(ActionResultType.Success, ActionItem_Campaign_Comeback.Run(player, now, false).actionResultType);
        Assert.False(abilities.IsLock<DataAbility_AssetEnergyMaxCountByTime>(AssetId.Asset_Rush));
    }

    [Fact]
    public void All_that_code_names_exists()
    {
        Table table = Load("English");

        // Goes one way only: an asset without a constant is fine, a constant without an asset is
        // not.
        Assert.Empty(Constants(typeof(AssetId)).Except(table.assetSubTableItem_Dic.Keys));
        // Here both sides have to agree, so a config row that no constant names fails too.
        Assert.Equal(Constants(typeof(ConfigId)).Order(), table.Get_SubTable<SubTable_Config>().tableItem_Dic.Keys.Order());
        // A config value of type String has to be the id of an asset.
        Assert.All(
            table.Get_SubTable<SubTable_Config>().tableItem_Dic.Values.Where(row => row.type == SubTable_Config.ConfigType.String),
            row => Assert.True(table.assetSubTableItem_Dic.ContainsKey(row.sV!), row.id));
    }

    [Fact]
    public void Every_part_is_used()
    {
        Table table = Load("English");
        // Maps each text to the rows in which it occurs, at any depth. A row turns up under its
        // own id too, which the query below has to discount.
        ILookup<string, object> uses = Rows(table)
            .SelectMany(row => Ids(row.Value).Select(id => (id, row.Value)))
            .ToLookup(use => use.id, use => use.Value);

        // A part is unused if no row but itself holds its id. An id found nowhere gives an empty
        // group, for which All is true, so it is reported as well. Rows with other than string
        // keys are passed over, and so are ids that begin with one of CodeIds.
        Assert.Empty(
            from row in Rows(table)
            where Parts.Contains(row.Table)
                && row.Key is string id
                && uses[id].All(user => user == row.Value)
                && !Array.Exists(CodeIds, start => id.StartsWith(start, StringComparison.Ordinal))
            select $"{row.Table.Name} {row.Key}");
    }

    [Fact]
    public void Every_picture_shows_what_its_name_says()
    {
        Table table = Load("English");
        // Goes by the name of the field: one with sprite or icon in it, in any case, is taken to
        // hold picture names, also in lists. Only fields of the row itself are tested by name, not
        // those of records inside it.
        IEnumerable<string> names =
            from row in Rows(table)
            from field in row.Value.GetType().GetFields()
            where field.Name.Contains("sprite", StringComparison.OrdinalIgnoreCase) || field.Name.Contains("icon", StringComparison.OrdinalIgnoreCase)
            from name in Ids(field.GetValue(row.Value))
            where name != ""
            select name;

        // A name that says nothing gets a medal with its initials.
        MethodInfo medal = Painter(EmblemBrush.Emblem(""));
        Assert.DoesNotContain(names.Distinct(), name => Painter(SpriteCatalog.Find(name)) == medal);
    }

    /// <summary>
    /// Compares the method behind the picture and not the delegate, since two medals with different
    /// initials are different delegates on one method. Paint is not public, hence the reflection;
    /// if it is renamed, this fails at run time and not when compiling.
    /// </summary>
    private static MethodInfo Painter(Sprite sprite) =>
        ((Delegate)typeof(Sprite).GetProperty("Paint", BindingFlags.Instance | BindingFlags.NonPublic)!.GetValue(sprite)!).Method;

    /// <summary>
    /// IsLiteral takes const fields and leaves out static readonly ones. The cast demands that all
    /// public constants of the type are strings.
    /// </summary>
    internal static IEnumerable<string> Constants(Type type) =>
        type.GetFields().Where(field => field.IsLiteral).Select(field => (string)field.GetRawConstantValue()!);

    /// <summary>
    /// Only the strings depend on the language. They are put in after Contract has run on the other
    /// tables.
    /// </summary>
    internal static Table Load(string language)
    {
        Table table = GameContent.Create_Table("1.0");
        table.Contract();
        table.SubTable_String = GameContent.Create_Strings(language);
        return table;
    }

    internal static IEnumerable<(Type Table, object Key, object Value)> Rows(Table table)
    {
        // The type is that of the sub table and not of the row, which is what Parts lists.
        foreach (SubTable subTable in table.subTable_Dic.Values)
            foreach (DictionaryEntry row in subTable.Rows) yield return (subTable.GetType(), row.Key, row.Value!);
    }

    /// <summary>All texts in a record, however deep.</summary>
    internal static IEnumerable<string> Ids(object? value) => value switch
    {
        null => [],
        string text => [text],
        IEnumerable items => items.Cast<object?>().SelectMany(Ids),
        _ when value.GetType().Assembly == typeof(Table).Assembly && !value.GetType().IsEnum =>
            value.GetType()
                .GetFields(BindingFlags.Instance | BindingFlags.Public)
                .Where(field => field.FieldType != typeof(Table))
                .SelectMany(field => Ids(field.GetValue(value))),
        _ => [],
    };
}
