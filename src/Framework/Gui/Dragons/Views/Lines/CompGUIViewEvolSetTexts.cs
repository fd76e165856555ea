/*
 * Writes single facts of a line to a text, an image or a group. Views that need only table data
 * derive from CompGUIViewEvolSetRow, which reduces the player's line to its table row. Views that
 * depend on the player's progress take the line itself, and redraw when the matching data event
 * arrives.
 */
namespace ROzuredura;

/// <summary>Shows what the tables say of a line, whether it is given as a row or as the player's own.</summary>
public abstract class CompGUIViewEvolSetRow : CompGUIView<SubTableItem_EvolutionSet>, ISet<DataEvolutionSet>
{
    public void Set(DataEvolutionSet p_T)
    {
        // Goes on to the Set for rows, so both ways of giving a line end in the same Show. Null
        // leaves the view as it was.
        if (p_T != null) Set(p_T.SubTableItem);
    }
}

public sealed class CompGUIViewEvolSetName : CompGUIViewEvolSetRow
{
    public Text? nameText;
    public LocalizedFormatter formatter = new();

    /// <summary>
    /// A line bears the name of its first dragon; if the list is null or empty, the formatter is
    /// given null.
    /// </summary>
    protected override void Show(SubTableItem_EvolutionSet p_Data) =>
        nameText?.text = formatter.LocalizedFormat(p_Data.CharItem_List?.FirstOrDefault()?.CharacterName);
}

public sealed class CompGUIViewEvolSetAttribute : CompGUIViewEvolSetRow
{
    public Image? iconImage;

    protected override void Show(SubTableItem_EvolutionSet p_Data)
    {
        // The first dragon's main attribute stands for the whole line. Without a first dragon the
        // old icon stays.
        if (p_Data.CharItem_List?.FirstOrDefault() is { } first) iconImage?.sprite = ResourceManager.GetSprite_AttributeIcon(first.mainAttributeId);
    }
}

public sealed class CompGUIViewEvolSetPowerAmount : CompGUIView<DataEvolutionSet>, IDataEventEvolutionSet_StatChanged
{
    public Text? powerAmountText;

    public void OnStatChanged(DataEvolutionSet p_DataEvolutionSet) => Refresh();

    /// <summary>
    /// The format n0 groups thousands and rounds to whole numbers: 12345.6 becomes 12,346 where the
    /// culture uses commas.
    /// </summary>
    protected override void Show(DataEvolutionSet p_Data) => powerAmountText?.text = $"{p_Data.Get_BestPowerAmount():n0}";
}

public sealed class CompGUIViewEvolSetTotalSkillLevel : CompGUIView<DataEvolutionSet>, IDataEventEvolutionSet_SkillLevelChanged
{
    public Text? skillTotalLevelText;

    /// <summary>Without one the number stands alone.</summary>
    public LocalizedFormatter? formatter;

    public void OnSkillLevelChanged(DataEvolutionSet p_DataEvolutionSet) => Refresh();

    protected override void Show(DataEvolutionSet p_Data)
    {
        int level = p_Data.Get_TotalSkillLevel();
        // A missing formatter makes the left side null, and the plain number takes over: 1200
        // reads 1,200 in such a culture.
        skillTotalLevelText?.text = formatter?.LocalizedFormat(level) ?? $"{level:n0}";
    }
}

/// <summary>What the next lesson costs.</summary>
public sealed class CompGUIViewEvolSetLevelUpCost : CompGUIView<DataEvolutionSet>, IDataEventEvolutionSet_LevelChanged
{
    public CompGUIAssetGroup? costAssetGroup;

    /// <summary>
    /// The cost is asked for again after each change of level, so the price shown is the one for
    /// the next step.
    /// </summary>
    public void OnEvolutionSetLevelChanged(DataEvolutionSet p_DataEvolutionSet) => Refresh();

    protected override void Show(DataEvolutionSet p_Data) => costAssetGroup?.Set(p_Data.Get_ExpUpCost());
}

/// <summary>What the line would lend a master, in stats for its power.</summary>
public sealed class CompGUIViewEvolSetPowerConversionRevisionPairStat : CompGUIViewEvolSetRow
{
    public CompGUIStatGroup? multipleStat, addStat;

    protected override void Show(SubTableItem_EvolutionSet p_Data)
    {
        // A line without a revision leaves both groups showing what they showed before.
        if (p_Data.PowerConversionRevisionPairStat is not { } revision) return;
        // Factors and additions go to separate groups, either of which may be missing.
        multipleStat?.Set(revision.multipleStat);
        addStat?.Set(revision.addStat);
    }
}
