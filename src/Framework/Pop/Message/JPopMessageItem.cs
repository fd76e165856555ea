namespace ROzuredura;

/// <summary>One view of a notice. Backgrounds and sounds stand in the order of <see cref="JPopMessage.BgType"/>.</summary>
public sealed class JPopMessageItem : Component
{
    private const float HeadingRoom = 36;

    public Animator? animator;
    public TakesPlace claim = new() { weight = Weight.Bonus };
    public Text? title, message;
    public Image? iconImage;

    /// <summary>What the title stands on.</summary>
    public Node? heading;
    public List<Node> baseImage_List = [];
    public List<JAudio.JAudioClip> jAudioClip_List = [];

    /// <summary>The view is narrower when its words are few, so that it hides less of what goes on behind it.</summary>
    public float mostWidth;

    /// <summary>Where it stands when it does not move.</summary>
    public float restY;

    /// <summary>What the words leave free at their left for an icon, and at both sides without one.</summary>
    public float iconRoom, margin;

    /// <summary>A title that stands alone takes the message's place.</summary>
    public void Show(JPopMessage.PopMessageItemInfo p_Info)
    {
        bool hasMessage = p_Info.message.Length > 0;
        Node.SetActive(true);
        claim.Enabled = true;
        title?.Node.SetActive(hasMessage && p_Info.title.Length > 0);
        heading?.SetActive(hasMessage && p_Info.title.Length > 0);
        title?.text = p_Info.title;
        iconImage?.sprite = p_Info.icon;
        iconImage?.Node.SetActive(p_Info.icon != null);
        int look = (int)p_Info.bgType;
        for (int i = 0; i < baseImage_List.Count; i++) baseImage_List[i].SetActive(i == look);
        if (look < jAudioClip_List.Count) JAudio.Play(jAudioClip_List[look]);
        message?.text = hasMessage ? p_Info.message : p_Info.title;
        if (message?.Node.Rect is { } words) words.OffsetMin = words.OffsetMin with { X = p_Info.icon == null ? margin : iconRoom };
        Fit_Width();
        animator?.Play("Show");
    }

    public void Hide()
    {
        animator?.Play("Hide");
        claim.Enabled = false;
    }

    private void Fit_Width()
    {
        if (mostWidth <= 0 || message is not { Node.Rect: { } words } || Node.Rect is not { } rect) return;
        rect.SetSize(rect.Size with { X = mostWidth });
        float around = mostWidth - words.Size.X, needed = message.PreferredSize.X + around + 24;
        if (heading is { ActiveSelf: true })
        {
            heading.SettleLayout();
            needed = Math.Max(needed, heading.Rect!.Size.X + HeadingRoom);
        }
        rect.SetSize(rect.Size with { X = Math.Min(needed, mostWidth) });
    }
}
