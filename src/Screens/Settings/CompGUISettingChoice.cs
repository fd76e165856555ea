namespace ROzuredura;

/// <summary>An option of two values, with a toggle for each.</summary>
public abstract class CompGUISettingChoice : Component
{
    /// <summary>Shows the stored value first, so that nothing is written by showing it.</summary>
    protected static void Bind(Toggle p_First, Toggle p_Second, bool p_IsFirst, Action<bool> p_Choose)
    {
        (p_First.isOn, p_Second.isOn) = (p_IsFirst, !p_IsFirst);
        p_First.onValueChanged.Add(isOn => Choose(isOn, true));
        p_Second.onValueChanged.Add(isOn => Choose(isOn, false));

        void Choose(bool isOn, bool isFirst)
        {
            if (isOn) p_Choose(isFirst);
        }
    }
}

/// <summary>On or off, at once and for good.</summary>
public abstract class CompGUISettingOnOff : CompGUISettingChoice
{
    public required Toggle onToggle, offToggle;

    protected abstract PrefItemBool Setting { get; }

    protected override void WhenFirstFrame() => Bind(onToggle, offToggle, Setting.Value, isOn => Setting.Value = isOn);
}

public sealed class CompGUISettingShadow : CompGUISettingOnOff
{
    protected override PrefItemBool Setting => UserSettings.useShadow;
}

public sealed class CompGUISettingCommonDragonAttack : CompGUISettingOnOff
{
    protected override PrefItemBool Setting => UserSettings.useCommonDragonAttack;
}

public sealed class CompGUISettingServantModel : CompGUISettingOnOff
{
    protected override PrefItemBool Setting => UserSettings.useServantModel;
}

/// <summary>Only a device that can shake asks.</summary>
public sealed class CompGUISettingVibration : CompGUISettingOnOff
{
    protected override PrefItemBool Setting => UserSettings.useVibration;

    protected override void WhenCreated() => Node.SetActive(Stage.Current.App.CanVibrate);
}

/// <summary>The last lines of the guild's talk over the battle.</summary>
public sealed class CompGUISettingGuildMiniChat : CompGUISettingOnOff
{
    protected override PrefItemBool Setting => UserSettings.useGuildMiniChat;
}

/// <summary>Whether anything stands on the ground, or only a picture lies behind the battle.</summary>
public sealed class CompGUISettingBackground : CompGUISettingChoice
{
    public required Toggle threeDimensionToggle, twoDimensionToggle;

    protected override void WhenFirstFrame() => Bind(
        threeDimensionToggle, twoDimensionToggle, UserSettings.use3DBackGround.Value, static is3D => UserSettings.use3DBackGround.Value = is3D);
}

/// <summary>How smooth everything moves, and how warm the machine gets.</summary>
public sealed class CompGUISettingFrameRate : CompGUISettingChoice
{
    public required Toggle frame30Toggle, frame60Toggle;

    protected override void WhenFirstFrame() => Bind(frame30Toggle, frame60Toggle, UserSettings.targetFrameRate.Value == 30, is30 =>
    {
        UserSettings.targetFrameRate.Value = is30 ? 30 : 60;
        Refresh_TargetFrameRate();
    });

    public void Refresh_TargetFrameRate() => Stage.Current.Time.TargetRate = UserSettings.targetFrameRate.Value;
}
