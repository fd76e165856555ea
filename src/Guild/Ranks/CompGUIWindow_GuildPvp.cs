/*
 * Shows the league's stadium and title, and otherwise only leads on to the guild's other windows.
 * Template puts the league's tab among those of GuildTabs.Inside, and OnHudTabSelected turns the
 * chosen index into a window.
 */
namespace ROzuredura;

/// <summary>The guilds' league has a place among the tabs, and nothing of its own yet.</summary>
public sealed class CompGUIWindow_GuildPvp : CompGUIWindow
{
    public enum TabType_Main { Main, Boss, Pvp, Rank }

    [Template("GUI/Prefab/GUIWindow_GuildPvp_Prefab")]
    private static Node Template()
    {
        CompGUIWindow.TabData[] tabs = GuildTabs.Inside;
        return new("GuildPvp", RectShape.Fill())
        {
            new CompGUIWindow_GuildPvp
            {
                // The order must follow TabType_Main, which is matched by index: the ranking,
                // tabs[2], moves from 2 to 3.
                hudOptionData = new(true), selectedTabIndex = (int)TabType_Main.Pvp,
                tabDatas = [tabs[0], tabs[1], new(SpriteCatalog.Find("icon/trophy/Gold"), Str_UI_MainMenu_RankingPVP), tabs[2]],
            },
            Kit.Scene("Scene_Stadium", out _, 80), Kit.ScreenTitle(Str_UI_MainMenu_RankingPVP),
        };
    }

    public override void OnHudTabSelected(int p_Index)
    {
        // Pvp has no case, so a touch on this window's own tab changes nothing.
        switch ((TabType_Main)p_Index)
        {
            case TabType_Main.Main: CompGUIWindowManager.Instance!.Change_Window(WindowId.GuildMain, false); break;
            case TabType_Main.Boss: CompGUIWindowManager.Instance!.Change_Window(WindowId.GuildBoss, false); break;
            case TabType_Main.Rank: CompGUIWindow_GuildRank.Open(CompGUIWindow_GuildRank.TabGroupType.Main); break;
        }
    }

    public override void Enter() { }

    public override void Exit() { }
}
