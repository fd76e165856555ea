/*
 * Asks the player to confirm a world and shows its landscape, attribute, name and starting stage.
 * Create makes the node from the template, sets the world's id and lets Init fill the views from
 * the tables and the player's campaign. Only then does it hand the window to JPop, together with
 * the texts and actions of the two choices.
 */
namespace ROzuredura;

/// <summary>The last question before a new world. Without an answer the journey begins.</summary>
public sealed partial class CompGUIJPopWindowItem_WorldSelectConfirm : Component
{
    private const float LifeTime = 15;

    public required JPopWindowItem jPopWindowItem;
    public required Image attributeImage, landImage;
    public required Text worldNameText, stageNumText;
    public string worldId = "";

    [Template("GUI/Prefab/GUIJPopWindowItem_WorldSelectConfirm/GUIJPopWindowItem_WorldSelectConfirm_Prefab")]
    private static Node Template()
    {
        // The parts are made before the tree, because the item's required members must be set when
        // it is constructed; the tree then places these same objects.
        var window = new JPopWindowItem();
        Image icon = new() { keepsShape = true, catchesTouches = false }, land = new() { catchesTouches = false };
        Node name = Kit.Label("Name", RectShape.Of(528, 50), out Text worldName, Kit.BodyStyle with { Size = 36, Wraps = false, SmallestSize = 22 });
        Node stage = Kit.Label("Stage", RectShape.Of(528, 40), out Text stageNum, Kit.BodyStyle);
        var item = new CompGUIJPopWindowItem_WorldSelectConfirm
        {
            jPopWindowItem = window, attributeImage = icon, landImage = land, worldNameText = worldName, stageNumText = stageNum,
        };
        return Kit.PopItem(
            item, window, Str_UI_WorldSelect_Popup_Title,
            new Node("World", RectShape.Of(528, 270))
            {
                Kit.Vista("Land", RectShape.Fill(), land), new Node("Attribute", RectShape.At(0.5f, 0, 0, -14, 110, 110)) { icon },
            },
            name, stage);
    }

    public static Node? Create(string p_WorldId, Action? p_OnReselect, Action? p_OnStart)
    {
        // A missing resource or a node without this component ends here: nothing pops up, and the
        // caller gets null.
        if (JResources.Load(ResourceManager.GetPrefabPath_GUIJPopWindowItem_WorldSelectConfirm())?.Create().Get<CompGUIJPopWindowItem_WorldSelectConfirm>() is not { } item)
            return null;
        // Must come before Init, which looks up the world and the starting stage by this id.
        item.worldId = p_WorldId;
        item.Init();
        // The text and action for starting come first, those for choosing again second; each text
        // has to stay with its own action.
        JPop.PopWindow(
            item.jPopWindowItem, "", "", JTableManager.Get_String(Str_UI_WorldSelect_Popup_Start), p_OnStart,
            JTableManager.Get_String(Str_UI_WorldSelect_Popup_Reselect), p_OnReselect, p_LifeTime: LifeTime);
        return item.Node;
    }

    public void Init()
    {
        // The id must be in the world table, and both the root table and the player's data must be
        // loaded by now.
        SubTableItem_World world = JTableManager.RootTable!.Get_SubTable<SubTable_World>().Get_Item(worldId)!;
        int start = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Campaign>().Get_StartStageIndex(worldId);
        attributeImage.sprite = ResourceManager.GetSprite_AttributeIcon(world.mainAttributeId);
        // The picture is named after the ground scene of the world's first area, so a world needs
        // at least one area and a sprite called "Vista_" plus that scene's name.
        landImage.spriteName = $"Vista_{world.areaInfo_List[0].groundSceneName}";
        worldNameText.text = world.StrName;
        // Stages are counted from 0 in the data and from 1 on screen: index 0 is shown as 1.
        stageNumText.text = JTableManager.Get_StringFormat(Str_UI_WorldSelect_Popup_StageDesc, start + 1);
    }
}
