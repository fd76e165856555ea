using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The actions that a request brings, and whether the server may answer with its own.</summary>
public sealed class ActionRequestInfo
{
    [XmlElement("a")] public bool requestServerAction;
    [XmlElement("b")] public List<ActionItem> actionItemList = [];
    [XmlElement("c")] public PlayerData? playerData_for_Test;
    [XmlElement("d")] public string? playerDataXml_for_Test;
}
