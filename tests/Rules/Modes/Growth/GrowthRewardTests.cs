/*
 * Checks how a growth reward track opens and how its notice dots light as the player's level
 * rises. The test fills a small table through Start, records the raised events, then moves the
 * player with Reach and Grant and reads counts and dots back. Growth fetches the player's growth
 * data on each use. The handlers must be attached after Start, since the item records they hang on
 * come from its rows.
 */
namespace ROzuredura.Tests.Rules.Modes.Growth;

public class GrowthRewardTests : PlayerTest
{
    private const string Key = AssetId.Asset_CrackCoin;

    private SubPlayerData_GrowthReward Growth => Get<SubPlayerData_GrowthReward>();

    [Fact]
    public void A_track_opens_for_its_asset_and_pays_as_the_level_rises()
    {
        Start(t =>
        {
            // Owning the asset opens the track; the four items then pay as many gems as their
            // level.
            t.Add("Track", new SubTableItem_GrowthRewardGroup { id = "Track", needAssetId = Key });
            for (int level = 1; level <= 4; level++)
            {
                // Level n belongs to stage index n - 1, the same shift that Reach applies.
                t.Add(level, new SubTableItem_GoddessLevel { goddessLevel = level, stageIndex = level - 1 });
                t.Add($"Item_{level}", new SubTableItem_GrowthRewardItem
                {
                    id = $"Item_{level}", groupId = "Track", playerLevel = level, assetId = AssetId.Asset_Gem, assetCount = level,
                });
            }
        });
        List<string> told = [];
        Growth.OnApplied_GroupOpened += () => told.Add("open");
        foreach (DataGrowthRewardItem item in Growth.dataItem_Dic.Values) item.OnApplied_Satisfied += () => told.Add(item.id);

        Reach(2);
        Assert.False(IsLit("Item_1"));
        Grant(Key, 1);
        // The first coin is spent on opening, so none is left. Items 1 and 2 light at once because
        // level 2 was reached before.
        Assert.Equal((0, true, true, false), (CountOf(Key), IsLit("Item_1"), IsLit("Item_2"), IsLit("Item_3")));
        Grant(Key, 1);
        Reach(3);

        // Items 1 and 2 light without a Satisfied event, as their level was reached while the
        // track was closed. The second coin finds the track open and stays with the player.
        Assert.Equal(["open", "Item_3"], told);
        Assert.Equal((1, true, true, false), (CountOf(Key), Growth.IsAnyOpen(), IsLit("Track"), Growth.IsAllTaked()));
        Assert.Equal(3, Growth.Get_DataItem("Item_3")!.Get_RewardAsset()!.Count);
    }

    private void Reach(int p_Level) => Act(() =>
    {
        // The stage has to be stored first, because the level refresh that follows derives the
        // level from it.
        Get<SubPlayerData_Campaign>().Apply_FarthestSuccessStageIndex_ForAllWorld(p_Level - 1, 1);
        Get<SubPlayerData_Basic>().Apply_Refresh_LevelUp();
    });

    private bool IsLit(string p_Id) => Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(p_Id);
}
