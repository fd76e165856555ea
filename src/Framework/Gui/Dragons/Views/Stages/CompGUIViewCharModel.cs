namespace ROzuredura;

/// <summary>The dragon itself, alive. Disabled, it forgets whom it showed.</summary>
public sealed class CompGUIViewCharModel : CompGUIViewCharRow
{
    public required ModelView model;

    public bool isOnCard;

    /// <summary>What it does when it appears.</summary>
    public string state = "";

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        Data = null;
        model.modelName = "";
    }

    protected override void Show(SubTableItem_Character p_Data)
    {
        model.Show_Prefab(p_Data.HighModelResourcePath);
        if (isOnCard) model.Fit_Card();
        model.Play(state);
    }
}
