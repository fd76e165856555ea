/*
 * Carries the data of one fight and copies it to the widgets of its row. The owner fills the plain
 * fields first and calls Refresh last, since setting a field alone changes nothing on screen.
 * Widgets that are null are skipped.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>One past fight: who it was, where he stood, and what it brought.</summary>
public sealed partial class CompGUIBattleRecordItem : Component
{
    public Image? playerIconImage, leagueIconImage;
    public CompGUIGuildEmblemViewGroup? guildEmblem;
    public Text? rankText, levelAndNameText, winPointText;
    public CompGUIStateGroup? stateGroup, dimStateGroup;

    /// <summary>Its place among the player's records.</summary>
    public int index;
    public Sprite? playerIcon, leagueIcon;
    public DataGuildEmblem? dataGuildEmblem;
    public int rankNum, level, winPoint;
    public string rankFormat = "{0}", userName = "";
    public bool isWin, isCurrentSeason;

    /// <summary>
    /// The text contains a name chosen by a player, so it is not to be read as markup.
    /// </summary>
    protected override void WhenCreated() => levelAndNameText?.Take_Literally();

    public void Refresh()
    {
        playerIconImage?.sprite = playerIcon;
        // Emblem and portrait exclude each other: with emblem data the portrait is hidden, without
        // it the emblem is.
        playerIconImage?.Node.SetActive(dataGuildEmblem == null);
        guildEmblem?.Node.SetActive(dataGuildEmblem != null);
        if (dataGuildEmblem != null) guildEmblem?.Init(dataGuildEmblem);
        leagueIconImage?.sprite = leagueIcon;
        rankText?.text = string.Format(CultureInfo.CurrentCulture, rankFormat, rankNum);
        levelAndNameText?.text = $"Lv.{level} {userName}";
        winPointText?.text = $"+{winPoint}";
        stateGroup?.Apply(isWin ? "Win" : "Lose");
        // The names run opposite to the flag, because "Enable" switches on the veil over past
        // fights.
        dimStateGroup?.Apply(isCurrentSeason ? "Disable" : "Enable");
    }
}
