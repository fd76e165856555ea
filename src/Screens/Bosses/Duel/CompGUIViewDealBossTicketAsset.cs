namespace ROzuredura;

/// <summary>Hands the duel's ticket to whatever shows an asset.</summary>
public sealed class CompGUIViewDealBossTicketAsset : CompGUIView
{
    public required Node[] ticketAssetReceiverArray;

    public override void Refresh()
    {
        Asset ticket = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_DealBoss>().TicketPlayerAsset;
        foreach (Node receiver in ticketAssetReceiverArray) receiver.Set(ticket);
    }
}
