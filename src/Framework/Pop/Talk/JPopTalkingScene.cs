/*
 * Plays a queue of talk scenes, each with a model, a box and one or more messages. Add fills the
 * queue, then Show starts at an index, and Show_Start sets up model and box for that scene.
 * Show_Message_And_Button puts up each message and starts its two timers. A tap or a timeout leads
 * to the next message, then to the next scene, and after the last one to CR_Close. Close empties
 * the queue, so a new talk starts with Add again.
 */
namespace ROzuredura;

/// <summary>Plays scripted talk over the game: a model, a box, one message after the other.</summary>
public sealed partial class JPopTalkingScene : JPopPart
{
    public const float CloseTime = 0.25f, TapDelay = 0.5f;

    public required Canvas jPopTalkingSceneCanvas;
    public required JPopTalkingSceneItem jPopTalkingSceneItem;
    public required Button next_Button;
    public required JShow3DPrefab jShow3DPrefab;
    public required Node backgroundCover;
    public JCamera.JUICameraType defaultCameraType = JCamera.JUICameraType.UITalkingScene_3DOver;

    /// <summary>Called after every close.</summary>
    public Action? actionWhenDone;

    private readonly List<PopTalkingSceneItemInfo> _popTalkingSceneItemInfo_List = [];
    private JPopTalkingSceneItem? _currentJPopTalkingSceneItem;
    private int _currentTalkingSceneItemInfo_Index, _currentMessageIndex;
    /// <summary>
    /// Both belong to the message on show: its countdown, and the delay before input is allowed.
    /// Stop_Message ends them before the next message starts its own.
    /// </summary>
    private Sequence? _remainLifeTime, _allowUIInput;
    private bool _isClosing;

    public bool IsShow { get; private set; }

    /// <summary>
    /// Needs a valid index into the queue; after Close the queue is empty and there is no current
    /// scene.
    /// </summary>
    private PopTalkingSceneItemInfo Current => _popTalkingSceneItemInfo_List[_currentTalkingSceneItemInfo_Index];

    private bool IsLastMessage => _currentMessageIndex == Current.messageInfo_List.Count - 1;

    protected override void WhenCreated()
    {
        next_Button.onClick.AddListener(FromGui_NextButton);
        Add_Handlers(jPopTalkingSceneItem);
        jPopTalkingSceneItem.Node.SetActive(false);
        backgroundCover.SetActive(false);
        jPopTalkingSceneCanvas.Node.SetActive(false);
    }

    public void Add(PopTalkingSceneItemInfo p_Info)
    {
        if (p_Info.messageInfo_List.Count == 0)
        {
            RulesLog.Error("JPopTalkingScene의 Message가 null이거나, 갯수가 0입니다.");
            return;
        }
        // Adding during play ends the running talk. Close clears the queue and calls
        // actionWhenDone, after which the new scene is the only one queued.
        if (IsShow)
        {
            RulesLog.Warning($"{nameof(JPopTalkingScene)} : 토킹씬 플레이중에는 Add할 수 없습니다.");
            Close();
        }
        _popTalkingSceneItemInfo_List.Add(p_Info);
    }

    public void Show(int p_Index = 0)
    {
        RulesLog.Info($"{nameof(JPopTalkingScene)} : Show Index:{p_Index}");
        // With two scenes queued, 0 and 1 are valid; 2 is logged and changes nothing.
        if (p_Index >= _popTalkingSceneItemInfo_List.Count)
        {
            RulesLog.Error($"{nameof(JPopTalkingScene)} : Index를 넘어갔습니다.");
            return;
        }
        Hold_UI(true);
        Hold_Ray(true);
        ForceAllow_UI(false);
        IsShow = true;
        _currentTalkingSceneItemInfo_Index = p_Index;
        jPopTalkingSceneCanvas.Node.SetActive(true);
        Show_Start();
    }

    /// <summary>At once, with all that is still queued.</summary>
    public void Close()
    {
        if (!IsShow) return;
        Stop_Message();
        jShow3DPrefab.Destroy_ParentGo();
        jShow3DPrefab.mainPrefabPath = "";
        _popTalkingSceneItemInfo_List.Clear();
        Put_BoxAway();
        backgroundCover.SetActive(false);
        jPopTalkingSceneCanvas.Node.SetActive(false);
        IsShow = false;
        ForceAllow_UI(false);
        Hold_Ray(false);
        Hold_UI(false);
        _isClosing = false;
        // Comes last, when IsShow is false and the queue is empty, so the callee can add and show
        // a new talk. When CR_Close closes the scene, this still runs before the pressed button's
        // callback.
        actionWhenDone?.Invoke();
    }

    /// <summary>
    /// Serves both the tap and the timeout. With three messages, indices 0 and 1 move on to the
    /// next message, and index 2 to the next scene.
    /// </summary>
    public void FromGui_NextButton()
    {
        if (_isClosing) return;
        if (IsLastMessage)
        {
            Show_Next();
            return;
        }
        _currentMessageIndex++;
        Show_Message_And_Button();
    }

    public void FromGui_ConfirmButton() => Choose(Current.onConfirmButtonClicked);

    public void FromGui_SubButton() => Choose(Current.onSubButtonClicked);

    public void FromGui_Close()
    {
        if (!_isClosing) StartSequence(CR_Close(Current.onCloseButtonClicked));
    }

