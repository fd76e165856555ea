namespace ROzuredura;

/// <summary>The hour at which a ticket is charged, as it is on Sundays.</summary>
public sealed class CompGUIViewAssetOnTimeHour : CompGUIViewAsset<AssetOnTime>
{
    public required Text text;
    public LocalizedFormatter formatter = new();

    protected override void Show(AssetOnTime p_Asset)
    {
        if (p_Asset.SubTableItem_TimerWeek?.Get_SubTableItem_TimerDay(DayOfWeek.Sunday) is { } day) text.text = formatter.LocalizedFormat(day.startTime);
    }
}
