/*
 * Stores, reads back and deletes the encoded envelope in a file named after the current Uid. Build
 * in JWWWItem writes it, and Choose_Actions reads its actions back to send them again. OnCreated
 * has the file dropped when the client version is new.
 */
using System.Diagnostics;
using System.Globalization;

namespace ROzuredura;

/// <summary>The newest envelope with actions is kept on the device until the server has confirmed them, so that a crash loses nothing.</summary>
public sealed partial class JWWW
{
    private static readonly HostStatic<bool> _isFormerVersionForgotten = new(static () => false);

    /// <summary>
    /// Follows Uid at the time of the call: -1 gives None_SendActionRequest.dat, 42 gives
    /// 42_SendActionRequest.dat. Once Uid changes, a file saved under the former name is no longer
    /// found.
    /// </summary>
    public static string SendActionRequest_Filename =>
        $"{(Instance.Uid == -1 ? "None" : Instance.Uid.ToString(CultureInfo.InvariantCulture))}_SendActionRequest.dat";

    internal static void Save_CommonRequestXmlString_To_PersistentDataPath(string p_Encoded)
    {
        long start = Stopwatch.GetTimestamp();
        // The caller has already encoded the text, so it is written as it stands, while loading
        // has to decode it.
        PersistentDataPath.Save_Text(SendActionRequest_Filename, p_Encoded, p_Encode: false);
        RulesLog.Info($"{JWWWLogPrefix} [ CommonRequest To PersistentDataPath {Stopwatch.GetElapsedTime(start).TotalMilliseconds} ms ]\n");
    }

    /// <summary>
    /// Null both when there is no file and when its text cannot be read as a CommonRequest.
    /// Choose_Actions treats both as an empty list.
    /// </summary>
    internal static List<ActionItem>? Load_CommonRequestXmlString_From_PersistentDataPath()
    {
        if (!PersistentDataPath.FileExists(SendActionRequest_Filename)) return null;
        string xml = PersistentDataPath.Load_Text(SendActionRequest_Filename, p_Encoded: true);
        if (XmlUtil.Deserialize<CommonRequest>(xml, out _) is not { } request)
        {
            RulesLog.Error($"{JWWWLogPrefix}PersistentDataPath에 저장된 CommonRequestXmlString을 읽다가 실패!");
            return null;
        }
        List<ActionItem> actions = request.actionRequestInfo.actionItemList;
        RulesLog.Info($"{JWWWLogPrefix} PersistentDataPath에 저장된 {actions.Count}개의 Action을 읽어왔습니다.");
        return actions;
    }

    /// <summary>Once: what this version saves before a restart is its own.</summary>
    private static void Forget_ActionsOfFormerVersion()
    {
        // Uid must be loaded before this runs, as the name of the file to delete depends on it.
        if (!JKernel.IsNewClientVersion || _isFormerVersionForgotten.Value) return;
        _isFormerVersionForgotten.Value = true;
        Delete_CommonRequestXmlString_In_PersistentDataPath();
    }

    public static void Delete_CommonRequestXmlString_In_PersistentDataPath()
    {
        RulesLog.Info($"{JWWWLogPrefix} PersistentDataPath에 저장된 데이터를 삭제했습니다.");
        PersistentDataPath.Delete(SendActionRequest_Filename);
    }
}
