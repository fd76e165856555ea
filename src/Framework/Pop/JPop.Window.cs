namespace ROzuredura;

/// <summary>One modal window at a time: a new one replaces the shown one at once, and the replaced one's callbacks never run.</summary>
public sealed partial class JPop
{
    public static bool IsPopWindowShow => Instance.jPopWindow.IsShow;

    public static bool IsPopWindowProtected => Instance.jPopWindow.IsProtected;

    /// <summary>
    /// Asks once no notice is left that must be read, and ends with the last question. When another window takes the place of one nobody
    /// answers any more, and it ends with that window.
    /// </summary>
    public static IEnumerator<Wait> CR_Ask(Action p_Ask)
    {
        yield return Wait.Until(static () => !IsPopWindowProtected);
        p_Ask();
        yield return Wait.Until(static () => !IsPopWindowShow && !IsPopInputShow && !IsPopWaitingShow && !Instance.jPopWindow.IsAnswerDue);
    }

    /// <summary>With two buttons.</summary>
    public static void PopWindow(
        string p_Title, string p_Message, string p_ConfirmButtonText, Action? p_OnConfirmButton, string p_SubButtonText, Action? p_OnSubButton = null,
        bool p_ShowCloseButton = false, Action? p_OnCloseButton = null, Sprite? p_SubIcon = null, string p_SubText = "", float p_LifeTime = 0,
        bool p_CanNotBeClosedByOtherPopWindow = false, bool p_OverPopLoading = false, bool p_DefaultIsConfirmButton = true, string p_Label = "") =>
        PopWindow(null, p_Title, p_Message, p_ConfirmButtonText, p_OnConfirmButton, p_SubButtonText, p_OnSubButton,
            p_ShowCloseButton, p_OnCloseButton, p_SubIcon, p_SubText, p_LifeTime, p_CanNotBeClosedByOtherPopWindow, p_OverPopLoading, p_DefaultIsConfirmButton, p_Label);

    /// <summary>With two buttons, in a view that the caller made; the window destroys it when it closes.</summary>
    public static void PopWindow(
        JPopWindowItem? p_JPopWindowItem, string p_Title, string p_Message, string p_ConfirmButtonText,
        Action? p_OnConfirmButton, string p_SubButtonText, Action? p_OnSubButton = null,
        bool p_ShowCloseButton = false, Action? p_OnCloseButton = null, Sprite? p_SubIcon = null, string p_SubText = "", float p_LifeTime = 0,
        bool p_CanNotBeClosedByOtherPopWindow = false, bool p_OverPopLoading = false, bool p_DefaultIsConfirmButton = true, string p_Label = "") =>
        Instance.jPopWindow.Show(new JPopWindow.PopWindowItemInfo
        {
            buttonType = JPopWindow.ButtonType.ButtonTwo,
            customJPopWindowItem = p_JPopWindowItem,
            title = p_Title,
            message = p_Message,
            subText = p_SubText,
            subIcon = p_SubIcon,
            showCloseButton = p_ShowCloseButton,
            confirmButtonText = p_ConfirmButtonText,
            subButtonText = p_SubButtonText,
            onConfirmButtonClicked = p_OnConfirmButton,
            onSubButtonClicked = p_OnSubButton,
            onCloseButtonClicked = p_OnCloseButton,
            lifeTime = p_LifeTime,
            canNotCloseWithOtherPopWindow = p_CanNotBeClosedByOtherPopWindow,
            overPopLoading = p_OverPopLoading,
            defaultIsConfirmButton = p_DefaultIsConfirmButton,
            label = p_Label,
        });

    /// <summary>With one button.</summary>
    public static void PopWindow(
        string p_Title, string p_Message, string p_ConfirmButtonText, Action? p_OnConfirmButton = null,
        bool p_ShowCloseButton = false, Action? p_OnCloseButton = null, Sprite? p_SubIcon = null, string p_SubText = "", float p_LifeTime = 0,
        bool p_CanNotBeClosedByOtherPopWindow = false, bool p_OverPopLoading = false, bool p_DefaultIsConfirmButton = true, string p_Label = "") =>
        PopWindow(null, p_Title, p_Message, p_ConfirmButtonText, p_OnConfirmButton,
            p_ShowCloseButton, p_OnCloseButton, p_SubIcon, p_SubText, p_LifeTime, p_CanNotBeClosedByOtherPopWindow, p_OverPopLoading, p_DefaultIsConfirmButton, p_Label);

    /// <summary>With one button, in a view that the caller made; the window destroys it when it closes.</summary>
    public static void PopWindow(
        JPopWindowItem? p_JPopWindowItem, string p_Title, string p_Message, string p_ConfirmButtonText, Action? p_OnConfirmButton = null,
        bool p_ShowCloseButton = false, Action? p_OnCloseButton = null, Sprite? p_SubIcon = null, string p_SubText = "", float p_LifeTime = 0,
        bool p_CanNotBeClosedByOtherPopWindow = false, bool p_OverPopLoading = false, bool p_DefaultIsConfirmButton = true, string p_Label = "") =>
        Instance.jPopWindow.Show(new JPopWindow.PopWindowItemInfo
        {
            buttonType = JPopWindow.ButtonType.ButtonOne,
            customJPopWindowItem = p_JPopWindowItem,
            title = p_Title,
            message = p_Message,
            subText = p_SubText,
            subIcon = p_SubIcon,
            showCloseButton = p_ShowCloseButton,
            confirmButtonText = p_ConfirmButtonText,
            onConfirmButtonClicked = p_OnConfirmButton,
            onCloseButtonClicked = p_OnCloseButton,
            lifeTime = p_LifeTime,
            canNotCloseWithOtherPopWindow = p_CanNotBeClosedByOtherPopWindow,
            overPopLoading = p_OverPopLoading,
            defaultIsConfirmButton = p_DefaultIsConfirmButton,
            label = p_Label,
        });

    /// <summary>The last word of a game that cannot go on. It comes through whatever is open, and stays.</summary>
    public static void PopWindowFatal(
        string p_Title, string p_Message, string p_ConfirmButtonText, Action? p_OnConfirmButton, float p_LifeTime = 0, string p_Label = "") =>
        Instance.jPopWindow.Show(new JPopWindow.PopWindowItemInfo
        {
            title = p_Title,
            message = p_Message,
            confirmButtonText = p_ConfirmButtonText,
            onConfirmButtonClicked = p_OnConfirmButton,
            lifeTime = p_LifeTime,
            overPopLoading = true,
            isFatal = true,
            label = p_Label,
        });

    /// <summary>At once and without a callback. With a label, only the window that carries it.</summary>
    public static void PopWindowClose(string p_Label = "")
    {
        if (string.IsNullOrEmpty(p_Label)) Instance.jPopWindow.Close();
        else Instance.jPopWindow.CloseLabel(p_Label);
    }

    public static bool IsShowLabel(string p_Label) => Instance.jPopWindow.IsShowLabel(p_Label);

    public static void PopWindowCloseByCancel() => Instance.jPopWindow.CloseByCancel();
}
