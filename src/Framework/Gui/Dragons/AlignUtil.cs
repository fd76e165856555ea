/*
 * Narrows and sorts dragon lines, and applies the same ideas to elements that already stand on
 * screen. ToFilter and ToAlign answer lists and leave the given sequence as it was. The two Align
 * overloads take elements keyed by their line: one turns the order of ToAlign into sibling
 * positions, the other switches elements on or off by attribute.
 */
namespace ROzuredura;

/// <summary>Narrows and orders the dragon lines that a list shows.</summary>
public static class AlignUtil
{
    public static List<DataEvolutionSet> ToFilter(
        IEnumerable<DataEvolutionSet> p_Datas, EvolSetFilterType p_EvolSetFilterType, DataTeamPreset p_DataTeamPreset)
    {
        switch (p_EvolSetFilterType)
        {
            case EvolSetFilterType.All: return [.. p_Datas];
            // The given lines only decide whether there is an answer at all; the answer is the
            // preset's own list, not the overlap. Lines A and B with a team of B and C give B and
            // C.
            case EvolSetFilterType.OnlyTeam: return p_Datas.Any() ? p_DataTeamPreset.GetDataEvolSetListIncludeServant() : [];
            case EvolSetFilterType.WithoutTeam:
                // Lines are matched by evolSetId, so another object for the same line still counts
                // as a member of the team.
                HashSet<string> team = [.. p_DataTeamPreset.GetDataEvolSetListIncludeServant().Select(static line => line.evolSetId)];
                return [.. p_Datas.Where(line => !team.Contains(line.evolSetId))];
            case EvolSetFilterType.Neutral or EvolSetFilterType.Fire or EvolSetFilterType.Water or EvolSetFilterType.Tree:
                // The name of the enum member is itself the attribute id that is compared, so
                // renaming one of these four changes which lines match.
                string attributeId = p_EvolSetFilterType.ToString();
                return [.. p_Datas.Where(line => line.AttributeId == attributeId)];
            // Length, and a number without a member, end here with an empty list.
            default: return [];
        }
    }

    /// <summary>Equals keep the order in which they came, upwards and downwards.</summary>
    public static List<DataEvolutionSet> ToAlign(IEnumerable<DataEvolutionSet> p_Datas, CharSortingDropType p_CharAlignDropType) =>
        [.. p_CharAlignDropType switch
    {
        CharSortingDropType.PowerDesc => p_Datas.OrderByDescending(Power),
        CharSortingDropType.PowerAesc => p_Datas.OrderBy(Power),
        CharSortingDropType.RarityDesc => p_Datas.OrderByDescending(Rarity),
        CharSortingDropType.RarityAesc => p_Datas.OrderBy(Rarity),
        CharSortingDropType.LevelDesc => p_Datas.OrderByDescending(static line => line.level),
        CharSortingDropType.LevelAsec => p_Datas.OrderBy(static line => line.level),
        CharSortingDropType.NameAsec => p_Datas.OrderBy(Name, StringComparer.CurrentCulture),
        CharSortingDropType.NameDesc => p_Datas.OrderByDescending(Name, StringComparer.CurrentCulture),
        CharSortingDropType.TakeDesc => p_Datas.OrderByDescending(static line => line.Get_LatestAddedTime()),
        CharSortingDropType.TakeAsec => p_Datas.OrderBy(static line => line.Get_LatestAddedTime()),
        _ => (IEnumerable<DataEvolutionSet>)[],
    }];

    /// <summary>Puts the elements of the lines in order below their parent.</summary>
    public static void Align(CharSortingDropType p_CharAlignDropType, Dictionary<DataEvolutionSet, Node> p_Dic)
    {
        List<DataEvolutionSet> lines = ToAlign(p_Dic.Keys, p_CharAlignDropType);
        // Positions run from 0 without gaps. For an order that ToAlign does not know the list is
        // empty, and the elements keep their places.
        for (int i = 0; i < lines.Count; i++) p_Dic[lines[i]].SiblingIndex = i;
    }

    /// <summary>Shows only the elements of one attribute; without one, all.</summary>
    public static void Align(string? p_AttributeId, Dictionary<DataEvolutionSet, Node> p_Dic)
    {
        // Elements are switched, not taken out of the dictionary, so a later call with another
        // attribute can bring them back.
        foreach ((DataEvolutionSet line, Node element) in p_Dic)
            element.SetActive(string.IsNullOrEmpty(p_AttributeId) || line.AttributeId == p_AttributeId);
    }

    private static float Power(DataEvolutionSet p_Line) => p_Line.Get_BestPowerAmount();

    /// <summary>
    /// The rarity row must exist for each line that is sorted this way, because its index is read
    /// without a check.
    /// </summary>
    private static int Rarity(DataEvolutionSet p_Line) => p_Line.majorDataCharacter.CharSubTableItem.RaritySubTableItem!.index;

    private static string Name(DataEvolutionSet p_Line) => p_Line.majorDataCharacter.CharSubTableItem.CharacterName;
}
