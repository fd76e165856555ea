using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The texts of one language by string id. It travels as a document of its own.</summary>
public sealed class SubTable_String : SubTable<string, string>
{
    public string language = "";

    /// <summary>Authoring only: the texts that the client must know before it has tables, by id and language.</summary>
    [XmlIgnore] public Dictionary<string, Dictionary<string, string>> systemString_Dic = [];
}
