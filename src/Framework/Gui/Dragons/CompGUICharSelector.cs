/*
 * Draws a dragon in a choice by applying GUIState objects: one when the component is enabled, one
 * when it is disabled, and one picked by stateType when the data is shown. The animation plays
 * only for Selectable. Since stateType is a plain field, a change to it is seen only after the
 * next refresh.
 */
namespace ROzuredura;

/// <summary>How a dragon looks that can be chosen, that is chosen, or that cannot be.</summary>
public sealed class CompGUICharSelector : CompGUIView<DataCharacter>, ISet<DataEvolutionSet>
{
    public StateType stateType;
    public GUIState enabledState = new(), disabledState = new(), selectedState = new(), selectableState = new(), notSelectableState = new();

    /// <summary>Invites to choose.</summary>
    public JTransNormalTime? jTransNormalTime;

    public enum StateType { Selected, Selectable, NonSelectable }

    public DataCharacter? DataCharacter => Data;
    public DataEvolutionSet? DataEvolSet { get; private set; }

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        enabledState.Apply();
    }

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        disabledState.Apply();
        jTransNormalTime?.StopAt_NormalizedTime(0);
    }

    /// <summary>
    /// The line is kept for those who read DataEvolSet; the look still depends on stateType alone.
    /// </summary>
    public void Set(DataEvolutionSet p_T)
    {
        DataEvolSet = p_T;
        Refresh();
    }

    protected override void Show(DataCharacter p_Data)
    {
        // While the component is not running, neither a state is applied nor the animation
        // touched.
        if (!IsRunning) return;
        (stateType switch { StateType.Selected => selectedState, StateType.Selectable => selectableState, _ => notSelectableState }).Apply();
        if (stateType != StateType.Selectable) jTransNormalTime?.StopAt_NormalizedTime(0);
        else if (jTransNormalTime is { IsPlaying: false }) jTransNormalTime.Play();
    }
}
