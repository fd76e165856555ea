/*
 * Keeps the player's season id, reward state, tickets and selected cell for the guild boss. The
 * time questions go straight to SettlementWindow, so its rules hold here unchanged.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Where the player stands in the guild-boss season.</summary>
public sealed class DataGuildBoss
{
    public string currentSeasonId = "";
    public bool canGetReward;
    public long getableRewardScore;
    /// <summary>
    /// The selection is left out of the stored XML, so after loading it is back at its default.
    /// </summary>
    [XmlIgnore] public int selectedCellIndex;
    [XmlIgnore] public NetDataGuildBingo.Cell selectedCell;
    public int ticketCount;
    public bool canChallengeManyTimes;

    public DateTime Get_CalcStartUtcTime(PlayerData p_PlayerData, DateTime p_UtcTime) => SettlementWindow.Get_StartUtcTime(p_PlayerData, p_UtcTime);

    public DateTime Get_CalcEndUtcTime(PlayerData p_PlayerData, DateTime p_UtcTime) => SettlementWindow.Get_EndUtcTime(p_PlayerData, p_UtcTime);

    public bool IsCalcTime(PlayerData p_PlayerData, DateTime p_UtcTime) => SettlementWindow.Contains(p_PlayerData, p_UtcTime);
}
