/*
 * Chooses one sentence to explain a lost duel. Describe tests the causes in a fixed order and the
 * first that applies wins: giving up, a much stronger opponent, the time, the elements, a narrow
 * defeat, and the formation when nothing else fits. Moving a test changes which cause is told when
 * several apply.
 */
namespace ROzuredura;

/// <summary>Says in a sentence why a fight was lost, from what weighed most.</summary>
internal static class MatchVerdict
{
    private const float MuchStronger = 1.15f, LittleLife = 0.25f;

    public static string Describe(Ally p_Good, Ally p_Evil, StageFailType p_FailType, bool p_IsGivenUp)
    {
        if (p_IsGivenUp) return JTableManager.Get_String(Str_UI_Match_GivenUp);
        // At least 1 below the line, so that a team without power can't cause a division by zero.
        float ratio = p_Evil.PowerAmount / Math.Max(1, p_Good.PowerAmount);
        // The surplus is told in percent: a ratio of 1.3 gives 30, while 1.15 itself is not yet
        // enough.
        if (ratio > MuchStronger) return JTableManager.Get_StringFormat(Str_UI_Match_Stronger, (ratio - 1) * 100);
        if (p_FailType == StageFailType.TimeOver) return JTableManager.Get_String(Str_UI_Match_TimeOver);
        if (Find_Weakness(p_Good, p_Evil) is { } weakness) return weakness;
        List<PartyMember> others = p_Evil.Get_PartyMember_List();
        // The fallen count as nothing, but those who never came onto the field count with their
        // hp. A share of 0.15 is told as 15, and a tiny one as 1.
        float left = others.Sum(static member => member.isSpawned && member.aliveStatus != AliveStatus.Alive ? 0 : member.hp)
            / Math.Max(1, others.Sum(static member => member.maxHp));
        return left < LittleLife ? JTableManager.Get_StringFormat(Str_UI_Match_Close, Math.Max(1, left * 100)) : JTableManager.Get_String(Str_UI_Match_Formation);
    }

    /// <summary>Of all elements that hurt the player's more, the one that did most.</summary>
    private static string? Find_Weakness(Ally p_Good, Ally p_Evil)
    {
        SubTable_Attribute attributes = JTableManager.RootTable!.Get_SubTable<SubTable_Attribute>();
        List<PartyMember> mine = p_Good.Get_PartyMember_List(), theirs = p_Evil.Get_PartyMember_List();
        (string Strong, string Weak)[] against = [.. MatchUp.Get_Advantages(theirs, mine)];
        // Elements are blamed only if the opponent has strictly more advantages; two against two
        // gives null. Past this line there is at least one pair, which MaxBy needs.
        if (against.Length <= MatchUp.Get_Advantages(mine, theirs).Count()) return null;
        (string strong, string weak) = against.MaxBy(pair =>
            theirs.Where(member => member.subTableItem.mainAttributeId == pair.Strong).Sum(static member => member.totalRealDamage));
        return JTableManager.Get_StringFormat(
            Str_UI_Match_Element, attributes.Get_Item(strong)!.AttributeName1, attributes.Get_Item(weak)!.AttributeName1);
    }
}
