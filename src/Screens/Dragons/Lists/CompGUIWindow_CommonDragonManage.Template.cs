/*
 * Builds the window for common dragons: a scrolling stack of rows with the dragonGroup figures
 * above it. Build gives Row to levelUpElementGroup as a template, and Refresh later fills that
 * group with dragons. Row creates the view components first, then the nodes whose out parameters
 * fill the views' fields.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_CommonDragonManage
{
    [Template("GUI/Prefab/GUIWindow_CommonDragonManage_Prefab")]
    private static Node CommonDragonManage() => new CompGUIWindow_CommonDragonManage
    {
        hudOptionData = new(true, AssetId.Asset_Gold, AssetId.Asset_Gem),
        tabDatas = DragonTabs.Create(), selectedTabIndex = 0,
    }.Build();

    private Node Build()
    {
        // Row is handed over uncalled, so that each row made from it has its own components and
        // click handlers.
        levelUpElementGroup = new CompElementGroup { template = Row };
        Node rows = Kit.Stack("Rows", 8, new(6, 6, 14, 20)).With(levelUpElementGroup);
        return new Node("CommonDragonManage", RectShape.Fill()) { this }
            .With(DragonTabs.Stand_Above(0.76f, out dragonGroup, Kit.Scroll(RectShape.Fill(14, 18, 14, 14), rows, out _)));
    }

    private Node Row()
    {
        // Both buttons capture this holder and not a dragon. They look inside when touched, so a
        // row that is filled with another dragon needs no new handlers.
        var deliver = new CompGUIDeliver();
        var train = new JRepeatButton { onClick = { () => OnLevelUpButtonClicked(deliver) } };
        var director = new CompSlideUpDirector { isSpeedUp = true };
        var name = new CompGUIViewCharName();
        var count = new CompGUIViewCharCount();
        var power = new CompGUIViewCharPowerAmount { playEffect = true };
        // The button and the director must be the very objects that are placed in the row below,
        // or the level view would steer something nobody sees.
        var level = new CompGUIViewCharLevel { repeatButton = train, compSlideUpDirector = director };
        var cost = new CompGUIViewCharLevelUpCost();
        var known = new CompGUIViewCharCountState();
        Node face = Kit.PortraitOfViews("Face", RectShape.At(0, 0.5f, 12, 2, 82, 82), out Component[] views)
            .With(Kit.Absence(out known.haveState, out known.hadState, out known.lockState));
        // The Train button reaches 12 + 166 = 178 from the right edge, so an offset of 190 leaves
        // a gap of 12.
        Node ring = Kit.LevelRing(RectShape.At(1, 0.5f, -190, 2, 76, 76), out level.circleSlider, out level.levelText);
        level.levelUpEffect = ring.Find("Sparks");
        return new Node("Row", RectShape.Of(0, 104))
        {
            new Image { spriteName = "Panel_Row" }, new Button { onClick = { () => OnChangeDetailButtonClicked(deliver) } },
            deliver, director, name, count, power, level, cost, known,
            face,
            Kit.Label("Name", RectShape.Fill(108, 14, 300, 52), out name.nameText, DragonTabs.Name),
            Kit.Label("Count", RectShape.At(0, 0, 108, 16, 60, 32), out count.countText, DragonTabs.Note),
            Kit.Icon("Sign", RectShape.At(0, 0, 164, 18, 28, 28), "Damage"),
            Kit.Label("Power", RectShape.At(0, 0, 198, 16, 160, 32), out power.valueText, DragonTabs.Note),
            ring,
            Kit.CostButton("Train", RectShape.At(1, 0.5f, -12, 0, 166, 82), train, Str_UI_DragonDetail_Train, out cost.assetGroup)
                .With(Kit.GuideTarget("TrainCommonDragon")),
        }.With(views);
    }
}
