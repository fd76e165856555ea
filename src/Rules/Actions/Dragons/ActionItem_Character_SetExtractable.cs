/*
 * Flips the flag that the extraction action checks before it takes a stage apart.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Locks a stage against extraction, or unlocks it.</summary>
public sealed class ActionItem_Character_SetExtractable : ClientActionItem
{
    public string charId = "";
    [XmlIgnore] public FailType failType;

    public enum FailType { MaxLevel, NotEnoughCost }

    public static ActionItem_Character_SetExtractable Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_CharId) =>
        Start(new ActionItem_Character_SetExtractable { charId = p_CharId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Characters.Get_DataCharacter(charId) is not { } stage) return Error();
        // The request carries no wanted state, so the result depends on the current one: sending
        // the action twice brings the stage back to where it was.
        stage.Apply_Set_Extractable(!stage.isExtractable);
        return Success();
    }
}
