/*
 * Passes two changes of a growth reward record on to the views that implement the matching
 * interface and to the public actions. Add_Event and Remove_Event hook the same two handlers on
 * and off Data, and each handler makes one Tell call.
 */
namespace ROzuredura;

public interface IDataEventGrowthRewardItem : IDataEvent<CompDataEventListenerGrowthRewardItem>;
public interface IDataEventGrowthRewardItem_Satisfied : IDataEventGrowthRewardItem { void OnSatisfied(); }
public interface IDataEventGrowthRewardItem_Taked : IDataEventGrowthRewardItem { void OnTaked(); }

public sealed class CompDataEventListenerGrowthRewardItem : CompDataEventListener<DataGrowthRewardItem>
{
    public Action? onSatisfied, onTaked;

    protected override void Add_Event()
    {
        Data!.OnApplied_Satisfied += OnSatisfied;
        Data!.OnApplied_Taked += OnTaked;
    }

    /// <summary>
    /// Data must still be the record that Add_Event hooked, or that record would go on calling this
    /// listener.
    /// </summary>
    protected override void Remove_Event()
    {
        Data!.OnApplied_Satisfied -= OnSatisfied;
        Data!.OnApplied_Taked -= OnTaked;
    }

    private void OnSatisfied() => Tell<IDataEventGrowthRewardItem_Satisfied>(static view => view.OnSatisfied(), onSatisfied);

    private void OnTaked() => Tell<IDataEventGrowthRewardItem_Taked>(static view => view.OnTaked(), onTaked);
}
