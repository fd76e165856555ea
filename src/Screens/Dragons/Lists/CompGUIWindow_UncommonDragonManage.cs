/*
 * Runs the uncommon dragon list for the mode and team preset named in param, which must be set
 * before Enter. Enter reads the slot counts, the preset and the stored filter into fields,
 * subscribes to the player data and calls Refresh; Exit takes the subscriptions back. The handlers
 * for dropdowns and item buttons change one piece of state and then redraw what it touches. Clicks
 * on a dragon or a book leave through DragonTabs, and going back while a team is edited asks about
 * saving first.
 */
namespace ROzuredura;

/// <summary>The player's uncommon dragons, line by line, and the team that they form. Every battle mode edits its team here.</summary>
public sealed partial class CompGUIWindow_UncommonDragonManage : CompGUIWindow
{
    public CompElementGroup deckItemGroup = null!, evolSetItemGroup = null!;

    /// <summary>"Normal" or "EditDeck".</summary>
    public CompGUIStateGroup stateGroup = null!;
    public CompGUIEvolSetFilterDropdown filterDropdown = null!;
    public Text? teamPowerText;
    public ScrollView? listScroll;

    /// <summary>The chosen dragons, alive.</summary>
    public CompGUICharGroup? teamGroup;
    public Node? popBooks;

    /// <summary>Tells a newcomer where they come from.</summary>
    public Node? nobodyYet;

    /// <summary>For whoever has dragons, but none that the filter lets through.</summary>
    public Node? nobodyFits;

    /// <summary>Whoever opens the screen puts a new one here before.</summary>
    public Param param = new(ModeId.Campaign, TeamPresetId.Campaign);

    private readonly Dictionary<string, CompGUIManageEvolSetItem> _evolSetItemDic = [];
    /// <summary>
    /// These numbers hold only until the first Enter, which reads both for the mode in param.
    /// </summary>
    private int _maxSlotCount = 6, _openSlotCount = 3;
    private EvolSetFilterType _filterType;
    private CharSortingDropType _charAlignDropType;
    private DataTeamPreset _currentDataTeamPreset = new();
    private List<string> _selectedCharId_List = [];

    /// <summary>Whoever only had a look at another screen finds the list where he left it.</summary>
    private Param? _known;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_Character Characters => Player.Get_SubPlayerData<SubPlayerData_Character>();

    private bool IsEditing => param.stateType == StateType.EditDeck;

    /// <summary>
    /// Measured against the open slots, not the slots there are: with 3 of 6 open, the third chosen
    /// dragon makes this true. A team that holds more than are open counts as full too.
    /// </summary>
    public bool IsMaxSelect => _selectedCharId_List.Count >= _openSlotCount;

    public override void Enter()
    {
        Characters.CurrentDataTeamPresetIdFromWindow = param.teamPresetId;
        _maxSlotCount = Characters.Get_UncommonMaxCount(param.modeId);
        _openSlotCount = Characters.Get_UncommonEnterMaxCount(param.modeId);
        // When no preset is found under the id, the one already held stays; before the first
        // success that is a blank one.
        _currentDataTeamPreset = Characters.Get_DataTeamPreset(param.teamPresetId) ?? _currentDataTeamPreset;
        _selectedCharId_List = _currentDataTeamPreset.CharacterId_List;
        // Must come before _known is overwritten, or a new param could not be told from the last
        // one.
        if (param != _known) Show_ListStart();
        _known = param;
        Player.Get_SubPlayerData<SubPlayerData_Basic>().OnApplied_Level += Refresh;
        Characters.OnApplied_TotalUncommonGetCount += OnDragonCame;
        Characters.OnApplied_DeckChanged += OnTeamChanged;

        _filterType = UserSettings.evolSetFilterType.Value;
        filterDropdown.SetList(_currentDataTeamPreset);
        filterDropdown.Select(_filterType);
        popBooks?.SetActive(param.openPopBooks);
        // The request is used up once it is shown. OnBookIconButtonClicked sets it again before
        // leaving, so a return with the same param opens the books again.
        param.openPopBooks = false;
        Refresh();
        // Attached after Select, so that the selection made here cannot reach the handler, which
        // would send the list back to its start.
        filterDropdown.OnSelected.AddListener(OnFilterDropDownSelected);
    }

