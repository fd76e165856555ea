namespace ROzuredura;

/// <summary>One kind of pop-up. It holds touches back under its own name, and lets go of them however it ends.</summary>
public abstract class JPopPart : Component
{
    private string Label => GetType().Name;

    protected void Hold_UI(bool p_Bool) => Set(JTouchInput.DisallowUIInput, p_Bool);

    protected void Hold_Ray(bool p_Bool) => Set(JTouchInput.DisallowRayInput, p_Bool);

    /// <summary>Its own buttons work whoever else holds the interface.</summary>
    protected void ForceAllow_UI(bool p_Bool) => Set(JTouchInput.ForceAllowUIInput, p_Bool);

    protected override void WhenDestroyed()
    {
        if (JTouchInput.IsNull) return;
        Hold_UI(false);
        Hold_Ray(false);
        ForceAllow_UI(false);
    }

    private void Set(LabelSet p_LabelSet, bool p_Bool)
    {
        if (p_Bool) p_LabelSet.Add(Label);
        else p_LabelSet.Remove(Label);
    }
}
