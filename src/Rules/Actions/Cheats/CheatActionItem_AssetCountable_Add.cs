/*
 * Looks the asset up by its id and adds the count to it directly, with no price or limit checked
 * here.
 */
namespace ROzuredura;

/// <summary>Adds to an amount in the wallet.</summary>
public sealed class CheatActionItem_AssetCountable_Add : CheatActionItem
{
    public string assetCountableId = "";
    public int addCount;

    public static CheatActionItem_AssetCountable_Add Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_AssetCountableId, int p_AddCount) =>
        Start(
            new CheatActionItem_AssetCountable_Add { assetCountableId = p_AssetCountableId, addCount = p_AddCount },
            p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // An id that finds no countable asset ends in an error before anything changes.
        if (Assets.Get_Asset<AssetCountable>(assetCountableId) is not { } asset) return Error();
        asset.Apply_Add(addCount);
        return Success();
    }
}
