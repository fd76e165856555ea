/*
 * Fills one pop-up view from a PopWindowItemInfo and plays its animator states. Show writes the
 * texts and switches the parts on or off, so it must run again when the info changes.
 * Show_RemainLifeTime refreshes only the countdown and leaves visibility to Show. A single part
 * that is null is passed over.
 */
namespace ROzuredura;

/// <summary>The parts of one window view. A view may lack any of them.</summary>
public class JPopWindowItem : Component
{
    public Animator? animator;
    public Text? titleText, messageText, subText, confirmButtonText, subButtonText, remainLifeTimeText;
    public Image? subIcon;
    public Node? titleGroup, subGroup;
    public Button? confirmButton, subButton, closeButton;
    public List<Image> remainLifeTimeFillAmountImage = [];

    /// <summary>Nobody is to agree by chance, so the button warns in red.</summary>
    private bool _isGrave;

    public void Show(JPopWindow.PopWindowItemInfo p_Info)
    {
        bool hasTwoButtons = p_Info.buttonType == JPopWindow.ButtonType.ButtonTwo;
        subButton?.Node.SetActive(hasTwoButtons);
        if (hasTwoButtons) subButtonText?.text = p_Info.subButtonText;
        confirmButtonText?.text = p_Info.confirmButtonText;
        // _isGrave holds the look painted last, so the button is repainted only when that must
        // change. In a new view it is false: if defaultIsConfirmButton is false too, the flag
        // flips to true and the button turns red.
        if (_isGrave == p_Info.defaultIsConfirmButton && confirmButton != null)
        {
            _isGrave = !_isGrave;
            Kit.Paint(confirmButton.Node, _isGrave ? ButtonLook.Red : ButtonLook.Green);
        }
        titleText?.text = p_Info.title;
        titleGroup?.SetActive(p_Info.title != "");
        messageText?.text = Kit.OnPaper(p_Info.message);
        messageText?.Node.SetActive(p_Info.message != "");
        subText?.text = p_Info.subText;
        subText?.Node.SetActive(!string.IsNullOrWhiteSpace(p_Info.subText));
        subIcon?.sprite = p_Info.subIcon;
        subIcon?.Node.SetActive(p_Info.subIcon != null);
        // Must follow the lines that switch the text and the icon, because it reads their
        // ActiveSelf.
        subGroup?.SetActive(subText is { Node.ActiveSelf: true } || subIcon is { Node.ActiveSelf: true });
        closeButton?.Node.SetActive(p_Info.showCloseButton);
        remainLifeTimeText?.Node.SetActive(p_Info.lifeTime > 0);
        foreach (Image fill in remainLifeTimeFillAmountImage) fill.Node.SetActive(p_Info.lifeTime > 0);
    }

    public void Show_RemainLifeTime(JPopWindow.PopWindowItemInfo p_Info)
    {
        remainLifeTimeText?.text = $"{Math.Ceiling(p_Info.remainLifeTime)}";
        // With 2.5 of 10 left, the text reads 3 and the fill is 0.25.
        foreach (Image fill in remainLifeTimeFillAmountImage) fill.fillAmount = p_Info.remainLifeTime / p_Info.lifeTime;
    }

    public void Play(string p_State)
    {
        animator?.Advance(0);
        animator?.Play(p_State);
    }
}
