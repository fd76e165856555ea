namespace ROzuredura;

/// <summary>Shows a servant as its dragon or as a light, as the player likes it.</summary>
public sealed class CompServantModelSelector : Component
{
    public Node? dragonGo, sphereGo;

    protected override void WhenAuthored()
    {
        dragonGo ??= Node.Find("On");
        sphereGo ??= Node.Find("Off");
    }

    protected override void WhenEnabled()
    {
        UserSettings.useServantModel.OnValueChanged += Refresh;
        Refresh();
    }

    protected override void WhenDisabled() => UserSettings.useServantModel.OnValueChanged -= Refresh;

    public void Refresh()
    {
        bool isDragon = UserSettings.useServantModel.Value;
        dragonGo?.SetActive(isDragon);
        sphereGo?.SetActive(!isDragon);
    }
}
