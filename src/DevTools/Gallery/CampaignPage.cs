/*
 * Starts a real campaign for the current player and, once it is playing, lays one chosen popup,
 * banner or situation over it. An entry of Pages prepares the player's data where needed and calls
 * Open with an action; Open only adds a node with this component. WhenCreated then builds the
 * window manager and the campaign controller, and EachFrame waits for the controller to play
 * before it runs the action a single time. Whatever the campaign must find at its start has to be
 * set before Open, and whatever needs the running controller belongs in the action.
 */
namespace ROzuredura;

/// <summary>The campaign as it runs, and over it whatever interrupts it.</summary>
internal sealed class CampaignPage(Action<CompBattleController_Campaign> p_Show) : Component
{
    public static readonly IReadOnlyDictionary<string, Action> Pages = new Dictionary<string, Action>
    {
        ["campaign"] = static () => Open(static _ => { }),
        ["menu"] = Open_Menu,
        ["newcomer"] = static () =>
        {
            // The login comes before Open, so the campaign is created with the newcomer's data.
            RichPlayer.LogIn(JTableManager.RootTable!, p_IsNewcomer: true);
            Open(static _ =>
            {
                // Ends the talking scene by hand and brings up the tutorial quest; the "welcome"
                // page below logs in the same way but leaves the opening as it comes.
                JPop.PopTalkingSceneClose();
                CompGUITutorialQuest.SetActive(true);
            });
        },
        ["welcome"] = static () =>
        {
            RichPlayer.LogIn(JTableManager.RootTable!, p_IsNewcomer: true);
            Open(static _ => { });
        },
        ["trio"] = static () => Open_Young(3),
        ["eight"] = static () => Open_Young(8),
        ["forty"] = static () => Open_Young(40),
        ["stove"] = static () => Open(static _ => JResources.Load("GUI/Prefab/GUIEggBoost_Prefab")!.Create()),
        ["errands"] = static () => Open(static _ => Show_Errands()),
        ["medals"] = static () => Open(static _ => JResources.Load("GUI/Prefab/GUIAchievement_Prefab")!.Create()),
        ["recapture"] = static () => Open(static _ => JResources.Load("GUI/Prefab/GUIRecapture_Prefab")!.Create()),
        ["mail"] = static () => Open(static _ => JResources.Load("GUI/Prefab/GUIInbox_Prefab")!.Create()),
        ["calendar"] = static () => Open(static _ => CompGUIAttendanceNew.Create()),
        ["settings"] = static () => Open(static _ => JResources.Load("GUI/Prefab/GUISetting_Prefab")!.Create()),
        ["chat"] = static () => Open(static _ => Show_Chat(true)),
        ["whisper"] = static () => Open(static _ => Show_Chat(false)),
        ["chest"] = static () => Open(static _ => Show_Chest()),
        ["victory"] = static () => Open(Show_Victory),
        ["defeat"] = static () => Open(static campaign =>
        {
            // Play is stopped before the failure is announced by hand, and the banner follows with
            // an invented time, as no fight has been lost.
            campaign.StopPlaying();
            campaign.Invoke_OnStageFail(campaign.stageIndex);
            CompGUIStageResultFail banner = Add<CompGUIStageResultFail>(campaign, ResourceManager.GetPrefabPath_GUIStageFailResult());
            banner.Set_Message(JTableManager.Get_String(Str_StageResult_FailAllDead));
            banner.Set_Time(41.7f);
            banner.Show();
        }),
        ["hurry"] = static () =>
            Open(static campaign => Add<CompGUIStageHurryUp>(campaign, ResourceManager.GetPrefabPath_GUIStageHurryUp()).Show(7.8f)),
        ["levelup"] = static () => Open(static campaign => campaign.Node.Get<CompBattleUILevelInfo>()!.Show_LevelUpMessage()),
        ["debuff"] = static () => Open(static campaign => campaign.Node.Get<CompBattleUIEggDebuffMessage>()!.Show()),
        ["recommend"] = static () => Open(static campaign => campaign.Node.Get<CompBattleUIRecommendComeback>()!.recommendComebackGo.SetActive(true)),
        ["birth"] = static () => Open(static campaign =>
        {
            campaign.SetActive_UI(false, true);
            JResources.Load(UncommonBirthTemplate.Groups[2].weightAndEffectPathArray[0].resourcePath)!.Create();
        }),
        ["boss"] = static () => Open(Show_Boss),
        ["worlds"] = static () => Open(static campaign => Show_Worlds(campaign)),
        ["rush"] = static () => Open(static campaign =>
        {
            campaign.SetActive_UI(false, true);
            // The evil side is killed first, then the rush effect is switched on for the actors
            // that are still enabled, and only then do the stage event and the rush display
            // follow.
            CompBattleController.Kill_Ally(AllyFlagsType.Evil);
            foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values) actor.ShowEffect_Rush(true);
            campaign.Invoke_OnStageToRush();
            campaign.Show_RushEffect(true);
            campaign.Node.Get<CompBattleUIRush>()!.Show(Create_Rush());
        }),
        ["army"] = static () => Open(Show_Army),
        ["console"] = static () => Open_Tool(JCheater.DoShow),
        ["log"] = static () => Open_Tool(JReporter.Show),
    };

    private CompBattleController_Campaign _campaign = null!;
    /// <summary>
    /// Set once the action has been started, so that it runs a single time however often the
    /// campaign begins to play again.
    /// </summary>
    private bool _isShown;

    protected override void WhenCreated()
    {
        // The node is kept before anything is built, as the controller and the action both depend
        // on this component living on.
        Stage.Current.Keep(Node);
        CompGUIWindowManager.Create();
        _campaign = JResources.Load(
            ResourceManager.GetPrefabPath_BattleController($"{ModeId.Campaign}"))!.Create().Get<CompBattleController_Campaign>()!;
    }

    protected override void EachFrame()
    {
        // Actions reach into the controller and its actors, so they wait until it reports that it
        // is playing.
        if (_isShown || !_campaign.IsPlaying) return;
        // Marked before the action runs: if that throws, it isn't tried again in the next frame.
        _isShown = true;
        // Both holds are taken before the action, under this class's name, so that automatic
        // combining and the end of the stage don't change the picture. Nothing here releases them.
        _campaign.Add_HoldAutoCombineLabel(nameof(CampaignPage));
        _campaign.AddHoldSuccessAndFailStage(nameof(CampaignPage));
        p_Show(_campaign);
    }

    /// <summary>A first evening, with so many young dragons.</summary>
    private static void Open_Young(int p_Count)
    {
        RichPlayer.LogIn(JTableManager.RootTable!, p_IsNewcomer: true);
        Open(campaign =>
        {
            JPop.PopTalkingSceneClose();
            CompGUITutorialQuest.SetActive(true);
            // Counts from 1, so one dragon fewer than p_Count joins; the remaining one is expected
            // from the newcomer's own start. With a count of 3 the ids end in 02 and 03, and the
            // ids go round through five kinds, 01 following 05.
            for (int i = 1; i < p_Count; i++) Join(campaign, $"dragon_common_0{1 + i % 5}");
        });
    }

    /// <summary>
    /// Returns before anything is shown, as the action runs in a later frame; code placed after a
    /// call to Open can't rely on it.
    /// </summary>
    private static void Open(Action<CompBattleController_Campaign> p_Show) => Stage.Current.Add(new Node("Campaign") { new CampaignPage(p_Show) });

    /// <summary>
    /// The debug switch, the full log and both singletons are set up before the campaign starts, so
    /// messages from its start can be logged too. The tools need no controller, so the action
    /// ignores the one it is given.
    /// </summary>
    private static void Open_Tool(Action p_Show)
    {
        GameConfig.Instance.showDebugGUI = true;
        Stage.Current.Log.OnlyErrors = false;
        JCoreSingleton<JReporter>.Create();
        JCoreSingleton<JCheater>.Create();
        Open(_ => p_Show());
    }

    /// <summary>With all buttons, also of screens that are still to come, and all that they can tell.</summary>
    private static void Open_Menu()
    {
        string[] pops =
        [
            "EggBoost", "DragonChanceUpEvent", "DailyQuest", "Achievement", "AttendanceNew", "GrowthReward",
            "Recapture", "Inbox", "Notice", "Help", "Setting",
        ];
        foreach (string name in Enum.GetNames<WindowId>().Select(static id => $"Window_{id}").Concat(pops))
        {
            string path = $"GUI/Prefab/GUI{name}_Prefab";
            // Only paths without a template get one, an empty node, so real screens are kept and a
            // button for any other finds something to create.
            if (Stage.Current.Templates.Find(path) == null) Stage.Current.Templates.Add(path, static () => new("Nothing"));
        }
        PlayerData player = JPlayerDataManager.MyPlayerData;
        // Each notice gets a key, so the menu can show all its marks at once; this is done before
        // the campaign opens.
        foreach (NotiInfo notice in player.SubPlayerData_Noti.notiInfo_Dic.Values) player.SubPlayerData_Noti.Apply_AddKey(notice.id, "Menu");
        player.Get_SubPlayerData<SubPlayerData_StackBonus>().Apply_Add_Stack(CompGUIStackBonus.Tier10Dragon, 130);
        // Goes through the menu's own click handler, so it opens just as it does for a player.
        Open(static campaign => campaign.Node.GetInChildren<CompBattleUIMenu>(true)!.FromGUI_OnMenuClicked());
    }

    private static void Show_Chat(bool p_IsFull)
    {
        PlayerData player = JPlayerDataManager.MyPlayerData;
        var guild = player.Get_SubPlayerData<SubPlayerData_Guild>();
        (guild.uid, guild.name, guild.emblem) = (7, "Emberfolk", new DataGuildEmblem());
        // The guild is filled in before the chat is created. Only one outline and one symbol are
        // offered, so the random emblem has no other shapes to choose from.
        guild.emblem.RandomInit(["GuildSymbol_Outline_0_01_1", "GuildSymbol_Symbol_0_0"]);
        CompGUIChat.Create();
        // The chat is used through its listener interface, so the lines below take the same way as
        // messages that arrive from the network.
        IChatClientListener chat = CompGUIChat.Instance!;
        // Senders and words belong together by position, so both arrays must keep the same length.
        // The player's own nickname stands at two places, which gives lines from both sides of the
        // talk.
        string[] senders = ["Maro", player.nickname, "Maro", "Tilia", player.nickname];
        string[] words =
        [
            "My egg has been warm since noon.", "Don't look at it. They notice.",
            "It hatched while I was typing this, and it has already eaten the sleeve of my coat. Is that normal for a Thimble?",
            "Sleeves are normal. Mine wants boots.", "Good luck, all three of you!",
        ];
        chat.OnGetMessages("", senders, words);
        CompGUIChat.Instance!.ToggleSetActiveChatGo(p_IsFull);
    }

    /// <summary>Some are done.</summary>
    private static void Show_Errands()
    {
        var quests = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Quest>();
        // The counts of the first three daily quests are raised to their required number before
        // the popup is created, so it finds them done. A count entry must already exist for each
        // of them.
        foreach (QuestInfo errand in quests.QuestInfo_Dic.Values.Where(static quest => quest.QuestType == QuestType.DailyQuest).Take(3))
            quests.Get_DataCount(errand.QuestId)!.count = errand.TermsCount;
        JResources.Load("GUI/Prefab/GUIDailyQuest_Prefab")!.Create();
    }

    private static void Show_Chest()
    {
        // The stack is added first, so the chest opens with it already counted.
        JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_StackBonus>().Apply_Add_Stack(CompGUIStackBonus.EventDragon, 260);
        JResources.Load("GUI/Prefab/GUIChargeBox_Prefab")!.Create();
    }

    /// <summary>As after some days: all ranks are full, and more dragons come in.</summary>
    private static void Show_Army(CompBattleController_Campaign p_Campaign)
    {
        SubTable_Character dragons = JTableManager.RootTable!.Get_SubTable<SubTable_Character>();
        // Sixteen dragons from the first nine common rows: rows 0 to 6 come twice, 7 and 8 once.
        // The table must have at least nine.
        for (int i = 0; i < 16; i++) Join(p_Campaign, dragons.Get_ItemList(CharacterType.Common)[i % 9].id);
        // Takes rows 23, 40 and 57, so at least 58 uncommon rows are needed.
        for (int i = 0; i < 3; i++) Join(p_Campaign, dragons.Get_ItemList(CharacterType.Uncommon)[i * 17 + 23].id);
    }

    /// <summary>
    /// Adds a dragon to the player's data and then puts it on the field. The order matters: the
    /// data entry that the actor is made from can be counted on only after the add action has run.
    /// The landing place is drawn at random within the range of the campaign's egg.
    /// </summary>
    private static void Join(CompBattleController_Campaign p_Campaign, string p_Id)
    {
        PlayerData player = JPlayerDataManager.MyPlayerData;
        CheatActionItem_Character_Add.Run(player, JTimer.Get_UTCNow(), p_Campaign.worldId, p_Id);
        DataCharacter dragon = player.Get_SubPlayerData<SubPlayerData_Character>().Get_DataCharacter(p_Id)!;
        CompBattleEggSpawn egg = p_Campaign.Node.Get<CompBattleEggSpawn>()!;
        Vector3 place = BattleField.Choose_Landing(Stage.Current.Random, egg.spawnCenter, egg.spawnRandomRangeX, egg.spawnRandomRangeZ, 0);
        p_Campaign.Add_NewGoodAllyCharacter(dragon, place, true, false, false, 0, false, false);
    }

    /// <summary>
    /// Creates the prefab below the campaign's node and returns its component. T must sit on the
    /// prefab's root, as children are not searched; otherwise the result is null in spite of the
    /// declared type.
    /// </summary>
    private static T Add<T>(CompBattleController_Campaign p_Campaign, string p_Path) where T : Component =>
        JResources.Load(p_Path)!.Create(p_Campaign.Node).Get<T>()!;

    /// <summary>As after a homecoming; the choice begins the world's first stage.</summary>
    private static void Show_Worlds(CompBattleController_Campaign p_Campaign)
    {
        // The need for a choice is written into the data before Start_Stage, which is called last
        // and on an emptied field, so that it leads to the world selection and not to another
        // fight.
        JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Campaign>().Apply_NeedWorldSelect(true, 10, JTimer.Get_UTCNow());
        p_Campaign.StopPlaying();
        p_Campaign.DespawnAll(true, false);
        p_Campaign.SetActive_UI(false, true);
        p_Campaign.Start_Stage();
    }

    /// <summary>Comes as the last of a wave would.</summary>
    private static void Show_Boss(CompBattleController_Campaign p_Campaign)
    {
        Table table = JTableManager.RootTable!;
        (StageTotalInfo stage, SubTableItem_EnemyInfo enemy) = Enumerable.Range(p_Campaign.stageIndex, 100)
            .Select(index => table.Get_StageTotalInfo(p_Campaign.worldId, index)!)
            .SelectMany(static stage => stage.stageSubTableItem.spawnInfo_List.SelectMany(static wave => wave.enemyInfo_List).Select(enemy => (stage, enemy)))
            .First(pair => PartyMember.Get_Row(pair.enemy.characterId).characterType == CharacterType.Boss);
        // Built with the stage where it was found, not the one being played: a boss from stage 10
        // keeps the values of stage 10 even when shown in stage 1.
        PartyMember boss = PartyMember.Create_EvilPartyMember(enemy, stage);
        // A pool for one is made before the spawn, as no wave has prepared this character.
        CompBattleController.Create_Pool(boss, 1);
        CompActor actor = p_Campaign.Spawn(boss, new(0, 0, 3.8f), Quaternion.Identity)!;
        // Announced by hand after the spawn, so that listeners learn of the boss.
        p_Campaign.Invoke_OnCompActorSpawned(actor);
    }

    /// <summary>With a reward that is told at the same time.</summary>
    private static void Show_Victory(CompBattleController_Campaign p_Campaign)
    {
        // Stops the fight first, then shows the bonus message and reports success before the
        // banner comes. The 922 gold of the message and the 12345 of the banner are separate
        // invented numbers and needn't agree.
        p_Campaign.StopPlaying();
        BattleMessage.Show_Asset(
            AssetCountable.Create_Asset<AssetMoney>(AssetId.Asset_Gold, 922, JPlayerDataManager.MyPlayerData)!,
            JTableManager.Get_String(Str_BattlePopup_BonusClear), JPopMessage.SizeType.TwoLine, 60);
        p_Campaign.Invoke_OnStageSuccess(p_Campaign.stageIndex);
        CompGUIStageResultSuccess banner = Add<CompGUIStageResultSuccess>(p_Campaign, ResourceManager.GetPrefabPath_GUIStageClearResult());
        banner.Set_Gold(12345);
        banner.Set_Time(13.4f);
        banner.SetActive_NewRecord(true);
        banner.Set_ExtraText(null);
        banner.Show();
    }

    private static ActionItem_Campaign_Rush Create_Rush()
    {
        PlayerData player = JPlayerDataManager.MyPlayerData;
        // The numbers must fit together: 30 passed and 14 bonus stages make the 44 entries below,
        // stages 120 to 163. Together they bring 184,800 gold, 132 essence and 44 mana.
        return new()
        {
            passStageCount = 30, bonusStageCount = 14, bonusStageMaxCount = 20,
            stageRewardResultInfo_List =
            [
                .. Enumerable.Range(120, 44).Select(stage => new ActionItem_Campaign_Rush.StageRewardResultInfo
                {
                    stageIndex = stage, assetMoney = Money(AssetId.Asset_Gold, 4200),
                    assetMoneyBonus = Money(AssetId.Asset_NeutralEssence, 3), assetMoneySpecial = Money(AssetId.Asset_CondensedMana, 1),
                }),
            ],
        };

        AssetMoney Money(string p_Id, long p_Count) => AssetCountable.Create_Asset<AssetMoney>(p_Id, p_Count, player)!;
    }
}
