/*
 * Fills the defeat banner's message and time, and shows it through StageBanner, which drives the
 * animator.
 */
namespace ROzuredura;

public sealed partial class CompGUIStageResultFail : StageBanner
{
    public required Text messageText, timeText;

    public void Show() => Set_IsShow(true);

    public void Set_Message(string p_Message) => messageText.text = p_Message;

    public void Set_Time(float p_Seconds) => timeText.text = Time_Text(p_Seconds);
}
