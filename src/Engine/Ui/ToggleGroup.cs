/*
 * Turns the other joined toggles off when one of them turns on or joins while on.
 */
namespace ROzuredura.Engine;

public sealed class ToggleGroup : Component
{
    private readonly List<Toggle> _toggles = [];

    /// <summary>Pressing the toggle that is on turns it off.</summary>
    public bool allowsNone { get; set; }

    internal void Join(Toggle toggle)
    {
        _toggles.Add(toggle);
        if (toggle.isOn) TurnOffOthers(toggle);
    }

    internal void Leave(Toggle toggle) => _toggles.Remove(toggle);

    internal void TurnOffOthers(Toggle chosen)
    {
        // Goes by index, because turning a toggle off runs listeners that may change the list, and
        // a foreach would then throw.
        for (int i = 0; i < _toggles.Count; i++)
            if (_toggles[i] != chosen) _toggles[i].isOn = false;
    }
}
