/*
 * Three views that turn an artifact's level and copies into one of two looks: fully polished,
 * ready for the next level, ready for grinding. They apply a GUIState and write no text, and they
 * follow level and copy events by themselves.
 */
namespace ROzuredura;

public sealed class CompGUIViewArtifactLevelState : CompGUIView<DataArtifact>, IDataEventArtifact_LevelUp
{
    public GUIState normalState = new(), maxState = new();

    public void OnArtifactLevelUp(DataArtifact p_DataArtifact) => Refresh();

    protected override void Show(DataArtifact p_Data) => (p_Data.IsMaxLevel ? maxState : normalState).Apply();
}

/// <summary>Whether there are copies enough for the next level. Until it is given an artifact there are none.</summary>
public sealed class CompGUIViewArtifactEnoughCostCount : CompGUIView<DataArtifact>,
    IDataEventArtifact_LevelUp, IDataEventArtifact_CountAdd, IDataEventArtifact_CountRemoved
{
    public GUIState enoughState = new(), notEnoughState = new();

    public void OnArtifactLevelUp(DataArtifact p_DataArtifact) => Refresh();

    public void OnCountAdd(DataArtifact p_DataArtifact) => Refresh();

    public void OnCountRemove(DataArtifact p_DataArtifact) => Refresh();

    /// <summary>
    /// Overrides Refresh instead of Show so that missing Data is handled here as well: null
    /// compares unequal to true and gives notEnoughState.
    /// </summary>
    public override void Refresh() => (Data?.isEnoughLevelUpCostCount == true ? enoughState : notEnoughState).Apply();
}

/// <summary>Only spare copies of a fully polished artifact can be ground.</summary>
public sealed class CompGUIViewArtifactExtractableState : CompGUIView<DataArtifact>,
    IDataEventArtifact_LevelUp, IDataEventArtifact_CountAdd, IDataEventArtifact_CountRemoved
{
    public GUIState extractableState = new(), notExtractableState = new();

    public void OnArtifactLevelUp(DataArtifact p_DataArtifact) => Refresh();

    public void OnCountAdd(DataArtifact p_DataArtifact) => Refresh();

    public void OnCountRemove(DataArtifact p_DataArtifact) => Refresh();

    /// <summary>
    /// Both conditions must hold: 3 copies below the top level or 0 copies at it are not
    /// extractable. That is why the view follows level and count events alike.
    /// </summary>
    protected override void Show(DataArtifact p_Data) => (p_Data is { IsMaxLevel: true, count: > 0 } ? extractableState : notExtractableState).Apply();
}
