using System.Globalization;

namespace ROzuredura;

/// <summary>The place of an element in its list, counted from a number of choice.</summary>
public sealed class CompGUIViewIndex : CompGUIView, IIndexer
{
    public Text? text;
    public int startNum;
    public LocalizedFormatter? localizedFormatter;

    private int _index;

    public int Index
    {
        get => _index;
        set
        {
            _index = value;
            Refresh();
        }
    }

    public override void Refresh()
    {
        int number = startNum + _index;
        text?.text = localizedFormatter?.LocalizedFormat(number) ?? number.ToString(CultureInfo.InvariantCulture);
    }
}
