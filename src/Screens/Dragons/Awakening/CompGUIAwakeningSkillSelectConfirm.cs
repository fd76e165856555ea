namespace ROzuredura;

/// <summary>Asks before a gift is taken.</summary>
public sealed class CompGUIAwakeningSkillSelectConfirm : Component
{
    /// <summary>"NonSelect", "FirstSelect", "ReSelect" or "NewSelect".</summary>
    public CompGUIStateGroup? stateGroup;
    public required CompGUIAwakeningSkill compSkill;
    public CompGUIAssetGroup? costAssetGroup;

    public void Refresh()
    {
        compSkill.Refresh();
        costAssetGroup?.Refresh();
    }
}
