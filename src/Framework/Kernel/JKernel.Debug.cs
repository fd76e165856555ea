/*
 * Decides whether developer tools are on and fills their menu. The tester mark lies encoded in the
 * store, and its decoded answer is shared by whoever asks for DebugMode or IsTester.
 */
namespace ROzuredura;

public sealed partial class JKernel
{
    private static readonly HostStatic<(string Stored, bool IsTester)> _tester = new(static () => ("", false));

    /// <summary>Developer tools exist and every log line passes.</summary>
    public static bool DebugMode => App.IsEditor || ROzureduraConfig.Instance.debugModeOnMobile || IsTester;

    /// <summary>The game server marked this account. What testers may do is for the server to decide.</summary>
    public static bool IsTester
    {
        get
        {
            string stored = Store.GetString(EncodeUtil.Hash("isTester"));
            // The answer is cached beside the raw text it came from, so decoding runs only when
            // that text changes. A new mark counts at the next read, but tools and buttons are
            // made only during boot.
            if (stored != _tester.Value.Stored) _tester.Value = (stored, Decode(stored).Equals("true", StringComparison.OrdinalIgnoreCase));
            return _tester.Value.IsTester;
        }
    }

    private static string Decode(string p_Stored) =>
        p_Stored.Length == 0 ? "" : EncodeUtil.Decode(p_Stored, EncodeUtil.Settings.localPassword, EncodeUtil.Settings.localPhase, true);

    private static void Add_DebugButtons()
    {
        Add("Show Repoter", Color.Of(0xFF0000), 0, JReporter.Show);
        // Goes through the same handler as a real pause, so a held label blocks it too.
        Add("Pause", Color.White, 1, static () => Instance!.OnApplicationPause(!Instance.IsApplicationPausing));
        Add("Server Error!", Color.Of(0xFFEB04), 1, static () => CheatActionItem_Error.Run(JPlayerDataManager.MyPlayerData, JTimer.Get_UTCNow()));
        Add("Show RootObject", Color.White, 1, Log_ParentsGameObjects);

        static void Add(string p_Name, Color p_Color, int p_Priority, Action p_Action) =>
            JCheater.Add(nameof(JKernel), "System", p_Name, p_Action, p_Color, p_Priority);
    }
}
