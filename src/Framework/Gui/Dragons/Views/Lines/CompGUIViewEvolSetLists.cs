/*
 * Turns a line, or the player's lines, into elements of a CompElementGroup. Each view works out
 * its list afresh when shown and passes it to Fill, with a callback that hands every element its
 * record. Many callbacks set the record a second time as object, for receivers that are not typed
 * for it.
 */
namespace ROzuredura;

/// <summary>The stages of a line in the order in which it grows.</summary>
public sealed class CompGUIViewEvolSetCharGroup : CompGUIView<DataEvolutionSet>
{
    public CompElementGroup? charIconGroup;

    /// <summary>
    /// Without a group the answer is an empty list, so callers can loop without a check.
    /// </summary>
    public List<Node> Get_CharIcon_List() => charIconGroup?.Get_Element_List(true) ?? [];

    protected override void Show(DataEvolutionSet p_Data) => charIconGroup?.Fill(p_Data.DataCharacter_List, (icon, stage) =>
    {
        icon.Set(p_Data);
        icon.Set(stage);
        // As object goes the stage, not the line, although the element was given both.
        icon.Set<object>(stage);
    });
}

/// <summary>What each stage gives all dragons while it is the line's best.</summary>
public sealed class CompGUIViewEvolSetHoldEffectGroup : CompGUIView<DataEvolutionSet>
{
    public CompElementGroup? elementGroup;

    /// <summary>
    /// OfType skips nulls, so a stage without an effect gets no element: of three stages, one of
    /// them without, two elements remain. An element's position is therefore not its stage number.
    /// </summary>
    protected override void Show(DataEvolutionSet p_Data) =>
        elementGroup?.Fill(
            [.. p_Data.DataCharacter_List.Select(static stage => stage.dataHoldEffect).OfType<DataHoldEffect>()],
            static (element, holdEffect) => element.Set(holdEffect));
}

/// <summary>The places for companions, without those that no stage of the line ever opens.</summary>
public sealed class CompGUIViewEvolSetServantSlotGroup : CompGUIView<DataEvolutionSet>, IDataEventEvolutionSet_ServantSlotSwapped
{
    public CompElementGroup? elementGroup;

    public void OnServantSlotSwapped(DataEvolutionSet p_DataEvolutionSet) => Refresh();

    /// <summary>
    /// A closed place is still shown if it names a star sprite; only closed ones with an empty name
    /// are left out.
    /// </summary>
    protected override void Show(DataEvolutionSet p_Data) =>
        elementGroup?.Fill(
            [.. p_Data.dataServantSlot_Array.Where(static slot => slot.isOpen || slot.NeedStarSpriteName != "")],
            static (element, slot) =>
            {
                element.Set(slot);
                element.Set<object>(slot);
            });
}

/// <summary>The player's lines from the most common to the rarest, perhaps of one kind or attribute only.</summary>
public sealed class CompGUIViewEvolSetGroup : CompGUIView, ISet<SubTableItem_Attribute>
{
    /// <summary>
    /// Null lets all kinds through, since the filter then compares each line's kind with itself.
    /// </summary>
    public CharacterType? characterType;
    /// <summary>
    /// While this is off, attributeId is ignored, even after Set has stored one.
    /// </summary>
    public bool useAttributeId;
    public string attributeId = "";
    public CompElementGroup? evolsetGroup;

    /// <summary>
    /// Built anew from the table's keys at each read, so callers should keep the array rather than
    /// read it in a loop.
    /// </summary>
    public static string[] AttributeIdArray => [.. JTableManager.RootTable!.Get_SubTable<SubTable_Attribute>().tableItem_Dic.Keys];

    public void Set(SubTableItem_Attribute p_T)
    {
        if (p_T == null) return;
        attributeId = p_T.attributeId;
        Refresh();
    }

    public override void Refresh()
    {
        if (evolsetGroup == null) return;
        // The sort runs upwards by rarity index, a missing rarity row counts as 0, and lines of
        // equal rarity stay in the dictionary's order.
        List<DataEvolutionSet> lines =
        [
            .. JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>().dataEvolSet_Dic.Values
                .Where(line => (characterType ?? line.CharacterType) == line.CharacterType && (!useAttributeId || line.AttributeId == attributeId))
                .OrderBy(static line => line.majorDataCharacter.CharSubTableItem.RaritySubTableItem?.index ?? 0),
        ];
        evolsetGroup.Fill(lines, static (element, line) =>
        {
            element.Set(line);
            element.Set<object>(line);
            // The first stage goes along too, so views of a single dragon in the element have
            // something to show.
            element.Set(line.majorDataCharacter);
        });
    }
}

/// <summary>The lines that could serve another one: the free ones first, the strongest first.</summary>
public sealed class CompGUIViewBindableEvolSetGroup : CompGUIView<DataEvolutionSet>
{
    public CompElementGroup? elementGroup;

    protected override void Show(DataEvolutionSet p_Data)
    {
        if (!IsRunning || elementGroup == null) return;
        int needStar = p_Data.playerData.table.Get_ConfigInt(ConfigId.ServantNeedStar);
        // The line itself is left out. HasCharacter must be tested before the stars, because the
        // best dragon is read there without a check. False sorts before true, so a free line of
        // power 100 stands before a bound one of power 900.
        List<DataEvolutionSet> candidates =
        [
            .. p_Data.subPlayerData_Character.dataEvolSet_Dic.Values
                .Where(line => line.evolSetId != p_Data.evolSetId
                    && line.HasCharacter
                    && line.Get_BestDataCharacter()!.CharSubTableItem.starCount >= needStar)
                .OrderBy(static line => line.HasMaster || line.HasServant)
                .ThenByDescending(static line => line.Get_BestPowerAmount()),
        ];
        elementGroup.Fill(candidates, static (element, line) =>
        {
            element.Set(line);
            element.Set<object>(line);
        });
    }
}
