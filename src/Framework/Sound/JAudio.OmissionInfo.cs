/*
 * Decides from the time of the last sound let through, and from a count of requests, whether one
 * more of its group is heard; the caller sets lastPlayTime after a pass.
 */
namespace ROzuredura;

public sealed partial class JAudio
{
    /// <summary>Sounds that share a count, so that many of them together do not become noise.</summary>
    public sealed class OmissionInfo
    {
        public required string omissionId;
        public int playOnlyEveryNth = 3;
        public float omitInSeconds = 0.2f;
        public float resetCountAfterSec = 2;
        public long totalPlayCount;
        public double lastPlayTime;

        public bool Passes(double p_Now)
        {
            if (p_Now < lastPlayTime + omitInSeconds)
            {
                totalPlayCount++;
                return false;
            }
            if (p_Now > lastPlayTime + resetCountAfterSec)
            {
                totalPlayCount = 0;
                return true;
            }
            long count = totalPlayCount++;
            // With 3, the counts 0, 3 and 6 pass; with 0, the count 0 alone does.
            return playOnlyEveryNth == 0 ? count == 0 : count % playOnlyEveryNth == 0;
        }
    }
}
