/*
 * Shows the one dragon that characterId names and switches its panels, model and stage icons to
 * suit it. Enter and Show take the same path: Collect looks the dragon up, stores it and hands it
 * to the views, and RefreshAll then draws from what Collect stored, so that order must be kept.
 * Until a dragon has been found once, dataCharacter is null and RefreshAll returns without
 * drawing. Show changes the stage inside the open window, while Enter also resets the scroll
 * position and closes whatever lay over the screen.
 */
namespace ROzuredura;

/// <summary>One dragon with everything that can be done for it. Whoever opens the screen names the dragon first.</summary>
public sealed partial class CompGUIWindow_DragonDetail : CompGUIWindow
{
    // What is seen of the dragon depends on what it is.
    public Node? rarityPanel, selectEvolutionPanel, assetPanel, totalSkillLevelPanel, skillPanel, holdEffectPanel, bindPanel;
    public Node? extractionLockPanel, informationPanel, detailStatPanel, evolutionUpPanel, awakenPanel, allRefundPanel;

    public ScrollView? scrollRect;

    /// <summary>Objects whose views show the stage, its line and its rarity.</summary>
    public Node[] selectedCharView_Array = [], selectedEvolSetView_Array = [], rarityView_Array = [];

    /// <summary>"Enable" or "Disable".</summary>
    public CompGUIStateGroup? awakenStateGroup;
    public ModelView? model;
    public CompGUIViewEvolSetCharGroup? compGUIViewEvolSetCharGroup;

    /// <summary>What opens over the screen. All of it is closed when the screen opens.</summary>
    public Node? popCharacterChangeConfirm, popAllRefund, popEnhanceStoneRefund, popInformation, popServantSlot, popServantSelect, popAwakening;

    /// <summary>
    /// Read only when Collect runs, so it has to be written before the window opens;
    /// DragonTabs.Open_Detail does this just ahead of its window change.
    /// </summary>
    public string characterId = "";

    private Node? _tradeCall;
    /// <summary>
    /// The first is flipped by Toggle_DetailStat, survives a change of stage and is reset by Exit.
    /// The second is worked out in Collect and read in RefreshAll.
    /// </summary>
    private bool _showDetailStat, _isMaxEvolution;

    public enum StateType { Uncommon, Common }

    /// <summary>
    /// Null until Collect first finds a dragon. Line, Refresh_Panels and Refresh_Model use it
    /// without a check, so they depend on that having happened.
    /// </summary>
    public DataCharacter? dataCharacter { get; private set; }
    public StateType currentState { get; private set; }

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_Character Characters => Player.Get_SubPlayerData<SubPlayerData_Character>();
    private DataEvolutionSet Line => dataCharacter!.DataEvolSet;

    protected override void WhenCreated()
    {
        evolutionUpButton?.onClick.Add(OnEvolutionUpButtonClicked);
        popEvolutionUpButton?.onClick.Add(OnPopEvolutionUpButtonClicked);
        Close_Pops();
    }

    public override void Enter()
    {
        Collect();
        RefreshAll();
        scrollRect?.normalizedPosition = new(0, 1);
        Close_Pops();
    }

    public override void Exit()
    {
        _showDetailStat = false;
        model?.modelName = "";
    }

    /// <summary>An open panel goes first.</summary>
    public override void BackWindow()
    {
        if (CompGUIPop.IsActivePop) CompGUIPop.DeactiveLast();
        else base.BackWindow();
    }

    public void Toggle_DetailStat()
    {
        _showDetailStat = !_showDetailStat;
        Refresh_Panels();
    }

    /// <summary>
    /// Changes the stage in place: the scroll position, the open pops and the detail stat toggle
    /// stay as they are.
    /// </summary>
    public void OnEvolSetCharIconClicked(CompGUIViewCharSelector p_Selector) => Show(p_Selector.CharId);

    private void Show(string p_CharacterId)
    {
        characterId = p_CharacterId;
        Collect();
        RefreshAll();
    }

