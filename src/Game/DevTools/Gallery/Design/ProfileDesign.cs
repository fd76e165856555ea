/*
 * Shows the player's profile together with a ranking of invented travellers. Open fills the level
 * card and the reward from the player's data, then deals the entries of _others out: the first
 * ones to the podium, the rest to rows below it. Fill writes one entry into whichever figure or
 * row it is given, and the player's own row is filled by hand at the bottom.
 */
namespace ROzuredura;

internal static class ProfileDesign
{
    /// <summary>
    /// The order is the ranking, because Fill derives the rank from the index. Keep the stages
    /// falling, as they do from 412 to 358. An empty guild, as at LadyPumpkin, gives an empty line.
    /// </summary>
    private static readonly (string Name, string Guild, int Stage, int Cloth)[] _others =
    [
        ("SirNaps", "Emberfolk", 412, 5), ("quietriver", "Late Breakfast", 398, 4), ("Captain_Crumb", "Emberfolk", 391, 3),
        ("noodlewing", "Sleeve Eaters", 377, 1), ("LadyPumpkin", "", 361, 2), ("Tuesday", "Late Breakfast", 358, 0),
    ];

    public static readonly IReadOnlyDictionary<string, Action> Pages = new Dictionary<string, Action> { ["profile"] = Open };

    private static void Open()
    {
        PlayerData player = JPlayerDataManager.MyPlayerData;
        var basic = player.Get_SubPlayerData<SubPlayerData_Basic>();
        Node card = ProfileLook.Card(out CompGUIGoddessLevelWithChallengeGrade level, out Text name, out Text goal, out _, out Text cost);
        name.text = player.nickname;
        cost.text = JTableManager.Get_String(Str_UI_Shop_Free);
        // The goal is the stage needed for the next level, so the table must hold a row above the
        // player's current level.
        goal.text = JTableManager.Get_StringFormat(Str_UI_PlayerInfor_NeedStage,
            $"{basic.SubTable_GoddessLevel.Get_Item(basic.Level + 1)!.StageNum}");
        Node gift = ProfileLook.Gift(out Text title, out CompGUIAssetGroup assets, out _, out GUIState ready, out _, out _);
        title.text = JTableManager.Get_StringFormat(Str_UI_PlayerInfor_LevelReward, $"{basic.CurrentRewardLevel}");
        assets.Set([.. basic.Get_CurrentRewardAsset_List()]);
        ready.Apply();

        Node podium = ProfileLook.Podium(out ProfileLook.Traveller[] best);
        // The podium decides how many travellers it takes, and _others must have at least that
        // many entries.
        for (int i = 0; i < best.Length; i++) Fill(best[i], i);
        var rows = new Node("Rows", RectShape.At(0.5f, 1, 0, -932, 692, 240)) { new VerticalList { spacing = 4, fillsAcross = true } };
        // Carries on at the index where the podium stopped, so the ranks run on without a gap or a
        // repeat.
        for (int i = best.Length; i < _others.Length; i++)
        {
            rows.Add(ProfileLook.Row(false, out ProfileLook.Traveller traveller));
            Fill(traveller, i);
        }
        Node mine = ProfileLook.Row(true, out ProfileLook.Traveller me);
        me.rank.text = "#128";
        (me.name.text, me.guild.text, me.stage.text) = (player.nickname, JTableManager.Get_StringFormat(Str_Word_Upperclass, "12.4"), "163");
        me.picture!.spriteName = "dress_00";
        var tabs = new Node("Worlds", RectShape.At(0.5f, 1, 0, -862, 692, 62))
        {
            new HorizontalList { spacing = 8, sharesLength = true, fillsAcross = true },
        };
        foreach (string icon in new[] { "Neutral", "Fire", "Water", "Tree" }) tabs.Add(ProfileLook.Tab(icon, icon == "Neutral"));
        DesignPages.Open(
            WindowId.GoddessLevel, new(false, AssetId.Asset_Gold, AssetId.Asset_Gem), 0, [], Kit.Room(
                "Room_Terrace", 0x3E2A5E, 0, podium, card, gift, tabs, rows,
                new Node("Own", RectShape.At(0.5f, 0, 0, 14, 704, 78)) { new VerticalList { fillsAcross = true }, mine }));
        // The level card is refreshed only after it has been handed to the opened page.
        level.Refresh(true);
    }

    /// <summary>
    /// Podium places and rows do not have the same parts, so those that may be null are skipped.
    /// Index 0 gives rank "#1", the figure "goddess_05" and the picture "dress_05".
    /// </summary>
    private static void Fill(ProfileLook.Traveller p_Traveller, int p_Index)
    {
        (string name, string guild, int stage, int cloth) = _others[p_Index];
        p_Traveller.figure?.modelName = $"goddess_0{cloth}";
        p_Traveller.picture?.spriteName = $"dress_0{cloth}";
        p_Traveller.rank?.text = $"#{p_Index + 1}";
        p_Traveller.name.text = name;
        p_Traveller.guild?.text = guild;
        p_Traveller.stage.text = $"{stage}";
    }
}
