/*
 * Opens the windows and pop-ups around the player's household. Where a page needs certain data,
 * its action changes the logged-in player first and creates the screen afterwards, so that the
 * screen finds the data in place. The profile goes the other way round: its window opens first and
 * is then handed a made-up ranking. Pages for a newcomer log in a second time, on the tables
 * already loaded.
 */
namespace ROzuredura;

/// <summary>What the player keeps house with: market, wardrobe, profile, news.</summary>
internal static class HomePages
{
    public static readonly IReadOnlyDictionary<string, Action> Pages = new Dictionary<string, Action>
    {
        ["market"] = static () => Open_Market(),
        ["bargain"] = static () => Open_Market().popConfirm.SetActive(true),
        ["wardrobe"] = static () => Open_Wardrobe(null),
        ["dress"] = static () => Open_Wardrobe("Cloth_Midnight"),
        ["drawing"] = static () => Open_Wardrobe("Cloth_Emberdance"),
        ["profile"] = Open_Profile,
        ["ranks"] = static () =>
        {
            // Open_Profile returns nothing, so the next line fetches its window as the current
            // one.
            Open_Profile();
            ((CompGUIWindow_GoddessLevel)CompGUIWindowManager.Instance!.CurrentWindow!).Open_PopRankReward();
        },
        ["news"] = Open_News,
        ["help"] = static () => Stage.Current.Templates.Find("GUI/Prefab/GUIHelp_Prefab")!.Create(),
        ["answer"] = static () =>
        {
            CompGUIFAQ help = Stage.Current.Templates.Find("GUI/Prefab/GUIHelp_Prefab")!.Create().Get<CompGUIFAQ>()!;
            help.popAnswer.SetActive(true);
            // The FAQ table must have a row "FAQ_Stuck".
            help.popAnswer.Set(JTableManager.RootTable!.Get_SubTable<SubTable_FAQ>().Get_Item("FAQ_Stuck")!);
        },
        ["growth"] = static () => Open_Growth(true),
        ["small"] = static () =>
        {
            RichPlayer.LogIn(JTableManager.RootTable!, p_IsNewcomer: true);
            Stage.Current.Templates.Find("GUI/Prefab/GUIGrowthReward_Prefab")!.Create();
        },
        ["alone"] = static () => Open_Empty(WindowId.UncommonDragonManage),
        ["bare"] = static () => Open_Empty(WindowId.ArtifactManage),
        ["promise"] = static () => Open_Growth(false),
    };

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;

    /// <summary>As a newcomer sees it.</summary>
    private static void Open_Empty(WindowId p_WindowId)
    {
        // The login comes before the switch, so the window opens on the newcomer's data.
        RichPlayer.LogIn(JTableManager.RootTable!, p_IsNewcomer: true);
        CompGUIWindowManager.Instance!.Change_Window(p_WindowId, true);
    }

    /// <summary>Some offers are lifted, and one is gone.</summary>
    private static CompGUIWindow_SecretMarket Open_Market()
    {
        // The array is new, but its entries are the player's own objects, so the changes below
        // reach the player's data. At least four offers must exist, or the range in the next line
        // throws.
        DataSecretMarketItem[] offers = [.. Player.Get_SubPlayerData<SubPlayerData_SecretMarket>().dataSecretMarketItem_Dic.Values];
        foreach (DataSecretMarketItem offer in offers[..4]) offer.isShow = true;
        // The last of the four lifted offers is also the one already bought.
        offers[3].isBuy = true;
        CompGUIWindowManager.Instance!.Change_Window(WindowId.SecretMarket, true);
        var market = (CompGUIWindow_SecretMarket)CompGUIWindowManager.Instance.CurrentWindow!;
        // Fills the confirm pop-up with the first offer without raising it; "bargain" then only
        // has to activate it.
        market.popConfirm.Set(offers[0]);
        return market;
    }

