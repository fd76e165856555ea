/*
 * Tells views when the count of an asset in the player's wallet changes. Both Set methods meet in
 * one that looks up the player's own asset by assetId and stores it in Data, which moves the
 * subscriptions. Later changes arrive through the subscribed events.
 */
namespace ROzuredura;

public interface IDataEventAssetCountable_CountChanged : IDataEvent<CompDataEventListenerAssetCountable> { void OnAssetCountableChanged(AssetCountable? p_AssetCountable); }

/// <summary>Whatever asset it is given names the one in the player's wallet that it follows. Money follows both of its pots.</summary>
public sealed class CompDataEventListenerAssetCountable : CompDataEventListener<AssetCountable>, ISet<Asset>
{
    public Action? onCountChanged;

    /// <summary>
    /// The cast picks the Asset overload; without it this method would call itself without end.
    /// </summary>
    public override void Set(AssetCountable p_T) => Set((Asset)p_T);

    public void Set(Asset? p_Asset)
    {
        Data = p_Asset == null ? null : Get_Part<SubPlayerData_Asset>().Get_Asset<AssetCountable>(p_Asset.assetId);
        // Views get the first count without waiting for a change, even while the listener is
        // disabled, and null when there is no asset.
        OnCountChanged();
    }

    protected override void Add_Event()
    {
        Data!.OnApplied_CountChanged_Safe += OnCountChanged;
        if (Data is not AssetMoney money) return;
        // Either pot may be null, and its subscription is then skipped.
        money.ColonyAsset1?.OnApplied_CountChanged_Safe += OnCountChanged;
        money.ColonyAsset2?.OnApplied_CountChanged_Safe += OnCountChanged;
    }

    protected override void Remove_Event()
    {
        Data!.OnApplied_CountChanged_Safe -= OnCountChanged;
        if (Data is not AssetMoney money) return;
        money.ColonyAsset1?.OnApplied_CountChanged_Safe -= OnCountChanged;
        money.ColonyAsset2?.OnApplied_CountChanged_Safe -= OnCountChanged;
    }

    private void OnCountChanged() => Tell<IDataEventAssetCountable_CountChanged>(view => view.OnAssetCountableChanged(Data), onCountChanged);
}
