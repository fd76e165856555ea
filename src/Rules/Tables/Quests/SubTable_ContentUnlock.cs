/*
 * Decides whether a piece of content is open to a player from two minimums, goddess level and
 * comeback count. Both have to be met.
 */
namespace ROzuredura;

public sealed class SubTable_ContentUnlock : SubTable<string, SubTableItem_ContentUnlock>;

/// <summary>
/// Does not derive from SubTableItem, so SubTable.Contract passes over these rows and they have no
/// table to look things up in.
/// </summary>
public sealed class SubTableItem_ContentUnlock
{
    public string contentId = "";
    public int goddessLevel;
    public int comebackCount;
    public List<string> disableNotiInfoId_List = [];

    public bool IsUnlock(int p_GoddessLevel, int p_ComebackCount) => !IsLock(p_GoddessLevel, p_ComebackCount);

    /// <summary>
    /// One unmet minimum is enough to lock. With minimums 10 and 1, a player at level 10 with no
    /// comeback stays locked; reaching a minimum exactly counts as met.
    /// </summary>
    public bool IsLock(int p_GoddessLevel, int p_ComebackCount) => IsLockByGoddessLevel(p_GoddessLevel) || IsLockByComebackCount(p_ComebackCount);

    public bool IsLockByGoddessLevel(int p_GoddessLevel) => p_GoddessLevel < goddessLevel;

    public bool IsLockByComebackCount(int p_ComebackCount) => p_ComebackCount < comebackCount;
}

public sealed class SubTableParser_ContentUnlock : SubTableParser<string, SubTableItem_ContentUnlock>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("ContentId");

    protected override SubTableItem_ContentUnlock Create(string p_Key, TableRow p_Row) => new()
    {
        contentId = p_Key,
        goddessLevel = p_Row.Int("GoddessLevel"),
        comebackCount = p_Row.Int("ComebackCount"),
        disableNotiInfoId_List = p_Row.Strings("DisableNotiInfoId_{0}", 3),
    };
}
