/*
 * Changes the level of one cloth, then brings abilities and total stats up to date with it.
 */
namespace ROzuredura;

/// <summary>Raises or lowers a cloth of the goddess.</summary>
public sealed class CheatActionItem_GoddessCloth_AddLevel : CheatActionItem
{
    public string goddessClothId = "";
    public int addCount;

    public static CheatActionItem_GoddessCloth_AddLevel Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_GoddessClothId, int p_AddCount) =>
        Start(new CheatActionItem_GoddessCloth_AddLevel { goddessClothId = p_GoddessClothId, addCount = p_AddCount }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var clothes = Get<SubPlayerData_GoddessCloth>();
        if (clothes.Get_DataCloth(goddessClothId) is not { } cloth) return Error();
        // Summing as long keeps a huge count from overflowing before the clamp. Level 3 with -5
        // becomes 0.
        cloth.level = (int)Math.Clamp((long)cloth.level + addCount, 0, cloth.SubTableItem.maxLevel);
        // Abilities are rebuilt before the stat change is announced, so listeners read new values.
        clothes.Refresh_Abilities();
        Characters.Invoke_TotalStatChaned();
        return Success();
    }
}
