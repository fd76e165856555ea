namespace ROzuredura;

/// <summary>One daily season of the ranked league.</summary>
public struct DataRankingPVPSeason
{
    public string seasonId;
    public string leagueId;
    public int groupIndex;
    public int winPoint;
    public int winCount;
    public int loseCount;
    public bool isRookie;

    public readonly int ChallengeCount => winCount + loseCount;
}
