/*
 * Carries one reward with its time window, as plain data.
 */
namespace ROzuredura;

/// <summary>A timed reward that the server announces.</summary>
public sealed class OnTimeRewardInfo
{
    public DateTime createdUtcTime;
    /// <summary>
    /// DateTime comparison ignores the kind, so convert before comparing with the UTC field above.
    /// </summary>
    public DateTime startLocalTime;
    public DateTime endLocalTime;
    public string assetId = "";
    public string tag = "";
    public long count;
    public string titleStringId = "";
    public string titleString = "";
}
