/*
 * Runs one experience step for a dragon through the player action, at the current UTC time, and
 * turns a failure into a localized text that pops up. The action goes back to the caller either
 * way, so the caller can still read from its result whether the dragon has grown.
 */
namespace ROzuredura;

/// <summary>Teaches a dragon one step of a level, and tells the player when that is not possible.</summary>
internal static class DragonLesson
{
    public static ActionItem_Character_ExpStepUp Run(DataCharacter p_Dragon)
    {
        ActionItem_Character_ExpStepUp action = ActionItem_Character_ExpStepUp.Run(
            JPlayerDataManager.MyPlayerData, JTimer.Get_UTCNow(), p_Dragon.characterId);
        if (action.actionResultType == ActionResultType.Fail)
            Refusal.Pop_Text(Get_Message(action.failType, p_Dragon.DataEvolSet));
        return action;
    }

    /// <summary>
    /// The level limit text alone takes an argument, the goddess level asked of the dragon's line.
    /// The last arm keeps a fail type without a text of its own from throwing.
    /// </summary>
    private static string Get_Message(ActionItem_Character_ExpStepUp.FailType p_FailType, DataEvolutionSet p_Line) => p_FailType switch
    {
        ActionItem_Character_ExpStepUp.FailType.MaxLevel => JTableManager.Get_String(Str_FailMsgDragonLevelUp_MaxLevel),
        ActionItem_Character_ExpStepUp.FailType.LimitLevel =>
            JTableManager.Get_StringFormat(Str_FailMsgLevelUp_IsNotEnoughPlayerLevel, p_Line.Get_GoddessLevelForLevelLimitRelease()),
        ActionItem_Character_ExpStepUp.FailType.NotEnoughCost => JTableManager.Get_String(Str_FailMsgLevelUp_IsNotEnoughCost),
        _ => "",
    };
}
