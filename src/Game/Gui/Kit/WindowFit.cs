namespace ROzuredura;

/// <summary>A window that is higher than the screen is shown smaller, so that its title and its cross stay in sight.</summary>
internal sealed class WindowFit : Component
{
    /// <summary>The title stands out above the edge.</summary>
    private const float TitleHeight = 46;

    protected override void EachLateFrame()
    {
        float most = Node.Parent!.Rect!.Size.Y / (Node.Rect!.Size.Y + 2 * TitleHeight);
        if (Node.LocalScale.X > most) Node.LocalScale = new(most);
    }
}
