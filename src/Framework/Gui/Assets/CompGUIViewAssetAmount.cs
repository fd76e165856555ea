using System.Globalization;

namespace ROzuredura;

/// <summary>How many there are. A single thing needs no number.</summary>
public sealed class CompGUIViewAssetAmount : CompGUIView<Asset>
{
    public Text amountText = null!;
    public string format = "{0:n0}";

    protected override void Show(Asset p_Data) => amountText.text = p_Data is AssetCountable { Count: > 1 } goods
        ? goods.HasUnit ? goods.StrCountAndUnit : string.Format(CultureInfo.CurrentCulture, format, goods.Count)
        : "";
}
