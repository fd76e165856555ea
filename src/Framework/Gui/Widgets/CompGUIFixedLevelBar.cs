/*
 * Switches the first Count nodes on and the rest off: 3 of 5 lights indices 0 to 2, and a count
 * past the end lights them all.
 */
namespace ROzuredura;

/// <summary>As many lit steps as the count says.</summary>
public sealed class CompGUIFixedLevelBar : Component
{
    public Node[] barElement_Array = [];

    public int Count
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Refresh();
        }
    }

    protected override void WhenAuthored() => Refresh();

    public void Refresh()
    {
        for (int i = 0; i < barElement_Array.Length; i++) barElement_Array[i].SetActive(i < Count);
    }
}
