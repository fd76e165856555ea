namespace ROzuredura;

public sealed partial class JTouchInput
{
    private readonly List<Action> _onBackButtonClickedList = [];

    /// <summary>The back key calls whoever came last, and only that one.</summary>
    public static void Add_OnBackButtonClickedEvent(Action p_Action) => Instance._onBackButtonClickedList.Add(p_Action);

    public static void Remove_OnBackButtonClickedEvent(Action p_Action) => Instance._onBackButtonClickedList.Remove(p_Action);

    private void Update_BackButton()
    {
        if (!Node.Stage.Input.Keys.WasBackReleased || JPop.IsNull) return;
        if (JPop.IsPopScreenSaverShow) return; // nobody sees what he would close or choose below it
        if (JPop.IsPopWindowShow)
        {
            if (AllowUIInput) JPop.PopWindowCloseByCancel();
        }
        else if (JPop.IsPopInputShow)
        {
            JPop.PopInputCloseByCancel();
        }
        else if (_onBackButtonClickedList.Count == 0)
        {
            JKernel.GameQuitPopWindow();
        }
        else if (AllowUIInput)
        {
            Call_LastBackButtonEvent();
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
            if (_onBackButtonClickedList.LastIndexOf(last) is >= 0 and var place) _onBackButtonClickedList.RemoveAt(place);
        }
    }
}
