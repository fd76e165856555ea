/*
 * Builds the growth reward popup: a scrolling wall with a measured dragon and its gifts, a row of
 * tabs, and the button that leads to the shop. Template calls Upright and Tabs once, while Mark
 * and Tab are templates from which the element groups make their nodes. Some components find each
 * other by sharing a node, so moving one elsewhere can cut it off from its data. The growth
 * component is created after the parts that it is given.
 */
namespace ROzuredura;

public sealed partial class CompGUIGrowthReward
{
    private static readonly TextStyle _mark = Kit.BodyStyle with { Size = 25, AlignX = 0, Wraps = false, SmallestSize = 15 };

    /// <summary>The nursery.</summary>
    [Template("GUI/Prefab/GUIGrowthReward_Prefab")]
    private static Node Template()
    {
        // The handlers and the mark template capture this variable and not its present value, so
        // they see the component assigned near the end; they must not run before that.
        CompGUIGrowthReward growth = null!;
        var pop = new Node("GUIGrowthReward") { new CompGUIPop { destroyOnBack = true }, new JUI_AssignCameraToCanvasByLayer() };
        var marks = new CompElementGroup { template = () => Mark(growth) };
        // This group has an itemGroup but no icon or title, so its Refresh fills the marks; the
        // groups made in Tab are the other way round.
        var group = new CompGUIViewGrowthRewardGroup { itemGroup = marks };
        var wall = new Node("Wall", RectShape.Band(1, 0, 0))
        {
            group, Upright(out ModelView dragon, out CompElementGroup cushions, out Node line, out Text now).With(marks),
        };
        Node view = Kit.Scroll(RectShape.Fill(0, 232, 0, 0), wall, out ScrollView scroll);
        // The measuring component has to stand on the same node as group, whose Refresh passes the
        // track on with Node.Set. It is added only here because it needs the scroll view that
        // Kit.Scroll makes around the wall.
        wall.Add(new CompGUIGrowthWall { dragon = dragon, cushions = cushions, line = line, levelText = now, scroll = scroll });
        Node tabs = Tabs(out CompGUITabGroup tabGroup, out CompScrollSlider slider);
        // The handlers are listed in this order so that the shop is asked for first and the popup
        // destroyed afterwards.
        Node promise = Kit.CallButton("Promise", RectShape.At(0.5f, 0, -84, 22, 480, 96), "icon/wax-seal/Rose", Str_UI_GrowthProduct_Promise, new Button
        {
            onClick = { () => growth.OnMoveToShopButtonClicked(), pop.Destroy },
        }, ButtonLook.Green, 34).With(Kit.GuideTarget("MakePromise"));
        // WhenCreated shows this node only if no track is offered at the player's level, and then
        // hides the wall.
        Node small = new("TooSmall", RectShape.Fill())
        {
            Kit.Localized("Words", RectShape.At(0.5f, 0.5f, 0, 100, 540, 200), Str_UI_GrowthProduct_TooSmall, Kit.BodyStyle with { Size = 36 }),
            Kit.Panel("Shadow", RectShape.At(0.5f, 0, 0, 196, 210, 40), "Shadow_Round"), Kit.Egg(RectShape.At(0.5f, 0, 0, 210, 200, 236)),
        };
        Node close = Kit.CloseButton(out Button closeButton);
        close.Rect!.Position = new(-14, -26);
        closeButton.onClick.Add(pop.Destroy);
        growth = new CompGUIGrowthReward
        {
            compGUITabGroup = tabGroup, compScrollSlider = slider, compGUIViewGrowthRewardGroup = group, needPurchaseGo = promise, tooSmallGo = small,
        };
        return pop.With(new Node("Canvas", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UIPopup)
        {
            new Canvas { order = 4 },
            Kit.Room(
                "Room_Nursery", 0x6A3A4A, 0, Kit.Icon("Cat", RectShape.At(0.5f, 0, 256, 16, 150, 150), "Cat"), view,
                Kit.Panel("Shelf", RectShape.Band(1, -208, 62, -1200), "Wood_Shelf"), small,
                Kit.Sign("Title", RectShape.At(0.5f, 1, 0, -24, 440, 74), Str_UI_GrowthProduct_Title, 30), tabs, promise, close),
        }).With(growth);
    }

    private static Node Upright(out ModelView o_Dragon, out CompElementGroup o_Cushions, out Node o_Line, out Text o_Now)
    {
        var frame = new Node("Frame", RectShape.Fill()) { new UiClip() };
        // The rulers follow each other without a gap, from 206 to 1106 and on to 2006. That is the
        // height of a wall with 20 marks, 20 * 78 + 226 + 220; on a lower wall the clip cuts off
        // the rest.
        for (int i = 0; i < 2; i++) frame.Add(Kit.Panel("Ruler", RectShape.At(0, 0, 14, CompGUIGrowthWall.FloorHeight - 20 + i * 900, 130, 900), "Ruler"));
        o_Cushions = new CompElementGroup { template = static () => Kit.Icon("Cushion", RectShape.At(0, 0, 0, 0, 256, 119), "Cushion_Broad") };
        // The model's fill of 0.655 is the same number as Fill in CompGUIGrowthWall, which works
        // out the box from the dragon's height; if only one is changed, the head misses the pencil
        // line. The box of 100 lasts until the first Measure.
        return new("Upright", RectShape.Fill())
        {
            frame, new Node("Pile", RectShape.Fill()) { o_Cushions },
            new Node("Dragon", RectShape.At(0, 0, 0, 0, 100, 100)) { (o_Dragon = new ModelView { turn = 24, fill = 0.655f }) },
            (o_Line = new Node("Now", RectShape.At(0, 0, 6, 0, 326, 44))
            {
                Kit.Panel("Pencil", RectShape.Band(0, 0, 5), "Bar_Red"), Kit.Icon("Sign", RectShape.At(1, 0, 4, -16, 42, 42), "icon/pencil/Amber"),
                Kit.Label("Level", RectShape.At(0, 0, 14, 6, 120, 34), out o_Now, Kit.LabelStyle with { Size = 28, AlignX = 0, Wraps = false }),
            }),
        };
    }

