/*
 * Sets up a player with quests for the tests that derive from it: Start_Quests must run first,
 * then OpenBoxes drives the goals and Quest and IsLit read the outcome.
 */
namespace ROzuredura.Tests.Rules.Quests;

/// <summary>Quests whose goals count treasure boxes, which a test can open at will.</summary>
public abstract class QuestTest : PlayerTest
{
    protected SubPlayerData_Quest Quests => Get<SubPlayerData_Quest>();
    protected SubPlayerData_Campaign Campaign => Get<SubPlayerData_Campaign>();

    protected QuestInfo Quest(string p_Id) => Quests.Get_QuestInfo(p_Id)!;

    /// <summary>
    /// All boxes are opened within a single Act.
    /// </summary>
    protected void OpenBoxes(int p_Count) => Act(() =>
    {
        for (int i = 0; i < p_Count; i++) Campaign.Apply_IncreaseTreasureBox();
    });

    protected bool IsLit(string p_NotiInfoId) => Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(p_NotiInfoId);

    protected void Start_Quests(params SubTableItem_Quest[] p_Rows) => Start(t =>
    {
        t.Reward("Reward", (AssetId.Asset_Gem, 1));
        foreach (SubTableItem_Quest row in p_Rows)
        {
            row.rewardAssetId = "Reward";
            // Fills in only what a row left empty, so a test that sets termsCount to 5 keeps its 5
            // and the others need two boxes.
            if (row.termsName == "") row.termsName = "GetTreasureBox";
            if (row.termsCount == 0) row.termsCount = 2;
            t.Add(row.questId, row);
        }
    });
}
