namespace ROzuredura;

/// <summary>One more ticket of a mode. Each costs more than the last, and there are only so many until the counter refills.</summary>
internal sealed class TicketPurchase(PlayerData p_PlayerData, string p_TicketId, string p_RemainCountId, AssetCountable? p_Price)
{
    private readonly SubPlayerData_Asset _wallet = p_PlayerData.SubPlayerData_Asset;

    internal bool IsKnown => p_Price != null && _wallet.Get_Asset<AssetCountable>(p_TicketId) != null;
    internal bool HasRemainCount => _wallet.Get_Asset<AssetOnTime>(p_RemainCountId) is { Count: > 0 };

    internal bool IsEnoughPrice(out Asset? o_NotEnoughAsset) => _wallet.IsEnough_Asset(p_Price!, out o_NotEnoughAsset);

    internal void Apply()
    {
        _wallet.Apply_Consume_Asset(p_RemainCountId, 1, out _);
        _wallet.Apply_Consume_Asset(p_Price!, out _);
        _wallet.Apply_Add_Asset(p_TicketId, 1, out _);
    }
}
