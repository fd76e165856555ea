namespace ROzuredura;

/// <summary>The bar with the next task of a new player.</summary>
public sealed partial class CompGUITutorialQuest : Component
{
    private static readonly HostStatic<HashSet<Node>> _questBarDisallowHashSet = new(static () => []);

    public static bool IsQuestBarAllowed => _questBarDisallowHashSet.Value.Count == 0;

    /// <summary>The bar stays away while any object says so.</summary>
    public static void Add_QuestBarDisallow(Node p_GameObject) => _questBarDisallowHashSet.Value.Add(p_GameObject);

    public static void Remove_QuestBarDisallow(Node p_GameObject) => _questBarDisallowHashSet.Value.Remove(p_GameObject);
}
