/*
 * Moves the campaign to the chosen world at the start stage the campaign gives for it, and clears
 * the request to choose. The special rewards of milestones up to that stage are then added, since
 * they will not be played through.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>After a comeback the player chooses the world to start again in.</summary>
public sealed class ActionItem_Campaign_WorldSelect : ClientActionItem
{
    private const int FirstMilestone = 2499, MilestoneStep = 100;

    public string worldId = "";
    /// <summary>The special rewards of the milestones that the start jumps over.</summary>
    [XmlIgnore] public List<Asset> addedAssets = [];

    public static ActionItem_Campaign_WorldSelect Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_WorldId) =>
        Start(new ActionItem_Campaign_WorldSelect { worldId = p_WorldId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        int start = Campaign.Get_StartStageIndex(worldId);
        // Both checks come before the first change, so an unknown world leaves the request to
        // choose standing.
        if (Campaign.Get_DataWorldSuccess(worldId) == null || Table.Get_StageTotalInfo(worldId, start) == null) return Error();

        Campaign.Apply_NeedWorldSelect(false);
        Campaign.Apply_CurrentWorld(worldId);
        Campaign.Apply_CurrentStage(start);
        // The start stage itself is included. A start of 2650 pays for 2499 and 2599, and one
        // below 2499 pays nothing.
        for (int i = FirstMilestone; i <= start; i += MilestoneStep) addedAssets.AddRange(Apply_Add(Campaign.Apply_Pass_SpecialReward(worldId, i)));
        addedAssets = [.. addedAssets.Merge(false)];
        actionLog = new Log { worldId = worldId, startStageIndex = start };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string worldId = "";
        public int startStageIndex;
    }
}
