/*
 * Sets the flag that the review request was used. It fails when the flag is already set or the
 * player's level is below the configured one, so a second run changes nothing.
 */
namespace ROzuredura;

/// <summary>The player was asked once to review the game.</summary>
public sealed class ActionItem_ReviewRecommand : ClientActionItem
{
    public static ActionItem_ReviewRecommand Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_ReviewRecommand(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var basic = Get<SubPlayerData_Basic>();
        if (basic.usedRecommandReview || basic.Level < Table.Get_ConfigInt(ConfigId.ReviewRecommandPopupPlayerLevel)) return Fail();
        basic.usedRecommandReview = true;
        return Success();
    }
}
