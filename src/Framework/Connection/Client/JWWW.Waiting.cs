/*
 * Tracks by label who is waiting for the game server and holds the player's actions meanwhile. A
 * new label sets IsWaitingResponse on the action data, and it is lowered when the last label
 * leaves or all are cleared.
 */
namespace ROzuredura;

public sealed partial class JWWW
{
    private readonly HashSet<string> _waitingGameServerResponse_HashSet = [];

    /// <summary>Actions are in flight: game play waits.</summary>
    public static bool IsWaitingGameServerResponse => Instance._waitingGameServerResponse_HashSet.Count > 0;

    public static void Add_WaitingGameServerResponse_ForAction(string p_Label)
    {
        // A label counts once however often it is added, so one Remove undoes several Adds.
        if (Instance._waitingGameServerResponse_HashSet.Add(p_Label)) Hold_Actions(true);
    }

    public static void Remove_WaitingGameServerResponse_ForAction(string p_Label)
    {
        // With two labels in the set, removing the first leaves the hold in place.
        if (Instance._waitingGameServerResponse_HashSet.Remove(p_Label) && !IsWaitingGameServerResponse) Hold_Actions(false);
    }

    public static void Clear_WaitingGameServerResponse_ForAction()
    {
        Instance._waitingGameServerResponse_HashSet.Clear();
        Hold_Actions(false);
    }

    public static IEnumerator<Wait> CR_WaitForResponseEnd()
    {
        while (IsWaitingGameServerResponse) yield return Wait.NextFrame;
    }

    private static void Hold_Actions(bool p_IsWaiting)
    {
        // Before the player data is loaded there is nothing to mark, and the labels alone carry
        // the state.
        if (JPlayerDataManager.IsLoadedMyPlayerData) JPlayerDataManager.MyPlayerData.SubPlayerData_Action.IsWaitingResponse = p_IsWaiting;
    }
}
