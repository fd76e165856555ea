using System.Xml;

namespace ROzuredura;

internal static class XmlReaderExtension
{
    /// <summary>Stops at each child element, which the caller reads or skips, and leaves the element behind.</summary>
    internal static IEnumerable<string> ReadChildren(this XmlReader p_Reader)
    {
        bool isEmpty = p_Reader.IsEmptyElement;
        p_Reader.ReadStartElement();
        if (isEmpty) yield break;

        while (p_Reader.MoveToContent() != XmlNodeType.EndElement)
        {
            if (p_Reader.NodeType == XmlNodeType.Element) yield return p_Reader.LocalName;
            else p_Reader.Read();
        }
        p_Reader.ReadEndElement();
    }

    /// <summary>Unlike the reader's own way this goes through every node, so that its guards see them.</summary>
    internal static void SkipElement(this XmlReader p_Reader)
    {
        int depth = p_Reader.Depth;
        if (!p_Reader.IsEmptyElement)
        {
            while (p_Reader.Read() && p_Reader.Depth > depth) { }
        }
        p_Reader.Read();
    }
}
