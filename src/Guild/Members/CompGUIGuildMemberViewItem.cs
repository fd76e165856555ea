/*
 * Fills one row of a member list, or of the letters at the door, from a member's record. Init
 * writes the record into the texts, pictures and mark and ends with SetActivityScore; the group
 * then calls SetActivityScore again, with a score that counts as 0 when it stems from another
 * season. Fields that may be null are passed over when a template has not set them.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Somebody in the guild, or at its door. What a template leaves out is not shown.</summary>
public sealed class CompGUIGuildMemberViewItem : Component
{
    public const string Checked = "Checked", NonChecked = "NonChecked";

    public required Text nameText, levelText;
    public required Image emblemImage;
    public Text? contributionLevelText, masterText, activityScoreText, activityScoreRateText;
    public Image? activityScoreRateProgressBar;
    public CompGUIStateGroup? checkBoxComp;

    /// <summary>The dragon that goes first.</summary>
    public CompGUICharIcon? leader;

    /// <summary>Seen beside the guild's master only.</summary>
    public Node? crown;

    public NetDataGuildMember netDataGuildMember { get; private set; } = new();
    public long playerUid => netDataGuildMember.playerUid;

    public void Init(NetDataGuildMember p_NetDataGuildMember, long p_GuildActivityScore, bool p_IsChecked = false)
    {
        // Kept whole, as the row's buttons read the record and playerUid only when they are
        // clicked.
        netDataGuildMember = p_NetDataGuildMember;
        Table table = JTableManager.RootTable!;
        contributionLevelText?.text = JTableManager.Get_StringFormat(Str_UI_Guild_ContributionGrade, p_NetDataGuildMember.contributionLevel);
        emblemImage.sprite = ResourceManager.GetSprite_ChallengeGradeIcon(
            table.Get_SubTable<SubTable_GoddessChallengeGrade>().Get_ChallengeGrade(p_NetDataGuildMember.playerLevel));
        bool isMaster = p_NetDataGuildMember.roleType == GuildRoleType.Owner;
        masterText?.text = isMaster ? $"[{JTableManager.Get_String(Str_UI_Guild_GuildMaster)}]" : "";
        crown?.SetActive(isMaster);
        levelText.text = p_NetDataGuildMember.playerLevel.ToString(CultureInfo.InvariantCulture);
        nameText.text = p_NetDataGuildMember.playerName;
        if (p_NetDataGuildMember.netDataTeamPreset.Get_Leader() is { } dragon) leader?.Set(dragon);
        leader?.Refresh();
        checkBoxComp?.Apply(p_IsChecked ? Checked : NonChecked);
        SetActivityScore(p_NetDataGuildMember.activityScore_CurrentSeason, p_GuildActivityScore);
    }

    /// <summary>What he has done this week, and which part of the guild's work that is.</summary>
    public void SetActivityScore(long p_PlayerActivityScore, long p_GuildActivityScore)
    {
        // The first test keeps out zero and negative scores, and the second divides only when the
        // guild's score is the larger, so the divisor is above 0. For 1 of 3 the share is 0.3333,
        // shown as 33.33 with the bar a third full; 5 of 0 gives 1, thus 100.
        double share = p_PlayerActivityScore <= 0 ? 0
            : p_PlayerActivityScore < p_GuildActivityScore ? Math.Round((double)p_PlayerActivityScore / p_GuildActivityScore, 4) : 1;
        activityScoreText?.text = p_PlayerActivityScore.ToString("n0", CultureInfo.CurrentCulture);
        activityScoreRateText?.text = (share * 100).ToString("0.##", CultureInfo.CurrentCulture);
        activityScoreRateProgressBar?.fillAmount = (float)share;
    }
}
