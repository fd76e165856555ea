/*
 * Finds an opponent for a friendly match and starts the fight. Enter may first copy the campaign
 * team, then Refresh draws everything from the player's data. Both search buttons run CR_Find,
 * which sends pending actions, asks the server, stores the deck in the player's data and opens the
 * deck pop. From there OnChallengeButtonClicked saves the formations and runs the start action.
 * The found deck lives in the player's data and not in the window, so Refresh can show it again
 * later.
 */
namespace ROzuredura;

/// <summary>Where one looks for somebody to measure oneself with, by name or by strength. Nothing is at stake.</summary>
public sealed partial class CompGUIWindow_FriendlyPVP : CompGUIWindow, IPopDeckInfoWindow
{
    private const string Label = nameof(CompGUIWindow_FriendlyPVP);

    /// <summary>
    /// The order matters: teams and formationSelectors are matched to these ids by index, and the
    /// first team supplies the dragon shown for the player.
    /// </summary>
    private static readonly string[] _teamPresetIds = [TeamPresetId.FriendlyPVP_0, TeamPresetId.FriendlyPVP_1];

    public InputField userNickNameInputField = null!;
    public List<CompGUIFormationSelector> formationSelectors = [];
    public Node popDeckInfo = null!;

    /// <summary>Who was found last; his card lies on the deck panel.</summary>
    public CompGUIUserRankItem opponent = null!;
    public List<CompGUICharGroup> teams = [];
    public ModelView myDragon = null!, otherDragon = null!;
    public Node nobodyYet = null!;

    /// <summary>Says what is missing before anybody can be met.</summary>
    public Text welcomeText = null!;

    /// <summary>
    /// Remembers whether the deck pop should be open. Each Refresh applies it to the node.
    /// </summary>
    public bool isOpenPopDeckInfo { get; set; }

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_FriendlyPVP Duels => Player.Get_SubPlayerData<SubPlayerData_FriendlyPVP>();

    /// <summary>The campaign's team makes the first two.</summary>
    public override void Enter()
    {
        // The copy is tried only if it was not done before and the teams are still short. The
        // conditions stop at the first that fails, so the action does not run otherwise.
        if (!Duels.copiedTeamPreset && !Duels.IsEnoughTeamPresetCount()
            && ActionItem_FriendlyPVP_CopyDeck.Run(Player, JTimer.Get_UTCNow(), TeamPresetId.Campaign).actionResultType == ActionResultType.Success)
            GameHold.Run(CR_Flush());
        else Refresh();
    }

    public override void Exit() { }

    public void Refresh()
    {
        // Writes each team twice, into the bar at the bottom and into the formation field of the
        // deck pop.
        for (int i = 0; i < _teamPresetIds.Length; i++)
        {
            teams[i].Set(LeagueTeams.Get_Preset(_teamPresetIds[i]).CharacterId_List);
            LeagueTeams.Show(formationSelectors[i], ModeId.FriendlyPVP, _teamPresetIds[i]);
        }
        welcomeText.text = JTableManager.Get_String(
            Duels.IsEnoughTeamPresetCount() ? Str_UI_Friendly_Welcome : Str_UI_FriendshipPvpPopFormation_FailMsgNotenoughDragon);
        // Follows the flag alone, so a pop that was opened without setting it is closed by the
        // next Refresh.
        popDeckInfo.SetActive(isOpenPopDeckInfo);
        // A team without dragons gives an empty model name instead of an error.
        myDragon.modelName = LeagueTeams.Get_Preset(_teamPresetIds[0]).CharacterId_List.FirstOrDefault() ?? "";
        nobodyYet.SetActive(Duels.opponentNetDataPVPDeck == null);
        // Without a stored opponent the rest is skipped, and the card and the other dragon stay as
        // they are.
        if (Duels.opponentNetDataPVPDeck is not { } deck) return;
        opponent.Set(CompGUIUserRankItem.Data.Create(deck.userBasic, deck.Get_NetDataCharacterList()));
        // The first character of the found deck stands for the opponent.
        otherDragon.modelName = deck.Get_NetDataCharacterList().FirstOrDefault()?.characterId ?? "";
    }

    /// <summary>
    /// Sends no name: the server is to go by the battle power of the player's own deck.
    /// </summary>
    public void OnAutoMatchingButtonClicked() => GameHold.Run(CR_Find(new()
    {
        getFriendlyPVPDeckConditionType = GetFriendlyPVPDeckRequest.GetFriendlyPVPDeckConditionType.ByMyDeckBattlePower,
    }));

    public void OnCustomMatchingButtonClicked() => GameHold.Run(CR_Find(new()
    {
        getFriendlyPVPDeckConditionType = GetFriendlyPVPDeckRequest.GetFriendlyPVPDeckConditionType.ByNickname,
        friendNickname = userNickNameInputField.text,
    }));

