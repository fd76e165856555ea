/*
 * Draws the market's offers by weight and replaces them all at each reset. A reset comes with the
 * initial data or when the ticket charges over time. Loaded offers are bound first by
 * Contract_PlayerData and then by Contract_Data, while freshly drawn ones get both calls inside
 * Apply_Reset.
 */
namespace ROzuredura;

/// <summary>A handful of offers, all drawn anew when the market's ticket charges.</summary>
public sealed class SubPlayerData_SecretMarket : SubPlayerData
{
    private const string TicketId = AssetId.Asset_SecretMarketTicket;

    public SerializableDictionary<long, DataSecretMarketItem> dataSecretMarketItem_Dic = [];
    /// <summary>Offers ever drawn; moves the seed of the next draw.</summary>
    public int totalPickCount;
    /// <summary>
    /// Goes on counting across resets, so a uid from an earlier set of offers does not find a new
    /// one.
    /// </summary>
    public long uidCounter;

    public event Action? OnApplied_Reset;

    public int ItemPickCount => playerData.table.Get_ConfigInt(ConfigId.SecretMarketItemCount);
    public AssetOnTime TicketAsset => playerData.SubPlayerData_Asset.Get_Asset<AssetOnTime>(TicketId)!;

    public override void SetInitialData() => Apply_Reset();

    public override void Contract_PlayerData(PlayerData p_PlayerData)
    {
        base.Contract_PlayerData(p_PlayerData);
        foreach (DataSecretMarketItem item in dataSecretMarketItem_Dic.Values) item.Contract_PlayerData(p_PlayerData);
    }

    public override void Contract_Data()
    {
        foreach (DataSecretMarketItem item in dataSecretMarketItem_Dic.Values) item.Contract_Data();
    }

    public override void Contract_Event()
    {
        base.Contract_Event();
        TicketAsset.OnApplied_CountAdded_ByOnTime += OnTicketChargedByOnTime;
    }

    public DataSecretMarketItem? Get_DataSecretMarketItem(long p_Uid) => dataSecretMarketItem_Dic.GetValueOrDefault(p_Uid);

    /// <summary>
    /// Drops every old offer, bought or not. It needs playerData for the draw, the binding and the
    /// notification, so that has to be set beforehand.
    /// </summary>
    public void Apply_Reset()
    {
        dataSecretMarketItem_Dic.Clear();
        foreach (SubTableItem_SecretMarketItem row in Pick_Rows())
        {
            DataSecretMarketItem item = new(uidCounter++, row);
            item.Contract_PlayerData(playerData);
            item.Contract_Data();
            dataSecretMarketItem_Dic.Add(item.uid, item);
        }
        playerData.SubPlayerData_Noti.Apply_AddKey(NotiInfoId.MainMenu_SecretMarket, "Reset");
        OnApplied_Reset?.Invoke();
    }

    public void OnTicketChargedByOnTime()
    {
        // The ticket serves only as the signal for a reset, so one is consumed each time it
        // charges.
        playerData.SubPlayerData_Asset.Apply_Consume_Asset(TicketId, 1, out _);
        Apply_Reset();
    }

    private List<SubTableItem_SecretMarketItem> Pick_Rows()
    {
        List<SubTableItem_SecretMarketItem> candidates = [.. playerData.table.Get_SubTable<SubTable_SecretMarketItem>().tableItem_Dic.Values];
        List<SubTableItem_SecretMarketItem> picked = [];
        while (picked.Count < ItemPickCount)
        {
            // The same createdSeed and totalPickCount give the same seed. From a count of 12,
            // three picks use createdSeed plus 12, 13 and 14, and the next reset starts at 15. An
            // overflow of the sum wraps round instead of throwing.
            int index = PlayerData.Pick_Index([.. candidates.Select(row => row.weight)], unchecked(playerData.createdSeed + totalPickCount), 0);
            // Too few rows for a full market: offer what there is.
            if (index < 0) break;
            picked.Add(candidates[index]);
            // The row leaves only this local list, so it cannot come twice in one market but may
            // return at the next reset.
            if (!candidates[index].isRepeat) candidates.RemoveAt(index);
            totalPickCount++;
        }
        return picked;
    }
}
