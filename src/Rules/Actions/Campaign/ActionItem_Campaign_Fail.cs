/*
 * Books a lost campaign battle and moves the party back. Run notes the stage first, applies the
 * failure, and then sets a lower current stage, so both the fall and the log start from the stage
 * where the party lost.
 */
namespace ROzuredura;

/// <summary>The party has lost and falls back some stages.</summary>
public sealed class ActionItem_Campaign_Fail : ClientActionItem
{
    /// <summary>How long the party lasted, in tenths of a second.</summary>
    public short multipliedDuration;

    public static ActionItem_Campaign_Fail Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, short p_MultipliedDuration) =>
        Start(new ActionItem_Campaign_Fail { multipliedDuration = p_MultipliedDuration }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        int failed = Campaign.CurrentStageIndex;
        Campaign.Apply_LastCampaignDoneTime(actionDateTime);
        Campaign.Apply_Fail();
        // The lower bound is 0: with a fall of 5 stages, a loss at 120 leads to 115 and a loss at
        // 3 leads to 0.
        Campaign.Apply_CurrentStage(Math.Max(failed - Table.Get_ConfigInt(ConfigId.CampaignMode_FailBackToStageCount), 0));
        actionLog = new Log { worldId = Campaign.CurrentWorldId, failStageIndex = failed };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string worldId = "";
        public int failStageIndex;
    }
}
