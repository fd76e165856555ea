/*
 * Three views that each write one number of an artifact into a text: copies held, level, and
 * copies needed for the next level. Numbers are written with the invariant culture, so the
 * player's region does not change them.
 */
using System.Globalization;

namespace ROzuredura;

public sealed class CompGUIViewArtifactCount : CompGUIView<DataArtifact>, IDataEventArtifact_CountAdd, IDataEventArtifact_CountRemoved
{
    public Text? countText;

    public void OnCountAdd(DataArtifact p_DataArtifact) => Refresh();

    public void OnCountRemove(DataArtifact p_DataArtifact) => Refresh();

    protected override void Show(DataArtifact p_Data) => countText?.text = p_Data.count.ToString(CultureInfo.InvariantCulture);
}

public sealed class CompGUIViewArtifactLevel : CompGUIView<DataArtifact>, IDataEventArtifact_LevelUp
{
    public Text? levelText;
    public bool useFormat;
    /// <summary>
    /// Read only when useFormat is true; otherwise the bare level is written. It must hold {0}, or
    /// the level does not show.
    /// </summary>
    public string format = "{0}";

    public void OnArtifactLevelUp(DataArtifact p_DataArtifact) => Refresh();

    protected override void Show(DataArtifact p_Data) =>
        levelText?.text = string.Format(CultureInfo.InvariantCulture, useFormat ? format : "{0}", p_Data.Level);
}

/// <summary>How many copies the next level takes.</summary>
public sealed class CompGUIViewArtifactCostCount : CompGUIView<DataArtifact>, IDataEventArtifact_LevelUp
{
    public Text? costText;

    public void OnArtifactLevelUp(DataArtifact p_DataArtifact) => Refresh();

    /// <summary>
    /// The level-up event is enough here, because the view shows what is needed and not what is
    /// held.
    /// </summary>
    protected override void Show(DataArtifact p_Data) => costText?.text = p_Data.Get_LevelUpCostCount().ToString(CultureInfo.InvariantCulture);
}
