namespace ROzuredura;

/// <summary>A list begins at its start each time it is shown.</summary>
public sealed class CompGUIScrollRestore : Component
{
    protected override void WhenEnabled() => Node.Get<ScrollView>()?.normalizedPosition = new(0, 1);
}
