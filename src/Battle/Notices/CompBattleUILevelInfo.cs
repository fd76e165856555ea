/*
 * Keeps the level card current and celebrates each level the player data reports.
 * Show_LevelUpMessage celebrates at once, or leaves _isWaiting set while something heavier holds
 * the place. EachFrame starts a waiting celebration, reveals the confirm button, closes by time
 * and withdraws the panel when its place is taken. IsShow means shown and not yet closing; it also
 * governs the back button.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>The player's level over the battle, and the moment when it rises.</summary>
public sealed partial class CompBattleUILevelInfo : BattlePanel<JPopWindowItem>, IBattleControllerEvent_OnInitEveryStage
{
    /// <summary>
    /// Counted from the start of a celebration: the confirm button comes at 2 seconds, closing
    /// starts at 5, and the node goes off about a second later.
    /// </summary>
    private const float ConfirmableSeconds = 2, LifeTime = 5, HideSeconds = 1;

    /// <summary>The medal has landed: whoever opens a screen now has seen it.</summary>
    private const float SeenSeconds = 0.7f;

    public required CompGUIGoddessLevelWithChallengeGrade _compGUIGoddessLevelWithChallengeGrade;
    public required Button _goddessLevelWindowOpenButton;

    private GivesWay? _way;
    private bool _isWaiting;
    private double _lastShowTime;

    public override int OrderOfIBattleController => 1000;

    protected override string PanelPath => ResourceManager.GetPrefabPath_GUIPlayerLevelUp_Prefab();

    private bool IsShow
    {
        get;
        set
        {
            // Only a real change passes, so the back button handler is added once and removed
            // once.
            if (value == field) return;
            field = value;
            if (value) JTouchInput.Add_OnBackButtonClickedEvent(Close);
            else if (!JTouchInput.IsNull) JTouchInput.Remove_OnBackButtonClickedEvent(Close);
        }
    }

    /// <summary>Something heavier lies where the medal comes. A victory leaves it its place.</summary>
    private bool IsBusy => _way is { IsFree: false };

    private static SubPlayerData_Basic Basic => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Basic>();

    void IBattleControllerEvent_OnInitEveryStage.Run() => _compGUIGoddessLevelWithChallengeGrade.Refresh(true);

    protected override void WhenCreated()
    {
        base.WhenCreated();
        _goddessLevelWindowOpenButton.Enabled = CompGUIWindowManager.Exists(WindowId.GoddessLevel);
        _goddessLevelWindowOpenButton.onClick.Add(Open_GoddessLevelWindow);
    }

    protected override void OnPanelCreated()
    {
        Basic.OnApplied_Level += Show_LevelUpMessage;
        _way = _panel?.Node.GetInChildren<GivesWay>(true);
        _panel?.confirmButton?.onClick.Add(Close);
        _panel?.Node.SetActive(false);
    }

    protected override void EachFrame()
    {
        bool isBusy = IsBusy;
        if (_isWaiting && !isBusy) Celebrate();
        if (!IsShow) return;
        double shownSeconds = Node.Stage.Time.Game - _lastShowTime;
        if (isBusy)
        {
            IsShow = false;
            // Pushed aside after 0.5 seconds, it waits and later plays again from the start; after
            // 1.2 seconds it counts as seen and is dropped.
            _isWaiting = shownSeconds < SeenSeconds;
            _panel?.Node.SetActive(false);
            return;
        }
        if (shownSeconds >= LifeTime) Close();
        else if (shownSeconds >= ConfirmableSeconds) _panel?.confirmButton?.Node.SetActive(true);
    }

    protected override void WhenDestroyed()
    {
        base.WhenDestroyed();
        IsShow = false;
        // Basic reaches through the player data, so it is touched only while that is set up.
        if (JPlayerDataManager.IsPlayerDataInitProcessDone) Basic.OnApplied_Level -= Show_LevelUpMessage;
    }

    /// <summary>A new level is not missed for what the player has opened.</summary>
    public void Show_LevelUpMessage()
    {
        _isWaiting = IsBusy;
        if (!_isWaiting) Celebrate();
    }

    private void Celebrate()
    {
        _isWaiting = false;
        if (_panel == null) return;
        IsShow = true;
        _lastShowTime = Node.Stage.Time.Game;
        _panel.titleText?.text = JTableManager.Get_String(Str_BattlePopup_PlayerLevelUpTitle);
        _panel.messageText?.text = Basic.Level.ToString(CultureInfo.InvariantCulture);
        _panel.Node.SetActive(true);
        _panel.Play("Show");
        _panel.confirmButton?.Node.SetActive(false);
        _panel.Node.Get<JAudio_ClipHolder>()?.Play();
    }

    public void Close() => StartSequence(CR_Close_LevelUpMessage());

    public IEnumerator<Wait> CR_Close_LevelUpMessage()
    {
        // The button, the back key and the time limit can all ask to close; whoever comes second
        // ends here.
        if (!IsShow) yield break;
        IsShow = false;
        _panel!.confirmButton?.Node.SetActive(false);
        _panel.Play("Hide");
        yield return Wait.GameSeconds(HideSeconds);
        // A new level may have begun during the wait. IsShow is then true again and the panel must
        // stay.
        if (!IsShow) _panel?.Node.SetActive(false);
    }

    public void Open_GoddessLevelWindow()
    {
        Node.Get<CompBattleUIMenu>()?.Hide();
        CompGUIWindowManager.Instance!.Change_Window(WindowId.GoddessLevel, true);
    }
}
