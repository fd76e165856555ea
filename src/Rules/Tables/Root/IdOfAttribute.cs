namespace ROzuredura;

/// <summary>Says whose id a field holds, so that <see cref="Table.Check"/> finds the ones that point nowhere.</summary>
[AttributeUsage(AttributeTargets.Field)]
internal abstract class IdOfAttribute : Attribute
{
    internal abstract Type RowType { get; }
}

[AttributeUsage(AttributeTargets.Field)]
internal sealed class IdOfAttribute<TRow> : IdOfAttribute
{
    internal override Type RowType => typeof(TRow);
}
