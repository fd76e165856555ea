/*
 * Builds the node tree of the duel's lobby: the pole, the desk with the player's standing and
 * buttons, and the panels for rewards, ranking, deck and user details. Template makes the window
 * and calls Build, which adds the window to the root and fills the fields that the other half of
 * the class works with. The pole, ranking pages and reward rows get their contents later, from the
 * server's answer or when a panel is opened.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_DealBoss
{
    private const float PoleHeight = 700;

    [Template("GUI/Prefab/GUIWindow_DealBoss_Prefab")]
    private static Node Template() => new CompGUIWindow_DealBoss().Build();

    private Node Build()
    {
        hudOptionData = new(false, AssetId.Asset_Gem);
        // It stays empty here; Refresh_Pole puts a new DuelPole into it after each ranking answer.
        _pole = new Node("Pole", RectShape.At(0, 0.5f, 26, 60, 60, PoleHeight));
        popRankReward = Rewards();
        popRanking = Ranking();
        popDeckInfo = Deck();
        Node card = CompGUIUserRankItem.Card("Player", out popUserInfo);
        return new("DealBoss", RectShape.Fill())
        {
            this, new Node("Column", Kit.Column()) { Kit.ScreenTitle(Str_UI_MainMenu_DealBoss), _pole, Foot() },
            popRankReward, popRanking, popDeckInfo, card,
        };
    }

    /// <summary>
    /// The three texts are filled by Refresh_RankingInfo. The fight button here opens the deck
    /// panel and starts nothing yet.
    /// </summary>
    private Node Foot()
    {
        TextStyle style = Kit.TitleStyle with { Size = 27, AlignX = 0, SmallestSize = 16 };
        return new("Desk", RectShape.Band(0, 0, 220))
        {
            new Image { spriteName = "Nav_Bar", fillsWindow = true },
            Kit.Label("Rank", RectShape.At(0, 0, 28, 154, 130, 44), out myRankText, style with { Size = 34 }),
            Kit.Label("Top", RectShape.At(0, 0, 164, 154, 180, 44), out myHighRankRatioText, style),
            Kit.Label(
                "Best", RectShape.At(0, 0, 28, 112, 316, 40), out myBestScoreText, Kit.LabelStyle with { Size = 22, AlignX = 0, Wraps = false, SmallestSize = 13 }),
            Kit.WordButton("Ranks", RectShape.At(0, 0, 24, 34, 158, 66), Str_UI_Guild_Ranking, () => popRanking.SetActive(true), ButtonLook.Blue, 24),
            Kit.WordButton("Rewards", RectShape.At(0, 0, 190, 34, 158, 66), Str_Word_Reward, Open_PopRankReward, ButtonLook.Violet, 24),
            Kit.CallButton(
                "Fight", RectShape.At(1, 0, -22, 84, 330, 112), "icon/crossed-swords/Silver", "Str_Word_Fight",
                new Button { onClick = { Open_PopDeckInfo } }, ButtonLook.Gold, 40).With(Kit.GuideTarget("DealBossFight")),
            Ticket(RectShape.At(1, 0, -22, 24, 330, 52)),
        };
    }

    /// <summary>How often the player may still try, and when there is another ticket.</summary>
    private Node Ticket(RectShape p_Rect)
    {
        Node asset = Kit.Wealth(AssetId.Asset_DealBossTicket, p_Rect, out CompGUIAssetItem item, _ => OnTicketAddButtonClicked());
        // The energy view takes over the item's count text, so it must be read before the next
        // line clears it. The item then has no text of its own with which to overwrite the view's
        // count.
        var (count, time) = (new CompGUIViewAssetEnergyCountAndMaxCountByTime { text = item.countText! }, new CompGUIViewAssetEnergyRemaindTime());
        item.countText = null;
        Node next = Kit.Label(
            "Time", RectShape.Fill(p_Rect.SizeDelta.X * 0.58f, 2, 46, 4), out time.remainedTimeText, Kit.WhisperStyle with { Size = 18, Italic = false });
        // The label with the remaining time is shown in the normal state and hidden when the count
        // is full. CompGUIViewDealBossTicketAsset hands the player's ticket to this same node,
        // where the views sit.
        return asset.With(next).With(
            count, time, new CompGUIViewAssetEnergyState { normalState = new() { { next, true } }, fullCountByTimeState = new() { { next, false } } },
            new CompGUIViewRefresher { view_Array = [time] }, new CompGUIViewDealBossTicketAsset { ticketAssetReceiverArray = [asset] });
    }

    private static Node Rewards() => Kit.Pop("Rewards", Str_Word_Reward, RankRangeRows.Create(""));

    /// <summary>
    /// The element's icon is still without a sprite. Enter finds it through the
    /// CompGUIPop_BossRanking on this panel, so that component has to stay on the panel's own node.
    /// </summary>
    private Node Ranking()
    {
        Node element = Kit.Picture("Element", RectShape.At(0, 1, 4, 42, 92, 92).Free(), out Image icon);
        return Kit.Pop(
            "Ranking", Str_UI_Guild_Ranking, element,
            CompGUIUserRankPages.Create(
                "List", RectShape.Of(592, 760), () => CompGUIUserRankItem.Row(RankingKind.Deal, OnUserDetailButtonClicked, true), out compGUIUserRankPages))
            .With(new CompGUIPop_BossRanking { attributeIconImage = icon });
    }

    /// <summary>
    /// This is the button that goes into the duel, after OnPopDeckInfoChallengeButtonClicked has
    /// checked tickets, team and mode.
    /// </summary>
    private Node Deck()
    {
        Node team = CompGUITeamPreset.Strip(RectShape.Of(0, 96), out compGUITeamPreset, OnPopDeckInfoTeamEditButtonClicked, 56),
            start = new("Start", RectShape.Of(0, 108))
            {
                Kit.CallButton(
                    "Fight", RectShape.Of(340, 100), "Asset_DealBossTicket", "Str_Word_Fight",
                    new Button { onClick = { OnPopDeckInfoChallengeButtonClicked } }, ButtonLook.Gold, 38).With(Kit.GuideTarget("DealBossStart")),
            };
        return Kit.Pop(
            "Deck", Str_UI_MainMenu_DealBoss,
            Kit.Localized("About", RectShape.Of(580, 70), Str_UI_DealBoss_DeckAbout, Kit.BodyStyle with { Size = 22, SmallestSize = 15 }), team, start);
    }
}
