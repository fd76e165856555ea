/*
 * Passes the positions of the party in one world to Apply_Save_TeamPosition, which does the
 * storing.
 */
namespace ROzuredura;

/// <summary>Stores where the campaign party stands in a world.</summary>
public sealed class ActionItem_Character_SavePosition : ClientActionItem
{
    public string worldId = "";
    public List<CharacterPositionInfo> characterPositionInfo_List = [];

    /// <summary>
    /// The list is copied into the action, so entries that the caller adds or removes later do not
    /// change what is stored.
    /// </summary>
    public static ActionItem_Character_SavePosition Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_WorldId, List<CharacterPositionInfo> p_CharacterPositionInfo_List) =>
        Start(
            new ActionItem_Character_SavePosition { worldId = p_WorldId, characterPositionInfo_List = [.. p_CharacterPositionInfo_List] },
            p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        Characters.Apply_Save_TeamPosition(worldId, characterPositionInfo_List);
        return Success();
    }
}