    private static void Open_Wardrobe(string? p_ClothId)
    {
        DateTime now = JTimer.Get_UTCNow();
        // Levels are added before the window opens. Cloth_Midnight is in this list and
        // Cloth_Emberdance is not, so "dress" selects a cloth with added levels and "drawing" one
        // that gets none here.
        foreach ((string id, int level) in new[] { ("Cloth_Morning", 13), ("Cloth_Harbour", 9), ("Cloth_Orchard", 50), ("Cloth_Midnight", 5) })
            CheatActionItem_GoddessCloth_AddLevel.Run(Player, now, id, level);
        CompGUIWindowManager.Instance!.Change_Window(WindowId.GoddessCloth, true);
        // Null asks for the window alone, with no cloth selected.
        if (p_ClothId == null) return;
        var wardrobe = (CompGUIWindow_GoddessCloth)CompGUIWindowManager.Instance.CurrentWindow!;
        wardrobe.OnTotalAbilityToggleClicked();
        // The cloth is found by a node named after its id, so the id must be one that the window
        // has built a node for.
        wardrobe.OnClothSelected(wardrobe.Node.Find(p_ClothId)!.Get<CompGUIGoddessCloth>()!);
    }

    private static void Open_Profile()
    {
        CompGUIWindowManager.Instance!.Change_Window(WindowId.GoddessLevel, true);
        string world = "Campaign_Neutral";
        // Clothes are handed out from the end of the table: the first name wears the last cloth,
        // the second the one before it. The remainder wraps around in a short table; with four
        // clothes, the fifth name would wear the last one again.
        string[] names = ["SirNaps", "quietriver", "Captain_Crumb", "noodlewing", "LadyPumpkin", "Tuesday"], clothes =
            [.. Player.table.Get_SubTable<SubTable_GoddessCloth>().tableItem_Dic.Keys];
        ((CompGUIWindow_GoddessLevel)CompGUIWindowManager.Instance.CurrentWindow!).Did_GetCampaignRanker(new()
        {
            myRankIndex = 127, myBestStageIndex = 162, totalUserCount = 1032,
            campaignRankerXmlString_List = Packed.Create_List(names.Select((name, index) => new NetDataUserCampaignRankSummary
            {
                userBasic = new() { nickname = name, level = 61 - index, goddessClothId = clothes[^(index % clothes.Length + 1)] },
                worldClearInfo_Dic = new() { [world] = new() { bestStageIndex = 411 - index * 9, bestMultipliedDuration = 380 + index } },
            })),
        });
    }

    /// <summary>Some gifts are taken.</summary>
    private static void Open_Growth(bool p_HasPromise)
    {
        DateTime now = JTimer.Get_UTCNow();
        // Gifts are taken only with the promise. Without it the loop changes nothing, and the
        // group is set to closed below.
        foreach (string id in new[] { "Growth_First_5", "Growth_First_10", "Growth_First_15" })
            if (p_HasPromise) ActionItem_GrowthReward_Take.Run(Player, now, id);
        Player.Get_SubPlayerData<SubPlayerData_GrowthReward>().Get_DataGroup("Growth_First")!.isOpen = p_HasPromise;
        Stage.Current.Templates.Find("GUI/Prefab/GUIGrowthReward_Prefab")!.Create();
    }

    private static void Open_News()
    {
        const string paper = "The Valley Post, no. 12\n\nnoodlewing has won the ranked league, 4 times by now. Asked for the secret, noodlewing said: \"Breakfast.\"\n\n"
            + "The rift over the hills has opened again. Whoever goes there should take a scarf.\n\nLost: one egg. Found: one very small dragon. "
            + "Both parties are content.\n\nWeather: mostly fire, with some water towards the evening.";
        DateTime now = JTimer.Get_UTCNow();
        // The text is encoded before it goes into the notice, and the language is the same setting
        // that GamePage logs in with. The notice is added before the screen is created, so that it
        // is there to be shown.
        ServerActionItem_Notice_Add.Run(Player, now, "paper", EnvelopeCode.Encode(paper), ROzureduraConfig.Language, now);
        Stage.Current.Templates.Find("GUI/Prefab/GUINotice_Prefab")!.Create();
    }
}
