/*
 * Fills the result view with the final rank, the league that was left and the league that follows.
 * Set looks up both ids in the league table and handles the two sides separately, so one unknown
 * id does not keep the other side from being shown.
 */
namespace ROzuredura;

/// <summary>The league that the player leaves and the one that takes him.</summary>
public sealed class CompGUILeagueResult : Component
{
    public Image? prevLeagueImage, nextLeagueImage;
    public Text? prevLeagueNameText, prevRankNumText, nextLeagueNameText, startLeagueMessageText;
    public LocalizedFormatter startLeagueMessageFormatter = new();

    public void Set(int p_PrevRankNum, string? p_PrevLeagueId, string? p_NextLeagueId)
    {
        SubTable_RankingPVPLeague leagues = JTableManager.RootTable!.Get_SubTable<SubTable_RankingPVPLeague>();
        // The number is printed as it comes, so a caller that holds an index from zero has to add
        // one first.
        prevRankNumText?.text = JTableManager.Get_StringFormat(Str_Word_Rank, p_PrevRankNum);
        if (leagues.TryGet_Item(p_PrevLeagueId ?? "") is { } previous)
        {
            prevLeagueImage?.sprite = ResourceManager.Get_Sprite(previous.leagueIconSpriteName);
            prevLeagueNameText?.text = previous.StrName;
        }
        // Without a row for the next league its crest, name and message keep what they showed
        // before.
        if (leagues.TryGet_Item(p_NextLeagueId ?? "") is not { } next) return;
        nextLeagueImage?.sprite = ResourceManager.Get_Sprite(next.leagueIconSpriteName);
        nextLeagueNameText?.text = next.StrName;
        startLeagueMessageText?.text = startLeagueMessageFormatter.LocalizedFormat(next.StrName);
    }
}
