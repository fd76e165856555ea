namespace ROzuredura;

public static class GuildMemberExtension
{
    /// <summary>What hatches from everybody's eggs.</summary>
    private const string CommonLeader = "dragon_common_04";

    /// <summary>The dragon that he is proudest of: the rarest, as far grown as it can be. Newcomers have only common ones.</summary>
    public static SubTableItem_Character? Get_Leader(this NetDataTeamPreset? p_Team)
    {
        var dragons = JTableManager.RootTable!.Get_SubTable<SubTable_Character>();
        return (p_Team?.netDataCharacter_List ?? []).Select(dragon => dragons.Get_Item(dragon.characterId)).OfType<SubTableItem_Character>()
            .MaxBy(static row => (row.rarityId, row.starCount)) ?? dragons.TryGet_Item(CommonLeader);
    }
}
