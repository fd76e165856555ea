namespace ROzuredura;

/// <summary>The battle's interface is hidden and the world cannot be touched until this is disposed.</summary>
internal readonly struct BattleStillness : IDisposable
{
    private readonly CompBattleController _controller;
    private readonly string _label;

    public BattleStillness(CompBattleController p_Controller, string p_Label)
    {
        _controller = p_Controller;
        _label = p_Label;
        p_Controller.SetActive_UI(false, true);
        CompGUITutorialQuest.SetActive(false);
        QuietChat?.AllOffChatGo();
        JTouchInput.Add_DisallowRayInputLabel(p_Label);
    }

    /// <summary>A restart ends the battle last of all.</summary>
    public void Dispose()
    {
        if (JTouchInput.IsNull) return;
        JTouchInput.Remove_DisallowRayInputLabel(_label);
        _controller.SetActive_UI(true, true);
        CompGUITutorialQuest.SetActive(_controller.IsShowTutorialQuest);
        QuietChat?.ToggleSetActiveChatGo(false);
    }

    /// <summary>Whoever is writing to his guild is not interrupted.</summary>
    private static CompGUIChat? QuietChat => CompGUIChat.Instance is { isActive_fullView: false } chat ? chat : null;
}
