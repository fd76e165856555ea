namespace ROzuredura;

public sealed partial class JTouchInput
{
    private readonly List<Action> _onBackButtonClickedList = [];
    private Action? _missedBackButtonEvent;

    /// <summary>Who would have been called in this frame if touches were not held back.</summary>
    public static Action? MissedBackButtonEvent => Instance._missedBackButtonEvent;

    /// <summary>The back key calls whoever came last, and only that one.</summary>
    public static void Add_OnBackButtonClickedEvent(Action p_Action) => Instance._onBackButtonClickedList.Add(p_Action);

    public static void Remove_OnBackButtonClickedEvent(Action p_Action) => Instance._onBackButtonClickedList.Remove(p_Action);

    /// <summary>For whoever was missed, unless somebody else has come before him since.</summary>
    public static void Call_BackButtonEvent(Action p_Missed)
    {
        if (JPop.IsPopScreenSaverShow || JPop.IsPopTalkingSceneShow || JPop.IsPopWindowShow || JPop.IsPopInputShow) return;
        if (Instance._onBackButtonClickedList.LastOrDefault() == p_Missed) Instance.Call_LastBackButtonEvent();
    }

    private void Update_BackButton()
    {
        _missedBackButtonEvent = null;
        if (!Node.Stage.Input.Keys.WasBackReleased || JPop.IsNull) return;
        if (JPop.IsPopScreenSaverShow)
        {
            JPop.PopScreenSaverClose(); // nobody sees what lies below it
        }
        else if (JPop.IsPopTalkingSceneShow)
        {
            if (AllowUIInput) JPop.PopTalkingSceneGoOn(); // a question would open behind it
        }
        else if (JPop.IsPopWindowShow)
        {
            if (AllowUIInput) JPop.PopWindowCloseByCancel();
        }
        else if (JPop.IsPopInputShow)
        {
            JPop.PopInputCloseByCancel();
        }
        else
        {
            Go_Back();
        }
    }

    /// <summary>Who sees nothing but a loading cover leaves neither the game nor what comes to light behind it.</summary>
    private void Go_Back()
    {
        if (_onBackButtonClickedList.Count == 0)
        {
            if (!JPop.IsPopLoadingShow) JKernel.GameQuitPopWindow();
        }
        else if (AllowUIInput && !JPop.IsPopLoadingShow)
        {
            Call_LastBackButtonEvent();
        }
        else
        {
            _missedBackButtonEvent = _onBackButtonClickedList[^1];
        }
    }

    /// <summary>One that fails is taken out, so that the key goes on working.</summary>
    private void Call_LastBackButtonEvent()
    {
        Action last = _onBackButtonClickedList[^1];
        try
        {
            last();
        }
        catch (Exception exception)
        {
            Stage.Current.Log.Exception(last.Method.Name, exception);
            _onBackButtonClickedList.Remove(last);
        }
    }
}
