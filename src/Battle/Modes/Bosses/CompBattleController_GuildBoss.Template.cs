/*
 * Builds the node tree of the guild boss battle and the panel shown at its end. Template makes the
 * labels first, since their texts fill required fields of the controller, which rewrites them each
 * round. Result is handed over as a function, and CR_StageEnd calls it with the number of beaten
 * bosses.
 */
namespace ROzuredura;

public sealed partial class CompBattleController_GuildBoss
{
    /// <summary>So long the guild's thanks can be read before the way home.</summary>
    private const float ThanksSeconds = 2.4f;

    [Template("BattleController/BattleController_GuildBoss_Prefab")]
    private static Node Template()
    {
        Node name = new("RoundName", RectShape.At(0.5f, 1, 20, -14, 380, 70))
        {
            new UiGroup { touches = false }, new Image { spriteName = "Panel_Navy" },
            Kit.Label("Name", RectShape.Fill(20, 4, 20, 8), out Text nameText, Kit.TitleStyle with { Size = 28, SmallestSize = 16 }),
        };
        Node round = RoundBanner.Create(out Text roundText);
        var controller = new CompBattleController_GuildBoss
        {
            roundNameText = nameText, roundText = roundText, roundInfo = round, compRemainTime = null!, resultPrefab = Result,
            popGuildContributionDuration = ThanksSeconds,
        };
        Node root = ModeTemplate.Create_ForWaves(controller, "Battle", (_, canvas) => canvas.With(name, round), CompBattleUIRemainTime.Add);
        // The clock comes into being inside Create_ForWaves, so the field stays null until here.
        // CR_NextRound switches it off and on and needs it set.
        controller.compRemainTime = root.Get<CompBattleUIRemainTime>()!;
        root.Get<CompBattleGoodPartySpawn>()!.teamPresetId = TeamPresetId.GuildBoss;
        // CR_NextRound calls Spawn itself, after clearing the field and waiting a frame. A spawn
        // of its own accord would break that order.
        root.Get<CompBattleEvilPartySpawn>()!.autoSpawnStart = false;
        return root;
    }

    /// <summary>Every boss that was beaten has lit a pane.</summary>
    private static Node Result(int p_ClearPhase)
    {
        NetDataGuildBingo.Cell cell = Boss.selectedCell;
        // A world without a table entry or a main attribute takes the Neutral glass.
        string attribute = PlayerData.table.Get_SubTable<SubTable_World>().Get_Item(cell.worldId)?.mainAttributeId ?? AttributeId.Neutral;
        var panes = new Node("Panes", RectShape.Of(690, 110)) { new HorizontalList { spacing = 14, align = Align.Center } };
        // With maxPhase 3 and two beaten bosses, panes A and B are lit and C is dark. Five panes
        // take 5 * 104 + 4 * 14 = 576 of the row's 690; six would take 694.
        for (int i = 0; i < cell.maxPhase; i++)
        {
            bool isLit = i < p_ClearPhase;
            var pane = new Node("Pane", RectShape.Of(104, 104));
            if (isLit) pane.Add(Kit.Glimmer("Light", RectShape.Fill(-40), 0xFFE08A, 0.7f, 1.6f + i * 0.2f));
            panes.Add(pane.With(new Image { spriteName = $"Glass_{attribute}_{(char)('A' + i)}", color = isLit ? Color.White : Color.Of(0x4A4478),
                catchesTouches = false }));
        }
        // The success title and the confetti need the last phase beaten; otherwise the mode's own
        // title stands there. The count is shown in both cases.
        bool isAllLit = p_ClearPhase >= cell.maxPhase;
        TextStyle glory = Kit.GloryStyle with { Size = 52, Wraps = false };
        Node hall = new("Hall", RectShape.At(0.5f, 1, 0, -130, 690, 200))
        {
            new Node("Verdict", RectShape.Band(1, 0, 84))
            {
                new HorizontalList { spacing = 26, align = Align.Center },
                new Node("Name", RectShape.Of(0, 84))
                {
                    new Text { style = glory, fitsWidth = true }, new JGuiLocalization { strId = isAllLit ? Str_StageResult_Success : Str_UI_GuildBoss_Title },
                },
                new Node("Phases", RectShape.Of(0, 84)) { new Text { text = $"{p_ClearPhase}", style = glory with { Size = 78 }, fitsWidth = true } },
            },
            new Node("Row", RectShape.Band(0, 0, 110)) { panes },
        };
        if (isAllLit) hall.Add(Kit.Confetti(RectShape.At(0.5f, 0.5f, 0, -100, 10, 10), 80, 1200));
        return CompGUIPartyMemberDamageRanking.Panel(hall);
    }
}
