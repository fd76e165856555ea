/*
 * Holds the screen's state and drives each showing of a dragon. characterId has to be set before
 * Enter; Enter and Show then run Collect, which finds the dragon and hands it and its evolution
 * line to the views, and RefreshAll, which lays out the screen, shows the panels that suit the
 * dragon and picks the model. The panels and their conditions are gathered by Only while the
 * screen is built.
 */
namespace ROzuredura;

/// <summary>One dragon with everything that can be done for it. Whoever opens the screen names the dragon first.</summary>
public sealed partial class CompGUIWindow_DragonDetail : CompGUIWindow
{
    public ScrollView? scrollRect;

    /// <summary>Objects whose views show the stage, its line and its rarity.</summary>
    public Node[] selectedCharView_Array = [], selectedEvolSetView_Array = [], rarityView_Array = [];

    public ModelView? model;
    public CompGUIViewEvolSetCharGroup? compGUIViewEvolSetCharGroup;

    /// <summary>What opens over the screen.</summary>
    public Node? popCharacterChangeConfirm, popAllRefund, popEnhanceStoneRefund, popInformation, popServantSlot, popServantSelect, popAwakening;

    public string characterId = "";

    private readonly List<(Node Panel, Func<DataCharacter, bool> IsFor)> _panels = [];
    private CompGUIStateGroup? _awakenLook;
    private bool _showDetailStat;

    public enum StateType { Uncommon, Common }

    public DataCharacter? dataCharacter { get; private set; }
    public StateType currentState { get; private set; }

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_Character Characters => Player.Get_SubPlayerData<SubPlayerData_Character>();
    private DataEvolutionSet Line => dataCharacter!.DataEvolSet;
    /// <summary>
    /// Asks about the best dragon of the line, not the one on screen, so a low stage also counts
    /// once the best has 7 stars.
    /// </summary>
    private bool IsMaxEvolution => Line.Get_BestDataCharacter()!.CharSubTableItem.starCount > 6;

    protected override void WhenCreated()
    {
        evolutionUpButton?.onClick.Add(OnEvolutionUpButtonClicked);
        popEvolutionUpButton?.onClick.Add(OnPopEvolutionUpButtonClicked);
    }

    public override void Enter()
    {
        Collect();
        RefreshAll();
        scrollRect?.normalizedPosition = new(0, 1);
        popEvolutionUpEffect?.SetActive(false);
        popCharacterChangeEffect?.SetActive(false);
    }

    public override void Exit()
    {
        // The next visit starts with the details folded; characterId and dataCharacter stay as
        // they are.
        _showDetailStat = false;
        model?.modelName = "";
    }

    public void Toggle_DetailStat()
    {
        _showDetailStat = !_showDetailStat;
        Refresh_Panels();
    }

    public void OnEvolSetCharIconClicked(CompGUIViewCharSelector p_Selector) => Show(p_Selector.CharId);

    private void Show(string p_CharacterId)
    {
        characterId = p_CharacterId;
        Collect();
        RefreshAll();
    }

    private void Collect()
    {
        // An empty or unknown id changes nothing here: the former dragon stays in the views, and
        // without a former one RefreshAll does nothing.
        if (characterId == "" || Characters.Get_DataCharacter(characterId) is not { } dragon) return;
        SubTableItem_Character row = dragon.CharSubTableItem;
        // Comes before the loops below, since Line reads it.
        dataCharacter = dragon;
        Node.Get<CompDataCharacter>()?.dataCharacter = dragon;

        foreach (Node view in selectedCharView_Array) view.Set(dragon);
        foreach (Node view in selectedEvolSetView_Array) view.Set(Line);
        if (row.RaritySubTableItem is { } rarity)
            foreach (Node view in rarityView_Array) view.Set(rarity);
        Node.Set(dragon);
        Node.Set(Line);
        if (row.MainAttributeSubTableItem is { } attribute) Node.Set(attribute);
        if (row.EvolutionSubTableItem is { } evolution) Node.Set(evolution);

        // Another type is logged and leaves currentState at its former value, which is Uncommon at
        // the start, as the first enum value.
        if (row.characterType is CharacterType.Uncommon or CharacterType.Common)
            currentState = row.characterType == CharacterType.Uncommon ? StateType.Uncommon : StateType.Common;
        else RulesLog.Error($"유효하지 않은 타입입니다. characterId : {characterId}, characterType : {row.characterType}");
        if (row.characterType == CharacterType.Uncommon) ActionItem_Noti.Run(Player, JTimer.Get_UTCNow(), row.NewCharacterNotiId, true, true);
    }

    private void RefreshAll()
    {
        if (dataCharacter == null) return;
        Divide_Screen();
        Refresh_Panels();
        Refresh_Model();
        foreach (Node icon in compGUIViewEvolSetCharGroup?.Get_CharIcon_List() ?? [])
            icon.Get<CompGUIViewCharSelector>()?.Selected = icon.Get<CompGUIViewCharSelector>()!.CharId == characterId;
        _awakenLook?.Apply(IsMaxEvolution ? "Enable" : "Disable");
    }

    private void Refresh_Panels()
    {
        // Needs a collected dragon, for conditions such as IsUncommon read its row. They are asked
        // again at each call.
        foreach ((Node panel, Func<DataCharacter, bool> isFor) in _panels) panel.SetActive(isFor(dataCharacter!));
    }

    /// <summary>What is seen of a dragon depends on what it is.</summary>
    private Node Only(Func<DataCharacter, bool> p_IsFor, Node p_Panel)
    {
        // Returns the panel itself, so a builder can wrap it where it stands. The condition is
        // stored and not asked here, as no dragon is known while building.
        _panels.Add((p_Panel, p_IsFor));
        return p_Panel;
    }

    private static bool IsUncommon(DataCharacter p_Dragon) => p_Dragon.CharSubTableItem.characterType == CharacterType.Uncommon;

    /// <summary>Awakening changes the looks of the last stage.</summary>
    private void Refresh_Model()
    {
        // Both must hold: with an awakening level of 2, the last stage gets the awakened model,
        // while an earlier stage of the same line keeps its own.
        bool isAwakened = !dataCharacter!.IsExistNextEvolution() && Line.awakeningLevel > 0;
        model?.Show_Prefab(isAwakened ? Line.SubTableItem.AwakeningHighModelPath : dataCharacter.CharSubTableItem.HighModelResourcePath);
    }
}
