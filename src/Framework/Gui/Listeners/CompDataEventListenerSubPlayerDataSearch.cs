/*
 * Relays the steps of a dragon search from the player's data: the search itself, an attempt at
 * taming, its success, and a catch. The search comes without an argument, and the other three
 * carry a character id. Each step has its own interface, so a view can follow one and ignore the
 * rest.
 */
namespace ROzuredura;

public interface IDataEventSearch : IDataEvent<CompDataEventListenerSubPlayerDataSearch>;
public interface IDataEventSearch_Search : IDataEventSearch { void OnSearch(); }
/// <summary>
/// Views get the bare id, with no record looked up for them as the character listener does.
/// </summary>
public interface IDataEventSearch_TamingTry : IDataEventSearch { void OnTamingTry(string p_CharacterId); }
public interface IDataEventSearch_TamingSuccess : IDataEventSearch { void OnTamingSuccess(string p_CharacterId); }
public interface IDataEventSearch_Catch : IDataEventSearch { void OnCatch(string p_CharacterId); }

public sealed class CompDataEventListenerSubPlayerDataSearch : CompDataEventListener
{
    public Action? onSearch, onTamingTry, onTamingSuccess, onCatch;

    protected override void Add_Event()
    {
        var part = Get_Part<SubPlayerData_SearchDragon>();
        part.OnApplied_Search += OnSearch;
        part.OnApplied_TamingTry += OnTamingTry;
        part.OnApplied_TamingSuccess += OnTamingSuccess;
        part.OnApplied_Catch += OnTamingCatch;
    }

    /// <summary>
    /// Each handler added above is removed here from a part fetched afresh, so both calls have to
    /// find the same object.
    /// </summary>
    protected override void Remove_Event()
    {
        var part = Get_Part<SubPlayerData_SearchDragon>();
        part.OnApplied_Search -= OnSearch;
        part.OnApplied_TamingTry -= OnTamingTry;
        part.OnApplied_TamingSuccess -= OnTamingSuccess;
        part.OnApplied_Catch -= OnTamingCatch;
    }

    private void OnSearch() => Tell<IDataEventSearch_Search>(static view => view.OnSearch(), onSearch);

    private void OnTamingTry(string p_CharacterId) => Tell<IDataEventSearch_TamingTry>(view => view.OnTamingTry(p_CharacterId), onTamingTry);

    private void OnTamingSuccess(string p_CharacterId) =>
        Tell<IDataEventSearch_TamingSuccess>(view => view.OnTamingSuccess(p_CharacterId), onTamingSuccess);

    /// <summary>
    /// A catch has an event of its own, apart from taming success, and reaches views as OnCatch.
    /// </summary>
    private void OnTamingCatch(string p_CharacterId) => Tell<IDataEventSearch_Catch>(view => view.OnCatch(p_CharacterId), onCatch);
}