    /// <summary>For who has lost in the arena and wants to know whether it was luck.</summary>
    public void Ask_ForRevenge(string p_Nickname)
    {
        // The name is put into the input field first, because the search reads it from there. The
        // player also sees whom he is looking for.
        userNickNameInputField.text = p_Nickname;
        OnCustomMatchingButtonClicked();
    }

    public void OnTeamEditButtonClicked(string p_TeamPresetId)
    {
        // Set before the editor opens, so that the next Refresh shows the deck pop again.
        isOpenPopDeckInfo = true;
        LeagueTeams.Edit(ModeId.FriendlyPVP, p_TeamPresetId, _teamPresetIds);
    }

    public void OnChallengeButtonClicked()
    {
        // Formations have to be stored before the start action runs. If saving is refused, nothing
        // is started.
        if (!LeagueTeams.Save_Formations(formationSelectors, _teamPresetIds)) return;
        ActionItem_FriendlyPVP_Start action = ActionItem_FriendlyPVP_Start.Run(Player, JTimer.Get_UTCNow());
        // Too few teams has its own message, and any other failure is told as the same dragon
        // being used twice.
        if (action.actionResultType == ActionResultType.Fail)
            Refusal.Pop_Large(action.failType == ActionItem_FriendlyPVP_Start.FailType.NotEnoughTeamPresetCount
                ? Str_UI_FriendshipPvpPopFormation_FailMsgNotenoughDragon : Str_UI_RankingPvp_FailMsgSameDragon);
        else if (action.actionResultType == ActionResultType.Success) (CompBattleController.Instance as CompBattleController_Campaign)?.GoFriendlyPVPMode();
    }

    /// <summary>
    /// Sends the copied team to the server while the game is held, and draws the window only
    /// afterwards.
    /// </summary>
    private IEnumerator<Wait> CR_Flush()
    {
        yield return Wait.For(GameHold.CR_StartHoldGame(0));
        yield return new JWWW.RequestExecutor_RefreshAction(null, null).Answered;
        yield return Wait.For(GameHold.CR_EndHoldGame());
        Refresh();
    }

    /// <summary>Whoever was found before stays until somebody else is. The server has to know the team that has just been chosen.</summary>
    private IEnumerator<Wait> CR_Find(GetFriendlyPVPDeckRequest p_Request)
    {
        // Stays null if the request ends without calling back.
        GetFriendlyPVPDeckResponse? answer = null;
        yield return Wait.For(GameHold.CR_StartHoldGame(0));
        yield return new JWWW.RequestExecutor_RefreshAction(null, null).Answered;
        yield return new JWWW.RequestExecutor_GetFriendlyPVPDeck(p_Request, response => answer = response).Answered;
        yield return Wait.For(GameHold.CR_EndHoldGame());
        // The hold has already been released here, so leaving early does not keep the game
        // waiting. The opponent found before remains.
        if (answer == null) yield break;
        if (answer.getFriendlyPVPDeckResponseType != GetFriendlyPVPDeckResponse.GetFriendlyPVPDeckResponseType.Success)
        {
            // The log gets each refusal by its type, including those for which Tell_Failure has no
            // message.
            RulesLog.Info($"{Label} -> {answer.getFriendlyPVPDeckResponseType}");
            Tell_Failure(answer.getFriendlyPVPDeckResponseType);
        }
        else if (Packed.Read<NetDataPVPDeck>(answer.netDataPVPDeckXml) is { } deck)
        {
            // Stored before Refresh, which reads the opponent from here and not from the answer.
            Duels.opponentNetDataPVPDeck = deck;
            Refresh();
            // Has to follow Refresh, which would close the pop again when isOpenPopDeckInfo is
            // false.
            popDeckInfo.SetActive(true);
        }
    }

    /// <summary>
    /// Picks the message for the three refusals a player can understand. Any other type shows
    /// nothing.
    /// </summary>
    private static void Tell_Failure(GetFriendlyPVPDeckResponse.GetFriendlyPVPDeckResponseType p_Type)
    {
        switch (p_Type)
        {
            case GetFriendlyPVPDeckResponse.GetFriendlyPVPDeckResponseType.Fail_XmlNotExists:
                Refusal.Pop_Large(Str_UI_FriendshipPvpPopFormation_FailMsgNotenoughEnemyDragon);
                break;
            case GetFriendlyPVPDeckResponse.GetFriendlyPVPDeckResponseType.Fail_NoMatchedNickname:
                Refusal.Pop_Large(Str_UI_FriendshipPvpPopFormation_FailMsgExistPlayerName);
                break;
            case GetFriendlyPVPDeckResponse.GetFriendlyPVPDeckResponseType.Fail_NoMatchedBattlePower:
                Refusal.Pop_Large(Str_UI_FriendshipPvpPopFormation_FailMsgNotFindEnemyWithPower);
                break;
        }
    }
}
