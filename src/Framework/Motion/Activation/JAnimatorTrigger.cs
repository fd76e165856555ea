/*
 * Waits for a delay on each enabling and then plays one state of the Animator on the same node.
 * When created or moved to another parent it registers with a group found among its parents, which
 * then dictates that delay.
 */
namespace ROzuredura;

/// <summary>Starts an animation some time after its object was enabled.</summary>
public sealed class JAnimatorTrigger : Component
{
    public float delay;
    public string _stateName = "";

    /// <summary>Nothing is seen of it until then.</summary>
    public bool _inactiveBeforePlay;

    private JAnimatorTriggerGroup? _group;

    public bool isDrivenByGroup => _group.Exists();

    protected override void WhenCreated() => Refresh_Group(null);

    protected override void WhenParentChanged() => Refresh_Group(null);

    protected override void WhenEnabled() => StartSequence(CR_Play());

    protected override void WhenDestroyed() => _group?.Remove_Trigger(this);

    public void Refresh_Group(JAnimatorTriggerGroup? p_Group)
    {
        _group = p_Group ?? Node.GetInParents<JAnimatorTriggerGroup>();
        _group?.Add_Trigger(this);
    }

    private IEnumerator<Wait> CR_Play()
    {
        UiGroup? group = _inactiveBeforePlay ? Node.Get<UiGroup>() : null;
        group?.alpha = 0;
        // The delay is read here, so a group that alters it later only affects the next enabling.
        yield return Wait.GameSeconds(delay);
        group?.alpha = 1;
        Node.Get<Animator>()!.Play(_stateName);
    }
}
