/*
 * Reports faults to the game server through a RequestExecutor_ClientError. A fault is dropped when
 * there is no client, when a report is just being made, when the limit is reached or when the same
 * type and message were sent before.
 */
namespace ROzuredura;

public sealed partial class JWWW
{
    private const int MostErrorsADay = 6;

    private readonly HashSet<string> _sentErrors = [];
    private DateTime _lastErrorTime;
    private bool _isSendingError;

    /// <summary>Tells the server of a fault, each once and only a few a day. A fault of the report itself is not reported.</summary>
    public static void SendError(string p_ErrorType, string p_ErrorMessage)
    {
        if (IsNull || Instance is not { _isSendingError: false } client) return;
        DateTime now = GameSurroundings.Current.DeviceUtcNow;
        // The day counts from the last accepted fault, not the first: faults 20 hours apart keep
        // the set growing, and a gap above 24 hours empties it.
        if (now - client._lastErrorTime > TimeSpan.FromDays(1)) client._sentErrors.Clear();
        if (client._sentErrors.Count == MostErrorsADay || !client._sentErrors.Add(p_ErrorType + p_ErrorMessage)) return;
        client._lastErrorTime = now;
        // Creating the request may itself raise a fault that comes back here. The flag turns it
        // away, and the finally block lowers it even after an exception.
        client._isSendingError = true;
        try
        {
            _ = new RequestExecutor_ClientError(new()
            {
                playerUid = client.Uid,
                logDateTime = now,
                type = p_ErrorType,
                text = p_ErrorMessage,
                stackTrace = Environment.StackTrace,
            });
        }
        finally
        {
            client._isSendingError = false;
        }
    }
}
