namespace ROzuredura.Engine;

/// <summary>The components that take part in one step of every frame: by order value, then as they were enabled.</summary>
internal sealed class HookPass(bool isLate)
{
    private readonly List<Bucket> _buckets = [];

    public void Set(Component component, bool takesPart)
    {
        if (!takesPart) Remove(component);
        else if (Slot(component) < 0) Add(component);
    }

    private void Add(Component component)
    {
        Bucket bucket = Of(component.Kind.Order);
        if (bucket.Count == bucket.Components.Length) Array.Resize(ref bucket.Components, bucket.Count * 2);
        Slot(component) = bucket.Count;
        bucket.Components[bucket.Count++] = component;
    }

    public void Remove(Component component)
    {
        ref int slot = ref Slot(component);
        if (slot < 0) return;
        Bucket bucket = Of(component.Kind.Order);
        if (slot == bucket.Next - 1) bucket.Leaving = component;
        bucket.Components[slot] = null;
        bucket.Holes++;
        slot = -1;
    }

    /// <summary>Whoever is enabled meanwhile waits for the next pass.</summary>
    public void Run(Stage stage)
    {
        foreach (Bucket bucket in _buckets) (bucket.Next, bucket.Due) = (0, bucket.Count);
        for (int i = 0; i < _buckets.Count; i++)
        {
            Bucket bucket = _buckets[i];
            while (bucket.Next < bucket.Due) Run(stage, bucket);
            // Between two passes nobody leaves in his turn, and who left must not stay in memory.
            (bucket.Next, bucket.Due, bucket.Leaving) = (0, 0, null);
            if (bucket.Holes > 32 && bucket.Holes > bucket.Count / 4) Compact(bucket);
        }
    }

    /// <summary>Goes on until somebody fails or the list grows: one guard around all costs much less than one around each.</summary>
    private void Run(Stage stage, Bucket bucket)
    {
        try
        {
            if (isLate) RunLate(bucket);
            else RunEach(bucket);
        }
        catch (Exception exception)
        {
            stage.Report(bucket.Components[bucket.Next - 1] ?? bucket.Leaving!, exception);
        }
    }

    private static void RunEach(Bucket bucket)
    {
        Component?[] components = bucket.Components;
        for (int i = bucket.Next; i < bucket.Due && components == bucket.Components; i++)
        {
            bucket.Next = i + 1;
            components[i]?.EachFrame();
        }
    }

    private static void RunLate(Bucket bucket)
    {
        Component?[] components = bucket.Components;
        for (int i = bucket.Next; i < bucket.Due && components == bucket.Components; i++)
        {
            bucket.Next = i + 1;
            components[i]?.EachLateFrame();
        }
    }

    private void Compact(Bucket bucket)
    {
        int kept = 0;
        for (int i = 0; i < bucket.Count; i++)
        {
            if (bucket.Components[i] is not { } component) continue;
            Slot(component) = kept;
            bucket.Components[kept++] = component;
        }
        Array.Clear(bucket.Components, kept, bucket.Count - kept);
        (bucket.Count, bucket.Holes) = (kept, 0);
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
        public Component?[] Components = new Component?[16];
        public int Count, Holes;

        /// <summary>Where the pass has arrived, and where it ends.</summary>
        public int Next, Due;

        /// <summary>Left the pass during its own turn.</summary>
        public Component? Leaving;
    }
}
