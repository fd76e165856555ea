/*
 * Builds a display node from a model name alone: an animator, the look found by that name, and a
 * face changer.
 */
namespace ROzuredura;

/// <summary>Creatures that are only looked at.</summary>
internal static class ModelTemplates
{
    [TemplateFamily("Character/{0}/{0}_Prefab")]
    private static Node Plain(string p_ModelName) => new(p_ModelName)
    {
        new Animator(), new Model { Look = ModelLook.FromName(p_ModelName) }, new CompFaceTextureChanger { playOnEnable = true },
    };
}
