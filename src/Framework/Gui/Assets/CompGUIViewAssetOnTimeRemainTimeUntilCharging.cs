/*
 * Writes the time until a ticket's next charge, measured from the server's local time, with
 * localized words for the units.
 */
namespace ROzuredura;

/// <summary>How long until a ticket is charged again.</summary>
public sealed class CompGUIViewAssetOnTimeRemainTimeUntilCharging : CompGUIViewAsset<AssetOnTime>
{
    public Text? remainedTimeText;

    protected override void Show(AssetOnTime p_Asset)
    {
        TimeSpan left = p_Asset.Get_RemainTimeUntilCharging(JTimer.Get_ServerLocalNow());
        // Each part is padded to two digits: 3, 5 and 9 become 03, 05 and 09.
        remainedTimeText?.text = $"{left.Hours:00}{JTableManager.Get_String(Str_Word_Hour)} {left.Minutes:00}{JTableManager.Get_String(Str_Word_Minute)} {left.Seconds:00}{JTableManager.Get_String(Str_Word_Second)}";
    }
}
