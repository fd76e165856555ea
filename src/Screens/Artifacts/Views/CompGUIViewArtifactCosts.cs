/*
 * Three views of what an artifact's copies are worth: progress to the next level, the further
 * asset it costs, and the yield of grinding. Each listens to the events that can change its figure
 * and answers them with Refresh, so the window need not set the artifact again.
 */
namespace ROzuredura;

/// <summary>How far the copies reach towards the next level.</summary>
public sealed class CompGUIViewArtifactLevelUpBar : CompGUIView<DataArtifact>,
    IDataEventArtifact_LevelUp, IDataEventArtifact_CountAdd, IDataEventArtifact_CountRemoved
{
    public Image? barImage;

    public void OnArtifactLevelUp(DataArtifact p_DataArtifact) => Refresh();

    public void OnCountAdd(DataArtifact p_DataArtifact) => Refresh();

    public void OnCountRemove(DataArtifact p_DataArtifact) => Refresh();

    protected override void Show(DataArtifact p_Data)
    {
        int cost = p_Data.Get_LevelUpCostCount();
        // The cast keeps the fraction: 3 copies of 4 give 0.75. A cost of 0 is divided as 1, so
        // the bar gets a finite number.
        barImage?.fillAmount = (float)p_Data.count / (cost == 0 ? 1 : cost);
    }
}

/// <summary>What the next level costs besides copies.</summary>
public sealed class CompGUIViewArtifactCostAsset : CompGUIView<DataArtifact>, IDataEventArtifact_LevelUp
{
    public CompGUIAssetGroup? assetGroup;

    public void OnArtifactLevelUp(DataArtifact p_DataArtifact) => Refresh();

    /// <summary>
    /// Without a cost the group is given an empty list, which replaces the price shown before.
    /// </summary>
    protected override void Show(DataArtifact p_Data) => assetGroup?.Set(p_Data.Get_LevelUpCostAsset() is { } cost ? [cost] : []);
}

/// <summary>What all copies would be ground into.</summary>
public sealed class CompGUIViewArtifactTotalExtractionAsset : CompGUIView<DataArtifact>,
    IDataEventArtifact_CountAdd, IDataEventArtifact_CountRemoved
{
    public Node[] receiverArray = [];

    public void OnCountAdd(DataArtifact p_DataArtifact) => Refresh();

    public void OnCountRemove(DataArtifact p_DataArtifact) => Refresh();

    protected override void Show(DataArtifact p_Data)
    {
        // With no yield the receivers are not touched and go on showing what they had.
        if (p_Data.Get_TotalExtractionAsset() is not { } yield) return;
        foreach (Node receiver in receiverArray) receiver.Set<Asset>(yield);
    }
}
