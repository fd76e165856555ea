using System.Xml;

namespace ROzuredura;

/// <summary>Refuses document types and nesting deep enough to exhaust the stack of the serializer.</summary>
internal sealed class GuardedXmlReader : XmlTextReader
{
    private const int MaxDepth = 128;

    internal GuardedXmlReader(string p_Xml)
        : base(new StringReader(p_Xml))
    {
        DtdProcessing = DtdProcessing.Prohibit;
        XmlResolver = null;
        Normalization = true;
    }

    public override bool Read()
    {
        bool hasRead = base.Read();
        if (Depth > MaxDepth) throw new XmlException($"Elements are nested more than {MaxDepth} deep.");
        return hasRead;
    }
}
