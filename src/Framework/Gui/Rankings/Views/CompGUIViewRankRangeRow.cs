/*
 * Shows the rank bands of a ranking, each with its range as text and the assets that a simulated
 * pick from its reward box yields. The group looks up a record by id and fills its elements from
 * the rows; each row then writes its text, look and rewards in Show. Set_CurrentRank decides which
 * look a row gets and shows it again.
 */
namespace ROzuredura;

/// <summary>What a band of ranks earns.</summary>
public sealed class CompGUIViewRankRangeRow : CompGUIView<SubTableElement_RankRangeRow>
{
    public Text? rankRangeText;
    public CompGUIAssetGroup? rewardAssetGroup;
    public GUIState normalState = new(), currentRankState = new();
    public bool isCurrent;

    public void Set_CurrentRank(SubTableElement_RankRangeRow? p_Row)
    {
        // Compares with the record shown now, and null marks no row. Show does not work the flag
        // out again, so call this after the row gets other data.
        isCurrent = p_Row != null && p_Row == Data;
        Refresh();
    }

    protected override void Show(SubTableElement_RankRangeRow p_Data)
    {
        rankRangeText?.text = Describe(p_Data);
        (isCurrent ? currentRankState : normalState).Apply();
        rewardAssetGroup?.Set([.. JPlayerDataManager.MyPlayerData.SubPlayerData_Asset.Simulate_Pick_Recursively(p_Data.rewardRandomBoxId)]);
    }

    private static string Describe(SubTableElement_RankRangeRow p_Data)
    {
        (int min, int max) = (p_Data.Get_RangeMin(), p_Data.Get_RangeMax());
        // A ratio band of 1 to 10 ends in "1%~10%". A fixed band of 3 to 3 is one rank, 4 to 10 is
        // two ranks joined by "~".
        return p_Data.rankRangeType switch
        {
            RankRangeType.Ratio => $"{JTableManager.Get_String(Str_Word_RankRangeUpperclass)} {min}%~{max}%",
            RankRangeType.Fixed when min == max => JTableManager.Get_StringFormat(Str_Word_Rank, min),
            RankRangeType.Fixed => $"{JTableManager.Get_StringFormat(Str_Word_Rank, min)}~{JTableManager.Get_StringFormat(Str_Word_Rank, max)}",
            _ => "",
        };
    }
}

/// <summary>All bands of a ranking, from the best.</summary>
public sealed class CompGUIViewRankRangeRowGroup : CompGUIView, ISet<SubTableItem_RankRange>
{
    public required CompElementGroup elementGroup;
    public string rankRangeId = "";

    public void Set(SubTableItem_RankRange? p_T)
    {
        rankRangeId = p_T?.rankRangeId ?? "";
        Refresh();
    }

    public override void Refresh()
    {
        // An id without a record fills nothing, so the elements stay as they were.
        if (JTableManager.RootTable!.Get_SubTable<SubTable_RankRange>().TryGet_Item(rankRangeId) is { } ranges)
            elementGroup.Fill(ranges.row_List, static (element, row) => element.Set(row));
    }
}
