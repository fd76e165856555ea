namespace ROzuredura.Engine;

/// <summary>Something that sets sizes or places of rectangles when others have changed.</summary>
internal interface ILayoutPart
{
    bool IsDue { get; }
    void Settle();
}
