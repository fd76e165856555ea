/*
 * Runs one text question at a time, from Show to the callback of the button that answers it. Show
 * stores the request in _currentPopInputItemInfo and fills the item. Each button, submit and the
 * back key end in Press, which lets CR_Close play the hiding motion, close, and only then call
 * back. Close itself merely resets the state and releases what Show has held.
 */
namespace ROzuredura;

/// <summary>Asks for a text. What may be entered is the caller's concern.</summary>
public sealed partial class JPopInput : JPopPart
{
    public const float CloseTime = 0.25f;

    public required Canvas jPopInputCanvas;
    public required JPopInputItem jPopInputItem;
    public required Node backgroundCover;
    public JCamera.JUICameraType defaultCameraType = JCamera.JUICameraType.UIPopup;

    private PopInputItemInfo? _currentPopInputItemInfo;
    private bool _isClosing;

    public sealed record PopInputItemInfo(
        string title, string message, string confirmButtonText, string inputFieldIndicateText,
        Action<string>? onConfirmButtonClicked, Action? onCloseButtonClicked);

    public bool IsShow { get; private set; }

    protected override void WhenCreated()
    {
        jPopInputItem.closeButton.onClick.AddListener(FromGui_Close);
        jPopInputItem.confirmButton.onClick.AddListener(FromGui_ConfirmButton);
        jPopInputItem.inputField.isWholeWindow = true;
        // Submitting counts as confirming. The argument can be ignored, as CR_Close reads the
        // field itself.
        jPopInputItem.inputField.onSubmit.Add(_ => FromGui_ConfirmButton());
        jPopInputItem.Node.SetActive(false);
        backgroundCover.SetActive(false);
    }

    public void Show(
        string p_Title, string p_Message, string p_ConfirmButtonText, string p_InputFieldIndicateText,
        Action<string>? p_OnConfirmButton = null, Action? p_OnCloseButton = null)
    {
        // A question still open counts as closed by its close button. Its callback is found in
        // _currentPopInputItemInfo, which Close leaves in place, so this must come before the
        // field is overwritten.
        if (IsShow)
        {
            StopSequences();
            Close();
            _currentPopInputItemInfo?.onCloseButtonClicked?.Invoke();
        }
        IsShow = true;
        Hold_Ray(true);
        _currentPopInputItemInfo = new PopInputItemInfo(
            p_Title, p_Message, p_ConfirmButtonText, p_InputFieldIndicateText, p_OnConfirmButton, p_OnCloseButton);
        jPopInputCanvas.Set_UICamera(defaultCameraType);
        jPopInputItem.Show(_currentPopInputItemInfo);
        jPopInputItem.inputField.Focus();
        backgroundCover.SetActive(true);
        ForceAllow_UI(true);
    }

    /// <summary>At once, without a callback.</summary>
    public void Close()
    {
        if (!IsShow) return;
        jPopInputItem.Node.SetActive(false);
        backgroundCover.SetActive(false);
        IsShow = false;
        Hold_Ray(false);
        ForceAllow_UI(false);
        _isClosing = false;
    }

    /// <summary>The back key does what the close button does.</summary>
    public void CloseByCancel() => FromGui_Close();

    public void FromGui_Close() => Press(static (info, _) => info.onCloseButtonClicked?.Invoke());

    public void FromGui_ConfirmButton() => Press(static (info, text) => info.onConfirmButtonClicked?.Invoke(text));

    /// <summary>
    /// The first press wins: _isClosing blocks further ones until Close resets it, so a double
    /// click calls back once.
    /// </summary>
    private void Press(Action<PopInputItemInfo, string> p_Button)
    {
        if (_isClosing || !IsShow) return;
        _isClosing = true;
        StopSequences();
        StartSequence(CR_Close(_currentPopInputItemInfo!, p_Button));
    }

    private IEnumerator<Wait> CR_Close(PopInputItemInfo p_Info, Action<PopInputItemInfo, string> p_Button)
    {
        jPopInputItem.animator?.Play("Hide");
        yield return Wait.RealSeconds(CloseTime);
        // Close does not stop this sequence. If it was called from elsewhere and a question with
        // other content has opened within the 0.25 seconds, that one stays open.
        if (_currentPopInputItemInfo == p_Info) Close();
        // Runs after Close, so the callback may open the next question without it counting as a
        // replacement.
        p_Button(p_Info, jPopInputItem.inputField.text);
    }
}