    /// <summary>At every mark that was outgrown hangs a gift.</summary>
    private static Node Mark(CompGUIGrowthReward p_Growth)
    {
        var view = new CompGUIViewGrowthRewardItem();
        // The item stands on the Gift node, which is also the view's rewardAssetGo, so the asset
        // that Show sets there reaches it.
        var reward = new CompGUIAssetItem();
        Node light = Kit.Glow("Light", RectShape.Fill(-30, -26, -30, -26), 0xFFC83C, 0.75f);
        Node take = new Node("Take", RectShape.At(1, 0.5f, -10, 2, 108, 54))
        {
            new Image { spriteName = "Button_Gold", catchesTouches = false },
            Kit.Localized("Words", RectShape.Fill(10, 2, 10, 11), Str_UI_PlayerInfor_Take, Kit.LabelStyle with { Size = 20, Wraps = false, SmallestSize = 12 }),
            Kit.GuideTarget("TakeGrowthReward"),
        };
        Node taken = Kit.Icon("Taken", RectShape.At(1, 0.5f, -46, 1, 46, 46), "icon/check-mark/Leaf");
        Node closed = Kit.Icon("Closed", RectShape.At(1, 0.5f, -50, 1, 38, 38), "icon/padlock/Silver");
        Image face = new() { spriteName = "Paper_Tag" };
        // Kit.Only gets the whole list along with the parts that a state shows, so a new badge has
        // to be in this list for the other states to hide it.
        Node[] parts = [light, take, taken, closed];
        (view.enableGetState, view.takedState, view.defaultState) = (Kit.Only(parts, light, take), Kit.Only(parts, taken), Kit.Only(parts, closed));
        // The colours come after the three states have been assigned, since anything added to the
        // earlier state objects would be lost.
        view.enableGetState.Add(face, Color.White);
        view.takedState.Add(face, Color.Of(0xE8D8C8));
        view.defaultState.Add(face, Color.Of(0xE4D8DC));
        // The view and CompGUIGrowthMark share this node: the gift set on it fills the one and
        // lets the other choose the height, which replaces the 0 given here.
        return new Node("Mark", RectShape.At(1, 0, -14, 0, 382, 70))
        {
            view, new CompGUIGrowthMark(), light,
            new Node("Tag", RectShape.Fill()) { face, new Button { onClick = { () => p_Growth.OnGetRewardButtonClicked(view) } }, take },
            Kit.Label("Level", RectShape.Fill(40, 0, 240, 6), out view.playerLevelText, _mark),
            (view.rewardAssetGo = new Node("Gift", RectShape.Fill(150, 0, 128, 0))
            {
                reward, Kit.Picture("Icon", RectShape.At(0, 0.5f, 0, 1, 40, 40), out reward.iconImage),
                Kit.Label("Count", RectShape.Fill(44, 0, 0, 6), out reward.countText, _mark),
            }),
        }.With(taken, closed);
    }

    private static Node Tabs(out CompGUITabGroup o_Group, out CompScrollSlider o_Slider)
    {
        var buttons = new CompElementGroup { template = Tab };
        // The row starts with a width of 0 because fitsContent makes it as wide as its tabs.
        var row = new Node("Row", RectShape.At(0.5f, 0.5f, 0, 0, 0, 104)) { new HorizontalList { spacing = 14, fitsContent = true }, buttons };
        var scroll = new ScrollView { content = row, horizontal = true, vertical = false };
        o_Group = new CompGUITabGroup { compTabButtonGroup = buttons };
        o_Slider = new CompScrollSlider { scrollRect = scroll };
        return new("Tabs", RectShape.At(0.5f, 1, 0, -108, 640, 116)) { scroll, o_Group, o_Slider, row };
    }

    private static Node Tab()
    {
        var face = new Image { spriteName = "Button_Violet" };
        var tab = new CompGUITabButton { button = new Button { disabledColor = Color.White } };
        // WhenCreated looks for this view on the button's node and for a JNoti among its children,
        // so both have to stay in the tab.
        var view = new CompGUIViewGrowthRewardGroup();
        (tab.enableState, tab.disableState) = (Kit.Looks(face, "Button_Gold"), Kit.Looks(face, "Button_Violet"));
        return new("Tab", RectShape.Of(312, 96))
        {
            face, tab, tab.button, view, Kit.Picture("Icon", RectShape.At(0, 0.5f, 10, 4, 80, 80), out view.iconImage),
            Kit.Label("Name", RectShape.Fill(98, 4, 14, 14), out view.titleText, Kit.LabelStyle with { Size = 23, SmallestSize = 14 }), Kit.Noti(),
        };
    }
}
