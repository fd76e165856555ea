namespace ROzuredura;

/// <summary>For developers: the last stage and the strongest dragons, above the lines of the log. A touched dragon goes home.</summary>
internal static class BattleInLog
{
    private const int MostDragons = 6;

    public static void Show(JReporter p_Log)
    {
        CompBattleStatistics? battle = CompBattleStatistics.Instance;
        battle?.Refresh_Members();
        p_Log.statusText.text = battle?.Get_Summary() ?? "";
        p_Log.memberGroup.Fill(
            [.. (battle?.partyMemberStatisticsInfo_List ?? []).OrderByDescending(static info => info.triedDPS).Take(MostDragons)], static (row, info) =>
            {
                row.Get<Text>()!.text = $"{info}";
                Button button = row.Get<Button>()!;
                button.onClick.ClearListeners();
                button.onClick.AddListener(() => info.alive = false);
            });
    }
}
