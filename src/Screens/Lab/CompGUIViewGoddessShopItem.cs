/*
 * Shows the lessons of the goddess's shop and marks the one to take next. The group view picks the
 * lessons of its tab, sets each on a row and hands the row's deliver the lesson's id. The item
 * view works out one of five states, applies the matching GUIState and keeps the state, which
 * CanBeLearned reads. Mark_Next therefore has to run after the rows are filled. A last view keeps
 * the goddess's model dressed as she is now.
 */
namespace ROzuredura;

/// <summary>One lesson: what it teaches, what it costs, or what it still waits for.</summary>
public sealed class CompGUIViewGoddessShopItem : CompGUIView<DataGoddessShopItem>, IDataEventGoddessShopItem_LevelUp, IDataEventGoddessShop_ClothChanged
{
    public GUIState lockState = new(), unlockState = new(), unlockableState = new(), limitState = new(), maxState = new();
    public Image? iconImage;
    public Text? descText, termsText;
    public CompElementGroup? costGroup;

    /// <summary>The goddess put on what this lesson gave her.</summary>
    public readonly ConfiguredEvent onClothChanged = new();

    /// <summary>Seen while this is the lesson to take next.</summary>
    public Node? nextMark;

    /// <summary>
    /// Written by Show alone, so it is as old as the last refresh.
    /// </summary>
    public StateType state;

    /// <summary>
    /// The state comes from the last refresh, but the purse is asked anew on each call.
    /// </summary>
    public bool CanBeLearned => Data != null && state is StateType.Unlock or StateType.Unlockable
        && JPlayerDataManager.MyPlayerData.SubPlayerData_Asset.IsEnough_Asset(Data!.Get_PriceToNextLevel());

    public int Level => Data?.Level ?? 0;

    public enum StateType { Lock, Unlock, Unlockable, Limit, Max }

    /// <summary>
    /// Redraws at the level-up of any lesson, not just its own, since state and terms can hang on
    /// more than this lesson's level.
    /// </summary>
    public void OnGoddessShopItemLevelUp(DataGoddessShopItem p_Item) => Refresh();

    /// <summary>
    /// Fires only if the new cloth is this lesson's own; a null cloth matches none.
    /// </summary>
    public void OnClothChanged(DataGoddessShopItem? p_Cloth)
    {
        if (Data != null && p_Cloth?.id == Data.id) onClothChanged.Invoke();
    }

    protected override void Show(DataGoddessShopItem p_Data)
    {
        iconImage?.sprite = ResourceManager.Get_Sprite(p_Data.subTableItem.iconName);
        descText?.text = p_Data.subTableItem.StrDesc;
        termsText?.text = p_Data.Get_TermsMessage();
        // Asks the group for exactly one element, as a lesson has a single price, and sets that
        // price on it.
        costGroup?.Get_Element_List(1)[0].Set<Asset>(p_Data.Get_PriceToNextLevel());
        state = Get_State(p_Data);
        (state switch
        {
            StateType.Lock => lockState,
            StateType.Unlockable => unlockableState,
            StateType.Max => maxState,
            StateType.Limit => limitState,
            _ => unlockState,
        }).Apply();
    }

    /// <summary>
    /// A locked lesson is Unlockable once both its terms, comeback count and goddess level, are
    /// met; with one missing it stays Lock. For an open one the greatest level is asked before the
    /// goddess's limit, so a finished lesson shows Max even if both hold.
    /// </summary>
    private static StateType Get_State(DataGoddessShopItem p_Item) =>
        p_Item.IsLock ? (p_Item.IsSatisfiedUnlockTerms_ComebackCount
            && p_Item.IsSatisfiedUnlockTerms_GoddessLevel ? StateType.Unlockable : StateType.Lock)
        : p_Item.IsMaxLevel ? StateType.Max
        : p_Item.IsLimitGoddessLevel ? StateType.Limit : StateType.Unlock;
}

/// <summary>The lessons of one room.</summary>
public sealed class CompGUIViewGoddessShopItemGroup : CompGUIView
{
    public required CompElementGroup shopItemGroup;
    public int tabIndex;

    public override void Refresh()
    {
        shopItemGroup.Fill(
            [
                .. JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_GoddessShop>().DataGoddessShopItem_Dic.Values
                    .Where(item => item.subTableItem.tabIndex == tabIndex).OrderBy(static item => item.subTableItem.index),
            ],
            static (element, item) =>
            {
                element.Set(item);
                // The click handler gets the id through the deliver, not the lesson itself.
                element.Get<CompGUIDeliver>()?.Set(item.id);
            });
        Mark_Next();
    }

    /// <summary>Among those that the player can pay, the first of the least learned stands out.</summary>
    public void Mark_Next()
    {
        List<CompGUIViewGoddessShopItem> lessons = shopItemGroup.Get_Element_List<CompGUIViewGoddessShopItem>(false);
        // MinBy keeps the first of equals: with levels 3, 1 and 1 the second lesson is chosen. If
        // none can be learned it gives null, and every mark goes out.
        CompGUIViewGoddessShopItem? next = lessons.Where(static lesson => lesson.CanBeLearned).MinBy(static lesson => lesson.Level);
        foreach (CompGUIViewGoddessShopItem lesson in lessons) lesson.nextMark?.SetActive(lesson == next);
    }
}

/// <summary>The goddess as she is dressed.</summary>
public sealed class CompGUIViewGoddessCurrent3DModel : CompGUIView, IDataEventGoddessShop_ClothChanged
{
    /// <summary>
    /// The goddess's model in both the laboratory and the help screen.
    /// </summary>
    public required ModelView model;

    public override void Refresh() => model.Show_DressedCloth();

    public void OnClothChanged(DataGoddessShopItem? p_Cloth) => Refresh();
}
