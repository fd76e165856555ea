using System.Xml.Serialization;

namespace ROzuredura;

public enum ActionLogType { Action, Shop }

/// <summary>One line of the history that the player can read. String ids stay placeholders until it is shown.</summary>
public sealed class ActionLogInfo
{
    [XmlElement("a")] public ActionLogType actionLogType;
    [XmlElement("b")] public DateTime utcTime;
    [XmlElement("c")] public string log = "";
}
