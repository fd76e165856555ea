namespace ROzuredura;

/// <summary>Whether a minimised game may ask for the player. The platform hears of a change when the screen closes.</summary>
public sealed class CompGUISettingPushAlarm : CompGUISettingChoice
{
    public required Toggle onToggle, offToggle;
    public required CompGUISettingPushAlarmNight pushAlarmNight;

    /// <summary>Lies over both choices while nobody knows what the player has agreed to.</summary>
    public required Node dimGo;

    protected override void WhenEnabled() => dimGo.SetActive(!Stage.Current.App.IsEditor && !JLocalNotification.IsPushFromDozaSuccess);

    protected override void WhenFirstFrame()
    {
        pushAlarmNight.Enabled = JLocalNotification.IsPushOn;
        Bind(onToggle, offToggle, JLocalNotification.IsPushOn, isOn =>
        {
            JLocalNotification.IsPushOn = pushAlarmNight.Enabled = isOn;
            JLocalNotification.IsChangedForDoza = true;
        });
    }

    protected override void WhenDisabled()
    {
        if (!JLocalNotification.IsNull) JLocalNotification.Set_PushToDoza();
    }
}

/// <summary>The same between ten in the evening and eight in the morning.</summary>
public sealed class CompGUISettingPushAlarmNight : CompGUISettingChoice
{
    public required Toggle onToggle, offToggle;

    /// <summary>Before it is switched off with all alerts: the choice stays seen.</summary>
    protected override void WhenCreated() => Bind(onToggle, offToggle, JLocalNotification.IsNightPushOn, static isOn =>
    {
        JLocalNotification.IsNightPushOn = isOn;
        JLocalNotification.IsChangedForDoza = true;
    });

    protected override void WhenEnabled() => Allow(true);

    protected override void WhenDisabled() => Allow(false);

    private void Allow(bool p_IsAllowed) => onToggle.interactable = offToggle.interactable = p_IsAllowed;
}
