using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The envelope of every answer of the game server. Its elements stand in the order of the fields.</summary>
public sealed class CommonResponse
{
    [XmlElement("d")] public GameServerResult gameServerResult;
    [XmlElement("l")] public ActionResponseInfo actionResponseInfo = new();
    [XmlElement("a")] public long uid;
    [XmlElement("b")] public ServerStatus serverStatus;
    [XmlElement("c1")] public DateTime serverOpenTime;
    [XmlElement("c2")] public DateTime serverCloseTime;
    [XmlElement("c")] public string serverMessage_Error = "";
    [XmlElement("e")] public List<string> supportBundleVersionArray = [];
    [XmlElement("f")] public string tableVersion = "";

    /// <summary>Proves that the body is whole.</summary>
    [XmlElement("g")] public string hash = "";

    /// <summary>The one that came with the request.</summary>
    [XmlElement("h")] public string commonRequestHash = "";
    [XmlElement("i")] public DateTime serverTime;
    [XmlElement("i1")] public long serverTimeAddFakeMins;
    [XmlElement("j")] public float stopwatchMilliseconds;
    [XmlElement("n")] public List<OnTimeRewardInfo> onTimeRewardInfo_List = [];
    [XmlElement("k")] public List<string> debug_List = [];
    [XmlElement("m")] public List<string> extraLog_List = [];
    [XmlElement("o")] public string marketUrl = "";
    [XmlElement("p")] public string newestClientVersion = "";
    [XmlElement("q")] public List<string> chatServerAppId_Array = [];
}

public enum ServerStatus { OPEN, CLOSE }
