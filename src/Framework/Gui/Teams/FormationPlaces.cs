/*
 * Holds the standing places of each formation in one table, in units of a dragon's room. Find
 * returns them unscaled by formation name, and Create_GUIFormationData turns the whole table into
 * screen positions.
 */
namespace ROzuredura;

/// <summary>Where the dragons of each formation stand: 1 is the room that one of them needs, y points at the enemy.</summary>
public static class FormationPlaces
{
    /// <summary>
    /// Canvas distance for one unit: a place at x = -0.6 lands at -57.6.
    /// </summary>
    private const float GuiStep = 96;

    /// <summary>
    /// The order within an array matters: CompGUIFormation puts the dragon with index i on position
    /// i, so swapping two entries swaps the dragons.
    /// </summary>
    private static readonly (string Name, Vector2[] Places)[] _formations =
    [
        (FormationId.Formation0, [new(0, 0)]),
        (FormationId.Formation1_0, [new(0, 0)]),
        (FormationId.Formation2_0, [new(-0.6f, 0), new(0.6f, 0)]),
        (FormationId.Formation3_0, [new(0, 0.7f), new(-0.9f, -0.4f), new(0.9f, -0.4f)]),
        (FormationId.Formation3_1, [new(-0.9f, 0.5f), new(0.9f, 0.5f), new(0, -0.6f)]),
        (FormationId.Formation3_2, [new(-1.1f, 0), new(0, 0), new(1.1f, 0)]),
        (FormationId.Formation3_3, [new(0, 1.1f), new(0, 0), new(0, -1.1f)]),
        (FormationId.Formation4_0, [new(-0.6f, 0.6f), new(0.6f, 0.6f), new(-0.6f, -0.6f), new(0.6f, -0.6f)]),
        (FormationId.Formation5_0, [new(-0.6f, 0.6f), new(0.6f, 0.6f), new(-1.1f, -0.5f), new(0, -0.5f), new(1.1f, -0.5f)]),
        (FormationId.Formation6_0, [new(-1.1f, 0.6f), new(0, 0.6f), new(1.1f, 0.6f), new(-1.1f, -0.6f), new(0, -0.6f), new(1.1f, -0.6f)]),
    ];

    /// <summary>
    /// An unknown name makes Array.Find return a default tuple whose Places is null, hence the
    /// empty list.
    /// </summary>
    public static IReadOnlyList<Vector2> Find(string p_Name) => Array.Find(_formations, formation => formation.Name == p_Name).Places ?? [];

    /// <summary>As the screens show them.</summary>
    public static List<GUIFormationData> Create_GUIFormationData() =>
    [
        .. from formation in _formations
           let places = formation.Places.Select(static place => new Vector3(place * GuiStep, 0))
           select new GUIFormationData(formation.Name, [.. places]),
    ];
}
