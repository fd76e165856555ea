/*
 * Keeps the page number for a list and cuts out the entries that belong to it. The owner calls
 * Init with the number of entries, then takes its page with Get_Page. A click on an arrow goes
 * through Turn, which changes the page, shows the number and calls onTurned so the owner draws
 * again.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Leafs through a list ten entries at a time. It is only seen when there is more than one page.</summary>
public sealed class CompGUIPageTurner : Component
{
    /// <summary>
    /// Lists also use it to work out ranks, so page and rank stay in step.
    /// </summary>
    public const int pageSize = 10;

    public required Text currentPageNumText;
    public required Button prevPageButton, nextPageButton;
    public required Action onTurned;

    /// <summary>
    /// Counted from 1, and kept between 1 and LastPage by Init and the arrows.
    /// </summary>
    public int currentPage { get; private set; } = 1;

    private int _count;

    /// <summary>
    /// Rounds up: 10 entries give 19 / 10 = 1 page and 11 give 20 / 10 = 2. An empty list would
    /// give 0, so the floor of 1 keeps the page number valid.
    /// </summary>
    private int LastPage => Math.Max(1, (_count + pageSize - 1) / pageSize);

    protected override void WhenCreated()
    {
        prevPageButton.onClick.Add(() => Turn(Math.Max(currentPage - 1, 1)));
        nextPageButton.onClick.Add(() => Turn(Math.Min(currentPage + 1, LastPage)));
    }

    /// <summary>A list that has become shorter keeps the player on its last page.</summary>
    public void Init(int p_Count, bool p_FromStart = false)
    {
        _count = p_Count;
        // On page 3 of a list cut to 15 entries the last page is 2, so the player lands there. The
        // count has to be set first, since LastPage is worked out from it.
        currentPage = p_FromStart ? 1 : Math.Min(currentPage, LastPage);
        Node.SetActive(LastPage > 1);
        // Does not call onTurned; whoever calls Init draws the list himself.
        Show();
    }

    /// <summary>
    /// Page 2 skips 10 entries and takes up to 10 more. The last page may be shorter, and an empty
    /// list gives an empty page.
    /// </summary>
    public List<T> Get_Page<T>(List<T> p_List) => [.. p_List.Skip((currentPage - 1) * pageSize).Take(pageSize)];

    private void Turn(int p_Page)
    {
        // At either end the arrows ask for the page already shown, and this saves drawing it
        // again.
        if (p_Page == currentPage) return;
        currentPage = p_Page;
        Show();
        // Last, because the owner reads currentPage in this call.
        onTurned();
    }

    private void Show() => currentPageNumText.text = currentPage.ToString(CultureInfo.InvariantCulture);

    public static Node Create(RectShape p_Rect, Action p_OnTurned, out CompGUIPageTurner o_Turner)
    {
        // Made ahead of the nodes so that the component and the arrows share the same two buttons.
        Button previous = new(), next = new();
        Node page = Kit.Label("Page", RectShape.Of(60, 44), out Text number, Kit.TitleStyle with { Size = 26 });
        return new("Pages", p_Rect)
        {
            new HorizontalList { spacing = 14, align = Align.Center },
            (o_Turner = new() { currentPageNumText = number, prevPageButton = previous, nextPageButton = next, onTurned = p_OnTurned }),
            Arrow("Previous", -90, previous), page, Arrow("Next", 90, next),
        };
    }

    private static Node Arrow(string p_Name, float p_Angle, Button p_Button) => new(p_Name, RectShape.Of(70, 52))
    {
        new Image { spriteName = "Button_Blue" }, p_Button, Kit.Icon("Arrow", RectShape.At(0.5f, 0.5f, 0, 3, 30, 30), "icon/plain-arrow/Silver", p_Angle),
    };
}
