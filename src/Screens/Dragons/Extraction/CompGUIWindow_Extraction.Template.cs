/*
 * Builds the node tree of the extraction window in code and fills the window's fields on the way.
 * Extraction creates the component and calls Build, which puts together the sheet with dreams,
 * button, deck, filter, order and list. The rows of the deck and of the list come from DeckItem
 * and Line, which are given to the element groups as templates; the refresh code fills them with
 * dragons later. The element groups, the dropdown and the asset slots are null or empty until
 * Build has run, so it has to come before Enter.
 */
namespace ROzuredura;

/// <summary>Those who leave stand on the hill; below it lie their dreams and the lines that they are chosen from.</summary>
public sealed partial class CompGUIWindow_Extraction
{
    /// <summary>
    /// Side lengths of the square portraits; StageSize is also the height of the row that holds the
    /// stages.
    /// </summary>
    private const float StageSize = 104, DeckSize = 88;

    [Template("GUI/Prefab/GUIWindow_Extraction_Prefab")]
    private static Node Extraction() => new CompGUIWindow_Extraction { hudOptionData = new(false, AssetId.Asset_DragonSoul) }.Build();

    private Node Build()
    {
        // Made before the sheet, because both the stack of lines and the Nobody node are given
        // this same group.
        evolSetItemGroup = new CompElementGroup { template = Line };
        Node lines = Kit.Stack("Lines", 10, new(6, 4, 14, 20)).With(evolSetItemGroup);
        // Building these nodes also sets fields: Dreams fills the asset slots, Deck the deck group
        // and the tip. The order dropdown gets its handler right here, whereas the filter is only
        // handed out and is listened to between Enter and Exit.
        Node[] sheet =
        [
            Dreams(), Call(),
            Deck(), DragonTabs.Filter(out filterDropdown), DragonTabs.Order(OnAlignDropDownValueChanged),
            Kit.Scroll(RectShape.Fill(14, 260, 14, 36), lines, out _), DragonTabs.Nobody(evolSetItemGroup),
        ];
        // The window component sits on the root node itself, and the call that places the sheet
        // also hands out the group for the hill.
        return new Node("Extraction", RectShape.Fill()) { this }.With(DragonTabs.Stand_Above(0.77f, -26, out leavingGroup, sheet));
    }

    private Node Call() => Kit.WordButton(
        "LetGo", RectShape.At(1, 1, -20, -16, 322, 66), Str_UI_Extraction_PopupConfirmTitle, OnExtractionButtonClicked, ButtonLook.Gold);

    /// <summary>What the chosen ones would leave.</summary>
    private Node Dreams()
    {
        Node first = Kit.Wealth("First", RectShape.Of(150, 50), out CompGUIAssetItem dreams);
        Node second = Kit.Wealth("Second", RectShape.Of(150, 50), out CompGUIAssetItem others);
        // Refresh_Assets deals out the assets by index, so this order decides which of them stands
        // first.
        extractionAssetItemArray = [dreams, others];
        return new("Dreams", RectShape.At(0, 1, 28, -24, 314, 50)) { new HorizontalList { spacing = 14 }, first, second };
    }

    /// <summary>Touching a chosen dragon keeps one of its kind here.</summary>
    private Node Deck()
    {
        // The method is passed, not a finished node: each call makes an item with its own button
        // and count.
        deckItemGroup = new CompElementGroup { template = DeckItem };
        // The pivot lies at the left end, so the row grows to the right as chosen dragons widen
        // it, and the scroll view moves it sideways.
        Node row = new("Row", new RectShape { AnchorMax = new(0, 1), Pivot = new(0, 0.5f) })
        {
            new HorizontalList { spacing = 12, padding = new(10, 6, 10, 6), fitsContent = true }, deckItemGroup,
        };
        return new("Deck", RectShape.Band(1, -88, 100, 20))
        {
            new Image { spriteName = "Panel_Inset" }, new UiClip(),
            new ScrollView { content = row, horizontal = true, vertical = false }, row,
            (tipGo = Kit.Localized("Tip", RectShape.Fill(24, 8, 24, 8), Str_UI_Extraction_Tip, DragonTabs.Note with { AlignX = 0.5f, Wraps = true })),
        };
    }

