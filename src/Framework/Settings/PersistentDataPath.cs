namespace ROzuredura;

/// <summary>Whole text files in the one folder that outlives updates.</summary>
public static class PersistentDataPath
{
    private static TextFolder Files => Stage.Current.Store.Files;

    /// <summary>The old text stays until the new one is complete. False when the disk does not take it; the old one then stays for good.</summary>
    public static bool Save_Text(string p_FileName, string? p_Text, bool p_Encode)
    {
        if (string.IsNullOrEmpty(p_Text)) RulesLog.Warning("PersistentData Save Text is NullOREmpty!");
        string text = p_Text ?? "";
        if (p_Encode) text = EncodeUtil.Encode(text, EncodeUtil.Settings.localPassword, EncodeUtil.Settings.localPhase, true);
        if (!Try(() => Files.Save(p_FileName, text))) return false;
        RulesLog.Info($"Saved PersistentData : {Get_Path(p_FileName)}");
        return true;
    }

    /// <summary>Empty when there is no such file.</summary>
    public static string Load_Text(string p_FileName, bool p_Encoded)
    {
        if (Files.Load(p_FileName) is not { } text)
        {
            RulesLog.Error($"Load Error PersistentData 존재하지 않습니다. {Get_Path(p_FileName)}");
            return "";
        }
        if (p_Encoded) text = EncodeUtil.Decode(text, EncodeUtil.Settings.localPassword, EncodeUtil.Settings.localPhase, true);
        RulesLog.Info($"Loaded PersistentData : {Get_Path(p_FileName)}");
        return text;
    }

    public static bool FileExists(string p_FileName) => Files.Exists(p_FileName);

    public static void Delete(string p_FileName) => Try(() => Files.Delete(p_FileName));

    /// <summary>Folders inside stay.</summary>
    public static void DeleteAll() => Try(Files.Clear);

    private static bool Try(Action p_Action)
    {
        try
        {
            p_Action();
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            RulesLog.Error($"PersistentData : {error.Message}");
            return false;
        }
    }

    private static string Get_Path(string p_FileName) => $"{Files.Path}/{p_FileName}";
}
