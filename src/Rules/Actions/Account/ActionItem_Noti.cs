/*
 * Changes the keys on one red dot: it adds the given keys, then clears the dot's own keys or those
 * in its children, as the two flags ask. The inputs are public fields because the action is
 * serialized and run again from them.
 */
namespace ROzuredura;

/// <summary>Adds or clears the reasons for which a red dot is lit.</summary>
public sealed class ActionItem_Noti : ClientActionItem
{
    public string notiInfoId = "";
    public List<string> addKeys = [];
    public bool clearKey;
    public bool clearKeyInChildren;
    public long uid;

    public static ActionItem_Noti Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_NotiInfoId, bool p_ClearKey,
        bool p_ClearKeyInChildren, params string[] p_AddKeys) =>
        Start(
            new ActionItem_Noti
            {
                notiInfoId = p_NotiInfoId, clearKey = p_ClearKey, clearKeyInChildren = p_ClearKeyInChildren,
                addKeys = [.. p_AddKeys],
            },
            p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        SubPlayerData_Abstract_Noti noti = playerData.SubPlayerData_Noti;
        // An unknown dot is refused here, before a key is touched.
        if (noti.Get_NotiInfo(notiInfoId) == null) return Fail();
        // Adding comes first, so a call that also asks for clearing clears last.
        if (addKeys.Count > 0) noti.Apply_AddKey(notiInfoId, [.. addKeys]);
        if (clearKey) noti.Apply_ClearKey(notiInfoId);
        if (clearKeyInChildren) noti.Apply_ClearKeyOnlyInChildren(notiInfoId);
        return Success();
    }
}
