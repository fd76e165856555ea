/*
 * Builds the whole profile window as a node tree and connects it to one
 * CompGUIWindow_GoddessLevel. Template has the card, the gift, the podium, the ranking list and
 * the popups built first, collects their components through out parameters and stores them in the
 * window. Parts that depend on the player, such as the rename badges and the gift, are prepared
 * here as GUIState objects, so that showing another case later means applying another state.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_GoddessLevel
{
    private static readonly TextStyle _name = Kit.LabelStyle with { Size = 24, AlignX = 0, Wraps = false, SmallestSize = 13 };

    /// <summary>A terrace in the evening, high above all that has been travelled.</summary>
    [Template("GUI/Prefab/GUIWindow_GoddessLevel_Prefab")]
    private static Node Template()
    {
        // The click handlers below capture this variable before it has a value. That works because
        // they read it when clicked, after the assignment further down; calling one while the tree
        // is being built would hit null.
        CompGUIWindow_GoddessLevel window = null!;
        GUIState free = new(), paid = new();
        Node card = Card(free, paid, out CompGUIGoddessLevelWithChallengeGrade level, out Text name, out Node goal, out Button rename);
        Node gift = Gift(out Text title, out CompGUIAssetGroup assets, out Button take, out GUIState ready, out GUIState waiting, out GUIState done);
        Node best = Podium(row => window.OnUserDetailButtonClicked(row), () => window.Open_PopRankReward(), out CompGUIUserRankItem[] podium);
        Node rows = CompGUIUserRankPages.Create("Ranking", RectShape.At(0.5f, 1, 0, -860, 712, 322),
            () => CompGUIUserRankItem.Row(RankingKind.Stage, row => window.OnUserDetailButtonClicked(row)), out CompGUIUserRankPages pages);
        Node own = Own(out Text rank, out Text ratio, out Text stage);
        Node person = CompGUIUserRankItem.Card("Traveller", out CompGUIUserRankItem user);
        Node rewards = Kit.Pop("RankRewards", Str_UI_PlayerInfor_Rewards, RankRangeRows.Create(""));
        // toGoStage_Text is looked up in goal, as Card discards that label's out value. The lookup
        // relies on goal holding one Text; another in front of it could be taken instead.
        window = new CompGUIWindow_GoddessLevel
        {
            hudOptionData = new(false, AssetId.Asset_Gold, AssetId.Asset_Gem), _compGUIGoddessLevelWithChallengeGrade = level,
            toGoTextGroup = goal, toGoStage_Text = goal.GetInChildren<Text>()!, nickname_Text = name, nickname_Button = rename,
            nicknameFreeChangeState = free, nicknamePaidChangeState = paid,
            levelRewardTitleText = title, levelRewardAssetGroup = assets, levelRewardTakeButton = take,
            enableTakeRewardState = ready, showNextRewardState = waiting, noMoreRewardState = done,
            rankingTabGroup = Worlds(out Node worlds), compGUIUserRankPages = pages, podium = podium, popUserInfo = user, popRankReward = rewards,
            myRankText = rank, myHighRankRatioText = ratio, myBestStageText = stage,
        };
        return new("GoddessLevel", RectShape.Fill())
        {
            window, Kit.Room("Room_Terrace", 0x3E2A5E, 0, best, card, gift, worlds, rows, own), person, rewards,
        };
    }

    /// <summary>The player's own card: level, name, and how far the next level is.</summary>
    private static Node Card(
        GUIState p_Free, GUIState p_Paid, out CompGUIGoddessLevelWithChallengeGrade o_Level, out Text o_Name, out Node o_Goal, out Button o_Rename)
    {
        TextStyle cost = Kit.LabelStyle with { Size = 17, Wraps = false, SmallestSize = 11 };
        Node free = Kit.Localized("Free", RectShape.At(0.5f, 0, 0, -14, 80, 24), Str_UI_Shop_Free, cost),
            gem = Kit.Icon("Gem", RectShape.At(1, 0, 8, -12, 34, 34), AssetId.Asset_Gem);
        // Both badges go into both states, with opposite values: the free state shows the word and
        // hides the gem, the paid one does the reverse. Applying either leaves nothing of the
        // other.
        foreach (Node part in new[] { free, gem })
        {
            p_Free.Add(part, part == free);
            p_Paid.Add(part, part == gem);
        }
        // Card, gift and podium follow each other without a gap: 98 + 146 = 244 is where the gift
        // begins, and 244 + 108 = 352 where the podium does. A new height here has to be carried
        // on to those.
        return new("Card", RectShape.At(0.5f, 1, 0, -98, 700, 146))
        {
            Kit.Panel("Ribbon", RectShape.Fill(70, 16, 6, 20), "Panel_RowDark"),
            CompGUIGoddessLevelWithChallengeGrade.Card(RectShape.At(0, 0.5f, 2, 0, 144, 144), out o_Level),
            Kit.Label("Name", RectShape.Fill(168, 24, 110, 72), out o_Name, Kit.TitleStyle with { Size = 36, AlignX = 0 }),
            (o_Goal = new Node("Goal", RectShape.Fill(166, 78, 110, 32))
            {
                Kit.Icon("Flag", RectShape.At(0, 0.5f, 0, 2, 30, 30), "icon/flying-flag/Rose"),
                Kit.Label("Stage", RectShape.Fill(36, 0, 0, 0), out _, _name with { Size = 20, Color = Color.Of(0xFFE9B0) }),
            }),
            new Node("Rename", RectShape.At(1, 0.5f, -24, 0, 74, 70))
            {
                new Image { spriteName = "Button_Violet" }, (o_Rename = new Button()),
                Kit.Icon("Pencil", RectShape.At(0.5f, 0.5f, 0, 5, 40, 40), "icon/pencil/Amber"), free, gem, Kit.GuideTarget("ChangeNickname"),
            },
        };
    }

    /// <summary>The gift of a level. Before its time it waits, afterwards it glows.</summary>
    private static Node Gift(
        out Text o_Title, out CompGUIAssetGroup o_Assets, out Button o_Take, out GUIState o_Ready, out GUIState o_Waiting, out GUIState o_Done)
    {
        Node light = Kit.Glow("Light", RectShape.At(0, 0.5f, -38, 6, 210, 210), 0xFFD24C, 0.9f),
            sparks = Kit.Twinkles(RectShape.At(0, 0.5f, 72, 8, 10, 10), new(120, 110), 7);
        Node take = Kit.WordButton("Take", RectShape.At(1, 0.5f, -20, 0, 176, 72), Str_UI_PlayerInfor_Take, o_Take = new Button(), ButtonLook.Gold, 28)
            .With(Kit.GuideTarget("TakeLevelReward"));
        Node padlock = Kit.Icon("Padlock", RectShape.At(1, 0.5f, -76, 2, 54, 54), "icon/padlock/Silver");
        Node present = Kit.Icon("Present", RectShape.At(0, 0.5f, 22, 1, 96, 96), "Present");
        Node over = Kit.Localized("Over", RectShape.Fill(146, 10, 40, 12), Str_UI_PlayerInfor_NoMore, _name with { Wraps = true });
        // A factory for one card of size 74, so the number of assets need not be known here.
        var contents = new CompElementGroup { template = static () => Kit.AssetCard(74) };
        o_Assets = new CompGUIAssetGroup { assetIconGroup = contents };
        Node title = Kit.Label("Title", RectShape.Fill(146, 10, 390, 12), out o_Title, _name with { Wraps = false, SmallestSize = 16 });
        // Whatever the three states switch has to be in this list. Title and Over cover the same
        // area, as do the button and the padlock, so no state names both of a pair: ready has
        // title and button, waiting has title and padlock, done has Over alone beside the present.
        Node[] parts = [light, present, sparks, title, take, padlock, over];
        (o_Ready, o_Waiting, o_Done) = (
            Kit.Only(parts, light, present, sparks, title, take), Kit.Only(parts, present, title, padlock), Kit.Only(parts, present, over));
        // The assets end at 700 - 210 = 490, and the button starts at 700 - 20 - 176 = 504, so a
        // button more than 14 wider would run into them.
        return new Node("Gift", RectShape.At(0.5f, 1, 0, -244, 700, 108))
        {
            Kit.Panel("Back", RectShape.Fill(6, 8, 6, 2), "Panel_RowDark"), light, present,
            title,
            new Node("Assets", RectShape.Fill(300, 16, 210, 12)) { new HorizontalList { spacing = 8, align = Align.Center }, contents, o_Assets },
        }.With(sparks, take, padlock, over);
    }
}
