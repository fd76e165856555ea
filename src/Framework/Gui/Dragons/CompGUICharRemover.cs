/*
 * Shows or hides a mark together with its animation. Setting the property IsShow redraws at once,
 * while a write to the field isShow waits for Refresh.
 */
namespace ROzuredura;

/// <summary>The mark that takes a dragon out again.</summary>
public sealed class CompGUICharRemover : Component
{
    public Node? removeImage;
    public JTransNormalTime? jTransNormalTime;
    public bool isShow;
    public Action? onClicked;

    public bool IsShow
    {
        get => isShow;
        set
        {
            isShow = value;
            Refresh();
        }
    }

    public void Refresh()
    {
        removeImage?.SetActive(isShow);
        // An animation that already plays is left alone, so repeated refreshes do not start it
        // over.
        if (!isShow) jTransNormalTime?.StopAt_NormalizedTime(0);
        else if (jTransNormalTime is { IsPlaying: false }) jTransNormalTime.Play();
    }
}
