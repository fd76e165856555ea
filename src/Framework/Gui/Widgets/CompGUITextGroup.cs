/*
 * Keeps labels by id and gives null for an id it lacks.
 */
namespace ROzuredura;

/// <summary>Labels by id.</summary>
public sealed class CompGUITextGroup : Component
{
    public Dictionary<string, Text> texts = [];

    public Text? GetText(string p_Id) => texts.GetValueOrDefault(p_Id);
}
