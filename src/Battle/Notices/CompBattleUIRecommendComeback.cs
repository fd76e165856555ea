/*
 * Recommends a comeback after repeated failure. A stage failure only sets _needToShow; the panel
 * appears when the next stage is initialised, and closing it or starting a comeback clears the
 * memory. While it is up, it follows the battle menu's opening and closing.
 */
namespace ROzuredura;

/// <summary>Whoever fails deep in a world again and again hears that a homecoming would help.</summary>
public sealed partial class CompBattleUIRecommendComeback : Component,
    IBattleControllerEvent_OnAwake, IBattleControllerEvent_OnStageFail, IBattleControllerEvent_OnInitEveryStage,
    IBattleControllerEvent_OnStageToComeback
{
    private const int FirstStageIndex = 99;

    /// <summary>How much higher it stands above the open menu.</summary>
    private const float AboveMenu = 92;

    public required Node recommendComebackGo;
    public required Button closeButton, comebackButton;

    private int _lastFailedStageIndex = -1;
    private bool _needToShow;
    private CompBattleUIMenu? _compBattleUIMenu;

    public int OrderOfIBattleController => 0;

    void IBattleControllerEvent_OnAwake.Run()
    {
        _compBattleUIMenu = Node.Get<CompBattleUIMenu>();
        _compBattleUIMenu?.OnShow += OnUIMenuShow;
        closeButton.onClick.Add(FromGUI_CloseButtonClicked);
        comebackButton.onClick.Add(FromGUI_ComebackButtonClicked);
        Close();
    }

    /// <summary>A failure farther than the last one is progress and changes nothing.</summary>
    void IBattleControllerEvent_OnStageFail.Run(int p_StageIndex)
    {
        if (p_StageIndex < FirstStageIndex) return;
        // Failing at 120 stores 120. Failing at 130 leaves that as it is, and failing at 118 or
        // again at 120 then asks for the panel, provided a comeback ticket is held.
        if (_lastFailedStageIndex < 0) _lastFailedStageIndex = p_StageIndex;
        else if (p_StageIndex <= _lastFailedStageIndex
            && JPlayerDataManager.MyPlayerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(AssetId.Asset_ComebackTicket)!.Count >= 1)
            _needToShow = true;
    }

    void IBattleControllerEvent_OnInitEveryStage.Run()
    {
        if (!_needToShow) return;
        // Forgotten as soon as it is shown, so the next advice needs two fresh failures.
        Forget();
        recommendComebackGo.SetActive(true);
        // Must follow the activation, because the handler ignores an inactive panel. It fits the
        // panel to a menu that is already open.
        OnUIMenuShow(_compBattleUIMenu is { IsMenuShow: true });
    }

    void IBattleControllerEvent_OnStageToComeback.Run() => Close();

    public void Close()
    {
        recommendComebackGo.SetActive(false);
        Forget();
    }

    /// <summary>The open menu has a way home of its own.</summary>
    public void OnUIMenuShow(bool p_IsShow)
    {
        if (!recommendComebackGo.ActiveSelf) return;
        comebackButton.Node.SetActive(!p_IsShow);
        // With the menu open y is 92 - 284 = -192, otherwise -284. X is kept.
        recommendComebackGo.Rect!.Position = new(recommendComebackGo.Rect.Position.X, p_IsShow ? AboveMenu - Top : -Top);
    }

    public void FromGUI_CloseButtonClicked() => Close();

    public void FromGUI_ComebackButtonClicked()
    {
        Close();
        _compBattleUIMenu?.Prepare_Comeback();
    }

    private void Forget()
    {
        _lastFailedStageIndex = -1;
        _needToShow = false;
    }
}
