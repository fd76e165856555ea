/*
 * Lets the player lock uncommon dragons against dragging, once there are enough of them.
 * Apply_BlockDragUncommon decides whether the button is offered, a click flips the saved setting,
 * and both end in Refresh_BlockDragUncommon, which carries the setting to the drag handler and the
 * button.
 */
namespace ROzuredura;

/// <summary>Keeps uncommon dragons in their places while the player sorts the small ones.</summary>
public sealed partial class CompBattleUIMenu
{
    private const int LeastUncommonCount = 6;

    public required CompGUIBlockDragUncommon compGUIBlockDragUncommon;

    private int _last_apply_BlockDrag_FrameCount = -1;

    public void FromGUI_BlockDragUncommonButtonClicked()
    {
        // A click counts only while the button itself is switched on.
        if (!compGUIBlockDragUncommon.buttonOnOff.ActiveSelf) return;
        PrefItemBool setting = UserSettings.useBlockDragUncommon;
        setting.Value = !setting.Value;
        if (setting.Value)
            JPop.PopMessage(
                JTableManager.Get_String(Str_UncommonHolding_OffImpossibleMsg), p_Title: JTableManager.Get_String(Str_UncommonHolding_StartMsg),
                p_SizeType: JPopMessage.SizeType.TwoLine, p_LifeTime: 3);
        else JPop.PopMessage(JTableManager.Get_String(Str_UncommonHolding_StopMsg), p_LifeTime: 2);
        Refresh_BlockDragUncommon();
    }

    /// <summary>Offered only to a crowd. Many dragons may arrive in one frame.</summary>
    private void Apply_BlockDragUncommon()
    {
        int frame = Stage.Current.Time.Frame;
        // The first call in a frame does the counting, and further ones in that frame return here.
        if (_last_apply_BlockDrag_FrameCount == frame) return;
        _last_apply_BlockDrag_FrameCount = frame;
        Ally? good = _compBattleController_Campaign?.Get_Ally(AllyFlagsType.Good);
        // Without a campaign or an ally the count is null, and null >= 6 is false, so this means
        // no crowd.
        bool isCrowd = good?.Get_PartyMemberCount_ByCharacterType(CharacterType.Uncommon) >= LeastUncommonCount;
        compGUIBlockDragUncommon.IsActive(isCrowd);
        // Dropping to 5 clears the saved setting too, so when the sixth dragon comes back the
        // player has to switch the lock on again.
        if (!isCrowd) UserSettings.useBlockDragUncommon.Value = false;
        Refresh_BlockDragUncommon();
    }

    private void Refresh_BlockDragUncommon()
    {
        bool isOn = UserSettings.useBlockDragUncommon.Value;
        _compBattleDrag?.blockDragUncommon = isOn;
        compGUIBlockDragUncommon.IsOn(isOn);
    }
}
