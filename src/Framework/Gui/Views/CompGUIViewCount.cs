/*
 * Writes a bare number into a label; after setting count, call Refresh to show it.
 */
using System.Globalization;

namespace ROzuredura;

public sealed class CompGUIViewCount : CompGUIView
{
    public Text? countText;
    public int count;

    public override void Refresh() => countText?.text = count.ToString(CultureInfo.InvariantCulture);
}
