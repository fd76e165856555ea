using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>A table row that reaches other rows through the root table.</summary>
public abstract class SubTableItem
{
    [XmlIgnore] public Table table = null!;

    public virtual void Contract(Table p_Table) => table = p_Table;

    protected string Get_StringOrEmpty(string? p_StringId) => string.IsNullOrEmpty(p_StringId) ? "" : table.Get_String(p_StringId);
}
