/*
 * Fills the view of one notice from its info, picks background and sound by type, and starts the
 * "Show" animation.
 */
namespace ROzuredura;

/// <summary>One view of a notice. Backgrounds and sounds stand in the order of <see cref="JPopMessage.BgType"/>.</summary>
public sealed class JPopMessageItem : Component
{
    public Animator? animator;
    public Text? title, message;
    public Image? iconImage;
    public List<Node> baseImage_List = [];
    public List<JAudio.JAudioClip> jAudioClip_List = [];

    public void Show(JPopMessage.PopMessageItemInfo p_Info)
    {
        Node.SetActive(true);
        // An empty title hides its node, as a missing icon does further down; the view is reused
        // for the next notice, so both are set each time.
        title?.Node.SetActive(p_Info.title.Length > 0);
        title?.text = p_Info.title;
        iconImage?.sprite = p_Info.icon;
        iconImage?.Node.SetActive(p_Info.icon != null);
        // The enum's number is the index into both lists: 1 leaves only the second background
        // active and plays the second sound.
        int look = (int)p_Info.bgType;
        for (int i = 0; i < baseImage_List.Count; i++) baseImage_List[i].SetActive(i == look);
        // There may be fewer sounds than types; a type beyond the list appears silently.
        if (look < jAudioClip_List.Count) JAudio.Play(jAudioClip_List[look]);
        message?.text = p_Info.message;
        animator?.Play("Show");
    }
}
