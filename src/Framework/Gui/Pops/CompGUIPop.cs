/*
 * Keeps a shared list of the enabled panels, in the order in which they were enabled, and listens
 * to the back key while a panel is enabled. WhenDisabled takes a panel off again, so the list
 * stays right whichever way it is closed.
 */
namespace ROzuredura;

/// <summary>A panel inside a screen. The back key closes the one that opened last.</summary>
public sealed class CompGUIPop : Component
{
    private static readonly HostStatic<List<CompGUIPop>> _compGUIPopList = new(static () => []);

    public bool destroyOnBack;

    public static bool IsActivePop => _compGUIPopList.Value.Count > 0;

    protected override void WhenEnabled()
    {
        _compGUIPopList.Value.Add(this);
        Node.Stage.Display.AppearWhole();
        JTouchInput.Add_OnBackButtonClickedEvent(OnBackButtonClicked);
    }

    protected override void WhenDisabled()
    {
        _compGUIPopList.Value.Remove(this);
        if (!JTouchInput.IsNull) JTouchInput.Remove_OnBackButtonClickedEvent(OnBackButtonClicked);
    }

    public static void DeactiveLast() => _compGUIPopList.Value.LastOrDefault()?.Node.SetActive(false);

    /// <summary>
    /// Does not look at destroyOnBack, unlike CloseAll, so these panels are only switched off.
    /// </summary>
    public static void DeactiveAll()
    {
        // Walks a copy, because switching a panel off runs WhenDisabled, which removes it from the
        // list, and a list that changes during foreach throws.
        foreach (CompGUIPop pop in _compGUIPopList.Value.ToArray()) pop.Node.SetActive(false);
    }

    /// <summary>As the back key would, one after the other.</summary>
    public static void CloseAll()
    {
        foreach (CompGUIPop pop in _compGUIPopList.Value.ToArray()) pop.OnBackButtonClicked();
    }

    private void OnBackButtonClicked()
    {
        if (destroyOnBack) Node.Destroy();
        else Node.SetActive(false);
    }
}
