namespace ROzuredura.Engine;

/// <summary>Brings hooks in line with what is enabled and active now. Hooks may change anything while it works, so every step asks again.</summary>
public sealed partial class Stage
{
    private readonly Stack<List<Component>> _spareLists = [];
    private readonly List<EngineObject> _waitingForDestruction = [];

    internal void Settle(Node node)
    {
        node.Inherit(node.Parent != null ? node.Parent.StageOrNone : node.StageOrNone, node.Parent?.IsActive ?? true);
        List<Component> components = Collect(node);
        foreach (Component component in components) DisableIfDue(component);
        foreach (Component component in components)
            if (!component.Node.IsActive && component.FirstSequence != null) component.StopSequences();
        foreach (Component component in components) CreateIfDue(component);
        foreach (Component component in components) EnableIfDue(component);
        GiveBack(components);
    }

    internal void Settle(Component component)
    {
        DisableIfDue(component);
        CreateIfDue(component);
        EnableIfDue(component);
    }

    internal void TakeSteps(Component component)
    {
        _frame.Set(component, component.Kind.HasFrame && component.DueSteps.HasFlag(FrameSteps.Each));
        _lateFrame.Set(component, component.Kind.HasLateFrame && component.DueSteps.HasFlag(FrameSteps.Late));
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
        if (component.IsAuthored) return;
        component.IsAuthored = true;
        Call(component, static c => c.WhenAuthored());
        if (Authored is { } authored) Call(component, authored);
    }

    internal void TellParentChanged(Node node)
    {
        for (int i = 0; i < node.OwnComponents.Count; i++) Call(node.OwnComponents[i], static c => c.WhenParentChanged());
    }

    internal void DestroyLater(EngineObject it)
    {
        if (!it.IsDestroyed) _waitingForDestruction.Add(it);
    }

    internal void DestroyNow(Node node)
    {
        if (node.IsDestroyed || node.IsDying) return;
        node.IsDying = true;
        Settle(node);
        node.Detach();
        _kept.Remove(node);
        Finish(node);
    }

    private void Finish(Node node)
    {
        node.IsDying = true;
        for (int i = 0; i < node.OwnComponents.Count; i++) Finish(node.OwnComponents[i]);
        for (int i = 0; i < node.OwnChildren.Count; i++) Finish(node.OwnChildren[i]);
        node.IsDestroyed = true;
    }

    private void DestroyWaiting()
    {
        for (int i = 0; i < _waitingForDestruction.Count; i++)
        {
            if (_waitingForDestruction[i] is Node node) DestroyNow(node);
            else DestroyNow((Component)_waitingForDestruction[i]);
        }
        _waitingForDestruction.Clear();
    }

    private void DestroyNow(Component component)
    {
        if (component.IsFinished) return;
        component.IsDying = true;
        DisableIfDue(component);
        component.StopSequences();
        Finish(component);
        component.Node.OwnComponents.Remove(component);
    }

    private void Finish(Component component)
    {
        if (component.IsFinished) return;
        component.IsFinished = true;
        if (component.IsCreated) Call(component, static c => c.WhenDestroyed());
        component.IsDestroyed = true;
    }

    private void DisableIfDue(Component component)
    {
        if (!component.IsRunning || component.ShouldRun) return;
        component.IsRunning = false;
        _frame.Remove(component);
        _lateFrame.Remove(component);
        Call(component, static c => c.WhenDisabled());
    }

    private void CreateIfDue(Component component)
    {
        Author(component);
        if (component.IsCreated || component.IsDying || component.IsFinished || !component.Node.IsActive) return;
        component.IsCreated = true;
        Call(component, static c => c.WhenCreated());
    }

    private void EnableIfDue(Component component)
    {
        if (component.IsRunning || !component.IsCreated || !component.ShouldRun) return;
        component.IsRunning = true;
        TakeSteps(component);
        if (component.Kind.HasFirstFrame && !component.HadFirstFrame && !component.AwaitsFirstFrame)
        {
            component.AwaitsFirstFrame = true;
            _firstFrames.Add(component);
        }
        Call(component, static c => c.WhenEnabled());
    }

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

    private List<Component> Collect(Node node)
    {
        List<Component> found = Rent();
        Collect(node, found);
        return found;
    }

    private static void Collect(Node node, List<Component> found)
    {
        found.AddRange(node.OwnComponents);
        foreach (Node child in node.OwnChildren) Collect(child, found);
    }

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
