namespace ROzuredura;

/// <summary>Colours a graphic by how full an image is.</summary>
public sealed class JGuiFillAmountColor : Component
{
    public required Image image;
    public required Func<float, Color> gradient;

    /// <summary>The one on the own object if none is named.</summary>
    public Graphic? graphic;

    protected override void EachLateFrame() => (graphic ??= Node.Get<Graphic>())?.color = gradient(image.fillAmount);
}
