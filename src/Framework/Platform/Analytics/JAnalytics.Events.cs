/*
 * Connects the player's data to analytics, so that progress, dragons, campaign and boss results
 * are sent without the game code asking for it. Contract_Event runs when player data has been
 * initialized and attaches a handler to each part of that data. The handlers build their values,
 * partly through Send_Dragon and Place, and hand them to Send. It also registers the summing of
 * asset changes that runs before requests.
 */
namespace ROzuredura;

/// <summary>What the player's data tells by itself.</summary>
public sealed partial class JAnalytics
{
    private void Contract_Event()
    {
        // Send drops events in the editor anyway, so nothing is subscribed there.
        if (Stage.Current.App.IsEditor) return;
        RulesLog.Info("JAnalytics : Contract_Event() start!");
        PlayerData player = Player;
        var basic = player.Get_SubPlayerData<SubPlayerData_Basic>();
        basic.OnApplied_Level += () => Send("player_level", new() { ["level"] = basic.Level });
        var search = player.Get_SubPlayerData<SubPlayerData_SearchDragon>();
        search.OnApplied_Catch += static dragon => Send_Dragon("char_catch", dragon);
        search.OnApplied_TamingSuccess += static dragon => Send_Dragon("char_Taming", dragon);
        player.Get_SubPlayerData<SubPlayerData_Character>().OnApplied_UncommonCombineCount += static dragon => Send_Dragon("char_get_uncommon_combine", dragon);

        var campaign = player.Get_SubPlayerData<SubPlayerData_Campaign>();
        campaign.OnApplied_Fail += static (world, stage) => Send("campaign_fail", Place(world, stage));
        // Place's two values are copied into a new dictionary, to which the third is added.
        campaign.OnApplied_Comeback += static (world, stage, withGem) => Send("campaign_comeback", new(Place(world, stage)) { ["gem"] = $"{withGem}" });
        var dailyBoss = player.Get_SubPlayerData<SubPlayerData_DailyBoss>();
        // The cast cuts off the fraction, so 12.9 is sent as 12.
        dailyBoss.OnApplied_Success += static (world, stage, duration) =>
            Send("dailyboss_success", new(Place(world, stage)) { ["multipiled_duration"] = (int)duration });
        dailyBoss.OnApplied_Fail += static (world, stage) => Send("dailyboss_fail", Place(world, stage));
        var dealBoss = player.Get_SubPlayerData<SubPlayerData_DealBoss>();
        // The world is read when the event fires, not when the handler is attached, so the event
        // name follows the world that is current then. Without a record for it nothing is sent.
        dealBoss.OnApplied_BestDealAmountChanged += () =>
        {
            if (dealBoss.Get_DataRecord(dealBoss.CurrentWorldId) is { } record)
                Send($"dealboss_{dealBoss.CurrentWorldId}", new() { ["deal"] = record.bestDealAmount });
        };
        // The egg asset must already be present in the player's data. Only the start of the debuff
        // is sent, not its end.
        player.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!.OnApplied_Debuff += static isOn =>
        {
            if (isOn) Send("asset_egg_debuff", []);
        };
        // Removing before adding keeps a single registration when player data is initialized
        // again; with two, the same sums would be sent twice.
        JWWW.RequestExecutorOnRequest.Remove_OnRequestBeforeSendAction(Send_TracedAssets);
        JWWW.RequestExecutorOnRequest.Add_OnRequestBeforeSendAction(Send_TracedAssets);
    }

    /// <summary>
    /// An id that the character table does not know sends nothing.
    /// </summary>
    private static void Send_Dragon(string p_Name, string p_CharacterId)
    {
        if (Player.table.Get_SubTable<SubTable_Character>().Get_Item(p_CharacterId) is { } dragon)
            Send(p_Name, new() { ["char_id"] = p_CharacterId, ["char_type"] = $"{dragon.characterType}", ["char_rarity"] = $"{dragon.rarityId}" });
    }

    private static Dictionary<string, object> Place(string p_WorldId, int p_StageIndex) => new() { ["world_id"] = p_WorldId, ["stage_index"] = p_StageIndex };
}
