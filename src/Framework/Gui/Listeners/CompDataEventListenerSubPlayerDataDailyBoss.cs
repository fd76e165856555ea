/*
 * Relays a change in the number of daily boss tickets from the player's data to views and to the
 * action. The new count is not passed along, so a listener has to fetch it.
 */
namespace ROzuredura;

public interface IDataEventDailyBoss_TicketCountChanged : IDataEvent<CompDataEventListenerSubPlayerDataDailyBoss> { void OnTicketCountChanged(); }

public sealed class CompDataEventListenerSubPlayerDataDailyBoss : CompDataEventListener
{
    public Action? onTicketCountChanged;

    protected override void Add_Event() => Get_Part<SubPlayerData_DailyBoss>().OnApplied_TicketCountChanged += OnTicketCountChanged;

    protected override void Remove_Event() => Get_Part<SubPlayerData_DailyBoss>().OnApplied_TicketCountChanged -= OnTicketCountChanged;

    private void OnTicketCountChanged() =>
        Tell<IDataEventDailyBoss_TicketCountChanged>(static view => view.OnTicketCountChanged(), onTicketCountChanged);
}
