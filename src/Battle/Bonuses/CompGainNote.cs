namespace ROzuredura;

/// <summary>
/// Keeps a note about something earned from lying over a window. Only the reward that ends a battle of its own leaves it room; after
/// every other window it comes again.
/// </summary>
internal sealed class CompGainNote : Component
{
    public required Node view;
    public required GivesWay way;

    /// <summary>Runs while the note can be read.</summary>
    public CompGUIDelayTimer? timer;

    public bool IsSeen => IsFree && way.IsSeen;

    private static bool IsFree => JPop.IsNull || !JPop.IsPopWindowShow || CompBattleController.Instance is CompBattleController_Mode;

    protected override void EachFrame()
    {
        view.SetActive(IsFree);
        timer?.Enabled = IsSeen;
    }
}
