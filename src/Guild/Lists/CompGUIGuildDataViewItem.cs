/*
 * Fills one guild's entry in a list from its data and keeps that data for the click handlers. Init
 * can be called again with another guild, as happens when pages turn. Texts and state groups that
 * may be null are skipped, so rankings and join lists can share it.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>A guild as others see it. What a template leaves out is not shown.</summary>
public sealed class CompGUIGuildDataViewItem : Component
{
    public required CompGUIGuildEmblemViewGroup emblemView;
    public required Text nameText;
    public Text? rankText, levelText, scoreText, memberCountText;
    public CompGUIStateGroup? joinTypeState, memberCountState, joinButtonState;

    public NetDataGuild netDataGuild { get; private set; } = new();

    /// <summary>
    /// The names serve as state keys, here and in the detail pop, so renaming one breaks the groups
    /// built on the old string.
    /// </summary>
    public enum JoinStateType { Join, Cancel, Disable }

    public void Init(NetDataGuild p_NetDataGuild, double p_ActScore, int p_Rank)
    {
        // Replaces the last guild, so a click acts on the one now shown.
        netDataGuild = p_NetDataGuild;
        joinButtonState?.Apply($"{Get_JoinState(p_NetDataGuild)}");
        emblemView.Init(p_NetDataGuild.emblem!);
        rankText?.text = JTableManager.Get_StringFormat(Str_Word_Rank, p_Rank);
        nameText.text = p_NetDataGuild.name;
        levelText?.text = p_NetDataGuild.guildLevel.ToString(CultureInfo.InvariantCulture);
        // Whole numbers with the separators of the player's culture: 12345 becomes 12,345 in
        // English.
        scoreText?.text = p_ActScore.ToString("n0", CultureInfo.CurrentCulture);
        memberCountText?.text = $"({p_NetDataGuild.memberCount}/{p_NetDataGuild.memberMaxCount})";
        // Reaching the limit already counts as full: 29 of 30 is not full, 30 of 30 is.
        memberCountState?.Apply(p_NetDataGuild.memberCount < p_NetDataGuild.memberMaxCount ? GuildUtil.StrNotFull : GuildUtil.StrFull);
        joinTypeState?.Apply($"{p_NetDataGuild.joinType}");
    }

    /// <summary>Whoever has asked to join can only take that back.</summary>
    public static JoinStateType Get_JoinState(NetDataGuild p_Guild) =>
        JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Guild>().joinWaitGuildUidList.Contains(p_Guild.uid) ? JoinStateType.Cancel
        : p_Guild.joinType == GuildJoinType.Lock ? JoinStateType.Disable : JoinStateType.Join;
}
