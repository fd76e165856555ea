/*
 * Fills one row for each common dragon on Enter and leads the two row buttons to the detail screen
 * or to a lesson.
 */
namespace ROzuredura;

/// <summary>The grades of the common dragon, each with its lessons.</summary>
public sealed partial class CompGUIWindow_CommonDragonManage : CompGUIWindow
{
    public CompElementGroup? levelUpElementGroup;

    public override void Enter() => Refresh();

    public override void Exit() { }

    public override void OnHudTabSelected(int p_Index) => DragonTabs.Open(p_Index);

    public void Refresh() => levelUpElementGroup?.Fill(JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataCharacter_List(CharacterType.Common), static (row, dragon) =>
    {
        // The two calls differ in their type argument, the dragon's own type and object, so
        // neither replaces the other.
        row.Set(dragon);
        row.Set<object>(dragon);
    });

    /// <summary>
    /// The deliver must already hold a DataCharacter, as the result is used without a null check.
    /// </summary>
    public void OnChangeDetailButtonClicked(CompGUIDeliver p_Deliver) => DragonTabs.Open_Detail(WindowId.DragonDetail, p_Deliver.Get_Object<DataCharacter>()!.characterId);

    public void OnLevelUpButtonClicked(CompGUIDeliver p_Deliver) => DragonLesson.Run(p_Deliver.Get_Object<DataCharacter>()!);
}
