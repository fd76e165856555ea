/*
 * Chooses the weapons of a species from its table row and turns each into a name, from which the
 * template paths are made. Of does the choosing, by type, grade, rarity and place in the tables,
 * so the same row gives the same weapons each time. ToString writes the name and Parse reads it
 * back, so the two must keep the same three parts in the same order.
 */
namespace ROzuredura;

/// <summary>A weapon by name: "Fire_Lob_2" throws large lumps of fire. The name says everything that its templates need to know.</summary>
internal readonly record struct Armament(string Palette, WeaponKind Kind, int Size)
{
    private const int Largest = 3;

    private static readonly WeaponKind[]
        _grades =
        [
            WeaponKind.Spit, WeaponKind.Volley, WeaponKind.Slash, WeaponKind.Lob, WeaponKind.Breath, WeaponKind.Swarm, WeaponKind.Beam,
            WeaponKind.Lob, WeaponKind.Swarm, WeaponKind.Beam, WeaponKind.Orb
        ],
        _plain = [WeaponKind.Spit, WeaponKind.Volley, WeaponKind.Slash, WeaponKind.Lob],
        _noble = [WeaponKind.Breath, WeaponKind.Swarm, WeaponKind.Beam, WeaponKind.Orb];

    public string WeaponPath => $"Weapon/{this}_Prefab";

    public string ShotPath => $"Shot/{this}_Prefab";

    public string ChainPath => $"WeaponSlot/{this}_Prefab";

    /// <summary>
    /// Null unless there are exactly three parts with a known kind and a whole number, so a palette
    /// name must not contain an underscore. Whether the palette exists is not checked here.
    /// </summary>
    public static Armament? Parse(string p_Name) =>
        p_Name.Split('_') is [var palette, var kind, var size]
            && Enum.TryParse(kind, out WeaponKind known)
            && int.TryParse(size, out int number) ? new(palette, known, number) : null;

    /// <summary>What a species fights with. All stages of a line fight alike, only ever harder; bosses have two weapons.</summary>
    public static Armament[] Of(SubTableItem_Character p_Row)
    {
        SubTable_Character dragons = p_Row.table.Get_SubTable<SubTable_Character>();
        // Members of one evolution set share its index and so the same pick; a species without a
        // set counts by its own place among the characters.
        int line = string.IsNullOrEmpty(p_Row.evolutionSetId)
            ? dragons.tableItem_Dic.IndexOf(p_Row.id)
            : p_Row.table.Get_SubTable<SubTable_EvolutionSet>().tableItem_Dic.IndexOf(p_Row.evolutionSetId);
        switch (p_Row.characterType)
        {
            case CharacterType.Common:
                int grade = dragons.Get_DragonIndex(p_Row.id);
                // Grade 7 gives a Lob of size 2. From grade 10 on it stays an Orb of size 3, while
                // the palette goes on changing.
                return [new(BattlePalette.NameOf(grade), _grades[Math.Min(grade, _grades.Length - 1)], Math.Min(grade / 3, Largest))];
            case CharacterType.Uncommon:
                return
                [
                    new(
                        p_Row.mainAttributeId, Pick(p_Row.rarityId <= RarityId.Rare ? _plain : _noble, line),
                        Math.Min(1 + p_Row.IndexInEvolutionSet / 2, Largest))
                ];
            case CharacterType.Boss:
                return
                [
                    new(p_Row.mainAttributeId, WeaponKind.Orb, Largest),
                    new(p_Row.mainAttributeId, Pick([WeaponKind.Swarm, WeaponKind.Volley], line), 2)
                ];
            default:
                return [new(p_Row.mainAttributeId, Pick(_plain, line), p_Row.statId.Contains("Tough", StringComparison.Ordinal) ? 1 : 0)];
        }
    }

    /// <summary>
    /// Replaces the text a record would write of itself, because the paths above are built from it.
    /// </summary>
    public override string ToString() => $"{Palette}_{Kind}_{Size}";

    private static WeaponKind Pick(WeaponKind[] p_Kinds, int p_Line) => p_Kinds[p_Line % p_Kinds.Length];
}
