namespace ROzuredura;

/// <summary>What it costs to get skill stones back.</summary>
public sealed class CompGUIViewEnhanceStoneRefundCost : CompGUIView
{
    public CompDataCharacter? compDataCharacter;
    public CompGUIAssetGroup? assetGroup;

    public override void Refresh()
    {
        if (compDataCharacter?.dataCharacter?.EnhanceStoneRefundCostAsset is { } cost) assetGroup?.Set(cost);
    }
}

/// <summary>The skill stones that a refund gives back.</summary>
public sealed class CompGUIViewRefundableEnhanceStone : CompGUIView
{
    public CompDataCharacter? compDataCharacter;
    public Node? assetGo;

    public override void Refresh()
    {
        if (compDataCharacter?.dataCharacter is { } dragon) assetGo?.Set<Asset>(dragon.DataEvolSet.Get_RefundableEnhanceAsset());
    }
}
