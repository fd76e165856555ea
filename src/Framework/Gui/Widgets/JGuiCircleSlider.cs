namespace ROzuredura;

/// <summary>A value from 0 to 1 as a part of a ring.</summary>
public sealed class JGuiCircleSlider : Component
{
    public required Image circleFillImage;

    /// <summary>How much of the ring 0 and 1 fill.</summary>
    public float minFill, maxFill = 1;

    public float NormalizedValue
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            Refresh();
        }
    }

    public void Refresh() => circleFillImage.fillAmount = float.Lerp(minFill, maxFill, NormalizedValue);
}
