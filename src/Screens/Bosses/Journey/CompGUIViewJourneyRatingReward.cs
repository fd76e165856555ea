/*
 * Draws a row of bundles for one rating: an outline for each bundle the rating grants and a full
 * one for each still to be opened. The numbers come from the player's record when usePlayerData is
 * set, and otherwise from whoever filled the fields.
 */
namespace ROzuredura;

/// <summary>The bundles that the milestones of all three roads have earned together: full ones, and the places of those that were opened.</summary>
public sealed class CompGUIViewJourneyRatingReward : CompGUIView
{
    public required Func<Node>[] rewardMarkTemplates;
    public CompElementGroup? rewardMarkEmptyGroup, rewardMarkGroup;
    public Text? ratingText;
    public GUIState openState = new(), closeState = new(), takedState = new();
    public bool usePlayerData, isOpen;
    public int markIndex, rewardCount = 2, gettableCount = 2;

    public override void Refresh()
    {
        if (usePlayerData) Read_PlayerData();
        ratingText?.text = $"{markIndex + 1}";
        (!isOpen ? closeState : gettableCount != 0 ? openState : takedState).Apply();
        // The number and the state above are applied even where no rows are wired.
        if (rewardMarkEmptyGroup == null || rewardMarkGroup == null) return;
        rewardMarkEmptyGroup.Get_Element_List(rewardCount);
        rewardMarkGroup.Clear();
        // The index is held within the templates, so 13 with twelve templates takes the last, 11.
        // There must be at least one template, or Clamp throws.
        rewardMarkGroup.template = rewardMarkTemplates[Math.Clamp(markIndex, 0, rewardMarkTemplates.Length - 1)];
        rewardMarkGroup.Get_Element_List(gettableCount);
    }

    private void Read_PlayerData()
    {
        var journey = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Journey>();
        SubTableItem_JourneyRating? row = journey.Get_CurrentRatingSubTableItem();
        isOpen = row != null;
        // Without a current rating the old numbers stay, and isOpen alone selects the closed
        // state.
        if (row != null) (markIndex, rewardCount, gettableCount) = (row.index, row.rewardCount, journey.gettableRewardCount);
    }
}
