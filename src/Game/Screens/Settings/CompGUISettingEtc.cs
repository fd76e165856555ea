/*
 * Fills four labels with version, account and time zone details once, when the component is
 * created; nothing here refreshes them later.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>What support asks for.</summary>
public sealed class CompGUISettingEtc : Component
{
    public required Text clientVersionText, tableVersionText, uidText, utcOffsetText;

    protected override void WhenCreated()
    {
        PlayerData player = JPlayerDataManager.MyPlayerData;
        clientVersionText.text = ROzureduraConfig.Instance.clientVersion;
        tableVersionText.text = player.tableVersion;
        uidText.text = player.uid.ToString(CultureInfo.InvariantCulture);
        // Hours and Minutes of a negative span are both negative, -3 and -30 for -3:30, so the
        // sign is written apart and both go through Abs.
        utcOffsetText.text = Get_OffsetText(player.CreatedServerUtcOffset);
    }

    /// <summary>"+9:00", "-3:30", "0:00".</summary>
    public static string Get_OffsetText(TimeSpan p_Offset) =>
        $"{(p_Offset > TimeSpan.Zero ? "+" : p_Offset < TimeSpan.Zero ? "-" : "")}{Math.Abs(p_Offset.Hours)}:{Math.Abs(p_Offset.Minutes):00}";
}
