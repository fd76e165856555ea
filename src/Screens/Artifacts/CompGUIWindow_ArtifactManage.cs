/*
 * Builds the cabinet window from the player's artifacts: owned ones go into panels by the stat
 * they raise, the rest into a group of missing shapes. Enter clears the selection and fills the
 * groups first, because the selection step walks the icons that the fill has recorded. A tap on an
 * icon changes selectedArtifactId, and the level-up and extraction buttons run their actions on
 * that id. Panel sums are written apart from the fill, so that a level-up can renew them without
 * rebuilding the icons.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>The cabinet: every artifact that the player has, sorted by what it helps with. One of them stands under glass.</summary>
public sealed partial class CompGUIWindow_ArtifactManage : CompGUIWindow
{
    public Node[] selectArtifactArray = [];
    public required Node costArtifact, missingGo;
    public required CompElementGroup artifactPanelGroup, missingGroup;
    public required ScrollView artifactScrollView;

    /// <summary>Flashes when something has been polished.</summary>
    public ParticleSystem? shine;
    public GUIState artifactSelectState = new(), artifactNonSelectState = new();
    /// <summary>
    /// Empty means that nothing is selected; Refresh_SelectArtifact picks its state by that.
    /// </summary>
    public string selectedArtifactId = "";

    private SubPlayerData_Artifact subPlayerData_Artifact = null!;
    /// <summary>
    /// Icon nodes by artifact id, made anew with each fill. Missing artifacts are not entered, so
    /// Refresh_SelectArtifact does not touch their shapes.
    /// </summary>
    private Dictionary<string, Node> showArtifactDic = [];
    /// <summary>
    /// Kept from the last fill because Refresh_Sums pairs panel i here with active element i of
    /// artifactPanelGroup; both must come from the same fill.
    /// </summary>
    private List<PanelData> _panels = [];

    public sealed record PanelData(string panelName, List<DataArtifact> dataArtifact_List);

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;

    private IEnumerable<DataArtifact> All =>
        subPlayerData_Artifact.dataArtifact_Dic.Values.OrderBy(static artifact => artifact.SubTableItem.index);

    protected override void WhenCreated() => subPlayerData_Artifact = Player.Get_SubPlayerData<SubPlayerData_Artifact>();

    public override void Enter()
    {
        artifactScrollView.normalizedPosition = new(0, 1);
        selectedArtifactId = "";
        Refresh_ArtifactGroup();
        Refresh_SelectArtifact();
    }

    public override void Exit() { }

    public void Refresh_ArtifactGroup()
    {
        showArtifactDic = [];
        _panels = Get_Panels();
        artifactPanelGroup.Fill(_panels, (panel, data) =>
        {
            Write(panel, "LineName_Text", data.panelName);
            panel.GetInChildren<CompElementGroup>()!.Fill(data.dataArtifact_List, (icon, artifact) =>
            {
                showArtifactDic[artifact.artifactId] = icon;
                icon.Set(artifact);
            });
        });
        Refresh_Sums();
        DataArtifact[] missing = [.. All.Where(static artifact => !artifact.Has)];
        missingGo.SetActive(missing.Length > 0);
        missingGroup.Fill(missing, static (shape, artifact) => shape.Set(artifact));
    }

    public void Refresh_SelectArtifact()
    {
        bool isSelected = selectedArtifactId != "";
        (isSelected ? artifactSelectState : artifactNonSelectState).Apply();
        // With nothing selected, the views keep the artifact they had, and the state applied above
        // has to make the difference.
        if (isSelected && subPlayerData_Artifact.Get_DataArtifact(selectedArtifactId) is { } artifact)
            foreach (Node view in (Node[])[.. selectArtifactArray, costArtifact]) view.Set(artifact);
        foreach ((string id, Node icon) in showArtifactDic) icon.Get<CompGUIViewSelectState>()!.Selected = id == selectedArtifactId;
    }

    public void OnArtifactSelected(CompGUIViewArtifactIcon p_Icon)
    {
        if (p_Icon.ArtifactId == selectedArtifactId) return;
        selectedArtifactId = p_Icon.ArtifactId;
        Refresh_SelectArtifact();
    }

    public void OnLevelUpButtonClicked()
    {
        ActionItem_Artifact_LevelUp action = ActionItem_Artifact_LevelUp.Run(Player, JTimer.Get_UTCNow(), selectedArtifactId);
        switch (action.actionResultType)
        {
            case ActionResultType.Success:
                Refresh_Sums();
                shine?.Play();
                JAudio.Play(Kit.Sound("LevelUp"));
                break;
            // The guarded case has to come before the plain Fail, which would take a missing asset
            // as well and blame the copies.
            case ActionResultType.Fail when action.notEnoughAsset is { } missing: CompGUIWindowManager.Instance!.PopNotEnoughAsset(missing); break;
            case ActionResultType.Fail: Refusal.Pop(Str_FailMsg_ArtifactIsNotEnoughCount); break;
        }
    }

    public void OnExtractionButtonClicked()
    {
        ActionItem_Artifact_Extraction action = ActionItem_Artifact_Extraction.Run(Player, JTimer.Get_UTCNow(), selectedArtifactId);
        if (action is { actionResultType: ActionResultType.Fail, failType: ActionItem_Artifact_Extraction.FailType.NotEnoughCount })
            Refusal.Pop_Plain(Str_UI_Artifact_ExtractionFailMsg);
        if (action.actionResultType == ActionResultType.Success)
            CompGUIJPopWindowItem_Reward.Create_GetReward(JTableManager.Get_String(Str_UI_Artifact_ExtractionSuccessMsg), [action.extractionAsset!]);
    }

    /// <summary>A panel stands where the first of its artifacts does. What raises no stat comes last.</summary>
    private List<PanelData> Get_Panels()
    {
        DataArtifact[] own = [.. All.Where(static artifact => artifact.Has)];
        // GroupBy gives its groups in the order their keys first turn up and keeps the order
        // inside them. With stats A, B, A by table index, panel A holds the first and third
        // artifact and stands before B.
        List<PanelData> panels = [.. own.Where(static artifact => artifact.dataAbility is DataAbility_BuffStat)
            .GroupBy(static artifact => ((DataAbility_BuffStat)artifact.dataAbility).statType)
            .Select(static group => new PanelData(group.Key.GetLocalizedName(Player.table), [.. group]))];
        List<DataArtifact> others = [.. own.Where(static artifact => artifact.dataAbility is not DataAbility_BuffStat)];
        // An empty panel is not made, here or by GroupBy, so Refresh_Sums can read abilities[0]
        // without a check.
        if (others.Count > 0) panels.Add(new(JTableManager.Get_String("Str_Stat_Etc"), others));
        return panels;
    }

    /// <summary>What a panel's artifacts give together, where they all raise the same.</summary>
    private void Refresh_Sums()
    {
        // Inactive elements are left out, since they would shift the index against _panels.
        List<Node> elements = artifactPanelGroup.Get_Element_List(p_IncludeDeactive: false);
        for (int i = 0; i < elements.Count; i++)
        {
            DataAbility[] abilities = [.. _panels[i].dataArtifact_List.Select(static artifact => artifact.dataAbility)];
            // Both values of an ability count, at its present level: (1.5, 0) and (2, 0.25) add up
            // to 3.75, shown as +3.75% where the culture writes a point. The percent sign is plain
            // text behind the number, so nothing is multiplied by 100.
            float sum = abilities.Sum(static ability => (float)ability.Get_Value1(ability.level) + (float)ability.Get_Value2(ability.level));
            // The first ability can speak for the whole panel, as Get_Panels does not mix stat
            // abilities with others.
            Write(elements[i], "Sum_Text", abilities[0] is DataAbility_BuffStat ? string.Create(CultureInfo.CurrentCulture, $"+{sum:#,0.##}%") : "");
        }
    }

    private static void Write(Node p_Panel, string p_Name, string p_Words)
    {
        // Searches inactive texts too and writes to the first whose node bears the name. Without a
        // match nothing is written.
        List<Text> texts = [];
        p_Panel.GetAllInChildren(texts, inactive: true);
        texts.Find(text => text.Node.Name == p_Name)?.text = p_Words;
    }
}
