/*
 * Shows one player's Data in whatever controls a template has supplied. Set stores the record and
 * calls Refresh, which writes the player, the guild, the counts and the dragons in turn. The
 * controls may be null and are then passed over, so the same component serves list rows and cards.
 * Whoever changes data directly has to call Refresh himself.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>A player in a ranking, or alone on a card. Each part is shown where the template has it.</summary>
public sealed partial class CompGUIUserRankItem : Component, ISet<CompGUIUserRankItem.Data>
{
    public Text? levelAndNameText;
    public Image? challengeGradeImage;

    /// <summary>The guild's emblem takes the place of the grade.</summary>
    public bool hideOnGuildJoined;
    public ModelView? goddessShow3DPrefab;
    public Node? guildGo;
    public Text? guildNameText;
    public CompGUIGuildEmblemViewGroup? guildEmblem;
    public Text? guildContributionLevelText;
    public Text? rankText, highRankRatioText, bestStageText, bestRecordTimeText, bestDealText;
    public Text? leagueAndGroupText, dailySeasonWinPointText, top1CountText, daysAfterGraduationText;
    public CompElementGroup? charGroup;
    public GUIState? myState, othersState;
    public Data data;

    protected override void WhenCreated()
    {
        // Player and guild names come from records and may hold any characters, so these two texts
        // are set to show them as they stand.
        levelAndNameText?.Take_Literally();
        guildNameText?.Take_Literally();
    }

    public void Set(Data p_T)
    {
        data = p_T;
        Refresh();
    }

    public void Refresh()
    {
        (data.isMe ? myState : othersState)?.Apply();
        Refresh_Player();
        Refresh_Guild();
        rankText?.text = Format(Str_Word_Rank, data.rank);
        // Rank 5 of 200 gives 2.5; without a total the ratio is 0.
        highRankRatioText?.text = Format(Str_Word_Upperclass, data.HighRankRatio);
        bestStageText?.text = $"{JTableManager.Get_String(Str_Word_Stage)} {data.bestStageNum}";
        bestRecordTimeText?.text = $"({TimeUtil.Get_TimeString(data.bestRecordTime, TimeUtil.GetTimeStringType.Flexible_F1)})";
        bestDealText?.text = data.bestDeal.ToString("n0", CultureInfo.CurrentCulture);
        leagueAndGroupText?.text = data.leagueAndGroupName ?? "";
        dailySeasonWinPointText?.text = Format(Str_UI_RankingPvp_WinPointFormat, data.dailySeasonWinPoint);
        top1CountText?.text = Format(Str_Word_Count, data.top1Count);
        // Day zero is shown. Below zero the label is hidden, though its text is still written.
        daysAfterGraduationText?.Node.SetActive(data.daysAfterGraduation >= 0);
        daysAfterGraduationText?.text = Format(Str_UI_RankingPvp_HallOfFameRookieGraduation, data.daysAfterGraduation);
        Refresh_Dragons();
    }

    private void Refresh_Player()
    {
        // Hidden only when both hold: the flag is set and the player has a guild.
        challengeGradeImage?.Node.SetActive(!hideOnGuildJoined || !data.IsJoinGuild);
        challengeGradeImage?.sprite = ResourceManager.GetSprite_ChallengeGradeIcon(data.challengeGrade);
        levelAndNameText?.text = $"Lv.{data.level} {data.userName}";
        // A cloth that the table does not know gives null, which hides the figure; Show_Prefab is
        // then not called.
        SubTableItem_GoddessCloth? cloth = JTableManager.RootTable!.Get_SubTable<SubTable_GoddessCloth>().TryGet_Item(data.goddessClothId ?? "");
        goddessShow3DPrefab?.Node.SetActive(cloth != null);
        if (cloth != null) goddessShow3DPrefab?.Show_Prefab(cloth.prefabPath);
    }

    private void Refresh_Guild()
    {
        guildGo?.SetActive(data.IsJoinGuild);
        // Without a guild the name, level and emblem keep their former content, so they have to
        // lie inside guildGo, which has just been hidden.
        if (!data.IsJoinGuild) return;
        guildNameText?.text = data.guildName!;
        guildContributionLevelText?.text = Format(Str_UI_Guild_ContributionGrade, data.guildContributionLevel);
        // A guild may come without an emblem; its name is then shown alone.
        guildEmblem?.Node.SetActive(data.dataGuildEmblem != null);
        if (data.dataGuildEmblem != null) guildEmblem?.Init(data.dataGuildEmblem);
    }

    /// <summary>Leaves out dragons that this version of the game does not know.</summary>
    private void Refresh_Dragons()
    {
        SubTable_Character dragons = JTableManager.RootTable!.Get_SubTable<SubTable_Character>();
        // The filter runs before Fill, so an unknown dragon leaves no empty place. It also means
        // that Get_Item below is asked only for ids that were found, which is what its
        // null-forgiving mark relies on.
        charGroup?.Fill(
            [.. (data.charArray ?? []).Where(dragon => dragons.TryGet_Item(dragon.charId ?? "") != null)],
            (element, dragon) =>
            {
                CompGUICharIcon icon = element.Get<CompGUICharIcon>()!;
                icon.Set(dragons.Get_Item(dragon.charId)!);
                // Set is given only the dragon's table entry, so the awakening level is added
                // after it, and Refresh comes last to show both.
                icon.awakeningLevel = dragon.awakeningLevel;
                icon.Refresh();
            });
    }

    private static string Format(string p_StrId, object p_Value) => JTableManager.Get_StringFormat(p_StrId, p_Value);
}