    /// <summary>
    /// A button without a callback simply goes on to the next scene. One with a callback ends the
    /// whole talk, and scenes still queued are dropped by Close.
    /// </summary>
    private void Choose(Action? p_Button)
    {
        if (_isClosing) return;
        if (p_Button == null) Show_Next();
        else StartSequence(CR_Close(p_Button));
    }

    private void Show_Next()
    {
        if (_currentTalkingSceneItemInfo_Index < _popTalkingSceneItemInfo_List.Count - 1)
        {
            Show(_currentTalkingSceneItemInfo_Index + 1);
            return;
        }
        RulesLog.Info($"{nameof(JPopTalkingScene)} : 더이상 다음 씬이 존재하지 않아서 Close");
        StartSequence(CR_Close(null));
    }

    private void Show_Start()
    {
        Stop_Message();
        _currentMessageIndex = 0;
        PopTalkingSceneItemInfo info = Current;
        jShow3DPrefab.Init(info.prefabPath, info.messageInfo_List[0].animationName, info.position, info.rotation, info.scale);
        // The previous scene's box has to go before Take_Box sets the new one, as only
        // _currentJPopTalkingSceneItem refers to it.
        Put_BoxAway();
        JPopTalkingSceneItem box = _currentJPopTalkingSceneItem = Take_Box(info);
        box.titleText?.text = info.title;
        Show_Message_And_Button();
        box.closeButton?.Node.SetActive(info.showCloseButton);
        box.Node.SetActive(true);
        backgroundCover.SetActive(true);
        box.animator?.Play("Show");
    }

    private void Show_Message_And_Button()
    {
        Stop_Message();
        ForceAllow_UI(false);
        MessageInfo message = Current.messageInfo_List[_currentMessageIndex];
        // Only the last message can carry the choice: with three messages and TwoButton, that is
        // index 2. A choice has neither the Next button nor a countdown, so it waits for the
        // player.
        bool isChoice = IsLastMessage && Current.buttonType == ButtonType.TwoButton;
        if (message.animationName.Length > 0) jShow3DPrefab.CrossFade_Animation(message.animationName, 0.2f, 0, 0);
        _currentJPopTalkingSceneItem!.Show(message, isChoice ? Current : null);
        next_Button.Node.SetActive(!isChoice);
        if (!isChoice) _remainLifeTime = StartSequence(CR_Calc_RemainLifeTime(Current.lifeTime));
        _allowUIInput = StartSequence(CR_AllowUIInput());
    }

    /// <summary>Whoever taps fast still sees every message.</summary>
    private IEnumerator<Wait> CR_AllowUIInput()
    {
        yield return Wait.RealSeconds(TapDelay);
        ForceAllow_UI(true);
        _currentJPopTalkingSceneItem!.arrow?.SetActive(true);
    }

    private IEnumerator<Wait> CR_Calc_RemainLifeTime(float p_LifeTime)
    {
        // Counts in real time, then waits one more frame. A lifetime of 1 with frames of 0.25
        // seconds takes four frames and goes on in the fifth; 0 or less goes on after one.
        for (; p_LifeTime > 0; p_LifeTime -= Stage.Current.Time.RealDelta) yield return Wait.NextFrame;
        yield return Wait.NextFrame;
        FromGui_NextButton();
    }

    private IEnumerator<Wait> CR_Close(Action? p_Button)
    {
        PopTalkingSceneItemInfo closing = Current;
        _isClosing = true;
        Stop_Message();
        _currentJPopTalkingSceneItem!.animator?.Play("Hide");
        yield return Wait.RealSeconds(CloseTime);
        // Close may have been called during the wait. IsShow is tested first because Current has
        // no entry once the queue is empty; the comparison spares another scene started in the
        // meantime.
        if (IsShow && Current == closing) Close();
        p_Button?.Invoke();
    }

    private void Stop_Message()
    {
        _remainLifeTime?.Stop();
        _allowUIInput?.Stop();
    }

    /// <summary>
    /// A custom box passes into this class's hands: it gets the handlers here and is destroyed by
    /// Put_BoxAway, so each scene needs a fresh one.
    /// </summary>
    private JPopTalkingSceneItem Take_Box(PopTalkingSceneItemInfo p_Info)
    {
        if (p_Info.customJTalkingSceneItem is not { } custom)
        {
            jPopTalkingSceneCanvas.Set_UICamera(defaultCameraType);
            return jPopTalkingSceneItem;
        }
        JKernel.DontDestroyOnLoad(custom.Node);
        Add_Handlers(custom);
        return custom;
    }

    private void Put_BoxAway()
    {
        if (_currentJPopTalkingSceneItem.Exists())
        {
            _currentJPopTalkingSceneItem.Node.SetActive(false);
            // The built-in box is only hidden, as it serves every scene without a custom one.
            if (_currentJPopTalkingSceneItem != jPopTalkingSceneItem) _currentJPopTalkingSceneItem.Node.Destroy();
        }
        _currentJPopTalkingSceneItem = null;
    }

    /// <summary>
    /// Must run once for each box, or a click would be handled twice: WhenCreated does it for the
    /// built-in box, Take_Box for a custom one.
    /// </summary>
    private void Add_Handlers(JPopTalkingSceneItem p_Item)
    {
        p_Item.closeButton?.onClick.AddListener(FromGui_Close);
        p_Item.confirmButton?.onClick.AddListener(FromGui_ConfirmButton);
        p_Item.subButton?.onClick.AddListener(FromGui_SubButton);
    }
}
