/*
 * Lets the player choose copies of uncommon dragons and exchange them for assets. Everything hangs
 * on _selectedCharIdList: touches in the list add to it, touches in the deck take away, and each
 * change redraws the part concerned. The extraction button only opens a preview, and its confirm
 * button runs the action on the same list. Enter and Exit frame the time in which the window
 * listens to the filter and to changes in the player's dragons.
 */
namespace ROzuredura;

/// <summary>Spare dragons go back to the wild from here, and leave their dreams to the player.</summary>
public sealed partial class CompGUIWindow_Extraction : CompGUIWindow
{
    public CompElementGroup deckItemGroup = null!, evolSetItemGroup = null!;
    public CompGUIAssetItem[] extractionAssetItemArray = [];
    public CompGUIEvolSetFilterDropdown filterDropdown = null!;

    /// <summary>Shown while nobody is chosen.</summary>
    public Node? tipGo;

    /// <summary>The last ones chosen, alive.</summary>
    public CompGUICharGroup? leavingGroup;

    /// <summary>Whose members the filter knows.</summary>
    public string teamPresetId = TeamPresetId.Campaign;

    /// <summary>One entry for each copy, in the order of the touches.</summary>
    private readonly List<string> _selectedCharIdList = [];
    /// <summary>
    /// Holds the lines as they are drawn, already filtered and sorted, so an index here is a place
    /// on the screen.
    /// </summary>
    private List<DataEvolutionSet> _dataEvolSetList = [];
    /// <summary>
    /// Filter and order outlive Exit as long as the window object does, whereas the selection is
    /// emptied on each Enter.
    /// </summary>
    private EvolSetFilterType _filterType;
    private CharSortingDropType _sortingType;
    private DataTeamPreset _currentDataTeamPreset = new();

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_Character Characters => Player.Get_SubPlayerData<SubPlayerData_Character>();

    public override void Enter()
    {
        // An id without a preset keeps the one from before, which at first is an empty preset, so
        // the field is never null.
        _currentDataTeamPreset = Characters.Get_DataTeamPreset(teamPresetId) ?? _currentDataTeamPreset;
        filterDropdown.SetList(_currentDataTeamPreset);
        // Done before the listener is added below, so that setting the dropdown cannot start a
        // refresh of its own here.
        filterDropdown.Select(_filterType);
        _selectedCharIdList.Clear();
        Refresh();
        Characters.OnApplied_TotalUncommonGetCount += Count_Anew;
        filterDropdown.OnSelected.AddListener(OnFilterDropDownSelected);
    }

    public override void Exit()
    {
        // Mirrors Enter. Without it a window that was left would go on redrawing, and a second
        // Enter would make it answer twice.
        Characters.OnApplied_TotalUncommonGetCount -= Count_Anew;
        filterDropdown.OnSelected.RemoveListener(OnFilterDropDownSelected);
    }

    public void OnFilterDropDownSelected(EvolSetFilterType p_Type)
    {
        _filterType = p_Type;
        Refresh();
    }

    public void OnAlignDropDownValueChanged(CharSortingDropType p_Type)
    {
        _sortingType = p_Type;
        Refresh();
    }

    /// <summary>One touch, one copy.</summary>
    public void OnCharItemClicked(CompGUIExtractionCharItem p_Item)
    {
        DataCharacter dragon = p_Item.charIcon.DataCharacter!;
        int selected = _selectedCharIdList.Count(id => id == dragon.characterId);
        // The checks run in this order, so a locked dragon always gets the lock message. With 3
        // copies and 2 chosen, the next touch would take the third: it is refused if the dragon
        // counts as the last of its line, and added otherwise. Once all 3 are chosen, a further
        // touch does nothing.
        if (!dragon.isExtractable) Refusal.Pop_Plain(Str_UI_Extraction_FailLock);
        else if (dragon.count == selected + 1 && dragon.IsLastEvolInHaveCount())
        {
            Refusal.Pop_PlainWithTitle(Str_UI_Extraction_Fail0Title, Str_UI_Extraction_Fail0);
        }
        else if (selected < dragon.count)
        {
            _selectedCharIdList.Add(dragon.characterId);
            Refresh_Selection(dragon);
        }
    }

    public void OnDeckItemclicked(CompGUIExtractionDeckItem p_Item)
    {
        DataCharacter dragon = p_Item.charIcon.DataCharacter!;
        // Takes out one entry only, so of three chosen copies two remain; the dragon leaves the
        // deck with its last entry.
        _selectedCharIdList.Remove(dragon.characterId);
        Refresh_Selection(dragon);
    }

    public void OnExtractionButtonClicked()
    {
        if (_selectedCharIdList.Count == 0)
        {
            Refusal.Pop_Plain(Str_UI_Extraction_FailNoSelectDragon);
            return;
        }
        var reward = JResources.Load(ResourceManager.GetPrefabPath_GUIJPopWindowItem_Reward())!.Create().Get<CompGUIJPopWindowItem_Reward>()!;
        // A preview worked out from the selection. What the player is shown as received comes
        // later from the action itself.
        reward.mainAsset_List = Characters.Get_ExtractionAsset_List(_selectedCharIdList);
        reward.Init();
        // Nothing leaves yet; the selection is read again when the player confirms.
        JPop.PopWindow(
            reward.jPopWindowItem, JTableManager.Get_String(Str_UI_Extraction_PopupConfirmTitle), "",
            JTableManager.Get_String(Str_UI_Extraction_PopupConfirmButton), OnExtractionConfirmButtonClicked, true,
            p_SubText: JTableManager.Get_String(Str_UI_Extraction_PopupConfirmDesc));
    }

    public void OnExtractionConfirmButtonClicked()
    {
        var action = ActionItem_Character_Extraction.Run(Player, JTimer.Get_UTCNow(), _selectedCharIdList);
        // A failed action keeps the selection, so the player need not choose again.
        if (action.actionResultType != ActionResultType.Success) return;
        CompGUIJPopWindowItem_Reward.Create_GetReward(JTableManager.Get_String(Str_UI_Extraction_PopupResultTitle), action.extractionAsset_List);
        // Emptied before the redraw, which would otherwise still count the departed dragons as
        // chosen.
        _selectedCharIdList.Clear();
        Count_Anew();
    }

    /// <summary>Others have left, perhaps from the team, or the campaign behind the list has brought somebody.</summary>
    private void Count_Anew()
    {
        // The filter gets the preset again because its members may have changed, and the full
        // refresh then collects the lines anew.
        filterDropdown.SetList(_currentDataTeamPreset);
        Refresh();
    }
}
