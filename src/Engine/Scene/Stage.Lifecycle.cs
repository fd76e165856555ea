/*
 * Settle runs after a change of stage, parent or activity: Node.Inherit corrects the subtree and
 * gathers the components concerned, then their due hooks are called. Life records how far each
 * component has come, and it changes before the hook runs, so a hook that leads back here does not
 * set off the same step twice. Destruction disables the subtree first, then detaches and finishes
 * it; DestroyLater only queues it for DestroyWaiting, near the end of Stage.Frame.
 */
namespace ROzuredura.Engine;

/// <summary>Brings hooks in line with what is enabled and active now. Hooks may change anything while it works, so every step asks again.</summary>
public sealed partial class Stage
{
    /// <summary>
    /// A hook can start another Settle while one is still walking its list, so each call rents its
    /// own.
    /// </summary>
    private readonly Stack<List<Component>> _spareLists = [];
    private readonly List<EngineObject> _waitingForDestruction = [];

    internal void Settle(Node node)
    {
        List<Component> concerned = Rent();
        node.Inherit(node.Parent != null ? node.Parent.StageOrNone : this, node.Parent?.IsActive ?? true, concerned);
        if (node.IsActive)
        {
            // Creating is a pass of its own, so that WhenEnabled can build on what WhenCreated of
            // the other components concerned has set up.
            foreach (Component component in concerned) CreateIfDue(component);
            foreach (Component component in concerned) EnableIfDue(component);
        }
        else
        {
            foreach (Component component in concerned) DisableIfDue(component);
            // Activity is asked again because a disabling hook may have switched the node back on.
            foreach (Component component in concerned)
                if (component.Node.FirstSequence != null && !component.Node.IsActive) component.StopSequences();
        }
        GiveBack(concerned);
    }

    internal void Settle(Component component)
    {
        DisableIfDue(component);
        CreateIfDue(component);
        EnableIfDue(component);
    }

    internal void TakeSteps(Component component)
    {
        _frame.Set(component, component.Kind.HasFrame && (component.DueSteps & FrameSteps.Each) != 0);
        _lateFrame.Set(component, component.Kind.HasLateFrame && (component.DueSteps & FrameSteps.Late) != 0);
    }

    internal void AuthorTree(Node node)
    {
        List<Component> components = Rent();
        CollectFromBelow(node, components);
        foreach (Component component in components) Author(component);
        GiveBack(components);
    }

    internal void Author(Component component)
    {
        if (component.Has(LifeSteps.Authored)) return;
        component.Life |= LifeSteps.Authored;
        Call(component, static c => c.WhenAuthored());
        if (Authored is { } authored) Call(component, authored);
    }

    internal void TellParentChanged(Node node)
    {
        // Indexed, with the length read each turn, because the hook may add or remove components.
        for (int i = 0; i < node.OwnComponents.Length; i++) Call(node.OwnComponents[i], static c => c.WhenParentChanged());
    }

    internal void DestroyLater(EngineObject it)
    {
        // The same object may be queued twice; the second DestroyNow finds it finished and
        // returns.
        if (!it.IsDestroyed) _waitingForDestruction.Add(it);
    }

    internal void DestroyNow(Node node)
    {
        if (node.IsDestroyed || node.IsDying) return;
        // Set before Settle, so that Inherit counts the whole subtree as inactive and it is
        // disabled while still attached to its parent.
        node.IsDying = true;
        Settle(node);
        node.Detach();
        _kept.Remove(node);
        Finish(node);
    }

    private void Finish(Node node)
    {
        node.IsDying = true;
        for (int i = 0; i < node.OwnComponents.Length; i++) Finish(node.OwnComponents[i]);
        for (int i = 0; i < node.OwnChildren.Count; i++) Finish(node.OwnChildren[i]);
        node.IsDestroyed = true;
    }

    private void DestroyWaiting()
    {
        // Count is read each turn, so what a hook queues during this loop is destroyed in it as
        // well.
        for (int i = 0; i < _waitingForDestruction.Count; i++)
        {
            if (_waitingForDestruction[i] is Node node) DestroyNow(node);
            else DestroyNow((Component)_waitingForDestruction[i]);
        }
        _waitingForDestruction.Clear();
    }

    private void DestroyNow(Component component)
    {
        if (component.Has(LifeSteps.Finished)) return;
        component.Life |= LifeSteps.Dying;
        Finish(component);
        // Removed last, so that WhenDestroyed still finds the component on its node.
        component.Node.Remove(component);
    }

    /// <summary>Whoever is destroyed by a hook of its own parents' end may still have to be disabled.</summary>
    private void Finish(Component component)
    {
        DisableIfDue(component);
        component.StopSequences();
        if (component.Has(LifeSteps.Finished)) return;
        component.Life |= LifeSteps.Finished;
        // A component whose node was never active was never created, and ends without this hook.
        if (component.Has(LifeSteps.Created)) Call(component, static c => c.WhenDestroyed());
        component.IsDestroyed = true;
    }

    private void DisableIfDue(Component component)
    {
        if (!component.IsRunning || component.ShouldRun) return;
        component.Life &= ~LifeSteps.Running;
        _frame.Remove(component);
        _lateFrame.Remove(component);
        if (component.Kind.HasDisabled) Call(component, static c => c.WhenDisabled());
    }

    private void CreateIfDue(Component component)
    {
        Author(component);
        // Only the node's activity counts here: a component that should not run is still created,
        // and enabled later.
        if (component.Has(LifeSteps.Created | LifeSteps.Dying | LifeSteps.Finished) || !component.Node.IsActive) return;
        component.Life |= LifeSteps.Created;
        Call(component, static c => c.WhenCreated());
    }

    private void EnableIfDue(Component component)
    {
        if (component.IsRunning || !component.Has(LifeSteps.Created) || !component.ShouldRun) return;
        component.Life |= LifeSteps.Running;
        TakeSteps(component);
        // Switching off and on before the first frame queues it once. If it is off when
        // RunFirstFrames comes, only AwaitsFirstFrame is cleared, and the next enabling queues it
        // again.
        if (component.Kind.HasFirstFrame && !component.Has(LifeSteps.HadFirstFrame | LifeSteps.AwaitsFirstFrame))
        {
            component.Life |= LifeSteps.AwaitsFirstFrame;
            _firstFrames.Add(component);
        }
        if (component.Kind.HasEnabled) Call(component, static c => c.WhenEnabled());
    }

    /// <summary>
    /// A failing hook is reported and the remaining ones still run; its step counts as done and is
    /// not repeated.
    /// </summary>
    private void Call(Component component, Action<Component> hook)
    {
        try
        {
            hook(component);
        }
        catch (Exception exception)
        {
            Report(component, exception);
        }
    }

    private List<Component> Rent() => _spareLists.TryPop(out List<Component>? spare) ? spare : [];

    /// <summary>
    /// Children come before their parent, so WhenAuthored runs from the leaves up, whereas Inherit
    /// lists parents first for creating and enabling.
    /// </summary>
    private static void CollectFromBelow(Node node, List<Component> found)
    {
        foreach (Node child in node.OwnChildren) CollectFromBelow(child, found);
        found.AddRange(node.OwnComponents);
    }

    private void GiveBack(List<Component> list)
    {
        list.Clear();
        _spareLists.Push(list);
    }
}
