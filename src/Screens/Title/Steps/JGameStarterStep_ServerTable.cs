/*
 * Puts the game's tables into JTableManager.RootTable, from the cache if version and language
 * still match, else by a request to the server. Did_GetTable installs the downloaded tables, saves
 * them for the next start and takes over their language. The ways that succeed meet in Finish,
 * which applies the text overrides, sets IsTableInitProcessDone and ends the step. Downloaded
 * tables that cannot be read end in GameCrash instead.
 */
using System.Diagnostics;

namespace ROzuredura;

/// <summary>Gets the game's tables and texts: those kept from an earlier start when they still hold, else the server's.</summary>
public sealed class JGameStarterStep_ServerTable : JGameStarterStepBase
{
    [Template(nameof(JGameStarterStep_ServerTable))]
    private static Node Template() => new(nameof(JGameStarterStep_ServerTable)) { new JGameStarterStep_ServerTable() };

    private static string LogTag => TextUtil.RichText("JGameStarterStep_ServerTable ", p_Bold: true);

    protected override IEnumerator<Wait> CR_Do_Step()
    {
        if (ROzureduraConfig.Instance.UseLocalTable && OperatingSystem.IsWindows())
        {
            Finish();
            yield break;
        }
        yield return Wait.For(CR_InitStep_1_Tables());
    }

    private IEnumerator<Wait> CR_InitStep_1_Tables()
    {
        // Debug mode outside the editor passes over the cache and downloads each time. Otherwise a
        // true from Use_SavedTable means that it has already ended the step.
        if (!Stage.Current.App.IsEditor && JKernel.DebugMode) RulesLog.Info($"{LogTag}DebugMode 모드이기 때문에 강제로 테이블 다운로드를 요청할 예정입니다.");
        else if (Use_SavedTable()) yield break;

        RulesLog.Info($"{LogTag}테이블 다운로드를 요청했습니다. Language : {ROzureduraConfig.Language}");
        _ = new JWWW.RequestExecutor_GetTable(new GetTableRequest { language = ROzureduraConfig.Language }, Did_GetTable);
    }

    private bool Use_SavedTable()
    {
        string version = TableCache.Version;
        if (version != TableCache.NoVersion) RulesLog.Info($"{LogTag}Stored PlayerPrefs TableVersion: {version}");
        // Both must match: tables of the right version are still refused after the player has
        // changed the language, since the texts are saved with them.
        if (version != JWWW.Instance.ServerTableVersion || TableCache.Language != ROzureduraConfig.Language) return false;
        // Saved tables can turn out unreadable although their version fits; false then leads to a
        // download.
        if (TableCache.Take() is not { } saved)
        {
            RulesLog.Error($"{LogTag}[Error] Saved PlayerPrefs Table Deserialize error! ");
            return false;
        }
        JTableManager.RootTable = saved;
        RulesLog.Info($"{LogTag}Using SavedTable from PlayerPrefs! (tableVersionFromServer:{JWWW.Instance.ServerTableVersion})");
        Finish();
        return true;
    }

    public void Did_GetTable(GetTableResponse p_Response)
    {
        RulesLog.Info($"{LogTag}RequestExecutor_GetTable : table downloaded success  {p_Response.tableEncoded.Length / 1024}kb");
        RulesLog.Info($"{LogTag}RequestExecutor_GetTable : string table downloaded success  {p_Response.stringTableEncoded.Length / 1024}kb");
        if (!Install(p_Response.tableEncoded, p_Response.stringTableEncoded))
        {
            const string reason = "테이블을 다운로드 받았으나, 테이블 초기화 실패. 게임을 다시 시작합니다.";
            RulesLog.Error($"{LogTag}{reason}");
            // Cleared before the crash is reported, so that no table from before stays in use.
            JTableManager.RootTable = null;
            JKernel.GameCrash(reason);
            return;
        }
        Table table = JTableManager.RootTable!;
        RulesLog.Info($"{LogTag}RequestExecutor_GetTable : Downloaded TableVersion {table.tableVersion}   Language {table.SubTable_String!.language}");
        long start = Stopwatch.GetTimestamp();
        // Saves the encoded texts as they arrived, under the version and language that the table
        // itself states; Use_SavedTable compares these at the next start.
        TableCache.Save(p_Response.tableEncoded, p_Response.stringTableEncoded, table.tableVersion, table.SubTable_String.language);
        // The language of the delivered table counts, even if another was asked for.
        ROzureduraConfig.Set_Language(table.SubTable_String.language);
        RulesLog.Info($"{LogTag}Table saved to PlayerPrefs in  {(long)Stopwatch.GetElapsedTime(start).TotalMilliseconds} ms");
        RulesLog.Info($"{LogTag}GetTable : Done!");
        Finish();
    }

    private static bool Install(string p_TableEncoded, string p_StringTableEncoded)
    {
        // RootTable is touched only once Read has given a table, so a failure here changes
        // nothing.
        if (TableCache.Read(p_TableEncoded, p_StringTableEncoded, JWWW.Instance.ServerTableVersion) is not { } table) return false;
        JTableManager.RootTable = table;
        return true;
    }

    private void Finish()
    {
        // The overrides go in before the flag is set, so that code waiting for the flag finds the
        // final texts.
        OverrideString();
        JTableManager.IsTableInitProcessDone = true;
        End_Step(JGameStarter.StepStatus.Finished);
    }

    private static void OverrideString()
    {
        RulesLog.Info($"{LogTag}총 {JStringOverrider.Instance.StringOverriderInfo_List.Count}개의 Override할 텍스트가 있습니다.");
        JStringOverrider.Apply();
    }
}
