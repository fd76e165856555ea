using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Buys one more ticket of a mode. Each costs more than the last, and there are only so many until the counter refills.</summary>
public abstract class ChargeTicketActionItem : ClientActionItem
{
    [XmlIgnore] public Asset? notEnoughAsset;

    protected ActionItem? Buy<T>(
        string p_TicketId, string p_RemainCountId, AssetCountable? p_Price, ref T p_FailType, T p_NotEnoughChargeCount, T p_NotEnoughCost)
    {
        if (Assets.Get_Asset<AssetOnTime>(p_RemainCountId) is not { Count: > 0 }) return Fail(out p_FailType, p_NotEnoughChargeCount);
        if (p_Price == null || Assets.Get_Asset(p_TicketId) == null) return Error();
        if (!Assets.IsEnough_Asset(p_Price, out notEnoughAsset)) return Fail(out p_FailType, p_NotEnoughCost);

        Assets.Apply_Consume_Asset(p_RemainCountId, 1, out _);
        Assets.Apply_Consume_Asset(p_Price, out _);
        Assets.Apply_Add_Asset(p_TicketId, 1, out _);
        return Success();
    }
}
