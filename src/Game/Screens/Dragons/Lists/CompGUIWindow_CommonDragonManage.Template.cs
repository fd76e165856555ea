/*
 * Builds the nodes of the common dragon list in code. CommonDragonManage creates the window with
 * tab 0 selected, and Build puts a scrolling stack into the frame that DragonTabs makes. The stack
 * starts with just a template: rows come from Row once Refresh fills levelUpElementGroup. Each row
 * ties its buttons to its own deliver, from which the handlers in the window read the dragon.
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
        // Row is handed over as a method and not called here, so that each row gets views and
        // buttons of its own. The group must exist before the stack takes it in.
        levelUpElementGroup = new CompElementGroup { template = Row };
        return new Node("CommonDragonManage", RectShape.Fill()) { this }
            .With(DragonTabs.Stand_Above(0.76f, out dragonGroup, Kit.Scroll(RectShape.Fill(14, 18, 14, 14), Kit.Stack("Rows", 8, new(6, 6, 14, 20)).With(levelUpElementGroup), out _)));
    }

    private Node Row()
    {
        var name = new CompGUIViewCharName();
        var count = new CompGUIViewCharCount();
        var power = new CompGUIViewCharPowerAmount { playEffect = true };
        var level = new CompGUIViewCharLevel();
        var cost = new CompGUIViewCharLevelUpCost();
        var deliver = new CompGUIDeliver();
        var known = new CompGUIViewCharCountState();
        var detail = new Button();
        var train = new JRepeatButton();
        var director = new CompSlideUpDirector { isSpeedUp = true };
        (level.repeatButton, level.compSlideUpDirector) = (train, director);
        // The deliver is captured, not the dragon: the handler looks the dragon up at the click,
        // so a row that was filled anew acts on its present one.
        detail.onClick.Add(() => OnChangeDetailButtonClicked(deliver));
        train.onClick.Add(() => OnLevelUpButtonClicked(deliver));
        // The views of the portrait come back separately and are put on the row itself by the last
        // With, not on the face.
        Node face = Kit.PortraitOfViews("Face", RectShape.At(0, 0.5f, 12, 2, 82, 82), out Component[] views)
            .With(Kit.Absence(out known.haveState, out known.hadState, out known.lockState));
        return new Node("Row", RectShape.Of(0, 104))
        {
            new Image { spriteName = "Panel_Row" }, name, count, power, level, cost, deliver, known, detail, director,
            new CompDataEventListenerCharacter(),
            face,
            Kit.Label("Name", RectShape.Fill(108, 14, 300, 52), out name.nameText, DragonTabs.Name),
            Kit.Label("Count", RectShape.At(0, 0, 108, 16, 60, 32), out count.countText, DragonTabs.Note),
            Kit.Icon("Sign", RectShape.At(0, 0, 164, 18, 28, 28), "Damage"),
            Kit.Label("Power", RectShape.At(0, 0, 198, 16, 160, 32), out power.valueText, DragonTabs.Note),
            Kit.LevelRing(RectShape.At(1, 0.5f, -190, 2, 76, 76), out level.circleSlider, out level.levelText),
            Kit.CostButton("Train", RectShape.At(1, 0.5f, -12, 0, 166, 82), train, "Str_UI_DragonDetail_Train", out cost.assetGroup),
        }.With(views);
    }
}
