using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Where the campaign party stood in one world.</summary>
public sealed class DataTeamPosition
{
    public List<CharacterPositionInfo> characterPositionInfo_List = [];

    [XmlIgnore] public PlayerData playerData = null!;

    public void Contract_PlayerData(PlayerData p_PlayerData) => playerData = p_PlayerData;
}
