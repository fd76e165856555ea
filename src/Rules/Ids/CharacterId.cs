/*
 * Spells out the ids of eleven common dragons and lists them in an array whose index is the grade,
 * so that grade 3 gives dragon_common_03.
 */
namespace ROzuredura;

/// <summary>The common dragons, which are combined grade by grade.</summary>
public static class CharacterId
{
    /// <summary>
    /// The number at the end equals the position in the array below. A further grade needs both a
    /// constant and an entry at the end, and an index outside 0 to 10 throws.
    /// </summary>
    public const string DragonCommon00 = "dragon_common_00";
    public const string DragonCommon01 = "dragon_common_01";
    public const string DragonCommon02 = "dragon_common_02";
    public const string DragonCommon03 = "dragon_common_03";
    public const string DragonCommon04 = "dragon_common_04";
    public const string DragonCommon05 = "dragon_common_05";
    public const string DragonCommon06 = "dragon_common_06";
    public const string DragonCommon07 = "dragon_common_07";
    public const string DragonCommon08 = "dragon_common_08";
    public const string DragonCommon09 = "dragon_common_09";
    public const string DragonCommon10 = "dragon_common_10";

    /// <summary>Indexed by grade.</summary>
    public static readonly string[] CommonDragonIdArray =
    [
        DragonCommon00,
        DragonCommon01,
        DragonCommon02,
        DragonCommon03,
        DragonCommon04,
        DragonCommon05,
        DragonCommon06,
        DragonCommon07,
        DragonCommon08,
        DragonCommon09,
        DragonCommon10,
    ];
}
