/*
 * Ties an on/off pair and a slider to one channel of the shared JAudio settings; the subclasses
 * only choose whether that is music or effects. The first frame shows the present values, later
 * changes go into the shared object and are applied at once, and PlayerPrefs are written when the
 * component is disabled.
 */
namespace ROzuredura;

/// <summary>One part of what is heard. It sounds at once and is saved when the screen closes.</summary>
public abstract class CompGUISettingVolume : CompGUISettingAmount
{
    public required Toggle onToggle, offToggle;
    public GUIState onState = new(), offState = new();

    protected static JAudio.JAudioSetting Sounds => JAudio.JAudioSettingInstance;

    protected override float StepSize => 10;

    protected abstract bool IsOn { get; set; }

    /// <summary>In decibels.</summary>
    protected abstract float Volume { get; set; }

    protected override void WhenFirstFrame()
    {
        Bind(onToggle, offToggle, IsOn, isOn =>
        {
            IsOn = isOn;
            JAudio.Apply_JAudioSetting();
            Apply_State();
        });
        Apply_State();
        // Decibels become slider units here, and Store turns them back with the two ranges
        // swapped. Change both together, or the slider will stand elsewhere when the screen is
        // opened again.
        Bind_Slider(Interpolation.Remap(Volume, JAudio.VolumeMin, JAudio.VolumeMax, slider.minValue, slider.maxValue));
    }

    /// <summary>
    /// Saving waits until here, so that dragging the slider does not write to PlayerPrefs at each
    /// move.
    /// </summary>
    protected override void WhenDisabled() => JAudio.Set_JAudioSetting_to_PlayerPrefs();

    protected override void Store(float p_Value)
    {
        // The new volume must be in the settings before they are applied, or the previous one
        // would go on sounding.
        Volume = Interpolation.Remap(p_Value, slider.minValue, slider.maxValue, JAudio.VolumeMin, JAudio.VolumeMax);
        JAudio.Apply_JAudioSetting();
    }

    private void Apply_State() => (IsOn ? onState : offState).Apply();
}

public sealed class CompGUISettingMusicVolume : CompGUISettingVolume
{
    protected override bool IsOn { get => Sounds.master_BGM_On; set => Sounds.master_BGM_On = value; }
    protected override float Volume { get => Sounds.master_BGM_Volume; set => Sounds.master_BGM_Volume = value; }
}

public sealed class CompGUISettingEffectVolume : CompGUISettingVolume
{
    protected override bool IsOn { get => Sounds.master_Effect_On; set => Sounds.master_Effect_On = value; }
    protected override float Volume { get => Sounds.master_Effect_Volume; set => Sounds.master_Effect_Volume = value; }
}
