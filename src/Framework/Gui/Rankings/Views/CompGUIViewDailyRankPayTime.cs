namespace ROzuredura;

/// <summary>When the server's day ends, on the player's own clock: then rankings are paid.</summary>
public sealed class CompGUIViewDailyRankPayTime : CompGUIView
{
    public required Text timeText;
    public LocalizedFormatter formatter = new();

    public override void Refresh() => timeText.text = formatter.LocalizedFormat(Write_Midnight());

    internal static string Write_Midnight() => ClockText.Hours24_Of(JTimer.Get_DeviceTimeOfDay(TimeSpan.Zero).ToDateTime());
}

/// <summary>The same hour begins the league's next season.</summary>
public sealed class CompGUIViewRankingPVPDailySeasonResetTime : CompGUIView
{
    public required Text text;
    public LocalizedFormatter formatter = new();

    public override void Refresh() => text.text = formatter.LocalizedFormat(CompGUIViewDailyRankPayTime.Write_Midnight());
}