    public override void Exit()
    {
        // These removals mirror the subscriptions in Enter. A handler left behind would still run
        // while the screen is closed, and twice per event after the next Enter.
        Player.Get_SubPlayerData<SubPlayerData_Basic>().OnApplied_Level -= Refresh;
        Characters.OnApplied_TotalUncommonGetCount -= OnDragonCame;
        Characters.OnApplied_DeckChanged -= OnTeamChanged;
        popBooks?.SetActive(false);
        filterDropdown.OnSelected.RemoveListener(OnFilterDropDownSelected);
    }

    public override void OnHudTabSelected(int p_Index) => DragonTabs.Open(p_Index);

    /// <summary>A team that is being edited is asked for, changed or not.</summary>
    public override void BackWindow()
    {
        if (!IsEditing)
        {
            base.BackWindow();
            return;
        }
        // Both answers leave the screen; the first one calls Save_Team before it does.
        JPop.PopWindow(
            "", JTableManager.Get_String(Str_UI_TeamEdit_PopupNotSave), JTableManager.Get_String(Str_Word_Save),
            () =>
            {
                Save_Team();
                base.BackWindow();
            },
            JTableManager.Get_String(Str_Word_Cancel), base.BackWindow);
    }

    public void OnFilterDropDownSelected(EvolSetFilterType p_Type)
    {
        // The setting is what Enter reads next time. The sorting order below is kept in its field
        // only.
        UserSettings.evolSetFilterType.Value = _filterType = p_Type;
        Refresh(new(evolSet: true));
        Show_ListStart();
    }

    public void OnAlignDropDownValueChanged(CharSortingDropType p_Type)
    {
        _charAlignDropType = p_Type;
        Refresh();
        Show_ListStart();
    }

    public void OnLevelUpButtonClicked(CompGUIManageEvolSetItem p_Item)
    {
        DataEvolutionSet line = p_Item.compEvolSet.DataEvolutionSet!;
        ActionItem_Character_ExpStepUp action = DragonLesson.Run(line.majorDataCharacter);
        // A failed lesson leaves the item and the guide untouched.
        if (action.actionResultType == ActionResultType.Fail) return;
        p_Item.levelUpDirector?.Play(action.prevLevel, action.prevExpStep, action.currLevel, action.currExpStep);
        // The clicked item is brought up to date directly, so the Refresh at the end is asked for
        // the team power alone.
        p_Item.compEvolSet.SetPower(line);
        p_Item.compEvolSet.SetCostAssets(line);
        p_Item.compEvolSet.SetLevelState(line);
        Guide_ToLesson();
        Refresh(new(teamPower: true));
    }

    public void OnDirectorLevelUp(CompGUIManageEvolSetItem p_Item)
    {
        p_Item.levelUpEffect?.Play();
        JAudio.Play(Kit.Sound("LevelUp"));
    }

    public void OnMasterIconClicked(CompGUICharacter p_Icon) => Open_Detail(p_Icon);

    public void OnServantIconClicked(CompGUICharacter p_Icon) => Open_Detail(p_Icon);

    public void OnBookIconButtonClicked(CompGUIDeliver p_Deliver)
    {
        param.openPopBooks = true;
        DragonTabs.Open_Detail(WindowId.DragonBookDetail, p_Deliver.Get_Object<DataEvolutionSet>()!.majorDataCharacter.characterId);
    }

    private void Show_ListStart() => listScroll?.normalizedPosition = new(0, 1);

    private static void Open_Detail(CompGUICharacter p_Icon)
    {
        // An icon that holds no dragon ignores the click.
        if (p_Icon.DataCharacter is { } dragon) DragonTabs.Open_Detail(WindowId.DragonDetail, dragon.characterId);
    }
}
