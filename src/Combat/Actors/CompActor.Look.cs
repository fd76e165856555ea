/*
 * Decides how a fighter is seen: which of its two models shows, how transparent it and its
 * servants are, and on which layer they are drawn. The setters remember their value and pass it on
 * to the nodes at once. Enter_Disappeared swaps the main model for the ghost in subModel and fades
 * the servants; spawning and despawning undo that, since the same object serves again.
 */
namespace ROzuredura;

public sealed partial class CompActor
{
    internal const float GhostAlpha = 0.28f;
    private const float HiddenServantAlpha = 0.2f, HeldGhostAlpha = 0.65f;

    private bool _enableShadow = true, _isDefaultLayer = true;
    private float _particleAlphaMultiply = 1;

    /// <summary>The player holds it: only then its hits show their numbers, and even a ghost is seen well.</summary>
    public bool isSelected
    {
        get;
        set
        {
            field = value;
            // The ghost gets its transparency even while it is hidden, so it is right as soon as
            // Show_MainModel(false) brings it out.
            if (subModel?.Get<Model>() is { } ghost) ghost.Alpha = value ? HeldGhostAlpha : GhostAlpha;
        }
    }

    public bool EnableShadow
    {
        get => _enableShadow;
        set
        {
            _enableShadow = value;
            if (shadow?.ActiveSelf != value) shadow?.SetActive(value);
        }
    }

    /// <summary>How strongly its shots are seen.</summary>
    public float ParticleAlphaMultiply
    {
        get => _particleAlphaMultiply;
        set
        {
            _particleAlphaMultiply = value;
            // The status is None before a record is bound and after a despawn; the value is then
            // only remembered here and not handed to the weapons.
            if (AliveStatus != AliveStatus.None) compWeaponSlot?.ParticleAlphaMultiply = value;
        }
    }

    /// <summary>Off while the player singles it out: it then stands on a layer that nothing darkens.</summary>
    public bool IsDefaultLayer
    {
        get => _isDefaultLayer;
        set
        {
            // Without a main model the flag itself stays unchanged too, so it does not claim a
            // layer that was not set.
            if (_isDefaultLayer == value || mainModel == null) return;
            _isDefaultLayer = value;
            LayerType layer = value ? LayerType.Default : LayerType.Default2;
            mainModel.Set_LayerRecursively(layer);
            Set_ServantLayer(layer);
        }
    }

    /// <summary>What a living fighter sends out is seen on its own layer.</summary>
    public static void Set_DefaultLayer(JPoolObject p_JPoolObject, PartyMember p_PartyMember, CompActor p_CompActor)
    {
        // Both conditions are needed for the bright layer: what a fallen fighter sends out goes to
        // Default even if the fighter is still singled out.
        LayerType layer = p_PartyMember.aliveStatus == AliveStatus.Alive && !p_CompActor.IsDefaultLayer ? LayerType.Default2 : LayerType.Default;
        if (p_JPoolObject.Node.Get_LayerType() != layer) p_JPoolObject.Node.Set_LayerRecursively(layer);
    }

    public void Show_MainModel(bool p_Show)
    {
        mainModel?.SetActive(p_Show);
        // The two models are opposites: showing one hides the other.
        subModel?.SetActive(!p_Show);
    }

    /// <summary>Servants of a fallen dragon fade, and so do the sparks around them.</summary>
    public void Show_ServantModel(bool p_Show)
    {
        float alpha = p_Show ? 1 : HiddenServantAlpha;
        foreach (ServantInfo? info in servantInfo_Array)
            if (info != null) Fade(info.compWeaponSlot.Node, alpha);
    }

    public void Set_ServantLayer(LayerType p_LayerType)
    {
        // Empty servant slots are null and do not match the pattern, nor does a slot that
        // Spawn_Servants has not marked as a servant's.
        foreach (ServantInfo? info in servantInfo_Array)
            if (info is { compWeaponSlot: { damageCreateType: DamageCreateType.Servant, Node: { } node } } && node.Get_LayerType() != p_LayerType)
                node.Set_LayerRecursively(p_LayerType);
    }

    public void ShowEffect_Reward(bool p_Show) => effect_Reward?.SetActive(p_Show);

    public void ShowEffect_Comeback(bool p_Show) => effect_Comeback?.SetActive(p_Show);

    public void ShowEffect_Rush(bool p_Show) => effect_Rush?.SetActive(p_Show);

    public void Show_CombineEffect()
    {
        if (combineEffectJPoolObject != null) JPool.Spawn(combineEffectJPoolObject.Prototype, Node.Position, Node.Rotation, Vector3.One);
    }

    private static void Fade(Node p_Node, float p_Alpha)
    {
        // The alpha is set, not multiplied, through the whole tree below the node; fading back
        // with 1 therefore makes each model in it fully opaque.
        p_Node.Get<Model>()?.Alpha = p_Alpha;
        if (p_Node.Get<ParticleSystem>() is { } particles) particles.color = particles.color.WithAlpha(p_Alpha);
        foreach (Node child in p_Node.Children) Fade(child, p_Alpha);
    }
}
