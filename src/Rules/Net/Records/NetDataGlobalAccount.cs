namespace ROzuredura;

/// <summary>One account of the same platform identity in one server region.</summary>
public sealed class NetDataGlobalAccount
{
    public string serverCode = "";
    public long uid;
    public DateTime lastLogInUTCDateTime;
}
