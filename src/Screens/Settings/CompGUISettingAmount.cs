/*
 * Ties a slider, two step buttons and a text to one stored number. A derived class calls
 * Bind_Slider once with the stored value; after that, dragging and stepping both reach
 * OnSliderMoved, which rewrites the text and calls Store.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>An option with a slider and buttons for single steps.</summary>
public abstract class CompGUISettingAmount : CompGUISettingChoice
{
    public required Slider slider;
    public required Button addButton, minusButton;
    public required Text amountText;

    protected abstract float StepSize { get; }

    protected void Bind_Slider(float p_Value)
    {
        // Value and text are set before the listener is added, so showing the setting does not
        // store it.
        slider.value = p_Value;
        amountText.text = Get_Text(slider.value);
        slider.onValueChanged.Add(OnSliderMoved);
        addButton.onClick.Add(() => slider.value += StepSize);
        minusButton.onClick.Add(() => slider.value -= StepSize);
    }

    protected abstract void Store(float p_Value);

    protected virtual string Get_Text(float p_Value) => p_Value.ToString("n0", CultureInfo.CurrentCulture);

    private void OnSliderMoved(float p_Value)
    {
        amountText.text = Get_Text(p_Value);
        Store(p_Value);
    }
}

public sealed class CompGUISettingCameraShake : CompGUISettingAmount
{
    protected override float StepSize => 0.1f;

    protected override void WhenFirstFrame() => Bind_Slider(UserSettings.cameraShakeAmount.Value);

    protected override void Store(float p_Value) => UserSettings.cameraShakeAmount.Value = p_Value;

    /// <summary>
    /// The stored value is a factor: 0.5 reads "50%", and one step of 0.1 is ten points.
    /// </summary>
    protected override string Get_Text(float p_Value) => $"{base.Get_Text(p_Value * 100)}%";
}