    private void Collect()
    {
        // Without a dragon for the id nothing below runs, so dataCharacter and the views keep what
        // an earlier call gave them.
        if (characterId == "" || Characters.Get_DataCharacter(characterId) is not { } dragon) return;
        SubTableItem_Character row = dragon.CharSubTableItem;
        dataCharacter = dragon;
        // Judged by the dragon that the line returns as its best, not by the stage on screen: with
        // 7 stars there the flag is true even while a lower stage is shown, with 6 it is false.
        _isMaxEvolution = Line.Get_BestDataCharacter()!.CharSubTableItem.starCount > 6;
        Node.Get<CompDataCharacter>()?.dataCharacter = dragon;

        foreach (Node view in selectedCharView_Array) view.Set(dragon);
        foreach (Node view in selectedEvolSetView_Array) view.Set(Line);
        // Rarity, attribute and evolution may be missing from the row. Their views are then not
        // set again and keep their former content.
        if (row.RaritySubTableItem is { } rarity)
            foreach (Node view in rarityView_Array) view.Set(rarity);
        Node.Set(dragon);
        Node.Set(Line);
        if (row.MainAttributeSubTableItem is { } attribute) Node.Set(attribute);
        if (row.EvolutionSubTableItem is { } evolution) Node.Set(evolution);

        if (row.characterType is CharacterType.Uncommon or CharacterType.Common)
            currentState = row.characterType == CharacterType.Uncommon ? StateType.Uncommon : StateType.Common;
        else RulesLog.Error($"유효하지 않은 타입입니다. characterId : {characterId}, characterType : {row.characterType}");
        // Belongs to Collect, so it runs for each stage that is looked at, not just once when the
        // screen opens.
        if (row.characterType == CharacterType.Uncommon) ActionItem_Noti.Run(Player, JTimer.Get_UTCNow(), row.NewCharacterNotiId, true, true);
    }

    private void RefreshAll()
    {
        if (dataCharacter == null) return;
        Refresh_Panels();
        Refresh_Model();
        // The right side is evaluated only when the icon has a selector, which is why the second
        // Get may go without a null check.
        foreach (Node icon in compGUIViewEvolSetCharGroup?.Get_CharIcon_List() ?? [])
            icon.Get<CompGUIViewCharSelector>()?.Selected = icon.Get<CompGUIViewCharSelector>()!.CharId == characterId;
        awakenStateGroup?.Apply(_isMaxEvolution ? "Enable" : "Disable");
    }

    /// <summary>
    /// An uncommon Epic dragon at the last index gets the nine panels, awakening and refund, but no
    /// evolution. A Rare one before the last index gets evolution and refund, but no awakening.
    /// </summary>
    private void Refresh_Panels()
    {
        SubTableItem_Character row = dataCharacter!.CharSubTableItem;
        bool isUncommon = currentState == StateType.Uncommon, isLast = row.IsLastIndexInEvolutionSet;
        ReadOnlySpan<Node?> panelsOfUncommon =
        [
            rarityPanel, selectEvolutionPanel, assetPanel, totalSkillLevelPanel, skillPanel, holdEffectPanel, bindPanel,
            extractionLockPanel, informationPanel,
        ];
        foreach (Node? panel in panelsOfUncommon) panel?.SetActive(isUncommon);
        detailStatPanel?.SetActive(_showDetailStat);
        evolutionUpPanel?.SetActive(isUncommon && !isLast);
        // The two rarities form one pattern, so isLast is required for both of them. The type of
        // the dragon plays no part here, nor in the refund below.
        awakenPanel?.SetActive(row.rarityId is RarityId.Epic or RarityId.Legendary && isLast);
        allRefundPanel?.SetActive(row.rarityId is RarityId.Rare or RarityId.Epic);
        _tradeCall?.SetActive(dataCharacter.Get_ChangeCostAsset() != null);
    }

    /// <summary>Awakening changes the looks of the last stage.</summary>
    private void Refresh_Model()
    {
        // Both conditions are needed: a line with awakening level 2 still shows the ordinary model
        // for a stage that has a next evolution.
        bool isAwakened = !dataCharacter!.IsExistNextEvolution() && Line.awakeningLevel > 0;
        model?.Show_Prefab(isAwakened ? Line.SubTableItem.AwakeningHighModelPath : dataCharacter.CharSubTableItem.HighModelResourcePath);
    }

    private void Close_Pops()
    {
        popDragonEvolution?.Close();
        ReadOnlySpan<Node?> pops =
        [
            popEvolutionUpEffect, popCharacterChangeConfirm, popCharacterChangeEffect, popInformation, popEnhanceStoneRefund,
            popServantSlot, popServantSelect, popAwakening, popAllRefund,
        ];
        foreach (Node? pop in pops) pop?.SetActive(false);
    }
}
