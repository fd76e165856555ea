namespace ROzuredura.Engine;

/// <summary>The components that take part in one step of every frame: by order value, then as they were enabled.</summary>
internal sealed class HookPass(bool isLate)
{
    private readonly List<Bucket> _buckets = [];
    private int _pass;

    public void Add(Component component, int passNumber)
    {
        Bucket bucket = Of(component.Kind.Order);
        Slot(component) = bucket.Components.Count;
        bucket.Components.Add(component);
        component.EnabledInPass = passNumber;
    }

    public void Remove(Component component)
    {
        ref int slot = ref Slot(component);
        if (slot < 0) return;
        Bucket bucket = Of(component.Kind.Order);
        bucket.Components[slot] = null;
        bucket.Holes++;
        slot = -1;
    }

    public void Run(Stage stage)
    {
        _pass = ++stage.PassNumber;
        for (int i = 0; i < _buckets.Count; i++)
        {
            Bucket bucket = _buckets[i];
            if (bucket.LastPass == _pass) continue;
            bucket.LastPass = _pass;
            Run(stage, bucket.Components);
            if (bucket.Holes > 32 && bucket.Holes > bucket.Components.Count / 4) Compact(bucket);
        }
    }

    private void Run(Stage stage, List<Component?> components)
    {
        for (int i = 0, count = components.Count; i < count; i++)
        {
            if (components[i] is not { } component || component.EnabledInPass == _pass) continue;
            try
            {
                if (isLate) component.EachLateFrame();
                else component.EachFrame();
            }
            catch (Exception exception)
            {
                stage.Report(component, exception);
            }
        }
    }

    private void Compact(Bucket bucket)
    {
        int kept = 0;
        for (int i = 0; i < bucket.Components.Count; i++)
        {
            if (bucket.Components[i] is not { } component) continue;
            Slot(component) = kept;
            bucket.Components[kept++] = component;
        }
        bucket.Components.RemoveRange(kept, bucket.Components.Count - kept);
        bucket.Holes = 0;
    }

    private Bucket Of(int order)
    {
        int at = 0;
        while (at < _buckets.Count && _buckets[at].Order < order) at++;
        if (at == _buckets.Count || _buckets[at].Order != order) _buckets.Insert(at, new Bucket(order));
        return _buckets[at];
    }

    private ref int Slot(Component component) => ref isLate ? ref component.LateFrameSlot : ref component.FrameSlot;

    private sealed class Bucket(int order)
    {
        public readonly int Order = order;
        public readonly List<Component?> Components = [];
        public int Holes, LastPass;
    }
}
