/*
 * Creates a node from the template, sets its JTargetTransform as the follower's target, starts it
 * if wanted and raises onInstantiate last, when the follower is already bound.
 */
namespace ROzuredura;

/// <summary>Makes a target where it stands and lets a given follower ride on it.</summary>
public sealed class JTargetTransformInstantiator : Component
{
    public required Template template;
    public bool playTemplateOnInstantiate = true;
    public ConfiguredEvent onInstantiate = new();

    public void Instantiate(JPoolObject p_JPoolObject)
    {
        if (p_JPoolObject.Node.Get<JTargetTransformFollower>() is { } follower) Instantiate(follower);
        else RulesLog.Warning($"{p_JPoolObject.Node} has no follower to ride on a target.");
    }

    public void Instantiate(JTargetTransformFollower p_JTargetTransform_Follower)
    {
        Node target = template.Create(Node, Vector3.Zero, Quaternion.Identity);
        // False keeps the follower's own offset instead of taking one from where it now stands.
        p_JTargetTransform_Follower.Set_JTargetTransform(target.Get<JTargetTransform>(), false);
        if (playTemplateOnInstantiate) target.Get<IPlayable>()?.Play();
        onInstantiate.Invoke();
    }
}
