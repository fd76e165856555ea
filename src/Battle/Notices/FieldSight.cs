namespace ROzuredura;

/// <summary>Whether the player looks at the campaign's field.</summary>
internal static class FieldSight
{
    /// <summary>It is fought on, and nothing big lies over it.</summary>
    public static bool IsFree => CompBattleController.Instance is { IsPlaying: true, IsActiveUI: true }
        && !CompGUIPop.IsActivePop && !TakesPlace.IsAny(Weight.Celebration);

    /// <summary>A boss is fought, and wants to be looked at.</summary>
    public static bool HasBoss =>
        CompBattleController.Instance?.Get_Ally(AllyFlagsType.Evil)?.Get_PartyMemberCount_ByCharacterType(CharacterType.Boss) > 0;

    /// <summary>The player has opened something else, or is asked something. What the field wants to show him can wait.</summary>
    public static bool IsCovered => CompGUIPop.IsActivePop || TakesPlace.IsAny(Weight.Screen);
}
