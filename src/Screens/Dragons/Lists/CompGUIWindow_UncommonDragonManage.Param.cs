/*
 * Holds what the window is opened with: the team, the mode, and who may not join. Show_Team and
 * Edit_Team put a new Param in place of the old one, so no exclusion from an earlier opening
 * remains.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_UncommonDragonManage : ITeamWindow
{
    public void Show_Team(ModeId p_ModeId, string p_TeamPresetId) => param = new(p_ModeId, p_TeamPresetId);

    /// <summary>
    /// The ids are copied into a new set, so later changes to the caller's collection do not reach
    /// the window.
    /// </summary>
    public void Edit_Team(ModeId p_ModeId, string p_TeamPresetId, IEnumerable<string> p_ExcludedEvolSetIds, string p_ExcludedStrId) =>
        param = new(p_ModeId, p_TeamPresetId)
        {
            stateType = StateType.EditDeck, unusableEvolSetIdHashSet = [.. p_ExcludedEvolSetIds], unusableMessageStrId = p_ExcludedStrId,
        };

    /// <summary>Whose team is shown, and who may not join it.</summary>
    public sealed class Param(ModeId p_ModeId = ModeId.Campaign, string p_TeamPresetId = "")
    {
        public ModeId modeId = p_ModeId;
        public string teamPresetId = p_TeamPresetId;
        public bool openPopBooks;
        public StateType stateType;
        public string unusableAttributeId = "";
        public HashSet<string> unusableEvolSetIdHashSet = [];

        /// <summary>Tells why, on the lines that this set holds.</summary>
        public string unusableMessageStrId = "";
    }

    /// <summary>
    /// Refresh applies these names as keys of stateGroup, so renaming Normal or EditDeck means
    /// renaming its key too.
    /// </summary>
    public enum StateType { Normal, EditDeck, Length }

    /// <summary>What a refresh draws anew.</summary>
    public readonly record struct RefreshFlag(bool deck = false, bool evolSet = false, bool teamPower = false)
    {
        public static RefreshFlag True => new(true, true, true);
        public static RefreshFlag False => default;
    }
}
