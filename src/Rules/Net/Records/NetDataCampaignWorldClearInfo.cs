/*
 * Holds a player's best result in one campaign world, with the stage as an index from 0 and the
 * time as a whole number, from which the two properties compute the readable values.
 */
namespace ROzuredura;

public sealed class NetDataCampaignWorldClearInfo
{
    public string worldId = "";
    public int bestStageIndex;

    /// <summary>Tenths of a second.</summary>
    public int bestMultipliedDuration;

    public NetDataTeamPreset? netDataTeamPreset;

    public int BestStageNum => bestStageIndex + 1;

    /// <summary>
    /// 1234 gives 123.4 seconds; dividing by an int would drop the tenth.
    /// </summary>
    public float BestRecordTime => bestMultipliedDuration / 10f;
}
