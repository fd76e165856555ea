/*
 * Sets isShow on the offer found by its uid. An unknown uid is logged and gives an error, while an
 * offer that is already shown gets the same value again and still succeeds.
 */
namespace ROzuredura;

/// <summary>Turns an offer of the secret market over.</summary>
public sealed class ActionItem_SecretMarket_ShowItem : ClientActionItem
{
    public long uid;

    public static ActionItem_SecretMarket_ShowItem Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, long p_Uid) =>
        Start(new ActionItem_SecretMarket_ShowItem { uid = p_Uid }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Get<SubPlayerData_SecretMarket>().Get_DataSecretMarketItem(uid) is not { } offer)
        {
            RulesLog.Error("dataSecretMarketItem이 null입니다.");
            return Error();
        }
        offer.isShow = true;
        return Success();
    }
}
