/*
 * Chooses a value for each parameter of an action's Run method, so that random moves often fit the
 * player's present state. Input branches on the parameter type: strings go to Text, integers to
 * Number, longs to LongNumber, and types without a branch of their own to Record. Those helpers
 * decide by the parameter's name, and some also by the name of the action class. The draws come
 * from the shared _random, so adding or removing one changes the rest of a seeded play. Two fields
 * remember earlier picks, so that a later input can match them.
 */
using System.Reflection;

namespace ROzuredura.Tests.Rules.Actions.RandomPlay;

internal sealed partial class RandomMoves
{
    // Some inputs fit others of the same action.
    private string? _lastCharacterId;
    /// <summary>
    /// Text sets this when it picks a "TeamPresetId", and Members reads it to size a team. The
    /// start value gives Members a usable preset before the first pick. The CopyDeck case leaves it
    /// alone.
    /// </summary>
    private string _lastTeamPresetId = TeamPresetId.Campaign;

    private object? Input(ParameterInfo p_Parameter, string p_Action, PlayerData p_Player, DateTime p_UtcNow)
    {
        Type type = p_Parameter.ParameterType;
        // Cuts off the two characters of the "p_" prefix: "p_CharId" becomes "CharId", the form
        // the switches below compare with. A parameter without the prefix would lose two letters
        // of its name and fall through to the default cases.
        string name = p_Parameter.Name![2..];
        // One string in twenty is empty or "?". When Text finds nothing to pick it answers null,
        // which is passed on as an empty string.
        if (type == typeof(string)) return _random.Next(20) == 0 ? Pick(["", "?"]) : Text(name, p_Action, p_Player) ?? "";
        if (type == typeof(bool)) return _random.Next(2) == 0;
        // The server makes no nonsense, and cheats do as they are told, however long it takes.
        bool mayBeNonsense = !p_Action.StartsWith("Server", StringComparison.Ordinal) && name is not ("PickCount" or "AddStageCount");
        // One number in twenty is negative, too large or at the edge of the int range. Where
        // nonsense is ruled out, the && stops early and no random number is used up.
        if (type == typeof(int))
            return mayBeNonsense && _random.Next(20) == 0 ? Pick([-1, 1000, int.MaxValue, int.MinValue]) : Number(name, p_Action, p_Player);
        if (type == typeof(long)) return _random.Next(20) == 0 ? Pick([-1L, 0L]) : LongNumber(name, p_Player);
        if (type == typeof(short)) return (short)_random.Next(600);
        // An end date lies three days after the move, so the period is still open when the move
        // runs. Other dates are the move's own time.
        if (type == typeof(DateTime)) return name == "EndDateTime" ? p_UtcNow.AddDays(3) : p_UtcNow;
        if (type == typeof(long[])) return new long[] { _random.Next(9), 4 };
        if (type == typeof(string[])) return _random.Next(2) == 0 ? [] : new[] { "Key" };
        // Record throws for a type it does not know, so an action with a new kind of parameter
        // stops the play until a branch is added for it.
        return Record(type, name, p_Player, p_UtcNow);
    }

