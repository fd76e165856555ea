/*
 * Places one quest within an ordered group and reads its state from the group's shared progress
 * number. Taking the reward raises that number, which completes this step and lets the next one
 * open. With progress 2, steps 0 and 1 are complete, step 2 can be open, and step 3 is neither.
 */
namespace ROzuredura;

/// <summary>One step of a group whose steps follow each other and end in a group reward.</summary>
public sealed class QuestInfo_Recapture(PlayerData p_PlayerData, SubTableItem_Quest p_SubTableItem, QuestTermsInfo p_TermsInfo)
    : QuestInfo(p_PlayerData, p_SubTableItem, p_TermsInfo)
{
    public DataRecapture DataRecapture => _subPlayerData_Quest.Get_DataRecapture(GroupIndex)!;
    public int GroupIndex => _subTableItem.groupIndex;
    public int TableProgress => _subTableItem.progress;
    public int TableProgressNum => TableProgress + 1;
    public int TotalProgressCount => _subPlayerData_Quest.Get_RecaptureTotalProgressCount(GroupIndex);
    /// <summary>
    /// Steps count from 0: in a group of 3, step 2 has number 3 and is the last.
    /// </summary>
    public bool IsLastProgressInGroup => TableProgressNum == TotalProgressCount;

    public override bool IsOpen =>
        _subPlayerData_Quest.currentRecaptureGroupIndex >= GroupIndex && DataRecapture.progress == TableProgress && IsEnoughGoddessLevel;
    public override bool IsOnCounting => IsOpen && !IsComplete && !IsTermsComplete;
    public override bool IsComplete => TableProgress < DataRecapture.progress;

    /// <summary>
    /// Counts the table's rows on every call, whereas TotalProgressCount asks the quest part.
    /// </summary>
    public int Get_TotalProgressCount() => _playerData.table.Get_SubTable<SubTable_Quest>().tableItem_Dic.Values
        .Count(row => row.questType == QuestType.Recapture && row.groupIndex == GroupIndex);

    public override List<Asset>? Apply_Take_Reward()
    {
        DataRecapture.progress++;
        return Take_RewardAsset();
    }
}
