namespace ROzuredura;

public sealed partial class CompGUIWindow_UncommonDragonManage
{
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

    public enum StateType { Normal, EditDeck, Length }

    /// <summary>What a refresh draws anew.</summary>
    public readonly record struct RefreshFlag(bool deck = false, bool evolSet = false, bool teamPower = false)
    {
        public static RefreshFlag True => new(true, true, true);
        public static RefreshFlag False => default;
    }
}