    /// <summary>
    /// The click handler holds the item, not a dragon, and the dragon is read from its icon at the
    /// time of the touch. So Refresh_Deck may give the same item another dragon without wiring the
    /// button again.
    /// </summary>
    private Node DeckItem()
    {
        var item = new CompGUIExtractionDeckItem { charIcon = new CompGUICharacter() };
        return Kit.Portrait("Chosen", RectShape.Of(DeckSize, DeckSize), item.charIcon)
            .With(item, new Button { onClick = { () => OnDeckItemclicked(item) } })
            .With(
                Kit.Label("Count", RectShape.At(0, 1, 6, -2, 70, 28), out item.countText, Kit.LabelStyle with { Size = 21, AlignX = 0 }),
                Kit.RemovalMark());
    }

    /// <summary>
    /// Item and card sit on the same node. Refresh_Lines fetches the item from the element and
    /// reaches the card through it, so the item must stay on the root of the template.
    /// </summary>
    private Node Line()
    {
        var card = new CompGUIEvolutionSet();
        var item = new CompGUIExtractionEvolSetItem { compEvolSet = card };
        return new Node("Line", RectShape.Of(0, 206))
        {
            new Image { spriteName = "Panel_Row" }, item, card,
            Kit.Picture("Attribute", RectShape.At(0, 1, 14, -10, 36, 36), out card.attributeIconImage),
            Kit.Label("Name", RectShape.At(0, 1, 58, -10, 360, 36), out card.nameText, DragonTabs.Name),
            Kit.Label("Rarity", RectShape.At(1, 1, -18, -10, 200, 36), out card.rarityText, DragonTabs.Note with { AlignX = 1 }),
            Stages(item),
        };
    }

    private Node Stages(CompGUIExtractionEvolSetItem p_Item)
    {
        var stages = new Node("Stages", RectShape.At(0, 0, 14, 46, 640, StageSize)) { new HorizontalList { spacing = 24 } };
        // Both arrays must exist before the loop, since Stage writes straight into their slots
        // through its out parameters.
        p_Item.charItemArray = new CompGUIExtractionCharItem[DragonTabs.StageCount];
        p_Item.compEvolSet.slotStateGroupArray = new CompGUIStateGroup[DragonTabs.StageCount];
        for (int i = 0; i < DragonTabs.StageCount; i++)
            stages.Add(Stage(out p_Item.charItemArray[i], out p_Item.compEvolSet.slotStateGroupArray[i]));
        // Comes after the loop, because the slots are null before it. Index i then means the same
        // stage in the items, the states and the icons.
        p_Item.compEvolSet.charIconArray = [.. p_Item.charItemArray.Select(static stage => stage.charIcon)];
        return stages;
    }

    /// <summary>The dragon, and below it how many of its kind are chosen.</summary>
    private Node Stage(out CompGUIExtractionCharItem o_Item, out CompGUIStateGroup o_State)
    {
        Node absence = Kit.Absence(out GUIState have, out GUIState had, out GUIState never);
        TextStyle number = DragonTabs.Name with { Size = 22 };
        Text chosen = new() { style = number, fitsWidth = true };
        Text all = new() { style = number with { Color = Kit.Ink.WithAlpha(0.7f) }, fitsWidth = true };
        // The local variable is needed beside o_Item, because a lambda such as the click handler
        // below cannot capture an out parameter.
        var item = o_Item = new CompGUIExtractionCharItem
        {
            charIcon = new CompGUICharacter(), currSelectCountText = chosen, maxSelectCountText = all,
            extractionLockMark = Kit.Icon("Protected", RectShape.At(0, 1, -6, 6, 38, 38), "icon/padlock/Amber"),
            selectMark = new("Selected", RectShape.Fill(-5)) { new Image { spriteName = "Select", catchesTouches = false } },
        };
        var count = new Node("Count", RectShape.Band(0, -32, 28))
        {
            new HorizontalList { align = Align.Center },
            new Node("Chosen", RectShape.Of(0, 28)) { chosen }, new Node("All", RectShape.Of(0, 28)) { all },
        };
        // The count is switched on for the first state only; a stage that the player does not have
        // now goes without numbers.
        have.Add(count, true);
        had.Add(count, false);
        never.Add(count, false);
        // The states are found by these keys, and the one called never here is stored under
        // "Lock".
        o_State = new() { items = { ["Have"] = have, ["Had"] = had, ["Lock"] = never } };
        return Kit.Portrait("Stage", RectShape.Of(StageSize, StageSize), item.charIcon)
            .With(item, o_State, new Button { onClick = { () => OnCharItemClicked(item) } })
            .With(absence, count, item.selectMark, item.extractionLockMark);
    }
}
