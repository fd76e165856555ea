namespace ROzuredura;

public static class Vibration
{
    /// <summary>One short pulse, if the player wants it and the device can.</summary>
    public static void Vibrate()
    {
        if (UserSettings.useVibration.Value) Stage.Current.App.Vibrate();
    }
}
