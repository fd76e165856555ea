namespace ROzuredura;

/// <summary>Who the player is to the platform.</summary>
public sealed class DozaAuthRequest
{
    public long dozaPlayerId;
    public string dozaDid = "";
    public string dozaToken = "";
    public string dozaProviderId = "";
    public string dozaGooglePlayerIdAuthCode = "";
    public string dozaServerZone = "";
}
