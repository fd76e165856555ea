/*
 * Defines the options that a request can carry and builds the dictionary that holds them. Option
 * starts from the defaults and replaces those named in the pairs, so a call without arguments
 * gives the defaults alone. JWWW.Request hands such a dictionary on to the new JWWWItem.
 */
namespace ROzuredura;

public enum OptionType
{
    Allow_Other_Connection,
    CHECK_BYTES,
    Use_Exclusive_Channel,
    Ignore_WWWFail,
    Send_PlayerData_inMobile,
    Compare_Action_Before_Send,
    Save_CommonRequest,
    Send_ClientAction,
    Request_ServerAction,
    Block_Run_Action,
    Limit_WaitTime,
    Wait_Response,
    Reset_ServerTime,
    ASSETBUNDLE_CRC,
    ASSETBUNDLE_VERSION,
    LENGTH,
}

public sealed partial class JWWW
{
    /// <summary>What a request does unless it says otherwise, changed by pairs of an option and a value of its type.</summary>
    public static Dictionary<OptionType, object>? Option(params object[] p_Pairs)
    {
        // An odd count means that some option has no value. Then no pair is applied, and the
        // caller gets null, not the defaults.
        if (p_Pairs.Length % 2 != 0)
        {
            RulesLog.Error($"{JWWWLogPrefix}[ Error ] Requires an even number of arguments!");
            return null;
        }
        var options = new Dictionary<OptionType, object>
        {
            [OptionType.Allow_Other_Connection] = true,
            [OptionType.CHECK_BYTES] = 0,
            [OptionType.Use_Exclusive_Channel] = true,
            [OptionType.Send_PlayerData_inMobile] = false,
            [OptionType.Compare_Action_Before_Send] = true,
            [OptionType.Save_CommonRequest] = true,
            [OptionType.Send_ClientAction] = true,
            [OptionType.Request_ServerAction] = true,
            [OptionType.Block_Run_Action] = true,
            [OptionType.Limit_WaitTime] = 10,
            [OptionType.Wait_Response] = true,
            [OptionType.Reset_ServerTime] = false,
            [OptionType.ASSETBUNDLE_CRC] = 0u,
            [OptionType.ASSETBUNDLE_VERSION] = 0,
        };
        for (int i = 0; i < p_Pairs.Length; i += 2)
        {
            // The value must have exactly the type of the default, as nothing is converted: 30
            // passes for Limit_WaitTime, 30f does not, and ASSETBUNDLE_CRC needs a uint such as
            // 5u. A refused pair is logged and skipped, and later pairs still apply.
            if (p_Pairs[i] is OptionType option && options.TryGetValue(option, out object? value) && value.GetType() == p_Pairs[i + 1].GetType())
                options[option] = p_Pairs[i + 1];
            else RulesLog.Error($"{JWWWLogPrefix}Option Type Error!");
        }
        return options;
    }
}
