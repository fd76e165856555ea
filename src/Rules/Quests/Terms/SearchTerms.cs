/*
 * Connects four quest conditions to the dragon search data: searches, taming tries, taming
 * successes and catches. Each pairs one event with a running total, and none reads the row's
 * string parameter, so an id there does not narrow them.
 */
namespace ROzuredura;

public sealed class QuestTermsInfo_Research(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_SearchDragon>(p_SubTableItem)
{
    protected override void Contract_Event(SubPlayerData_SearchDragon p_Search) => p_Search.OnApplied_Search += CountUp;

    /// <summary>
    /// A stored total, so it also holds searches made before Contract_Event was called.
    /// </summary>
    protected override long Get_Count(SubPlayerData_SearchDragon p_Search) => p_Search.TotalSearchCount;
}

public sealed class QuestTermsInfo_TamingTry(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_SearchDragon>(p_SubTableItem)
{
    /// <summary>
    /// The argument is dropped so that each try is one step; handing over CountUp itself could turn
    /// a long argument into the amount.
    /// </summary>
    protected override void Contract_Event(SubPlayerData_SearchDragon p_Search) => p_Search.OnApplied_TamingTry += _ => CountUp();

    protected override long Get_Count(SubPlayerData_SearchDragon p_Search) => p_Search.TotalTamingTryCount;
}

public sealed class QuestTermsInfo_TamingSuccess(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_SearchDragon>(p_SubTableItem)
{
    protected override void Contract_Event(SubPlayerData_SearchDragon p_Search) => p_Search.OnApplied_TamingSuccess += _ => CountUp();

    protected override long Get_Count(SubPlayerData_SearchDragon p_Search) => p_Search.TotalTamingSuccessCount;
}

public sealed class QuestTermsInfo_Catch(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_SearchDragon>(p_SubTableItem)
{
    /// <summary>
    /// One step per catch event, whatever its argument holds.
    /// </summary>
    protected override void Contract_Event(SubPlayerData_SearchDragon p_Search) => p_Search.OnApplied_Catch += _ => CountUp();

    protected override long Get_Count(SubPlayerData_SearchDragon p_Search) => p_Search.TotalCatchCount;
}