    /// <summary>
    /// Null means that the player or the tables have nothing of the kind. Guarded cases stand above
    /// the plain case of the same name and win when the action's class name fits: "WorldId" gives
    /// something like "DailyBoss_" plus an attribute for a daily boss action, but the current
    /// campaign world for an action that no guard matches. A name without a case gets a made-up id
    /// from "Name_0" to "Name_4".
    /// </summary>
    private string? Text(string p_Name, string p_Action, PlayerData p_Player)
    {
        var dragons = p_Player.Get_SubPlayerData<SubPlayerData_Character>();
        Table table = p_Player.table;
        // Some filters let unfit entries through on purpose: a character with a count of zero
        // passes one time in eight, and a quest with incomplete terms one time in twenty. The draw
        // is made only for unfit entries, so the number of draws depends on the player's state.
        return p_Name switch
        {
            "WorldId" when p_Action.Contains("DailyBoss", StringComparison.Ordinal) =>
                $"DailyBoss_{Pick([AttributeId.Neutral, AttributeId.Fire, AttributeId.Water, AttributeId.Tree])}",
            "WorldId" when p_Action.Contains("DealBoss", StringComparison.Ordinal) => TeamPresetId.DealBoss_Neutral,
            "WorldId" when p_Action.Contains("WorldSelect", StringComparison.Ordinal) =>
                PickOrDefault(p_Player.Get_SubPlayerData<SubPlayerData_Campaign>()._dataWorldSuccess_Dic.Keys),
            "WorldId" => p_Player.Get_SubPlayerData<SubPlayerData_Campaign>().CurrentWorldId,
            "CharacterId" when p_Action == nameof(ActionItem_Character_Catch) =>
                PickOrDefault(p_Player.Get_SubPlayerData<SubPlayerData_SearchDragon>().DataTaming_List)?.characterId,
            "CharacterId1" or "CharacterId2" => Combinable(dragons, p_Name),
            "CharId" or "CharacterId" =>
                PickOrDefault(dragons.dataCharacter_Dic.Values.Where(stage => stage.count > 0 || _random.Next(8) == 0))?.characterId,
            "EvolSetId" when p_Action.Contains("Awakening", StringComparison.Ordinal) =>
                PickOrDefault(
                    dragons.dataEvolSet_Dic.Values.Where(static line => line.Get_BestDataCharacter()!.CharSubTableItem.starCount == 7))?.evolSetId,
            "EvolSetId" or "MasterId" or "ServantId" =>
                PickOrDefault(dragons.dataEvolSet_Dic.Values.Where(static line => line.CharacterType == CharacterType.Uncommon))?.evolSetId,
            "TeamPresetId" when p_Action.EndsWith("CopyDeck", StringComparison.Ordinal) => TeamPresetId.Campaign,
            "TeamPresetId" => _lastTeamPresetId = Pick(TeamPresetId.All),
            "ArtifactId" => PickOrDefault(p_Player.Get_SubPlayerData<SubPlayerData_Artifact>().dataArtifact_Dic.Keys),
            "AssetEnergyId" => Pick(p_Player.SubPlayerData_Asset.Get_AssetList_IncludeSubClass<AssetEnergy>()).assetId,
            // The egg slows down only when the ordinary tickets run out.
            "AssetCountableId" =>
                PickOrDefault(p_Player.SubPlayerData_Asset.asset_Dic.Keys.Where(static id => id is not (AssetId.Asset_EggOpenTicket or AssetId.Asset_EggOpenTicketExtra))),
            "AssetId" => PickOrDefault(p_Player.SubPlayerData_Asset.asset_Dic.Keys),
            "AttendanceId" => PickOrDefault(table.Get_SubTable<SubTable_AttendanceNew>().tableItem_Dic.Keys),
            "ClothId" when p_Action == nameof(ActionItem_Goddess_ClothPutOn) => $"LabCloth_{_random.Next(3)}",
            "ClothId" or "GoddessClothId" => PickOrDefault(table.Get_SubTable<SubTable_GoddessCloth>().tableItem_Dic.Keys),
            "DataGrowthRewardItemId" => PickOrDefault(table.Get_SubTable<SubTable_GrowthRewardItem>().tableItem_Dic.Keys),
            "JourneyDungeonId" or "DungeonId" => PickOrDefault(table.Get_SubTable<SubTable_JourneyDungeon>().tableItem_Dic.Keys),
            "EventId" => PickOrDefault(p_Player.Get_SubPlayerData<SubPlayerData_SingularEvent>().dataEventItemDic.Keys),
            "InboxItemKey" => PickOrDefault(p_Player.SubPlayerData_Asset.Get_AssetList<AssetInboxItem>())?.Key,
            "NotiInfoId" => PickOrDefault(p_Player.SubPlayerData_Noti.notiInfo_Dic.Keys),
            "QuestId" => PickOrDefault(
                p_Player.Get_SubPlayerData<SubPlayerData_Quest>().QuestInfo_Dic.Values.Where(quest => quest.IsTermsComplete || _random.Next(20) == 0))?.QuestId,
            "RandomBoxId" => Pick(["RandomRare", "RandomEpic", "SpecialReward"]),
            "RankRangeId" => "RankRange",
            "ShopItemId" when p_Action.Contains("Goddess", StringComparison.Ordinal) =>
                PickOrDefault(table.Get_SubTable<SubTable_GoddessShop>().tableItem_Dic.Keys),
            "ShopItemId" when p_Action == nameof(ServerActionItem_Shop_Refund) =>
                PickOrDefault(p_Player.Get_SubPlayerData<SubPlayerData_Shop>().DataPurchaseInfo_List)?.shopItemId,
            "ShopItemId" => PickOrDefault(table.Get_SubTable<SubTable_ShopItem>().tableItem_Dic.Keys),
            "StackBonusId" => "StackBonus",
            "TransactionId" => $"Transaction_{_random.Next(100)}",
            _ => $"{p_Name}_{_random.Next(5)}",
        };
    }

