/*
 * Holds the best deal amount for one world under one-letter XML names; changing a letter makes XML
 * already written unreadable for that field.
 */
using System.Xml.Serialization;

namespace ROzuredura;

public sealed class NetDataDealBossClearInfo
{
    [XmlElement("a")] public string worldId = "";
    [XmlElement("b")] public NetDataTeamPreset? netDataTeamPreset;
    [XmlElement("c")] public long bestDealAmount;
}
