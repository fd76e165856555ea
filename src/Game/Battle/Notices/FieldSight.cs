namespace ROzuredura;

/// <summary>Whether the player looks at the campaign's field.</summary>
internal static class FieldSight
{
    /// <summary>It is fought on, and no menu, talk or window lies over it.</summary>
    public static bool IsFree =>
        CompBattleController.Instance is { IsPlaying: true, IsActiveUI: true } && !IsCovered && !JPop.IsPopTalkingSceneShow;

    /// <summary>The player has opened something else, or is asked something. What the field wants to show him can wait.</summary>
    public static bool IsCovered =>
        CompBattleUIMenu.IsOpen || CompGUIChat.Instance is { fullChatGo.ActiveSelf: true } || CompGUIPop.IsActivePop || JPop.IsPopWindowShow
            || CompGUIWindowManager.IsScreenOpen;
}
