/*
 * Goes through the contents and opens those still locked, announcing each one.
 */
namespace ROzuredura;

/// <summary>Opens every feature of the game.</summary>
public sealed class CheatActionItem_Content_UnlockAll : CheatActionItem
{
    public static CheatActionItem_Content_UnlockAll Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new CheatActionItem_Content_UnlockAll(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        foreach (DataContent content in Get<SubPlayerData_Content>()._dataContent_Dic.Values)
        {
            // Contents already open are skipped, so their unlock is not announced twice.
            if (content.isUnlock) continue;
            // Set before the announcement, so listeners find it open.
            content.isUnlock = true;
            content.Invoke_Unlock();
            content.Apply_Refresh_DisableNoti();
        }
        return Success();
    }
}
