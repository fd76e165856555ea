/*
 * Lights as many places as the good side has dragons, separately for common and uncommon ones. A
 * new stage, a combination or a changed capacity calls Refresh at once, while a spawned actor just
 * marks it as due for the end of the frame. Refresh counts the team anew each time, so no event
 * has to carry a number.
 */
namespace ROzuredura;

/// <summary>How many dragons the field holds, and how many of those places are taken.</summary>
public sealed partial class CompBattleUICapacity : BattleWidget,
    IBattleControllerEvent_OnInitEveryStage, IBattleControllerEvent_OnCompActorSpawned, IBattleControllerEvent_OnCombinedDragon
{
    public required Node commonCapaIconGroupGo;
    public required CompElementGroup commonBasicCapaIconGroup, commonBonusCapaIconGroup, uncommonCapaIconGroup;

    private bool _isRefreshDue;

    private static SubPlayerData_Character Characters => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>();

    void IBattleControllerEvent_OnInitEveryStage.Run() => Refresh();

    void IBattleControllerEvent_OnCompActorSpawned.Run(CompActor p_CompActor) => _isRefreshDue = true;

    void IBattleControllerEvent_OnCombinedDragon.Run(long p_CompActorUid) => Refresh();

    protected override void WhenEnabled()
    {
        // Hooked while enabled and let go in WhenDisabled; the two lists must stay alike, or
        // Refresh would be called twice after the next enabling.
        Characters.OnApplied_CommonCapacity += Refresh;
        Characters.OnApplied_UncommonCapacity += Refresh;
    }

    /// <summary>Whole teams come in one frame.</summary>
    protected override void EachLateFrame()
    {
        if (_isRefreshDue) Refresh();
    }

    protected override void WhenDisabled()
    {
        Characters.OnApplied_CommonCapacity -= Refresh;
        Characters.OnApplied_UncommonCapacity -= Refresh;
    }

    public void Refresh()
    {
        // Cleared first, so a direct call also settles a refresh that a spawn has left due in this
        // frame.
        _isRefreshDue = false;
        Ally good = _compBattleController.Get_Ally(AllyFlagsType.Good)!;
        SubPlayerData_Character characters = Characters;
        int common = good.Get_PartyMemberCount_ByCharacterType(CharacterType.Common),
            uncommon = good.Get_PartyMemberCount_ByCharacterType(CharacterType.Uncommon);

        commonCapaIconGroupGo.SetActive(common > 0);
        // Basic places come before bonus places and are counted as one run. With 5 basic places, 2
        // bonus places and 6 common dragons, all basic ones and the first bonus one light up. The
        // bonus depends on the present time, which is read just here.
        List<Node> places =
        [
            .. commonBasicCapaIconGroup.Get_Element_List(characters.GetBasicCommonCapacity()),
            .. commonBonusCapaIconGroup.Get_Element_List(characters.GetBonusCommonCapacity(JTimer.Get_UTCNow())),
        ];
        // Bounded by the places, so dragons beyond the capacity are not shown.
        for (int i = 0; i < places.Count; i++) places[i].Get<CompGUIStateGroup>()?.Apply(i < common ? "Enable" : "Disable");

        // Without an uncommon dragon the whole grid is hidden, free places included.
        uncommonCapaIconGroup.Node.SetActive(uncommon > 0);
        places = uncommonCapaIconGroup.Get_Element_List(characters.UncommonCapacity);
        for (int i = 0; i < places.Count; i++) places[i].Get<CompGUIStateSelector>()?.Set_StateType(i < uncommon);
    }
}
