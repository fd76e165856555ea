/*
 * Builds the node tree of the step window and fills the window's private fields on the way.
 * Template creates the window first and calls Build on it, because Enter later uses those fields
 * without a null check. The views of boss, world and attribute sit on the root node beside the
 * window, where Enter hands out the rows with Node.Set. Their images and texts lie deeper in the
 * tree and reach them through out parameters.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_DailyBossStepSelect
{
    /// <summary>
    /// The stair scrolls between these two bands. The foot must hold the challenge count, from 18
    /// to 138, and the team strip above it, from 146 to 238; whoever makes either taller has to
    /// raise FootHeight too.
    /// </summary>
    private const float TopHeight = 430, FootHeight = 244;

    [Template("GUI/Prefab/GUIWindow_DailyBossStepSelect_Prefab")]
    private static Node Template() => new CompGUIWindow_DailyBossStepSelect().Build();

    private Node Build()
    {
        Node scene = Kit.Scene("Scene_Tower", out _);
        var home = new CompGUIViewBossHome();
        // Has to run before the root is put together: it fills the images, text and model of home
        // and hands out the image the unusable attribute view requires.
        Node top = Top(home, out Image unusable);
        var (name, element) = (new CompGUIViewWorldName(), new CompGUIViewWorldIcon());
        Node title = Kit.ScreenTitle(out name.worldNameText, "", 40), steps = Kit.Stack("Steps", 0, new(14, 10, 20, 30));
        // Each step is built against this window, since its buttons call back into it.
        stepItemGroup = new() { template = () => new LairStep().Build(this) };
        Node scroll = Kit.Scroll(RectShape.Fill(0, TopHeight + 4, 0, FootHeight), steps.With(stepItemGroup), out ScrollView view);
        compGUIScrollSlider = new() { scrollRect = view, targetOffset = new(0, 210, 0) };
        return new("DailyBossStepSelect", RectShape.Fill())
        {
            this, home, name, element, new CompGUIViewDailyBossUnusableAttributeIcon { iconImage = unusable }, scene, top,
            new Node("Column", Kit.Column())
            {
                title, Kit.Picture("Element", RectShape.At(1, 1, -14, -18, 66, 66), out element.iconImage), scroll.With(compGUIScrollSlider),
                CompGUITeamPreset.Strip(RectShape.At(0.5f, 0, 0, 146, 692, 92), out compGUITeamPreset, OnTeamEditButtonClicked),
                CompGUIDailyBossChallengeCount.Create(RectShape.At(0.5f, 0, 0, 18, 692, 120)),
            },
        };
    }

    /// <summary>He waits in front of his own land, and has something to say.</summary>
    private Node Top(CompGUIViewBossHome p_Home, out Image p_Unusable)
    {
        Node land = Kit.Land("Vista_Neutral", out p_Home.landImages), says = new("Says", RectShape.At(0.5f, 1, 233, -112, 218, 112))
        {
            new Image { spriteName = "Panel_Tip", catchesTouches = false },
            Kit.Label(
                "Words", RectShape.Fill(14, 8, 14, 10), out p_Home.descText,
                Kit.BodyStyle with { Size = 18, Italic = true, SmallestSize = 12, LineHeight = 1.15f }),
        };
        // Kept in a field so that Enter can hide the icon and its cross together when the boss
        // shuts out no attribute.
        unusableAttributeGo = new Node("Unusable", RectShape.At(0.5f, 0, -310, 16, 64, 64))
        {
            Kit.Picture("Attribute", RectShape.Fill(8), out p_Unusable), Kit.Icon("Cross", RectShape.Fill(), "UI_Common_XIcon"),
        };
        return new("Top", RectShape.Band(1, 0, TopHeight))
        {
            new UiClip(), land, Kit.Embers("Smoke", RectShape.At(0.5f, 0, 0, 60, 10, 10), 22, 330, 420, 0xFFE08A, 0xFF7A3C),
            Kit.Figure("Boss", RectShape.At(0.5f, 0, 0, 14, 370, 370), out p_Home.model, 0.7f, 12), says, unusableAttributeGo,
        };
    }
}
