namespace ROzuredura;

/// <summary>The places of a team on the field, in the order of its members.</summary>
internal static class FormationTemplates
{
    private static readonly Vector2 _room = new(2.1f, 1.7f);

    [TemplateFamily("Formation/{0}_Prefab")]
    private static Node? Formation(string p_Name)
    {
        if (FormationPlaces.Find(p_Name) is not { Count: > 0 } places) return null;
        var formation = new Node(p_Name);
        foreach (Vector2 place in places) formation.Add(new Node("Slot", position: new(place.X * _room.X, 0, place.Y * _room.Y)));
        return formation;
    }
}
