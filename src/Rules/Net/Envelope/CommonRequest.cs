/*
 * Carries who is asking, from which device and versions, and with which actions. Nothing is
 * computed here except IsEditor: the XML serializer writes the fields in their declared order
 * under the short element names, so moving a field or changing such a name changes what is sent. A
 * string that is null is left out, while an empty one is written as an empty element.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The envelope of every request to the game server. Its elements stand in the order of the fields.</summary>
public sealed class CommonRequest
{
    /// <summary>
    /// Written as 0 and 1, so the members can be renamed without touching the XML.
    /// </summary>
    public enum Mode
    {
        [XmlEnum("0")] MOBILE,
        [XmlEnum("1")] EDITOR,
    }

    /// <summary>-1 before there is an account.</summary>
    [XmlElement("a")] public long uid = -1;
    [XmlElement("b")] public string uidPasswordHash = "";
    [XmlElement("e")] public int clientSessionKey;
    [XmlElement("f")] public string serverClientSessionKeyHash = "";
    [XmlElement("g")] public Mode mode;
    [XmlElement("h")] public OsType osType;
    [XmlElement("h3")] public string osInfo = "";
    [XmlElement("i")] public string deviceUID = "";
    [XmlElement("j")] public string deviceModel = "";
    [XmlElement("j1")] public string deviceType = "";
    [XmlElement("j2")] public string deviceName = "";
    [XmlElement("k")] public string clientVersion = "";
    [XmlElement("l")] public string tableVersion = "";
    [XmlElement("m")] public string language = "";
    [XmlElement("n")] public string userlanguage = "";
    [XmlElement("p")] public DateTime clientTime;
    [XmlElement("t1")] public DateTime deviceUtcNow;
    [XmlElement("t2")] public DateTime deviceLocalNow;
    [XmlElement("r")] public int serialNumber;

    /// <summary>Proves that the body is whole. None without a body.</summary>
    [XmlElement("s")] public string? hash;
    /// <summary>
    /// Not related to t1 and t2, which hold device times.
    /// </summary>
    [XmlElement("t")] public bool isUseLocalTable;
    [XmlElement("u")] public bool isEmptyRequest;
    [XmlElement("v")] public ActionRequestInfo actionRequestInfo = new();
    [XmlElement("w")] public AuthPlatformType authPlatformType;
    [XmlElement("x")] public bool enableRedisCache;
    [XmlElement("y")] public string? advertisingId;
    [XmlElement("a1")] public bool ignoreServerClose;
    [XmlElement("c1")] public int gameServerIndex;
    [XmlElement("d1")] public string countryCode = "";
    [XmlElement("e1")] public string serverCode = "";
    [XmlElement("f1")] public DozaAuthRequest dozaAuthRequest = new();
    [XmlElement("g1")] public string? test;

    [XmlIgnore] public bool IsEditor => mode == Mode.EDITOR;
}

public enum OsType
{
    [XmlEnum("0")] ANDROID,
    [XmlEnum("1")] IOS,
}

/// <summary>
/// Without XmlEnum the member names themselves are written, so renaming one changes the XML, unlike
/// in OsType.
/// </summary>
public enum AuthPlatformType { Editor, Market }
