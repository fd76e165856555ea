/*
 * Looks the asset up by its id and consumes at most what it holds, so asking too much is no
 * failure.
 */
namespace ROzuredura;

/// <summary>Takes from an amount in the wallet what is there.</summary>
public sealed class CheatActionItem_AssetCountable_Consume : CheatActionItem
{
    public string assetCountableId = "";
    public long consumeCount;

    public static CheatActionItem_AssetCountable_Consume Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_AssetCountableId, long p_ConsumeCount) =>
        Start(
            new CheatActionItem_AssetCountable_Consume { assetCountableId = p_AssetCountableId, consumeCount = p_ConsumeCount },
            p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Assets.Get_Asset<AssetCountable>(assetCountableId) is not { } asset) return Error();
        // Asked for 100 with 30 there, it takes 30. The field is overwritten and afterwards tells
        // what was taken.
        consumeCount = Math.Min(consumeCount, asset.Count);
        asset.Apply_Consume(consumeCount);
        return Success();
    }
}
