namespace ROzuredura;

public static class DataContentExtension
{
    /// <summary>None when the content is open. The level counts first.</summary>
    public static string? Get_LockMessage(this DataContent p_Content) =>
        p_Content.IsLockByGoddessLevel() ? JTableManager.Get_StringFormat(Str_LockContent_PlayerLevel, p_Content.SubTableItem!.goddessLevel)
        : p_Content.IsLockByComebackCount() ? JTableManager.Get_StringFormat(Str_LockContent_ComebackCount, p_Content.SubTableItem!.comebackCount)
        : null;

    /// <summary>Says what opens the content; false when it is open.</summary>
    public static bool Tell_Lock(this DataContent p_Content)
    {
        if (p_Content.Get_LockMessage() is not { } message) return false;
        Refusal.Pop_PlainText(message);
        return true;
    }
}
