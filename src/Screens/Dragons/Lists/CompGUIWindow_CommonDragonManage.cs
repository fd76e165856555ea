/*
 * Lists the common dragons, opens the details of one and runs its lessons. Enter calls Refresh,
 * which fills the figures and the rows from the player's data; the click handlers then take their
 * dragon from the row's CompGUIDeliver.
 */
namespace ROzuredura;

/// <summary>The grades of the common dragon, each with its lessons.</summary>
public sealed partial class CompGUIWindow_CommonDragonManage : CompGUIWindow
{
    private const int MostFigures = 5;

    public CompElementGroup? levelUpElementGroup;

    /// <summary>Those that fight at present stand above the list.</summary>
    public CompGUICharGroup? dragonGroup;

    public override void Enter() => Refresh();

    public override void Exit() { }

    public override void OnHudTabSelected(int p_Index) => DragonTabs.Open(p_Index);

    public void Refresh()
    {
        List<DataCharacter> dragons = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>()
            .Get_DataCharacter_List(CharacterType.Common);
        // Dragons with a count of zero are dropped before the cut, so they use up no place. With
        // seven left, the third to the seventh are shown, in list order.
        dragonGroup?.Set(dragons.Where(static dragon => dragon.count > 0).TakeLast(MostFigures).Select(static dragon => dragon.characterId));
        levelUpElementGroup?.Fill(dragons, static (row, dragon) =>
        {
            row.Set(dragon);
            row.Set<object>(dragon);
        });
    }

    public void OnChangeDetailButtonClicked(CompGUIDeliver p_Deliver) =>
        DragonTabs.Open_Detail(WindowId.DragonDetail, p_Deliver.Get_Object<DataCharacter>()!.characterId);

    public void OnLevelUpButtonClicked(CompGUIDeliver p_Deliver) => DragonLesson.Run(p_Deliver.Get_Object<DataCharacter>()!);
}
