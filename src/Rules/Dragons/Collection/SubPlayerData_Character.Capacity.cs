/*
 * Works out how many dragons may take part, from ability totals for common dragons and the
 * campaign team and from fixed numbers for other modes. Team changes check
 * Get_UncommonEnterMaxCount before adding a member.
 */
namespace ROzuredura;

public sealed partial class SubPlayerData_Character
{
    private const int AutoPlayBonusCapacity = 7;

    /// <summary>The size of the campaign team.</summary>
    public int UncommonCapacity => Abilities.Get_Value1<DataAbility_UncommonDragonCapacity>();

    public int MaxUncommonCapacity => Abilities.Get_MaxValue1<DataAbility_UncommonDragonCapacity>();

    private SubPlayerData_Ability Abilities => playerData.Get_SubPlayerData<SubPlayerData_Ability>();

    /// <summary>How many common dragons may stand on the field.</summary>
    public int GetCommonCapacity(DateTime p_UtcNow) => GetBasicCommonCapacity() + GetBonusCommonCapacity(p_UtcNow);

    public int GetBasicCommonCapacity() => Abilities.Get_Value1<DataAbility_CommonDragonCapacity>();

    /// <summary>
    /// The bonus does not grow with the amount held: a count of 1 or 50 gives 7, and a missing
    /// asset or a count of 0 gives none.
    /// </summary>
    public int GetBonusCommonCapacity(DateTime p_UtcNow) =>
        playerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(AssetId.Asset_AutoHandPlayCash) is { Count: > 0 } ? AutoPlayBonusCapacity : 0;

    public int GetMaxCommonCapacity(DateTime p_UtcNow) => GetBasicMaxCommonCapacity() + GetBonusCommonCapacity(p_UtcNow);

    public int GetBasicMaxCommonCapacity() => Abilities.Get_MaxValue1<DataAbility_CommonDragonCapacity>();

    /// <summary>
    /// For the three modes that follow the campaign capacity this is the limit with abilities at
    /// their maximum; the others have a fixed limit, such as 3 for WorldBoss.
    /// </summary>
    public int Get_UncommonMaxCount(ModeId p_ModeId) =>
        p_ModeId is ModeId.Campaign or ModeId.DailyBoss or ModeId.DealBoss ? MaxUncommonCapacity : Get_UncommonEnterMaxCount(p_ModeId);

    public int Get_UncommonEnterMinCount(ModeId p_ModeId) => p_ModeId switch
    {
        ModeId.Journey => 2,
        ModeId.GuildBoss => 4,
        ModeId.WorldBoss => 3,
        _ => 0,
    };

    /// <summary>
    /// A mode not listed gives 0, so Apply_TryAdd_TeamMember refuses any member there.
    /// </summary>
    public int Get_UncommonEnterMaxCount(ModeId p_ModeId) => p_ModeId switch
    {
        ModeId.Campaign or ModeId.DailyBoss or ModeId.DealBoss => UncommonCapacity,
        ModeId.Journey => 2,
        ModeId.GuildBoss => 4,
        ModeId.FriendlyPVP or ModeId.RankingPVP or ModeId.WorldBoss => 3,
        _ => 0,
    };

    public void InvokeCommonCapacity() => OnApplied_CommonCapacity?.Invoke();
}
