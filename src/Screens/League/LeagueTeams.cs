/*
 * Connects a player's stored team presets with the screens that show them. Show carries a preset
 * into a selector, Save_Formations carries the chosen formations back, and Edit opens the team
 * editor with the dragons of the other teams marked as used. Bar builds the small team display. No
 * state is kept here: the presets are fetched from the player's data at each call.
 */
namespace ROzuredura;

/// <summary>What both leagues do with a player's two teams.</summary>
internal static class LeagueTeams
{
    private const int TeamSize = 3;

    private static SubPlayerData_Character Dragons => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>();

    /// <summary>
    /// An unknown id gives a new, empty preset, so callers need no null check; it is not stored in
    /// the player's data here.
    /// </summary>
    public static DataTeamPreset Get_Preset(string p_TeamPresetId) => Dragons.Get_DataTeamPreset(p_TeamPresetId) ?? new();

    public static void Show(CompGUIFormationSelector p_Selector, ModeId p_ModeId, string p_TeamPresetId)
    {
        DataTeamPreset preset = Get_Preset(p_TeamPresetId);
        // The formations to choose from go in first, then the chosen one, then the dragons;
        // Refresh comes last, when all three are set.
        p_Selector.SetFormationIdArray(Dragons.Get_UncommonEnterMaxCount(p_ModeId));
        p_Selector.SetCurrentIndex(preset.formationId);
        p_Selector.SetCharIdArray(preset);
        p_Selector.Refresh();
    }

    /// <summary>False when one of them was refused.</summary>
    public static bool Save_Formations(IReadOnlyList<CompGUIFormationSelector> p_Selectors, IReadOnlyList<string> p_TeamPresetIds)
    {
        // Both lists must have the same order, and there must be a selector for each id. The first
        // refusal ends the loop: if the second team is refused, the first stays saved. An empty
        // list counts as success.
        for (int i = 0; i < p_TeamPresetIds.Count; i++)
        {
            var action = ActionItem_Character_SaveFormation.Run(
                JPlayerDataManager.MyPlayerData, JTimer.Get_UTCNow(), p_TeamPresetIds[i], p_Selectors[i].CurrentFormationId);
            if (action.actionResultType == ActionResultType.Success) continue;
            RulesLog.Error($"액션 실패. 액션 타입 : {action.GetType().Name}");
            return false;
        }
        return true;
    }

    /// <summary>Nobody can fight in both teams.</summary>
    public static void Edit(ModeId p_ModeId, string p_TeamPresetId, IEnumerable<string> p_TeamPresetIds) =>
        CompGUIWindowManager.Instance!.Open_TeamEdit(
            p_ModeId, p_TeamPresetId,
            p_TeamPresetIds.Where(id => id != p_TeamPresetId).SelectMany(static id => Get_Preset(id).Get_DataCharacter_List())
                .Select(static dragon => dragon.DataEvolSet.evolSetId),
            Str_UI_PvpTeamEdit_DragonManageUsedDragon);

    /// <summary>One of them at the foot of a screen, left or right.</summary>
    public static Node Bar(int p_Side, float p_Size, Action p_OnEdit, out CompGUICharGroup o_Team)
    {
        CompElementGroup dragons = new() { template = () => Kit.PortraitOfViews("Dragon", RectShape.Of(p_Size, p_Size)) };
        o_Team = new() { charIconGroup = dragons, usePlayerData = true };
        // The free places use the same band and spacing as the dragons added later, so a dragon
        // lies on its place, and places without one stay visible and open the editor.
        Node places = new("Places", RectShape.Band(0, 4, p_Size + 8)) { new HorizontalList { spacing = 4 } };
        for (int i = 0; i < TeamSize; i++)
            places.Add(new Node("Free", RectShape.Of(p_Size, p_Size))
            {
                new Image { spriteName = "Panel_RowDark" }, new Button { onClick = { p_OnEdit } }, Kit.Icon("More", RectShape.Of(30, 30), "Button_Plus"),
            });
        // p_Side is 0 for left or 1 for right and also decides inset, colour and number. The width
        // counts three portraits, so it has to change together with TeamSize: at size 80 they need
        // 3 x 80 + 2 x 4 = 248 of the 252.
        return new("Team", RectShape.At(p_Side, 0, p_Side == 0 ? 10 : -10, 14, p_Size * 3 + 12, 132))
        {
            o_Team, places, new Node("Dragons", RectShape.Band(0, 4, p_Size + 8)) { new HorizontalList { spacing = 4 }, dragons },
            new Node("Flag", RectShape.At(p_Side, 1, 0, 6, 96, 34))
            {
                new Image { spriteName = p_Side == 0 ? "Button_Red" : "Button_Blue", catchesTouches = false },
                Kit.Label("Number", RectShape.Fill(0, 0, 0, 5), StringUtil.Get_Roman(p_Side + 1), Kit.TitleStyle with { Size = 22 }),
            },
            Kit.SignButton("Edit", RectShape.At(1 - p_Side, 1, 0, 12, 56, 48), "icon/pencil/Silver", p_OnEdit, ButtonLook.Violet, 28),
        };
    }
}
