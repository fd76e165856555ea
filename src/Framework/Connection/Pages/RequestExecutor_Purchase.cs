/*
 * Sends the two kinds of purchase and shows what was bought. Both ask Is_ServerKnown before the
 * request and pass the bought item of the answer to Show_Granted. The Doza purchase does so only
 * when its answer reports success.
 */
namespace ROzuredura;

public sealed partial class JWWW
{
    public sealed class RequestExecutor_Purchase(
        PurchaseRequest? p_Request, Action<PurchaseResponse>? p_Callback, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<PurchaseRequest, PurchaseResponse>(p_Request, p_Callback, p_Options)
    {
        protected override string ServerPageName => "Purchase";

        protected override bool OnBeforeRequest(PurchaseRequest p_Request) => Is_ServerKnown();

        protected override void OnResponse(JWWWItem p_Item, PurchaseResponse p_Response) => Show_Granted(p_Response.serverActionItem_Shop_Buy);
    }

    public sealed class RequestExecutor_PurchaseDoza(
        PurchaseDozaRequest? p_Request, Action<PurchaseDozaResponse>? p_Callback, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<PurchaseDozaRequest, PurchaseDozaResponse>(p_Request, p_Callback, p_Options)
    {
        protected override string ServerPageName => "PurchaseDoza";

        protected override bool OnBeforeRequest(PurchaseDozaRequest p_Request) => Is_ServerKnown();

        protected override void OnResponse(JWWWItem p_Item, PurchaseDozaResponse p_Response)
        {
            // An answer can arrive and still say that the purchase did not succeed; then there is
            // nothing to show.
            if (p_Response.success) Show_Granted(p_Response.serverActionItem_Shop_Buy);
        }
    }

    /// <summary>
    /// Shared by both purchases as their OnBeforeRequest result: false, with a line in the error
    /// log, until RequestExecutor_GetServerInfo has had its answer.
    /// </summary>
    private static bool Is_ServerKnown()
    {
        if (Instance.IsServerInfoInitDone) return true;
        RulesLog.Error("JWWW : JWWW.ServerInfo.Init() must be pre-initialized!");
        return false;
    }

    /// <summary>The goods themselves came with the answer's actions; these are only for the eye.</summary>
    private static void Show_Granted(ServerActionItem_Shop_Buy? p_Bought)
    {
        // A missing item or a missing asset list becomes an empty list, so the loop does nothing
        // then. Do not grant anything here, or the player would get the goods twice.
        foreach (Asset asset in p_Bought?.sellAssets ?? []) asset.Contract_PlayerData(JPlayerDataManager.MyPlayerData);
    }
}
