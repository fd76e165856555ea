/*
 * Builds, fills and opens the window that asks whether to set out for a chosen world. Create gets
 * the prefab built by Template, sets worldId, calls Init and hands the window to JPop with both
 * answers and a life time. Init writes picture, name and stage itself and passes the world and the
 * player's record on through Set to the view components in the tree. It reads worldId, which
 * therefore has to be set first.
 */
namespace ROzuredura;

/// <summary>The last question before a new world. Without an answer the journey begins.</summary>
public sealed partial class CompGUIJPopWindowItem_WorldSelectConfirm : Component
{
    private const float LifeTime = 15;

    public required JPopWindowItem jPopWindowItem;
    public required Image attributeImage, landImage;
    public required Text worldNameText, stageNumText;
    public required Node farthestStage;
    public string worldId = "";

    [Template("GUI/Prefab/GUIJPopWindowItem_WorldSelectConfirm/GUIJPopWindowItem_WorldSelectConfirm_Prefab")]
    private static Node Template()
    {
        var window = new JPopWindowItem();
        // These are made ahead of the nodes because the calls below fill their fields through out
        // parameters, such as bg.bgImage and farthest.farthestStageText.
        var (bg, farthest, gifts) = (new CompGUIViewWorldBg(), new CompGUIViewWorldFarthestStage(), new CompElementGroup { template = Gift });
        var vista = new Image { catchesTouches = false };
        Node land = new Node("World", RectShape.Of(528, 230))
        {
            Kit.Vista("Land", RectShape.Fill(), vista),
            Kit.Picture("Element", RectShape.At(0.5f, 0, 0, -18, 108, 108), out bg.bgImage).With(Kit.Picture("Attribute", RectShape.Of(76, 76), out Image? icon)),
        };
        Node name = Kit.Label("Name", RectShape.Of(528, 50), out Text worldName, Kit.BodyStyle with { Size = 36, Wraps = false, SmallestSize = 22 });
        Node stage = Kit.Label("Stage", RectShape.Of(528, 40), out Text stageNum, Kit.BodyStyle);
        var item = new CompGUIJPopWindowItem_WorldSelectConfirm
        {
            jPopWindowItem = window, attributeImage = icon!, landImage = vista, worldNameText = worldName, stageNumText = stageNum,
            farthestStage = Kit.Label("Farthest", RectShape.Of(528, 32), out farthest.farthestStageText, Kit.BodyStyle with { Size = 20 }).With(farthest),
        };
        // The background and reward views go on the window's root, where Init sets the world. The
        // view for the farthest stage sits on its own label instead, where Init sets the record.
        return Kit.PopItem(
            item, window, Str_UI_WorldSelect_Popup_Title, land, name,
            new Node("Gifts", RectShape.Of(528, 46)) { new HorizontalList { spacing = 26, align = Align.Center }, gifts },
            stage, item.farthestStage).With(bg, new CompGUIViewWorldReward { rewardGroup = gifts });
    }

    /// <summary>Something that is found there.</summary>
    private static Node Gift()
    {
        // A gift has no width of its own and grows with its icon and name, so the row can centre
        // gifts of different lengths. A count of one is left out.
        var icon = new CompGUIViewAssetIcon();
        Text name = new() { style = Kit.BodyStyle with { Size = 24, Wraps = false }, fitsWidth = true };
        return new("Gift", RectShape.Of(0, 46))
        {
            icon, new CompGUIViewAssetNameAndCount { nameAndCountText = name, isHideCountIfOne = true },
            new HorizontalList { spacing = 6, fitsContent = true },
            Kit.Picture("Icon", RectShape.Of(46, 46), out icon.assetIconImage), new Node("Name", RectShape.Of(0, 46)) { name },
        };
    }

    /// <summary>
    /// Gives null if the prefab can't be loaded or lacks this component. Then no window opens and
    /// neither of the two actions is handed on, so the caller has to deal with that case.
    /// </summary>
    public static Node? Create(string p_WorldId, Action? p_OnReselect, Action? p_OnStart)
    {
        if (JResources.Load(ResourceManager.GetPrefabPath_GUIJPopWindowItem_WorldSelectConfirm())?.Create().Get<CompGUIJPopWindowItem_WorldSelectConfirm>() is not { } item)
            return null;
        item.worldId = p_WorldId;
        item.Init();
        JPop.PopWindow(
            item.jPopWindowItem, "", "", JTableManager.Get_String(Str_UI_WorldSelect_Popup_Start), p_OnStart,
            JTableManager.Get_String(Str_UI_WorldSelect_Popup_Reselect), p_OnReselect, p_LifeTime: LifeTime);
        return item.Node;
    }

    public void Init()
    {
        // worldId must be the id of a world in the table, and that world needs at least one area:
        // the first one's ground scene names the picture, so a scene "Meadow" asks for the sprite
        // "Vista_Meadow".
        SubTableItem_World world = JTableManager.RootTable!.Get_SubTable<SubTable_World>().Get_Item(worldId)!;
        var campaign = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Campaign>();
        attributeImage.sprite = ResourceManager.GetSprite_AttributeIcon(world.mainAttributeId);
        landImage.spriteName = $"Vista_{world.areaInfo_List[0].groundSceneName}";
        worldNameText.text = world.StrName;
        // The index counts from 0 and the player from 1: index 0 is shown as stage 1.
        stageNumText.text = JTableManager.Get_StringFormat(Str_UI_WorldSelect_Popup_StageDesc, campaign.Get_StartStageIndex(worldId) + 1);
        Node.Set(world);
        SubPlayerData_Campaign.DataWorldSuccess record = campaign.Get_DataWorldSuccess(worldId)!;
        // A world never cleared has no farthest stage to show, so the whole line is hidden,
        // together with the view that sits on it.
        farthestStage.SetActive(!record.IsNeverCleared);
        farthestStage.Set(record);
    }
}
