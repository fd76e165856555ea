/*
 * Shows the player's own data of an artifact in a popup: opening by id looks it up and passes it
 * to the overload that keeps it, shows the node and sets the views.
 */
namespace ROzuredura;

/// <summary>What the player already has of something on the table.</summary>
public sealed class CompGUIPop_ArtifactInfo : Component
{
    public Node[] currentArtifactInfoViewArray = [];
    public required Button closeButton;
    public DataArtifact? dataArtifact;

    protected override void WhenCreated() => closeButton.onClick.Add(OnCloseButtonClicked);

    public void Open(DataArtifact p_DataArtifact)
    {
        dataArtifact = p_DataArtifact;
        Node.SetActive(true);
        foreach (Node view in currentArtifactInfoViewArray) view.Set(p_DataArtifact);
    }

    public void Open(string p_ArtifactId)
    {
        // An artifact that the player has no data for is passed over, and the popup stays as it
        // was.
        if (JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Artifact>().Get_DataArtifact(p_ArtifactId) is { } artifact) Open(artifact);
    }

    public void OnCloseButtonClicked() => Node.SetActive(false);
}
