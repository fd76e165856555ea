namespace ROzuredura;

/// <summary>
/// Keeps a note about something earned from lying over a window. Only the reward that ends a battle of its own leaves it room; after
/// every other window it comes again.
/// </summary>
internal sealed class CompGainNote : Component
{
    public required Node view;

    public bool IsSeen => JPop.IsNull || !JPop.IsPopWindowShow || CompBattleController.Instance is CompBattleController_Mode;

    protected override void EachFrame() => view.SetActive(IsSeen);
}
