namespace ROzuredura;

/// <summary>An account of the sign-in that came before <see cref="AuthV4"/>.</summary>
public sealed class Account(DozaReply p_Record)
{
    public string vid = p_Record.Text("vid");
    public string uid = p_Record.Text("uid");
    public string did = p_Record.Text("did");
    public string accessToken = p_Record.Text("accessToken");

    public override string ToString() => $"Account {{ vid = {vid}, uid = {uid}, did = {did}, accessToken = {AuthV4.Mask} }}\n";
}
