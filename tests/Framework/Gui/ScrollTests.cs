/*
 * Tests the scrolling components on a short vertical list: culling, gliding to a target, buttons
 * for parts of the list, and docking. xUnit makes a new instance for each case, so _content and
 * _scroll start fresh and a test may still change them before it calls Show. Show fills _content
 * with rows, hangs it in a view together with the component under test and runs two frames. The
 * tests then move the list, let game time pass and read places or onSnap calls. The test of
 * snapping to edges needs no list and builds its own canvas.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Gui;

public sealed class ScrollTests : GameTest
{
    private readonly Node _content = new("Content", RectShape.Band(1, 0, 0)) { new VerticalList { fitsContent = true, fillsAcross = true } };
    private readonly ScrollView _scroll;

    /// <summary>
    /// Without elasticity and inertia the list stays where it is put, so its place can be compared
    /// closely. The test of a flung list turns both on again.
    /// </summary>
    public ScrollTests() => _scroll = new ScrollView { content = _content, isElastic = false, inertia = false };

    /// <summary>
    /// Three rows of 100 fit the view of 300. With row 9 switched off the content shrinks from 1000
    /// to 900, so its end shows rows 6 to 8.
    /// </summary>
    [Fact]
    public void Only_rows_in_sight_are_filled()
    {
        var culling = new CompScrollRectCulling { scrollRect = _scroll };
        Show(10, () => new CompCullingItem { compScrollRectCulling = culling }, culling);
        Assert.Equal("0 1 2", Filled());
        _scroll.normalizedPosition = new(0, 0);
        Game.Frame();
        Assert.Equal("7 8 9", Filled());
        // Show names each row "Row", so these names can only have come from the culling.
        Assert.Equal(("Item0(Deactive)", "Item9(Active)"), (_content.Children[0].Name, _content.Children[9].Name));
        _content.Children[9].SetActive(false);
        Game.Frames(2);
        Assert.Equal("6 7 8", Filled());

        // A row counts as filled only when both it and its "Inside" child are on, so row 9 drops
        // out once it is switched off, whatever its child says.
        string Filled() =>
            string.Join(' ', Enumerable.Range(0, 10).Where(i => _content.Children[i] is { IsActive: true } row && row.Children[0].IsActive));
    }

    [Fact]
    public void A_chosen_element_glides_into_sight()
    {
        var slider = new CompScrollSlider { scrollRect = _scroll, TargetRt = null };
        Show(10, static () => null, slider);
        // No target is set yet, and the call has to return without throwing.
        slider.MoveToTarget();
        slider.TargetRt = _content.Children[9];
        slider.MoveToTarget();
        Game.Wait(0.25);
        // A normalized Y of 1 is the top and 0 the end. After 0.25 s the list must be between
        // them, which a jump would fail, and after 0.65 s it must have arrived.
        Assert.InRange(_scroll.normalizedPosition.Y, 0.2f, 0.8f);
        Game.Wait(0.4);
        Assert.Equal(0, _scroll.normalizedPosition.Y, 0.01f);
        slider.TargetRt = _content.Children[0];
        slider.MoveToTarget();
        Game.Wait(0.6);
        Assert.Equal(1, _scroll.normalizedPosition.Y, 0.01f);
    }

    [Fact]
    public void Buttons_lead_to_their_parts_of_the_list()
    {
        var buttons = new CompElementGroup { template = static () => new("Part", RectShape.Of(10, 10)) { new Button() } };
        var row = new CompGUIScrollButton { srollRect = _scroll, buttonGroup = buttons, maxButtonCount = 3 };
        Show(10, static () => null, row, new Node("Buttons", RectShape.Of(10, 10)) { buttons });
        row.Create_Button();
        // With three buttons the place is 1 - part / 2, so part 1 leads to 0.5. Going from the
        // last part to the first makes each press move the list.
        foreach ((int part, float place) in new[] { (2, 0f), (1, 0.5f), (0, 1f) })
        {
            buttons.Get_Element(part).Get<Button>()!.onClick.Invoke();
            Game.Wait(0.4);
            Assert.Equal(place, _scroll.normalizedPosition.Y, 0.01f);
        }
    }

    /// <summary>
    /// The frame reaches 100 from its centre and the part 5, so a snapped edge puts the part's
    /// centre at 95 or -95. An axis without a snap keeps its start, 10 across or 20 up.
    /// </summary>
    [Theory]
    [InlineData(true, false, false, false, -95, 20)]
    [InlineData(false, true, true, false, 95, 95)]
    [InlineData(false, false, false, true, 10, -95)]
    public void What_lies_in_a_frame_keeps_to_its_edges(bool p_Left, bool p_Right, bool p_Top, bool p_Bottom, float p_X, float p_Y)
    {
        var part = new Node("Part", RectShape.At(0.5f, 0.5f, 10, 20, 10, 10));
        var snap = new CompRectTransfromSnap { snapLeft = p_Left, snapRight = p_Right, snapTop = p_Top, snapBottom = p_Bottom };
        Game.Stage.Add(new Node("Canvas", RectShape.Fill()) { new Canvas(), new Node("Frame", RectShape.Of(200, 200)) { snap, part } });
        Game.Frames(2);
        Assert.Equal(new(p_X, p_Y), part.Rect!.Position);
    }

    /// <summary>
    /// An index outside the five rows is held to the nearest one: -3 comes to rest on row 0 and 9
    /// on row 4.
    /// </summary>
    [Theory]
    [InlineData(-3, 0)]
    [InlineData(2, 2)]
    [InlineData(9, 4)]
    public void An_element_comes_to_rest_on_the_dock(int p_Index, int p_Snapped)
    {
        var dock = new Node("Dock", RectShape.Of(10, 10));
        var snap = new CompGUISnapScroll { dock = dock, playOnEnable = false };
        // The space of 100 at both ends lets the first and last row reach the middle of the view:
        // half of 300 less half a row of 100.
        _content.Get<VerticalList>()!.padding = new(0, 100, 0, 100);
        Show(5, static () => new CompGUISnapItem(), snap, dock);
        List<int> snapped = [];
        snap.onSnap.Add(snapped.Add);
        // With game time stopped, the glide still has to end, so it must not run on scaled time.
        Game.Stage.Time.Scale = 0;
        snap.PlaySnap(p_Index);
        Game.Wait(0.7);
        Assert.Equal([p_Snapped], snapped);
        Assert.Equal(dock.Position.Y, _content.Children[p_Snapped].Position.Y, 0.01f);
    }

    /// <summary>
    /// Runs for both kinds of snap. The slider is handed _content and works without the ScrollView,
    /// which Show leaves out for it.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_list_flung_to_its_end_tells_where_it_rests(bool p_IsSlider)
    {
        _scroll.inertia = _scroll.isElastic = true;
        var dock = new Node("Dock", RectShape.Of(10, 10));
        CompGUISnap snap = p_IsSlider
            ? new CompGUISnapSlider { dock = dock, content = _content, slideType = CompGUISnapSlider.SlideType.Vertical }
            : new CompGUISnapScroll { dock = dock };
        _content.Get<VerticalList>()!.padding = new(0, 100, 0, 100);
        Show(5, static () => new CompGUISnapItem(), snap, dock);
        // A glide that begins when the component is enabled gets time to end before the listener
        // is added, so it is not counted.
        Game.Wait(0.7);
        List<int> snapped = [];
        snap.onSnap.Add(snapped.Add);
        for (int i = 0; i < 3; i++) Game.Drag("View", new(0, 140), 2);
        Game.Wait(3);
        // Stops on the way are allowed, as only the last one counts. If none was told, the default
        // of -1 fails the test.
        Assert.Equal(4, snapped.LastOrDefault(-1));
        Assert.Equal(dock.Position.Y, _content.Children[4].Position.Y, 0.01f);
    }

    /// <summary>
    /// Anchors at such fractions leave rounding in the content's place. A glide that waited for
    /// exact equality with its goal might never end, so each of the five must report its row, once
    /// and in order.
    /// </summary>
    [Fact]
    public void A_glide_ends_whatever_the_anchors_make_of_its_place()
    {
        var dock = new Node("Dock", RectShape.Of(10, 10));
        var snap = new CompGUISnapScroll { dock = dock, snapType = CompGUISnap.SnapType.Speed, snapSpeed = 1000 };
        (_content.Rect!.AnchorMin, _content.Rect.AnchorMax) = (new(0.137f, 0.731f), new(0.853f, 0.731f));
        Show(5, static () => new CompGUISnapItem(), snap, dock);
        List<int> snapped = [];
        snap.onSnap.Add(snapped.Add);
        for (int i = 0; i < 5; i++)
        {
            snap.PlaySnap(i);
            Game.Wait(1);
        }
        Assert.Equal([0, 1, 2, 3, 4], snapped);
    }

    [Fact]
    public void A_drag_in_no_time_gives_no_speed()
    {
        var dock = new Node("Dock", RectShape.Of(10, 10));
        var snap = new CompGUISnapSlider { dock = dock, content = _content, slideType = CompGUISnapSlider.SlideType.Vertical };
        Show(5, static () => new CompGUISnapItem(), snap, dock);
        Game.Wait(0.7);
        // At scale 0 no game time passes during the drag, so distance divided by time would be
        // infinite or not a number and would spoil the content's position for good.
        Game.Stage.Time.Scale = 0;
        Game.Drag("View", new(0, 60));
        Game.Wait(0.5);
        Assert.True(float.IsFinite(_content.LocalPosition.Y));
    }

    /// <summary>Rows 100 high in a window of 300.</summary>
    private void Show(int p_Count, Func<Component?> p_Part, Component p_Owner, Node? p_Dock = null)
    {
        for (int i = 0; i < p_Count; i++)
        {
            var row = new Node("Row", RectShape.Of(100, 100)) { new Node("Inside", RectShape.Fill()) { new Image() } };
            // The factory runs once for each row, so every row gets a component of its own. A null
            // leaves the row plain.
            if (p_Part() is { } part) row.Add(part);
            _content.Add(row);
        }
        var view = new Node("View", RectShape.Of(300, 300)) { new Image(), _content, p_Owner };
        if (p_Owner is not CompGUISnapSlider) view.Add(_scroll);
        if (p_Dock != null) view.Add(p_Dock);
        Game.Stage.Add(new Node("Canvas", RectShape.Fill()) { new Canvas(), view });
        Game.Frames(2);
    }
}
