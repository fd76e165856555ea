/*
 * Writes the result of an offline march into the window's texts. Init formats the time, stages,
 * percentages and assets, hides the rows that have nothing to report, and builds both tips from
 * configured limits. If offline auto play was applied, it passes the dragon counts to
 * Show_Dragons, which adds one icon for each grade gained. The small helpers at the end settle how
 * times and numbers are written.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Tells what the dragons did while the player was away.</summary>
public sealed partial class CompGUIJPopWindowItem_OfflineReward : Component
{
    public required JPopWindowItem jPopWindowItem;
    public required ModelView modelView;
    public required Text elapseTime_Text, percentOfflineMarchSpeed_Text, percentOfflineEfficiency_Text, lastStageRepeatCount_Text;
    public required Text clearedStageIndexStart_Text, clearedStageIndexEnd_Text, appliedAssetCount_Text, appliedSpecialAssetCount_Text;
    public required Text minimumTimeTip_Text, offlineAutoPlayTipText;
    public required Node lastStageRepeat_Go, appliedSpecialAsset_Go, offlineAutoPlayActiveTitleGo, offlineAutoPlayInactiveTitleGo;
    public required CompElementGroup charIconGroup;

    public void Init(Campaign_OfflineReward_ResultInfo p_Result)
    {
        modelView.Show_DressedCloth();
        elapseTime_Text.text = Get_TimeString(p_Result.realElapseTimeSec);
        // Stage indexes count from zero but are shown from one, so index 0 reads as stage 1.
        clearedStageIndexStart_Text.text = Plain(p_Result.clearedStageIndexStart + 1);
        clearedStageIndexEnd_Text.text = Plain(p_Result.clearedStageIndexEnd + 1);
        // Hides the whole row when nothing was repeated. The text is written either way, so the
        // hidden row then holds x0.
        lastStageRepeat_Go.SetActive(p_Result.repeatedLastStageCount != 0);
        lastStageRepeatCount_Text.text = $"x{p_Result.repeatedLastStageCount}";
        percentOfflineMarchSpeed_Text.text = $"{p_Result.multiplyOfflineMarchSpeed * 100}%";
        percentOfflineEfficiency_Text.text = $"{p_Result.multiplyOfflineEfficiency * 100}%";
        appliedAssetCount_Text.text = Grouped(p_Result.appliedAssetCount);
        // Only a positive amount shows the special pill.
        appliedSpecialAsset_Go.SetActive(p_Result.appliedSpecialAssetCount > 0);
        appliedSpecialAssetCount_Text.text = Grouped(p_Result.appliedSpecialAssetCount);

        Table table = JTableManager.RootTable!;
        minimumTimeTip_Text.text = JTableManager.Get_StringFormat(
            Str_UI_OfflineAdvance_DescAdvanceTimeLimit, table.Get_ConfigInt(ConfigId.OfflineRewardTimeLimit));
        offlineAutoPlayTipText.text = JTableManager.Get_StringFormat(
            Str_UI_OfflineAdvance_DescAutoPlayTimeLimit, table.Get_ConfigInt(ConfigId.OfflineAutoPlayTimeLimit));
        // Exactly one of the two titles is visible. This flag is separate from
        // appliedOfflineAutoPlay, which decides below whether dragons are listed.
        offlineAutoPlayActiveTitleGo.SetActive(p_Result.useCombineAutoPlay);
        offlineAutoPlayInactiveTitleGo.SetActive(!p_Result.useCombineAutoPlay);
        if (p_Result.appliedOfflineAutoPlay) Show_Dragons(table, p_Result.actualAddedDragonCount);
    }

    /// <summary>The highest grade comes first.</summary>
    private void Show_Dragons(Table p_Table, int[] p_Counts)
    {
        // Position i in this list must be the same grade as position i in p_Counts. The list has
        // to reach the highest index with a positive count, or the lookup below throws.
        List<SubTableItem_Character> grades = p_Table.Get_SubTable<SubTable_Character>().Get_ItemList(CharacterType.Common);
        // Walks backwards to put the highest grade first. Counts of 5, 0 and 2 give an icon for
        // index 2 with 2, then one for index 0 with 5, while index 1 is skipped.
        for (int i = p_Counts.Length - 1; i >= 0; i--)
        {
            if (p_Counts[i] <= 0) continue;
            CompGUICharIcon icon = charIconGroup.Add()!.Get<CompGUICharIcon>()!;
            icon.Set(grades[i]);
            icon.count = p_Counts[i];
            // Comes last so that the icon is drawn with both the grade and the count already set.
            icon.Refresh();
        }
    }

    /// <summary>
    /// The unit words come from the string table, so they follow the game's language.
    /// </summary>
    private static string Get_TimeString(double p_Seconds) => TimeUtil.Get_TimeString(
        p_Seconds, TimeUtil.GetTimeStringType.Flexible, true, true,
        JTableManager.Get_String(Str_Word_Day), JTableManager.Get_String(Str_Word_Hour), JTableManager.Get_String(Str_Word_Minute), JTableManager.Get_String(Str_Word_Second));

    /// <summary>
    /// Leaves out separators, so stage 1234 stays 1234, while Grouped writes an amount of 1234 with
    /// the separator of the player's culture, such as 1,234.
    /// </summary>
    private static string Plain(long p_Value) => p_Value.ToString(CultureInfo.InvariantCulture);

    private static string Grouped(long p_Value) => p_Value.ToString("N0", CultureInfo.CurrentCulture);
}
