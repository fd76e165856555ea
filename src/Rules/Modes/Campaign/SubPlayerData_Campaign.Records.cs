using System.Xml.Serialization;

namespace ROzuredura;

public sealed partial class SubPlayerData_Campaign
{
    /// <summary>Progress in one campaign world. Durations are tenths of a second.</summary>
    public sealed class DataWorldSuccess
    {
        public const short NoDuration = short.MaxValue;

        [XmlElement("a")] public int farthestSuccessStageIndex = -1;
        [XmlElement("b")] public List<string> farthestSuccessStageCharacterList = [];
        [XmlElement("c")] public short farthestSuccessStageMultipliedDuration;
        [XmlElement("d")] public int currentSuccessStageIndex = -1;
        /// <summary>Best times of all stages up to the farthest, in stage order.</summary>
        [XmlElement("e")] public List<DataStageSuccess> stageClearInfo_List = [];

        public bool IsNeverCleared => farthestSuccessStageIndex == -1;
    }

    [XmlType("S")]
    public sealed class DataStageSuccess
    {
        [XmlElement("d")] public short multipliedSuccessDuration;
    }
}
