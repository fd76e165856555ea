namespace ROzuredura;

/// <summary>The endless march through the stages of a world.</summary>
public sealed partial class CompBattleController_Campaign : CompBattleController
{
    private static readonly HostStatic<ActionItem_Campaign_OfflineReward?> _cached_ActionItem_Campaign_OfflineReward = new(static () => null);

    /// <summary>What the player got for his absence and has not seen yet.</summary>
    public static ActionItem_Campaign_OfflineReward? cached_ActionItem_Campaign_OfflineReward
    {
        get => _cached_ActionItem_Campaign_OfflineReward.Value;
        set => _cached_ActionItem_Campaign_OfflineReward.Value = value;
    }
}
