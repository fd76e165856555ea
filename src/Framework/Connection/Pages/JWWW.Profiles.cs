namespace ROzuredura;

public sealed partial class JWWW
{
    /// <summary>Only asks: the game goes on, and actions wait for a request that carries them.</summary>
    private static Dictionary<OptionType, object> Query_Option(params object[] p_Pairs) => Option([
        OptionType.Block_Run_Action, false, OptionType.Use_Exclusive_Channel, false, OptionType.Save_CommonRequest, false,
        OptionType.Send_ClientAction, false, OptionType.Request_ServerAction, false, .. p_Pairs])!;

    /// <summary>Only brings actions to safety: the server adds none of its own, so that the game need not wait for it.</summary>
    public static Dictionary<OptionType, object> Delivery_Option() => Option(
        OptionType.Block_Run_Action, false, OptionType.Save_CommonRequest, false, OptionType.Request_ServerAction, false)!;

    /// <summary>Before the log-in there is nothing to carry.</summary>
    private static Dictionary<OptionType, object> Start_Option(params object[] p_Pairs) =>
        Option([OptionType.Save_CommonRequest, false, OptionType.Send_ClientAction, false, .. p_Pairs])!;
}