    /// <summary>The second dragon is the first one's like when there are two of them.</summary>
    private string? Combinable(SubPlayerData_Character p_Dragons, string p_Name)
    {
        // Seven times in eight the second id repeats the first, which relies on CharacterId1 being
        // made before CharacterId2. The eighth time a fresh dragon is picked, which mostly does
        // not match.
        if (p_Name == "CharacterId2" && _random.Next(8) > 0) return _lastCharacterId;
        // Only dragons held at least twice qualify, so the same id can be named for both inputs.
        // With none of them the field becomes null, and the input an empty string.
        return _lastCharacterId = PickOrDefault(
            p_Dragons.dataCharacter_Dic.Values.Where(static stage => stage.count > 1 && stage.characterId.StartsWith("dragon", StringComparison.Ordinal)))?.characterId;
    }

    /// <summary>
    /// The upper bound of Next is exclusive, so the default gives 1 to 3 and "Phase" gives -1 to 2.
    /// A marathon level is one or two above the last one taken, so both the next level and a
    /// skipped one are tried. A skill index is 0 for SkillLevelUp, and 0 or 1 elsewhere.
    /// </summary>
    private int Number(string p_Name, string p_Action, PlayerData p_Player) => p_Name switch
    {
        "StageIndex" when p_Action.StartsWith("ActionItem_Campaign", StringComparison.Ordinal) =>
            p_Player.Get_SubPlayerData<SubPlayerData_Campaign>().CurrentStageIndex,
        "StageIndex" when p_Action.Contains("WorldBoss", StringComparison.Ordinal) => 0,
        "StageIndex" => _random.Next(4),
        "Day" => p_Player.Get_SubPlayerData<SubPlayerData_Attendance>().currentDay,
        "MarathonRewardLevel" => p_Player.Get_SubPlayerData<SubPlayerData_Guild>().activityScore_LastGetMarationRewardLevel + _random.Next(1, 3),
        "AddCount" => _random.Next(1, 500),
        "Phase" => _random.Next(-1, 3),
        "SlotIndex" or "Index" or "SkillGroupIndex" => _random.Next(2),
        "SkillIndex" => _random.Next(p_Action == nameof(ActionItem_Character_SkillLevelUp) ? 1 : 2),
        _ => _random.Next(1, 4),
    };

    /// <summary>
    /// "Uid" falls back to zero when the secret market is empty. "ConsumeCount" is long.MaxValue
    /// half of the time; otherwise its guard fails and the default gives 0 to 2999.
    /// </summary>
    private long LongNumber(string p_Name, PlayerData p_Player) => p_Name switch
    {
        "Uid" => PickOrDefault(p_Player.Get_SubPlayerData<SubPlayerData_SecretMarket>().dataSecretMarketItem_Dic.Keys),
        "ConsumeCount" when _random.Next(2) == 0 => long.MaxValue,
        "GuildActivityScore" => _random.NextInt64(600),
        _ => _random.NextInt64(3000),
    };
}
