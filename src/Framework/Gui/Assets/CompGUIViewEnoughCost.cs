/*
 * Compares a cost with a holding that arrive separately, the cost through Set and the holding
 * through the count event. Whichever comes second brings the state, since Show waits for both.
 */
namespace ROzuredura;

/// <summary>Whether the player has as much as is asked for.</summary>
public sealed class CompGUIViewEnoughCost : CompGUIViewAsset<AssetCountable>, IDataEventAssetCountable_CountChanged
{
    public GUIState enoughState = new(), notEnoughState = new();

    private AssetCountable? _haveAssetCountable;

    public void OnAssetCountableChanged(AssetCountable? p_AssetCountable)
    {
        _haveAssetCountable = p_AssetCountable;
        Refresh();
    }

    protected override void Show(AssetCountable p_Asset)
    {
        // Having exactly the cost is enough: 100 against 100 applies enoughState.
        if (_haveAssetCountable != null) (_haveAssetCountable.Count < p_Asset.Count ? notEnoughState : enoughState).Apply();
    }
}
