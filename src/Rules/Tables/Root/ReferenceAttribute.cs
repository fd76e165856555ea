namespace ROzuredura;

/// <summary>Says what the text of a field names, so that <see cref="Table.Check_References"/> finds the ones that name nothing.</summary>
[AttributeUsage(AttributeTargets.Field)]
internal abstract class ReferenceAttribute(Type p_Target, bool p_IsKind = false) : Attribute
{
    internal Type Target { get; } = p_Target;
    internal bool IsKind { get; } = p_IsKind;
}

/// <summary>The id of a row, or several.</summary>
internal sealed class IdOfAttribute<TRow>() : ReferenceAttribute(typeof(TRow));

/// <summary>The part of a class name that follows the name of its base and an underscore.</summary>
internal sealed class KindOfAttribute<TBase>() : ReferenceAttribute(typeof(TBase), p_IsKind: true);
