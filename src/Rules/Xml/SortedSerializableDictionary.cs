using System.Xml;

namespace ROzuredura;

/// <summary>Writes its entries in key order, so that equal contents give equal text.</summary>
public class SortedSerializableDictionary<TKey, TVal> : SerializableDictionary<TKey, TVal>
    where TKey : notnull
{
    // The language of the machine must not decide the order, or client and server would differ.
    private static readonly IComparer<TKey> Order = StringComparer.Ordinal as IComparer<TKey> ?? Comparer<TKey>.Default;

    public override void WriteXml(XmlWriter writer) => WriteEntries(writer, this.OrderBy(static entry => entry.Key, Order));
}
