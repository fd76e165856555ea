/*
 * Tests which target the guide arrow picks and where it stands. Target puts labelled buttons on a
 * shared canvas, PopGuideArrow names the labels in order of preference, and PopGuideArrowShow
 * makes the arrow visible. The arrow looks for its target again as time passes, so the tests wait
 * after each change before they compare Pointed with the target's place on the screen.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework;

public sealed class JPopGuideArrowTests : GameTest
{
    private readonly Node _canvas = new("Canvas", RectShape.Fill()) { new Canvas() };

    public JPopGuideArrowTests() => Game.Stage.Add(_canvas);

    [Fact]
    public void The_arrow_goes_to_the_highest_target_of_the_first_label_that_has_one()
    {
        Node low = Target("Egg", 300), high = Target("Egg", 900);
        Target("Shop", 1000);
        // "Missing" has no target, so "Egg" is the first label that counts. Of its two the one at
        // 900 wins over 300; the shop at 1000 is higher still but belongs to a later label.
        JPop.PopGuideArrow("Missing", "Egg", "Shop");
        JPop.PopGuideArrowShow(true);
        Game.Wait(0.7);
        Assert.Equal(high.ToScreen(default), Pointed());

        high.SetActive(false);
        Game.Frame();
        // The arrow vanishes with its target at once and comes back at the next one, instead of
        // pointing at an empty place meanwhile.
        Assert.Equal(0, JPop.Instance.jPopGuideArrow.canvasGroup.alpha);
        Game.Wait(1);
        Assert.Equal(low.ToScreen(default), Pointed());

        JPop.PopWindow("", "", "OK");
        Game.Frame();
        // An open window hides the pointer without ending the guide, which goes on after the
        // window has closed.
        Assert.Null(Game.Stage.FindActive("Pointer"));
        JPop.PopWindowClose();
        Game.Wait(0.4);
        Assert.NotNull(Game.Stage.FindActive("Pointer"));
        JPop.PopGuideClose();
        Assert.Null(Game.Stage.FindActive("JPopGuideArrow")!.GetInChildren<Canvas>());
    }

    [Fact]
    public void What_lies_under_a_panel_is_not_pointed_at()
    {
        Target("Egg", 300);
        Node free = Target("Shop", 1000), panel = new("Panel", RectShape.At(0.5f, 0, 0, 200, 400, 400)) { new Image() };
        JPop.PopGuideArrow("Egg", "Shop");
        JPop.PopGuideArrowShow(true);
        Game.Wait(0.4);
        // Added last, the panel lies over the egg at 300 and leaves the shop at 1000 free. The
        // arrow therefore goes on to the next label.
        _canvas.Add(panel);
        Game.Wait(0.4);
        Assert.Equal(free.ToScreen(default), Pointed());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_arrow_goes_on_to_the_next_when_its_target_leaves_or_is_switched_off(bool p_Leaves)
    {
        Node first = Target("Train", 900), second = Target("Train", 700);
        JPop.PopGuideArrow("Train");
        JPop.PopGuideArrowShow(true);
        Game.Wait(0.4);
        Assert.Equal(first.ToScreen(default), Pointed());
        // Height 2000 is far above the screen. A button that is switched off stays visible but is
        // no longer a target either.
        if (p_Leaves) first.Rect!.Position = new(0, 2000);
        else first.Get<Button>()!.interactable = false;
        Game.Wait(0.8);
        Assert.Equal(second.ToScreen(default), Pointed());
    }

    [Theory]
    [InlineData(0.1f, 0.1f, 1, 1)]
    [InlineData(0.1f, 0.5f, 1, 0)]
    [InlineData(0.1f, 0.8f, 1, -1)]
    [InlineData(0.5f, 0.1f, 0, 1)]
    [InlineData(0.5f, 0.5f, 0, 1)]
    [InlineData(0.5f, 0.8f, 0, -1)]
    [InlineData(0.95f, 0.1f, -1, 1)]
    [InlineData(0.95f, 0.5f, -1, 0)]
    [InlineData(0.95f, 0.8f, -1, -1)]
    public void The_arrow_comes_from_the_midst_of_the_screen(float p_X, float p_Y, int p_FromX, int p_FromY)
    {
        // Target centres the button, so the share of the width is turned into an offset: 0.1 gives
        // -0.4 times 720, which is 288 to the left.
        Target("Egg", p_Y * 1280).Rect!.Position += new Vector2((p_X - 0.5f) * 720, 0);
        JPop.PopGuideArrow("Egg");
        JPop.PopGuideArrowShow(true);
        Game.Wait(0.4);
        // Compares only the side on which the arrow stands: a diagonal of about 0.71 in both axes
        // rounds to (1, 1). For a target in the very middle it stands above, (0, 1).
        Assert.Equal(new(p_FromX, p_FromY), Vector2.Round(Vector2.Normalize(Game.Find("Pointer/Arrow").ToScreen(default) - Pointed())));
    }

    [Fact]
    public void It_points_to_where_a_list_hides_the_target()
    {
        // At -90 the target lies below the list's lower edge, where UiClip cuts it off.
        Node list = new("List", RectShape.At(0.5f, 0, 0, 300, 400, 400)) { new Image(), new UiClip() }, target = Target("Train", -90, list);
        _canvas.Add(list);
        Game.Wait(0.7);
        JPop.PopGuideArrow("Train");
        JPop.PopGuideArrowShow(true);
        Game.Wait(0.4);
        Assert.Equal(1, JPop.Instance.jPopGuideArrow.canvasGroup.alpha);
        Assert.Null(Game.Stage.FindActive("Pointer"));
        // Instead of the pointer the edge mark shows, at the middle of the list's lower side: half
        // of its width of 400 from the corner.
        Assert.Equal(list.ToScreen(list.Rect!.Min + new Vector2(200, 0)), Game.Find("Edge").ToScreen(default));

        target.Rect!.Position = new(0, 100);
        Game.Wait(0.4);
        Assert.Equal(target.ToScreen(default), Pointed());
        Assert.Null(Game.Stage.FindActive("Edge"));
    }

    /// <summary>At a door the arrow keeps clear of its sign. The button behind it slides in from outside.</summary>
    [Fact]
    public void The_edge_of_one_target_is_none_of_the_next()
    {
        Node door = Target("Door", 600), button = Target("Knock", 2000);
        door.Rect!.SizeDelta = new(300, 340);
        door.Add(new Node("Sign", RectShape.At(0.5f, 0, 0, -60, 120, 120)) { new Image { spriteName = "Icon_Gem", catchesTouches = false } });
        JPop.PopGuideArrow("Door", "Knock");
        JPop.PopGuideArrowShow(true);
        Game.Wait(0.7);
        // The sign moves the arrow away from the door's centre.
        Assert.NotEqual(door.ToScreen(default), Pointed());
        door.SetActive(false);
        Game.Wait(0.8);
        button.Rect!.Position = new(0, 600);
        Game.Wait(0.8);
        // The button must be met exactly at its centre; a shift kept from the door would show
        // here.
        Assert.Equal(button.ToScreen(default), Pointed());
    }

    [Fact]
    public void A_life_time_ends_the_guide()
    {
        JPop.PopGuideArrow(5, "Egg");
        // The second call asks for 50 seconds, yet the guide ends after the first call's 5.
        JPop.PopGuideArrow(50, "Egg");
        Game.Wait(5.1);
        Assert.False(JPop.Instance.jPopGuideArrow.IsActive);
    }

    /// <summary>
    /// The height is measured from the parent's lower edge. The Button is part of what makes a
    /// target, since switching it off sends the arrow elsewhere.
    /// </summary>
    private Node Target(string p_Label, float p_Height, Node? p_Parent = null)
    {
        var target = new Node(p_Label, RectShape.At(0.5f, 0, 0, p_Height, 80, 80))
        {
            new Button(), new JGameObject_GuideArrowTarget { label = p_Label },
        };
        (p_Parent ?? _canvas).Add(target);
        return target;
    }

    private Vector2 Pointed() => Game.Find("Pointer").ToScreen(default);
}
