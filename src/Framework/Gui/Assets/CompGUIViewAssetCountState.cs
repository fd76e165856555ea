/*
 * Applies one of two states by the count of the asset that the base class keeps in Data. Set and
 * the count event both reach Show through Refresh.
 */
namespace ROzuredura;

/// <summary>Whether there is any left.</summary>
public sealed class CompGUIViewAssetCountState : CompGUIViewAsset<AssetCountable>, IDataEventAssetCountable_CountChanged
{
    public GUIState zeroState = new(), positiveState = new();

    public void OnAssetCountableChanged(AssetCountable? p_AssetCountable) => Refresh();

    protected override void Show(AssetCountable p_Asset)
    {
        // A count below zero applies neither state.
        if (p_Asset.Count == 0) zeroState.Apply();
        else if (p_Asset.Count > 0) positiveState.Apply();
    }
}
