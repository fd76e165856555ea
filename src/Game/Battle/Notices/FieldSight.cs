namespace ROzuredura;

/// <summary>Whether the player looks at the campaign's field: it is fought on, and no menu, talk or window lies over it.</summary>
internal static class FieldSight
{
    public static bool IsFree =>
        CompBattleController.Instance is { IsPlaying: true, IsActiveUI: true }
            && !CompBattleUIMenu.IsOpen
            && CompGUIChat.Instance is not { fullChatGo.ActiveSelf: true }
            && !CompGUIPop.IsActivePop && !JPop.IsPopWindowShow && !JPop.IsPopTalkingSceneShow;
}
