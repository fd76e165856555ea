/*
 * Holds the mode and the team preset being edited, which are those of the campaign until param is
 * replaced.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_UncommonDragonManage : CompGUIWindow
{
    /// <summary>Whose team is edited.</summary>
    public Param param = new(ModeId.Campaign, "Campaign");

    public sealed record Param(ModeId modeId, string teamPresetId);

    public override void Enter() { }

    public override void Exit() { }
}
