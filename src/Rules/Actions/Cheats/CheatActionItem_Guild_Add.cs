/*
 * Raises the guild contribution experience and the season's activity score by the amounts given.
 * The static Run fills the action and hands it to Start; the override changes the guild data once
 * Init_Run lets it through.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Adds to what the player did for the guild.</summary>
public sealed class CheatActionItem_Guild_Add : CheatActionItem
{
    public long addContributionExp;
    public long addActivityScore;
    [XmlIgnore] public long addedContributionExp;

    public static CheatActionItem_Guild_Add Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, long p_AddContributionExp, long p_AddActivityScore) =>
        Start(
            new CheatActionItem_Guild_Add { addContributionExp = p_AddContributionExp, addActivityScore = p_AddActivityScore },
            p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var guild = Get<SubPlayerData_Guild>();
        // Zero skips the call and leaves addedContributionExp at 0; otherwise the guild reports
        // there what it added.
        if (addContributionExp != 0) guild.Apply_Add_ContributionExp(addContributionExp, out addedContributionExp);
        guild.activityScore_CurrentSeason += addActivityScore;
        return Success();
    }
}
