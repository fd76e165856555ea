/*
 * Opens the dragon screens in chosen states by setting the player's or the window's data and then
 * changing to the window. Most pages build on Open_Detail, which returns the open window so that a
 * popup can be switched on or a button handler called on it. The farewell, awakening and team
 * pages first alter dragons or window parameters, because the windows read these when they open.
 * The changes stay in the loaded player, so a page opened later sees them.
 */
namespace ROzuredura;

/// <summary>The screens in which dragons are raised, with what opens over them.</summary>
internal static class DragonPages
{
    /// <summary>
    /// The ids must exist in the character table, and the farewell page also compares them with
    /// node names, so changing one affects several pages.
    /// </summary>
    private const string Young = "dragon_fire_epic_kiln_1", Grown = "dragon_neutral_epic_moth_4", Legend = "dragon_water_legendary_tidebell_3";
    private const string Spare = "dragon_neutral_epic_moth_3", Protected = "dragon_fire_epic_kiln_4";

    public static readonly IReadOnlyDictionary<string, Action> Pages = new Dictionary<string, Action>
    {
        ["raise"] = static () => Open_Detail(Young),
        ["skills"] = static () => Open_Detail(Young, 0.5f),
        ["friends"] = static () => Open_Detail(Legend, 1),
        ["common"] = static () => Open_Detail("dragon_common_04"),
        ["book"] = static () => Open_Detail("dragon_tree_legendary_oldroot_2", 0, WindowId.DragonBookDetail),
        ["evolve"] = static () => Open_Detail(Young).OnEvolutionUpButtonClicked(),
        ["story"] = static () => Open_Detail(Young).popInformation!.SetActive(true),
        ["unlearn"] = static () => Open_Detail(Young).popEnhanceStoneRefund!.SetActive(true),
        ["restart"] = static () => Open_Detail(Young).OnAllRefundButtonClickd(),
        ["trade"] = static () => Open_Detail(Spare).popCharacterChangeConfirm!.SetActive(true),
        ["companion"] = static () => Open_Companion(Open_Detail(Legend)),
        ["invite"] = static () => Open_Companion(Open_Detail(Legend)).popServantSelect!.SetActive(true),
        ["hatchlings"] = static () => CompGUIWindowManager.Instance!.Change_Window(WindowId.CommonDragonManage, true),
        ["dragons"] = static () => CompGUIWindowManager.Instance!.Change_Window(WindowId.UncommonDragonManage, true),
        ["team"] = static () => Open_Team(CompGUIWindow_UncommonDragonManage.StateType.EditDeck, false),
        ["books"] = static () => Open_Team(CompGUIWindow_UncommonDragonManage.StateType.Normal, true),
        ["wild"] = static () => CompGUIWindowManager.Instance!.Change_Window(WindowId.Extraction, true),
        ["farewell"] = static () => Open_Farewell(),
        ["gate"] = static () => Open_Farewell().OnExtractionButtonClicked(),
        ["awaken"] = static () => Open_Awakening(),
        ["gift"] = static () => Open_Gift(Open_Awakening()),
    };

    /// <summary>
    /// Shows one dragon's detail window, scrolled by p_Scroll from 0 at the top to 1 at the bottom.
    /// The book entry passes another window id, whose window must be of the same type.
    /// </summary>
    public static CompGUIWindow_DragonDetail Open_Detail(string p_CharacterId, float p_Scroll = 0, WindowId p_WindowId = WindowId.DragonDetail)
    {
        CompGUIWindowManager windows = CompGUIWindowManager.Instance!;
        CompGUIWindow_DragonDetail detail = windows.Get_Window<CompGUIWindow_DragonDetail>(p_WindowId)!;
        // Set before the change of window, which opens it for this dragon.
        detail.characterId = p_CharacterId;
        windows.Change_Window(p_WindowId, true);
        // The layout is settled first, since a scroll position is a share of the content's height
        // and that height must be known. The vertical value runs upwards, hence 1 - p_Scroll: 0
        // becomes 1, the top.
        detail.Node.SettleLayout();
        detail.scrollRect!.normalizedPosition = new(0, 1 - p_Scroll);
        return detail;
    }

    /// <summary>Three are chosen, and one is protected.</summary>
    private static CompGUIWindow_Extraction Open_Farewell()
    {
        PlayerData player = JPlayerDataManager.MyPlayerData;
        // Adds one copy of Spare and two each of Young and Legend, so there are dragons to give
        // away.
        foreach (string id in new[] { Spare, Young, Young, Legend, Legend })
            CheatActionItem_Character_Add.Run(player, JTimer.Get_UTCNow(), "Campaign_Neutral", id);
        // Locked before the window opens, so that its item is drawn as protected from the start.
        player.Get_SubPlayerData<SubPlayerData_Character>().Get_DataCharacter(Protected)!.isExtractable = false;
        CompGUIWindowManager windows = CompGUIWindowManager.Instance!;
        windows.Change_Window(WindowId.Extraction, true);
        var farewell = (CompGUIWindow_Extraction)windows.CurrentWindow!;
        List<CompGUIExtractionCharItem> stages = [];
        farewell.Node.GetAllInChildren(stages);
        foreach (CompGUIExtractionCharItem stage in stages)
            if (stage.Node.Name is Spare or Young or Legend) farewell.OnCharItemClicked(stage);
        return farewell;
    }

    private static CompGUIAwakening Open_Awakening()
    {
        CompGUIWindow_DragonDetail detail = Open_Detail(Grown);
        // Level and first skill are written before the popup opens, so it shows a dragon that is
        // already partly awakened.
        detail.dataCharacter!.DataEvolSet.awakeningLevel = 2;
        detail.dataCharacter.DataEvolSet.awakeningSKillIndexList[0] = 1;
        detail.OpenPopAwakening();
        return detail.popAwakening!.Get<CompGUIAwakening>()!;
    }

    /// <summary>
    /// Takes the first skill found in the panel, so the panel must already hold its skills.
    /// </summary>
    private static void Open_Gift(CompGUIAwakening p_Panel) => p_Panel.Open_PopSelectSkill(p_Panel.Node.GetInChildren<CompGUIAwakeningSkill>()!);

    private static CompGUIWindow_DragonDetail Open_Companion(CompGUIWindow_DragonDetail p_Detail)
    {
        // The slot panel is switched on before it is given its data, the left servant slot of this
        // dragon.
        p_Detail.popServantSlot!.SetActive(true);
        p_Detail.popServantSlot.Set(p_Detail.dataCharacter!.DataEvolSet.LeftDataServantSlot);
        return p_Detail;
    }

    private static void Open_Team(CompGUIWindow_UncommonDragonManage.StateType p_StateType, bool p_IsBook)
    {
        CompGUIWindowManager windows = CompGUIWindowManager.Instance!;
        // The parameter carries the state and the wish for the book popup, and must be set before
        // the window is changed to.
        windows.Get_Window<CompGUIWindow_UncommonDragonManage>(WindowId.UncommonDragonManage)!.param =
            new(ModeId.RankingPVP, TeamPresetId.RankingPVP_0) { stateType = p_StateType, openPopBooks = p_IsBook };
        windows.Change_Window(WindowId.UncommonDragonManage, true);
    }
}
