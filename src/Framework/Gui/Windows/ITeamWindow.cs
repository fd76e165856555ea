namespace ROzuredura;

/// <summary>The player's dragons, as whoever sends him there for a team knows them.</summary>
public interface ITeamWindow
{
    /// <summary>It will open with that team.</summary>
    void Show_Team(ModeId p_ModeId, string p_TeamPresetId);

    /// <summary>It will open to change that team. Some lines of dragons may not join it, and say why.</summary>
    void Edit_Team(ModeId p_ModeId, string p_TeamPresetId, IEnumerable<string> p_ExcludedEvolSetIds, string p_ExcludedStrId);
}
