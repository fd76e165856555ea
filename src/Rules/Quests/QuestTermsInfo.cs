/*
 * Turns a quest row into a condition that offers two separate measures of progress: CountUp raises
 * OnCountUpEvent as things happen, while Get_Count reads a figure from the player's present data.
 * Create picks the subclass by the row's termsName, and Contract_Event then hooks it to the
 * player's events, so nothing is reported before that call. The generic variant fetches one part
 * of the player data and hands it to both methods. Targets are worked out from the row and Step at
 * each call, so Step must be set before a target or parameter is read.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>The goal of a quest: which events count as progress, and how far the player's state is by itself.</summary>
public abstract class QuestTermsInfo(SubTableItem_Quest p_SubTableItem)
{
    protected readonly SubTableItem_Quest _subTableItem = p_SubTableItem;

    public event Action<long>? OnCountUpEvent;

    /// <summary>Only achievements get past the first step.</summary>
    public int Step { get; set; } = 1;
    public virtual string Desc => _subTableItem.StrDesc;
    public virtual string SubDesc => _subTableItem.StrSubDesc;

    /// <summary>
    /// Subclasses with an optional id also branch on this in Get_Count, so that the stored figure
    /// covers the same ids as the events.
    /// </summary>
    protected bool HasStringParam => !string.IsNullOrEmpty(_subTableItem.paramString);

    /// <summary>The condition that a row names, or none when there is no such condition.</summary>
    public static QuestTermsInfo? Create(SubTableItem_Quest p_Row)
    {
        // The match is exact and case-sensitive. An unknown name is logged and gives null instead
        // of an exception, so the caller has to check.
        QuestTermsInfo? terms = p_Row.termsName switch
        {
            "CampaignStageClear" => new QuestTermsInfo_CampaignStageClear(p_Row),
            "Catch" => new QuestTermsInfo_Catch(p_Row),
            "ChangeNickName" => new QuestTermsInfo_ChangeNickName(p_Row),
            "ClearDailyBoss" => new QuestTermsInfo_ClearDailyBoss(p_Row),
            "CombineDragon" => new QuestTermsInfo_CombineDragon(p_Row),
            "Comeback" => new QuestTermsInfo_Comeback(p_Row),
            "CommonDragonMaxLevel" => new QuestTermsInfo_CommonDragonMaxLevel(p_Row),
            "CreateDragon" => new QuestTermsInfo_CreateDragon(p_Row),
            "CreateUncommonDragonByCombine" => new QuestTermsInfo_CreateUncommonDragonByCombine(p_Row),
            "DealBossAchieveDeal" => new QuestTermsInfo_DealBossAchieveDeal(p_Row),
            "EnterCampaignWorld" => new QuestTermsInfo_EnterCampaignWorld(p_Row),
            "EnterDailyBoss" => new QuestTermsInfo_EnterDailyBoss(p_Row),
            "GetTreasureBox" => new QuestTermsInfo_GetTreasureBox(p_Row),
            "LevelUpArtifact" => new QuestTermsInfo_LevelUpArtifact(p_Row),
            "LevelUpCommonDragon" => new QuestTermsInfo_LevelUpCommonDragon(p_Row),
            "LevelUpUncommonDragon" => new QuestTermsInfo_LevelUpUncommonDragon(p_Row),
            "OpenEgg" => new QuestTermsInfo_OpenEgg(p_Row),
            "Research" => new QuestTermsInfo_Research(p_Row),
            "SkillLevelUp" => new QuestTermsInfo_SkillLevelUp(p_Row),
            "TamingSuccess" => new QuestTermsInfo_TamingSuccess(p_Row),
            "TamingTry" => new QuestTermsInfo_TamingTry(p_Row),
            "UncommonDragonLevel" => new QuestTermsInfo_UncommonDragonLevel(p_Row),
            "UncommonDragonMaxLevel" => new QuestTermsInfo_UncommonDragonMaxLevel(p_Row),
            "UnlockGoddessShopItem" => new QuestTermsInfo_UnlockGoddessShopItem(p_Row),
            "UseRush" => new QuestTermsInfo_UseRush(p_Row),
            _ => null,
        };
        if (terms == null) RulesLog.Error($"해당 Type이 존재하지 않습니다. TypeName : {typeof(QuestTermsInfo).FullName}_{p_Row.termsName}");
        return terms;
    }

    /// <summary>
    /// Call it once per player data: each call adds the handlers again, and a doubled handler would
    /// report one event twice.
    /// </summary>
    public abstract void Contract_Event(PlayerData p_PlayerData);

    /// <summary>
    /// Works without Contract_Event. It need not equal the sum of the CountUp amounts, since a
    /// subclass may return a farthest index, a best amount or just 0 or 1.
    /// </summary>
    public abstract long Get_Count(PlayerData p_PlayerData);

    /// <summary>
    /// Step 1 gives the bare paramInt: 10 with 5 per step gives 20 at step 3. An overflow wraps
    /// silently instead of throwing.
    /// </summary>
    public int Get_IntParam() => unchecked(_subTableItem.paramInt + _subTableItem.paramAddPerStep * (Step - 1));

    public long Get_LongParam() => _subTableItem.paramLong;

    public string Get_StringParam() => _subTableItem.paramString;

    /// <summary>
    /// Stepped like Get_IntParam: 100 with 50 per step gives 200 at step 3. Only the product is
    /// unchecked; the outer addition follows the build's setting.
    /// </summary>
    public long Get_TermsCount() => _subTableItem.termsCount + unchecked(_subTableItem.termsCountAddPerStep * (Step - 1));

    public bool IsTermsComplete(PlayerData p_PlayerData) => IsTermsComplete(Get_Count(p_PlayerData));

    /// <summary>
    /// Reaching the target exactly is enough, and a target of zero or less is already met by a
    /// count of 0.
    /// </summary>
    public bool IsTermsComplete(long p_Count) => p_Count >= Get_TermsCount();

    /// <summary>
    /// Nothing is stored here, so an amount reported while nobody listens is gone.
    /// </summary>
    public void CountUp(long p_UpValue) => OnCountUpEvent?.Invoke(p_UpValue);

    public void CountUp() => CountUp(1);

    /// <summary>Whether the id that an event tells is the one asked for; an empty parameter asks for any.</summary>
    protected bool IsAsked(string p_Id) => !HasStringParam || Get_StringParam() == p_Id;

    /// <summary>The asked dragon's place among the common ones, counted from 1; 0 when it is none of them.</summary>
    protected int Get_CommonDragonNum() => _subTableItem.table.Get_SubTable<SubTable_Character>().Get_DragonIndex(Get_StringParam()) + 1;

    /// <summary>
    /// The invariant culture keeps digits and separators the same whatever the machine's language.
    /// </summary>
    protected static string Format(string p_Text, object p_Value) => string.Format(CultureInfo.InvariantCulture, p_Text, p_Value);
}

/// <summary>A condition about one part of the player's state.</summary>
public abstract class QuestTermsInfo<TPart>(SubTableItem_Quest p_SubTableItem) : QuestTermsInfo(p_SubTableItem)
    where TPart : SubPlayerData
{
    /// <summary>
    /// Sealed so that subclasses can fill in only the overload for their part, which ties events
    /// and count to the same part.
    /// </summary>
    public sealed override void Contract_Event(PlayerData p_PlayerData) => Contract_Event(p_PlayerData.Get_SubPlayerData<TPart>());

    public sealed override long Get_Count(PlayerData p_PlayerData) => Get_Count(p_PlayerData.Get_SubPlayerData<TPart>());

    protected abstract void Contract_Event(TPart p_Part);

    protected abstract long Get_Count(TPart p_Part);
}
