/*
 * Hands out the game tables and the strings for the requested language, both obtained from
 * World.Tables in encoded form.
 */
namespace ROzuredura.Server;

internal sealed class Page_GetTable : Page<GetTableRequest, GetTableResponse>
{
    public override PageKind Kind => PageKind.Open;

    protected override GetTableResponse Answer(Session p_Session, GetTableRequest p_Request) => new()
    {
        tableEncoded = p_Session.World.Tables.Get_Encoded(),
        stringTableEncoded = p_Session.World.Tables.Get_EncodedStrings(p_Request.language),
    };
}
