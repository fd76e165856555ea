/*
 * Small views that each draw one aspect of a step in a boss's stair: whether it is reached,
 * whether it can be won without a fight, its icon and number, its name, its rewards. Every step of
 * a stair gets the same row in Show, so Index alone tells one step from another and must be set
 * before Show runs. What depends on the player is read from Record at that moment. The view of the
 * unusable attribute takes the same row but needs no Index.
 */
namespace ROzuredura;

/// <summary>A view of one step, whose number is its place in the list.</summary>
public abstract class CompGUIViewDailyBossStep : CompGUIView<SubTableItem_DailyBossAttribute>, IIndexer
{
    public virtual int Index { get; set; }

    protected static SubPlayerData_DailyBoss Record => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_DailyBoss>();
}

/// <summary>Whether the stair is known up to here.</summary>
public sealed class CompGUIViewDailyBossStepEnableState : CompGUIViewDailyBossStep
{
    public required GUIState enableState, disableState;

    /// <summary>
    /// The open step itself counts as known: with a step index of 3, steps 0 to 3 take enableState
    /// and step 4 takes disableState.
    /// </summary>
    protected override void Show(SubTableItem_DailyBossAttribute p_Data) =>
        (Record.Get_StepIndex(p_Data.attributeId) >= Index ? enableState : disableState).Apply();
}

/// <summary>Whoever has beaten a higher step need not fight for this one.</summary>
public sealed class CompGUIViewDailyBossStepEnableImmediateSuccess : CompGUIViewDailyBossStep
{
    public required GUIState enableState, disableState;

    /// <summary>
    /// Strictly below, so the farthest beaten step is itself left out: with a farthest index of 3,
    /// steps 0 to 2 are enabled. The world must already have its record, as the result is used
    /// without a check.
    /// </summary>
    protected override void Show(SubTableItem_DailyBossAttribute p_Data) =>
        (Index < Record.Get_DataDailyBossWorldSuccess(p_Data.worldId)!.farthestSuccessStageIndex ? enableState : disableState).Apply();
}

public sealed class CompGUIViewDailyBossStepIcon : CompGUIViewDailyBossStep
{
    public required Image stepIconImage;
    public required Text stepRomaNumText;

    protected override void Show(SubTableItem_DailyBossAttribute p_Data)
    {
        stepIconImage.sprite = ResourceManager.Get_Sprite(p_Data.listIconSpriteName);
        // Index counts from 0 and the numeral from 1, so Index 3 is carved as the numeral for 4.
        stepRomaNumText.text = StringUtil.Get_Roman(Index + 1);
    }
}

public sealed class CompGUIViewDailyBossStepName : CompGUIViewDailyBossStep
{
    public required Text nameText;

    protected override void Show(SubTableItem_DailyBossAttribute p_Data) =>
        nameText.text = JTableManager.Get_StringFormat(p_Data.strId_DailyBossListNameFormat, Index + 1);
}

public sealed class CompGUIViewDailyBossStepRewardGroup : CompGUIViewDailyBossStep
{
    public required CompGUIAssetGroup assetGroup;

    protected override void Show(SubTableItem_DailyBossAttribute p_Data) =>
        assetGroup.Set(Record.Get_StepShowRewardAsset_List(p_Data.attributeId, Index));
}

/// <summary>Dragons of this attribute stay outside.</summary>
public sealed class CompGUIViewDailyBossUnusableAttributeIcon : CompGUIView<SubTableItem_DailyBossAttribute>
{
    public required Image iconImage;

    protected override void Show(SubTableItem_DailyBossAttribute p_Data)
    {
        // Without such an attribute the old sprite stays, so the holder has to hide the icon; the
        // step window does it by switching off the node around it.
        if (p_Data.UnusableAttributeSubTableItem is { } attribute) iconImage.sprite = ResourceManager.Get_Sprite(attribute.iconSpriteName);
    }
}
