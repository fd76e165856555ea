/*
 * Small views that each put one fact about a world on screen. Four of them get the world's table
 * row in their Show override and pass a single value from it to an image, a text or a group. The
 * farthest stage has no row: it takes either of two success records through ISet and keeps only
 * the number, so that Refresh can write the text again without the record.
 */
namespace ROzuredura;

/// <summary>The ground of a world's element.</summary>
public sealed class CompGUIViewWorldBg : CompGUIView<SubTableItem_World>
{
    public Image? bgImage;

    /// <summary>
    /// Without an image the right side is not evaluated, so no sprite is looked up.
    /// </summary>
    protected override void Show(SubTableItem_World p_Data) => bgImage?.sprite = ResourceManager.GetSprite_AttributeBg(p_Data.mainAttributeId);
}

public sealed class CompGUIViewWorldIcon : CompGUIView<SubTableItem_World>
{
    public Image? iconImage;

    protected override void Show(SubTableItem_World p_Data) =>
        iconImage?.sprite = ResourceManager.Get_Sprite(p_Data.SubTableItem_MainAttribute?.worldIconSpriteName);
}

public sealed class CompGUIViewWorldName : CompGUIView<SubTableItem_World>
{
    public Text? worldNameText;

    protected override void Show(SubTableItem_World p_Data) => worldNameText?.text = p_Data.StrName;
}

/// <summary>What is found there, one element for each thing.</summary>
public sealed class CompGUIViewWorldReward : CompGUIView<SubTableItem_World>
{
    public required CompElementGroup rewardGroup;

    protected override void Show(SubTableItem_World p_Data) => rewardGroup.Fill(
        [.. JPlayerDataManager.MyPlayerData.SubPlayerData_Asset.Simulate_Pick(p_Data.showRandomBoxId)], static (element, asset) => element.Set(asset));
}

/// <summary>How far the player ever came in a world.</summary>
public sealed class CompGUIViewWorldFarthestStage : CompGUIView,
    ISet<SubPlayerData_Campaign.DataWorldSuccess>, ISet<SubPlayerData_DailyBoss.DataDailyBossWorldSuccess>
{
    public Text? farthestStageText;

    /// <summary>
    /// Counted from 1, and 0 until the first Set.
    /// </summary>
    private int _farthestStageNum;

    public void Set(SubPlayerData_Campaign.DataWorldSuccess p_T) => Show(p_T.farthestSuccessStageIndex);

    public void Set(SubPlayerData_DailyBoss.DataDailyBossWorldSuccess p_T) => Show(p_T.farthestSuccessStageIndex);

    public override void Refresh() => farthestStageText?.text = JTableManager.Get_StringFormat(Str_UI_Etc_FailNotReadyDevelop, _farthestStageNum);

    private void Show(int p_StageIndex)
    {
        // The records count stages from 0, the player from 1: index 4 is shown as 5.
        _farthestStageNum = p_StageIndex + 1;
        Refresh();
    }
}
