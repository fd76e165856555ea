namespace ROzuredura;

/// <summary>A value with a name, a slider, and buttons for single steps.</summary>
public sealed class CompGUISlider : Component
{
    public float buttonValue = 1;
    public required Slider slider;
    public required Text title, valueText;
    public required Button minusButton, plusButton;
    public FormatType formatType;

    public enum FormatType { Normal, Persent }

    protected override void WhenFirstFrame()
    {
        slider.onValueChanged.Add(SliderValueChanged);
        minusButton.onClick.Add(() => Step(-buttonValue));
        plusButton.onClick.Add(() => Step(buttonValue));
        Refresh_ValueText();
    }

    public void SetTitle(string p_Title) => title.text = p_Title;

    public void SetFormatType(FormatType p_FormatType) => formatType = p_FormatType;

    public float GetValue() => slider.value;

    public void SliderValueChanged(float p_Value)
    {
        slider.value = p_Value;
        Refresh_ValueText();
    }

    /// <summary>A step beyond an end is none at all.</summary>
    private void Step(float p_Way)
    {
        float value = slider.value + p_Way;
        if (value >= slider.minValue && value <= slider.maxValue) SliderValueChanged(value);
    }

    /// <summary>Scales run from a quarter upwards, which reads as a percentage from 25.</summary>
    private void Refresh_ValueText() => valueText.text = formatType == FormatType.Persent ? $"{slider.value + 25}%" : $"{slider.value}";
}
