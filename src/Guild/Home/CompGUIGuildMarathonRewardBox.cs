/*
 * Fills the box for one step of the marathon with its title, the missing score and a preview of
 * its gifts, then shows the parts that fit the state.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Hangs below the lantern that comes next: what it gives, and what is still missing.</summary>
public sealed class CompGUIGuildMarathonRewardBox : Component
{
    public required CompGUIStateGroup compStateGroup;
    public required Text achievementScoreTitleText, requiredScoreTitleText, requiredScoreText;
    public required CompGUIAssetGroup rewardAssetGroupComp;

    public void Init(int p_Level, long p_GuildActivityScore, CompGUIGuildMarathonRewardItem.StateType p_StateType)
    {
        PlayerData player = JPlayerDataManager.MyPlayerData;
        SubTableItem_GuildMarathonReward step = player.table.Get_SubTable<SubTable_GuildMarathonReward>().Get_Item(p_Level)!;
        requiredScoreTitleText.text = JTableManager.Get_StringFormat(Str_UI_Guild_SeasonScoreLeft, p_Level);
        // With 5000 required and 3200 reached this reads 1,800 in English. Once the step is
        // reached it is 0 or less, but then the state hides this text.
        requiredScoreText.text = (step.requiredActivityScore - p_GuildActivityScore).ToString("n0", CultureInfo.CurrentCulture);
        achievementScoreTitleText.text = JTableManager.Get_StringFormat(Str_UI_Guild_SeasonAchievementStep, p_Level);
        rewardAssetGroupComp.Set([.. player.SubPlayerData_Asset.Simulate_Pick_Recursively(step.rewardAssetId)]);
        // The enum's name is the key, so it must match the keys set in the template.
        compStateGroup.Apply($"{p_StateType}");
    }
}
