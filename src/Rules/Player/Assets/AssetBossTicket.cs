/*
 * A countable asset that only narrows its table row's type.
 */
namespace ROzuredura;

public sealed class AssetBossTicket : AssetCountable
{
    public new SubTableItem_AssetBossTicket SubTableItem => (SubTableItem_AssetBossTicket)base.SubTableItem;
}
