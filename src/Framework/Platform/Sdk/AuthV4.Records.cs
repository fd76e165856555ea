using System.Globalization;

namespace ROzuredura;

public static partial class AuthV4
{
    /// <summary>Stands for a token in everything that is written down.</summary>
    internal const string Mask = "****";

    public enum ProviderType { GUEST, DOZA, FACEBOOK, GOOGLE, QQ, WEIBO, VK, WECHAT, APPLE, AUTO }

    public enum AuthV4MaintenanceActionType { OPEN_URL = 1, EXIT, DONE }

    public class ProfileInfo
    {
        public long playerId;
        public string playerName = "";
        public string playerImageUrl = "";

        public ProfileInfo() { }

        public ProfileInfo(DozaReply p_Record)
        {
            playerId = p_Record.Long("playerId");
            playerName = p_Record.Text("playerName");
            playerImageUrl = p_Record.Text("playerImageUrl");
        }

        public override string ToString() => $"ProfileInfo {{ {Describe()} }}\n";

        protected string Describe() => $"playerId = {playerId}, playerName = {playerName}, playerImageUrl = {playerImageUrl}";
    }

    /// <summary>The signed-in player, with the accounts elsewhere that he linked.</summary>
    public sealed class PlayerInfo : ProfileInfo
    {
        public string playerToken = "";
        public string did = "";
        public Dictionary<ProviderType, ProviderInfo> providerInfoData = [];

        public PlayerInfo() { }

        public PlayerInfo(DozaReply p_Record) : base(p_Record)
        {
            playerToken = p_Record.Text("playerToken");
            did = p_Record.Text("did");
            foreach (DozaReply provider in p_Record.Records("providerInfoData"))
            {
                var info = new ProviderInfo(provider);
                providerInfoData.TryAdd(info.providerType, info);
            }
        }

        public override string ToString() =>
            $"ProfileInfo {{ {Describe()}, playerToken = {Mask}, did = {did}, "
            + $"providerInfoData = {{ {string.Concat(providerInfoData.Values.Select(static provider => $"{provider}\n, "))} }} }}\n";
    }

    public sealed class ProviderInfo(DozaReply p_Record)
    {
        public ProviderType providerType = (ProviderType)p_Record.Int("providerType");
        public string providerUserId = p_Record.Text("providerUserId");

        public override string ToString() => $"{providerType} {{ providerType = {providerType}, providerUserId = {providerUserId} }}\n";
    }

    public sealed class AuthV4MaintenanceInfo(DozaReply p_Record)
    {
        public string title = p_Record.Text("title");
        public string message = p_Record.Text("message");
        public string button = p_Record.Text("button");
        public AuthV4MaintenanceActionType action = (AuthV4MaintenanceActionType)p_Record.Int("action");
        public string url = p_Record.Text("url");
        public int remainingTime = p_Record.Int("remainingTime");
        public string startDate = p_Record.Text("startDate");
        public string endDate = p_Record.Text("endDate");

        public override string ToString() =>
            $"AuthV4MaintenanceInfo {{ title = {title}, message = {message}, button = {button}, action = {action}, url = {url}, "
            + $"remainingTime = {remainingTime}, startDate = {startDate}, endDate = {endDate} }}\n";
    }

    /// <summary>What the player sees of his game when he must choose between two accounts. A key keeps its first value.</summary>
    public sealed class ConflictSingleViewInfo(long p_PlayerId)
    {
        public long playerId = p_PlayerId;
        public Dictionary<string, string> playerData = [];

        public void setValue(string p_Key, string p_Value) => playerData.TryAdd(p_Key, p_Value);

        public void setValue(string p_Key, int p_Value) => setValue(p_Key, p_Value.ToString(CultureInfo.InvariantCulture));

        public void setValue(string p_Key, double p_Value) => setValue(p_Key, p_Value.ToString(CultureInfo.InvariantCulture));
    }
}
