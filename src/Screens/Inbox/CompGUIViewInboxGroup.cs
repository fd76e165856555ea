/*
 * Keeps the filtered mail and shows one page of it. RefreshValidMailList reads the player's inbox,
 * filters and sorts it, and clamps the page index; RefreshUI then cuts out the page, fills the
 * rows and applies the states. After a change in the inbox both must run in that order, while
 * turning a page needs only the second. The page that is shown is also what CompGUIInbox takes
 * from when it takes all.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>The mail page by page: what can be taken, or what was taken or missed in the last days.</summary>
public sealed class CompGUIViewInboxGroup : Component
{
    /// <summary>
    /// Counted from the expiry, not from the day of taking: a mail taken early stays listed until
    /// seven days after it would have run out.
    /// </summary>
    private const int DaysKept = 7;

    public required CompElementGroup inboxitemGroup;
    public required Button prevButton, nextButton;
    /// <summary>
    /// The index starts at 0 and is -1 while the list is empty. The page size is also a divisor, so
    /// it must not be 0.
    /// </summary>
    public int currentPageIndex, maxShowMailCount = 45;
    public Text? showCountText, totalCountText;
    public CompGUIStateGroup? stateGroup;
    public GUIState existInboxState = new(), noInboxState = new(), existUseableInboxState = new(), noUseableInboxState = new();

    /// <summary>Those of the page that is shown.</summary>
    public List<AssetInboxItem> ShowAssetInboxItemList { get; private set; } = [];

    /// <summary>
    /// All mail that passed the filter, over all pages, as of the last RefreshValidMailList.
    /// </summary>
    public List<AssetInboxItem> VaildAssetInboxItemList { get; private set; } = [];

    /// <summary>
    /// Rounds up: 45 mails make (45 + 44) / 45 = 1 page, 46 make 2, and none make 0.
    /// </summary>
    public int MaxPageCount => (VaildAssetInboxItemList.Count + maxShowMailCount - 1) / maxShowMailCount;

    /// <summary>
    /// False lists what can be taken, true what was taken or missed. A change starts at the first
    /// page, as the old index means nothing in the other list.
    /// </summary>
    public bool ShowReceivedMail
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            currentPageIndex = 0;
            RefreshValidMailList();
            RefreshUI();
        }
    }

    protected override void WhenCreated()
    {
        prevButton.onClick.Add(() => ChangePage(-1));
        nextButton.onClick.Add(() => ChangePage(1));
    }

    public void RefreshValidMailList()
    {
        DateTime now = JTimer.Get_UTCNow();
        // Mail that was missed comes before mail that was taken, and the latter runs from the
        // newest taking to the oldest.
        VaildAssetInboxItemList =
        [
            .. JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Inbox>().AssetInboxItem_List
                .Where(mail => ShowReceivedMail ? mail.expireTime.AddDays(DaysKept) >= now
                    && (mail.isUsed || mail.expireTime <= now) : !mail.isUsed
                    && mail.expireTime >= now)
                .OrderBy(static mail => mail.isUsed).ThenByDescending(static mail => mail.usedTime),
        ];
        ClampCurrentPageIndex();
    }

    public void RefreshUI()
    {
        // An empty list has index -1. The negative Skip passes over nothing, the page stays empty,
        // and the fraction reads 0 of 0.
        ShowAssetInboxItemList = [.. VaildAssetInboxItemList.Skip(currentPageIndex * maxShowMailCount).Take(maxShowMailCount)];
        showCountText?.text = (currentPageIndex + 1).ToString(CultureInfo.InvariantCulture);
        totalCountText?.text = MaxPageCount.ToString("n0", CultureInfo.CurrentCulture);
        inboxitemGroup.Fill(ShowAssetInboxItemList, static (element, mail) =>
        {
            // As Asset it reaches the views of the letter; as object it is what the deliver gives
            // back when Take is clicked.
            element.Set<Asset>(mail);
            element.Set<object>(mail);
        });
        stateGroup?.Apply(ShowReceivedMail ? "UnvaildMail" : "VaildMail");
        (ShowAssetInboxItemList.Count > 0 ? existInboxState : noInboxState).Apply();
        (ShowAssetInboxItemList.Exists(static mail => !mail.isUsed) ? existUseableInboxState : noUseableInboxState).Apply();
    }

    /// <summary>
    /// Steps past either end are clamped, so the arrows need no lock on the first and last page.
    /// The mail is not read again here.
    /// </summary>
    public void ChangePage(int p_AddValue)
    {
        currentPageIndex += p_AddValue;
        ClampCurrentPageIndex();
        RefreshUI();
    }

    /// <summary>An empty list has no page at all.</summary>
    public void ClampCurrentPageIndex() => currentPageIndex = Math.Min(Math.Max(currentPageIndex, 0), MaxPageCount - 1);
}
