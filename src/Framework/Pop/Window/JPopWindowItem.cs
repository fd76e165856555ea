namespace ROzuredura;

/// <summary>The parts of one window view. A view may lack any of them.</summary>
public class JPopWindowItem : Component
{
    /// <summary>Before that, nobody is in a hurry and a number would only be a riddle.</summary>
    private const float CountedSeconds = 60;

    public Animator? animator;
    public Text? titleText, messageText, subText, confirmButtonText, subButtonText, remainLifeTimeText;
    public Image? subIcon;
    public Node? titleGroup, subGroup;
    public Button? confirmButton, subButton, closeButton;
    public List<Image> remainLifeTimeFillAmountImage = [];

    /// <summary>Nobody is to agree by chance, so the button warns in red.</summary>
    private bool _isGrave;

    /// <summary>As a title it would say nothing.</summary>
    private static string OkWord => JTableManager.RootTable?.Get_String(Str_Word_Confirm) ?? "";

    public void Show(JPopWindow.PopWindowItemInfo p_Info)
    {
        bool hasTwoButtons = p_Info.buttonType == JPopWindow.ButtonType.ButtonTwo;
        subButton?.Node.SetActive(hasTwoButtons);
        if (hasTwoButtons) subButtonText?.text = p_Info.subButtonText;
        confirmButtonText?.text = p_Info.confirmButtonText;
        if (_isGrave == p_Info.defaultIsConfirmButton && confirmButton != null)
        {
            _isGrave = !_isGrave;
            Kit.Paint(confirmButton.Node, _isGrave ? ButtonLook.Red : ButtonLook.Green);
        }
        titleText?.text = p_Info.title;
        titleGroup?.SetActive(p_Info.title != "" && p_Info.title != OkWord);
        messageText?.text = Kit.OnPaper(p_Info.message);
        messageText?.Node.SetActive(p_Info.message != "");
        subText?.text = p_Info.subText;
        subText?.Node.SetActive(!string.IsNullOrWhiteSpace(p_Info.subText));
        subIcon?.sprite = p_Info.subIcon;
        subIcon?.Node.SetActive(p_Info.subIcon != null);
        subGroup?.SetActive(subText is { Node.ActiveSelf: true } || subIcon is { Node.ActiveSelf: true });
        closeButton?.Node.SetActive(p_Info.showCloseButton);
        Show_RemainLifeTime(p_Info);
    }

    public void Show_RemainLifeTime(JPopWindow.PopWindowItemInfo p_Info)
    {
        bool isCounted = p_Info.lifeTime > 0 && p_Info.remainLifeTime <= CountedSeconds;
        remainLifeTimeText?.Node.SetActive(isCounted);
        foreach (Image fill in remainLifeTimeFillAmountImage) fill.Node.SetActive(isCounted);
        if (!isCounted) return;
        remainLifeTimeText?.text = $"{Math.Ceiling(p_Info.remainLifeTime)}";
        foreach (Image fill in remainLifeTimeFillAmountImage) fill.fillAmount = p_Info.remainLifeTime / Math.Min(p_Info.lifeTime, CountedSeconds);
    }

    public void Play(string p_State)
    {
        animator?.Advance(0);
        animator?.Play(p_State);
    }
}
