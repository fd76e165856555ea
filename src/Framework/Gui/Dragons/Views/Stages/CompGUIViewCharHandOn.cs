namespace ROzuredura;

/// <summary>Hands the dragon's rarity to the views beside it.</summary>
public sealed class CompGUIViewCharRarity : CompGUIView<DataCharacter>
{
    protected override void Show(DataCharacter p_Data)
    {
        if (p_Data.CharSubTableItem.RaritySubTableItem is { } rarity) Node.Set(rarity);
    }
}

/// <summary>Lists the skills of the dragon's line. Each row also learns which stage is looked at.</summary>
public sealed class CompGUIViewCharSkillGroup : CompGUIView<DataCharacter>
{
    public CompGUISkillGroup? skillGroup;

    protected override void Show(DataCharacter p_Data)
    {
        skillGroup?.Set(p_Data.DataEvolSet.Get_DataSkill_List());
        skillGroup?.SpreadSet(p_Data);
        skillGroup?.SpreadSet(p_Data.DataEvolSet);
    }
}
