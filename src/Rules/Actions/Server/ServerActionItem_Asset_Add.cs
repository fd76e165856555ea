/*
 * Adds the asset that the caller passes to what the player owns.
 */
namespace ROzuredura;

/// <summary>Gives the player an asset.</summary>
public sealed class ServerActionItem_Asset_Add : ServerActionItem
{
    public Asset? asset;

    public static ServerActionItem_Asset_Add Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, Asset p_Asset) =>
        Start(new ServerActionItem_Asset_Add { asset = p_Asset }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (asset == null)
        {
            RulesLog.Error("asset이 null입니다.");
            return Error();
        }
        // Ties the asset to this player before it is added; the null check has to come first,
        // because this call needs an object.
        asset.Contract_PlayerData(playerData);
        Apply_Add(asset);
        return Success();
    }
}
