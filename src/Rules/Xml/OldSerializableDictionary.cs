using System.Runtime.Serialization;
using System.Xml;

namespace ROzuredura;

/// <summary>The earlier form of <see cref="SerializableDictionary{TKey, TValue}"/>. Only this one can also travel as a stream of bytes.</summary>
[Serializable]
public class OldSerializableDictionary<TKey, TVal> : SerializableDictionary<TKey, TVal>, ISerializable, ICloneable
    where TKey : notnull
{
    private const string CountName = "itemsCount";

    public OldSerializableDictionary() { }

    protected OldSerializableDictionary(SerializationInfo info, StreamingContext context)
    {
        int count = info.GetInt32(CountName);
        for (int i = 0; i < count; i++)
        {
            var entry = (KeyValuePair<TKey, TVal>)info.GetValue($"Item{i}", typeof(KeyValuePair<TKey, TVal>))!;
            Add(entry.Key, entry.Value);
        }
    }

    public virtual void GetObjectData(SerializationInfo info, StreamingContext context)
    {
        info.AddValue(CountName, Count);
        int i = 0;
        foreach (KeyValuePair<TKey, TVal> entry in this) info.AddValue($"Item{i++}", entry);
    }

    public override void ReadXml(XmlReader reader)
    {
        try
        {
            base.ReadXml(reader);
        }
        catch (XmlException error)
        {
            throw new XmlException("Error in Deserialization of SerializableDictionary", error);
        }
    }

    public object Clone()
    {
        var clone = new SerializableDictionary<TKey, TVal>();
        foreach ((TKey key, TVal value) in this) clone.Add(key, value);
        return clone;
    }

    /// <summary>Whoever edits tables asks before he enters a key; this form has nothing against any.</summary>
    public bool Check_ContainsKey_forEditorOnly(TKey key, string tableName) => true;
}
