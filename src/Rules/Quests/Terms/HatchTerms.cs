/*
 * Measures quests about spawning, combining and gaining dragons, all on the character data. Each
 * class pairs an event with a stored counter, and where a dragon's id is optional both sides
 * narrow to it only when it is given. Texts refer to a common dragon by its number from
 * Get_CommonDragonNum.
 */
namespace ROzuredura;

public sealed class QuestTermsInfo_OpenEgg(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_Character>(p_SubTableItem)
{
    public override string SubDesc => Format(_subTableItem.StrSubDesc, Get_TermsCount());

    protected override void Contract_Event(SubPlayerData_Character p_Characters) => p_Characters.OnApplied_CommonSpawnCount += CountUp;

    protected override long Get_Count(SubPlayerData_Character p_Characters) => p_Characters.CommonSpawnCount;
}

public sealed class QuestTermsInfo_CombineDragon(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_Character>(p_SubTableItem)
{
    /// <summary>
    /// Without an id there is no number to fill in, so the text is shown as it stands.
    /// </summary>
    public override string Desc => HasStringParam ? Format(_subTableItem.StrDesc, Get_CommonDragonNum()) : base.Desc;
    public override string SubDesc => Format(_subTableItem.StrSubDesc, Get_TermsCount());

    /// <summary>
    /// The id is matched against the dragon that the combination removes, not the one it yields.
    /// </summary>
    protected override void Contract_Event(SubPlayerData_Character p_Characters) => p_Characters.OnApplied_CharacterCombined += (removedId, _) =>
    {
        if (IsAsked(removedId)) CountUp();
    };

    protected override long Get_Count(SubPlayerData_Character p_Characters) =>
        HasStringParam ? p_Characters.Get_CombineCount(Get_StringParam()) : p_Characters.CommonCombineCount;
}

public sealed class QuestTermsInfo_CreateDragon(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_Character>(p_SubTableItem)
{
    /// <summary>
    /// An unknown dragon has number 0, fails the pattern and leaves the text empty; the first
    /// common dragon gives 1.
    /// </summary>
    public override string Desc => Get_CommonDragonNum() is > 0 and int num ? Format(_subTableItem.StrDesc, num) : "";

    /// <summary>
    /// The id is looked up directly, without IsAsked, so the row has to name a dragon. The event
    /// carries the number of copies added, which goes to CountUp(long): three copies at once report
    /// 3.
    /// </summary>
    protected override void Contract_Event(SubPlayerData_Character p_Characters) =>
        p_Characters.Get_DataCharacter(Get_StringParam())?.OnApplied_CountAdded += CountUp;

    /// <summary>
    /// A dragon without data counts as 0 copies.
    /// </summary>
    protected override long Get_Count(SubPlayerData_Character p_Characters) =>
        p_Characters.Get_DataCharacter(Get_StringParam())?.totalAddedCount ?? 0;
}

public sealed class QuestTermsInfo_CreateUncommonDragonByCombine(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo<SubPlayerData_Character>(p_SubTableItem)
{
    /// <summary>
    /// The argument is dropped, so each event is one step whatever it carries.
    /// </summary>
    protected override void Contract_Event(SubPlayerData_Character p_Characters) => p_Characters.OnApplied_UncommonCombineCount += _ => CountUp();

    protected override long Get_Count(SubPlayerData_Character p_Characters) => p_Characters.UncommonCombineCount;
}
