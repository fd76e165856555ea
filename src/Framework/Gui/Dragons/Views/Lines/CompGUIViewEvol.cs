/*
 * Two independent views of a stage's table row, one for its background sprite and one for its
 * name; each draws nothing while its target is not assigned.
 */
namespace ROzuredura;

/// <summary>The card of a stage of growth.</summary>
public sealed class CompGUIViewEvolBg : CompGUIView<SubTableItem_Evolution>
{
    public Image? bgImage;

    protected override void Show(SubTableItem_Evolution p_Data) => bgImage?.sprite = ResourceManager.GetSprite_EvolutionBg(p_Data.evolutionId);
}

public sealed class CompGUIViewEvolName : CompGUIView<SubTableItem_Evolution>
{
    public Text? nameText;

    protected override void Show(SubTableItem_Evolution p_Data) => nameText?.text = p_Data.EvolutionName;
}
