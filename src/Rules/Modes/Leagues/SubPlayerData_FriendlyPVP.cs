/*
 * Keeps the latest friendly battles, oldest first, and builds the player's deck from the two
 * friendly presets.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Battles against players of one's own choice.</summary>
public sealed class SubPlayerData_FriendlyPVP : SubPlayerData
{
    private const int MaxRecordCount = 20;
    private const int NeedCharacterCount = 3;

    public List<DataBattleRecord> dataBattleRecord_List = [];
    public bool copiedTeamPreset;
    [XmlIgnore] public NetDataPVPDeck? opponentNetDataPVPDeck;

    public event Action<DataBattleRecord>? OnRecordAdded;

    public override void SetInitialData() { }

    public override void Contract_Data() { }

    public void Apply_Add_Record(DataBattleRecord p_Record)
    {
        dataBattleRecord_List.Add(p_Record);
        // One record comes in at a time, so dropping one is enough: the 21st pushes out the first.
        // The event follows the trim, so listeners see the final list.
        if (dataBattleRecord_List.Count > MaxRecordCount) dataBattleRecord_List.RemoveAt(0);
        OnRecordAdded?.Invoke(p_Record);
    }

    public bool IsEnoughTeamPresetCount() =>
        playerData.HasTeamPresetCount(NeedCharacterCount, TeamPresetId.FriendlyPVP_0, TeamPresetId.FriendlyPVP_1);

    /// <summary>
    /// Returns null when the presets fall short, whereas Create_NetDataPVPDeck builds without that
    /// check.
    /// </summary>
    public NetDataPVPDeck? CheckAndCreate_NetDataPVPDeck() => IsEnoughTeamPresetCount() ? Create_NetDataPVPDeck() : null;

    public NetDataPVPDeck Create_NetDataPVPDeck() => playerData.Create_NetDataPVPDeck(TeamPresetId.FriendlyPVP_0, TeamPresetId.FriendlyPVP_1);
}
