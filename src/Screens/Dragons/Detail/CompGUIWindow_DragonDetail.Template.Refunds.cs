/*
 * Builds three popups, for refunding enhance stones, for refunding what went into a dragon, and
 * for trading it, and the panel buttons for the latter two. The popup builders make their view
 * objects first, let the Kit calls fill texts and asset groups through out arguments, and then
 * attach the views to the finished node. Each popup is also kept in a field of the window, through
 * which a button can open it later. All three end in the same kind of button row, which shows the
 * price.
 */
namespace ROzuredura;

/// <summary>Second thoughts: unlearning skills, starting over, and trading a spare dragon.</summary>
public sealed partial class CompGUIWindow_DragonDetail
{
    private Node StoneRefundPop()
    {
        // These three read the dragon from _shown, the holder that Collect refills, so the popup
        // need not be rebuilt for another dragon.
        var stones = new CompGUIViewRefundableEnhanceStone { compDataCharacter = _shown, assetGo = Kit.AssetCard() };
        var cost = new CompGUIViewEnhanceStoneRefundCost { compDataCharacter = _shown };
        var ratio = new CompGUIViewCharEnhanceRefundRatio
        {
            compDataCharacter = _shown,
            formatter = new() { strFormatId = Str_UI_DragonDetail_StoneRefundRatio },
        };
        // The out arguments run while the popup is assembled, so ratio.text and cost.assetGroup
        // are filled before With attaches the views.
        return popEnhanceStoneRefund = Kit.Pop("StoneRefundPop", Str_UI_DragonDetail_StoneRefund,
            Kit.Label("Ratio", RectShape.Of(0, 64), out ratio.text, _center),
            new Node("Stones", RectShape.Of(0, 104)) { stones.assetGo },
            Answer("Refund", Str_UI_DragonDetail_StoneRefund, OnEnforceStoneRefundButtonClicked, out cost.assetGroup))
            .With(stones, ratio, cost);
    }

    /// <summary>
    /// Offered for Rare and Epic dragons; for another rarity Refresh_Panels hides the button,
    /// though it is still built.
    /// </summary>
    private Node AllRefundCall() => Only(
        static dragon => dragon.CharSubTableItem.rarityId is RarityId.Rare or RarityId.Epic,
        Kit.WordButton("AllRefund", RectShape.Of(0, 66), Str_UI_DragonDetail_AllRefund, OnAllRefundButtonClickd, ButtonLook.Blue));

    /// <summary>What comes back, sorted by what it was spent on.</summary>
    private Node AllRefundPop()
    {
        // One view owns the six groups below: five for what comes back and one for the price. A
        // further kind of refund needs its own group and a GivenBack row to show it.
        var refund = new CompGUIAllRefund();
        return popAllRefund = Kit.Pop("AllRefundPop", Str_UI_DragonDetail_AllRefund,
            Kit.Localized("Words", RectShape.Of(0, 60), Str_UI_DragonDetail_AllRefundWords, _center),
            GivenBack(Str_UI_DragonDetail_Level, out refund.levelAssetGroup),
            GivenBack(Str_UI_DragonDetail_Evolution, out refund.evolutionAssetGroup),
            GivenBack(Str_UI_DragonDetail_SkillLevel, out refund.enhanceAssetGroup),
            GivenBack(Str_UI_DragonDetail_Companions, out refund.servantAssetGroup),
            GivenBack(Str_UI_DragonDetail_Awakening, out refund.awakeningLevelAssetGroup),
            Answer("Refund", Str_UI_DragonDetail_AllRefund, OnAllRefundButtonClickedInPopup, out refund.costAssetGroup))
            .With(refund);
    }

    /// <summary>
    /// o_Group gets the same cards object that sits in the Assets node, so what the refund view
    /// fills in appears in this row.
    /// </summary>
    private static Node GivenBack(string p_StrId, out CompGUIAssetGroup o_Group)
    {
        var cards = new CompElementGroup { template = static () => Kit.AssetCard(72, 124) };
        return new("Given", RectShape.Of(0, 84))
        {
            new Image { spriteName = "Panel_Inset" },
            Kit.Localized("Name", RectShape.Fill(18, 0, 400, 0), p_StrId, _name with { Size = 22 }),
            new Node("Assets", RectShape.Fill(180, 0, 14, 0))
            {
                new HorizontalList { spacing = 8, align = Align.Right },
                cards, (o_Group = new CompGUIAssetGroup { assetIconGroup = cards }),
            },
        };
    }

    /// <summary>Only a stage that somebody would take leads there.</summary>
    private Node TradeCall()
    {
        // The popup is looked up at the click, not while building: Build calls Panels before Pops,
        // so the field is still null when this button is made.
        Node call = Kit.WordButton(
            "Trade", RectShape.Of(0, 66), Str_UI_DragonDetail_Trade, () => popCharacterChangeConfirm!.SetActive(true), ButtonLook.Blue);
        Image face = call.Get<Image>()!;
        // Two conditions act apart: no change cost hides the button altogether, while the
        // changeable state just turns its picture blue or grey.
        return Only(static dragon => dragon.Get_ChangeCostAsset() != null, call.With(
            new CompGUIViewCharChangeableState { enableState = Kit.Looks(face, "Button_Blue"), disableState = Kit.Looks(face, "Button_Grey") }));
    }

    /// <summary>A dragon goes, and another one of its kind comes.</summary>
    private Node TradePop()
    {
        // The same group stands left of the arrow and serves the cost view as icon source, so the
        // dragon asked as price appears there. The coming one stays a question mark, as no view
        // fills it.
        var leaving = new CompElementGroup { template = Leaving };
        var cost = new CompGUIViewCharChangeCostGroup { costCharGroup = new CompGUICharGroup { charIconGroup = leaving, usePlayerData = true } };
        return popCharacterChangeConfirm = Kit.Pop("TradePop", Str_UI_DragonDetail_Trade,
            Kit.Localized("Words", RectShape.Of(0, 64), Str_UI_DragonDetail_TradeWords, _center),
            new Node("Dragons", RectShape.Of(0, 160))
            {
                new Node("Leaving", RectShape.At(0, 0.5f, 70, 0, 150, 150)) { leaving, cost.costCharGroup },
                Kit.Icon("Arrow", RectShape.Of(64, 64), "icon/plain-arrow/Gold", 90),
                new Node("Coming", RectShape.At(1, 0.5f, -70, 0, 150, 150))
                {
                    new Image { spriteName = "Frame_Legendary" },
                    Kit.Label("Who", RectShape.Fill(), "?", Kit.TitleStyle with { Size = 84 }),
                },
            },
            Answer("Confirm", Str_UI_DragonDetail_Trade, OnPopChangeButtonClicked, out cost.costAssetGroup))
            .With(cost);

        static Node Leaving()
        {
            // The first state goes under Disable and the second under Enable; swapping the out
            // arguments would turn the look round.
            Node shade = Kit.Shade(out GUIState isMissing, out GUIState isThere);
            return Kit.PortraitOfViews("Dragon", RectShape.Of(150, 150))
                .With(new CompGUIStateGroup { items = { ["Enable"] = isThere, ["Disable"] = isMissing } })
                .With(shade);
        }
    }

    /// <summary>The button that goes through with it, and its price.</summary>
    private static Node Answer(string p_Name, string p_StrId, Action p_OnClick, out CompGUIAssetGroup o_Cost) => new("Buttons", RectShape.Of(0, 88))
    {
        Kit.CostButton(p_Name, RectShape.Of(320, 84), new Button { isConfirm = true, onClick = { p_OnClick } }, p_StrId, out o_Cost),
    };
}
