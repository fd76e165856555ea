/*
 * Hooks the level event of the player's basic data and passes it on as a change of the goddess's
 * level, without the new value, so a view has to read the level itself.
 */
namespace ROzuredura;

public interface IDataEventBasic_GoddessLevelChanged : IDataEvent<CompDataEventListenerSubPlayerDataBasic> { void OnGoddessLevelChanged(); }

public sealed class CompDataEventListenerSubPlayerDataBasic : CompDataEventListener
{
    public Action? onGoddessLevelChanged;

    protected override void Add_Event() => Get_Part<SubPlayerData_Basic>().OnApplied_Level += OnLevelChanged;

    protected override void Remove_Event() => Get_Part<SubPlayerData_Basic>().OnApplied_Level -= OnLevelChanged;

    private void OnLevelChanged() => Tell<IDataEventBasic_GoddessLevelChanged>(static view => view.OnGoddessLevelChanged(), onGoddessLevelChanged);
}
