/*
 * Writes the title anew at the start of every stage. The world's main attribute picks the row of
 * the daily boss table, and that row's format receives the current stage number.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Which step of the day's boss this is.</summary>
public sealed partial class CompBattleUIDailyBossStageName : BattleWidget, IBattleControllerEvent_OnInitEveryStage
{
    public required Text stageNameText;

    void IBattleControllerEvent_OnInitEveryStage.Run()
    {
        Table table = JPlayerDataManager.MyPlayerData.table;
        // Stage and attribute must both be in the tables; there is no fallback title.
        string attribute = table.Get_StageTotalInfo(
            _compBattleController.worldId, _compBattleController.stageIndex)!.worldSubTableItem.mainAttributeId;
        string format = table.Get_SubTable<SubTable_DailyBossAttribute>().Get_Item(attribute)!.StepNameFormat;
        stageNameText.text = string.Format(CultureInfo.CurrentCulture, format, _compBattleController.CurrentStageNum);
    }
}
