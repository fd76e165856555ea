using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>An action that plays a content of the game, which the player's guild and the stack bonus count.</summary>
public abstract class ContentActionItem : ClientActionItem
{
    [XmlIgnore] public int prevGuildContributionLevel;
    [XmlIgnore] public long prevGuildContributionExp;
    [XmlIgnore] public long addedGuildContributionExp;
    /// <summary>None when the guild pays nothing, or nothing more today.</summary>
    [XmlIgnore] public List<Asset>? addedGuildRewardAssets;
    [XmlIgnore] public Dictionary<string, (int prevPoint, int addPoint)> stackPointChangeInfoDic = [];

    protected void Apply_GuildReward(string p_ContentId)
    {
        var guild = Get<SubPlayerData_Guild>();
        // What the first minute of a day brings is not yesterday's any more.
        guild.MissionTicket.Apply_Refresh(actionDateTime);
        prevGuildContributionLevel = guild.contributionLevel;
        prevGuildContributionExp = guild.contributionExp;
        if (!guild.CanGetRewardByContent(p_ContentId)) return;

        guild.Apply_Add_ContentRewardGetCount(p_ContentId, 1);
        guild.Apply_Add_RewardByContent(p_ContentId, out addedGuildContributionExp, out addedGuildRewardAssets);
        guild.Apply_Refresh_MarathonRewardNoti();
    }

    protected void Apply_StackBonus(StackBonusTermsType p_TermsType) =>
        Get<SubPlayerData_StackBonus>().Apply_TryAddByTerms(p_TermsType, 1, out stackPointChangeInfoDic);
}
