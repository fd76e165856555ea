namespace ROzuredura;

/// <summary>One side of a fight between players: who it is, its teams, and how many of them have fallen.</summary>
public sealed class AllyInfo
{
    public Text[] playerNameTextArray = [], playerRankNumTextArray = [];

    /// <summary>A flag for each team. "On" while it can still come.</summary>
    public Node[] pointGoArray = [];
    public Vector3 formationPos;
    public Quaternion formationRot = Quaternion.Identity;
    public int rankIndex;
    public NetDataPVPDeck? netDataPVPDeck;

    /// <summary>The team that fights now, which is also how many have fallen.</summary>
    public int teamPresetIndex;

    /// <summary>How each team stands.</summary>
    public readonly List<string> formationId_List = [];

    public void Refresh_Point()
    {
        for (int i = 0; i < pointGoArray.Length; i++) pointGoArray[i].Get<CompGUIStateGroup>()!.Apply(i < teamPresetIndex ? "Off" : "On");
    }
}
