/*
 * Fills one toggle for each row of the language table, lights the one whose id equals the
 * configured language, and on a choice saves the id, renews the label and offers a restart.
 * Toggles are filled and lit on creation but get their handlers on the first frame, so the first
 * lighting does not count as a choice. Restart hangs on the confirm button alone; after a cancel
 * the new id stays in the config.
 */
namespace ROzuredura;

/// <summary>The language is kept at once, but the game speaks it only after a new start.</summary>
public sealed class CompGUISettingLanguage : Component
{
    /// <summary>May be absent where the lit toggle says it.</summary>
    public Text? currentLanguageText;

    /// <summary>One toggle for each language.</summary>
    public required CompElementGroup toggleGroup;

    private static SubTable_Language Languages => JTableManager.RootTable!.Get_SubTable<SubTable_Language>();

    protected override void WhenCreated()
    {
        toggleGroup.Fill([.. Languages.tableItem_Dic.Values], static (node, row) =>
        {
            CompGUIToggleItem choice = node.Get<CompGUIToggleItem>()!;
            choice.toggleName = row.strName;
            choice.IsOn = row.languageId == ROzureduraConfig.Language;
        });
        Show_Language();
    }

    protected override void WhenFirstFrame()
    {
        List<CompGUIToggleItem> choices = toggleGroup.Get_Element_List<CompGUIToggleItem>(true);
        // Toggles and rows are paired by position, so the table must give its rows in the same
        // order as when Fill ran. Zip stops at the end of the shorter list.
        foreach ((CompGUIToggleItem choice, SubTableItem_Language row) in choices.Zip(Languages.tableItem_Dic.Values))
            choice.onValueChanged.Add(_ =>
            {
                // A toggle that has just gone dark is passed over, so that only the lit one stores
                // its language.
                if (choice.IsOn) Choose(row.languageId);
            });
    }

    private void Choose(string p_LanguageId)
    {
        ROzureduraConfig.Set_Language(p_LanguageId);
        Show_Language();
        JPop.PopWindow(
            JTableManager.Get_String(Str_UI_Etc_RestartPopupTitle), JTableManager.Get_String(Str_UI_Etc_RestartPopupMsg),
            JTableManager.Get_String(Str_Word_Confirm), Restart, JTableManager.Get_String(Str_Word_Cancel));
    }

    /// <summary>
    /// An id without a row falls back to the row "English", which must therefore exist. Without a
    /// label the right side is not even worked out.
    /// </summary>
    private void Show_Language() =>
        currentLanguageText?.text = (Languages.TryGet_Item(ROzureduraConfig.Language) ?? Languages.Get_Item("English"))!.strName;

    /// <summary>What the player did last goes to the server first.</summary>
    private static void Restart() => CompBattleController.Instance?.PauseGame(true, static () =>
    {
        Configuration.setGameLanguage(DozaUtil.GetDozaLanguageId(ROzureduraConfig.Language));
        JPop.PopLoading(static () => new JWWW.RequestExecutor_RefreshAction(null, static _ => JKernel.ResetAll_WithoutAsking()));
    });
}
