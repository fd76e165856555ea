using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Splits a team of another mode into the two teams of a league.</summary>
public abstract class CopyDeckActionItem : ClientActionItem
{
    public string teamPresetId = "";
    [XmlIgnore] public FailType failType;

    public enum FailType { InvalidTeamPreset }

    /// <summary>The first members make the first team. False when there are not exactly enough for both.</summary>
    protected bool Apply_Copy(DataTeamPreset p_Team, ModeId p_ModeId, string p_FirstPresetId, string p_SecondPresetId)
    {
        int size = Characters.Get_UncommonEnterMaxCount(p_ModeId);
        List<string> members = p_Team.CharacterId_List;
        if (members.Count != size * 2) return false;
        Apply_Fill(p_ModeId, p_FirstPresetId, members[..size]);
        Apply_Fill(p_ModeId, p_SecondPresetId, members[size..]);
        return true;
    }

    /// <summary>One member after the other, and whoever hears of saved teams hears of each.</summary>
    private void Apply_Fill(ModeId p_ModeId, string p_TeamPresetId, List<string> p_Members)
    {
        for (int i = 1; i <= p_Members.Count; i++) Characters.Apply_Save_Team(p_ModeId, p_TeamPresetId, p_Members[..i]);
    }
}
