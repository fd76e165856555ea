namespace ROzuredura;

/// <summary>The modal window. Its callbacks run after it has closed, so that they can open the next one.</summary>
public sealed partial class JPopWindow : JPopPart
{
    public const float CloseTime = 0.25f;

    public required Canvas jPopWindowCanvas;
    public required JPopWindowItem jPopWindowItem;
    public required Node backgroundCover;
    public JCamera.JUICameraType defaultCameraType = JCamera.JUICameraType.UIPopup;
    public JCamera.JUICameraType overPopLoadingCameraType = JCamera.JUICameraType.UITop;

    private JPopWindowItem? _currentJPopWindowItem;
    private PopWindowItemInfo? _currentPopWindowItemInfo;
    private bool _isClosing;
    private int _answersDue;

    public enum ButtonType { ButtonOne, ButtonTwo }

    public bool IsShow { get; private set; }

    /// <summary>It has closed, and what the player has agreed to is still to be done.</summary>
    public bool IsAnswerDue => _answersDue > 0;

    /// <summary>Whoever asks something now is not heard.</summary>
    public bool IsProtected => IsShow && _currentPopWindowItemInfo is { isFatal: true } or { canNotCloseWithOtherPopWindow: true };

    private static bool IsAwaitingServer => !JWWW.IsNull && JWWW.IsWaitingGameServerResponse;

    protected override void WhenCreated()
    {
        Add_Handlers(jPopWindowItem);
        jPopWindowItem.Node.SetActive(false);
        backgroundCover.SetActive(false);
    }

    /// <summary>
    /// A request that brings a callback does not get past a protected window, and a mere notice not past one that waits for an
    /// answer: the battle may stand still until it comes.
    /// </summary>
    public void Show(PopWindowItemInfo p_Info, bool p_RunConfirmAction_OnCloseWithOtherPopWindow = false)
    {
        if (IsShow && _currentPopWindowItemInfo is { } replaced)
        {
            if (replaced.isFatal || (!p_Info.isFatal && replaced.canNotCloseWithOtherPopWindow && (p_Info.HasCallback || replaced.HasCallback)))
            {
                if (p_Info.HasCallback && !(replaced.isFatal && p_Info.isFatal)) RulesLog.Error("이미 중요한 PopUp 창이 떠 있어서 창을 열지 못했습니다.");
                p_Info.customJPopWindowItem?.Node.Destroy();
                return;
            }
            StopSequences();
            Close();
            if (p_RunConfirmAction_OnCloseWithOtherPopWindow) replaced.onConfirmButtonClicked?.Invoke();
        }
        IsShow = true;
        Hold_Ray(true);
        ForceAllow_UI(false);
        _currentPopWindowItemInfo = p_Info;
        JPopWindowItem item = _currentJPopWindowItem = Take_View(p_Info);
        item.Show(p_Info);
        Node.Stage.Display.AppearWhole();
        if (p_Info.lifeTime > 0) StartSequence(CR_Countdown(p_Info));
        item.Node.SetActive(true);
        backgroundCover.SetActive(true);
        item.Play("Show");
        ForceAllow_UI(true);
    }

    /// <summary>At once, without a callback.</summary>
    public void Close()
    {
        if (!IsShow) return;
        if (_currentJPopWindowItem.Exists())
        {
            _currentJPopWindowItem.Node.SetActive(false);
            if (_currentJPopWindowItem != jPopWindowItem) _currentJPopWindowItem.Node.Destroy();
        }
        _currentJPopWindowItem = null;
        backgroundCover.SetActive(false);
        IsShow = false;
        Hold_Ray(false);
        ForceAllow_UI(false);
        _isClosing = false;
    }

    public void CloseLabel(string p_Label)
    {
        if (IsShowLabel(p_Label)) Close();
    }

    public bool IsShowLabel(string p_Label) => IsShow && _currentJPopWindowItem != null && _currentPopWindowItemInfo?.label == p_Label;

    /// <summary>The back key presses the button that takes nothing on.</summary>
    public void CloseByCancel()
    {
        if (_currentJPopWindowItem != null) Press(_currentPopWindowItemInfo!.CancelCallback);
    }

    public void FromGui_Close() => Press(_currentPopWindowItemInfo!.onCloseButtonClicked);

    public void FromGui_ConfirmButton() => Press(_currentPopWindowItemInfo!.onConfirmButtonClicked);

    public void FromGui_SubButton() => Press(_currentPopWindowItemInfo!.onSubButtonClicked);

    private void Press(Action? p_OnClicked)
    {
        if (_isClosing) return;
        _isClosing = true;
        StopSequences();
        StartSequence(CR_Close(p_OnClicked));
    }

    /// <summary>
    /// What the player has agreed to may be an action, and none is possible while others are in flight. What is asked over the loading cover
    /// is about the connection or the game itself, and gets through.
    /// </summary>
    private IEnumerator<Wait> CR_Close(Action? p_OnClicked)
    {
        PopWindowItemInfo closing = _currentPopWindowItemInfo!;
        _currentJPopWindowItem!.remainLifeTimeText?.text = "";
        _currentJPopWindowItem.Play("Hide");
        yield return Wait.RealSeconds(CloseTime);
        if (_currentPopWindowItemInfo == closing) Close();
        // Not a sequence of this window: the next one, which may ask about the connection, stops those.
        if (!closing.overPopLoading && IsAwaitingServer) JPop.Instance.StartSequence(CR_Answer(p_OnClicked));
        else p_OnClicked?.Invoke();
    }

    private IEnumerator<Wait> CR_Answer(Action? p_OnClicked)
    {
        _answersDue++;
        yield return Wait.Until(static () => !IsAwaitingServer);
        _answersDue--;
        p_OnClicked?.Invoke();
    }

    private IEnumerator<Wait> CR_Countdown(PopWindowItemInfo p_Info)
    {
        while (IsShow && _currentPopWindowItemInfo == p_Info)
        {
            if (_isClosing)
            {
                StartSequence(CR_Close(p_Info.defaultIsConfirmButton ? p_Info.onConfirmButtonClicked : p_Info.CancelCallback));
                yield break;
            }
            _currentJPopWindowItem!.Show_RemainLifeTime(p_Info);
            p_Info.remainLifeTime -= Stage.Current.Time.RealDelta;
            if (p_Info.remainLifeTime < 0) _isClosing = true;
            yield return Wait.NextFrame;
        }
    }

    private JPopWindowItem Take_View(PopWindowItemInfo p_Info)
    {
        // Whoever is asked in the midst of a talk, such as whether he wants to leave, has to see the question.
        bool isOnTop = (p_Info.overPopLoading || JPop.IsPopTalkingSceneShow) && p_Info.customJPopWindowItem == null;
        jPopWindowCanvas.Set_UICamera(isOnTop ? overPopLoadingCameraType : defaultCameraType);
        if (p_Info.customJPopWindowItem is { } custom)
        {
            jPopWindowItem.Node.SetActive(false);
            JKernel.DontDestroyOnLoad(custom.Node);
            Add_Handlers(custom);
            return custom;
        }
        return jPopWindowItem;
    }

    private void Add_Handlers(JPopWindowItem p_Item)
    {
        p_Item.closeButton?.onClick.AddListener(FromGui_Close);
        p_Item.confirmButton?.onClick.AddListener(FromGui_ConfirmButton);
        p_Item.subButton?.onClick.AddListener(FromGui_SubButton);
    }
}
