/*
 * Scales the pressed thing from 1 to 1.2 and back, each way in a tenth of a second. The pointer
 * events only note the time and the direction. EachFrame then calls Update_Press, which works out
 * the size from the time passed, except during a manual turn, when the size stands still.
 */
namespace ROzuredura;

/// <summary>The thing in front grows while it is held.</summary>
public sealed partial class JUI_DragWheelButton
{
    private const float ButtonUpDownEffectDuration = 0.1f, ButtonDownScale = 1.2f;

    public ButtonEffectStatus buttonEffectStatus;

    private double _buttonDownStartedTime, _buttonUpStartedTime;
    private int _buttonUpDownEffect_ItemIndex;

    public enum ButtonEffectStatus { NONE, PLAYING_DOWN, HOLDING_DOWN, PLAYING_UP }

    private void Begin_Press(PointerEvent e)
    {
        // The thing of the last press may still be shrinking; it gets size 1 back while the index
        // still points to it.
        Set_Scale(0);
        buttonEffectStatus = ButtonEffectStatus.PLAYING_DOWN;
        _buttonDownStartedTime = Now;
        _buttonUpDownEffect_ItemIndex = selectedIndex;
    }

    /// <summary>Let go early, it shrinks from where it was.</summary>
    private void End_Press(PointerEvent e)
    {
        // Let go after 0.04 s, 0.06 is missing, so the shrinking counts as begun 0.06 s ago and
        // starts at 1.08, the size just reached.
        double missing = buttonEffectStatus == ButtonEffectStatus.PLAYING_DOWN ? ButtonUpDownEffectDuration - (Now - _buttonDownStartedTime) : 0;
        _buttonUpStartedTime = Now - missing;
        buttonEffectStatus = ButtonEffectStatus.PLAYING_UP;
    }

    private void Update_Press()
    {
        if (buttonEffectStatus is ButtonEffectStatus.NONE or ButtonEffectStatus.HOLDING_DOWN) return;
        bool isDown = buttonEffectStatus == ButtonEffectStatus.PLAYING_DOWN;
        float part = (float)(Now - (isDown ? _buttonDownStartedTime : _buttonUpStartedTime)) / ButtonUpDownEffectDuration;
        if (part > 1) buttonEffectStatus = isDown ? ButtonEffectStatus.HOLDING_DOWN : ButtonEffectStatus.NONE;
        part = Math.Min(part, 1);
        Set_Scale(isDown ? part : 1 - part);
    }

    private void Set_Scale(float p_Part) => itemInfo_List[_buttonUpDownEffect_ItemIndex].itemGo.LocalScale = new(1 + (ButtonDownScale - 1) * p_Part);
}
