namespace ROzuredura;

/// <summary>
/// Keeps a note about something earned from lying over what the player reads. Only the reward that ends a battle of its own leaves it
/// room; after everything else it comes again.
/// </summary>
internal sealed class CompGainNote : Component
{
    public required Node view;

    public bool IsSeen => CompBattleController.Instance is CompBattleController_Mode || !(CompGUIPop.IsActivePop || TakesPlace.IsAny(Weight.Reading));

    protected override void EachFrame() => view.SetActive(IsSeen);
}
