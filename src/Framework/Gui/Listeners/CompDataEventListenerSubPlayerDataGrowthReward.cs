/*
 * Relays the opening of a growth reward group from the player's data to views and to the action.
 * Neither learns which group it was, as the event itself carries no argument.
 */
namespace ROzuredura;

public interface IDataEventGrowthReward_GroupOpened : IDataEvent<CompDataEventListenerSubPlayerDataGrowthReward> { void OnGroupOpened(); }

public sealed class CompDataEventListenerSubPlayerDataGrowthReward : CompDataEventListener
{
    public Action? onGroupOpened;

    protected override void Add_Event() => Get_Part<SubPlayerData_GrowthReward>().OnApplied_GroupOpened += OnGroupOpened;

    protected override void Remove_Event() => Get_Part<SubPlayerData_GrowthReward>().OnApplied_GroupOpened -= OnGroupOpened;

    private void OnGroupOpened() => Tell<IDataEventGrowthReward_GroupOpened>(static view => view.OnGroupOpened(), onGroupOpened);
}
