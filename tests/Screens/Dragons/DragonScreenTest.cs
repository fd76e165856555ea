/*
 * Gives the dragon screen tests a common start and common tools. The constructor logs a rich
 * player in with the English content and then opens the empty window, so every test begins in the
 * same place. The helpers change the player's data through cheat actions, while clicks reach the
 * screen by node path. Opening and confirming also let frames or time pass, because a window needs
 * them to come and go.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Screens;

/// <summary>A rich player in the dragon screens of the real content.</summary>
public abstract class DragonScreenTest : GameTest
{
    /// <summary>
    /// Each prefix lacks only the stage number: Kiln + 0 makes dragon_fire_epic_kiln_0.
    /// </summary>
    protected const string Kiln = "dragon_fire_epic_kiln_", Moth = "dragon_neutral_epic_moth_";
    protected const string Tidebell = "dragon_water_legendary_tidebell_", Drizzle = "dragon_water_rare_drizzle_";

    protected DragonScreenTest()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        Game.Open(WindowId.Empty);
    }

    protected SubPlayerData_Character Characters => Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>();

    /// <summary>What the game says at the moment; empty while it says nothing.</summary>
    protected string Notice => JPop.Instance.jPopMessageRise is { IsShow: true } strip
        ? strip.jPopMessageItem_List.Find(static item => item.Node.ActiveSelf && item.animator?.State == "Show")!.message!.text
        : "";

    protected DataCharacter Dragon(string id) => Characters.Get_DataCharacter(id)!;

    protected void Give(string id, int count)
    {
        for (int i = 0; i < count; i++) CheatActionItem_Character_Add.Run(Game.PlayerData, Game.DeviceUtcNow, "Campaign_Neutral", id);
    }

    protected void Take(string assetId)
    {
        // Consuming exactly the present count leaves nothing of the asset.
        long count = Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(assetId)!.Count;
        CheatActionItem_AssetCountable_Consume.Run(Game.PlayerData, Game.DeviceUtcNow, assetId, count);
    }

    protected CompGUIWindow_DragonDetail OpenDetail(string id)
    {
        DragonTabs.Open_Detail(WindowId.DragonDetail, id);
        Game.Frames(2);
        return (CompGUIWindow_DragonDetail)CompGUIWindowManager.Instance!.CurrentWindow!;
    }

    /// <summary>Says yes in the modal window, which answers when it has gone.</summary>
    protected void Confirm()
    {
        Game.Click("JPopWindow/Confirm");
        Game.Wait(0.5);
    }

    /// <summary>Scrolls there first, as a player would.</summary>
    protected void ScrollAndClick(string path)
    {
        Node target = Game.Find(path);
        // Scroll views may lie inside one another, so each one above the target is moved, the
        // innermost first.
        for (Node? above = target.Parent; above != null; above = above.Parent)
            if (above.Get<ScrollView>() is { } scroll) scroll.ScrollTo(target);
        Game.Frame();
        Game.Click(path);
    }
}
