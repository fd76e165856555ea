/*
 * Holds the click handlers of the panel's buttons. Most end in Open_Window, which hides the menu
 * and changes to a managed window, or in Open_Pop, which creates a popup from a prefab and leaves
 * the menu as it is. Handlers with a choice to make, such as dragons and guild, make it first and
 * then use Open_Window.
 */
namespace ROzuredura;

/// <summary>What the buttons of the panel open. Each of them lets go of a dragon that the player still holds.</summary>
public sealed partial class CompBattleUIMenu
{
    private void Do_OnEveryTime_ButtonClicked() => _compBattleDrag?.Clear_Selected();

    private void Open_Window(WindowId p_WindowId)
    {
        Hide();
        Do_OnEveryTime_ButtonClicked();
        CompGUIWindowManager windows = CompGUIWindowManager.Instance!;
        // The manager hands out the same window it is about to show, so the flag is cleared before
        // the change and the window does not come up with its deck info open.
        if (windows.Get_Window(p_WindowId) is IPopDeckInfoWindow window) window.isOpenPopDeckInfo = false;
        windows.Change_Window(p_WindowId, true);
    }

    /// <summary>One at a time. It stays when the battle moves on to another ground.</summary>
    private void Open_Pop(string p_PrefabPath)
    {
        Do_OnEveryTime_ButtonClicked();
        // Does nothing while another popup is active or when the path leads to no prefab.
        if (!CompGUIPop.IsActivePop && JResources.Load(p_PrefabPath)?.Create() is { } pop) JKernel.DontDestroyOnLoad(pop);
    }

    private void FromGUI_OnDragonButtonClicked()
    {
        // The team window is set to the campaign team in either case, but it is opened only for a
        // player who has an uncommon dragon. Others get the window of common dragons.
        bool hasUncommon = Player.Get_SubPlayerData<SubPlayerData_Character>().UncommonCharacterCount > 0;
        (CompGUIWindowManager.Instance!.Get_Window(WindowId.UncommonDragonManage) as ITeamWindow)?.Show_Team(ModeId.Campaign, TeamPresetId.Campaign);
        Open_Window(hasUncommon ? WindowId.UncommonDragonManage : WindowId.CommonDragonManage);
    }

    private void FromGUI_GuildButton_OnClick()
    {
        // This symbol in the player's list closes the guild for the time being: the player gets a
        // message, and no window opens.
        if (Player.controlSymbolList.Contains("STOP_GUILD"))
        {
            JPop.PopWindow(
                JTableManager.Get_String(Str_Word_Confirm), JTableManager.Get_String(Str_UI_Guild_PopConfirmGuildNotAvailableMsg),
                JTableManager.Get_String(Str_Word_Confirm));
            return;
        }
        // Members go to the guild's main window, others to the one for joining.
        Open_Window(Player.Get_SubPlayerData<SubPlayerData_Guild>().IsJoinGuild ? WindowId.GuildMain : WindowId.GuildJoin);
    }

    private void FromGUI_HomePageButtonClicked()
    {
        Do_OnEveryTime_ButtonClicked();
        // The page opens from the confirm button's callback, so cancelling leaves the player in
        // the game.
        JPop.PopWindow(
            JTableManager.Get_String(Str_UI_Etc_PopupVisitFacebookTitle), JTableManager.Get_String(Str_UI_Etc_PopupVisitFacebookMsg),
            JTableManager.Get_String(Str_System_Confirm), static () => Stage.Current.App.OpenUrl(ROzureduraConfig.Instance.Get_HomePageUrl()),
            JTableManager.Get_String(Str_System_Cancel));
    }

    private void FromGUI_OnPowerSavingButtonClicked()
    {
        Hide();
        Do_OnEveryTime_ButtonClicked();
        JPop.PopScreenSaverShow();
        // Needs a campaign battle, since the stage number on the screen saver is read from its
        // controller.
        JPop.PopScreenSaverText(_compBattleController_Campaign!.CurrentStageNumString);
    }
}
