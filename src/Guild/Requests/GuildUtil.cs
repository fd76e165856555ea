namespace ROzuredura;

/// <summary>How every guild screen talks to the server and to the player about it.</summary>
public static partial class GuildUtil
{
    public const string StrNotFull = "Not Full", StrFull = "Full", StrOpen = "Open", StrWait = "Wait", StrLock = "Lock", StrJoin = "Join",
        StrCancel = "Cancel", StrDisable = "Disable", StrRecommand = "Recommand";

    private const string ClassName = "CompGUIGuild.";

    /// <summary>Asks while the game stands still. Without an answer that can be read it goes on too, and nothing else happens.</summary>
    public static void Ask<T>(Func<Action<T>, Wait> p_Send, Action<T> p_Then, float p_CoverAlpha = 0.5f) where T : class =>
        GameHold.Run(CR_Ask(p_Send, p_Then, p_CoverAlpha));

    /// <summary>A record as answers carry it; none when it is damaged.</summary>
    public static T? ConvertBinaryToData<T>(byte[]? p_Binary, string p_FuncName) where T : class
    {
        string xml = EncodeUtil.Decompress(p_Binary, Packed.MaxLength);
        if (xml == "") RulesLog.Error($"{ClassName}{nameof(ConvertBinaryToData)}() Decompress() Error \n Call Func: {p_FuncName}\n Input Binary: {p_Binary}");
        T? record = XmlUtil.Deserialize<T>(xml, out string error);
        if (error != "") RulesLog.Error($"{ClassName}{nameof(ConvertBinaryToData)}() Deserialize() Error \n Call Func: {p_FuncName}\n Xml String: {xml}");
        return record;
    }

    /// <summary>Those that can be read. Guilds without an emblem or a name are none.</summary>
    public static List<NetDataGuild> Get_Guilds(IEnumerable<byte[]>? p_Binaries, string p_FuncName) =>
    [
        .. (p_Binaries ?? []).Where(static binary => binary is { Length: > 0 })
            .Select(binary => ConvertBinaryToData<NetDataGuild>(binary, p_FuncName)).OfType<NetDataGuild>().Where(static guild => guild.CheckValue()),
    ];

    private static IEnumerator<Wait> CR_Ask<T>(Func<Action<T>, Wait> p_Send, Action<T> p_Then, float p_CoverAlpha) where T : class
    {
        yield return Wait.For(GameHold.CR_StartHoldGame(p_CoverAlpha));
        T? answer = null;
        yield return p_Send(response => answer = response);
        yield return Wait.For(GameHold.CR_EndHoldGame());
        if (answer != null) p_Then(answer);
    }
}
